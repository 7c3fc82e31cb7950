/*
 * Tests an input field from focus to the end of writing: keys, selection, clipboard, composed
 * syllables, scrolling and switching off. The constructor builds a field with a clipped window
 * that holds its line and hint, and notes each event as text in one list, so tests can check what
 * was reported and in which order. Input goes through the app's queue and counts only after a
 * step, which Type takes by itself.
 */
using System.Numerics;

namespace Engine.Tests;

public class InputFieldTests : IDisposable
{
    private readonly Stage _stage = new();
    private readonly InputField _field;
    private readonly Text _line;
    /// <summary>
    /// Holds changes, submits and ends together, as their order among each other is part of what is
    /// tested.
    /// </summary>
    private readonly List<string> _heard = [];

    public InputFieldTests()
    {
        _field = _stage.Add("field", width: 300, height: 50).Add<InputField>();
        var window = _stage.Add("window", _field.Object, width: 280, height: 50, isBox: false);
        window.Add<RectClip>();
        _line = _stage.Add("line", window, width: 280, height: 50, isBox: false).Add<Text>();
        (_line.Size, _line.Anchor) = (24, TextAnchor.MiddleLeft);
        (_field.Line, _field.Placeholder) = (_line, _stage.Add("hint", window, isBox: false));
        _field.Changed += text => _heard.Add($"change {text}");
        _field.Submitted += text => _heard.Add($"submit {text}");
        _field.Ended += text => _heard.Add($"end {text}");
        _stage.Step();
    }

    public void Dispose() => _stage.Dispose();

    private void Type(string text, InputKind kind = InputKind.Text)
    {
        _stage.App.Input.Add(new(kind, Text: text));
        _stage.Step();
    }

    /// <summary>
    /// Gives the screen point at half the caret's height before the character at index, going from
    /// the line's units over the world to the screen, so it stays right when the line has moved.
    /// </summary>
    private Vector2 PlaceOf(int index)
    {
        var caret = _line.CaretAt(index);
        return _stage.Canvas.ToScreen(_line.Transform.ToWorld(new(caret.X, caret.Y + caret.Height / 2, 0)));
    }

    [Fact]
    public void It_takes_the_keys_from_a_tap_until_enter()
    {
        // The field has no focus yet, so this must not show up in the list below.
        Type("lost");
        _stage.Tap(_field.Object);
        Assert.True(_field.IsFocused);
        // Focus alone doesn't hide the hint; only text does.
        Assert.True(_field.Placeholder!.IsActive);
        Type("가방");
        _stage.Press(Key.Backspace);
        Assert.False(_field.Placeholder.IsActive);
        // Enter submits first and then ends the writing.
        _stage.Press(Key.Enter);
        Assert.False(_field.IsFocused);
        Assert.Equal(["change 가방", "change 가", "submit 가", "end 가"], _heard);
        Assert.Equal("가", _line.Content);
    }

    [Fact]
    public void Escape_ends_the_writing_and_only_then_is_the_back_key_again()
    {
        _field.Value = "old";
        _field.Focus();
        Type("n"); // All was selected.
        _stage.App.Input.Add(new(InputKind.KeyDown, Key: Key.Escape));
        _stage.App.Input.Add(new(InputKind.KeyDown, Key: Key.Escape)); // Held, it repeats.
        _stage.Step();
        // The field used up the first press, and the repeat without a key up between still belongs
        // to it.
        Assert.False(_stage.App.Keys.WentDown(Key.Escape));
        // Escape keeps what was typed and only leaves out the submit.
        Assert.Equal(["change old", "change n", "end n"], _heard);
        // Letting go makes the next press a new one, which the app then gets to see.
        _stage.App.Input.Add(new(InputKind.KeyUp, Key: Key.Escape));
        _stage.App.Input.Add(new(InputKind.KeyDown, Key: Key.Escape));
        _stage.Step();
        Assert.True(_stage.App.Keys.WentDown(Key.Escape));
    }

    [Fact]
    public void The_pointer_places_the_caret_and_selects_and_the_clipboard_takes_part()
    {
        _field.Value = "one two";
        // Selects characters 1 to 4 of "one two", which are "ne t"; cutting them leaves "o" and
        // "wo".
        _stage.Drag(PlaceOf(1), PlaceOf(5));
        _stage.Press(Key.X, isControl: true);
        Assert.Equal(("owo", "ne t"), (_field.Value, _stage.App.Clipboard.Text));
        _stage.Press(Key.End);
        _stage.Press(Key.V, isControl: true);
        Assert.Equal("owone t", _field.Value);
        // Keeps the clicks below from being counted together with the drag.
        _stage.Step(60);
        _stage.Down(PlaceOf(2));
        _stage.Up(PlaceOf(2));
        // The second click at the same place selects the word "owone", which the x then replaces.
        _stage.Down(PlaceOf(2));
        _stage.Up(PlaceOf(2));
        Type("x");
        Assert.Equal("x t", _field.Value);
    }

    [Fact]
    public void A_composed_syllable_shows_but_counts_only_when_it_is_done()
    {
        _field.Value = "ab";
        _stage.Down(PlaceOf(1));
        _stage.Up(PlaceOf(1));
        Type("ㅎ", InputKind.Composition);
        // Each composition takes the place of the one before, so the line shows one syllable
        // between a and b and not two.
        Type("하", InputKind.Composition);
        _stage.Press(Key.Backspace); // The input method's, not ours.
        Assert.Equal(("ab", "a하b"), (_field.Value, _line.Content));
        // An empty composition clears the unfinished syllable before the finished one arrives as
        // text.
        Type("", InputKind.Composition);
        Type("한");
        Assert.Equal("a한b", _field.Value);
        Type("글", InputKind.Composition);
        // A press outside the field ends the writing, and the syllable still being composed is
        // kept in the value.
        _stage.Down(Vector2.Zero);
        Assert.Equal("a한글b", _field.Value);
        Assert.Equal("end a한글b", _heard[^1]);
    }

    [Fact]
    public void A_long_text_moves_so_that_the_caret_shows()
    {
        _stage.Tap(_field.Object);
        // Twenty times five characters, so 100 is the index after the last one.
        for (var i = 0; i < 20; i++) Type("wide ");
        var window = _line.Object.Parent!.Rect!;
        // Measures the caret in the window's units, where the clip's edges are, because the line
        // itself moves.
        float CaretX(int index) => window.FromWorld(_line.Transform.ToWorld(new(_line.CaretAt(index).X, 0, 0))).X;
        Assert.Equal(window.Area.XMax, CaretX(100), 0.1f);
        _stage.Press(Key.Home);
        Assert.Equal(window.Area.XMin, CaretX(0), 0.1f);
        _stage.Press(Key.End);
        _stage.Press(Key.Escape);
        // The caret was at the end, but without focus the text shows from its start again.
        Assert.Equal(window.Area.XMin, CaretX(0), 0.1f);
    }

    [Fact]
    public void It_lets_go_of_the_keys_when_it_is_hidden_and_takes_none_while_off()
    {
        _field.Focus();
        _field.Object.SetActive(false);
        Assert.Null(_stage.App.Keys.Focus);
        _field.Object.SetActive(true);
        _field.IsInteractable = false;
        _stage.Tap(_field.Object);
        _field.Focus();
        Assert.False(_field.IsFocused);
        // Hiding ended the writing once with empty text; the tap and the Focus call on the
        // switched-off field added nothing.
        Assert.Equal(["end "], _heard);
    }
}
