using Engine;

namespace HollowLantern;

/// <summary>A piece of news: as a row of the list, and whole on its page.</summary>
public sealed class WebNoticeView : ScrollComponent<WebNotice>
{
    [Field] private ToggleComponent? _toggleImageLoading, _toggleImage, _toggleTitle, _toggleMessage, _toggleLink;
    [Field] private RawImage? _image;
    [Field] private LocalizationText? _textTitle, _textMessage, _textLink;

    private WebPicture? _picture;

    public event Action<WebNoticeView>? OnSelectBanner;

    public override void SetData(object? raw)
    {
        if (raw is not WebNotice notice || notice != Data) base.SetData(raw); // The list asks at every move.
    }

    public override void Refresh()
    {
        (_picture ??= new(this, _image, _toggleImage, _toggleImageLoading)).Show(Data.ImageUrl);
        E.SetToggle(_toggleTitle, !string.IsNullOrEmpty(Data.Title));
        E.SetTextKey(_textTitle, Data.Title);
        E.SetToggle(_toggleMessage, !string.IsNullOrEmpty(Data.Message));
        E.SetTextKey(_textMessage, Data.Message);
        E.SetToggle(_toggleLink, !string.IsNullOrWhiteSpace(Data.Link));
        E.SetTextKey(_textLink, string.IsNullOrWhiteSpace(Data.LinkText) ? Data.Link : Data.LinkText);
    }

    public void OnClickBanner() => OnSelectBanner.SafeInvoke(this);
    public void OnClickLink() => App.Device.OpenAddress(Data.Link);
    public void OnClickHyperlink(string url) => App.Device.OpenAddress(url);
}
