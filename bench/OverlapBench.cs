/*
 * Times two ways to ask the scene's overlap tests. First a list of points is asked as circles
 * against resting boxes; then the same points become colliders that move before each round of box
 * queries. Both add to one count of hits, which is checked at the end.
 */
using System.Numerics;
using Engine;

namespace Bench;

/// <summary>A battle's hit tests: 4,000 bullets among 200 bricks.</summary>
public static class OverlapBench
{
    public static void Run()
    {
        using var app = Measure.Application();
        var found = new Collider[64];
        for (var i = 0; i < 200; i++)
        {
            var brick = app.Scene.Create("brick");
            // Ten in a row, rows half a unit apart: brick 37 stands at x = 7, y = 1.5. The bullets
            // below are strewn over the same area.
            brick.Transform.LocalPosition = new(i % 10, i / 10 * 0.5f, 0f);
            brick.Add<BoxCollider>().Size = new(0.95f, 0.45f);
        }
        var bullets = new Vector2[4000];
        for (var i = 0; i < bullets.Length; i++) bullets[i] = new(app.Random.Range(-0.5f, 9.5f), app.Random.Range(-0.5f, 9.5f));
        var hits = 0;
        Measure.Frames("4,000 circles asked against 200 boxes", () =>
        {
            // The mask 1u has only the bit of layer 0.
            foreach (var bullet in bullets) hits += app.Overlaps.OverlapCircle(bullet, 0.08f, 1u, found);
        });

        var movers = new Transform[4000];
        for (var i = 0; i < movers.Length; i++)
        {
            var bullet = app.Scene.Create("bullet");
            // Layer 1 is what the mask 2u below selects, so those queries ask for bullets and not
            // for bricks.
            bullet.Layer = 1;
            movers[i] = bullet.Transform;
            movers[i].LocalPosition = new(bullets[i], 0f);
            bullet.Add<CircleCollider>().Radius = 0.08f;
        }
        var step = 0.01f;
        Measure.Frames("4,000 moving circle colliders found by 200 boxes", () =>
        {
            // The sign flips each frame, so the bullets swing between two places and don't drift
            // away from the bricks, yet all have moved before the queries.
            step = -step;
            foreach (var mover in movers) mover.LocalPosition += new Vector3(step, 0f, 0f);
            for (var i = 0; i < 200; i++) hits += app.Overlaps.OverlapBox(new(i % 10, i / 10 * 0.5f), new(0.95f, 0.45f), 0f, 2u, found);
        });
        if (hits == 0) throw new InvalidOperationException("Nothing was hit.");
    }
}
