namespace Engine.Tests;

public class TextTests
{
    private static Text Add(Sheet sheet, string content, float width = 300, float size = 20)
    {
        var text = sheet.Add<Text>(0, 0, width, 100);
        (text.Size, text.Anchor, text.Content) = (size, TextAnchor.UpperLeft, content);
        return text;
    }

    [Fact]
    public void Sizes_can_be_read_right_after_setting_the_text()
    {
        using var sheet = new Sheet(400, 200);
        var text = Add(sheet, "12");
        var two = text.PreferredWidth;
        text.SetContent("1234".AsSpan());
        Assert.Equal(two * 2, text.PreferredWidth, 0.01f);
        text.Content = "<color=#FF0000>12</color>";
        Assert.Equal(two, text.PreferredWidth, 0.01f);
        text.Content = "<Guild> 12";
        Assert.True(text.PreferredWidth > two * 3);
        var line = text.PreferredHeight;
        text.Content = "a\nb\nc";
        Assert.Equal(line * 3, text.PreferredHeight, 0.01f);
    }

    [Theory]
    [InlineData("Every gold star makes the weapon a good deal stronger")]
    [InlineData("등불을 밝혀 길을 여세요. 벽돌을 부수고 금을 모으세요.")]
    [InlineData("提灯を灯して道を開こう。レンガを壊して金を集めよう。")]
    [InlineData("点亮灯笼，打开道路。打碎砖块，收集金币。")]
    public void Long_lines_wrap_inside_their_box(string content)
    {
        using var sheet = new Sheet(400, 300);
        var text = Add(sheet, content, width: 150);
        Assert.True(text.PreferredHeight > 40);
        var picture = sheet.Shoot();
        var isInked = Enumerable.Range(0, 300).Select(y => Enumerable.Range(0, 400).Where(x => picture.At(x, y) != "#000000").ToArray()).ToArray();
        Assert.All(isInked, row => Assert.DoesNotContain(row, x => x > 151));
        Assert.Contains(isInked, row => row.Any(x => x > 100));
    }
}
