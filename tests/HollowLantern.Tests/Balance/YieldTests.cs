using static MasterData.MasterElementType;
using static MasterData.MasterStandardGradeType;
using Grade = MasterData.MasterExtendedGradeType;
using Stat = MasterData.MasterUpgradeType;

namespace HollowLantern.Tests.Balance;

/// <summary>What formulas give that are no prices, or prices of one level.</summary>
public class YieldTests
{
    private delegate void ByNumber<T>(int number, out T result);

    private static T[] Run<T>(ByNumber<T> formula, params int[] numbers) => Array.ConvertAll(numbers, number =>
    {
        formula(number, out var result);
        return result;
    });

    [Fact]
    public void The_mine_yields_what_a_field_holds()
    {
        Expression.MiningGold(50, Bonuses.Of((Stat.Gold, 2), (Stat.MiningSpeed, 3)), out var gold);
        Expression.MiningPower(1000, Bonuses.Of((Stat.Power, 2)), out var power);
        Expression.MiningRune(50, Bonuses.Of((Stat.Rune, 2), (Stat.RuneChance, 1.5)), out var rune);
        Assert.Equal((300, 20, 9), (gold, power, rune));
        Assert.Equal((ResultCode.Success, 0.15), (Expression.RuneChance(50, Bonuses.Of((Stat.RuneChance, 1.5)), out var chance), Math.Round(chance, 12)));

        Expression.MiningGold(51, null, out gold);
        Expression.MiningRune(51, null, out rune);
        Assert.Equal((0, 0, ResultCode.NotFoundField), (gold, rune, Expression.RuneChance(51, null, out _)));
    }

    [Fact]
    public void Boosters_and_the_wall_rise_in_steps()
    {
        Assert.Equal([100, 120], Run<int>(Expression.BoosterValue, 1, 3));
        Assert.Equal([5, 9], Run<int>(Expression.BoosterUpgradeCost, 1, 3));
        Assert.Equal<LargeNumber>([1, 1.05, 1.05], Run<LargeNumber>(Expression.ChallengeWallBonus, 99, 100, 199));
    }

    [Theory]
    [InlineData(Gold, 2, 12)]
    [InlineData(SciencePoint, 2, 20)]
    [InlineData(Ether, 2, 0)]
    public void The_dive_makes_points_for_several_resources(MasterElementType type, int level, double cost)
    {
        Expression.ModeContentSciencePointProductionUpgradeCost(type, level, null, out var result);
        Assert.Equal(cost, result);
    }

    [Theory]
    [InlineData(998, 2)]
    [InlineData(999, 1)]
    [InlineData(1000, 0)]
    public void That_production_has_a_last_level(int level, int levels)
    {
        Expression.ModeContentSciencePointProductionUpgradeCost(Gold, level, null, LargeNumber.MaxValue, 0, out var cost, out var count);
        Assert.Equal((levels, levels > 0), (count, cost > 1e300));
    }

    [Fact]
    public void Lab_ranks_ask_for_more_and_more()
    {
        LargeNumber Target(MasterElementType type, int rank)
        {
            Expression.DevilOrderRankExpTarget(type, rank, out var result);
            return result;
        }

        // 10 × (3^2)^(2^2)
        Assert.Equal<LargeNumber>([10, 65610, 20, 0], [Target(Soul, 1), Target(Soul, 3).ToLong(), Target(SciencePoint, 3), Target(Gold, 3)]);
        Assert.Equal([10, new(100, 33), new(100, 333)], Run<LargeNumber>(Expression.ScienceRankExpTarget, 1, 2, 11)); // on beyond the doubles
        Assert.Equal([60, 60, 15], Run<double>(Expression.SciencePointProductionDuration, 0, 1, 4));
    }

