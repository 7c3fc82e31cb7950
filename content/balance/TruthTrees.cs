using MasterData;
using static MasterData.MasterUpgradeType;
using static MasterData.MasterUpgradeValueType;

namespace Balance;

/// <summary>The tree of truth. Each of its four sides raises stats of one kind, its corners what is rare everywhere.</summary>
public static class TruthTrees
{
    private const int Rings = 8;

    /// <summary>Above the centre: the shots. Then clockwise: riches, spirit, the hunt.</summary>
    private static readonly MasterUpgradeType[][] _sides =
    [
        [AllWeaponDmg, CriDmg, DefaultWeaponDmg, SuperCriDmg],
        [Gold, MiningSpeed, ChallengeLicenceGold, GoldBrickChance],
        [Power, PrestigeBonus, SciencePoint, Ether],
        [BattleHp, BattleAtk, MapDrop, RuneChance],
    ];

    private static readonly MasterUpgradeType[] _corners = [CriChance, KeepField, MeditationSkillLevel, DoubleShotChance];

    public static void Add(MasterTables tables)
    {
        tables.TruthTreeSetting = new() { ResetPrice = 100, ResetPriceUp = 20 };
        foreach (var node in RingTree.Grow(Rings))
        {
            var row = new TruthTreeRow
            {
                Id = node.Ring == 0 ? 14001 : 14000 + 100 * node.Ring + node.Number, X = node.X, Y = node.Y, Circle = node.Ring, Number = node.Number,
                Left = node.Left, Right = node.Right, Up = node.Up, Down = node.Down, Grade = Grade(node),
            };
            tables.TruthTree.Add(row);
            if (node.Ring == 0) continue;

            var types = _sides[node.Side];
            var size = 8 + 4 * node.Ring;
            if (node.IsCorner) Raise(_corners[node.Side], MasterUpgradeValueType.Add, 1);
            else if (node.IsAxis) Raise(types[0], Percent, Strength.Percent(types[0], 3 * size));
            else
            {
                var type = types[(node.Number + node.Ring) % types.Length];
                // Ether is what the garden and the lamp of tachyons live on from the first weeks on.
                if (type == Ether && node.Ring <= 5) size *= 3;
                Raise(type, Percent, Strength.Percent(type, row.Grade == MasterStandardGradeType.Rare ? 1.5 * size : size));
            }

            void Raise(MasterUpgradeType type, MasterUpgradeValueType valueType, double value) =>
                (row.TypeList, row.ValueTypeList, row.ValueList) = ([type], [valueType], [Math.Round(value, 1)]);
        }
        AddVirtues(tables);
    }

    private static MasterStandardGradeType Grade(RingNode node) => node switch
    {
        { IsCorner: true } => MasterStandardGradeType.Legendary,
        { IsAxis: true } => MasterStandardGradeType.Epic,
        { Number: var number } when number % 4 == 0 => MasterStandardGradeType.Rare,
        _ => MasterStandardGradeType.Common,
    };

    /// <summary>Virtues, learned from truth stones.</summary>
    private static void AddVirtues(MasterTables tables)
    {
        void Virtue(string name, MasterUpgradeType type, MasterUpgradeValueType valueType, double start, double up, int levels, long cost,
            double costUp) => tables.TruthUpgrade.Add(new()
        {
            Id = tables.TruthUpgrade.IdOf("virtue_" + name, 23001), Name = "virtue_" + name, Word = "word_" + name, Sort = tables.TruthUpgrade.Count + 1,
            UnlockRank = Tutorials.Rank(ContentsType.TruthGardenExpansionReady) + tables.TruthUpgrade.Count, TypeList = [type], ValueTypeList = [valueType],
            MaxLevel = levels, Value = [start], ValueUp = [up], Cost = cost, CostUp = costUp,
        });

        Virtue("courage", AllWeaponDmg, Percent, 0, 20, 100, 5, 2);
        Virtue("diligence", Gold, Percent, 0, 20, 100, 5, 2);
        Virtue("clarity", TruthPathCellLevel, MasterUpgradeValueType.Add, 1, 1, 20, 20, 20);
        Virtue("insight", MeditationSkillLevel, MasterUpgradeValueType.Add, 0, 1, 20, 25, 25);
        Virtue("patience", MeditationTime, Divide, 1, 0.05, 20, 30, 20);
        Virtue("kindness", Ether, Percent, 0, 1, 50, 20, 10);
        Virtue("curiosity", SciencePoint, Percent, 0, 15, 100, 10, 4);
        Virtue("valour", BattleStat, Percent, 0, 15, 100, 10, 4);
        Virtue("hope", PrestigeBonus, Percent, 0, 15, 100, 15, 5);
        Virtue("memory", KeepRank, MasterUpgradeValueType.Add, 0, 1, 5, 200, 200);
        Virtue("wonder", MeditationMysticGrade, MasterUpgradeValueType.Add, 0, 2, 50, 300, 60);
        Virtue("awe", TruthPathMysticGrade, MasterUpgradeValueType.Add, 0, 2, 50, 300, 60);
    }
}
