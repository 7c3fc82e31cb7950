using Engine;

namespace HollowLantern;

/// <summary>A piece of news: as a row of the list, and whole on its page.</summary>
public sealed class WebNoticeView : ScrollComponent<WebNotice>
{
    [Field] private ToggleComponent? _toggleImageLoading, _toggleImage, _toggleTitle, _toggleMessage, _toggleLink;
    [Field] private RawImage? _image;
    [Field] private LocalizationText? _textTitle, _textMessage, _textLink;

    /// <summary>The picture that is shown or on its way.</summary>
    private string? _address;

    public event Action<WebNoticeView>? OnSelectBanner;

    public override void SetData(object? raw)
    {
        if (raw is not WebNotice notice || notice != Data) base.SetData(raw); // The list asks at every move.
    }

    public override void Refresh()
    {
        ShowPicture(Data.ImageUrl);
        E.SetToggle(_toggleTitle, !string.IsNullOrEmpty(Data.Title));
        E.SetText(_textTitle, Data.Title);
        E.SetToggle(_toggleMessage, !string.IsNullOrEmpty(Data.Message));
        E.SetText(_textMessage, Data.Message);
        E.SetToggle(_toggleLink, !string.IsNullOrWhiteSpace(Data.Link));
        E.SetText(_textLink, string.IsNullOrWhiteSpace(Data.LinkText) ? Data.Link : Data.LinkText);
    }

    public void OnClickBanner() => OnSelectBanner.SafeInvoke(this);
    public void OnClickLink() => App.Device.OpenAddress(Data.Link);
    public void OnClickHyperlink(string url) => App.Device.OpenAddress(url);

    private void ShowPicture(string? address)
    {
        var isThere = !string.IsNullOrEmpty(address);
        E.SetToggle(_toggleImage, isThere);
        if (isThere && address == _address) return;
        _address = address;
        SetTexture(null);
        E.SetToggle(_toggleImageLoading, isThere);
        if (!isThere) return;
        _ = WebImageLoader.Load(address, cache: true, texture =>
        {
            if (!this.Exists() || address != _address) return; // The view may show other news by now.
            SetTexture(texture);
            E.SetToggle(_toggleImageLoading, false);
        });
    }

    /// <summary>Without a texture it would be a white box.</summary>
    private void SetTexture(Texture? texture)
    {
        if (_image.Exists()) (_image.Texture, _image.Enabled) = (texture, texture.Exists());
    }
}
