// The library's surroundings are one for the process, and some tests set them.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
