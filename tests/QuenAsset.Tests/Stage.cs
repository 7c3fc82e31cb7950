/*
 * Gives each derived test an engine application of its own and makes the static Surroundings point
 * at it. The constructor builds the application, registers both assemblies and binds Surroundings.
 * Tests then create objects with Make and let time pass with Steps. Dispose ends the application
 * and puts back the surroundings remembered in _before.
 */
using System.Text;
using Engine;

namespace QuenAsset.Tests;

/// <summary>An application without a window that the library lives in for one test.</summary>
public abstract class Stage : IDisposable
{
    /// <summary>
    /// Field initialisers run before the constructor body, so this holds the values from before
    /// Surroundings.Use replaces them.
    /// </summary>
    private readonly (TimeProvider, RandomSource, Log, Clock, Scene?) _before =
        (Surroundings.Time, Surroundings.Random, Surroundings.Log, Surroundings.Clock, Surroundings.Scene);

    protected Stage()
    {
        App = new Application(new ApplicationOptions { DataFolder = Path.Combine(Path.GetTempPath(), "quen-asset-tests"), Seed = 1 });
        App.Log.ConsoleLevel = (LogLevel)99;
        App.Types.AddAssembly(typeof(Surroundings).Assembly);
        App.Types.AddAssembly(typeof(Stage).Assembly);
        Surroundings.Use(App);
        Host = App.Scene.Create("Host").Add<Idle>();
    }

    protected Application App { get; }
    protected Scene Scene => App.Scene;

    /// <summary>A component to run routines on.</summary>
    protected Component Host { get; }

    /// <summary>Makes the objects of a template written here.</summary>
    protected SceneObject Make(string xml, SceneObject? parent = null)
    {
        var bytes = Encoding.UTF8.GetBytes(xml);
        // The path is the same in each call, so a new template takes the place of the last one.
        App.Resources.Replace("Test", App.Templates.KindOf(new MemoryStream(bytes)), bytes);
        var template = App.Resources.Load<Template>("Test")!;
        var made = Scene.Instantiate(template, parent);
        // Read only after Instantiate, so a fault noted while the objects are made fails the test
        // too.
        Assert.Empty(template.Faults);
        return made;
    }

    protected void Steps(int count, double seconds = 1 / 60.0)
    {
        for (var i = 0; i < count; i++) App.Step(seconds);
    }

    public void Dispose()
    {
        App.Dispose();
        (Surroundings.Time, Surroundings.Random, Surroundings.Log, Surroundings.Clock, Surroundings.Scene) = _before;
        GC.SuppressFinalize(this);
    }

    public sealed class Idle : Component;
}
