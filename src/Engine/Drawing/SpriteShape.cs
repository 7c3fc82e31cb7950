using System.Numerics;

namespace Engine;

/// <summary>Lays a sprite over a rectangle: whole, as a nine-slice or in tiles.</summary>
internal static class SpriteShape
{
    private const int MostTiles = 4096;

    /// <summary>One axis of a nine-slice: places in the rectangle and the texture's pixels that lie there.</summary>
    private readonly ref struct Cuts
    {
        private readonly float _place0, _place1, _place2, _place3, _pixel0, _pixel1, _pixel2, _pixel3;

        public Cuts(float from, float to, float firstPixel, float lastPixel, float firstBorder, float lastBorder, float pixelsPerUnit)
        {
            // Borders that don't fit share the room there is.
            var room = to - from;
            var borders = (firstBorder + lastBorder) / pixelsPerUnit;
            var scale = (borders > room && borders > 0f ? Math.Max(0f, room / borders) : 1f) / pixelsPerUnit;
            (_place0, _place1, _place2, _place3) = (from, from + firstBorder * scale, to - lastBorder * scale, to);
            var step = MathF.Sign(lastPixel - firstPixel);
            (_pixel0, _pixel1, _pixel2, _pixel3) = (firstPixel, firstPixel + firstBorder * step, lastPixel - lastBorder * step, lastPixel);
        }

        public (float Place, float Pixel) this[int i] => i switch
        {
            0 => (_place0, _pixel0),
            1 => (_place1, _pixel1),
            2 => (_place2, _pixel2),
            _ => (_place3, _pixel3),
        };

        public float PixelAt(float place)
        {
            for (var i = 0; i < 3; i++)
            {
                var (a, b) = (this[i], this[i + 1]);
                if (place < b.Place || i == 2) return b.Place == a.Place ? b.Pixel : a.Pixel + (b.Pixel - a.Pixel) * (place - a.Place) / (b.Place - a.Place);
            }
            return 0f;
        }
    }

    public static void Add(MeshBuilder mesh, Sprite sprite, Rect area, Color color, BlendMode blend = BlendMode.Normal, float sliceScale = 1f)
    {
        var texture = sprite.Texture;
        Cuts x = Across(sprite, area, sliceScale), y = Up(sprite, area, sliceScale);
        var isWhole = sprite.Border.IsEmpty;
        for (var row = 0; row < 3; row++)
        {
            for (var column = 0; column < 3; column++)
            {
                var (left, right) = (x[column], x[isWhole ? 3 : column + 1]);
                var (bottom, top) = (y[row], y[isWhole ? 3 : row + 1]);
                if (right.Place > left.Place && top.Place > bottom.Place)
                    mesh.AddRect(
                        texture, Rect.MinMax(left.Place, bottom.Place, right.Place, top.Place),
                        Rect.MinMax(left.Pixel / texture.Width, top.Pixel / texture.Height, right.Pixel / texture.Width, bottom.Pixel / texture.Height), color, blend);
                if (isWhole) return;
            }
        }
    }

    /// <summary>The rectangle of a sprite with its pivot at the origin; without a size it has its own.</summary>
    public static Rect AreaAtPivot(Sprite? sprite, Vector2 size)
    {
        if (!sprite.Exists()) return default;
        if (size == Vector2.Zero) size = sprite.Size;
        return new(-size.X * sprite.Pivot.X, -size.Y * sprite.Pivot.Y, size.X, size.Y);
    }

    /// <summary>Tiles begin at the lower left corner; the last ones are cut off.</summary>
    public static void AddTiles(MeshBuilder mesh, Sprite sprite, Rect area, Vector2 tile, Color color)
    {
        var texture = sprite.Texture;
        if (!(tile.X > 0f && tile.Y > 0f)) return;
        if (area.Width / tile.X * (area.Height / tile.Y) > MostTiles) tile = area.Size / MathF.Sqrt(MostTiles);
        var texel = new Vector2(1f / texture.Width, 1f / texture.Height);
        for (var y = area.YMin; y < area.YMax; y += tile.Y)
            for (var x = area.XMin; x < area.XMax; x += tile.X)
            {
                float width = Math.Min(tile.X, area.XMax - x), height = Math.Min(tile.Y, area.YMax - y);
                var from = sprite.Area;
                var shown = new Vector2(from.Width * width / tile.X, from.Height * height / tile.Y);
                mesh.AddRect(
                    texture, new(x, y, width, height),
                    new(from.X * texel.X, (from.YMax - shown.Y) * texel.Y, shown.X * texel.X, shown.Y * texel.Y), color);
            }
    }

    /// <summary>The texture's pixel that is drawn at a point.</summary>
    public static Vector2 TexelAt(Sprite sprite, Rect area, Vector2 point) =>
        new(Across(sprite, area).PixelAt(point.X), Up(sprite, area).PixelAt(point.Y));

    public static Vector2 TexelOfTile(Sprite sprite, Rect area, Vector2 point)
    {
        var tile = sprite.Area.Size / sprite.PixelsPerUnit;
        var inside = (point - area.Position) / tile;
        inside -= new Vector2(MathF.Floor(inside.X), MathF.Floor(inside.Y));
        return new(sprite.Area.X + inside.X * sprite.Area.Width, sprite.Area.YMax - inside.Y * sprite.Area.Height);
    }

    private static Cuts Across(Sprite sprite, Rect area, float sliceScale = 1f)
    {
        var drawn = sprite.DrawnArea(area, sliceScale);
        return new(drawn.XMin, drawn.XMax, sprite.Area.XMin, sprite.Area.XMax, sprite.Border.Left, sprite.Border.Right, sprite.PixelsPerUnit / sliceScale);
    }

    private static Cuts Up(Sprite sprite, Rect area, float sliceScale = 1f)
    {
        var drawn = sprite.DrawnArea(area, sliceScale);
        return new(drawn.YMin, drawn.YMax, sprite.Area.YMax, sprite.Area.YMin, sprite.Border.Bottom, sprite.Border.Top, sprite.PixelsPerUnit / sliceScale);
    }
}
