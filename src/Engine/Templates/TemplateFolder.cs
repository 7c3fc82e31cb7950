namespace Engine;

/// <summary>
/// Template files read straight from their folder, as a development build and the content check do. While it is watched,
/// a changed file takes the place of the old one in the next frame.
/// </summary>
public sealed class TemplateFolder : IDisposable
{
    private readonly Application _app;
    private readonly string _folder;
    private readonly SortedDictionary<string, (string Kind, byte[] Bytes)> _files = new(StringComparer.Ordinal);
    private FileSystemWatcher? _watcher;

    public TemplateFolder(Application app, string folder)
    {
        (_app, _folder) = (app, Path.GetFullPath(folder));
        foreach (var file in Directory.GetFiles(_folder, "*.xml", SearchOption.AllDirectories)) Read(file);
    }

    /// <summary>The resource path of each file.</summary>
    public IEnumerable<string> Paths => _files.Keys;

    /// <summary>Packs the files as they are: reading one takes about a millisecond, so nothing is gained by another form.</summary>
    public void AddTo(PackWriter pack)
    {
        foreach (var (path, (kind, bytes)) in _files) pack.Add(path, kind, bytes);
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

    private void Changed(string file) => _app.MainThread.Post(() => Read(file));

    private void Read(string file)
    {
        byte[] bytes;
        try { bytes = File.ReadAllBytes(file); }
        catch (IOException) { return; } // Still being written; another change follows.
        if (bytes.Length == 0) return;
        var path = Path.ChangeExtension(Path.GetRelativePath(_folder, file), null).Replace('\\', '/');
        var kind = _app.Templates.KindOf(new MemoryStream(bytes));
        _files[path] = (kind, bytes);
        _app.Resources.Replace(path, kind, bytes);
    }
}
