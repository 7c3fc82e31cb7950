using Engine;

namespace HollowLantern;

/// <summary>
/// An upgrade of the hub. What it gives is its own value, as often as it counts something elsewhere: blessings, ranks that rise by
/// themselves, or the levels of the hub itself.
/// </summary>
public sealed class NexusNetworkHubView : MachineUI
{
    [Field] private int _id;
    [Field] private UpgradeView _upgradeView = null!;
    [Field] private WiredEvent _onUpgrade;

    public void OnClickUpgrade()
    {
        if (!M.Data.TryGetNetworkHub(_id, out var row) || GameData is null || GameData.GetNetworkHubUpgradeData(_id).Level >= row.MaxLevel) return;
        if (GameManager.Instance.Game is not { } game) return;
        var result = game.NetworkHubUpgrade(_id);
        if (result != ResultCode.Success)
        {
            UIManager.Instance.ShowToast(result);
            return;
        }
        _onUpgrade.Invoke();
    }

    protected override void Draw(Game game, UserData.IReadOnlyGameData data)
    {
        if (!M.Data.TryGetNetworkHub(_id, out var row)) return;
        var level = data.GetNetworkHubUpgradeData(_id).Level;
        data.GetNetworkHubBonus(_id, game.UpgradeStatus, out var count, out var type, out var bonus);
        var isMax = level >= row.MaxLevel;
        var value = C.GetValueString(row.GetValue(level), true, row.ValueType);
        if (!isMax) value += $" → {C.GetValueString(row.GetValue(level + 1), true, row.ValueType)}";

        E.SetText(_upgradeView.TextName, row.Name!);
        E.LoadIcon(_upgradeView.Icon, new ElementId { Type = MasterElementType.Bonus, Id = (int)type });
        E.SetLocalizeFunction(_upgradeView.TextDesc, () => Localization.SafeFormat(
            $"desc_{type}_{row.ReferType}".ToLowerInvariant(), IsSwitch(row.ReferType) ? Localization.Get(count > 0 ? "enabled" : "disabled") : count, value));
        E.SetText(_upgradeView.TextValue, C.GetValueString(bonus, true, row.ValueType));
        _upgradeView.SetLevel(level, row.MaxLevel, null, isShowMaxLevel: true);
        E.SetToggle(_upgradeView.ToggleMax, isMax);
        Expression.NetworkHubUpgradeCost(_id, level, game.UpgradeStatus, data.QuantumPoint, 1, out var cost, out _);
        if (_upgradeView.LabelCost.Exists()) _upgradeView.LabelCost.Set(new ElementId { GameMode = GameMode, Type = MasterElementType.QuantumPoint }, cost);
    }

    /// <summary>They count nothing: they are on or off.</summary>
    private static bool IsSwitch(MasterNetworkHubReferType type) =>
        type is MasterNetworkHubReferType.DecadeBlessing or MasterNetworkHubReferType.CenturyBlessing or MasterNetworkHubReferType.MillenniumBlessing;
}
