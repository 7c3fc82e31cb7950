/*
 * Tests LargeNumber, a value equal to coefficient times 1000 to the power of magnitude. The
 * constructor brings its input into one normal form, on which equality and ordering rest.
 * Arithmetic is compared with doubles where those reach, then pushed to the limits of the int
 * magnitude, where results stop at MaxValue or MinValue or fall to zero. Further tests cover
 * powers, conversions, JSON and the absence of allocations.
 */
using Newtonsoft.Json;

namespace QuenAsset.Tests.Numbers;

public class LargeNumberTests
{
    /// <summary>
    /// Its magnitude is the highest an int holds, so one more factor of 1000 would overflow.
    /// </summary>
    private static readonly LargeNumber Huge = new(5.0, int.MaxValue);

    /// <summary>
    /// Compares by ratio, because the values span dozens of powers of ten and a fixed tolerance
    /// would suit few of them.
    /// </summary>
    private static void AssertNear(double expected, double actual) => Assert.InRange(actual / expected, 1.0 - 1e-13, 1.0 + 1e-13);

    /// <summary>
    /// Normally the coefficient's size lies from 1 to below 1000, but fractions from 0.01 up stay
    /// at magnitude 0: 50 at -1 becomes 0.05 at 0, while 0.005 becomes 5 at -1. NaN and infinity
    /// become plain zero. -1234567 at 2 loses two thousands and ends as -1.234567 at 4.
    /// </summary>
    [Theory]
    [InlineData(0.0, 7, 0.0, 0)]
    [InlineData(double.NaN, 1, 0.0, 0)]
    [InlineData(double.NegativeInfinity, 0, 0.0, 0)]
    [InlineData(0.05, 0, 0.05, 0)]
    [InlineData(0.005, 0, 5.0, -1)]
    [InlineData(50.0, -1, 0.05, 0)]
    [InlineData(0.5, 3, 500.0, 2)]
    [InlineData(1000.0, 0, 1.0, 1)]
    [InlineData(-1234567.0, 2, -1.234567, 4)]
    [InlineData(1e300, 0, 1.0, 100)]
    [InlineData(5e-324, 200, 4.94065645841247, 92)]
    public void Has_one_form_for_each_value(double c, int m, double coefficient, int magnitude)
    {
        var number = new LargeNumber(c, m);
        Assert.Equal(magnitude, number.Magnitude);
        Assert.Equal(coefficient, number.Coefficient, 13);
    }

    [Fact]
    public void Agrees_with_doubles_where_they_reach()
    {
        var random = new Random(1);
        double Draw() => (random.NextDouble() - 0.5) * Math.Pow(10.0, random.Next(-12, 40));
        for (var i = 0; i < 20_000; i++)
        {
            double a = Draw(), b = Draw();
            LargeNumber x = a, y = b;
            AssertNear(a * b, (x * y).ToDouble());
            AssertNear(a / b, (x / y).ToDouble());
            // The error is measured against the operands, not the result: when a and b nearly
            // cancel, a tiny rounding error is large beside what is left.
            Assert.True(Math.Abs((x + y).ToDouble() - (a + b)) <= (Math.Abs(a) + Math.Abs(b)) * 1e-15);
            Assert.True(Math.Abs((x - y).ToDouble() - (a - b)) <= (Math.Abs(a) + Math.Abs(b)) * 1e-15);
            Assert.Equal(a.CompareTo(b), x.CompareTo(y));
            Assert.Equal(a < b, x < y);
        }
    }

    [Fact]
    public void Orders_across_magnitudes_and_signs()
    {
        // Must stay strictly rising, since positions are compared as well as values. 0.009 before
        // 0.01 is the tricky pair: it is stored as 9 at magnitude -1, so the coefficient falls
        // while the value rises.
        LargeNumber[] rising = [LargeNumber.MinValue, -Huge / 2.0, -1e9, -5.0, -0.001, 0.0, 1e-9, 0.009, 0.01, 0.99, 1.0, 999.0, 1000.0, 1e80, LargeNumber.MaxValue];
        for (var i = 0; i < rising.Length; i++)
            for (var j = 0; j < rising.Length; j++)
                Assert.Equal(i.CompareTo(j), rising[i].CompareTo(rising[j]));
    }

    [Fact]
    public void Stays_at_the_largest_number_and_never_wraps()
    {
        Assert.Equal(LargeNumber.MaxValue, Huge * 1000.0);
        Assert.Equal(LargeNumber.MaxValue, Huge * Huge);
        Assert.Equal(LargeNumber.MinValue, Huge * -Huge);
        Assert.Equal(LargeNumber.MaxValue, LargeNumber.MaxValue + LargeNumber.MaxValue);
        Assert.Equal(LargeNumber.MaxValue, Huge.Pow(3.0));
        Assert.Equal(LargeNumber.MaxValue, new LargeNumber(1.001).Pow(double.PositiveInfinity));
        // Dividing by 1000^-5 adds 5 to the magnitude, so a division can run over the top too.
        Assert.Equal(LargeNumber.MaxValue, Huge / new LargeNumber(1.0, -5));
        // Division by zero gives zero; it neither throws nor yields infinity.
        Assert.Equal(LargeNumber.Zero, Huge / LargeNumber.Zero);
        // A magnitude too low for an int collapses to zero, where too high a one stops at the
        // largest number.
        Assert.Equal(LargeNumber.Zero, new LargeNumber(1.0, int.MinValue) / Huge);
    }

