namespace Engine.Tests;

public class DeviceTests
{
    [Theory]
    [InlineData("https://example.org/a?b=c d&e=$(f)", "https://example.org/a?b=c%20d&e=$(f)")]
    [InlineData("HTTP://example.org", "http://example.org/")]
    [InlineData("example.org", null)]
    [InlineData("//example.org", null)]
    [InlineData("file:///etc/passwd", null)]
    [InlineData("javascript:alert(1)", null)]
    [InlineData("--help", null)]
    [InlineData("", null)]
    [InlineData(null, null)]
    public void Only_whole_addresses_of_the_web_are_opened(string? address, string? opened)
    {
        using var app = TestApplication.Create();
        app.Log.ConsoleLevel = LogLevel.Error;
        Assert.Equal(opened is not null, app.Device.OpenAddress(address));
        Assert.Equal(opened, app.Device.OpenedAddress?.AbsoluteUri);
    }

    [Fact]
    public void Pages_of_the_program_itself_are_opened_too()
    {
        var content = Directory.CreateTempSubdirectory("content").FullName;
        Directory.CreateDirectory(Path.Combine(content, "pages"));
        File.WriteAllText(Path.Combine(content, "secret.html"), "");
        File.WriteAllText(Path.Combine(content, "pages", "terms.html"), "");
        using var app = new Application(new ApplicationOptions { DataFolder = content, ContentFolder = content });
        app.Log.ConsoleLevel = (LogLevel)99;
        foreach (var address in new[] { "pages/../secret.html", "secret.html", "pages/none.html", Path.Combine(content, "pages", "terms.html") }) Assert.False(app.Device.OpenAddress(address));
        Assert.True(app.Device.OpenAddress("pages/terms.html"));
        Assert.True(app.Device.OpenedAddress!.IsFile);

        File.WriteAllText(Path.Combine(content, "pages", "terms.ja.html"), "");
        foreach (var (language, page) in new[] { ("ja", "terms.ja.html"), ("es", "terms.html") })
        {
            app.Device.PageLanguage = language;
            Assert.True(app.Device.OpenAddress("pages/terms.html"));
            Assert.EndsWith("/pages/" + page, app.Device.OpenedAddress!.AbsoluteUri, StringComparison.Ordinal);
        }
        Directory.Delete(content, true);
    }

    [Fact]
    public void Asking_for_the_network_again_and_again_costs_nothing()
    {
        using var app = TestApplication.Create();
        var isSteady = true;
        var hasNetwork = app.Device.HasNetwork;
        Assert.Equal(0, Garbage.Of(() =>
        {
            for (var i = 0; i < 100; i++) isSteady &= app.Device.HasNetwork == hasNetwork;
        }));
        Assert.True(isSteady);
    }
}
