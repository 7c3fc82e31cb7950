using SDL;
using static SDL.SDL3;

namespace Engine;

/// <summary>Shows in a window what the processor drew, on machines without usable graphics.</summary>
internal sealed unsafe class SdlSurfacePainter(SDL_Renderer* renderer) : IPainter
{
    private readonly SDL_Renderer* _renderer = renderer;
    private readonly SoftwarePainter _inner = new();
    private SDL_Texture* _shown;
    private int _width, _height;

    public void Begin(int width, int height, Color background)
    {
        if (_width != width || _height != height)
        {
            Dispose();
            _shown = SDL_CreateTexture(_renderer, SDL_PIXELFORMAT_RGBA32, SDL_TextureAccess.SDL_TEXTUREACCESS_STREAMING, width, height);
            SDL_SetTextureBlendMode(_shown, SDL_BlendMode.SDL_BLENDMODE_NONE);
            (_width, _height) = (width, height);
        }
        _inner.Begin(width, height, background);
    }

    public void Draw(DrawBatches batches) => _inner.Draw(batches);
    public void Open(PixelArea area) => _inner.Open(area);
    public void Close(BlendMode blend) => _inner.Close(blend);
    public void Blur(float strength) => _inner.Blur(strength);

    public void End()
    {
        fixed (byte* pixels = _inner.Pixels) SDL_UpdateTexture(_shown, null, (nint)pixels, _width * 4);
        SDL_RenderTexture(_renderer, _shown, null, null);
        SDL_RenderPresent(_renderer);
    }

    public Screenshot Read() => _inner.Read();

    public void Tidy(long now) => _inner.Tidy(now);

    public void Dispose()
    {
        if (_shown is not null) SDL_DestroyTexture(_shown);
        _shown = null;
    }
}
