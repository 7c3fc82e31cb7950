using static MasterData.MasterElementType;
using static MasterData.MasterUpgradeValueType;

namespace HollowLantern.Tests.Balance;

public class LevelTests
{
    [Theory]
    [InlineData(Multiply, 0, 100, 3)]
    [InlineData(Multiply, 3, 800, 24)]
    [InlineData(Divide, 1, 50, 1.5)]
    [InlineData(Add, 3, 106, 9)]
    [InlineData(Percent, 3, 106, 9)] // grows like Add
    [InlineData(MasterUpgradeValueType.None, 3, 106, 9)]
    public void Upgrades_grow_as_their_row_says(MasterUpgradeValueType growth, int level, double cost, double value)
    {
        var row = Row.Of(new UpgradeRow { Cost = 100, CostUp = 2, CostUpType = growth, ValueList = [0, 3], ValueUpList = [0, 2], ValueUpType = growth });
        Assert.Equal(cost, row.GetCost(level));
        Assert.Equal(cost, row.GetCostInt(level));
        Assert.Equal(value, row.GetValue(1, level));
    }

    [Theory]
    [InlineData(2, 2)]
    [InlineData(3, 4)]
    [InlineData(1500, 1500)]
    public void Whole_prices_round_halves_to_the_even_one(double first, int second) =>
        Assert.Equal(second, Row.Of(new UpgradeRow { Cost = first, CostUp = 0.5 }).GetCostInt(1));

    [Theory]
    [InlineData(Multiply, 2, 3, 6, 100 * (8 + 16 + 32 + 64))]
    [InlineData(Divide, 2, 0, 2, 175)]
    [InlineData(Add, 2, 3, 6, 4 * 100 + 2 * (3 + 4 + 5 + 6))]
    [InlineData(Multiply, 1, 3, 6, 400)] // a flat price is still a price
    [InlineData(Multiply, 2, 5, 4, 0)]
    [InlineData(Add, 2, 5, 4, 0)]
    [InlineData(Multiply, 2, 5, 5, 3200)]
    [InlineData(Add, 2, 5, 5, 110)]
    public void Many_levels_cost_their_sum(MasterUpgradeValueType growth, double costUp, int from, int to, double sum) =>
        Assert.Equal(sum, Row.Of(new UpgradeRow { Cost = 100, CostUp = costUp, CostUpType = growth }).GetCumulativeCost(from, to));

    [Theory]
    [InlineData(1, 10)]
    [InlineData(10, 5120)]
    [InlineData(11, 10240 * 3)]
    [InlineData(21, 10485760 * 9.0)]
    public void Enhancing_makes_a_step_every_ten_levels(int level, double cost) =>
        Assert.Equal(cost, Row.Of(new WeaponRow { EnhanceCost = 10, EnhanceCostUp = 2 }).GetEnhanceCost(level).ToDouble());

    [Fact]
    public void Soul_prices_have_a_start_and_a_growth_each()
    {
        var row = Row.Of(new WeaponRow
        {
            SoulDmgUpgradeCost = 1, SoulCostUpgradeCost = 2, SoulUpgradeCostUp = 2, SoulDmgEnhanceCost = 3, SoulCostEnhanceCost = 4, SoulEnhanceCostUp = 3,
        });
        Assert.Equal<LargeNumber>([4, 8, 27, 36], [row.GetSoulDmgUpgradeCost(2), row.GetSoulCostUpgradeCost(2), row.GetSoulDmgEnhanceCost(2), row.GetSoulCostEnhanceCost(2)]);
        Assert.Equal<LargeNumber>([6, 12, 36, 48], [row.GetCumulativeSoulDmgUpgradeCost(1, 2), row.GetCumulativeSoulCostUpgradeCost(1, 2),
            row.GetCumulativeSoulDmgEnhanceCost(1, 2), row.GetCumulativeSoulCostEnhanceCost(1, 2)]);
    }

    [Fact]
    public void Bent_prices_get_steeper()
    {
        // 3 × (2^2)^(1.5^2)
        Assert.Equal(3 * Math.Pow(4, 2.25), Row.Of(new DevilOrderRow { Cost = 3, CostUp = 2, CostUpPow = 1.5 }).GetDevilOrderUpgradeCost(2).ToDouble(), 1e-12);
        Assert.Equal(3, Row.Of(new WarAILearningRow { Cost = 3, CostUp = 2, CostUpPow = 1.5 }).GetWarAITargetUpgradeCost(0));
    }

