using System.Globalization;
using System.Numerics;

namespace Engine;

/// <summary>
/// Where a rectangle stands in its parent, in the words of a template: at="left 16 top 8" size="200 96". Two opposite
/// edges stretch it between them, no edge on an axis leaves it in the middle, and a rectangle that says nothing fills
/// its parent.
/// </summary>
internal sealed class Placement
{
    private static readonly string[] Words = ["left", "right", "bottom", "top", "x", "y", "center"];

    private readonly record struct Edge(float Fraction, float Distance);

    private readonly Edge?[] _edges = new Edge?[4]; // left, right, bottom, top
    private readonly float?[] _size = new float?[2];
    private Vector2 _shift;
    private Vector2? _pivot;

    /// <param name="isPlaced">A layout places it, so that its size alone counts.</param>
    public Placement(string? at, string? margin, string? size, string? pivot, bool isPlaced)
    {
        if (at is not null && margin is not null) throw new FieldException("takes \"at\" or \"margin\", not both");
        if (at is not null) ReadEdges(at);
        else if (margin is not null) ReadMargin(margin);
        else if (size is null && !isPlaced) ReadMargin("0");
        if (size is not null) ReadSize(size);
        if (pivot is not null) _pivot = ReadPivot(pivot);
    }

    /// <summary>Whether an axis (0 = x, 1 = y) still lacks a size.</summary>
    public bool NeedsSize(int axis) => !IsStretched(axis) && _size[axis] is null;

    /// <summary>Places the rectangle, with the size its content asks for where the template gives none.</summary>
    public void Apply(RectTransform rect, Vector2 contentSize)
    {
        Vector2 anchorMin = default, anchorMax = default, pivot = default, position = default, sizeDelta = default;
        for (var axis = 0; axis < 2; axis++)
        {
            var (near, far) = (_edges[axis * 2], _edges[axis * 2 + 1]);
            if (near is { } low && far is { } high)
            {
                pivot[axis] = _pivot?[axis] ?? 0.5f;
                (anchorMin[axis], anchorMax[axis]) = (low.Fraction, 1f - high.Fraction);
                sizeDelta[axis] = -low.Distance - high.Distance;
                position[axis] = low.Distance + sizeDelta[axis] * pivot[axis];
                continue;
            }
            // The point of the rectangle that stands at the anchor: its lower end, its upper end or its middle.
            var end = near is not null ? 0f : far is not null ? 1f : 0.5f;
            pivot[axis] = _pivot?[axis] ?? end;
            anchorMin[axis] = anchorMax[axis] = near?.Fraction ?? 1f - far?.Fraction ?? 0.5f;
            sizeDelta[axis] = _size[axis] ?? contentSize[axis];
            position[axis] = (near?.Distance ?? -far?.Distance ?? 0f) + _shift[axis] + (pivot[axis] - end) * sizeDelta[axis];
        }
        rect.Hang(anchorMin, anchorMax, pivot, position, sizeDelta);
    }

    private bool IsStretched(int axis) => _edges[axis * 2] is not null && _edges[axis * 2 + 1] is not null;

    private void ReadEdges(string text)
    {
        var words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        for (var i = 0; i < words.Length; i++)
        {
            var word = Array.IndexOf(Words, words[i]);
            if (word < 0) throw new FieldException($"at: \"{words[i]}\" is none of {string.Join(", ", Words)}, each with a distance or without");
            var distance = i + 1 < words.Length ? ReadDistance(words[i + 1]) : null;
            if (distance is not null) i++;
            if (word < 4) _edges[word] = distance ?? default;
            else if (word < 6) _shift[word - 4] = distance?.Distance ?? throw new FieldException($"at: \"{words[i]}\" needs a distance from the middle");
        }
    }

    /// <summary>"16", a part of the parent's size as in "25%", or both: "50%-8".</summary>
    private static Edge? ReadDistance(string word)
    {
        var sign = word.IndexOf('%');
        var (part, distance) = (0f, 0f);
        if (sign > 0 && !float.TryParse(word[..sign], CultureInfo.InvariantCulture, out part)) return null;
        if (sign + 1 < word.Length && !float.TryParse(word[(sign + 1)..], CultureInfo.InvariantCulture, out distance)) return null;
        return new Edge(part / 100f, distance);
    }

    private void ReadMargin(string text)
    {
        var numbers = ReadNumbers("margin", text, 2);
        for (var edge = 0; edge < 4; edge++) _edges[edge] = new Edge(0f, numbers[edge < 2 ? 0 : ^1]);
    }

    private void ReadSize(string text)
    {
        var numbers = ReadNumbers("size", text, 2);
        (_size[0], _size[1]) = (numbers[0], numbers[^1]);
    }

    private static Vector2 ReadPivot(string text)
    {
        if (char.IsAsciiLetter(text[0])) return ReadCorner(text);
        var numbers = ReadNumbers("pivot", text, 2);
        return new(numbers[0], numbers[^1]);
    }

    /// <summary>"left", "top right" or "center" as a fraction of a rectangle.</summary>
    public static Vector2 ReadCorner(string text)
    {
        var corner = new Vector2(0.5f);
        foreach (var word in text.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            var edge = Array.IndexOf(Words, word);
            if (edge is < 0 or 4 or 5) throw new FieldException($"\"{word}\" is none of left, right, bottom, top, center");
            if (edge < 4) corner[edge / 2] = edge % 2;
        }
        return corner;
    }

    private static float[] ReadNumbers(string name, string text, int most)
    {
        var words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var numbers = new float[words.Length];
        for (var i = 0; i < words.Length; i++)
            if (!float.TryParse(words[i], CultureInfo.InvariantCulture, out numbers[i])) throw new FieldException($"{name}: \"{words[i]}\" is no number");
        return numbers.Length > 0 && numbers.Length <= most ? numbers : throw new FieldException($"{name} takes 1 to {most} numbers, not \"{text}\"");
    }
}
