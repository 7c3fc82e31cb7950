using Engine;

namespace HollowLantern;

/// <summary>A key to something that opens as the player gets on. <see cref="ContentsKeys"/> above it looks after it.</summary>
public sealed class ContentsKey : UIOpen
{
    [Field] private ContentsType _contents;

    /// <summary>What a key is called that has only a sign on it: a long press tells.</summary>
    [Field(Names = "text")] private string _nameKey = "";

    /// <summary>It can't be opened yet, however far the player is.</summary>
    [Field] private bool _isComing;

    /// <summary>On once it is open.</summary>
    [Field] private ToggleComponent? _toggle;

    /// <summary>Says which rank opens it.</summary>
    [Field] private LocalizationText? _textRank;

    /// <summary>Shows what has just opened.</summary>
    [Field] private FxPlayer? _glow;

    public bool IsOpen => !_isComing && UserData.Data.IsUnlockedContents(_contents) && (_contents != ContentsType.Mine || UIMine.Game is not null);

    public void ShowName() => UIManager.Instance.ShowTooltip((RectTransform)Transform, DirectionType.Up, Localization.Get(_nameKey));

    /// <summary>Tells why it is locked.</summary>
    public void OnClickLocked()
    {
        if (_isComing) UIManager.Instance.ShowToastTextKey("under_dev");
        else if (C.GetContentsRank(_contents) is > 0 and var rank) UIManager.Instance.ShowToast(Localization.SafeFormat("need_achieve_rank", C.GetRankNumberNameWithoutPostfix(rank)));
    }

    internal void Refresh()
    {
        E.SetToggle(_toggle, IsOpen);
        if (!IsOpen) E.SetTextKey(_textRank, "need_achieve_rank", C.GetRankNumberNameWithoutPostfix(C.GetContentsRank(_contents)));
    }

    internal void Announce() => _glow.OrNull()?.Play();
}
