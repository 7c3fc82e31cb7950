/// <summary>The files that tests read as they stand.</summary>
internal static class Repository
{
    public static string Folder { get; } = Find();

    public static string PathTo(params string[] parts) => Path.Combine([Folder, .. parts]);

    /// <summary>
    /// Climbs from the folder of the running tests to the first one that holds the solution file;
    /// if none does, the path becomes null and Path.Combine throws.
    /// </summary>
    private static string Find()
    {
        var at = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(at, "HollowLantern.slnx"))) at = Path.GetDirectoryName(at)!;
        return at;
    }
}
