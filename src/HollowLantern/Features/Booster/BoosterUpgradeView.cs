using Engine;

namespace HollowLantern;

/// <summary>What the next level of a booster adds to it for good, and its price.</summary>
public sealed partial class BoosterUpgradeView : UIComponent
{
    [Field] private MasterBoosterType _type;
    [Field] private LocalizationText? _textLevel, _textValue;
    [Field] private ValueLabel? _cost;
    [Field] private WiredEvent<BoosterUpgradeView> _onUpgrade;

    /// <summary>The save that it listens to; another one may be loaded meanwhile.</summary>
    private UserData _save = null!;

    public event Action<BoosterUpgradeView>? OnUpgrade;

    public UserData.BoosterData Data { get; private set; }

    public void Refresh()
    {
        Data = UserData.Data.GetBoosterData(_type);
        E.SetTextKey(_textLevel, "lv", Data.Level);
        Expression.BoosterValue(Data.Level, out var value);
        Expression.BoosterValue(Data.Level + 1, out var next);
        E.SetText(_textValue, $"+{value}% → +{next}%");
        if (!_cost.Exists()) return;
        Expression.BoosterUpgradeCost(Data.Level, out var cost);
        _cost.ComparingValue = cost;
    }

    public void OnClickUpgrade()
    {
        var result = UserData.Data.UpgradeBooster(_type);
        if (result != ResultCode.Success)
        {
            UIManager.Instance.ShowToast(result);
            return;
        }
        _onUpgrade.Invoke(this);
        OnUpgrade.SafeInvoke(this);
    }

    protected override void OnEnable()
    {
        _save = UserData.Data;
        _save.OnBoosterPointChanged += Refresh;
        _save.OnBoosterStateChanged += OnBoosterStateChanged;
        Refresh();
    }

    protected override void OnDisable()
    {
        _save.OnBoosterPointChanged -= Refresh;
        _save.OnBoosterStateChanged -= OnBoosterStateChanged;
    }

    private void OnBoosterStateChanged(MasterBoosterType type)
    {
        if (type == _type) Refresh();
    }
}
