using System.Runtime.InteropServices;
using Engine;

namespace Content.Art;

/// <summary>An atlas as it goes into its pack: the pages with all pictures on them, and the sprites that name their parts.</summary>
public sealed class AtlasPages
{
    private readonly DrawnPicture[] _pictures;
    private readonly Place[] _places;

    public AtlasPages(DrawnPicture[] pictures)
    {
        _pictures = pictures;
        (var pages, _places) = PagePacker.Pack([.. pictures.Select(picture => (picture.Width, picture.Height))]);
        Pages = [.. pages.Heights.Select(height => new Page(pages.Width, height, new byte[pages.Width * height * 4]))];
        for (var i = 0; i < pictures.Length; i++) Copy(pictures[i], Pages[_places[i].Page], _places[i]);
    }

    public sealed record Page(int Width, int Height, byte[] Pixels);

    public Page[] Pages { get; }

    public void AddTo(PackWriter pack, Atlas atlas)
    {
        foreach (var folder in atlas.Folders) pack.AddAtlas(folder);
        for (var i = 0; i < Pages.Length; i++) pack.AddTexture(PagePath(i), Pages[i].Width, Pages[i].Height, Pages[i].Pixels);
        for (var i = 0; i < _pictures.Length; i++)
        {
            var picture = _pictures[i].Picture;
            pack.AddSprite(picture.Path, SpriteOf(i, 1));
            foreach (var (path, scale) in picture.Also) pack.AddSprite(path, SpriteOf(i, scale));
        }

        string PagePath(int page) => $"Page/{atlas.Name}_{page}";
        SpriteData SpriteOf(int index, float scale) => Describe(_pictures[index], _places[index], PagePath(_places[index].Page), scale);
    }

    private static SpriteData Describe(DrawnPicture drawn, Place place, string page, float scale)
    {
        var overhang = drawn.Overhang;
        return new SpriteData(page, new Rect(place.X, place.Y, drawn.Width, drawn.Height), drawn.Picture.Density / scale)
        {
            Border = drawn.Border,
            Pivot = drawn.Picture.Pivot,
            Overhang = new Border(overhang.Left * scale, overhang.Right * scale, overhang.Top * scale, overhang.Bottom * scale),
        };
    }

    /// <summary>The outermost pixels are repeated, so that smooth scaling finds the picture's own colour at its edge.</summary>
    private static void Copy(DrawnPicture from, Page to, Place place)
    {
        const int gap = PagePacker.Gap;
        for (var y = -gap; y < from.Height + gap; y++)
        {
            var row = MemoryMarshal.Cast<byte, uint>(from.Pixels.AsSpan()).Slice(Math.Clamp(y, 0, from.Height - 1) * from.Width, from.Width);
            var target = MemoryMarshal.Cast<byte, uint>(to.Pixels.AsSpan()).Slice((place.Y + y) * to.Width + place.X - gap, from.Width + 2 * gap);
            target[..gap].Fill(row[0]);
            row.CopyTo(target[gap..]);
            target[^gap..].Fill(row[^1]);
        }
    }
}
