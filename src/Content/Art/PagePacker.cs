namespace Content.Art;

/// <summary>Where a picture lies: its page and its upper left corner there.</summary>
public readonly record struct Place(int Page, int X, int Y);

/// <summary>
/// Finds places for rectangles on as few pages as they need: the tallest first, each as high up as it goes. A clear gap
/// stays between neighbours.
/// </summary>
public sealed class PagePacker
{
    public const int MaxSize = 2048;

    /// <summary>On each side of a picture: its repeated edge.</summary>
    public const int Gap = 2;

    /// <summary>Places and pages are whole numbers of this, so that a page can be halved twice.</summary>
    private const int Grid = 4;

    private readonly List<Page> _pages = [];

    private PagePacker(int width) => Width = width;

    public int Width { get; }

    public IReadOnlyList<int> Heights => [.. _pages.Select(page => page.Height)];

    /// <summary>Places in the order of the sizes. The same sizes always get the same places.</summary>
    public static (PagePacker Pages, Place[] Places) Pack(IReadOnlyList<(int Width, int Height)> sizes)
    {
        var area = sizes.Sum(size => (long)WithGap(size.Width) * WithGap(size.Height));
        var widest = sizes.Count == 0 ? Grid : sizes.Max(size => WithGap(size.Width));
        var width = Math.Min(MaxSize, Math.Max(widest, (int)Math.Sqrt(area * 1.05) / Grid * Grid));
        var packer = new PagePacker(width);
        var places = new Place[sizes.Count];
        var order = Enumerable.Range(0, sizes.Count).OrderByDescending(i => sizes[i].Height).ThenByDescending(i => sizes[i].Width);
        foreach (var i in order) places[i] = packer.Add(WithGap(sizes[i].Width), WithGap(sizes[i].Height));
        return (packer, places);
    }

    private static int WithGap(int length) => (length + 2 * Gap + Grid - 1) / Grid * Grid;

    private Place Add(int width, int height)
    {
        if (width > MaxSize || height > MaxSize) throw new InvalidOperationException($"A picture of {width} × {height} pixels is larger than a page.");
        for (var i = 0; ; i++)
        {
            if (i == _pages.Count) _pages.Add(new Page(Width));
            if (_pages[i].Add(width, height) is var (x, y)) return new Place(i, x + Gap, y + Gap);
        }
    }

    /// <summary>One page, kept as its skyline: how far down each stretch of columns is taken.</summary>
    private sealed class Page(int width)
    {
        private readonly List<(int X, int Width, int Depth)> _skyline = [(0, width, 0)];

        public int Height { get; private set; }

        public (int X, int Y)? Add(int wide, int high)
        {
            var (best, bestY) = (-1, int.MaxValue);
            for (var i = 0; i < _skyline.Count; i++)
            {
                if (Depth(i, wide) is { } y && y + high <= MaxSize && y < bestY) (best, bestY) = (i, y);
            }
            if (best < 0) return null;
            var x = _skyline[best].X;
            Take(best, wide, bestY + high);
            Height = Math.Max(Height, bestY + high);
            return (x, bestY);
        }

        /// <summary>How deep a rectangle would have to lie that begins at a stretch; null beyond the page's edge.</summary>
        private int? Depth(int first, int wide)
        {
            if (_skyline[first].X + wide > width) return null;
            var depth = 0;
            for (int i = first, left = wide; left > 0; left -= _skyline[i].Width, i++) depth = Math.Max(depth, _skyline[i].Depth);
            return depth;
        }

        private void Take(int first, int wide, int depth)
        {
            var x = _skyline[first].X;
            var end = x + wide;
            while (first < _skyline.Count && _skyline[first].X < end)
            {
                var old = _skyline[first];
                _skyline.RemoveAt(first);
                if (old.X + old.Width > end) _skyline.Insert(first, (end, old.X + old.Width - end, old.Depth));
                if (old.X + old.Width >= end) break;
            }
            _skyline.Insert(first, (x, wide, depth));
        }
    }
}
