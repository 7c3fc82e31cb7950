using MasterData;
using static MasterData.MasterUpgradeType;
using static MasterData.MasterUpgradeValueType;

namespace Balance;

/// <summary>The dimension: the wheel that spins its stones, the warp that costs them, and the techs that each warp pays for.</summary>
public static class Dimensions
{
    private const int Rings = 4;

    /// <summary>One more ring, whose nodes count in the dive only.</summary>
    private const int ExpansionRings = 1;

    private static readonly MasterUpgradeType[][] _sides =
    [
        [AllWeaponDmg, CriDmg, SuperCriDmg],
        [Gold, MiningSpeed, DStone],
        [Power, PrestigeBonus, SciencePoint],
        [BattleStat, LagrangeDrop, Tachyon],
    ];

    private static readonly (MasterUpgradeType Type, double Value)[] _corners = [(SuperCriChance, 1), (KeepField, 5), (KeepResearch, 1), (KeepRank, 1)];

    private static readonly MasterUpgradeType[] _diveStats = [Gold, AllWeaponDmg, Power, PrestigeBonus, SciencePoint, DStone];

    public static void Add(MasterTables tables)
    {
        tables.WheelOfLifeSetting = new()
        {
            SoulPercent = 0.1, DStoneDivider = Curve.Round(tables.SoulAt(Tutorials.Rank(ContentsType.Dimension) - 1), 1), DStonePowBase = 10,
            DStonePowValue = 0.92, DStoneResultDivider = 500,
            AccelMax = 5, AccelBonus = [0, 50, 120, 220, 350, 520], AccelTimeSpeed = [1, 2, 4, 7, 11, 16], MagicClockTimeHour = 4, MagicClockGoldTimeHour = 24,
        };
        tables.DimensionWarpSetting = new() { MaxRank = 120, DStoneCost = 10, DStoneCostMultiply = 20 };
        tables.DimensionTechSetting = new() { ResetCost = 200, ResetCostByTech = 10, ExpansionTechCount = 70 };
        foreach (var node in RingTree.Grow(Rings + ExpansionRings)) tables.DimensionTech.Add(node.Ring > Rings ? Expansion(tables, node) : Tech(tables, node));

        for (var level = 1; level <= tables.DimensionTech.Count(row => row.IsExpansion) / 2; level++)
        {
            var type = _diveStats[level % _diveStats.Length];
            tables.DimensionMilestone.Add(new() { Level = level, Type = type, ValueType = Percent, Value = Strength.Percent(type, 25 + 5 * level) });
        }
    }

    private static DimensionTechRow Node(RingNode node, MasterStandardGradeType grade) => new()
    {
        Id = node.Ring == 0 ? 16001 : 16000 + 100 * node.Ring + node.Number, X = node.X, Y = node.Y, Circle = node.Ring, Number = node.Number,
        Left = node.Left, Right = node.Right, Up = node.Up, Down = node.Down, Grade = grade,
    };

    private static DimensionTechRow Tech(MasterTables tables, RingNode node)
    {
        if (node.Ring == 0) return Node(node, MasterStandardGradeType.Common);

        var row = Node(node, node.IsCorner ? MasterStandardGradeType.Legendary : node.IsAxis || node.Number % 3 == 0 ? MasterStandardGradeType.Rare : MasterStandardGradeType.Common);
        var size = 20 + 15 * node.Ring;
        if (node.IsCorner) Raise(_corners[node.Side].Type, MasterUpgradeValueType.Add, _corners[node.Side].Value);
        else if (row.Grade == MasterStandardGradeType.Rare && Target(tables, tables.DimensionTech.Count) is var (kind, target))
        {
            Raise(kind, Multiply, 1 + node.Ring, target);
        }
        else
        {
            var type = _sides[node.Side][node.Number % 3];
            Raise(type, Percent, Strength.Percent(type, size));
        }
        return row;

        void Raise(MasterUpgradeType type, MasterUpgradeValueType valueType, double value, int target = 0) =>
            (row.TypeList, row.TargetList, row.ValueTypeList, row.ValueList) = ([type], [target], [valueType], [value]);
    }

    /// <summary>What a node strengthens: a research, a level of the altar, a beast or a cube in turn, spread over their lists.</summary>
    private static (MasterUpgradeType, int)? Target(MasterTables tables, int node)
    {
        var (type, ids) = (node / 3 % 4) switch
        {
            0 => (EnhanceResearch, tables.Upgrade.Where(row => row.Tier > 0 && !row.IsTierBasic && !Strength.HasBound(row.TypeList)).Select(row => row.Id).ToList()),
            1 => (EnhanceSoulAltar, tables.SoulAltar.Select(row => row.Level).ToList()),
            2 => (EnhanceDivineBeast, tables.DivineBeast.Select(row => row.Id).ToList()),
            _ => (EnhanceEternityCube, tables.EternityCube.Select(row => row.Id).ToList()),
        };
        return ids.Count == 0 ? null : (type, ids[node * 7 % ids.Count]);
    }

    private static DimensionTechRow Expansion(MasterTables tables, RingNode node)
    {
        var type = _diveStats[node.Number % _diveStats.Length];
        var row = Node(node, node.IsCorner ? MasterStandardGradeType.Legendary : MasterStandardGradeType.Epic);
        (row.IsExpansion, row.Name, row.Sort) = (true, $"EX-{node.Number}", node.Number);
        (row.TypeList, row.TargetList, row.ValueTypeList, row.ValueList) = ([type], [0], [Percent], [Strength.Percent(type, node.IsCorner ? 500 : 100)]);
        return row;
    }
}
