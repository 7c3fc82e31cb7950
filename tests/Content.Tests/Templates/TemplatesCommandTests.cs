using Content.Commands;
using Engine;

namespace Content.Tests.Templates;

/// <summary>The command looks into the tables and into a new save.</summary>
[Collection(LoadedTables.Name)]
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
        Write("Pieces/Beast.xml", "<Object><takes picture=''/></Object>");
        Write("Pieces/Soon.xml", "<UIPopup/>"); // What screens have that nobody has written yet.
        // Screens that are made can't do without their parts.
        foreach (var screen in Directory.EnumerateFiles(Repository.PathTo("content", "templates", "UI"), "UI*.xml", SearchOption.AllDirectories))
            Write(Path.GetRelativePath(Repository.PathTo("content", "templates"), screen), "<Group/>");
        Write("Pieces/FlyingIcon.xml", "<Group/>");
        foreach (var card in Directory.EnumerateFiles(Repository.PathTo("content", "templates", "Product"))) Write($"Product/{Path.GetFileName(card)}", "<Group/>");
        foreach (var effect in new[] { "BrickHit", "BrickBreak" }) Write($"Pieces/{effect}.xml", "<Object><takes lacquer=''/></Object>");
        // Each of its values can be read, but it would fire once instead of twice, and its bullet would flash without damage.
        const string Skill = "Game/Skill/Prefab/sk_loud.xml";
        Write("Game/Bullet/Prefab/bt_loud.xml", "<GameBullet/>");
        Write(Skill, "<GameSkill_GymBall bulletId='bt_loud' count='2, then 3' bounce='1' invocator='count' params='spd 300'/>");
        Write("Game/Skill/Prefab/sk_lost.xml", "<GameSkill_GymBall bulletId='bt_lost' count='2, then' bounce='1' params='atk 1, spd fast'/>");
        var errors = new StringWriter();
        var console = Console.Error;
        Console.SetError(errors);
        try { Assert.Equal(1, TemplatesCommand.Run(_root)); }
        finally { Console.SetError(console); }
        Assert.Contains("content/templates/UI/Hall.xml(2): error: ", errors.ToString());
        Assert.Contains("content/templates/UI/Hall.xml(3): error: LocalizationText.key: there is no text \"good_evening\"", errors.ToString());
        Assert.All(["sk_loud.xml(1): error: GameSkill_GymBall: invocatorDuration", "\"bt_loud\" deals no damage", "there is no bullet \"bt_lost\"", "\"fast\" is no value for spd", "lacks a value"],
            fault => Assert.Contains(fault, errors.ToString()));

        File.Delete(Path.Combine(_root, "content/templates/Game/Skill/Prefab/sk_lost.xml"));
        Write(Skill, "<GameSkill_GymBall bulletId='bt_loud' count='2, then 3' bounce='1' invocator='count' invocatorDuration='1' params='atk 1'/>");
        Write("UI/Hall.xml", "<Group><Lamp words.text='Good evening'/></Group>");
        Console.SetError(errors = new());
        Assert.True(TemplatesCommand.Run(_root) == 0, errors.ToString());
        Console.SetError(console);
        using var app = new Application(new ApplicationOptions { DataFolder = _root, ContentFolder = Path.Combine(_root, "build/content") });
        var hall = app.Scene.Instantiate(app.Resources.Load<Template>("UI/Hall")!);
        Assert.Equal("Good evening", hall.Find("Lamp/words")!.Get<Text>()!.Content);
    }
}
