/*
 * Tests weighted choice with float and decimal weights. ScriptedRandom supplies a known draw,
 * which is scaled by the total weight and matched against the running sum, so the chosen index can
 * be worked out by hand. The number of draws used is checked as well, since it decides what later
 * draws from the same generator give.
 */
namespace QuenAsset.Tests.Odds;

public class WeightTests
{
    private static int Pick(double draw, params float[] weights) => WeightUtility.SelectIndex(
        Array.ConvertAll(weights, weight => new WeightValue<int> { Value = 1, Weight = weight }), new ScriptedRandom(draw));

    /// <summary>
    /// With weights 1, 2, 3 a draw of 0.5 means 3 of 6. The running sums are 1, 3, 6, and the first
    /// to reach 3 is at index 1. For the same reason a draw of exactly 0 picks a leading entry of
    /// weight 0.
    /// </summary>
    [Theory]
    [InlineData(0.0, 0, 1, 2, 3)]
    [InlineData(0.5, 1, 1, 2, 3)]
    [InlineData(0.999999, 2, 1, 2, 3)]
    [InlineData(0.0, 0, 0, 5)]
    [InlineData(1e-9, 1, 0, 5)]
    [InlineData(0.9, 0, 0, 0)]
    [InlineData(0.5, 1, -1, 2)]
    [InlineData(0.75, 0, -1, -1)]
    public void Ties_go_to_the_earlier_entry(double draw, int expected, params int[] weights)
    {
        Assert.Equal(expected, Pick(draw, Array.ConvertAll(weights, weight => (float)weight)));
        var exact = Array.ConvertAll(weights, weight => new DecWeightValue<int> { Weight = weight });
        Assert.Equal(expected, DecWeightUtility.SelectIndex(exact, new ScriptedRandom(draw)));
    }

    [Fact]
    public void Decimal_odds_are_exact()
    {
        var table = new[] { 0.1m, 0.2m, 0.7m }.Select((weight, i) => new DecWeightValue<char> { Value = "abc"[i], Weight = weight });
        // In decimals 0.1 + 0.2 is exactly 0.3, so this draw ties with the second sum and goes to
        // b.
        Assert.Equal('b', DecWeightUtility.SelectElement(table, new ScriptedRandom(0.3)).Value);
    }

    [Fact]
    public void Always_takes_one_draw_but_for_a_missing_table()
    {
        var random = new ScriptedRandom(0.5);
        Assert.Equal(default, WeightUtility.Select<WeightValue<int>>(null, random));
        Assert.Equal(0, random.Count);
        Assert.Equal(default, WeightUtility.Select<WeightValue<int>>([], random));
        Assert.Equal(1, random.Count);
        // A NaN weight matches nothing: the result is the default, not the entry holding 7, but
        // the draw is still used up.
        Assert.Equal((default, 0), WeightUtility.Select([new WeightValue<int> { Value = 7, Weight = float.NaN }], random));
        Assert.Equal(2, random.Count);
    }

    [Fact]
    public void Shares_follow_the_weights_without_garbage()
    {
        var table = new List<DecWeightValue<int>> { new() { Weight = 1 }, new() { Weight = 3 }, new() { Weight = 6 } };
        var random = new Random(5);
        var counts = new int[3];
        // The first choice is made before measuring, so that one-time allocations don't count; the
        // loop therefore starts at 1.
        counts[DecWeightUtility.SelectIndex(table, random)]++;
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 1; i < 20_000; i++) counts[DecWeightUtility.SelectIndex(table, random)]++;
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
        Assert.InRange(counts[0], 1800, 2200);
        Assert.InRange(counts[1], 5700, 6300);
    }
}
