using Engine;

namespace HollowLantern;

/// <summary>Announces something new that opens after a time of waiting, and opens it when that is over.</summary>
public sealed class ContentExpansionView : UIComponent
{
    /// <summary>What must be open for the banner to be seen.</summary>
    [Field] private ContentsType _readyContents;

    /// <summary>What it leads to; the banner goes when that is open.</summary>
    [Field] private ContentsType _targetContents;

    /// <summary>Where the save keeps the time at which the waiting ends; 0 before it has begun.</summary>
    [Field] private long _stateId;
    [Field(Names = "text")] private string _nameKey = "";
    [Field] private ToggleComponent? _toggleShow;
    [Field] private ToggleComponent? _toggleProgress;
    [Field] private LocalizationText? _textRemainTimes;

    /// <summary>The save that it listens to; another one may be loaded meanwhile.</summary>
    private UserData _save = UserData.Data;

    public void OnClickButton() => UIManager.Instance.OpenUI<UIContentExpansion>(ui =>
    {
        if (ui.Exists()) ui.Set(_targetContents, _stateId, _nameKey);
    });

    protected override void OnEnable()
    {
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
        if (id == _stateId) Refresh();
    }

    private void Refresh()
    {
        var data = UserData.Data;
        var isShown = data.IsUnlockedContents(_readyContents) && !data.IsUnlockedContents(_targetContents);
        E.SetToggle(_toggleShow, isShown);
        if (!isShown) return;
        var end = data.GetNumberStateValue(_stateId);
        var seconds = end == 0 ? M.Data.DefaultValues.ContentExpansionTime : new Timestamp(end).RemainSeconds;
        E.SetToggle(_toggleProgress, end != 0);
        E.SetText(_textRemainTimes, C.GetTimeDigit(Math.Max(0.0, seconds), C.TimeUnit.Hours, C.TimeUnit.Seconds, C.TimeUnit.Seconds));
        if (end != 0 && seconds <= 0.0) data.UnlockContents(_targetContents);
    }
}
