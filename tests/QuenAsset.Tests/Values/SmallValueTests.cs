/*
 * Checks small helpers: a smoothed number, a change detector, a switchable value, a reader for
 * separated tables, and colour functions. Steps turns a smoothing run into one string of displayed
 * values, so a whole course can be compared at once.
 */
using System.Text;
using Engine;
using Newtonsoft.Json;

namespace QuenAsset.Tests.Values;

public class SmallValueTests
{
    private static string Steps(SmoothingValue value, int target)
    {
        value.Value = target;
        var steps = new StringBuilder();
        // Update returns false once nothing is left to show, which ends the run. The limit of 50
        // keeps a value that never arrives from looping forever.
        for (var i = 0; i < 50 && value.Update(false); i++) steps.Append(value.Display).Append(' ');
        return steps.ToString();
    }

    [Fact]
    public void Smoothing_arrives_from_both_sides()
    {
        // Half the distance is taken each time and rounded: 5, then 7.5 shown as 8, then 9 and 10.
        Assert.Equal("5 8 9 10 ", Steps(new(0.5f, 3), 10));
        // A tenth of the last units rounds up to no step at all.
        Assert.EndsWith(" 2 1 0 ", Steps(new(12, 0.1f, 1), 0));

        var value = new SmoothingValue(0.5f, 3) { Value = 7 };
        // Passing true jumps straight to the target. MarkDirty makes one further Update return
        // true though the number is the same.
        Assert.True(value.Update(true));
        Assert.Equal(7, value.Display);
        Assert.False(value.Update(true));
        value.MarkDirty();
        Assert.True(value.Update(false));
        Assert.False(value.Update(false));
    }

    [Fact]
    public void Checks_report_changes_only()
    {
        var answers = new Queue<int>([0, 0, 3, 3, 5]);
        var heard = new List<int>();
        // The queue holds exactly one answer per Update, so an extra read, for example in the
        // constructor, would throw. The first 0 is no change because it equals the default of int.
        var check = new CheckValue<int>(answers.Dequeue, heard.Add);
        Assert.Equal([false, false, true, false, true], Enumerable.Range(0, 5).Select(_ => check.Update()));
        Assert.Equal([3, 5], heard);
    }

    [Fact]
    public void Toggles_keep_what_is_switched_off() =>
        Assert.Equal("""{"e":false,"v":7}""", JsonConvert.SerializeObject(new ToggleValue<int> { Value = 7 }));

    /// <summary>
    /// An empty last cell is dropped at the end of the text but kept before a line break: "a,b,"
    /// has two cells and "a,b,\n" has three. A lone carriage return is ordinary text, and an
    /// unclosed quote runs to the end.
    /// </summary>
    [Theory]
    [InlineData("a,b\nc,d", "a|b/c|d")]
    [InlineData("a,b\r\nc,d", "a|b/c|d")]
    [InlineData("a,b\n", "a|b")]
    [InlineData("a,b\n\nc", "a|b//c")]
    [InlineData("a,b,", "a|b")]
    [InlineData("a,b,\n", "a|b|")]
    [InlineData(",", "")]
    [InlineData("\"x,y\",z", "x,y|z")]
    [InlineData("\"say \"\"hi\"\"\"", "say \"hi\"")]
    [InlineData("ab\"cd\"ef", "abcdef")]
    [InlineData("a\rb", "a\rb")]
    [InlineData("\"a\nb", "a\nb")]
    [InlineData("a,\"\"", "a")]
    public void Tables_read_quotes_and_line_ends(string text, string rows) =>
        Assert.Equal(rows, string.Join('/', CSVUtil.ReadFromText(text, ',')!.Select(row => string.Join('|', row))));

    [Fact]
    public void Colours_blend_and_read_codes()
    {
        Assert.Equal(new Color(1f, 128 / 255f, 0f), ColorUtil.Hex("#FF8000"));
        Assert.Equal(new Color(17 / 255f, 34 / 255f, 51 / 255f, 68 / 255f), ColorUtil.Hex("0x11223344"));
        Assert.Equal(Color.Black, ColorUtil.Hex(""));
        Assert.Throws<ArgumentOutOfRangeException>(() => ColorUtil.Hex("#abc"));
        Assert.Throws<FormatException>(() => ColorUtil.Hex("#GG0000"));
        // Alpha is mixed like the other channels: 1 * 0.5 + 0.5 * 0.5 = 0.75.
        Assert.Equal(new Color(0.5f, 0.5f, 0.5f, 0.75f), ColorUtil.Blend(Color.Black, Color.White.WithAlpha(0.5f)));
    }
}
