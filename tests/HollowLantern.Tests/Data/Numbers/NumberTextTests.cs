/*
 * Checks reading numbers from text and writing them for display. Parsing is lenient and falls back
 * to 0, whereas the display methods differ in whether they cut or round.
 */
using System.Globalization;
using static MasterData.MasterUpgradeValueType;

namespace HollowLantern.Tests.Data.Numbers;

public class NumberTextTests
{
    /// <summary>
    /// Separators follow the current culture, so it is fixed before each case.
    /// </summary>
    public NumberTextTests() => CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;

    /// <summary>
    /// Spaces and thousands separators are ignored. "1e1e2" reads as 1e12, with the exponent digits
    /// joined, while a leading plus or a missing mantissa gives 0.
    /// </summary>
    [Theory]
    [InlineData("1.5e20", 1.5e20)]
    [InlineData("1.5 E +20", 1.5e20)]
    [InlineData("1e1e2", 1e12)]
    [InlineData("1,500", 1500)]
    [InlineData("+5", 0)]
    [InlineData("e5", 0)]
    [InlineData("abc", 0)]
    [InlineData(null, 0)]
    public void Texts_are_read_as_large_numbers(string? text, double number)
    {
        Assert.Equal(number, C.ParseLargeNumber(text));
        Assert.Equal(number, C.ParseLargeNumberWithCache(text));
        // The repeated call asks for a text the cache has already seen; it must agree with the
        // first, for null too.
        Assert.Equal(number, C.ParseLargeNumberWithCache(text));
    }

    [Fact]
    public void Plain_numbers_are_read_in_any_written_form()
    {
        // Parentheses mean a negative number, as in accounting.
        Assert.True(C.TryParseInt(" (1,000) ", out var whole));
        Assert.True(C.TryParseDecimal("1.5e-1", out var part));
        Assert.False(C.TryParseDouble("many", out var none));
        Assert.Equal((-1000, 0.15m, 0.0), (whole, part, none));
    }

    [Fact]
    public void A_sum_of_parts_is_told_whole()
    {
        var sum = LargeNumber.Zero;
        // Adding 27 * 45 = 1,215 in steps can end a hair below the whole number, and cutting that
        // off would show 1,214.
        for (var i = 0; i < 27; i++) sum += 45;
        Assert.Equal("1,215", sum.DisplayCount());
        Assert.Equal("5,400", new LargeNumber(5399.999999999998).DisplayCount());
        // Only a tiny error is lifted to the next whole number; 5399.9 is still cut.
        Assert.Equal("5,399", new LargeNumber(5399.9).DisplayCount());
    }

    [Fact]
    public void Contents_are_found_by_name_only()
    {
        Assert.Equal(ContentsType.SaleShop, C.GetContentsType("saleshop"));
        // Enum parsing would accept digits as a value, so "8" has to be turned away.
        Assert.Equal(ContentsType.None, C.GetContentsType("8"));
        Assert.Equal(ContentsType.None, C.GetContentsType(null));
    }

    /// <summary>
    /// Digits are cut, not rounded, to three in total: 12.56 shows 12.5. From a thousand on,
    /// decimals appear without being asked for.
    /// </summary>
    [Theory]
    [InlineData(0.1256, "0.125", "0")]
    [InlineData(1.256, "1.25", "1")]
    [InlineData(12.56, "12.5", "12")]
    [InlineData(125.6, "125", "125")]
    [InlineData(1256, "1.25K", "1.25K")]
    public void Small_numbers_keep_decimals_when_asked(double number, string withDecimals, string without)
    {
        Assert.Equal(withDecimals, new LargeNumber(number).Display(appendFloatingPointForSmallNumber: true));
        Assert.Equal(without, new LargeNumber(number).Display());
    }

    [Fact]
    public void Bonuses_carry_their_sign()
    {
        LargeNumber zero = 0, less = -5;
        // Zero counts as positive and gets its plus, and None adds no sign of its own.
        Assert.Equal(["+0", "-5%", "×0", "÷-5", "0"],
            new[] { C.GetValueString(zero, Add), C.GetValueString(less, Percent), C.GetValueString(zero, Multiply), C.GetValueString(less, Divide), C.GetValueString(zero, None) });
        // Doubles round to one decimal here, 2.46 to 2.5, unlike Display.
        Assert.Equal(["+2.5", "-2.5%", "×3"], new[] { C.GetValueString(2.46, Add), C.GetValueString(-2.5, Percent), C.GetValueString(3.0, Multiply) });
    }

    [Fact]
    public void Counts_stars_and_Roman_numbers()
    {
        // This form shortens only from a million on, where Display already does so from a
        // thousand.
        Assert.Equal(("999,999", "1.00M"), (C.GetShortNumberString(999_999), C.GetShortNumberString(1_000_000)));
        // Roman numbers end at ten; 11 gives a full-width zero.
        Assert.Equal(("★★", "", "Ⅰ", "Ⅹ", "０"), (C.GetExString(2), C.GetExString(-1), C.GetRomeNumber(1), C.GetRomeNumber(10), C.GetRomeNumber(11)));
        Assert.Equal("등불 🏮", C.DecodeText(C.EncodeText("등불 🏮")));
    }
}
