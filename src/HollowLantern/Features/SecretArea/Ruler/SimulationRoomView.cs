using Engine;

namespace HollowLantern;

/// <summary>A model of an explored sea: how often it was played through, and what that adds to its zones.</summary>
public sealed class SimulationRoomView : AreaView
{
    [Field] private LocalizationText? _textLevel, _textBonus;
    [Field] private Gauge? _gaugeLevel;

    protected override void Draw(UserData.IReadOnlyGameData data, MasterExploration row, UserData.ExplorationDimensionData area)
    {
        if (!area.IsUnlocked) return;
        var max = M.Data.ExplorationSetting.SimulationUpgradeLevelMax;
        E.SetTextKey(_textLevel, "lv", $"{area.SimulationUpgradeLevel}/{max}");
        E.SetGauge(_gaugeLevel, (float)area.SimulationUpgradeLevel / max);
        Expression.ExplorationSimulationUpgradeBonus(data.ExplorationSimulationCoreLevel, area, out var percent);
        E.SetText(_textBonus, $"+{percent.Display()}%");
    }
}
