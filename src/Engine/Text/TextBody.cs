using System.Numerics;

namespace Engine;

/// <summary>Room of its own behind one character, in hundredths of the letter size.</summary>
public readonly record struct CharacterSpacing(char Character, float Spacing);

/// <summary>What a text says and how it is set: all that texts of the interface and of the world have in common.</summary>
internal sealed class TextBody
{
    private char[] _characters = [];
    private int _length;
    private string? _string = "";

    public Font? Font;
    public float Size = 24f;
    public float LetterSpacing, LineSpacing = 1f;
    public CharacterSpacing[] OwnSpacings = [];
    public TextAnchor Anchor = TextAnchor.MiddleCenter;
    public LetterStyle? Style;
    public bool IsRich = true, IsWrapped = true, IsSqueezed = true, IsCut, IsMonospaced;
    public float SmallestSize;
    public Vector2 Offset;
    public float Slant;
    public Color LinkColor = new(0.125f, 0.565f, 0.867f);
    public IReadOnlyList<Sprite>? Sprites;

    public ReadOnlySpan<char> Characters => _characters.AsSpan(0, _length);

    public string Content => _string ??= new string(_characters, 0, _length);

    /// <summary>Copies the characters. True when the text is another one than before.</summary>
    public bool Set(ReadOnlySpan<char> content, string? asString = null)
    {
        if (content.SequenceEqual(Characters)) return false;
        if (content.Length > _characters.Length) _characters = new char[Math.Max(content.Length, 8)];
        content.CopyTo(_characters);
        (_length, _string) = (content.Length, asString);
        return true;
    }
}
