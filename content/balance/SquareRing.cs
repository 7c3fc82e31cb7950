namespace Balance;

/// <summary>Trees grow in square rings: number 1 stands above the centre, the others follow clockwise, eight more on each ring.</summary>
public static class SquareRing
{
    /// <summary>Columns to the right of the centre and rows below it.</summary>
    public static (int X, int Y) Place(int ring, int number)
    {
        if (ring == 0) return (0, 0);
        var step = number - 1 + ring;
        var (side, along) = (step / (2 * ring) % 4, step % (2 * ring) - ring);
        return side switch
        {
            0 => (along, -ring),
            1 => (ring, along),
            2 => (-along, ring),
            _ => (-ring, -along),
        };
    }
}
