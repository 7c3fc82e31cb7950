using HollowLantern.Tests.Data;
using static MasterData.MasterUpgradeType;

namespace HollowLantern.Tests.Balance;

public class PriceTests
{
    private const int Doubling = 3201, Cheap = 3204, Weapon = 5011;

    private delegate ResultCode Bulk(int id, int level, UpgradeStatus? upgradeStatus, LargeNumber resource, int upgradeCount, out LargeNumber result, out int resultCount);

    [Theory]
    [InlineData(0, 2, 0, 300, 2)] // a wanted count doesn't ask what can be paid
    [InlineData(3, 9, 0, 2400, 2)] // levels left
    [InlineData(5, 5, 0, 1, 0)]
    [InlineData(0, 0, 1499, 700, 3)]
    [InlineData(0, 0, 1500, 1500, 4)]
    [InlineData(0, 0, 1e9, 3100, 5)]
    [InlineData(0, 0, 99, 100, 1)] // a price to show
    [InlineData(5, 0, 0, 3200, 1)]
    [InlineData(7, 5, 0, 1, 0)] // beyond the highest level nothing is taken away
    public void Research_is_priced_in_one_sum(int level, int count, double gold, double price, int levels)
    {
        Assert.Equal(ResultCode.Success, Expression.ResearchCost(Doubling, level, null, gold, count, out var result, out var resultCount));
        Assert.Equal((price, levels), (result.ToDouble(), resultCount));
    }

    [Theory]
    [InlineData(0.4, 1)]
    [InlineData(999.9, 999)]
    [InlineData(1000.5, 1000.5)]
    public void Prices_are_whole_below_a_thousand(double factor, double price)
    {
        Expression.ResearchCost(Cheap, 0, Bonuses.Of((ResearchCostDown, factor)), 0, 1, out var result, out _);
        Assert.Equal(price, result);
    }

    [Fact]
    public void Whoever_has_exactly_the_shown_price_gets_all_of_it()
    {
        var status = Bonuses.Of((ResearchCostDown, 0.999)); // 299.7 for two levels
        Expression.ResearchCost(Doubling, 0, status, 0, 2, out var shown, out _);
        Expression.ResearchCost(Doubling, 0, status, shown, 0, out _, out var levels);
        Assert.Equal((299, 2), (shown, levels));
    }

    [Fact]
    public void A_tier_is_finished_at_the_price_of_each_research()
    {
        Assert.Equal(ResultCode.Success, Expression.ResearchAssistCost(PlayerProgress.With(), 8, null, out var price, out var levels));
        Assert.Equal((2, 2), (price, levels)); // twice 0.3
        Expression.ResearchAssistCost(PlayerProgress.With(new() { [3202] = 1, [3203] = 1 }), 8, null, out price, out levels);
        Assert.Equal((0, 0), (price, levels));
        Assert.Equal(ResultCode.InstanceError, Expression.ResearchAssistCost(null, 8, null, out _, out _));
    }

    [Theory]
    [InlineData(7, 0, 1e9, 40, 4)]
    [InlineData(10, 0, 1e9, 10, 1)]
    [InlineData(11, 0, 1e9, 300, 10)]
    [InlineData(11, 0, 100, 90, 3)]
    [InlineData(11, 0, 1, 30, 1)]
    [InlineData(9, 5, 0, 20, 2)]
    [InlineData(9, int.MaxValue, 0, 20, 2)]
    [InlineData(31, 0, 1e9, 0, 0)]
    public void Enhancing_stops_at_each_special_grade(int level, int count, double gold, double price, int levels)
    {
        Assert.Equal(ResultCode.Success, Expression.WeaponEnhanceCost(Weapon, level, null, gold, count, out var result, out var resultCount));
        Assert.Equal((price, levels), (result.ToDouble(), resultCount));
    }

    [Fact]
    public void Past_the_last_grade_bonuses_decide()
    {
        Expression.WeaponEnhanceCost(Weapon, 31, Bonuses.Of((AllWeaponLevel, 35)), 1e9, 0, out _, out var levels);
        Assert.Equal(5, levels);
        Expression.WeaponEnhanceCost(Weapon, 31, Bonuses.Of(), 1e9, 0, out var price, out levels);
        Assert.Equal((0, 0), (price, levels));
    }

    [Fact]
    public void Weapons_have_a_price()
    {
        Expression.WeaponPrice(Weapon, Bonuses.Of((WeaponEnhanceCostDown, 0.5)), out var price);
        Assert.Equal(500, price);
        Assert.Equal((ResultCode.NotFoundWeapon, 0), (Expression.WeaponPrice(1, null, out price), price));
        Assert.Equal((ResultCode.Success, 50), (Expression.WeaponPower(Weapon, 3, null, out price), price));
    }

    [Theory]
    [InlineData(1, 50)]
    [InlineData(3, 50 * 1.2)] // ten percent for each enhancement
    [InlineData(11, 50 * 2 * 3)] // and a special grade
    public void Weapons_get_stronger_with_their_bonuses(int level, double power)
    {
        Expression.WeaponPower(Weapon, level, Bonuses.Of((WeaponEnhanceBonus, 10), (AllWeaponDmg, 0.5)), out var result);
        Assert.Equal(power, result.ToDouble(), 1e-9);
        Expression.WeaponPower(Weapon, level, Bonuses.Of((WeaponEnhanceBonus, 10), (BulletSize, 2), (CriChance, 10), (CriDmg, 3), (DoubleShotChance, 50)), out result);
        Assert.Equal(power * 4 * 1.2 * 1.5, result.ToDouble(), 1e-9);
    }

