using static MasterData.MasterUpgradeType;

namespace HollowLantern;

// What the keys do.
public sealed partial class UIMine
{
    public void OnClickGetReward()
    {
        if (Game is not { } game) return;
        var result = game.GetMiningReward(out var rewards);
        if (result != ResultCode.Success)
        {
            UIManager.Instance.ShowToast(result);
            return;
        }
        UIManager.Instance.AddAnimatingValue(rewards);
        UIReward.Open(rewards, true);
        _isFirstSet = false;
        Refresh();
    }

    public void OnClickMagicClockUse() => UICommon.OpenButton2TextKey("mine_content", "mine_charge_alert", _ =>
    {
        if (Game is not { } game) return;
        var result = game.FastMiningByMagicClock();
        if (result == ResultCode.Success) Refresh();
        else UIManager.Instance.ShowToast(result);
    });

    public void OnClickGoldBonusInfo() => OpenDetail((ui, status) => ui.SetUpgrades(status, Gold, null, null));
    public void OnClickPowerBonusInfo() => OpenDetail((ui, status) => ui.SetUpgrades(status, Power, null, null));
    public void OnClickRuneBonusInfo() => OpenDetail((ui, status) => ui.SetUpgrades(status, RuneChance, null, null));
    public void OnClickGoldMultiplierInfo() => OpenSpeed(M.Data.MiningSetting.GoldMultiplier);
    public void OnClickPowerMultiplierInfo() => OpenSpeed(M.Data.MiningSetting.PowerMultiplier);
    public void OnClickRuneMultiplierInfo() => OpenSpeed(1);

    private static void OpenSpeed(double start) =>
        OpenDetail((ui, status) => ui.SetUpgrades(status, MiningSpeed, start, MasterUpgradeValueType.None, null, null));

    /// <summary>The mine knows no passing bonuses.</summary>
    private static void OpenDetail(Action<UIDetail, UpgradeStatus> fill)
    {
        if (Game is not { } game) return;
        UpgradeStatus status = new(game.GameMode, UpgradeStatus.ContentType.All, UpgradeStatus.TemporaryType.None, isInfoIncluded: true);
        UIManager.Instance.OpenUI<UIDetail>(ui => { if (ui is not null) fill(ui, status); });
    }
}
