/*
 * Pins the text, weekday, date and colour helpers. Culture and clock are shared state, so the
 * tests that change them put the usual ones back in a finally block, even when an assertion fails.
 */
using System.Globalization;
using Engine;

namespace QuenAsset.Tests.Extensions;

public class TextAndDateTests
{
    /// <summary>
    /// An underscore goes in just where a capital follows a small letter, so neither NPCName nor
    /// Rank2Up is split.
    /// </summary>
    [Theory]
    [InlineData("CamelCase", "camel_case")]
    [InlineData("NPCName", "npcname")]
    [InlineData("Rank2Up", "rank2up")]
    [InlineData("already_snake", "already_snake")]
    [InlineData("aB", "a_b")]
    [InlineData("Item", "item")]
    [InlineData("", "")]
    [InlineData(null, "")]
    public void Keys_are_the_same_in_every_language(string? text, string snake)
    {
        var usual = CultureInfo.CurrentCulture;
        // Turkish makes a dotless i of a capital I, which would spoil the key of "Item" if the
        // current culture were used.
        CultureInfo.CurrentCulture = new CultureInfo("tr-TR");
        try { Assert.Equal(snake, text.ToSnakeCase()); }
        finally { CultureInfo.CurrentCulture = usual; }
    }

    [Theory]
    [InlineData("HELLO_WORLD", "Hello World")]
    [InlineData("MainEvent", "Mainevent")]
    [InlineData("__a", "  A")]
    [InlineData("_", " ")]
    [InlineData(null, "")]
    public void Names_are_made_nice(string? text, string nice) => Assert.Equal(nice, text.Nicify());

    [Fact]
    public void Days_go_round()
    {
        Assert.Equal(DayOfWeek.Sunday, DayOfWeek.Saturday.Next());
        Assert.Equal(DayOfWeek.Monday, DayOfWeek.Sunday.Next());
        Assert.Equal(DayOfWeek.Sunday, ((DayOfWeek)(-1)).Next());
        Assert.Equal("monday", DayOfWeek.Monday.ToSnakeCase());
    }

    [Fact]
    public void Dates_without_a_zone_are_local()
    {
        var usual = Surroundings.Time;
        var noon = new DateTime(2024, 5, 1, 12, 0, 0, DateTimeKind.Utc);
        Surroundings.Time = new StoppedClock(noon, TimeZoneInfo.CreateCustomTimeZone("east", TimeSpan.FromHours(9), null, null));
        try
        {
            // The clock stands at 12:00 UTC, which is 21:00 in this zone; 22:00 without a kind is
            // taken as local and is an hour away.
            Assert.Equal(TimeSpan.FromHours(1), new DateTime(2024, 5, 1, 22, 0, 0).Remains());
            // The very moment counts as over, a tick later does not.
            Assert.True(noon.IsOver() && noon.AddTicks(1).IsNotOver());
            Assert.Equal(2, noon.AddSeconds(1.5).RemainSecondsInt());
            Assert.Equal(int.MaxValue, DateTime.MaxValue.RemainSecondsInt());
            // The UTC day counts here: midnight in the zone would be 15:00 UTC.
            Assert.Equal(new DateTime(2024, 5, 2, 0, 0, 0, DateTimeKind.Utc), noon.Tomorrow());
        }
        finally { Surroundings.Time = usual; }
    }

    [Fact]
    public void Colours_have_codes_and_shades()
    {
        // 0.5 × 255 = 127.5 is cut to 127, which is 7F.
        Assert.Equal("FF7F00", new Color(1f, 0.5f, 0f).ToHexString(false));
        Assert.Equal("0000007F", Color.Black.WithAlpha(0.5f).ToHexString(true));
        // 1.2 × 255 = 306 keeps its low byte, 306 - 256 = 50, which is 32 in hex.
        Assert.Equal("320000", new Color(1.2f, 0f, 0f).ToHexString(false));
        Assert.Equal(Color.White.WithAlpha(0.3f), Color.Black.WithAlpha(0.3f).Brighter(1f));
        Assert.Equal(Color.Black, Color.White.Darker(1f));
    }
}
