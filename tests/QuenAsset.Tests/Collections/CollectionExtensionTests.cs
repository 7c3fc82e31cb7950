/*
 * Pins how the collection extensions treat indexes out of range, null collections and null items,
 * and how many random numbers the shuffles draw. Three is shared by the tests and must not be
 * changed by them.
 */
namespace QuenAsset.Tests.Collections;

public class CollectionExtensionTests
{
    private static readonly List<int> Three = [10, 20, 30];

    [Theory]
    [InlineData(-5, 0, 10)]
    [InlineData(0, 10, 10)]
    [InlineData(2, 30, 30)]
    [InlineData(3, 0, 30)]
    public void Reads_outside_of_lists(int index, int safe, int clamped)
    {
        Assert.Equal(safe, Three.SafeGet(index));
        Assert.Equal(safe, Three._SafeGet(index));
        Assert.Equal(clamped, Three.Clamped(index));
        Assert.Equal(clamped, Three._Clamped(index));
        // As Three holds no 0, an expected 0 means that the index lies outside.
        Assert.Equal(safe != 0, Three.TryGet(index, out var item));
        Assert.Equal(safe, item);
    }

    [Fact]
    public void Takes_missing_collections_for_empty_ones()
    {
        List<int>? list = null;
        IDictionary<int, string>? map = null;
        Assert.True(list.IsNullOrEmpty() && list._IsNullOrEmpty() && !Three.IsNullOrEmpty());
        Assert.Equal(0, list.SafeGet(0) + list.Clamped(0) + list.Random() + list.RandomIndex() + list.Random(new Random(1)));
        Assert.Null(map.SafeGet(1));
        // Every call in the chain runs, because each one before it gives false.
        Assert.False(map.TryAdd(1, "a") || map.Overwrite(1, "a") || list.TryAdd(1) || list.TryRemove(1) || list.TryAddRange(Three));
        // These three return nothing; the test passes if they do not throw on null.
        list.Fill(1);
        list.SimpleShuffle();
        list.Limit(0);
    }

    [Fact]
    public void Adds_with_and_without_replacing()
    {
        IDictionary<string, int> map = new Dictionary<string, int> { ["a"] = 1 };
        Assert.False(map.TryAdd("a", 2));
        Assert.Equal(1, map.SafeGet("a"));
        Assert.True(map.Overwrite("a", 2));
        // Overwrite writes in both cases; its result tells whether the key was there before.
        Assert.False(map.Overwrite("b", 3));
        Assert.Equal((2, 3), (map["a"], map["b"]));

        var texts = new List<string?>();
        Assert.False(texts.TryAdd(null));
        Assert.True(texts.TryAddRangeIfNotNull(["a", null, "b"]));
        Assert.Equal(["a", "b"], texts);
        // Unlike TryAddRangeIfNotNull, this one keeps the null, which makes four items.
        Assert.True(texts.TryAddRange(["c", null]));
        Assert.Equal(4, texts.Count);
        // True here does not mean that the set grew, as it held all the items already.
        Assert.True(new HashSet<int>(Three).TryAddRange(Three));
    }

    [Fact]
    public void Shuffles_with_one_draw_less_than_items()
    {
        var random = new ScriptedRandom(0.0);
        var list = new List<int> { 1, 2, 3, 4 };
        list.SimpleShuffle(random);
        // With draws of 0 the last open place swaps with the first: 1234, 4231, 3241, 2341. Three
        // draws do for four items.
        Assert.Equal([2, 3, 4, 1], list);
        Assert.Equal(3, random.Count);

        // A limit that removes nothing does not shuffle, so the count stays at 3; the limit of 2
        // then costs three more draws. A list of one item needs none.
        list.LimitAndShuffle(4, random);
        Assert.Equal(3, random.Count);
        list.LimitAndShuffle(2, random);
        Assert.Equal((2, 6), (list.Count, random.Count));
        new List<int> { 1 }.Random(random);
        Assert.Equal(6, random.Count);
    }

    [Theory]
    [InlineData(2)]
    [InlineData(255)]
    [InlineData(1000)]
    public void Shuffles_strongly_at_any_length(int count)
    {
        var list = Enumerable.Range(0, count).ToList();
        // A fair shuffle may leave 0 in front, with two items half the time, hence up to 100
        // tries.
        for (var i = 0; i < 100 && list[0] == 0; i++) list.Shuffle();
        Assert.NotEqual(0, list[0]);
        // Sorted again, the list shows that no item was lost or doubled.
        Assert.Equal(Enumerable.Range(0, count), list.Order());
    }
}
