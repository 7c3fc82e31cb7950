using System.Diagnostics;
using System.Text;
using Engine;

namespace Bench;

/// <summary>Reading a template of 60 objects, and copying it into the scene.</summary>
public static class TemplateBench
{
    public static void Run()
    {
        using var app = Measure.Application();
        var row = """<Group id="row{n}" size="694 96" at="top 8"><Image at="left 8" size="40" color="#F4505C"/><Text text="Comet Wand" fontSize="28" align="left"/><Image at="right" size="180 66" with="Button" click="#row{n}.SetActive(false)"/></Group>""";
        var xml = new StringBuilder("<VerticalLayout spacing='8' with='CanvasGroup'>");
        for (var i = 0; i < 15; i++) xml.AppendLine(row.Replace("{n}", i.ToString()));
        var bytes = Encoding.UTF8.GetBytes(xml.Append("</VerticalLayout>").ToString());

        var start = Stopwatch.GetTimestamp();
        var template = Read(app, bytes);
        Console.WriteLine($"{"61 objects read for the first time in the run",-58} {Stopwatch.GetElapsedTime(start).TotalMilliseconds:F1} ms");
        start = Stopwatch.GetTimestamp();
        app.Scene.DestroyNow(app.Scene.Instantiate(template));
        Console.WriteLine($"{"copied for the first time",-58} {Stopwatch.GetElapsedTime(start).TotalMilliseconds:F1} ms");

        Measure.Frames("61 objects read", () => template = Read(app, bytes), 500);
        SceneObject? copy = null;
        Measure.Frames("61 objects copied into the scene", () =>
        {
            copy = app.Scene.Instantiate(template);
        }, 500);
        foreach (var root in app.Scene.Roots.ToArray()) app.Scene.DestroyNow(root);
    }

    private static Template Read(Application app, byte[] bytes)
    {
        app.Resources.Replace("Bench", Templates.ObjectKind, bytes);
        var template = app.Resources.Load<Template>("Bench")!;
        _ = template.Root;
        return template;
    }
}