    [Fact]
    public void Labs_give_factors()
    {
        Assert.Equal<LargeNumber>([1, 1.2, 1.24], [Expression.InnovationWeaponUpgradeBonus(0, 5), Expression.InnovationWeaponUpgradeBonus(2, 0), Expression.InnovationWeaponUpgradeBonus(2, 1)]);
        Assert.Equal<LargeNumber>([1, 8, 72], [Expression.DevilOrderRankBonus(-3), Expression.DevilOrderRankBonus(3), Expression.DevilOrderRankUpgradeBonus(3, 2)]);
        Assert.Equal<LargeNumber>([1.0 / 32, 1.0 / 50], [Expression.DevilOrderBrickUpgradeBonus(1, 2), Expression.DevilOrderDivineBeastUpgradeBonus(1, 2)]);
        Assert.Equal<LargeNumber>([0, 90, 0], [Expression.GoldenCubeGoldenPowerBonus(1, 1, 0), Expression.GoldenCubeGoldenPowerBonus(1, 1, 2), Expression.GoldenCubeGoldenPowerBonus(99, 1, 2)]);
        Assert.Equal((ResultCode.Success, 77.7), (Expression.GoldenCubeGoldenPowerUnlockCost(1, null, 0, out var cost), cost));

        // No rank is so high that a factor wipes its stat.
        Assert.True(Expression.DevilOrderRankBonus(5000) > double.MaxValue && Expression.DevilOrderBrickUpgradeBonus(5000, 5000) > LargeNumber.Zero);
    }

    [Theory]
    [InlineData(Superior, 150, 0)]
    [InlineData(Common, 150, 2)] // 1 + 0 + 1^50
    [InlineData(Rare, 1, 10)]
    [InlineData(Rare, 100, 109)]
    [InlineData(Rare, 150, 109 + 100 + 1.64463182184388)]
    [InlineData(Rare, 99999, 1e27)] // decimals end
    public void Meditation_weighs_grades(MasterStandardGradeType grade, int ether, double weight) =>
        Assert.Equal(weight, (double)Expression.MeditationGradeWeight(grade, ether), weight * 1e-14);

    [Fact]
    public void The_truth_garden_grows()
    {
        Assert.Equal([1m, 40m, 0m, 0m], [Expression.TruthPathGradeWeight(Common, 3), Expression.TruthPathGradeWeight(Rare, 3), Expression.TruthPathGradeWeight(Epic, 3), Expression.TruthPathGradeWeight(Heroic, 3)]);
        Assert.Equal<LargeNumber>([0, 7, 28], [Expression.EnlightenTrainingSpeed(0), Expression.EnlightenTrainingSpeed(1), Expression.EnlightenTrainingSpeed(3)]);
        Assert.Equal((7, 11), (Expression.EtherCreationAmount(7, null), Expression.EtherCreationAmount(7, Bonuses.Of((Stat.Ether, 1.5)))));
    }

    [Theory]
    [InlineData(0, 0, 6, 3, 2)] // 1 and 2, not 0 and 2
    [InlineData(0, 0, 0, 1, 1)]
    [InlineData(1, 5, 0, 6, 2)]
    [InlineData(3, 0, 99, 0, 0)]
    public void Truth_upgrades_cost_a_stone_at_least(int level, int count, long stones, long cost, int levels)
    {
        Assert.Equal(ResultCode.Success, Expression.TruthUpgradeCost(23001, level, null, stones, count, out var result, out var resultCount));
        Assert.Equal((cost, levels), (result, resultCount));
    }

    [Fact]
    public void Beasts_fight_by_their_level()
    {
        Assert.Equal((ResultCode.Success, 4000), (Expression.DivineBeastBattleHp(9010, 2, Bonuses.Of((Stat.BattleHp, 2)), out var stat), stat));
        Assert.Equal((ResultCode.Success, 30), (Expression.DivineBeastBattleAtk(9010, 2, null, out stat), stat));
        Assert.Equal((ResultCode.DataError, 1000), (Expression.DivineBeastBattleHp(9010, 3, null, out stat), stat));
        Assert.Equal((ResultCode.NotFoundDivineBeast, 0), (Expression.DivineBeastBattleHp(9999, 2, null, out stat), stat));
    }