    [Theory]
    [InlineData(MasterSoulUpgradeType.DmgBonus, 8, 0, 1e9, 256 + 512, 2)]
    [InlineData(MasterSoulUpgradeType.EnhanceCostDown, 8, 1, 0, 3 * 256, 1)]
    public void Soul_upgrades_go_up_to_their_highest_level(MasterSoulUpgradeType type, int level, int count, double soul, double price, int levels)
    {
        Assert.Equal(ResultCode.Success, Expression.SoulUpgradeCost(type, Weapon, level, null, soul, count, out var result, out var resultCount));
        Assert.Equal((price, levels), (result.ToDouble(), resultCount));
    }

    [Fact]
    public void Soul_enhancements_go_as_far_as_bonuses_allow()
    {
        const MasterSoulUpgradeType damage = MasterSoulUpgradeType.DmgBonus;
        Expression.SoulEnhanceCost(damage, Weapon, 0, null, 1e9, 0, out var price, out var levels);
        Assert.Equal((5, 1), (price, levels));
        Expression.SoulEnhanceCost(damage, Weapon, 0, null, 1e9, 2, out price, out levels);
        Assert.Equal((1, 0), (price, levels));
        Expression.SoulEnhanceCost(damage, Weapon, 0, Bonuses.Of((SoulEnhanceMaxLevelUp, 2)), 1e9, 0, out price, out levels);
        Assert.Equal((20, 2), (price, levels));
        Assert.Equal(ResultCode.InvalidArgument, Expression.SoulUpgradeCost(MasterSoulUpgradeType.None, Weapon, 0, null, 0, 0, out _, out _));
        Assert.Equal(ResultCode.NotFoundWeapon, Expression.SoulUpgradeCost(damage, 1, 0, null, 0, 0, out _, out _));
    }

    [Fact]
    public void Nodes_are_priced_level_by_level()
    {
        // Each costs 10.9, 21.8 and 43.6: 10, 21 and 43. There are three levels.
        (Bulk Formula, int Id, ResultCode Missing)[] formulas =
        [
            (Expression.ModeContentScienceUpgradeCost, 11001, ResultCode.NotFoundModeScience),
            (Expression.ModeContentDimensionUpgradeCost, 24001, ResultCode.NotFoundModeDimension),
            (Expression.InnovationUpgradeCost, 11001, ResultCode.NotFoundInnovation),
            (Expression.DevilOrderUpgradeCost, 2050, ResultCode.NotFoundDevilOrder),
            (Expression.WarAILearningTargetUnlockCost, 1, ResultCode.NotFoundWarAI),
            (Expression.WarAIUpgradeCost, 3201, ResultCode.NotFoundWarAI),
            (Expression.GoldenCubeGoldenPowerUpgradeCost, 1, ResultCode.NotFoundGoldenCube),
            (Expression.GoldenCubeUpgradeCost, 9001, ResultCode.NotFoundGoldenCube),
            (Expression.QuantumUpgradeCost, 20001, ResultCode.NotFoundQuantumUpgrade),
            (Expression.NetworkHubUpgradeCost, 1, ResultCode.NotFoundNetworkHub),
            (Expression.AshUpgradeCost, 15001, ResultCode.NotFoundAshUpgrade),
        ];
        foreach (var (formula, id, missing) in formulas)
        {
            (ResultCode, LargeNumber, int) Price(int id, int level, LargeNumber resource, int count) =>
                (formula(id, level, null, resource, count, out var price, out var levels), price, levels);

            Assert.Equal((ResultCode.Success, 64, 2), Price(id, 1, 0, 3)); // two levels are left
            Assert.Equal((ResultCode.Success, 10, 1), Price(id, 0, 1, 0));
            Assert.Equal((ResultCode.Success, 31, 2), Price(id, 0, 73, 0));
            Assert.Equal((ResultCode.Success, 0, 0), Price(id, 3, 1e9, 0));
            Assert.Equal((missing, 0, 0), Price(99999, 0, 1e9, 0));
        }
    }

    [Theory]
    [InlineData(1, 0.5, 1)]
    [InlineData(1999, 0.5, 999)]
    public void Ranks_ask_for_whole_power(double power, double down, double asked)
    {
        Expression.RankUpPower(power == 1 ? 101 : 102, Bonuses.Of((RankPowerDown, down)), out var result);
        Assert.Equal(asked, result);
    }

    [Theory]
    [InlineData(99, 0)]
    [InlineData(199, 1)]
    [InlineData(123456, 1234.56)]
    public void Prestige_pays_no_broken_soul(double power, double soul)
    {
        Expression.PrestigeSoul(power, null, out var result);
        Assert.Equal(soul, result.ToDouble(), 1e-9);
    }

    [Theory]
    [InlineData(0, -100, 0)]
    [InlineData(1e6, 6, 1e6)]
    [InlineData(0.5, -0.3010299956639812, 1)]
    public void Leaderboards_rank_by_logarithms(double number, double score, double back)
    {
        Assert.Equal(score, Expression.ToLeaderboardScore(number));
        Assert.Equal(back, Expression.FromLeaderboardScore(score));
    }

    /// <summary>Screens ask again whenever a balance changes.</summary>
    [Fact]
    public void Asking_for_prices_leaves_nothing_behind()
    {
        var bonuses = Bonuses.Of((ResearchCostDown, 0.5));
        void Ask()
        {
            Expression.ResearchCost(Doubling, 0, bonuses, 1e9, 0, out _, out _);
            Expression.WeaponEnhanceCost(Weapon, 11, bonuses, 1e9, 0, out _, out _);
            Expression.SoulUpgradeCost(MasterSoulUpgradeType.DmgBonus, Weapon, 0, bonuses, 1e9, 0, out _, out _);
            Expression.DevilOrderUpgradeCost(2050, 0, bonuses, 1e9, 0, out _, out _);
        }

        Ask();
        Assert.Equal(0, Garbage.Of(Ask));
    }
}
