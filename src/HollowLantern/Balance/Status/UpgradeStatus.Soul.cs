using static MasterData.MasterElementType;
using static MasterData.MasterUpgradeValueType;

namespace HollowLantern;

public sealed partial class UpgradeStatus
{
    private void AddSoulAltar(UserData.IReadOnlyGameData game)
    {
        foreach (var row in M.Data.SoulAltarList)
        {
            var level = row.Level;
            if (level < 1 || level > game.SoulAltarLevel) continue;
            var (target, index) = (SoulAltarTarget + level, level * 100);
            var percent = WarAIPercent(game, target);
            for (var i = 0; i < row.TypeListLength; i++)
            {
                var type = row.TypeList(i);
                var value = Boosted(target, new LargeNumber(row.SafeGetValueList(i)) * (1.0 + percent * 0.01));
                AddBonus(type, row.ValueType, value, SoulAltar, index, $"{Text("soul_altar")} {level}");
                if (percent > 0.0) Explain(type, Percent, percent, SoulAltar, index + 1, $"{Text("war_ai")}: {Text("soul_altar")}");
                ExplainBoosts(type, target, SoulAltar, index + 2);
            }
        }
    }

    /// <summary>The soul upgrades of each weapon, multiplied by its soul enhances.</summary>
    private void AddSoulUpgrades(UserData.IReadOnlyGameData game)
    {
        var setting = M.Data.SoulMenuSetting;
        foreach (var (id, _) in All(game.Weapons))
        {
            var (upgrade, enhance) = (game.GetSoulUpgradeData(id), game.GetSoulEnhanceData(id));
            if (upgrade.DmgBonusLevel > 0)
            {
                var dmg = Growth.From((double)upgrade.DmgBonusLevel * setting.DmgBonus, setting.DmgBonusMultiplier, enhance.DmgBonusLevel);
                AddFactor(_weaponDmgBonus, id, dmg.ToMultiplier(), SoulUpgrade, Percent, dmg, $"{Text("soul_upgrade")} ({DataName(id)})");
            }
            if (upgrade.EnhanceCostDownLevel > 0)
            {
                var divider = Growth.From((upgrade.EnhanceCostDownLevel + 1.0) * setting.EnhanceCostDown, setting.EnhanceCostDownMultiplier, enhance.EnhanceCostDownLevel);
                AddFactor(_weaponEnhanceCostDown, id, divider.Reciprocal(), SoulUpgrade, Divide, divider, $"{Text("soul_upgrade")} ({DataName(id)})");
            }
        }
    }
}
