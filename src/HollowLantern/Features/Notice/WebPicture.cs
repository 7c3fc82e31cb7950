using Engine;

namespace HollowLantern;

/// <summary>Shows the picture that news or a letter name. One that arrives late is dropped when another is wanted by then.</summary>
/// <param name="isThere">On when a picture was named.</param>
public sealed class WebPicture(Component owner, RawImage? image, ToggleComponent? isThere, ToggleComponent? isLoading)
{
    /// <summary>Shown or on its way.</summary>
    private string? _address;

    public void Show(string? address)
    {
        if (string.IsNullOrEmpty(address)) address = null;
        E.SetToggle(isThere, address is not null);
        if (address is not null && address == _address) return;
        _address = address;
        SetTexture(null);
        E.SetToggle(isLoading, address is not null);
        if (address is null) return;
        _ = WebImageLoader.Load(address, cache: true, texture =>
        {
            if (!owner.Exists() || address != _address) return;
            SetTexture(texture);
            E.SetToggle(isLoading, false);
        });
    }

    /// <summary>Without a texture it would be a white box.</summary>
    private void SetTexture(Texture? texture)
    {
        if (image.Exists()) (image.Texture, image.Enabled) = (texture, texture.Exists());
    }
}
