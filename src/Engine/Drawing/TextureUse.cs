namespace Engine;

/// <summary>
/// Knows for a painter which textures it may give up: those that are gone, and those that were long out of sight and can
/// be read again. What the last picture shows stays, however long ago that was drawn.
/// </summary>
internal sealed class TextureUse(Action<Texture> giveUp)
{
    private const long Interval = 5_000, KeptUnused = 30_000, KeptWhenMany = 8_000; // Milliseconds.
    private const long Many = 64 << 20; // Bytes.

    private readonly Dictionary<Texture, (int Picture, long Time)> _last = [];
    private int _picture;
    private long _now;

    public void BeginPicture() => _picture++;

    /// <summary>The texture is part of the picture.</summary>
    public void Note(Texture texture) => _last[texture] = (_picture, _now);

    /// <param name="now">Milliseconds of the machine's clock.</param>
    public void Tidy(long now)
    {
        if (now - _now < Interval) return;
        _now = now;
        var size = 0L;
        foreach (var texture in _last.Keys) size += texture.Width * texture.Height * 4L;
        var kept = size > Many ? KeptWhenMany : KeptUnused;
        foreach (var (texture, (picture, time)) in _last)
            if (!texture.Exists() || (texture.CanReload && picture != _picture && now - time >= kept)) GiveUp(texture);
    }

    public void GiveUpAll()
    {
        foreach (var texture in _last.Keys) GiveUp(texture);
    }

    private void GiveUp(Texture texture)
    {
        giveUp(texture);
        _last.Remove(texture);
    }
}
