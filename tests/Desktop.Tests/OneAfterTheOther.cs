// Clock, language and tables are one for the process, and some tests set them.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
