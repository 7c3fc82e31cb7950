using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Engine;

/// <summary>Draws into a window with the machine's graphics.</summary>
internal sealed unsafe class SdlPainter : IPainter
{
    /// <summary>A texture as the graphics card holds it.</summary>
    private sealed class Upload(SDL_Texture* handle)
    {
        public readonly SDL_Texture* Handle = handle;
        public int Version;
    }

    // Keeps what lies below only where the picture is.
    private static readonly SDL_BlendMode Keep = SDL_ComposeCustomBlendMode(
        SDL_BlendFactor.SDL_BLENDFACTOR_ZERO, SDL_BlendFactor.SDL_BLENDFACTOR_SRC_ALPHA, SDL_BlendOperation.SDL_BLENDOPERATION_ADD,
        SDL_BlendFactor.SDL_BLENDFACTOR_ZERO, SDL_BlendFactor.SDL_BLENDFACTOR_SRC_ALPHA, SDL_BlendOperation.SDL_BLENDOPERATION_ADD);

    private readonly SDL_Renderer* _renderer;
    private readonly TextureUse _textures = new(Drop);
    private readonly List<nint> _sheets = []; // The picture, and what was ever laid over it.
    private readonly Stack<PixelArea> _areas = [];
    private readonly nint[] _shrunk = new nint[SoftwareBlur.Steps];
    private int _width, _height, _open;

    public SdlPainter(SDL_Renderer* renderer) => _renderer = renderer;

    public void Begin(int width, int height, Color background)
    {
        if (_width != width || _height != height) DropSheets();
        (_width, _height, _open) = (width, height, 0);
        _areas.Clear();
        if (_sheets.Count == 0) _sheets.Add(NewTarget(width, height));
        SDL_SetRenderTarget(_renderer, (SDL_Texture*)_sheets[0]);
        SDL_SetRenderDrawColorFloat(_renderer, background.R, background.G, background.B, 1f);
        SDL_RenderClear(_renderer);
        _textures.BeginPicture();
    }

    public void Draw(DrawBatches batches)
    {
        fixed (Vertex* vertices = batches.Vertices)
        fixed (int* indices = batches.Indices)
        {
            foreach (ref readonly var call in batches.Calls)
            {
                var texture = call.Texture is { } used ? HandleOf(used) : null;
                var blend = ModeOf(call.Blend);
                if (texture is null) SDL_SetRenderDrawBlendMode(_renderer, blend);
                else
                {
                    SDL_SetTextureBlendMode(texture, blend);
                    var address = call.IsRepeated ? SDL_TextureAddressMode.SDL_TEXTURE_ADDRESS_WRAP : SDL_TextureAddressMode.SDL_TEXTURE_ADDRESS_CLAMP;
                    SDL_SetRenderTextureAddressMode(_renderer, address, address);
                }
                SDL_RenderGeometryRaw(
                    _renderer, texture, (float*)&vertices->Position, sizeof(Vertex), (SDL_FColor*)&vertices->Color, sizeof(Vertex),
                    (float*)&vertices->Uv, sizeof(Vertex), batches.VertexCount, (nint)(indices + call.FirstIndex), call.IndexCount, sizeof(int));
            }
        }
    }

    public void Open(PixelArea area)
    {
        _areas.Push(area);
        if (++_open == _sheets.Count) _sheets.Add(NewTarget(_width, _height));
        SDL_SetRenderTarget(_renderer, (SDL_Texture*)_sheets[_open]);
        var part = new SDL_Rect { x = area.Left, y = area.Top, w = area.Width, h = area.Height };
        SDL_SetRenderClipRect(_renderer, &part);
        SDL_SetRenderDrawBlendMode(_renderer, SDL_BlendMode.SDL_BLENDMODE_NONE);
        SDL_SetRenderDrawColorFloat(_renderer, 0f, 0f, 0f, 0f);
        SDL_RenderFillRect(_renderer, null);
    }

    public void Close(BlendMode blend)
    {
        if (_open == 0) return;
        var above = (SDL_Texture*)_sheets[_open--];
        var area = _areas.Pop();
        SDL_SetRenderTarget(_renderer, (SDL_Texture*)_sheets[_open]);
        var part = new SDL_FRect { x = area.Left, y = area.Top, w = area.Width, h = area.Height };
        SDL_SetTextureBlendMode(above, ModeOf(blend));
        SDL_RenderTexture(_renderer, above, &part, &part);
    }

    public void Blur(float strength)
    {
        var picture = (SDL_Texture*)_sheets[_open];
        var from = picture;
        for (var i = 0; i < _shrunk.Length; i++)
        {
            if (_shrunk[i] == 0) _shrunk[i] = NewTarget(SoftwareBlur.Halved(_width, i + 1), SoftwareBlur.Halved(_height, i + 1));
            from = Resize(from, (SDL_Texture*)_shrunk[i], 2f);
        }
        for (var i = _shrunk.Length - 2; i >= 0; i--) from = Resize(from, (SDL_Texture*)_shrunk[i], 0.5f);
        Resize(from, picture, 0.5f, strength);
    }

