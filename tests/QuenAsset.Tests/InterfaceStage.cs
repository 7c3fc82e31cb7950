/*
 * Base for interface tests: starts an App through Driver, makes it the current surroundings and
 * gives it a camera and a canvas. Tests write templates as XML and place them with Make. Dispose
 * must run, or later tests would see this App's clock, log and scene.
 */
using System.Text;
using Engine;

namespace QuenAsset.Tests;

/// <summary>A driven run with a canvas of 750 × 1626 units, a pixel each, and a hand on it.</summary>
public class InterfaceStage : Driver
{
    /// <summary>
    /// Field initialisers run before the base constructor, so this holds the surroundings as they
    /// were before the driver began.
    /// </summary>
    private readonly (TimeProvider, RandomSource, Log, Clock, Scene?) _before =
        (Surroundings.Time, Surroundings.Random, Surroundings.Log, Surroundings.Clock, Surroundings.Scene);

    public InterfaceStage() : base(new DriverOptions { Width = 750, Height = 1626 })
    {
        App.Log.ConsoleLevel = (LogLevel)99;
        App.Types.AddAssembly(typeof(Surroundings).Assembly);
        App.Types.AddAssembly(typeof(InterfaceStage).Assembly);
        Surroundings.Use(App);
        App.Scene.Create("Camera").Add<Camera>();
        Canvas = App.Scene.Create("Canvas", isRect: true).Add<Canvas>();
        Canvas.Object.Add<CanvasScaler>();
    }

    protected Canvas Canvas { get; }

    /// <summary>Puts the objects of a template written here on the canvas.</summary>
    protected SceneObject Make(string xml)
    {
        var bytes = Encoding.UTF8.GetBytes(xml);
        // Each call replaces the resource of the same name.
        App.Resources.Replace("Test", App.Templates.KindOf(new MemoryStream(bytes)), bytes);
        var template = App.Resources.Load<Template>("Test")!;
        var made = App.Scene.Instantiate(template, Canvas.Object);
        // Asked after the objects are made, so that faults found while making them count too.
        Assert.Empty(template.Faults);
        return made;
    }

    public override void Dispose()
    {
        base.Dispose();
        (Surroundings.Time, Surroundings.Random, Surroundings.Log, Surroundings.Clock, Surroundings.Scene) = _before;
        GC.SuppressFinalize(this);
    }
}
