using MasterData;

namespace Content.Tables.Rules;

/// <summary>One stat that one row raises, with its value at the first level and at the highest.</summary>
public readonly record struct BonusLine(MasterUpgradeType Type, MasterUpgradeValueType ValueType, double Value, double Highest, Action<string> Fault);

/// <summary>Every bonus of every table, in one form.</summary>
public static class BonusLines
{
    private readonly record struct Stat(MasterUpgradeType Type, MasterUpgradeValueType ValueType, double Value, double? Highest = null);

    public static IEnumerable<BonusLine> Of(Checker check, MasterTables t)
    {
        IEnumerable<BonusLine> Rows<T>(List<T> rows, Func<T, IEnumerable<Stat>> stats) where T : IRow =>
            rows.SelectMany((row, i) => stats(row).Where(stat => stat.Type != MasterUpgradeType.None).Select(stat => new BonusLine(stat.Type, stat.ValueType, stat.Value, stat.Highest ?? stat.Value, text => check.Fault(rows, i, text))));

        return
        [
            .. Rows(t.Upgrade, row => List(row.TypeList, row.ValueType, i => AtLevel(row, i, 1), i => AtLevel(row, i, row.MaxLevel))),
            .. Rows(t.Card, row => List(row.TypeList, row.ValueType, i => At(row.ValueList, i), i => At(row.ValueList, i) + At(row.ValueUpAddList, i))),
            .. Rows(t.DivineBeast, row => List(row.TypeList, row.ValueType, i => At(row.ValueList, i) + At(row.ValueUpList, i), i => At(row.ValueList, i) + At(row.ValueUpList, i) * t.DivineBeastLevel.Count)),
            .. Rows(t.DivineBeast, row => [new(row.Ex3Type, row.Ex3ValueType, row.Ex3Value), new(row.Ex5Type, row.Ex5ValueType, row.Ex5Value)]),
            .. Rows(t.SoulAltar, row => List(row.TypeList, row.ValueType, i => At(row.ValueList, i))),
            .. Rows(t.Innovation, row => List(row.TypeList, row.ValueType, _ => t.InnovationSetting?.ValueUp ?? 1)),
            .. Rows(t.GoldenCubePower, row => [new(row.UpgradeType, row.ValueType, row.Pow * row.Multiplier)]),
            .. Rows(t.Artifact, row => [new(row.Type, row.ValueType, row.ValueCommon), new(row.LegendType, row.LegendValueType, row.LegendValue), new(row.MysticType, row.MysticValueType, row.MysticValue)]),
            .. Rows(t.DimensionalGear, row => List(row.Type, row.ValueType, i => At(row.ValueRare, i))),
            .. Rows(t.DimensionalGear, row => [new(row.LegendType, row.LegendValueType, row.LegendValue), new(row.MysticType, row.MysticValueType, row.MysticValue)]),
            .. Rows(t.TruthTree, row => List(row.TypeList, row.ValueTypeList, i => At(row.ValueList, i))),
            .. Rows(t.TruthUpgrade, row => List(row.TypeList, row.ValueTypeList, i => At(row.Value, i) + At(row.ValueUp, i), i => At(row.Value, i) + At(row.ValueUp, i) * row.MaxLevel)),
            .. Rows(t.Meditation, row => [new(row.Type, row.ValueType, row.ValueCommon)]),
            .. Rows(t.TruthPath, row => [new(row.Type, row.ValueType, row.ValueCommon)]),
            .. Rows(t.EternityCube, row => List(row.TypeList, row.ValueTypeList, i => At(row.ValueList, i))),
            .. Rows(t.Exploration, row => [new(row.Type, row.ValueType, row.Value)]),
            .. Rows(t.DimensionTech, row => List(row.TypeList, row.ValueTypeList, i => At(row.ValueList, i)).Where((_, i) => i >= row.TargetList.Count || row.TargetList[i] == 0)),
            .. Rows(t.DimensionMilestone, row => [new(row.Type, row.ValueType, row.Value)]),
            .. Rows(t.DimensionDiveObjective, row => List(row.SpecialBonusType, row.SpecialBonusValueType, i => At(row.SpecialBonusValue, i))),
            .. Rows(t.DimensionDiveObjective, row =>
            [
                new(row.DiveRankType, row.DiveRankValueType, row.DiveRankValue), new(row.DmgLevelType, row.DmgLevelValueType, row.DmgLevelValue),
                new(row.GoldLevelType, row.GoldLevelValueType, row.GoldLevelValue), new(row.PowerLevelType, row.PowerLevelValueType, row.PowerLevelValue),
                new(row.SoulLevelType, row.SoulLevelValueType, row.SoulLevelValue),
                new(row.SciencePointLevelType, row.SciencePointLevelValueType, row.SciencePointLevelValue),
                new(row.DStoneLevelType, row.DStoneLevelValueType, row.DStoneLevelValue),
            ]),
            .. Rows(t.DimensionDiveSpecialMission, row => List(row.BonusTypes, row.BonusValueTypes, i => At(row.BonusValues, i))),
            .. Rows(t.Destiny, row => [new(row.Type, row.ValueType, row.Pow)]),
            .. Rows(t.Revelation, row => [new(row.Type, row.ValueType, row.Value, row.Value * Math.Max(row.Level, 1))]),
            .. Rows(t.QuantumUpgrade, row => List(row.TypeList, row.ValueTypeList, i => At(row.ValueUp, i))),
            .. Rows(t.NetworkHub, row => [new(row.Type, row.ValueType, row.Value + row.ValueUp, row.Value + row.ValueUp * row.MaxLevel)]),
            .. Rows(t.ModeScience, row => List(row.TypeList, row.ValueTypeList, i => At(row.ValueUp, i))),
            .. Rows(t.ModeDimension, row => List(row.TypeList, row.ValueTypeList, i => At(row.ValueUp, i))),
            .. Rows(t.SpecialBuff, row => [new(row.Type, row.ValueType, row.Value)]),
            .. Rows(t.BuffEvent, row => [new(row.UpgradeType, row.ValueType, row.Value)]),
            .. Rows(t.MembershipStat, row => [new(row.UpgradeType, row.ValueType, row.Value)]),
            .. Rows(t.ItemStat.FindAll(row => row.Type is not (MasterUpgradeType.FastMining or MasterUpgradeType.FastSciencePoint or MasterUpgradeType.FastEther)), row => [new(row.Type, row.ValueType, row.Value)]),
        ];
    }

    private static IEnumerable<Stat> List(List<MasterUpgradeType> types, MasterUpgradeValueType valueType, Func<int, double> value, Func<int, double>? highest = null) =>
        types.Select((type, i) => new Stat(type, valueType, value(i), highest?.Invoke(i)));

    private static IEnumerable<Stat> List(List<MasterUpgradeType> types, List<MasterUpgradeValueType> valueTypes, Func<int, double> value, Func<int, double>? highest = null) =>
        types.Select((type, i) => new Stat(type, i < valueTypes.Count ? valueTypes[i] : MasterUpgradeValueType.None, value(i), highest?.Invoke(i)));

    private static double At(List<double> values, int i) => i < values.Count ? values[i] : 0;

    private static double AtLevel(UpgradeRow row, int i, int level) => row.ValueUpType switch
    {
        MasterUpgradeValueType.Multiply => At(row.ValueList, i) * Math.Pow(At(row.ValueUpList, i), level),
        MasterUpgradeValueType.Divide => At(row.ValueList, i) / Math.Pow(At(row.ValueUpList, i), level),
        _ => At(row.ValueList, i) + At(row.ValueUpList, i) * level,
    };
}
