using Balance;

namespace Content.Tests;

public class RingTreeTests
{
    [Fact]
    public void EveryNodeIsReachedFromTheCentre()
    {
        const int rings = 8;
        var nodes = RingTree.Grow(rings).ToDictionary(node => (node.X, node.Y));
        Assert.Equal((2 * rings + 1) * (2 * rings + 1), nodes.Count);

        var reached = new HashSet<(int, int)> { (rings, rings) };
        var open = new Queue<(int, int)>(reached);
        while (open.TryDequeue(out var place))
        {
            var node = nodes[place];
            (bool Is, (int, int) Place)[] links = [(node.Left, (node.X - 1, node.Y)), (node.Right, (node.X + 1, node.Y)), (node.Up, (node.X, node.Y - 1)), (node.Down, (node.X, node.Y + 1))];
            foreach (var link in links.Where(link => link.Is && reached.Add(link.Place))) open.Enqueue(link.Place);
        }
        Assert.Equal(nodes.Count, reached.Count);
    }

    [Theory]
    [InlineData(1, 0, false, true)] // above the centre
    [InlineData(4, 0, true, false)] // upper right
    [InlineData(5, 1, false, false)]
    [InlineData(7, 1, false, true)] // right of the centre
    [InlineData(24, 0, false, false)] // the last one lies left of the first
    public void KnowsSidesAxesAndCorners(int number, int side, bool isCorner, bool isAxis)
    {
        var node = RingTree.Grow(3).First(node => node.Ring == 3 && node.Number == number);
        Assert.Equal((side, isCorner, isAxis), (node.Side, node.IsCorner, node.IsAxis));
    }
}
