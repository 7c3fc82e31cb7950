namespace Balance;

/// <summary>A node of a tree in square rings, with the links to its neighbours. Columns and rows count from 0.</summary>
public readonly record struct RingNode(int Ring, int Number, int X, int Y, bool Left, bool Right, bool Up, bool Down)
{
    public bool IsCorner => Ring > 0 && (Number - 1) % (2 * Ring) == Ring;

    /// <summary>In the middle of a side: straight above, right of, below or left of the centre.</summary>
    public bool IsAxis => Ring > 0 && (Number - 1) % (2 * Ring) == 0;

    /// <summary>0 is above the centre, 1 right of it, 2 below, 3 left; a corner belongs to the side that it ends.</summary>
    public int Side => Ring == 0 ? 0 : (Number - 2 + Ring) / (2 * Ring) % 4;
}

/// <summary>Grows trees: paths run around each ring, and gates lead from ring to ring.</summary>
public static class RingTree
{
    /// <summary>The centre and all nodes of so many rings, from the inside out.</summary>
    public static IEnumerable<RingNode> Grow(int rings)
    {
        for (var ring = 0; ring <= rings; ring++)
        {
            for (var number = 1; number <= Math.Max(8 * ring, 1); number++)
            {
                var (x, y) = SquareRing.Place(ring, number);
                bool Links(int dx, int dy) => Math.Max(Math.Abs(x + dx), Math.Abs(y + dy)) <= rings && IsLinked(x, y, x + dx, y + dy);
                yield return new(ring, number, rings + x, rings + y, Links(-1, 0), Links(1, 0), Links(0, -1), Links(0, 1));
            }
        }
    }

    /// <summary>Neighbours of one ring are linked. Of two rings they are on the axes, and at every third place along a side.</summary>
    private static bool IsLinked(int x, int y, int toX, int toY)
    {
        var (ring, toRing) = (Ring(x, y), Ring(toX, toY));
        if (ring == toRing) return true;
        var along = x == toX ? x : y;
        return (along + 99) % 3 == 0;
    }

    private static int Ring(int x, int y) => Math.Max(Math.Abs(x), Math.Abs(y));
}