    /// <summary>
    /// An exponent of zero or below gives 1, so 5 to the power -2 is 1 and not 0.04. 10^3,000,000
    /// is 1000^1,000,000, far beyond a double, so the power can't be computed through one directly.
    /// </summary>
    [Theory]
    [InlineData(2.0, 10.0, 1.024, 1)]
    [InlineData(1000.0, 0.5, 31.6227766016838, 0)]
    [InlineData(-2.0, 3.0, -8.0, 0)]
    [InlineData(5.0, 0.0, 1.0, 0)]
    [InlineData(5.0, -2.0, 1.0, 0)]
    [InlineData(0.0, 0.0, 1.0, 0)]
    [InlineData(0.0, 2.0, 0.0, 0)]
    [InlineData(1.0, double.PositiveInfinity, 1.0, 0)]
    [InlineData(0.5, double.PositiveInfinity, 0.0, 0)]
    [InlineData(10.0, 3_000_000.0, 1.0, 1_000_000)]
    [InlineData(0.1, 3_000.0, 1.0, -1_000)]
    public void Raises_to_powers(double number, double exponent, double coefficient, int magnitude)
    {
        var power = new LargeNumber(number).Pow(exponent);
        Assert.Equal(magnitude, power.Magnitude);
        Assert.Equal(coefficient, power.Coefficient, 9);
    }

    [Fact]
    public void Keeps_growing_past_the_end_of_doubles()
    {
        // 1.15^6000 is about 10^364: beyond a double, yet each level still costs 1.15 times the one before.
        var (before, after) = (new LargeNumber(1.15).Pow(5999.0), new LargeNumber(1.15).Pow(6000.0));
        Assert.Equal(1.15, (after / before).ToDouble(), 11);
        // 6000 · log10(1.15) is about 364.19, a logarithm that still fits a double although the
        // number itself doesn't.
        Assert.Equal(6000.0 * Math.Log10(1.15), after.Log10().ToDouble(), 9);
        Assert.True(double.IsInfinity(after.ToDouble()));
    }

    [Fact]
    public void Gives_whole_numbers_and_fractions_back_as_they_were()
    {
        var random = new Random(2);
        for (var i = 0; i < 100_000; i++)
        {
            // Whole numbers below 2^49 fit a double exactly, so any difference comes from dividing
            // by thousands and multiplying back. The comparison has no tolerance.
            var whole = random.NextInt64(1L << random.Next(1, 50));
            Assert.Equal(whole, new LargeNumber(whole).ToDouble());
            // From 0.01 up a fraction stays at magnitude 0, so its coefficient needs no scaling
            // and must come back bit for bit.
            var part = 0.01 + random.NextDouble() * 0.99;
            Assert.Equal(part, new LargeNumber(part).ToDouble());
        }
        // Halves round to the even neighbour, and values outside the target type stop at its
        // limits instead of wrapping.
        Assert.Equal(2, new LargeNumber(2.5).ToInt());
        Assert.Equal(4L, new LargeNumber(3.5).ToLong());
        Assert.Equal(int.MaxValue, new LargeNumber(1e12).ToInt());
        Assert.Equal(long.MinValue, new LargeNumber(-1e200).ToLong());
    }

    [Fact]
    public void Knows_percentages_and_logarithms()
    {
        // A percentage here is a bonus on top of 1: 50 becomes 1 + 50/100 = 1.5, and 1.5 turns
        // back into 50.
        Assert.Equal(1.5, new LargeNumber(50.0).ToMultiplier());
        Assert.Equal(50.0, new LargeNumber(1.5).ToPercent());
        Assert.Equal(0.25, new LargeNumber(4.0).Reciprocal());
        Assert.Equal(6.0, new LargeNumber(1e6).Log10());
        Assert.Equal(20.0, new LargeNumber(1L << 20).Log(2.0).ToDouble(), 12);
    }

    [Fact]
    public void Is_saved_as_coefficient_and_magnitude()
    {
        // IgnoreAndPopulate leaves out members that hold their default and fills them in on
        // reading. Zero, and 12 with its magnitude of 0, must survive that.
        var settings = new JsonSerializerSettings { DefaultValueHandling = DefaultValueHandling.IgnoreAndPopulate };
        Assert.Equal("""{"c":1.5,"m":6}""", JsonConvert.SerializeObject(new LargeNumber(1.5e18), settings));
        foreach (var number in new LargeNumber[] { 0.0, 12.0, 1.0 / 3.0, -7e77, LargeNumber.MaxValue })
            Assert.Equal(number, JsonConvert.DeserializeObject<LargeNumber>(JsonConvert.SerializeObject(number, settings), settings));
        // Saved data may not be in normal form: 0.001 at magnitude 1 must be read as 1, or
        // equality would fail.
        Assert.Equal(LargeNumber.One, JsonConvert.DeserializeObject<LargeNumber>("""{"c":0.001,"m":1}"""));
    }

    [Fact]
    public void Calculates_without_garbage()
    {
        static LargeNumber Work(int rounds)
        {
            LargeNumber sum = 1.0;
            for (var i = 0; i < rounds; i++)
            {
                sum += new LargeNumber(1.5 + i, i % 50);
                // Taking the root above 1e90 keeps the sum bounded and brings Pow, division and
                // comparison into the measured work.
                sum = sum > 1e90 ? sum.Pow(0.5) / 3.0 : sum * 1.7;
            }
            return sum;
        }
        // A first run gets one-time allocations out of the way before the measured one.
        Work(1000);
        Assert.Equal(0, Garbage.Of(() => Work(1000)));
    }
}
