using Engine;

namespace HollowLantern;

/// <summary>A booster on its stand: what it gives, how long it still burns, and the key that lights it or adds to its time.</summary>
public sealed partial class BoosterActiveView : UIComponent
{
    [Field] private MasterBoosterType _type;
    [Field] private LocalizationText? _textLevel, _textValue, _textTime;
    [Field] private ValueLabel? _cost;

    /// <summary>On while it burns.</summary>
    [Field] private ToggleComponent? _toggleActive;
    [Field] private WiredEvent<BoosterActiveView> _onActive;

    /// <summary>The save that it listens to; another one may be loaded meanwhile.</summary>
    private UserData _save = null!;

    public event Action<BoosterActiveView>? OnActive;

    public UserData.BoosterData Data { get; private set; }

    public void Refresh()
    {
        Data = UserData.Data.GetBoosterData(_type);
        E.SetTextKey(_textLevel, "lv", Data.Level);
        Expression.BoosterValue(Data.Level, out var value);
        E.SetText(_textValue, $"+{value}%");
        // Members light them for nothing.
        if (_cost.Exists()) _cost.ComparingValue = UserData.Data.GetStateValue(UserState.Membership_Booster) != 0 ? 0 : M.Data.BoosterSetting.Cost;
        RefreshState();
    }

    public void RefreshState()
    {
        var isActive = Data.IsActive;
        if (isActive) Data = UserData.Data.GetBoosterData(_type);
        // Before it is paid for, it tells how long it is going to burn.
        E.SetText(_textTime, isActive ? C.GetTimeDigit(Data.RemainTimeSeconds) : "+" + C.GetTimeDigit(M.Data.BoosterSetting.Duration));
        E.SetToggle(_toggleActive, isActive);
    }

    public void OnClickActive()
    {
        var result = UserData.Data.BuyBooster(_type);
        if (result != ResultCode.Success)
        {
            UIManager.Instance.ShowToast(result);
            return;
        }
        Refresh(); // A longer time is no new state, so nobody else tells of it.
        _onActive.Invoke(this);
        OnActive.SafeInvoke(this);
    }

    protected override void OnEnable()
    {
        _save = UserData.Data;
        UIManager.Instance.OnTimeSeconds += RefreshState;
        _save.OnBoosterPointChanged += Refresh;
        _save.OnBoosterStateChanged += OnBoosterStateChanged;
        _save.OnMembershipStateChanged += Refresh;
        Refresh();
    }

    protected override void OnDisable()
    {
        UIManager.Instance.OnTimeSeconds -= RefreshState;
        _save.OnBoosterPointChanged -= Refresh;
        _save.OnBoosterStateChanged -= OnBoosterStateChanged;
        _save.OnMembershipStateChanged -= Refresh;
    }

    private void OnBoosterStateChanged(MasterBoosterType type)
    {
        if (type == _type) Refresh();
    }
}
