namespace Engine;

/// <summary>
/// Template files read straight from their folder, as a development build and the content check do. While it is watched,
/// a changed file takes the place of the old one in the next frame.
/// </summary>
public sealed class TemplateFolder : IDisposable
{
    private readonly Application _app;
    private readonly string _folder;
    private FileSystemWatcher? _watcher;

    public TemplateFolder(Application app, string folder)
    {
        (_app, _folder) = (app, Path.GetFullPath(folder));
        foreach (var file in Directory.GetFiles(_folder, "*.xml", SearchOption.AllDirectories).Order(StringComparer.Ordinal)) Read(file);
    }

    /// <summary>Begins to follow changes of the files.</summary>
    public void Watch()
    {
        _watcher = new FileSystemWatcher(_folder, "*.xml") { IncludeSubdirectories = true };
        _watcher.Changed += (_, change) => Changed(change.FullPath);
        _watcher.Created += (_, change) => Changed(change.FullPath);
        _watcher.Renamed += (_, change) => Changed(change.FullPath);
        _watcher.EnableRaisingEvents = true;
    }

    public void Dispose() => _watcher?.Dispose();

    /// <summary>The resource path of a file: "UI/Common/UITitle" for "…/UI/Common/UITitle.xml".</summary>
    public static string PathOf(string folder, string file) =>
        Path.ChangeExtension(Path.GetRelativePath(folder, file), null).Replace('\\', '/');

    private void Changed(string file) => _app.MainThread.Post(() => Read(file));

    private void Read(string file)
    {
        byte[] bytes;
        try { bytes = File.ReadAllBytes(file); }
        catch (IOException) { return; } // Still being written; another change follows.
        if (bytes.Length > 0) _app.Resources.Replace(PathOf(_folder, file), _app.Templates.KindOf(new MemoryStream(bytes)), bytes);
    }
}
