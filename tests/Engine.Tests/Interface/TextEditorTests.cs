namespace Engine.Tests;

public class TextEditorTests
{
    /// <summary>The text with "|" at the caret and "[" at the other end of the selection.</summary>
    private static string Show(TextEditor editor)
    {
        var text = editor.Text.Insert(editor.Caret, "|");
        return editor.HasSelection ? text.Insert(editor.Anchor + (editor.Anchor > editor.Caret ? 1 : 0), "[") : text;
    }

    [Theory]
    [InlineData("ab👨‍👩‍👧", "left", "ab|👨‍👩‍👧")]
    [InlineData("ab👨‍👩‍👧", "back", "ab|")]
    [InlineData("각", "back", "|")] // One syllable of three parts.
    [InlineData("one two", "left left shift-left", "one |t[wo")]
    [InlineData("one two", "word-left shift-word-left", "|one [two")]
    [InlineData("one two", "home word-right", "one |two")]
    [InlineData("one two", "home word-delete", "|two")]
    [InlineData("one two", "all X", "X|")]
    [InlineData("one two", "all left", "|one two")]
    [InlineData("one two", "word X", "one X|")]
    [InlineData("", "left back delete", "|")]
    public void Keys_move_and_change(string text, string keys, string expected)
    {
        var editor = new TextEditor { Text = text };
        foreach (var key in keys.Split(' '))
        {
            bool isSelecting = key.StartsWith("shift-"), byWord = key.Contains("word-");
            switch (key.Split('-')[^1])
            {
                case "left": editor.Move(isBack: true, byWord, isSelecting); break;
                case "right": editor.Move(isBack: false, byWord, isSelecting); break;
                case "home": editor.MoveTo(0); break;
                case "back": editor.Delete(isBack: true, byWord); break;
                case "delete": editor.Delete(isBack: false, byWord); break;
                case "all": editor.SelectAll(); break;
                case "word": editor.SelectWord(5); break;
                default: editor.Insert(key); break;
            }
        }
        Assert.Equal(expected, Show(editor));
    }

    [Fact]
    public void Pasted_text_becomes_one_line_within_the_limit()
    {
        var editor = new TextEditor { Limit = 8, Text = "12" };
        editor.Insert("\r\na\r\nb\u0007\n");
        Assert.Equal("12a b|", Show(editor));
        editor.Insert("xy😀😀"); // The half that fits of the second one stays out.
        Assert.Equal("12a bxy|", Show(editor));
        editor.SelectAll();
        editor.Insert("123456789");
        Assert.Equal("12345678|", Show(editor));
    }
}
