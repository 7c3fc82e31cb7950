/*
 * Keeps ten particle systems of 500 particles each in the air and times a frame twice, with and
 * without rebuilding their meshes. The difference between the two results is what the meshes cost.
 */
using Engine;

namespace Bench;

/// <summary>A busy battle: 5,000 sparks that turn, shrink and fade.</summary>
public static class ParticleBench
{
    public static void Run()
    {
        using var app = Measure.Application();
        for (var i = 0; i < 10; i++)
        {
            // A rate of 1,000 with a life of one second asks for more than MaxCount allows, so the
            // cap decides how many fly.
            var sparks = app.Scene.Create("sparks").Add<ParticleSystem>();
            (sparks.IsLooping, sparks.MaxCount, sparks.Rate, sparks.Life) = (true, 500, 1000f, 1f);
            (sparks.Spin, sparks.Gravity) = (new MinMaxCurve(-360f, 360f), new(0f, -9f));
            sparks.SizeOverLife = AnimationCurve.Linear((0f, 1f), (1f, 0f));
            sparks.ColorOverLife = new Gradient(Color.White, Color.White.WithAlpha(0f));
        }
        Measure.Frames("5,000 particles flown and drawn into meshes", () =>
        {
            // The step comes first, so that the meshes are built from the new positions.
            app.Step(1 / 60.0);
            foreach (var root in app.Scene.RootList) root.Get<ParticleSystem>()!.Rebuild();
        });
        Measure.Frames("the same without meshes", () => app.Step(1 / 60.0));
        // Shows whether the load was really there.
        Console.WriteLine($"{app.Scene.RootList.Sum(root => root.Get<ParticleSystem>()!.Count)} in the air");
    }
}
