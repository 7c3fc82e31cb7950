namespace Engine.Tests;

public sealed class PreferencesTests : IDisposable
{
    private readonly string _folder = Path.Combine(Path.GetTempPath(), "preferences-" + Guid.NewGuid().ToString("N"));
    private readonly Log _log = new() { ConsoleLevel = LogLevel.Error + 1 };

    public void Dispose()
    {
        if (Directory.Exists(_folder)) Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void Each_change_is_there_for_the_next_run()
    {
        var first = new Preferences(_folder, _log);
        Assert.Equal(("none", 7), (first.GetText("uc", "none"), first.GetInt("mail_3", 7)));
        first.Set("uc", "{\"l\":\"한국어\"}\n");
        first.Set("mail_3", int.MinValue);
        first.Set("gone", "");
        first.Remove("gone");

        var next = new Preferences(_folder, _log);
        Assert.Equal(("{\"l\":\"한국어\"}\n", int.MinValue), (next.GetText("uc"), next.GetInt("mail_3")));
        Assert.Equal((false, 1, "x"), (next.Has("gone"), next.GetInt("uc", 1), next.GetText("mail_3", "x")));
        Assert.Single(Directory.GetFiles(_folder));
    }

    [Theory]
    [InlineData("")]
    [InlineData("{\"uc\":\"half of")]
    [InlineData("{\"uc\":\"whole\",\"n\":1.5}")]
    [InlineData("[1]")]
    public void A_broken_file_is_kept_beside_the_new_one(string content)
    {
        Directory.CreateDirectory(_folder);
        File.WriteAllText(Path.Combine(_folder, "preferences.json"), content);
        var errors = 0;
        _log.Written += _ => errors++;

        var preferences = new Preferences(_folder, _log);
        Assert.Equal((1, false), (errors, preferences.Has("uc")));
        preferences.Set("uc", "new");
        Assert.Equal("new", new Preferences(_folder, _log).GetText("uc"));
        var kept = Assert.Single(Directory.GetFiles(_folder, "*.broken-*"));
        Assert.Equal(content, File.ReadAllText(kept));
    }

    [Fact]
    public void A_file_in_use_is_neither_taken_for_broken_nor_written_over()
    {
        new Preferences(_folder, _log).Set("uc", "old");
        Preferences preferences;
        using (File.Open(Path.Combine(_folder, "preferences.json"), FileMode.Open, FileAccess.ReadWrite, FileShare.None))
        {
            preferences = new Preferences(_folder, _log);
            preferences.Set("uc", "begun anew");
        }
        preferences.Set("mail", 1);
        var next = new Preferences(_folder, _log);
        Assert.Equal(("old", 1), (next.GetText("uc"), next.GetInt("mail")));
        Assert.Single(Directory.GetFiles(_folder));
    }
}
