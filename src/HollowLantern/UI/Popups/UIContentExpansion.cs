using Engine;

namespace HollowLantern;

/// <summary>Tells what opens after a time of waiting, begins that time, and ends it at once for a golden clock.</summary>
[UIResourcePath("UI/Common", "UIContentExpansion"), UIManage(UIInstanceType.Multi, UICachingType.NonCaching)]
public sealed class UIContentExpansion : UIPopup
{
    [Field] private LocalizationText? _textName, _textNote, _textRemainTimes;
    [Field] private ToggleComponent? _toggleProgress;

    private ContentsType _contentsType;

    /// <summary>Where the save keeps the end of the waiting; 0 before it has begun.</summary>
    private long _stateId;
    private string _nameKey = "";
    private bool _isClose;

    private static double WholeTime => M.Data.DefaultValues.ContentExpansionTime;
    private Timestamp End => UserData.Data.GetNumberStateValue(_stateId);
    private bool IsUnlocked => UserData.Data.IsUnlockedContents(_contentsType);

    public void Set(ContentsType contentsType, long stateId, string nameKey)
    {
        (_contentsType, _stateId, _nameKey) = (contentsType, stateId, nameKey);
        E.SetTextKey(_textName, nameKey);
        E.SetTextKey(_textNote, $"{nameKey}_note");
        Refresh();
    }

    public void OnClickUnlock()
    {
        if (IsUnlocked) Close();
        else UICommon.OpenButton2TextKey(_nameKey, "content_expansion_alert", _ => Begin(), null, null);
    }

    public void OnClickUnlockNow()
    {
        if (IsUnlocked) Close();
        else if (UserData.Data.MagicClockGold <= 0) UIManager.Instance.ShowToast(ResultCode.NotEnoughMagicClockGold);
        else UICommon.OpenButton2TextKey(_nameKey, "content_expansion_magic_clock_alert", _ => EndNow(), null, null);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        UIManager.Instance.OnTimeSeconds += Refresh;
        UserData.Data.OnUnlockedContentsChanged += Refresh;
        UserData.Data.OnNumberStateChanged += OnNumberStateChanged;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        UIManager.Instance.OnTimeSeconds -= Refresh;
        UserData.Data.OnUnlockedContentsChanged -= Refresh;
        UserData.Data.OnNumberStateChanged -= OnNumberStateChanged;
    }

    /// <summary>A time that runs already doesn't start over.</summary>
    private void Begin()
    {
        if (End == 0 && !IsUnlocked)
        {
            UserData.Data.SetNumberState(_stateId, Timestamp.Now + TimeSpan.FromSeconds(WholeTime));
            UIManager.Instance.ShowToast(Localization.Get("content_expansion_started") + "\n" + Localization.Get(_nameKey));
        }
        Close();
    }

    /// <summary>The waiting may have ended while the question stood open; then nothing is left to pay for.</summary>
    private void EndNow()
    {
        if (IsUnlocked || (End != 0 && End <= Timestamp.Now))
        {
            Close();
            return;
        }
        var code = UserData.Data.ModifyMagicClock(isGold: true, -1);
        if (code != ResultCode.Success)
        {
            UIManager.Instance.ShowToast(code);
            return;
        }
        UserData.Data.SetNumberState(_stateId, Timestamp.Now);
        Close();
    }

    private void OnNumberStateChanged(long key)
    {
        if (key == _stateId) Refresh();
    }

    private void Refresh()
    {
        if (_stateId == 0) return; // Nobody has said yet what it is about.
        _isClose = IsUnlocked;
        var seconds = _isClose ? 0.0 : End == 0 ? WholeTime : Math.Max(0.0, End.RemainSeconds);
        E.SetToggle(_toggleProgress, _isClose || End != 0);
        E.SetText(_textRemainTimes, C.GetTimeDigit(seconds, C.TimeUnit.Hours, C.TimeUnit.Seconds, C.TimeUnit.Seconds));
        if (_isClose && State == StateType.Shown) Close();
    }
}
