/*
 * Tests how LargeNumber reads text and writes it back. Parse takes table entries leniently and
 * falls back to zero for text it can't read. ToText and ToShortText cut digits off for display,
 * while ToString keeps enough of them for Parse to restore the same number.
 */
namespace QuenAsset.Tests.Numbers;

public class LargeNumberTextTests
{
    /// <summary>
    /// 1.5e20 is 150 · 1000^6. Commas and inner spaces are skipped, and a second e doesn't end the
    /// exponent: 1e2e3 reads as 1e23. A leading plus or a missing coefficient gives zero.
    /// </summary>
    [Theory]
    [InlineData("1.5e20", 150.0, 6)]
    [InlineData("1.5E+20", 150.0, 6)]
    [InlineData("1.5 e 20", 150.0, 6)]
    [InlineData("15e19", 150.0, 6)]
    [InlineData("5e3", 5.0, 1)]
    [InlineData("2.5E+6", 2.5, 2)]
    [InlineData("1,500", 1.5, 1)]
    [InlineData("-3e2", -300.0, 0)]
    [InlineData("1e2e3", 100.0, 7)]
    [InlineData("1e-1", 0.1, 0)]
    [InlineData("1e300000", 1.0, 100000)]
    [InlineData("0", 0.0, 0)]
    [InlineData("abc", 0.0, 0)]
    [InlineData(" ", 0.0, 0)]
    [InlineData(null, 0.0, 0)]
    [InlineData("e5", 0.0, 0)]
    [InlineData("+5", 0.0, 0)]
    public void Reads_the_numbers_of_tables(string? text, double coefficient, int magnitude) =>
        Assert.Equal(new LargeNumber(coefficient, magnitude), LargeNumber.Parse(text));

    /// <summary>
    /// Digits are cut, not rounded: 999999 shows 999K, never 1.00M. Letter pairs begin after T,
    /// with aa at 1e15. There are 26 · 26 = 676 of them, so zz stands for 1e2040 and aaa follows at
    /// 1e2043.
    /// </summary>
    [Theory]
    [InlineData("0.5", "0", "0")]
    [InlineData("999.9", "999", "999")]
    [InlineData("1000", "1.00K", "1.00e3")]
    [InlineData("1150", "1.15K", "1.15e3")]
    [InlineData("-12399", "-12.3K", "-1.23e4")]
    [InlineData("999999", "999K", "9.99e5")]
    [InlineData("4.82e18", "4.82ab", "4.82e18")]
    [InlineData("31e18", "31.0ab", "3.10e19")]
    [InlineData("1e12", "1.00T", "1.00e12")]
    [InlineData("1e15", "1.00aa", "1.00e15")]
    [InlineData("1e2040", "1.00zz", "1.00e2040")]
    [InlineData("1e2043", "1.00aaa", "1.00e2043")]
    public void Shows_three_digits_and_a_unit(string number, string alphabetic, string scientific)
    {
        Assert.Equal(alphabetic, LargeNumber.Parse(number).ToText(NumberNotation.Alphabetic));
        Assert.Equal(scientific, LargeNumber.Parse(number).ToText(NumberNotation.Scientific));
    }

    /// <summary>
    /// Decimals are an upper limit unless padding is asked for. A negative number cut down to
    /// nothing loses its minus sign.
    /// </summary>
    [Theory]
    [InlineData(0.1234, 3, false, "0.123")]
    [InlineData(0.5, 3, false, "0.5")]
    [InlineData(7.0, 2, false, "7")]
    [InlineData(7.0, 2, true, "7.00")]
    [InlineData(-0.001, 2, false, "0")]
    [InlineData(1_234_567.0, 4, false, "1.2345M")]
    public void Shows_as_many_decimals_as_asked(double number, int decimals, bool padWithZeros, string text) =>
        Assert.Equal(text, new LargeNumber(number).ToText(NumberNotation.Alphabetic, decimals, padWithZeros));

    [Fact]
    public void Names_every_magnitude_and_keeps_every_digit()
    {
        Assert.Equal("1.2K 31ab 999", string.Join(' ', new LargeNumber[] { 1250.0, 31.4e18, 999.0 }.Select(n => n.ToShortText(NumberNotation.Alphabetic))));
        // 3 · 2147483647 = 6442450941, plus 2 for the three digits before the point.
        Assert.EndsWith("e6442450943", LargeNumber.MaxValue.ToText(NumberNotation.Scientific));
        Assert.Matches("^999[a-z]{7}$", LargeNumber.MaxValue.ToText(NumberNotation.Alphabetic));
        foreach (var number in new LargeNumber[] { 1.0 / 3.0, -7.0 / 3e9, 1e100 / 7.0 }) Assert.Equal(number, LargeNumber.Parse(number.ToString()));
    }
}
