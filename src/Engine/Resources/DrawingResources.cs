using System.Numerics;
using System.Text;

namespace Engine;

/// <summary>A sprite as the content build describes it; <see cref="Sprite"/> explains the fields.</summary>
/// <param name="Texture">Path of its texture.</param>
public sealed record SpriteData(string Texture, Rect Area, float PixelsPerUnit = 1f)
{
    public Border Border { get; init; }
    public Vector2 Pivot { get; init; } = new(0.5f, 0.5f);
    public Border Overhang { get; init; }
}

/// <summary>How textures, sprites, atlases and raw bytes stand in a pack: written by the content build, read by the store.</summary>
public static class DrawingResources
{
    private const string TextureKind = "texture", PixelKind = "pixels", SpriteKind = "sprite", AtlasKind = "atlas", BytesKind = "bytes";

    /// <summary>Lets the store answer for Texture, Sprite, SpriteAtlas and byte[].</summary>
    public static void Register(ResourceStore store)
    {
        store.Register(TextureKind, (entry, bytes) => ReadTexture(store, entry, bytes));
        store.Register(SpriteKind, (entry, bytes) => ReadSprite(store, entry, bytes));
        store.Register(AtlasKind, (entry, _) => new SpriteAtlas(store, entry.Path));
        store.Register(BytesKind, (_, bytes) => bytes.ToArray());
    }

    public static void AddBytes(this PackWriter pack, string path, byte[] bytes) => pack.Add(path, BytesKind, bytes);

    /// <summary>Names a folder of sprites as an atlas.</summary>
    public static void AddAtlas(this PackWriter pack, string path) => pack.Add(path, AtlasKind, []);

    /// <summary>
    /// Adds premultiplied RGBA pixels. They are unpacked when they are first drawn. A picture whose sides can be halved is
    /// stored at half and quarter size too.
    /// </summary>
    public static void AddTexture(this PackWriter pack, string path, int width, int height, byte[] pixels)
    {
        pack.Add(path, TextureKind, Bytes(w => { w.Write(width); w.Write(height); }));
        pack.Add(path + "/mask", PixelKind, PixelPacking.Pack(AlphaMask.Of(width, height, pixels).Bits));
        for (var size = 1; size <= SmallestSize(width, height); size *= 2)
        {
            if (size > 1) pixels = PixelPacking.Halve(pixels, width * 2 / size);
            pack.Add($"{path}/pixels_{size}", PixelKind, PixelPacking.Pack(pixels));
        }
    }

    private static int SmallestSize(int width, int height) => (width | height) % 4 == 0 ? 4 : 1;

    /// <summary>Adds a sprite under a path of its own.</summary>
    public static void AddSprite(this PackWriter pack, string path, SpriteData sprite) => pack.Add(path, SpriteKind, Bytes(w =>
    {
        w.Write(sprite.Texture);
        w.Write(sprite.Area.X);
        w.Write(sprite.Area.Y);
        w.Write(sprite.Area.Width);
        w.Write(sprite.Area.Height);
        w.Write(sprite.PixelsPerUnit);
        w.Write(sprite.Pivot.X);
        w.Write(sprite.Pivot.Y);
        Write(w, sprite.Border);
        Write(w, sprite.Overhang);
    }));

    private static Texture ReadTexture(ResourceStore store, ResourceEntry entry, ReadOnlyMemory<byte> bytes)
    {
        int width = BitConverter.ToInt32(bytes.Span), height = BitConverter.ToInt32(bytes.Span[4..]);
        var mask = store.Part(entry.Path + "/mask");
        Texture? texture = null;
        for (var size = SmallestSize(width, height); size >= 1; size /= 2)
        {
            var pixels = store.Part($"{entry.Path}/pixels_{size}");
            texture = new Texture(width / size, height / size, to => Read(store, pixels, to), () => new AlphaMask(width, height, PixelPacking.Unpack(mask.Read())))
            {
                Name = entry.Name, Smaller = texture,
            };
        }
        return texture!;
    }

    /// <summary>A damaged picture is told once and stays clear.</summary>
    private static void Read(ResourceStore store, ResourceEntry pixels, Span<byte> to)
    {
        try { PixelPacking.Unpack(pixels.Read(), to); }
        catch (Exception e)
        {
            to.Clear();
            store.ReportBroken(pixels, e);
        }
    }

    private static Sprite? ReadSprite(ResourceStore store, ResourceEntry entry, ReadOnlyMemory<byte> bytes)
    {
        using var r = new BinaryReader(new MemoryStream(bytes.ToArray()), Encoding.UTF8);
        if (store.Load<Texture>(r.ReadString()) is not { } texture) return null;
        var area = new Rect(r.ReadSingle(), r.ReadSingle(), r.ReadSingle(), r.ReadSingle());
        return new Sprite(entry.Name, texture, area, r.ReadSingle())
        {
            Pivot = new Vector2(r.ReadSingle(), r.ReadSingle()),
            Border = ReadBorder(r),
            Overhang = ReadBorder(r),
        };
    }

    private static Border ReadBorder(BinaryReader r) => new(r.ReadSingle(), r.ReadSingle(), r.ReadSingle(), r.ReadSingle());

    private static void Write(BinaryWriter w, Border border)
    {
        w.Write(border.Left);
        w.Write(border.Right);
        w.Write(border.Top);
        w.Write(border.Bottom);
    }

    private static byte[] Bytes(Action<BinaryWriter> write)
    {
        var stream = new MemoryStream();
        using (var writer = new BinaryWriter(stream, Encoding.UTF8)) write(writer);
        return stream.ToArray();
    }
}
