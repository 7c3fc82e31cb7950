using QuenAsset;

namespace Content.Sheets;

/// <summary>A node where it was drawn: its ring around the centre, its number on that ring clockwise from above, and its links.</summary>
public readonly record struct SheetNode(int X, int Y, int Ring, int Number, bool Left, bool Right, bool Up, bool Down, string Text)
{
    public int IdFrom(int first) => first + 100 * Ring + Number;

    /// <summary>Straight above, below or beside the centre.</summary>
    public bool IsOnAxis => Ring == 0 || (Number - 1) % (2 * Ring) == 0;
}

/// <summary>
/// A tree that was drawn as a picture, in a spreadsheet. With links only every second column and row has nodes, and what
/// stands between two of them joins them; without links each cell is a node.
/// </summary>
public static class TreeSheet
{
    public static IEnumerable<SheetNode> Read(List<List<string>> cells, bool hasLinks)
    {
        var step = hasLinks ? 2 : 1;
        var (middleX, middleY) = (cells[0].Count / (2 * step), cells.Count / (2 * step));
        for (var row = 0; row < cells.Count; row += step)
        {
            for (var column = 0; column < cells[row].Count; column += step)
            {
                if (!IsDrawn(column, row)) continue;
                var (x, y) = (column / step, row / step);
                var (ring, number) = Place(x - middleX, y - middleY);
                Console.WriteLine($"Circle: {ring}, x: {column}, y: {row}, px: {x - middleX}, py: {y - middleY}, Number:{number}");
                yield return new(x, y, ring, number, hasLinks && IsDrawn(column - 1, row), hasLinks && IsDrawn(column + 1, row),
                    hasLinks && IsDrawn(column, row - 1), hasLinks && IsDrawn(column, row + 1), cells[row][column].Trim());
            }
        }

        bool IsDrawn(int column, int row) => !string.IsNullOrWhiteSpace(cells.SafeGet(row)?.SafeGet(column));
    }

    /// <summary>The way around a square ring begins straight above the centre and goes clockwise.</summary>
    public static (int Ring, int Number) Place(int x, int y)
    {
        var ring = Math.Max(Math.Abs(x), Math.Abs(y));
        var number = (x >= 0, y >= 0) switch
        {
            (true, false) => ring + x + y,
            (true, true) => 3 * ring - x + y,
            (false, true) => 5 * ring - x - y,
            (false, false) => 7 * ring + x - y,
        };
        return (ring, number + 1);
    }
}