    [Fact]
    public void Tachyons_have_tiers()
    {
        Assert.Equal([0, 9, 10, 14, 20, 32, 35, 35], Array.ConvertAll([0, 9, 10, 12, 15, 19, 20, 99], level => Expression.TachyonProductionUpgradeBonus(level, out var bonus) == 0 ? bonus : -1));
        Assert.Equal([100, 109, 200, 208, 300], Array.ConvertAll([0, 9, 10, 14, 15], level => Expression.TachyonProductionUpgradeCost(level, out var cost) == 0 ? cost : -1));
        Assert.Equal((ResultCode.InvalidArgument, 0), (Expression.TachyonProductionUpgradeCost(20, out var none), none));
        Assert.Equal((ResultCode.Success, 10), (Expression.TachyonProduction(10, 3, Bonuses.Of((Stat.Tachyon, 2)), out var tachyons), tachyons));
    }

    [Fact]
    public void Exploration_adds_up()
    {
        Expression.ExplorationBonus(new() { Id = new ExplorationAreaId(1, 2), CompletedZoneCount = 4 }, out var percent);
        Assert.Equal(10, percent);
        Expression.ExplorationSimulationUpgradeBonus(3, new() { SimulationUpgradeLevel = 2 }, out percent);
        Assert.Equal(80, percent);
        Assert.Equal((ResultCode.Success, 9), (Expression.ExplorationCivilLevelBonus(new() { AreaId = 1, CivilLevel = 2 }, out percent), percent));
        Assert.Equal((ResultCode.NotFoundExploration, 1), (Expression.ExplorationCivilLevelBonus(new() { AreaId = 2, CivilLevel = 2 }, out percent), percent));
    }

    [Fact]
    public void The_wheel_of_life_turns_power_to_soul_and_soul_to_stones()
    {
        LargeNumber Stones(double soul, bool isModeContent = false)
        {
            Expression.WheelOfLifeDStone(isModeContent, soul, null, out var result);
            return Math.Round(result.ToDouble(), 6);
        }

        // 10^(log10(soul ÷ 1000)^2) ÷ 4
        Assert.Equal<LargeNumber>([0, 2.5, 2500, 2.5], [Stones(1000), Stones(1e4), Stones(1e5), Stones(100, isModeContent: true)]);
        Expression.WheelOfLifeSoul(1000, null, out var soul);
        Assert.Equal(0.1, soul);
        Expression.WheelOfLifeSoul(99, null, out soul);
        Assert.Equal(0, soul);
    }

    [Fact]
    public void Late_dimensions_grow()
    {
        Expression.DimensionWarpCost(3, 5, out var stones);
        Expression.DimensionWarpCost(5, 5, out var none);
        Assert.Equal((5 * (9 + 27), 0), (stones, none));
        Assert.Equal<LargeNumber>([1, 9, 10, 15, 20, 30, 100, 150], Run<LargeNumber>(Expression.DestinyIntensity, 1, 9, 10, 11, 12, 13, 20, 21));
        Assert.Equal<LargeNumber>([0, 100, 400], Run<LargeNumber>(Expression.DestinyRankExp, 0, 1, 3));
        Assert.Equal<LargeNumber>([0, 10, 40], Run<LargeNumber>(Expression.QuantumRankExp, 0, 1, 3));
        Assert.Equal([0, 10, 10, 20, long.MaxValue], Run<long>(Expression.DoomRankExp, 0, 1, 2, 3, 150));
        Assert.Equal([100, 100, 80, 40], Array.ConvertAll([0, 1, 2, -2], rank =>
        {
            Expression.QuantumPointProductionDuration(Math.Abs(rank), rank < 0 ? Bonuses.Of((Stat.QuantumPointSpeed, 2)) : null, out var seconds);
            return seconds;
        }));
        Expression.RevelationLightCreationAmount(-5, null, out none);
        Assert.Equal(0, none);
    }

