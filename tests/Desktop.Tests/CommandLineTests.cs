using System.Globalization;

namespace HollowLantern.Desktop.Tests;

public class CommandLineTests
{
    [Fact]
    public void Arguments_are_read_whatever_the_players_language()
    {
        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo("es");
        var line = CommandLine.Read(["--headless", "--for", "2.5", "--speed", "max", "--seed", "-7", "--language", "zh-Hant", "--size", "900x1600", "--run", "page List; --help", "--data", "--headless"]);
        Assert.Equal(
            new CommandLine { IsHeadless = true, Length = 2.5, Speed = double.PositiveInfinity, Seed = -7, Size = (900, 1600), Language = "zh-Hant", Commands = "page List; --help", Data = "--headless" },
            line);
    }

    [Theory]
    [InlineData("--loud")]
    [InlineData("headless")]
    [InlineData("--for")]
    [InlineData("--for", "0")]
    [InlineData("--for", "NaN")]
    [InlineData("--speed", "fast")]
    [InlineData("--seed", "1.5")]
    [InlineData("--size", "1600x0")]
    [InlineData("--language", "de")]
    public void What_is_unknown_or_makes_no_sense_is_refused_by_name(params string[] arguments)
    {
        var fault = Assert.Throws<FormatException>(() => CommandLine.Read(arguments));
        Assert.Contains(arguments[0], fault.Message);
    }
}
