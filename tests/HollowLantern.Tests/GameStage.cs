using System.Text;

namespace HollowLantern.Tests;

/// <summary>An application without a window that the game lives in for one test, with the resources that the test gives it.</summary>
public abstract class GameStage : IDisposable
{
    private readonly (TimeProvider, RandomSource, Log, Clock, Scene?) _before =
        (Surroundings.Time, Surroundings.Random, Surroundings.Log, Surroundings.Clock, Surroundings.Scene);

    private readonly string _dataFolder = Path.GetDirectoryName(DataUtil.DataPath)!;

    protected GameStage()
    {
        Folder = Directory.CreateTempSubdirectory("hollow-lantern-").FullName;
        App = new Application(new ApplicationOptions { DataFolder = Folder, Seed = 1, Version = new(2, 3, 0) });
        App.Log.ConsoleLevel = (LogLevel)99;
        App.Log.Written += line => { if (line.Level == LogLevel.Error) Errors.Add(line.Text); };
        App.Types.AddAssembly(typeof(Surroundings).Assembly);
        App.Types.AddAssembly(typeof(ResourceManager).Assembly);
        Surroundings.Use(App);
    }

    protected Application App { get; }
    protected string Folder { get; }

    /// <summary>The error lines of the log.</summary>
    protected List<string> Errors { get; } = [];

    /// <summary>Puts a template or a data asset under a path.</summary>
    protected void AddXml(string path, string xml)
    {
        var bytes = Encoding.UTF8.GetBytes(xml);
        App.Resources.Replace(path, App.Templates.KindOf(new MemoryStream(bytes)), bytes);
    }

    /// <summary>Packs an atlas of sprites, each a pixel.</summary>
    protected void AddAtlas(string path, params string[] sprites)
    {
        var pack = new PackWriter();
        var name = path.Replace('/', '_');
        pack.AddTexture("Page/" + name, 1, 1, [255, 255, 255, 255]);
        pack.AddAtlas(path);
        foreach (var sprite in sprites) pack.AddSprite($"{path}/{sprite}", new SpriteData("Page/" + name, new Rect(0, 0, 1, 1)));
        var file = Path.Combine(Folder, name + ".pack");
        pack.Save(file);
        App.Resources.Open(file);
    }

    protected void Steps(int count, double seconds = 1 / 60.0)
    {
        for (var i = 0; i < count; i++) App.Step(seconds);
    }

    public virtual void Dispose()
    {
        App.Dispose();
        DataUtil.UseFolder(_dataFolder);
        (Surroundings.Time, Surroundings.Random, Surroundings.Log, Surroundings.Clock, Surroundings.Scene) = _before;
        Directory.Delete(Folder, true);
        GC.SuppressFinalize(this);
    }
}
