/*
 * Checks that the nodes of three upgrade trees stand, link and are numbered as their rings demand.
 * `Check` copies the rows of each table into `Node`, in table order, so that `Rings` can treat
 * them alike and report by index. `Rings` uses `Links` to see whether neighbours link back and
 * `Reached` to find what can be reached from the centre.
 */
using Balance;
using MasterData;

namespace Content.Tables.Rules;

/// <summary>The trees of truth, dimension and revelation: square rings around a centre.</summary>
public static class Trees
{
    private readonly record struct Node(int Id, int Circle, int Number, int X, int Y, bool Left, bool Right, bool Up, bool Down);

    public static void Check(Checker check, MasterTables t)
    {
        Rings(check, t.TruthTree, 14000, 8, [.. t.TruthTree.Select(row => new Node(row.Id, row.Circle, row.Number, row.X, row.Y, row.Left, row.Right, row.Up, row.Down))]);
        Rings(check, t.DimensionTech, 16000, 5, [.. t.DimensionTech.Select(row => new Node(row.Id, row.Circle, row.Number, row.X, row.Y, row.Left, row.Right, row.Up, row.Down))]);
        // Four times false: this table contributes no links, which switches off the link rules in
        // `Rings`.
        Rings(check, t.Revelation, 22000, 4, [.. t.Revelation.Select(row => new Node(row.Id, row.Circle, row.Number, row.X, row.Y, false, false, false, false))]);
        // The centre carries no types, and the nodes of the rings must have some.
        check.Each(t.TruthTree, row => [row.Circle is >= 0 and <= 8, row.TypeList.Count > 0 == row.Circle > 0]);
        check.Each(t.DimensionTech, row => [row.IsExpansion == row.Circle > 4, row.TypeList.Count > 0 == row.Circle > 0]);
    }

    /// <summary>
    /// `first` is the base of the table's ids and `rings` the outermost circle whose ids and places
    /// are checked.
    /// </summary>
    private static void Rings<T>(Checker check, IReadOnlyList<T> rows, int first, int rings, Node[] nodes) where T : IRow
    {
        // Without a centre this is a default `Node` with id 0, which the next line reports; the
        // other checks then go on from place (0, 0).
        var centre = nodes.FirstOrDefault(node => node.Circle == 0);
        if (centre.Id != first + 1) check.Faults.Add($"{typeof(T).Name[..^3]}: must have the centre {first + 1} with Circle 0");
        // A lookup allows two nodes in one place, which is reported below, and gives an empty
        // sequence for a free place.
        var places = nodes.ToLookup(node => (node.X, node.Y));
        // Revelations have no links: whoever stands beside a known one can be bought.
        var hasLinks = nodes.Any(node => Links(node).Any(link => link.Is));
        var reached = Reached(centre, places);
        for (var i = 0; i < nodes.Length; i++)
        {
            var node = nodes[i];
            if (places[(node.X, node.Y)].Count() > 1) check.Fault(rows, i, "must have a place for itself");
            // A link into a free place fails too, since nobody there can link back.
            if (Links(node).Any(link => link.Is && !places[link.Place].Any(link.HasBack))) check.Fault(rows, i, "must have links whose other ends are links, too");
            if (hasLinks && !reached.Contains(node.Id)) check.Fault(rows, i, "must be reached by links from the centre");
            if (node.X < 0 || node.Y < 0) check.Fault(rows, i, "must have a place from column and row 0 on");
            // The centre has its own rule above, and circles beyond `rings` have no expected id or
            // place.
            if (node.Circle == 0 || node.Circle > rings) continue;
            // In the truth tree, circle 2 and number 3 make 14000 + 200 + 3 = 14203. The largest
            // ring has 8 * 8 = 64 places, so numbers stay below the next hundred.
            if (node.Id != first + 100 * node.Circle + node.Number) check.Fault(rows, i, $"must have the id {first + 100 * node.Circle + node.Number}");
            // The place is an offset from the centre, so a tree may be moved as a whole without
            // breaking this rule.
            var (x, y) = SquareRing.Place(node.Circle, node.Number);
            if (node.Number < 1 || node.Number > 8 * node.Circle || (node.X, node.Y) != (centre.X + x, centre.Y + y))
            {
                check.Fault(rows, i, "must stand where its Circle and Number say");
            }
        }
    }

    /// <summary>
    /// Walks from the centre along links as the near node states them; whether the far node links
    /// back is checked in `Rings`. Adding to the set before pushing keeps the walk finite, as links
    /// run in circles.
    /// </summary>
    private static HashSet<int> Reached(Node centre, ILookup<(int, int), Node> places)
    {
        var reached = new HashSet<int> { centre.Id };
        var open = new Stack<Node>([centre]);
        while (open.TryPop(out var node))
        {
            foreach (var next in Links(node).Where(link => link.Is).SelectMany(link => places[link.Place]))
            {
                if (reached.Add(next.Id)) open.Push(next);
            }
        }
        return reached;
    }

    /// <summary>
    /// For the four sides: whether the node links there, the neighbour's place, and the neighbour's
    /// flag for the way back. X grows to the right and Y downwards.
    /// </summary>
    private static IEnumerable<(bool Is, (int, int) Place, Func<Node, bool> HasBack)> Links(Node node) =>
    [
        (node.Left, (node.X - 1, node.Y), other => other.Right), (node.Right, (node.X + 1, node.Y), other => other.Left),
        (node.Up, (node.X, node.Y - 1), other => other.Down), (node.Down, (node.X, node.Y + 1), other => other.Up),
    ];
}
