namespace Engine.Tests;

public sealed class ContentFolderTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("templates").FullName;
    private readonly Application _app = TestApplication.Create();

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    private string TextNow => _app.Scene.Instantiate(_app.Resources.Load<Template>("UI/Hall")!).GetBelow<Text>()!.Content;

    [Fact]
    public void A_changed_piece_shows_in_the_next_copy_of_what_uses_it()
    {
        Directory.CreateDirectory(Path.Combine(_folder, "UI"));
        Directory.CreateDirectory(Path.Combine(_folder, "Pieces"));
        File.WriteAllText(Path.Combine(_folder, "UI/Hall.xml"), "<Group><Lamp/></Group>");
        File.WriteAllText(Path.Combine(_folder, "Pieces/Lamp.xml"), "<Text text='dark'/>");
        using var folder = new ContentFolder(_app, _folder);
        folder.Watch();
        Assert.Equal("dark", TextNow);

        string? changed = null;
        _app.Resources.Changed += path => changed = path;
        File.WriteAllText(Path.Combine(_folder, "Pieces/Lamp.xml"), "<Text text='light'/>");
        // The system tells of the change when it likes.
        for (var i = 0; i < 6000 && changed is null; i++)
        {
            Thread.Sleep(10);
            _app.Steps(1);
        }
        Assert.Equal("Pieces/Lamp", changed);
        Assert.Equal("light", TextNow);
    }
}
