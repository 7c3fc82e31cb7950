/*
 * Checks how one text is read as numbers, ranges, vectors or lists, and how long such a reading is
 * kept. Text that does not fit gives a zero or false instead of an exception.
 */
using System.Numerics;
using Newtonsoft.Json;

namespace QuenAsset.Tests.Values;

public class GenericValueTests
{
    [Theory]
    [InlineData(null, 0, 0)]
    [InlineData(" 42 ", 42, 42)]
    [InlineData("1,000", 1000, 1000)]
    [InlineData("(5)", -5, -5)]
    [InlineData("2.5", 0, 2.5)]
    [InlineData("3.0", 3, 3)]
    [InlineData("1e3", 1000, 1000)]
    [InlineData("0,5", 5, 5)]
    public void Reads_numbers_in_any_form(string? text, int whole, double number)
    {
        // A fraction makes the whole number 0 and is not rounded, while "3.0" still gives 3. A
        // comma only groups digits, so "0,5" is 5.
        Assert.Equal(whole, new GenericValue(text).IntValue);
        Assert.Equal(number, new GenericValue(text).DoubleValue);
    }

    [Fact]
    public void Reads_ranges_vectors_and_lists()
    {
        static string Ranges(string text) => string.Join(' ', new GenericValue(text).MinMaxIntListValue.Select(range => $"{range.Min}..{range.Max}"));
        // Ends are put in order, so "3~1" is 1..3. A missing end counts as 0: "5~" becomes 0..5.
        Assert.Equal("1..3 4..4 0..0 0..5 0..1", Ranges("3~1,4,~5,5~,1~2~3"));
        // An unreadable component becomes 0 and a fifth one is dropped.
        Assert.Equal([new Vector4(1, 0, 3, 0), new Vector4(1, 2, 3, 4)], new GenericValue("1 / x / 3,1/2/3/4/5").VectorListValue);
        Assert.Equal([1, 0, 2], new GenericValue("1,,2").IntListValue);
        Assert.Equal(["a", "b", "", "c"], new GenericValue("a, b,,c").StringListValue);
        Assert.Equal([true, false], new GenericValue("TRUE,1").BoolListValue);
        Assert.Empty(GenericValue.Empty.StringListValue);
    }

    [Fact]
    public void Keeps_a_reading_until_told_otherwise()
    {
        var value = JsonConvert.DeserializeObject<GenericValue>("""{"v":"7"}""")!;
        Assert.Equal(7, value.IntValue);
        value.Value = "8";
        // The first reading is cached, so a new Value is not seen in IntValue until ClearCache.
        Assert.Equal(7, value.IntValue);
        value.ClearCache();
        Assert.Equal(8, value.IntValue);
        Assert.Equal("""{"v":"8"}""", JsonConvert.SerializeObject(value));
    }
}
