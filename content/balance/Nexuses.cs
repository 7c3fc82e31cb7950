using MasterData;
using QuenAsset;
using static MasterData.MasterNetworkHubReferType;
using static MasterData.MasterUpgradeType;
using static MasterData.MasterUpgradeValueType;

namespace Balance;

/// <summary>The nexus: a core that makes quantum points, what they buy, and a hub that counts everything else.</summary>
public static class Nexuses
{
    private static readonly (string Name, MasterUpgradeType Type, double Up)[] _upgrades =
    [
        ("quantum_spark", AllWeaponDmg, 1.2), ("quantum_coin", Gold, 1.2), ("quantum_titan", Power, 1.15), ("quantum_needle", CriDmg, 1.12),
        ("quantum_orbit", QuantumPoint, 1.05), ("quantum_flask", SciencePoint, 1.12), ("quantum_ghost", PrestigeBonus, 1.15),
        ("quantum_shield", BattleStat, 1.06),
        ("quantum_comet", SuperCriDmg, 1.15), ("quantum_prism", Tachyon, 1.05), ("quantum_wheel", DStone, 1.1), ("quantum_prayer", BlessingEnergy, 1.05),
        ("quantum_dawn", RevelationLight, 1.05), ("quantum_thread", DestinyEnergy, 1.05), ("quantum_ember", Ash, 1.04), ("quantum_pickaxe", MiningSpeed, 1.01),
    ];

    private static readonly (MasterUpgradeType Type, MasterNetworkHubReferType Refer, double Percent)[] _hub =
    [
        (Gold, DecadeBlessing, 1000), (AllWeaponDmg, CenturyBlessing, 3000), (PrestigeBonus, MillenniumBlessing, 5000), (BlessingEnergy, BlessingAccel, 10),
        (RevelationLight, RelveationUpgrade, 1), (DestinyEnergy, DestinyRank, 0.3), (QuantumPoint, MasterNetworkHubReferType.QuantumRank, 0.025),
        (Power, MasterNetworkHubReferType.QuantumUpgrade, 1),
        (SciencePoint, NetworkHubUpgrade, 2), (Ash, DoomRank, 2), (DStone, MasterNetworkHubReferType.AshUpgrade, 0.1),
    ];

    public static void Add(MasterTables tables)
    {
        tables.NexusSetting = new()
        {
            UnlockPenalty = 10, MaxRank = 3000, PointTime = 60, PointTimeConstant = 2000, RankExp = 2000, RankExpUp = 1.0052,
            PointUpgrade = 1.03, PointUpgradeCost = 50, PointUpgradeCostUp = 2,
            PointUpgradeScience = 1.05, PointUpgradeScienceCost = 1e15, PointUpgradeScienceCostUp = 20,
        };
        foreach (var (name, type, up) in _upgrades)
        {
            var place = tables.QuantumUpgrade.Count;
            tables.QuantumUpgrade.Add(new()
            {
                Id = tables.QuantumUpgrade.IdOf(name, 20001), Name = name, Rank = 1 + 33 * place, Sort = place + 1, TypeList = [type], ValueTypeList = [Multiply],
                MaxLevel = 100, ValueUp = [up],
                Cost = Flatten(10, 5, place, steep: 4), CostUp = 3,
            });
        }
        foreach (var (type, refer, percent) in _hub)
        {
            var (id, place) = (tables.NetworkHub.IdOf(type, 1), tables.NetworkHub.Count);
            tables.NetworkHub.Add(new()
            {
                Id = id, Name = $"N-{id}", Type = type, ReferType = refer, MaxLevel = 100, ValueType = Percent, ValueUp = percent,
                // Points that make points come early and slowly: late and at once they would double the core's pace.
                Cost = Flatten(100, 6, type == QuantumPoint ? 3 : place, steep: 5), CostUp = 4,
            });
        }

        // The core's ranks take most of the points, and the last rows shall not wait for the end of the year.
        static LargeNumber Flatten(double first, double up, int place, int steep) => Curve.Grow(first * Math.Pow(up, Math.Min(place, steep)), 1.6, Math.Max(place - steep, 0));
    }
}