    /// <summary>Stretches the picture over the window and shows it.</summary>
    public void End()
    {
        var picture = (SDL_Texture*)_sheets[0];
        SDL_SetRenderTarget(_renderer, null);
        SDL_SetTextureBlendMode(picture, SDL_BlendMode.SDL_BLENDMODE_NONE);
        SDL_RenderTexture(_renderer, picture, null, null);
        SDL_RenderPresent(_renderer);
    }

    public Screenshot Read()
    {
        if (_sheets.Count == 0) return new(0, 0, []);
        SDL_SetRenderTarget(_renderer, (SDL_Texture*)_sheets[0]);
        var raw = SDL_RenderReadPixels(_renderer, null);
        var surface = SDL_ConvertSurface(raw, SDL_PIXELFORMAT_RGBA32);
        SDL_DestroySurface(raw);
        SDL_SetRenderTarget(_renderer, null);
        var pixels = new byte[surface->w * surface->h * 4];
        for (var y = 0; y < surface->h; y++)
            Marshal.Copy(surface->pixels + y * surface->pitch, pixels, y * surface->w * 4, surface->w * 4);
        var read = new Screenshot(surface->w, surface->h, pixels);
        SDL_DestroySurface(surface);
        return read;
    }

    /// <summary>The graphics card has forgotten everything: textures are taken up anew when they are next drawn.</summary>
    public void Forget()
    {
        _textures.GiveUpAll();
        DropSheets();
        (_width, _height) = (0, 0);
    }

    public void Tidy(long now) => _textures.Tidy(now);

    public void Dispose() => Forget();

    private static SDL_BlendMode ModeOf(BlendMode blend) => blend switch
    {
        BlendMode.Add => SDL_BlendMode.SDL_BLENDMODE_ADD_PREMULTIPLIED,
        BlendMode.Multiply => SDL_BlendMode.SDL_BLENDMODE_MUL,
        BlendMode.Keep => Keep,
        _ => SDL_BlendMode.SDL_BLENDMODE_BLEND_PREMULTIPLIED,
    };

    private SDL_Texture* HandleOf(Texture texture)
    {
        if (texture.Uploaded is not Upload upload)
        {
            var made = SDL_CreateTexture(_renderer, SDL_PIXELFORMAT_RGBA32, SDL_TextureAccess.SDL_TEXTUREACCESS_STATIC, texture.Width, texture.Height);
            texture.Uploaded = upload = new Upload(made);
            texture.Change();
        }
        _textures.Note(texture);
        if (upload.Version == texture.Version) return upload.Handle;
        upload.Version = texture.Version;
        var area = texture.ChangedArea;
        texture.ChangedArea = default;
        texture.Lend(pixels =>
        {
            var part = new SDL_Rect { x = (int)area.X, y = (int)area.Y, w = (int)area.Width, h = (int)area.Height };
            SDL_UpdateTexture(upload.Handle, &part, pixels + (part.y * texture.Width + part.x) * 4, texture.Width * 4);
        });
        SDL_SetTextureScaleMode(upload.Handle, texture.IsSmooth ? SDL_ScaleMode.SDL_SCALEMODE_LINEAR : SDL_ScaleMode.SDL_SCALEMODE_NEAREST);
        return upload.Handle;
    }

    private nint NewTarget(int width, int height) =>
        (nint)SDL_CreateTexture(_renderer, SDL_PIXELFORMAT_RGBA32, SDL_TextureAccess.SDL_TEXTUREACCESS_TARGET, width, height);

    private SDL_Texture* Resize(SDL_Texture* from, SDL_Texture* to, float scale, float alpha = 1f)
    {
        var quad = stackalloc Vertex[4];
        var order = stackalloc int[] { 0, 1, 2, 0, 2, 3 };
        SoftwareBlur.SetQuad(new(quad, 4), to->w, to->h, from->w, from->h, scale, alpha);
        SDL_SetRenderTarget(_renderer, to);
        SDL_SetTextureBlendMode(from, SDL_BlendMode.SDL_BLENDMODE_BLEND_PREMULTIPLIED);
        SDL_SetRenderTextureAddressMode(_renderer, SDL_TextureAddressMode.SDL_TEXTURE_ADDRESS_CLAMP, SDL_TextureAddressMode.SDL_TEXTURE_ADDRESS_CLAMP);
        SDL_RenderGeometryRaw(
            _renderer, from, (float*)&quad->Position, sizeof(Vertex), (SDL_FColor*)&quad->Color, sizeof(Vertex), (float*)&quad->Uv, sizeof(Vertex),
            4, (nint)order, 6, sizeof(int));
        return to;
    }

    private static void Drop(Texture texture)
    {
        if (texture.Uploaded is Upload upload) SDL_DestroyTexture(upload.Handle);
        texture.Uploaded = null;
    }

    private void DropSheets()
    {
        foreach (var sheet in _sheets) SDL_DestroyTexture((SDL_Texture*)sheet);
        _sheets.Clear();
        foreach (ref var sheet in _shrunk.AsSpan())
        {
            if (sheet != 0) SDL_DestroyTexture((SDL_Texture*)sheet);
            sheet = 0;
        }
    }
}
