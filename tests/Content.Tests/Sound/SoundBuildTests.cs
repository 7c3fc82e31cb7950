using Content.Sound;
using Content.Sound.Kit;
using Engine;

namespace Content.Tests.Sound;

public sealed class SoundBuildTests : IDisposable
{
    private readonly string _root = Directory.CreateTempSubdirectory("sound").FullName;

    public SoundBuildTests()
    {
        foreach (var source in new[] { "src/Content/Sound/Kit.cs", "src/Content/Recipes.cs", "src/Engine/Audio/Packing.cs", "src/Engine/Resources/PackWriter.cs", "content/sound/Wood.cs", "content/sound/Bells.cs" })
            Write(source, "");
    }

    public void Dispose() => Directory.Delete(_root, true);

    [Fact]
    public void Only_what_changed_is_made_again_and_gives_the_same_bytes()
    {
        var build = new SoundBuild(_root, [Shelf("Wood", Knock("ui/knock")), Shelf("Bells", Knock("bell"))]);
        Assert.Equal(["Wood", "Bells"], build.Run().Made);
        var first = File.ReadAllBytes(PackOf("wood"));
        Assert.Empty(build.Run().Made);

        Write("content/sound/Wood.cs", "// drier");
        Assert.Equal(["Wood"], build.Run().Made);
        Assert.Equal(first, File.ReadAllBytes(PackOf("wood")));
    }

    [Fact]
    public void The_game_finds_a_sound_under_all_its_names()
    {
        new SoundBuild(_root, [Shelf("Wood", Knock("ui/knock") with { Also = ["ui/tap"] })]).Run();
        using var app = new Application(new ApplicationOptions { DataFolder = _root, ContentFolder = Path.Combine(_root, "build/content") });
        Assert.InRange(app.Resources.Load<AudioClip>("Sound/ui/knock")!.Length, 0.02f, 0.3f);
        Assert.NotNull(app.Resources.Load<AudioClip>("Sound/ui/tap"));
    }

    [Fact]
    public void All_broken_recipes_are_named_at_once_and_nothing_is_replaced()
    {
        var result = new SoundBuild(_root, [Shelf("Wood", new Recording("silence", () => new Tape(0.5)), Knock("knock"), new Recording("broken", () => throw new FormatException("no tone")))]).Run();
        Assert.Equal(2, result.Errors.Length);
        Assert.Contains("\"broken\": no tone", result.Errors[0]);
        Assert.Contains("\"silence\"", result.Errors[1]);
        Assert.False(File.Exists(PackOf("wood")));
    }

    private static Recording Knock(string name) => new(name, () => Room.Box.Play(.3, (0, Woods.Knock(300, .7, new(1)))));

    private static Shelf Shelf(string name, params Recording[] recordings) => new(name, name + ".cs", () => recordings);

    private string PackOf(string name) => Path.Combine(_root, $"build/content/sound-{name}.pack");

    private void Write(string file, string text)
    {
        var path = Path.Combine(_root, file);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
    }
}
