using static MasterData.MasterElementType;
using static MasterData.MasterUpgradeValueType;

namespace HollowLantern;

// The oracle, the nexus and Ragnarok. Opening each of them makes dimension stones rarer.
public sealed partial class UpgradeStatus
{
    private void AddUnlockPenalty(bool isActivated, int penalty, MasterElementType source, string place)
    {
        if (isActivated) AddBonus(MasterUpgradeType.DStone, Divide, penalty, source, 0, $"{Text(place)}: {Text("content_unlock_penalty")}");
    }

    private void AddOracle(UserData.IReadOnlyGameData game)
    {
        var setting = M.Data.OracleSetting;
        AddUnlockPenalty(game.IsOracleActivated, setting.UnlockPenalty, OracleBlessing, "oracle");
        if (game.BlessingTimeLevel >= 1 && setting.ClampedRuneBonus(game.BlessingTimeLevel) is var runes and >= 1)
        {
            AddBonus(MasterUpgradeType.Rune, Add, runes, OracleBlessing, 0, $"{Text("oracle")}: {Text("oracle_blessing")}");
        }

        foreach (var (_, revelation) in All(game.RevelationBonuses))
        {
            if (revelation.Bonus <= 0.0 || !M.Data.TryGetRevelation(revelation.Id, out var row)) continue;
            AddBonus(row.Type, row.ValueType, revelation.Bonus, OracleRevelation, (int)row.Type, $"{Text("oracle")}: {Text("oracle_revelation")}");
        }
        foreach (var (id, value) in All(game.DestinyUpgrades))
        {
            if (!M.Data.TryGetDestiny(id, out var row) || IsHarmful(row.ValueType, value)) continue;
            AddBonus(row.Type, row.ValueType, value, OracleDestiny, id, $"{Text("oracle")}: {Text("oracle_destiny_vault")}");
        }
    }

    private void AddNexus(UserData.IReadOnlyGameData game)
    {
        var setting = M.Data.NexusSetting;
        AddUnlockPenalty(game.IsNexusActivated, setting.UnlockPenalty, Nexus, "nexus");
        AddProduction(MasterUpgradeType.QuantumPoint, setting.PointUpgrade, game.QuantumPointProductionQuantumLevel, QuantumCore, "nexus_quantum_core", "quantum_point");
        AddProduction(MasterUpgradeType.QuantumPoint, setting.PointUpgradeScience, game.QuantumPointProductionScienceLevel, QuantumCore, "nexus_quantum_core", "science_point");

        foreach (var (id, upgrade) in All(game.QuantumUpgrades))
        {
            if (upgrade.Level < 1 || !M.Data.TryGetQuantumUpgrade(id, out var row)) continue;
            for (var i = 0; i < row.TypeListLength; i++)
            {
                AddBonus(row.TypeList(i), row.SafeGetValueTypeList(i), row.GetValue(i, upgrade.Level), QuantumUpgrade, row.Id, $"{Text("nexus_quantum_core")}: {Name(row.Name)}");
            }
        }
        foreach (var (id, upgrade) in All(game.NetworkHubUpgrades))
        {
            if (upgrade.Level < 1 || !M.Data.TryGetNetworkHub(id, out var row)) continue;
            game.GetNetworkHubBonus(id, this, out _, out var type, out var bonus);
            AddBonus(type, row.ValueType, bonus, NetworkHub, row.Id, $"{Text("nexus_network_hub")}: {row.Name}");
        }
    }

    private void AddDimensionalSystems(UserData.IReadOnlyGameData game)
    {
        foreach (var (id, system) in All(game.DimensionalSystems))
        {
            if (!M.Data.TryGetDimensionalGear(id, out var row)) continue;
            Expression.DimensionalSystemBonus(system, out var main1, out var main2, out var legend, out var mystic);
            AddLine(row.SafeGetType(0), row.SafeGetValueType(0), main1);
            if (row.TypeLength >= 2) AddLine(row.SafeGetType(1), row.SafeGetValueType(1), main2);
            AddLine(row.LegendType, row.LegendValueType, legend);
            AddLine(row.MysticType, row.MysticValueType, mystic);

            void AddLine(MasterUpgradeType type, MasterUpgradeValueType valueType, double value) =>
                AddSlots(id, type, valueType, value, DimensionalSystem, row.Sort * 10, "d_system", row.Name);
        }
    }

    private void AddRagnarok(UserData.IReadOnlyGameData game)
    {
        var setting = M.Data.RagnarokSetting;
        AddUnlockPenalty(game.IsRagnarokActivated, setting.UnlockPenalty, Ragnarok, "ragnarok");
        if (game.DoomRank < 1) return;
        AddBonus(MasterUpgradeType.Ash, Multiply, new LargeNumber(setting.DoomRankAshBonus).Pow(game.DoomRank), DoomRank, 0, $"{Text("desc_refer_doomrank")}");
    }

    /// <summary>Counts the ranks that the sources before have added.</summary>
    private void AddScienceRank(UserData.IReadOnlyGameData game)
    {
        if (game.GetScienceRank(this) is not (var rank and >= 1)) return;
        AddBonus(MasterUpgradeType.Tachyon, Multiply, new LargeNumber(M.Data.TachyonSetting.BonusPerScienceRank).Pow(rank), ScienceRank, 0, $"{Text("desc_refer_sciencerank")}");
    }
}
