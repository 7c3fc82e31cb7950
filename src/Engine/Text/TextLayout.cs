using System.Numerics;
using System.Text;

namespace Engine;

/// <summary>
/// Sets one text: which letter stands where. One layout serves all texts in turn, so that a text that changes every frame
/// allocates nothing.
/// </summary>
internal sealed partial class TextLayout
{
    /// <summary>Lines are this high, with the middle of the capitals in their middle. All in parts of the letter size.</summary>
    public const float LineHeight = 1.25f, CapitalMiddle = 0.3665f, CapitalHeight = 0.733f;

    /// <summary>Too long a line is narrowed down to this before it is broken.</summary>
    private const float Squeeze = 0.85f;

    private const float SpriteHeight = 1.1f, Tolerance = 1.0005f;

    /// <summary>Above the first line and below the last there is air: for a hair of it no text gets smaller.</summary>
    private const float TolerantHeight = 1.03f;

    /// <summary>One character, or a sprite among them. Widths are parts of the letter size.</summary>
    public struct Cell
    {
        public int Index, Character, Link;
        public Letter Letter;
        public Sprite? Sprite;
        public float X, Width;
        public Color Color;
        public bool HasColor;

        /// <summary>Whether a word may be broken before it.</summary>
        public bool IsJoint;
    }

    /// <summary>A line's cells and how wide it is before it is narrowed.</summary>
    public readonly record struct Line(int First, int End, float Width, float Narrowing);

    private Cell[] _cells = new Cell[64];
    private Line[] _lines = new Line[4];
    private readonly Color[] _colors = new Color[16];
    private readonly List<Range> _links = [];
    private int _cellCount, _lineCount;
    private Vector2 _room;
    private TextBody _body = null!;

    public ReadOnlySpan<Cell> Cells => _cells.AsSpan(0, _cellCount);
    public ReadOnlySpan<Line> Lines => _lines.AsSpan(0, _lineCount);

    /// <summary>The letter size after fitting.</summary>
    public float Size { get; private set; }

    public float Pitch => Size * LineHeight * _body.LineSpacing;

    public Vector2 Extent
    {
        get
        {
            var width = 0f;
            foreach (var line in Lines) width = Math.Max(width, line.Width * line.Narrowing);
            return new(width * Size, HeightOf(_lineCount));
        }
    }

    /// <summary>Sets a text into the room it has; no width or height means no limit.</summary>
    public void Set(TextBody body, Font font, Vector2 room)
    {
        (_body, _room, Size) = (body, room, body.Size);
        Read(body, font);
        Break();
        if (body.SmallestSize > 0f && body.SmallestSize < Size) Fit();
        if (body.IsCut && room.Y > 0f)
            while (_lineCount > 1 && HeightOf(_lineCount) > room.Y * Tolerance) _lineCount--;
    }

    public string AddressOf(int link) => new(_body.Characters[_links[link]]);

    private float HeightOf(int lines) => Size * LineHeight + Pitch * (lines - 1);

    /// <summary>The largest whole size at which everything fits, and no word is torn if a little less size can help it.</summary>
    private void Fit()
    {
        if (!_isTorn && Fits()) return;
        float low = _body.SmallestSize, high = Size;
        var isWhole = _isTorn && high * SmallestWhole > low && FitsAt(MathF.Ceiling(high * SmallestWhole), true);
        if (isWhole) low = Size;
        else if (FitsAt(high, false)) return;
        while (high - low > 1f)
        {
            var middle = MathF.Floor((low + high) * 0.5f);
            if (middle <= low) break;
            if (FitsAt(middle, isWhole)) low = middle;
            else high = middle;
        }
        Size = low;
        Break();
    }

    private bool FitsAt(float size, bool isWhole)
    {
        Size = size;
        Break();
        return Fits() && !(isWhole && _isTorn);
    }

    private bool Fits()
    {
        if (_room.Y > 0f && HeightOf(_lineCount) > _room.Y * TolerantHeight) return false;
        if (_room.X <= 0f) return true;
        foreach (var line in Lines)
            if (line.Width * line.Narrowing * Size > _room.X * Tolerance) return false;
        return true;
    }

