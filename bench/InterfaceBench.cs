/*
 * Times frames, pointer hits and layout on scenes made in code. A first application gives the cost
 * of an empty scene and then of 2,000 idle components in that same scene; the second holds five
 * canvases, each with a column of 60 rows of nine parts. Its measurements share that scene and the
 * counter frame, and their order counts: the one that lets taps through leaves the topmost canvas
 * that way.
 */
using System.Numerics;
using Engine;

namespace Bench;

/// <summary>Five full screens over each other: 3,000 parts under a moving mouse, and a layout that changes.</summary>
public static class InterfaceBench
{
    /// <summary>A component that wants nothing of a frame, as most do.</summary>
    private sealed class Idle : Component;

    public static void Run()
    {
        using (var quiet = Measure.Application())
        {
            quiet.Scene.Create("Camera").Add<Camera>();
            Measure.Frames("an empty scene", () => quiet.Step(1 / 60.0));
            for (var i = 0; i < 2000; i++) quiet.Scene.Create("Idle").Add<Idle>();
            Measure.Frames("the same with 2,000 idle components", () => quiet.Step(1 / 60.0));
        }
        using var app = Measure.Application();
        app.Scene.Create("Camera").Add<Camera>();
        var screens = new List<SceneObject>();
        for (var order = 0; order < 5; order++)
        {
            var canvas = app.Scene.Create("Screen", isRect: true);
            canvas.Add<Canvas>().Order = order;
            canvas.Add<CanvasScaler>();
            screens.Add(canvas);
            var column = Add(canvas, 0f, 700f, 1600f);
            var layout = column.Add<VerticalLayout>();
            (layout.Spacing, layout.ControlsWidth, layout.ExpandsWidth) = (4f, true, true);
            // A row and its nine parts make ten images, so a screen has 600 and its column, and
            // all five have 3,005.
            for (var i = 0; i < 60; i++)
            {
                var row = Add(column, 0f, 700f, 22f);
                row.Add<HorizontalLayout>().Spacing = 4f;
                for (var j = 0; j < 9; j++) Add(row, j * 70f, 60f, 20f);
            }
        }
        app.Step(1 / 60.0);

        var frame = 0;
        // Both coordinates use the same frame, as only the second one counts it up: (0, 0), (7,
        // 13), (14, 26), and x goes on from 6 after 749.
        Vector2 Next() => new(frame * 7 % 750, frame++ * 13 % 1626);
        Measure.Frames("3,000 parts at rest", () => app.Step(1 / 60.0));
        Measure.Frames("what lies under a point", () => app.Pointer.FindHit(Next()));
        Measure.Frames("the same with the topmost screen letting taps through", () =>
        {
            screens[4].GetOrAdd<CanvasGroup>().BlocksRaycasts = false;
            app.Pointer.FindHit(Next());
        });
        var part = screens[0].Children[0].Children[0].Children[0].Rect!;
        Measure.Frames("a layout of 600 parts of which one grows", () =>
        {
            // The width goes between 60 and 61, so each rebuild meets a size that has changed.
            part.SizeDelta = new(60f + frame++ % 2, 20f);
            app.Layouts.Rebuild(screens[0].Children[0]);
        });
    }

    private static SceneObject Add(SceneObject parent, float x, float width, float height)
    {
        var made = parent.Scene.Create("Part", parent, isRect: true);
        (made.Rect!.AnchoredPosition, made.Rect.SizeDelta) = (new(x, 0f), new(width, height));
        made.Add<Image>();
        return made;
    }
}
