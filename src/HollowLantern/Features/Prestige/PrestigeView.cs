namespace HollowLantern;

/// <summary>A part that tells what a prestige would pay now. Power changes many times a frame; it is drawn once.</summary>
public abstract class PrestigeView : GameContentsUI
{
    private UserData? _boundData;
    private bool _isChanged;

    /// <summary>A prestige now wouldn't even pay for the next candle of the altar.</summary>
    public static bool IsEarly(Game game, LargeNumber soul, out LargeNumber candle)
    {
        candle = M.Data.TryGetSoulAltar(game.GameData.SoulAltarLevel + 1, out var next) ? C.ParseLargeNumberWithCache(next.Cost) : LargeNumber.Zero;
        return soul < candle;
    }

    protected abstract void Refresh();

    protected override void Refresh(Game? game)
    {
        UIManager.Instance.OnTimeSeconds -= Refresh;
        _boundData?.OnPowerChanged -= OnPowerChanged;
        Game?.OnUpgradeStatusChanged -= OnUpgradeStatusChanged;
        base.Refresh(game);
        Refresh();
        if (GameData is null) return;
        UIManager.Instance.OnTimeSeconds += Refresh;
        _boundData = UserData.Data;
        _boundData.OnPowerChanged += OnPowerChanged;
        game!.OnUpgradeStatusChanged += OnUpgradeStatusChanged;
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (!_isChanged) return;
        _isChanged = false;
        Refresh();
    }

    protected virtual void OnPowerChanged(UserData.IReadOnlyGameData data) => _isChanged = true;

    private void OnUpgradeStatusChanged(UpgradeStatus prev, UpgradeStatus current) => _isChanged = true;
}
