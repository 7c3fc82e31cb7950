namespace HollowLantern.Desktop;

/// <summary>Where the program finds its things: beside itself, or in the repository that it was built in.</summary>
public static class Folders
{
    private static readonly string? Repository = FindRepository();

    /// <summary>The packs that the game loads from.</summary>
    public static string Content => Repository is null ? Path.Combine(AppContext.BaseDirectory, "content") : Path.Combine(Repository, "build", "content");

    /// <summary>Folders of written content that a running development build follows; none elsewhere.</summary>
    public static string[] Sources => Repository is null ? [] : [Path.Combine(Repository, "content", "templates"), Path.Combine(Repository, "content", "data"), Path.Combine(Repository, "content", "animations")];

    /// <summary>Where the player's saves are kept. It needn't be there yet: whoever writes makes it, and can tell when that fails.</summary>
    public static string Data => Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "HollowLantern");

    private static string? FindRepository()
    {
        // A published game lives from what it brought along, wherever it lies.
        if (Directory.Exists(Path.Combine(AppContext.BaseDirectory, "content"))) return null;
        var at = new DirectoryInfo(AppContext.BaseDirectory);
        while (at is not null && !File.Exists(Path.Combine(at.FullName, "HollowLantern.slnx"))) at = at.Parent;
        return at?.FullName;
    }
}
