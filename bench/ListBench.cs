/*
 * Measures a ScrollPanel with 10,000 rows, first at rest near row 9,000 and then while its content
 * moves. Run builds the panel and a template row of eight images, which Rows hands out for every
 * index; at the end it prints how many children the content has, which shows how many views the
 * list keeps for its rows.
 */
using System.Numerics;
using Engine;
using QuenAsset;

namespace Bench;

/// <summary>A list of ten thousand rows on its way, as far from its start as may be.</summary>
public static class ListBench
{
    public static void Run()
    {
        using var app = Measure.Application();
        app.Types.AddAssembly(typeof(ScrollPanel).Assembly);
        Surroundings.Use(app);
        app.Scene.Create("Camera").Add<Camera>();
        var canvas = app.Scene.Create("Screen", isRect: true);
        canvas.Add<Canvas>();
        canvas.Add<CanvasScaler>();
        var window = Add(canvas, 700f, 1300f);
        var list = window.Add<ScrollPanel>();
        list.Content = Add(window, 700f, 10f).Rect;
        var row = Add(canvas, 700f, 96f);
        for (var i = 0; i < 8; i++) Add(row, 60f, 60f);
        list.Controller = new Rows(row.Add<Row>());
        row.SetActive(false);
        app.Step(1 / 60.0);
        list.MoveTo(9_000, false);

        var frame = 0;
        Measure.Frames("a list of 10,000 rows at rest", () => app.Step(1 / 60.0));
        Measure.Frames("the same on its way, half a row a frame", () =>
        {
            // 48 is half the row's height of 96. The way turns after 500 frames, or 250 rows, so
            // the list never comes near either end.
            list.Content!.AnchoredPosition += new Vector2(0f, frame++ / 500 % 2 == 0 ? -48f : 48f);
            app.Step(1 / 60.0);
        });
        Console.WriteLine($"{list.Content!.Object.Children.Count} views");
    }

    private static SceneObject Add(SceneObject parent, float width, float height)
    {
        var made = parent.Scene.Create("Part", parent, isRect: true);
        made.Rect!.SizeDelta = new(width, height);
        made.Add<Image>();
        return made;
    }

    private sealed class Rows(Row row) : IScrollController
    {
        public int GetDataCount() => 10_000;
        public object? GetData(int index) => null;
        public ScrollComponent GetTemplate(int index) => row;
    }

    public sealed class Row : ScrollComponent
    {
        /// <summary>
        /// Does nothing, so that the figures show the list's own work.
        /// </summary>
        public override void SetData(object? raw) { }
    }
}