    [Theory]
    [InlineData(Grade.Epic, 3, 0, 0, 0)]
    [InlineData(Grade.LegendaryPlus2, 2, 0, 0, 0)]
    [InlineData(Grade.Mystic, 1, 0, 3, 4)]
    [InlineData(Grade.MysticPlus2, 2, 0, 0, 0)]
    public void Merging_takes_sources_and_more(Grade grade, int sources, int crystals, int stones, int tokens)
    {
        Assert.Equal(sources, Expression.ArtifactMergeSourceCount(grade));
        Assert.Equal(new(crystals, stones, tokens), Expression.ArtifactMergeExtraCost(grade));
        Assert.Equal(new(0, grade == Grade.LegendaryPlus2 ? 8 : 0, 0), Expression.DimensionalGearMergeExtraCost(grade));
    }

    [Theory]
    [InlineData(Artifact, Grade.LegendaryPlus2, PrismCrystal, 50, MasterElementType.None, 0)]
    [InlineData(Artifact, Grade.MysticPlus, MysticToken, 6, PrismStone, 7)]
    [InlineData(Artifact, Grade.Eternal, MasterElementType.None, 0, MasterElementType.None, 0)]
    [InlineData(DimensionalGear, Grade.Rare, DShard, 9, MasterElementType.None, 0)]
    [InlineData(DimensionalGear, Grade.Mystic, MysticToken, 10, MasterElementType.None, 0)]
    [InlineData(DimensionalGear, Grade.Superior, MasterElementType.None, 0, MasterElementType.None, 0)]
    public void Dissolving_gives_up_to_two_things(MasterElementType type, Grade grade, MasterElementType first, double firstCount, MasterElementType second, double secondCount)
    {
        var element = new ElementId { GameMode = MasterGameModeType.Main, Type = type, Id = 15001, Grade = grade };
        var rewards = type == Artifact ? Expression.ArtifactDissolveReward(element) : Expression.DimensionalGearDissolveReward(element);
        Assert.Equal((first, firstCount, second, secondCount), (rewards.Item1.Type, rewards.Item1.FreeCount, rewards.Item2.Type, rewards.Item2.FreeCount));
        Assert.Equal(first != MasterElementType.None, Expression.IsArtifactDissolveRewardExist(element) || Expression.IsDimensionalGearDissolveRewardExist(element));
    }

    [Fact]
    public void Slots_add_up_by_their_grades()
    {
        int[] grades = [0, (int)Grade.Rare, (int)Grade.Legendary, (int)Grade.Mystic];
        Expression.MysticCubeBonus(new() { Id = 15001, Slots = Array.ConvertAll(grades, grade => new UserData.MysticCubeSlotData { ItemGradeValue = grade }) }, out var main, out var legend, out var mystic);
        Assert.Equal((111, 6, 7), (main, legend, mystic));
        Expression.DimensionalSystemBonus(new() { Id = 21001, Slots = Array.ConvertAll(grades, grade => new UserData.DimensionalSystemSlotData { ItemGradeValue = grade }) },
            out main, out var second, out legend, out mystic);
        Assert.Equal((111, 222, 6, 7), (main, second, legend, mystic));
        Assert.Equal(ResultCode.Success, Expression.MysticCubeBonus(new() { Id = 15001 }, out _, out _, out _));
        Assert.Equal(ResultCode.NotFoundDGear, Expression.DimensionalSystemBonus(default, out _, out _, out _, out _));
        Assert.Equal((10, 30, 0), (Expression.MysticCubeSlotUnlockPrice(0), Expression.MysticCubeSlotUnlockPrice(7), Expression.DimensionalSystemSlotUnlockPrice(0)));
    }
}
