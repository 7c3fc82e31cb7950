using MasterData;
using static MasterData.MasterUpgradeType;
using static MasterData.MasterUpgradeValueType;

namespace Balance;

/// <summary>The oracle: years of blessing, miracles, revelations on their tree, and destiny.</summary>
public static class Oracles
{
    private const int Rings = 4;

    /// <summary>One more ring for those who have everything else.</summary>
    private const int ExpansionRings = 1;

    private static readonly MasterUpgradeType[][] _sides =
    [
        [AllWeaponDmg, CriDmg, BattleStat],
        [Gold, DStone, Tachyon],
        [Power, PrestigeBonus, SciencePoint],
        [BlessingEnergy, RevelationLight, MiracleCrystal],
    ];

    /// <summary>Revealed once, not level by level.</summary>
    private static readonly (MasterUpgradeType Type, double Value)[] _corners = [(BlessingAccelLevel, 1), (DoubleShotChance, 2), (MiracleChance, 1),
        (MiracleCrystalConversionCapacity, 2)];

    public static void Add(MasterTables tables)
    {
        tables.OracleSetting = new()
        {
            UnlockPenalty = 10, MagicClockTimeYear = 1, MagicClockGoldTimeYear = 10, RuneBonus = [0, 1, 2, 4], Accel = [1, 2, 4, 7, 12, 20],
            MiracleCrystalConversion = 1, MiracleCrystalCreationTime = 10, MiracleChance = 5, MiracleValue = 10,
            RevelationMiracleCrystalCost = 50, RevelationMiracleCrystalCostUp = 3, RevelationMiracleCrystalCostUpCircle = 12,
            RevelationCost = 500, RevelationCostUp = 3, RevelationCostUpCircle = 20,
            MaxDestinyRank = 300, DestinyRankExp = 1.5e29, DestinyRankExpUp = 1.068,
        };
        foreach (var node in RingTree.Grow(Rings + ExpansionRings)) tables.Revelation.Add(Revelation(node));

        void Destiny(MasterUpgradeType type, double pow, int cost) =>
            tables.Destiny.Add(new() { Id = tables.Destiny.IdOf(type, 1), Type = type, ValueType = Percent, Pow = pow, Cost = cost });
        Destiny(AllWeaponDmg, 0.5, 10);
        Destiny(Gold, 0.5, 10);
        Destiny(Power, 0.45, 15);
        Destiny(SciencePoint, 0.35, 20);
        Destiny(PrestigeBonus, 0.35, 20);
        Destiny(DStone, 0.25, 30);
    }

    private static RevelationRow Revelation(RingNode node)
    {
        var row = new RevelationRow
        {
            Id = node.Ring == 0 ? 22001 : 22000 + 100 * node.Ring + node.Number, X = node.X, Y = node.Y, Circle = node.Ring, Number = node.Number,
            IsMiracleCrystalCost = node.IsAxis && node.Ring <= Rings, CostMultiplier = node.IsCorner ? 20 : 1,
        };
        if (node.Ring == 0) return row;

        if (node.IsCorner)
        {
            (row.Level, row.Type, row.ValueType, row.Value) = (-1, _corners[node.Side].Type, MasterUpgradeValueType.Add, _corners[node.Side].Value);
        }
        else
        {
            var type = _sides[node.Side][node.Number % 3];
            (row.Level, row.Type, row.ValueType, row.Value) = (node.IsAxis ? 10 : 5, type, Percent, Strength.Percent(type, 10 * node.Ring));
        }
        return row;
    }
}
