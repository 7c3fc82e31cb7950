using Engine;

namespace HollowLantern;

/// <summary>A row that sells something; its list tells it of the money.</summary>
public interface IUpgradeRow
{
    void OnMoneyChanged();
}

/// <summary>
/// What is bought level by level, as many at once as the player has chosen. The row says what it is, what it costs and how
/// it is bought; the rest is done here.
/// </summary>
public abstract class UpgradeListRow<T> : ScrollComponent<T>, IUpgradeRow where T : struct
{
    [Field] private UpgradeView _view = null!;
    [Field] private WiredEvent _onUpgrade;

    /// <summary>The save that it listens to; another one may be loaded meanwhile.</summary>
    private UserData _save = UserData.Data;

    /// <summary>The player can't buy it yet.</summary>
    public bool IsLocked { get; protected set; }
    public bool IsMaxLevel { get; protected set; }

    /// <summary>Empty data shows nothing.</summary>
    protected abstract bool HasRow { get; }
    protected virtual bool IsCounted => false;
    protected UpgradeView View => _view;

    public override void SetActive(bool isEnabled) => base.SetActive(isEnabled && HasRow);

    public sealed override void Refresh()
    {
        if (!HasRow || GameManager.Instance.Game is not { IsClosed: false } game) return;
        Show(game);
        ShowPrice(game);
        E.SetToggle(_view.ToggleLocked, IsLocked);
        E.SetToggle(_view.ToggleMax, IsMaxLevel);
    }

    public virtual void OnMoneyChanged()
    {
        if (!HasRow || IsLocked || IsMaxLevel || GameManager.Instance.Game is not { IsClosed: false } game) return;
        if (UserData.Data.UpgradeButtonCount <= 0) ShowPrice(game); // As many as the money pays for.
        else _view.SetMoney(GetMoney(game));
    }

    public void OnClickUpgrade()
    {
        if (!HasRow || IsLocked || IsMaxLevel || GameManager.Instance.Game is not { IsClosed: false } game) return;
        if (GetAbove<UpgradeListPanel>()?.TakesClick() == false) return;
        var result = Upgrade(game, UserData.Data.UpgradeButtonCount);
        if (result != ResultCode.Success)
        {
            UIManager.Instance.ShowToast(result);
            return;
        }
        Refresh();
        OnUpgraded();
    }

    /// <summary>Writes what it is and does, and finds out <see cref="IsLocked"/> and <see cref="IsMaxLevel"/>.</summary>
    protected abstract void Show(Game game);

    /// <summary>What the player has of the currency that it costs.</summary>
    protected abstract LargeNumber GetMoney(Game game);

    /// <param name="count">How many levels the player wants; 0 for as many as the money pays for.</param>
    protected abstract void GetPrice(Game game, LargeNumber money, int count, out LargeNumber cost, out int levels);

    protected abstract ResultCode Upgrade(Game game, int count);

    /// <summary>The levels have been bought by a tap.</summary>
    protected virtual void OnUpgraded() => _onUpgrade.Invoke();

    protected override void OnEnable()
    {
        _save = UserData.Data;
        _save.OnUpgradeButtonCountChanged += Refresh;
    }

    protected override void OnDisable() => _save.OnUpgradeButtonCountChanged -= Refresh;

    private void ShowPrice(Game game)
    {
        var money = GetMoney(game);
        GetPrice(game, money, UserData.Data.UpgradeButtonCount, out var cost, out var levels);
        _view.SetCost(cost, levels, IsCounted);
        _view.SetMoney(money);
    }
}
