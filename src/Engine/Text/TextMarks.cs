namespace Engine;

internal enum MarkKind { None, Color, ColorEnd, Link, LinkEnd, Sprite }

/// <summary>One mark inside a text, like "&lt;color=#FF0000&gt;". What isn't a known mark is text.</summary>
internal readonly ref struct TextMark
{
    public MarkKind Kind { get; private init; }

    /// <summary>Characters of the whole mark.</summary>
    public int Length { get; private init; }

    public Color Color { get; private init; }
    public int Number { get; private init; }

    /// <summary>The address of a link, from the start of the mark.</summary>
    public Range Address { get; private init; }

    /// <summary>Reads the mark that begins with the "&lt;" at the start of the text.</summary>
    public static TextMark Read(ReadOnlySpan<char> text)
    {
        var end = text.IndexOf('>');
        if (end < 0) return default;
        var length = end + 1;
        var inside = text[1..end];
        if (inside is "/color") return new() { Kind = MarkKind.ColorEnd, Length = length };
        if (inside is "/link" or "/a") return new() { Kind = MarkKind.LinkEnd, Length = length };
        var equals = inside.IndexOf('=');
        if (equals < 0) return default;
        var name = inside[..equals];
        var value = inside[(equals + 1)..].Trim('"');
        switch (name)
        {
            case "color" when value.StartsWith('#') && Color.TryParse(value, out var color):
                return new() { Kind = MarkKind.Color, Length = length, Color = color };
            case "link" or "a href":
                var start = 1 + equals + 1 + (inside[(equals + 1)..].StartsWith('"') ? 1 : 0);
                return new() { Kind = MarkKind.Link, Length = length, Address = start..(start + value.Length) };
            case "sprite" when int.TryParse(value, out var number):
                return new() { Kind = MarkKind.Sprite, Length = length, Number = number };
            default:
                return default;
        }
    }
}
