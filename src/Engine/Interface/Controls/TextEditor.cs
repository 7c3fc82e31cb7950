using System.Globalization;
using System.Text;

namespace Engine;

/// <summary>
/// One line of text while it is written: caret, selection and what the keys do to them. Steps go by what a reader
/// takes for one character, so a flag or a composed syllable is never cut in half.
/// </summary>
public sealed class TextEditor
{
    private string _text = "";

    /// <summary>Setting it puts the caret at the end.</summary>
    public string Text
    {
        get => _text;
        set
        {
            _text = Clean(value);
            if (Limit > 0) _text = Cut(_text, Limit);
            Caret = Anchor = _text.Length;
        }
    }

    /// <summary>The most UTF-16 characters that the text takes; 0 is no limit.</summary>
    public int Limit { get; set; }

    public int Caret { get; private set; }

    /// <summary>The end of the selection that stays when the caret moves.</summary>
    public int Anchor { get; private set; }

    public int SelectionStart => Math.Min(Caret, Anchor);
    public int SelectionEnd => Math.Max(Caret, Anchor);
    public bool HasSelection => Caret != Anchor;
    public string Selection => _text[SelectionStart..SelectionEnd];

    /// <summary>Puts the text in place of the selection.</summary>
    public void Insert(string added)
    {
        added = Clean(added);
        if (Limit > 0) added = Cut(added, Limit - _text.Length + SelectionEnd - SelectionStart);
        Replace(SelectionStart, SelectionEnd, added);
    }

    /// <summary>Removes the selection, or what lies between the caret and the next character or word in a direction.</summary>
    public void Delete(bool isBack, bool byWord = false)
    {
        if (HasSelection) Replace(SelectionStart, SelectionEnd, "");
        else if (isBack) Replace(Step(Caret, isBack, byWord), Caret, "");
        else Replace(Caret, Step(Caret, isBack, byWord), "");
    }

    /// <summary>Moves the caret one character or word. A selection that isn't kept collapses to the side of the move.</summary>
    public void Move(bool isBack, bool byWord = false, bool isSelecting = false)
    {
        if (HasSelection && !isSelecting && !byWord) MoveTo(isBack ? SelectionStart : SelectionEnd);
        else MoveTo(Step(Caret, isBack, byWord), isSelecting);
    }

    public void MoveTo(int index, bool isSelecting = false)
    {
        Caret = Math.Clamp(index, 0, _text.Length);
        if (!isSelecting) Anchor = Caret;
    }

    public void SelectAll() => (Anchor, Caret) = (0, _text.Length);

    public void SelectWord(int index)
    {
        index = Math.Clamp(index, 0, _text.Length);
        int start = index, end = index;
        while (start > 0 && !char.IsWhiteSpace(_text[start - 1])) start--;
        while (end < _text.Length && !char.IsWhiteSpace(_text[end])) end++;
        (Anchor, Caret) = (start, end);
    }

    private void Replace(int start, int end, string by)
    {
        _text = string.Concat(_text.AsSpan(0, start), by, _text.AsSpan(end));
        Caret = Anchor = start + by.Length;
    }

    private int Step(int from, bool isBack, bool byWord)
    {
        if (!byWord) return isBack ? Before(from) : from + StringInfo.GetNextTextElementLength(_text.AsSpan(from));
        if (isBack)
        {
            while (from > 0 && char.IsWhiteSpace(_text[from - 1])) from--;
            while (from > 0 && !char.IsWhiteSpace(_text[from - 1])) from--;
            return from;
        }
        while (from < _text.Length && !char.IsWhiteSpace(_text[from])) from++;
        while (from < _text.Length && char.IsWhiteSpace(_text[from])) from++;
        return from;
    }

    /// <summary>Characters can only be told apart from the front.</summary>
    private int Before(int index)
    {
        var at = 0;
        while (at < index)
        {
            var next = at + StringInfo.GetNextTextElementLength(_text.AsSpan(at));
            if (next >= index) break;
            at = next;
        }
        return at;
    }

    /// <summary>Line breaks around the text go, those inside become blanks; other control characters go.</summary>
    private static string Clean(string? text)
    {
        if (string.IsNullOrEmpty(text)) return "";
        if (!text.Any(char.IsControl)) return text;
        var clean = new StringBuilder(text.Length);
        foreach (var c in text.Trim('\r', '\n').Replace("\r\n", "\n"))
            if (c is '\n' or '\r' or '\t') clean.Append(' ');
            else if (!char.IsControl(c)) clean.Append(c);
        return clean.ToString();
    }

    private static string Cut(string text, int most)
    {
        if (text.Length <= most) return text;
        var end = 0;
        while (true)
        {
            var next = end + StringInfo.GetNextTextElementLength(text.AsSpan(end));
            if (next > most) return text[..end];
            end = next;
        }
    }
}
