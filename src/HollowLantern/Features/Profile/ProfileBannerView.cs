using Engine;

namespace HollowLantern;

/// <summary>A banner that the player could wear.</summary>
public sealed class ProfileBannerView : ScrollComponent<ProfileIconView.ViewData>
{
    [Field] private Image _image = null!;
    [Field] private ToggleComponent? _togglePremium, _toggleLocked, _toggleSelected;

    public event Action<ProfileBannerView>? OnSelect;

    public override void Refresh()
    {
        _image.Enabled = C.GetDataIdType(Data.Id) == DataIdType.ProfileBanner;
        if (_image.Enabled) _image.Sprite = ProfilePanel.BannerOf(Data.Id);
        E.SetToggle(_togglePremium, M.Data.TryGetProfile(Data.Id, out var row) && row.IsPremium);
        E.SetToggle(_toggleLocked, Data.IsLocked);
        E.SetToggle(_toggleSelected, Data.IsSelected);
        SetActive(Data.Id > 0);
    }

    public override void SetActive(bool isEnabled) => base.SetActive(isEnabled && Data.Id > 0);

    public void OnClickButton() => OnSelect.SafeInvoke(this);
}
