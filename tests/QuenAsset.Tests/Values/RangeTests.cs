/*
 * Checks the arithmetic, random draws, ratios and JSON form of ranges, points, pairs and paddings.
 * Most cases sit on an edge: swapped ends, a range of one value, division by zero, overflow.
 * Constructors order the ends of a range, but reading from JSON does not, and both are held here.
 */
using Newtonsoft.Json;

namespace QuenAsset.Tests.Values;

public class RangeTests
{
    [Fact]
    public void Ranges_order_their_ends()
    {
        Assert.Equal((2, 5), (new MinMaxInt(5, 2).Min, new MinMaxInt(5, 2).Max));
        Assert.Equal((-1f, 1.5f), (new MinMaxFloat(1.5f, -1f).Min, new MinMaxFloat(1.5f, -1f).Max));
        Assert.Equal(new MinMaxInt(-5, -1), new MinMaxInt(1, 5) * -1);
        // Subtraction goes end by end: 1 - 2 and 5 - 3.
        Assert.Equal(new MinMaxInt(-1, 2), new MinMaxInt(1, 5) - new MinMaxInt(2, 3));
        Assert.Equal(MinMaxInt.Zero, new MinMaxInt(2, 8) / 0);
    }

    [Fact]
    public void Draws_include_both_ends()
    {
        var dice = new MinMaxInt(1, 6);
        var random = new Random(3);
        for (var i = 0; i < 2; i++)
        {
            // The first round draws from a seeded generator and the second passes null, which must
            // work as well. In 500 draws the chance of missing one of six faces is negligible.
            var generator = i == 0 ? random : null;
            Assert.Equal([1, 2, 3, 4, 5, 6], Enumerable.Range(0, 500).Select(_ => dice.Rand(generator)).Distinct().Order());
        }
        Assert.Equal(3, new MinMaxInt(3, 3).Random);
    }

    [Fact]
    public void Ratios_lead_in_and_out_of_the_range()
    {
        // The ratio is not limited to 0..1, and whole results are cut towards zero: 1.5 becomes 1
        // and -1.5 becomes -1. Center differs and rounds down, so -1.5 becomes -2.
        Assert.Equal((1, -1, 6), (new MinMaxInt(0, 3).Value(0.5f), new MinMaxInt(0, 3).Value(-0.5f), new MinMaxInt(0, 3).Value(2f)));
        // A range without width would divide by zero; its ratio is 1 for whatever value is asked.
        Assert.Equal((1f, 1f, 1.5f), (new MinMaxInt(4, 4).Ratio(9), new MinMaxFloat(2f, 2f).Ratio(7f), new MinMaxInt(0, 2).Ratio(3)));
        Assert.Equal((-2, -1.5f), (new MinMaxInt(-3, 0).Center, new MinMaxFloat(-3f, 0f).Center));
        Assert.Equal((10, 0), (new MinMaxInt(0, 10).Clamp(11), new MinMaxInt(0, 10).Clamp(-1)));
        Assert.True(new MinMaxInt(0, 10).Contains(10) && new MinMaxFloat(0f, 1f).Contains(0f) && !new MinMaxFloat(0f, 1f).Contains(1.1f));
    }

    [Fact]
    public void Whole_arithmetic_never_fails()
    {
        Assert.Equal(new Point(3, -3), new Point(7, -7) / 2);
        Assert.Equal(Point.Zero, new Point(5, 5) / 0);
        // The smallest int has no positive counterpart, and C# throws for this division. Point
        // gives the value back unchanged.
        Assert.Equal(Point.Min, Point.Min / -1);
        Assert.Equal(Point.Min, Point.Min.Abs);
        // C# uses only the low five bits of an int's shift count, so 33 acts as 1.
        Assert.Equal(new Point(1, 1) >> 1, new Point(1, 1) >> 33);
    }

    [Fact]
    public void Pairs_equal_their_swap_but_add_in_order()
    {
        var (a, b, c) = (new UnorderedPair(1, 2), new UnorderedPair(2, 1), new UnorderedPair(3, 4));
        Assert.True(a == b && a.GetHashCode() == b.GetHashCode());
        Assert.Equal(new UnorderedPair(4, 6), a + c);
        // Although a equals b, the sums differ, as first is added to first: 2 + 3 and 1 + 4.
        // Swapping a pair for its equal can therefore change a result.
        Assert.Equal(new UnorderedPair(5, 5), b + c);
    }

    private sealed class Saved
    {
        public Point At, Origin;
        public MinMaxInt Range;
        public Padding Margins;
    }

    [Fact]
    public void Files_hold_short_keys_and_any_order()
    {
        // Members at their default are left out on writing and filled in on reading, which is why
        // Origin, Range and the x of At are missing from the text.
        var settings = new JsonSerializerSettings { DefaultValueHandling = DefaultValueHandling.IgnoreAndPopulate };
        var json = JsonConvert.SerializeObject(new Saved { At = new(0, 3), Margins = new(1f, 0f, 0f, 2f) }, settings);
        Assert.Equal("""{"At":{"y":3},"Margins":{"l":1.0,"b":2.0}}""", json);
        Assert.Equal(new Point(0, 3), JsonConvert.DeserializeObject<Saved>(json, settings)!.At);
        Assert.Equal(9, JsonConvert.DeserializeObject<Saved>("""{"Range":{"min":9,"max":1}}""", settings)!.Range.Min);
    }
}
