using MasterData;
using QuenAsset;

namespace Content.Tables.Rules;

/// <summary>Oracle, nexus and ragnarok.</summary>
public static class Summits
{
    public static void Check(Checker check, MasterTables t)
    {
        check.One(t.OracleSetting, s =>
        [
            s.UnlockPenalty >= 1, s.MagicClockTimeYear >= 1, s.MagicClockGoldTimeYear >= s.MagicClockTimeYear, s.RuneBonus.Count == 4, s.Accel.Count >= 1,
            s.Accel.TrueForAll(speed => speed >= 1), s.MiracleCrystalConversion > 0, s.MiracleCrystalCreationTime > 0, s.MiracleChance is >= 0 and <= 100,
            s.MiracleValue >= 1, s.RevelationMiracleCrystalCost >= 1, s.RevelationMiracleCrystalCostUp > 0, s.RevelationMiracleCrystalCostUpCircle > 0,
            s.RevelationCost >= 1, s.RevelationCostUp > 0, s.RevelationCostUpCircle > 0, s.MaxDestinyRank > 1, s.DestinyRankExp > 0, s.DestinyRankExpUp > 0,
        ]);
        check.Kinds(t.Revelation, DataIdType.Revelation);
        check.Each(t.Revelation, row => [row.CostMultiplier > 0, row.Type == MasterUpgradeType.None == (row.Circle == 0), row.Circle == 0 || row.Value > 0]);
        foreach (var type in t.Revelation.GroupBy(row => row.Type).Where(type => type.Select(row => row.ValueType).Distinct().Count() > 1))
        {
            check.Faults.Add($"Revelation: all rows of {type.Key} must have one ValueType, as they are summed");
        }
        check.Each(t.Revelation.FindAll(row => row.Circle > 0), row => [row.ValueType is MasterUpgradeValueType.Add or MasterUpgradeValueType.Percent]);
        check.Each(t.Destiny, row => [row.Pow > 0, row.Cost >= 1]);

        check.One(t.NexusSetting, s =>
        [
            s.UnlockPenalty >= 1, s.MaxRank > 1, s.PointTime > 0, s.PointTimeConstant >= 1, s.RankExp > 0, s.RankExpUp > 0, s.PointUpgrade > 1,
            s.PointUpgradeCost >= 1, s.PointUpgradeCostUp > s.PointUpgrade, s.PointUpgradeScience > 1, s.PointUpgradeScienceCost >= 1,
            s.PointUpgradeScienceCostUp > s.PointUpgradeScience,
        ]);
        check.Kinds(t.QuantumUpgrade, DataIdType.QuantumUpgrade);
        check.Each(t.QuantumUpgrade, row =>
        [
            row.Name is not null, row.TypeList.Count > 0, row.MaxLevel >= M.ProfileIcon_Quantum_UnlockLevel, row.ValueUp.TrueForAll(up => up > 1),
            row.Cost >= 1, row.CostUp > 0,
        ]);
        check.Each(t.NetworkHub, row =>
        [
            !string.IsNullOrEmpty(row.Name), row.ReferType != MasterNetworkHubReferType.None, row.MaxLevel >= 1, row.Value + row.ValueUp > 0, row.Cost >= 1,
            row.CostUp > 0,
        ]);
        if (t.NexusSetting is { } core) CheckReach(check, t, core);

        check.One(t.RagnarokSetting, s =>
        [
            s.UnlockPenalty >= 1, s.MaxDoomRank > 1, s.DoomRankExp > 0, s.DoomRankExpUp >= 1.5,
            s.DoomRankExp * Math.Pow(s.DoomRankExpUp, s.MaxDoomRank - 1) < 9e18, s.DoomRankAshBonus >= 1, s.RuneIncinerationSpeed > 0,
            s.RuneIncinerationCapacity > 0, s.AshConversion > 0,
        ]);
    }

    /// <summary>The core's ranks come by the dozen. What else its points buy must not cost a hundred of them on the day on which it opens.</summary>
    private static void CheckReach(Checker check, MasterTables t, NexusSettingRow core)
    {
        LargeNumber Ranks(int rank, int count) => ((LargeNumber)core.RankExpUp).Pow(rank - 1) * core.RankExp * count;
        foreach (var row in t.QuantumUpgrade.Where(row => row.Cost > Ranks(row.Rank, 100)))
            check.Faults.Add($"QuantumUpgrade {row.Id}: must have a Cost that the core pays soon after rank {row.Rank}");
        foreach (var row in t.NetworkHub.Where(row => row.Cost > Ranks(core.MaxRank / 2, 20)))
            check.Faults.Add($"NetworkHub {row.Id}: must have a Cost that the core pays by half of its ranks");
    }
}