    [Fact]
    public void Prices_go_on_beyond_the_doubles()
    {
        Assert.Equal(new LargeNumber(1, 2000), Row.Of(new WeaponRow { EnhanceCost = 1, EnhanceCostUp = 1000 }).GetEnhanceCost(2001) / new LargeNumber(3).Pow(200));
        Assert.Equal(LargeNumber.MaxValue, Row.Of(new DevilOrderRow { Cost = 3, CostUp = 2, CostUpPow = 1.5 }).GetDevilOrderUpgradeCost(9999));
        Assert.Equal(double.MaxValue, Row.Of(new CardRow { ValueList = [1], ValueUpMulList = [2], ValueUpAddList = [0] }).GetValue(0, 9999));
        Assert.Equal(new LargeNumber(1, 2000), Row.Of(new ExplorationRow { Search = 1, SearchDimensionUp = 1000 }).GetSearch(0, 2000));
    }

    [Fact]
    public void Cards_and_beasts_count_their_first_level_differently()
    {
        var card = Row.Of(new CardRow { ValueList = [5], ValueUpMulList = [2], ValueUpAddList = [3] });
        Assert.Equal([0, 5, 13, 26], Enumerable.Range(0, 4).Select(level => card.GetValue(0, level)));
        var beast = Row.Of(new DivineBeastRow { ValueList = [5], ValueUpList = [3] });
        Assert.Equal([0, 8, 11], Enumerable.Range(0, 3).Select(level => beast.GetValue(0, level)));
        var truth = Row.Of(new TruthUpgradeRow { Value = [5], ValueUp = [3] });
        Assert.Equal([5, 8, 11], Enumerable.Range(0, 3).Select(level => truth.GetValue(0, level)));
        var buff = Row.Of(new SpecialBuffRow { Value = 5, ValueUp = 3 });
        Assert.Equal([5, 5, 8], Enumerable.Range(0, 3).Select(level => buff.GetValue(level)));
    }

    [Fact]
    public void Meditation_and_the_truth_path_raise_what_they_give()
    {
        var meditation = Row.Of(new MeditationRow { UnlockCost = 7, UpgradeCost = 10, UpgradeCostup = 2, LevelBonusUp = 5, LevelBonusUpUp = 3, ValueCommon = 1, ValueLegend = 4 });
        Assert.Equal([7, 12, 14], Enumerable.Range(0, 3).Select(level => meditation.GetCost(level)));
        Assert.Equal([0, 0, 5, 13, 24], Enumerable.Range(0, 5).Select(level => meditation.GetLevelBonus(level)));
        Assert.Equal((0, 4, 1.5), (meditation.GetValue(MasterStandardGradeType.Superior, 50), meditation.GetValue(MasterStandardGradeType.Mystic, 0),
            meditation.GetValue(MasterStandardGradeType.Common, 50)));

        var path = Row.Of(new TruthPathRow { UpgradeCost = 10, UpgradeCostup = 2, LevelBonusUp = 5, LevelBonusUpUp = 3 });
        Assert.Equal([10, 12], Enumerable.Range(0, 2).Select(level => path.GetCost(level)));
        Assert.Equal([0, 5, 13, 24], Enumerable.Range(0, 4).Select(level => path.GetLevelBonus(level)));
    }

    [Fact]
    public void Exploration_gets_longer_and_faster()
    {
        var row = Row.Of(new ExplorationRow
        {
            Search = 100, SearchUp = 10, SearchDimensionUp = 3, SpeedUpgradeMapValue = 10, SpeedUpgradeMapValueUp = 5, CompressUpgradeValue = 4,
            CivilTarget = 10, CivilTargetUp = 3, CivilRuinShardCost = 1, CivilRuinShardCostUp = 10, CivilRuinShardCostUpLevel = 100,
            CivilScienceCost = 5, CivilScienceCostUp = 2, CivilScienceCostUpLevel = 3,
        });
        Assert.Equal(120 * 9, row.GetSearch(2, 2));
        Assert.Equal<LargeNumber>([1, 1.1, 1.25], Enumerable.Range(0, 3).Select(level => row.GetSpeedMapUpgradeValue(level)));
        Assert.Equal<LargeNumber>([1, 0.25, 0.0625], Enumerable.Range(0, 3).Select(level => row.GetCompressUpgradeValue(level)));
        Assert.Equal((90, long.MaxValue), (row.GetCivilChargeTarget(2), row.GetCivilChargeTarget(200)));
        Assert.Equal<LargeNumber>([321, 5 * 4 * 27, 0],
            [row.GetCivilChargeUpgradeCost(RuinShard, 2, 3), row.GetCivilChargeUpgradeCost(SciencePoint, 2, 3), row.GetCivilChargeUpgradeCost(Gold, 2, 3)]);
    }

    [Theory]
    [InlineData(0, false, 2 * 9 * 5)]
    [InlineData(1, false, 2 * 9 * 5)]
    [InlineData(3, false, 2 * 9 * 49 * 5)]
    [InlineData(3, true, 11 * 169 * 289 * 5)]
    public void Revelations_further_out_are_dearer(int ring, bool isMiracle, double cost) =>
        Assert.Equal(cost, Row.Of(new RevelationRow { Circle = ring, IsMiracleCrystalCost = isMiracle, CostMultiplier = 5 }).GetCost(2));
}