    private void Read(TextBody body, Font font)
    {
        _cellCount = 0;
        _links.Clear();
        var text = body.Characters;
        var spacing = body.LetterSpacing * 0.01f;
        int colors = 0, link = -1;
        var isJoint = false;
        for (var i = 0; i < text.Length;)
        {
            int character = text[i], length = 1;
            Sprite? sprite = null;
            if (character == '<' && body.IsRich)
            {
                var mark = TextMark.Read(text[i..]);
                if (mark.Kind == MarkKind.Sprite && body.Sprites is { } sprites && (uint)mark.Number < (uint)sprites.Count && sprites[mark.Number].Exists())
                    (sprite, length) = (sprites[mark.Number], mark.Length);
                else if (mark.Kind is not (MarkKind.None or MarkKind.Sprite))
                {
                    switch (mark.Kind)
                    {
                        case MarkKind.Color when colors < _colors.Length: _colors[colors++] = mark.Color; break;
                        case MarkKind.ColorEnd when colors > 0: colors--; break;
                        case MarkKind.Link:
                            link = _links.Count;
                            _links.Add((i + mark.Address.Start.Value)..(i + mark.Address.End.Value));
                            break;
                        case MarkKind.LinkEnd: link = -1; break;
                    }
                    i += mark.Length;
                    continue;
                }
            }
            else if (char.IsHighSurrogate((char)character) && Rune.DecodeFromUtf16(text[i..], out var rune, out var taken) == System.Buffers.OperationStatus.Done)
                (character, length) = (rune.Value, taken);
            if (character is '\r' or LineBreaks.Joint)
            {
                isJoint |= character == LineBreaks.Joint;
                i++;
                continue;
            }
            if (_cellCount == _cells.Length) Array.Resize(ref _cells, _cellCount * 2);
            ref var cell = ref _cells[_cellCount++];
            cell = new() { Index = i, Character = character, Link = link, Sprite = sprite, IsJoint = isJoint };
            isJoint = false;
            if (sprite is not null) cell.Width = SpriteHeight * (sprite.Size.Y > 0f ? sprite.Size.X / sprite.Size.Y : 1f) + spacing;
            else if (character != '\n')
            {
                cell.Letter = font[character];
                cell.Width = (body.IsMonospaced ? Math.Max(cell.Letter.Width, font['0'].Width) : cell.Letter.Width) + spacing;
                foreach (var own in body.OwnSpacings)
                    if (own.Character == character) cell.Width += own.Spacing * 0.01f;
            }
            if (colors > 0 || link >= 0)
            {
                cell.HasColor = true;
                cell.Color = colors > 0 ? _colors[colors - 1] : body.LinkColor;
            }
            i += length;
        }
    }

    /// <summary>Blanks at the end don't count.</summary>
    private float WidthOf(int start, int end)
    {
        while (end > start && LineBreaks.IsBlank(_cells[end - 1].Character)) end--;
        var width = 0f;
        for (var i = start; i < end; i++) width += _cells[i].Width;
        return end > start ? width - _body.LetterSpacing * 0.01f : 0f;
    }

    private void AddLine(int start, int end, float width, float narrowing)
    {
        if (_lineCount == _lines.Length) Array.Resize(ref _lines, _lineCount * 2);
        _lines[_lineCount++] = new(start, end, width, narrowing);
        var x = 0f;
        for (var i = start; i < end; i++)
        {
            _cells[i].X = x * narrowing;
            x += _cells[i].Width;
        }
    }

    /// <summary>The left end of a line's baseline, in the space of the rectangle that the text stands in.</summary>
    public Vector2 StartOf(int line, Rect area)
    {
        var place = _body.Anchor.ToFraction();
        var top = area.YMin + HeightOf(_lineCount) + (area.Height - HeightOf(_lineCount)) * place.Y;
        return new(
            area.XMin + (area.Width - _lines[line].Width * _lines[line].Narrowing * Size) * place.X,
            top - Size * (LineHeight * 0.5f + CapitalMiddle) - Pitch * line);
    }
}
