using Engine;

namespace HollowLantern;

/// <summary>Announces something new that opens after a time of waiting, and opens it when that is over.</summary>
public sealed class ContentExpansionView : UIComponent
{
    /// <summary>Names the <see cref="Expansion"/> by what it leads to; the banner goes when that is open.</summary>
    [Field] private ContentsType _targetContents;
    [Field] private ToggleComponent? _toggleShow;
    [Field] private ToggleComponent? _toggleProgress;
    [Field] private LocalizationText? _textRemainTimes;

    /// <summary>The save that it listens to; another one may be loaded meanwhile.</summary>
    private UserData _save = UserData.Data;
    private Expansion? _expansion;

    public void OnClickButton() => UIManager.Instance.OpenUI<UIContentExpansion>(ui =>
    {
        if (ui.Exists() && _expansion is { } expansion) ui.Set(expansion.Target, expansion.State, expansion.NameKey);
    });

    protected override void OnEnable()
    {
        _expansion = Expansion.Of(_targetContents);
        UIManager.Instance.OnTimeSeconds += Refresh;
        _save = UserData.Data;
        _save.OnUnlockedContentsChanged += Refresh;
        _save.OnNumberStateChanged += OnNumberStateChanged;
        Refresh();
    }

    protected override void OnDisable()
    {
        UIManager.Instance.OnTimeSeconds -= Refresh;
        _save.OnUnlockedContentsChanged -= Refresh;
        _save.OnNumberStateChanged -= OnNumberStateChanged;
    }

    private void OnNumberStateChanged(long id)
    {
        if (id == _expansion?.State) Refresh();
    }

    private void Refresh()
    {
        _expansion?.TryOpen();
        var data = UserData.Data;
        var isShown = _expansion is not null && data.IsUnlockedContents(_expansion.Ready) && !data.IsUnlockedContents(_expansion.Target);
        E.SetToggle(_toggleShow, isShown);
        if (!isShown) return;
        var end = data.GetNumberStateValue(_expansion!.State);
        var seconds = end == 0 ? M.Data.DefaultValues.ContentExpansionTime : new Timestamp(end).RemainSeconds;
        E.SetToggle(_toggleProgress, end != 0);
        E.SetText(_textRemainTimes, C.GetTimeDigit(Math.Max(0.0, seconds), C.TimeUnit.Hours, C.TimeUnit.Seconds, C.TimeUnit.Seconds));
    }
}
