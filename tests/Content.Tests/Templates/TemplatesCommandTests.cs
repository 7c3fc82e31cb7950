using Content.Commands;
using Engine;

namespace Content.Tests.Templates;

public sealed class TemplatesCommandTests : IDisposable
{
    private readonly string _root = Directory.CreateTempSubdirectory("templates").FullName;

    public void Dispose() => Directory.Delete(_root, recursive: true);

    private void Write(string path, string xml)
    {
        var file = Path.Combine(_root, "content/templates", path);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, xml);
    }

    [Fact]
    public void A_fault_stops_the_build_and_a_sound_folder_is_packed()
    {
        Directory.CreateDirectory(Path.Combine(_root, "build/content"));
        Write("UI/Hall.xml", "<Group>\n  <Lamp widht='3'/>\n  <Text LocalizationText.key='good_evening'/>\n</Group>");
        Write("Pieces/Lamp.xml", "<Group><Text id='words' text='Hello'/></Group>");
        // What the bricks of the tables are made of.
        Write("Pieces/Brick.xml", "<Object><takes row='' picture='' size='' lacquer='' breaking=''/></Object>");
        Write("Pieces/Soon.xml", "<UIPopup/>"); // What screens have that nobody has written yet.
        // Screens that are made can't do without their parts.
        foreach (var screen in Directory.EnumerateFiles(Repository.PathTo("content", "templates", "UI"), "UI*.xml", SearchOption.AllDirectories))
            Write(Path.GetRelativePath(Repository.PathTo("content", "templates"), screen), "<Group/>");
        Write("Pieces/FlyingIcon.xml", "<Group/>");
        foreach (var effect in new[] { "BrickHit", "BrickBreak" }) Write($"Pieces/{effect}.xml", "<Object><takes lacquer=''/></Object>");
        var errors = new StringWriter();
        var console = Console.Error;
        Console.SetError(errors);
        try { Assert.Equal(1, TemplatesCommand.Run(_root)); }
        finally { Console.SetError(console); }
        Assert.Contains("content/templates/UI/Hall.xml(2): error: ", errors.ToString());
        Assert.Contains("content/templates/UI/Hall.xml(3): error: LocalizationText.key: there is no text \"good_evening\"", errors.ToString());

        Write("UI/Hall.xml", "<Group><Lamp words.text='Good evening'/></Group>");
        Assert.Equal(0, TemplatesCommand.Run(_root));
        using var app = new Application(new ApplicationOptions { DataFolder = _root, ContentFolder = Path.Combine(_root, "build/content") });
        var hall = app.Scene.Instantiate(app.Resources.Load<Template>("UI/Hall")!);
        Assert.Equal("Good evening", hall.Find("Lamp/words")!.Get<Text>()!.Content);
    }
}
