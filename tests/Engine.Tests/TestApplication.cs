namespace Engine.Tests;

/// <summary>An application without a screen to act on: no window, a fixed seed, a step of 1/60 s.</summary>
internal static class TestApplication
{
    public static Application Create(WindowOptions? window = null)
    {
        var app = new Application(new ApplicationOptions { DataFolder = Path.Combine(Path.GetTempPath(), "engine-" + Guid.NewGuid().ToString("N")), Seed = 1, Window = window });
        app.Types.AddAssembly(typeof(TestApplication).Assembly);
        return app;
    }

    public static void Steps(this Application app, int count, double seconds = 1 / 60.0)
    {
        for (var i = 0; i < count; i++) app.Step(seconds);
    }
}
