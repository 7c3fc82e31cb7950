using Engine;

namespace HollowLantern;

/// <summary>A frame or a portrait that the player could wear.</summary>
public sealed class ProfileIconView : ScrollComponent<ProfileIconView.ViewData>
{
    /// <param name="SelectedIdFunc">Tells which one is looked at.</param>
    public record struct ViewData(int Id, bool IsLocked, Func<int>? SelectedIdFunc)
    {
        public readonly bool IsSelected => SelectedIdFunc?.Invoke() == Id;
    }

    [Field] private ProfileImageView _viewFrame = null!, _viewIcon = null!;
    [Field] private ToggleComponent? _toggleSpecial, _toggleLocked, _toggleSelected;

    public event Action<ProfileIconView>? OnSelect;

    public override void Refresh()
    {
        var isFrame = C.GetDataIdType(Data.Id) == DataIdType.ProfileFrame;
        var picture = isFrame ? _viewFrame : _viewIcon;
        if (Data.Id > 0) picture.Set(Data.Id);
        picture.SetShape(Data.IsLocked);
        E.SetActive(_viewFrame, isFrame);
        E.SetActive(_viewIcon, !isFrame);
        E.SetToggle(_toggleSpecial, isFrame ? Data.Id >= ProfileIconPanel.FirstSpecialFrame : M.Data.TryGetProfile(Data.Id, out _));
        E.SetToggle(_toggleLocked, Data.IsLocked);
        E.SetToggle(_toggleSelected, Data.IsSelected);
        SetActive(Data.Id > 0);
    }

    /// <summary>The last row may have places left.</summary>
    public override void SetActive(bool isEnabled) => base.SetActive(isEnabled && Data.Id > 0);

    public void OnClickButton() => OnSelect.SafeInvoke(this);
}
