/*
 * Pins down the edge behaviour of MathUtil: wrapping, integer powers, rotation, rectangle hits,
 * price sums, random draws and clamping. Closed formulas are compared with plain loops, and random
 * draws with the mean their distribution must have. Several overloads exist for different number
 * types, and the tests show where these agree and where they differ.
 */
using System.Numerics;
using Engine;

namespace QuenAsset.Tests.Maths;

public class MathUtilTests
{
    /// <summary>
    /// The overloads differ at the edges. For -3 with length 3 the int one gives 3, the length
    /// itself, while the double one gives 0. With length 0 the int one hands the value back and the
    /// double one gives NaN.
    /// </summary>
    [Theory]
    [InlineData(-3, 3, 3, 0.0)]
    [InlineData(-1, 3, 2, 2.0)]
    [InlineData(5, 3, 2, 2.0)]
    [InlineData(5, 0, 5, double.NaN)]
    public void Goes_round(int value, int length, int whole, double number)
    {
        Assert.Equal(whole, MathUtil.Repeat(value, length));
        Assert.Equal(number, MathUtil.Repeat((double)value, length));
    }

    [Fact]
    public void Calculates_with_whole_numbers()
    {
        // 2^31 doesn't fit an int and wraps to int.MinValue; the long overload has room for 2^40.
        Assert.Equal((1, int.MinValue, 1L << 40), (MathUtil.FastPow(3, 0), MathUtil.FastPow(2, 31), MathUtil.FastPow(2L, 40)));
        // Positions count from 1, so 8 (binary 1000) gives 4; zero is the answer for a negative
        // number.
        Assert.Equal((0, 1, 2, 4, 63), (MathUtil.MaxBitPosition(-8), MathUtil.MaxBitPosition(1), MathUtil.MaxBitPosition(3), MathUtil.MaxBitPosition(8), MathUtil.MaxBitPosition(long.MaxValue)));
        // Halves go to the even neighbour: 2.5 becomes 2 but 3.5 becomes 4. A step of 0 leaves the
        // value alone.
        Assert.Equal((2f, 4f, 7.3f), (MathUtil.Snap(2.5f, 1f), MathUtil.Snap(3.5f, 1f), MathUtil.Snap(7.3f, 0f)));
    }

    [Fact]
    public void Turns_counter_clockwise()
    {
        Assert.True(Vector2.Distance(new(0f, 2f), MathUtil.RotationRatioPosition(0.25f, 2f)) < 1e-6f);
        Assert.True(Vector2.Distance(new(0f, 1f), MathUtil.RotationAngle(Vector2.UnitX, 90f)) < 1e-6f);
        Assert.True(Vector2.Distance(new(4f, 5f), MathUtil.RotationAnglePosition(new(5f, 5f), 180f, 1f)) < 1e-6f);
    }

    /// <summary>
    /// The rectangle spans 0 to 4 both ways. A line wholly inside counts as touching. From (-1, 3)
    /// to (3, 9) the bounding boxes overlap, yet at x = 0 the line is already at 4.5, above the
    /// corner. From (5, 5) only the line's extension would hit.
    /// </summary>
    [Theory]
    [InlineData(2, 2, 3, 3, true)]
    [InlineData(-1, 2, 9, 2, true)]
    [InlineData(-1, 2, 2, 2, true)]
    [InlineData(-1, 3, 3, 9, false)]
    [InlineData(5, 5, 9, 9, false)]
    public void Finds_what_touches_a_rectangle(float x1, float y1, float x2, float y2, bool isTouching) =>
        Assert.Equal(isTouching, MathUtil.LineIntersectsRect(new(x1, y1), new(x2, y2), new Rect(0f, 0f, 4f, 4f)));

    /// <summary>
    /// Both ends are included: levels 0 to 2 with a = 1 and r = 2 cost 1 + 2 + 4 = 7. Ratio 1 needs
    /// its own case, as the usual closed formula divides by r - 1. When from is above to, the sum
    /// is 0.
    /// </summary>
    [Theory]
    [InlineData(0, 2, 0, 1, 2)]
    [InlineData(2, 3, 1, 1, 3)]
    [InlineData(3, 12, 5, 7, 1)]
    [InlineData(4, 4, 0, 9, 2)]
    [InlineData(4, 3, 5, 9, 2)]
    public void Sums_price_as_level_by_level(int from, int to, int constant, int a, int r)
    {
        long geometric = 0, arithmetic = 0;
        for (var i = from; i <= to; i++)
        {
            geometric += constant + a * MathUtil.FastPow((long)r, i);
            arithmetic += constant + (long)a * i;
        }
        Assert.Equal(geometric, MathUtil.GetGeometricCumulative(from, to, (long)constant, a, r));
        Assert.Equal(arithmetic, MathUtil.GetArithmeticCumulative(from, to, (long)constant, a));
        Assert.Equal(geometric, MathUtil.GetGeometricCumulative(from, to, (LargeNumber)constant, a, r).ToDouble(), 9);
        Assert.Equal(arithmetic, MathUtil.GetArithmeticCumulative(from, to, (LargeNumber)constant, a).ToDouble(), 9);
    }

    [Fact]
    public void Draws_follow_their_distributions()
    {
        var random = new Random(7);
        // The seed is fixed and the generator shared, so an added or moved draw changes the
        // samples of the checks after it.
        double Mean(Func<double> draw) => Enumerable.Range(0, 20_000).Average(_ => draw());
        Assert.Equal(2.0, Mean(() => MathUtil.BinomialSample(20, 0.1, random)), 0.05);
        Assert.Equal(500.0, Mean(() => MathUtil.BinomialSample(1000, 0.5, random)), 0.5);
        Assert.Equal(3.0, Mean(() => MathUtil.SampleGaussian(random, 3f, 2f)), 0.05);
        // A chance above 1 makes all tries succeed.
        Assert.Equal(5, MathUtil.BinomialSample(5, 1.2, random));
        // A mean of 0 must return before the generator is touched, hence the null.
        Assert.Equal(0, MathUtil.SamplePoisson(0.0, null!));
        // A draw of 0 has no logarithm.
        Assert.Equal(500, MathUtil.BinomialSample(1000, 0.5, new ScriptedRandom(0.0)));
    }

    [Fact]
    public void Clamps_every_kind_of_number()
    {
        Assert.Equal(3, MathUtil.Clamp(5, 0, 3));
        Assert.Equal(LargeNumber.One, MathUtil.Clamp(new LargeNumber(-5.0), LargeNumber.One, LargeNumber.Thousand));
        // Both bounds belong to the range, and the check works for other comparable types such as
        // DateTime.
        Assert.True(MathUtil.IsInRange(3, 0, 3) && !MathUtil.IsInRange(DateTime.MaxValue, DateTime.MinValue, DateTime.UnixEpoch));
    }
}
