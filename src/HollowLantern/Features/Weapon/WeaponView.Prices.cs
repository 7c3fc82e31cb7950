using Engine;
using QuenAsset;

namespace HollowLantern;

// What the next step costs, and what happens when it is taken.
public sealed partial class WeaponView
{
    private const int EnhanceTutorial = 110;

    /// <summary>There once there is a price to tell.</summary>
    [Field] private ToggleComponent? _toggleCost;
    [Field] private LocalizationText? _textCost, _textUpgradeCount;
    [Field] private WiredEvent<WeaponView> _onBuy, _onEnhance, _onStar;

    /// <summary>The save that it listens to; another one may be loaded meanwhile.</summary>
    private UserData _save = UserData.Data;
    private LargeNumber _cost, _costDisplay = -1.0;
    private int _upgradeCount, _upgradeCountDisplay = -1;

    public void OnClickBuy()
    {
        if (State == StateType.Unlockable && GameManager.Instance.Game is { } game) Answer(game.BuyWeapon(Data.Master.Id));
    }

    public void OnClickEnhance()
    {
        if (State == StateType.Enhanceable && GameManager.Instance.Game is { } game)
            Answer(game.EnhanceWeapon(Data.Master.Id, UserData.Data.UpgradeButtonCount));
    }

    public void RefreshCost()
    {
        if (_cost == _costDisplay) return;
        _costDisplay = _cost;
        E.SetText(_textCost, _cost.Display());
    }

    public void RefreshUpgradeCount()
    {
        if (_upgradeCount == _upgradeCountDisplay) return;
        _upgradeCountDisplay = _upgradeCount;
        E.SetText(_textUpgradeCount, $"x{_upgradeCount}");
    }

    public void OnGoldChanged()
    {
        if (!HasRow || GameManager.Instance is not { GameData: { } data, Game: { } game }) return;
        switch (State)
        {
            case StateType.Locked or StateType.Unlockable:
                State = data.Gold < _cost ? StateType.Locked : StateType.Unlockable;
                break;
            case StateType.Unlocked or StateType.Enhanceable when UserData.Data.UpgradeButtonCount > 0:
                State = data.Gold < _cost ? StateType.Unlocked : StateType.Enhanceable;
                break;
            case StateType.Unlocked or StateType.Enhanceable:
                PriceEnhance(data, game); // As many as gold pays for.
                break;
        }
    }

    private void RefreshState(UserData.IReadOnlyGameData data, Game game)
    {
        var row = Data.Master;
        if (row.UnlockIndex > data.AchievedWeaponIndex + 1) State = StateType.Hidden;
        else if (row.UnlockIndex > data.UnlockedWeaponIndex + 1) State = StateType.Revealed;
        else if (_level > game.UpgradeStatus.Get(MasterUpgradeType.AllWeaponLevel, 0)) State = StateType.MaxEnhanced;
        else if (_level >= 1) PriceEnhance(data, game);
        else
        {
            Expression.WeaponPrice(row.Id, game.UpgradeStatus, out _cost);
            State = data.Gold < _cost ? StateType.Locked : StateType.Unlockable;
            E.SetToggle(_toggleCost, true);
            RefreshCost();
        }
    }

    private void PriceEnhance(UserData.IReadOnlyGameData data, Game game)
    {
        Expression.WeaponEnhanceCost(Data.Master.Id, _level, game.UpgradeStatus, data.Gold, UserData.Data.UpgradeButtonCount, out _cost, out _upgradeCount);
        State = data.Gold < _cost ? StateType.Unlocked : StateType.Enhanceable;
        E.SetToggle(_toggleCost, PlatformManager.Instance.RemoteConfig.IsAllContentsUnlocked || UserData.Data.IsTutorialCompleted(EnhanceTutorial));
        RefreshUpgradeCount();
        RefreshCost();
    }

    private void Answer(ResultCode result)
    {
        if (result == ResultCode.Success) Refresh();
        else UIManager.Instance.ShowToast(result);
    }

    /// <summary>Celebrates; the panel has the row drawn anew.</summary>
    private void OnWeaponChanged(UserData.IReadOnlyGameData gameData, int id)
    {
        if (!HasRow || gameData != GameManager.Instance.GameData || id != -1 && id != Data.Master.Id) return;
        var (before, now) = (_level, gameData.GetWeaponData(Data.Master.Id).Level);
        if (now <= before || now < 1) return;
        _level = now;
        if (C.GetWeaponSpecialGrade(now) > C.GetWeaponSpecialGrade(before)) _onStar.Invoke(this);
        if (before < 1)
        {
            _onBuy.Invoke(this);
            OnBuy.SafeInvoke(this);
        }
        else
        {
            _onEnhance.Invoke(this);
            OnEnhance.SafeInvoke(this);
        }
    }
}
