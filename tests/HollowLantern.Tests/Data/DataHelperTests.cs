/*
 * Checks the helpers on C that turn ids, grades, levels and amounts into kinds, names, costs and
 * labels. Expected numbers come from the master data loaded for the tests, so a change to those
 * rows changes the results here. Player progress is passed in as an argument, built by
 * PlayerProgress.With from levels by id. Most cases sit at a border or just past the end of a
 * table, where the fallback value matters.
 */
using static MasterData.MasterStandardGradeType;

namespace HollowLantern.Tests.Data;

public class DataHelperTests
{
    [Fact]
    public void Ids_tell_their_kind_and_name()
    {
        Assert.Equal((DataIdType.Card, DataIdType.None, DataIdType.None), (C.GetDataIdType(6105), C.GetDataIdType(999), C.GetDataIdType(-1)));
        // An id without a row gives an empty name, not null. A mission is named after its type in
        // lower case, behind "desc_".
        Assert.Equal(("lamp", "", "", "desc_" + default(MasterMissionType).ToString().ToLowerInvariant()),
            (C.GetDataName(6001), C.GetDataName(6999), C.GetDataName(7001), C.GetDataName(10001)));
        // The name is searched only within the given kind: "lamp" is a card, so asking for a Buff
        // gives 0.
        Assert.Equal((5001, 0, 0), (C.GetDataId(DataIdType.Weapon, "wp_twin"), C.GetDataId(DataIdType.Weapon, "none"), C.GetDataId(DataIdType.Buff, "lamp")));
    }

    [Fact]
    public void Kinds_of_ids_are_kinds_of_elements()
    {
        // A new DataIdType has to be mapped in both directions, or this loop fails.
        foreach (var type in Enum.GetValues<DataIdType>()) Assert.Equal(type, type.ToMasterElementType().ToDataIdType());
        Assert.Equal(DataIdType.None, MasterElementType.Gold.ToDataIdType());
    }

    [Fact]
    public void Grades_change_scales()
    {
        // Golden must stay outside this range, since it has no extended counterpart and would not
        // survive the round trip.
        foreach (var grade in Enum.GetValues<MasterStandardGradeType>().Where(grade => grade is >= Common and <= Eternal))
        {
            Assert.Equal(grade, grade.ToExtended().ToStandard());
            // Special grades start at Rare; lower ones become None.
            Assert.Equal(grade >= Rare ? grade : None, grade.ToSpecial().ToStandard());
            Assert.Equal(grade >= Rare, grade.ToSpecial().ToString() != "None");
        }
        Assert.Equal((Legendary, 2), (MasterExtendedGradeType.LegendaryPlus2.ToStandard(), MasterExtendedGradeType.LegendaryPlus2.GetPlusGrade()));
        Assert.Equal((MasterExtendedGradeType.None, None), (Golden.ToExtended(), MasterExtendedGradeType.Golden.ToStandard()));
    }

    /// <summary>
    /// Tier 2 holds 50 levels, 20 + 30 for its two researches. The previous count covers the tiers
    /// below: 10 before tier 2, 10 + 50 = 60 before tier 3.
    /// </summary>
    [Fact]
    public void Research_counts_by_tier() =>
        Assert.Equal((50, 10, 60), (C.GetTierTotalResearchCount(2), C.GetTierTotalPrevResearchCount(2), C.GetTierTotalPrevResearchCount(3)));

    [Fact]
    public void A_tier_is_complete_at_its_highest_levels()
    {
        // One level short of 30 keeps the tier open.
        Assert.False(C.IsTierResearchMax(PlayerProgress.With(new() { [3102] = 20, [3103] = 29 }), 2));
        Assert.True(C.IsTierResearchMax(PlayerProgress.With(new() { [3102] = 20, [3103] = 30 }), 2));
        // Nothing is required in tier 9, so even a player without progress has completed it.
        Assert.True(C.IsTierResearchMax(PlayerProgress.With(), 9));
    }

    [Fact]
    public void Devil_orders_add_up_from_the_first_of_their_group()
    {
        var first = M.DevilOrderBrickMin;
        // The sum runs from first up to the asked id: 1 + 0 + 3 = 4 for first + 2, where the
        // missing level counts as 0. The nines on either side must not leak in.
        var player = PlayerProgress.With(new() { [first - 1] = 9, [first] = 1, [first + 2] = 3, [first + 3] = 9 });
        Assert.Equal((0, 1, 4, 0), (Levels(first - 1), Levels(first), Levels(first + 2), C.DevilOrderBrickUpgradeLevel(null, first)));

        int Levels(int id) => C.DevilOrderBrickUpgradeLevel(player, id);
    }

    /// <summary>
    /// A border itself still belongs to the lower grade: 10 gives 0 and 11 gives 1, 30 gives 2 and
    /// 31 gives 3.
    /// </summary>
    [Theory]
    [InlineData(5, 0)]
    [InlineData(10, 0)]
    [InlineData(11, 1)]
    [InlineData(30, 2)]
    [InlineData(31, 3)]
    public void A_weapon_reaches_its_special_grade_past_the_border(int enhance, int grade) => Assert.Equal(grade, C.GetWeaponSpecialGrade(enhance));

    [Fact]
    public void Cards_cost_by_grade_and_the_last_row_goes_on()
    {
        Assert.Equal((5, 10, 0, 0), (Count(17), Count(18), Count(19), Count(30)));
        // The count to the maximum adds the single steps, 5 + 10 = 15 from level 17.
        Assert.Equal((15, 0), (C.GetCardLevelUpCountToMax(Epic, 17), C.GetCardLevelUpCountToMax(Epic, 20)));
        // No cost by count is told as -1, which differs from the 0 of a card with no further step.
        Assert.Equal((7, -1, -1), (C.GetCardLevelUpSpellBook(false, Legendary, 17), C.GetCardLevelUpCount(false, Mystic, 17), C.GetCardLevelUpCount(true, Epic, 3)));
        Assert.True(C.TryGetMysticCardCost(30, out var cost));
        Assert.Equal(new(3, 2, 1), cost);

        static int Count(int level) => C.GetCardLevelUpCount(false, Epic, level);
    }

    /// <summary>
    /// Levels begin exactly at 1,000 and 1,000,000 gold, and the score gives back the gold at which
    /// a level starts.
    /// </summary>
    [Fact]
    public void Licence_levels_follow_the_gold() =>
        Assert.Equal((0, 1, 1, 2, 1e6), (C.GetLicenceLevel(999), C.GetLicenceLevel(1e3), C.GetLicenceLevel(999_999), C.GetLicenceLevel(1e6), C.GetLicenceScore(2)));

    [Fact]
    public void Ranks_are_labelled_by_tier()
    {
        // Labels depend on the static language, so it is set before they are read.
        Localization.SetLanguage(LanguageType.English);
        Assert.Equal(("Silver 2", "Silver 2", 2), (C.GetRankNumberName(7), C.GetRankNumberNameWithoutPostfix(7), C.GetRankTier(7)));
        Assert.Equal(("Rank 1", "Bronze 0", "1"), (C.GetRankNumberName(1, skipCommonRankName: true), C.GetRankNumberName(1), C.GetRankNumberNameWithoutPostfix(1)));
        // An unknown rank has empty labels but still falls into tier 1.
        Assert.Equal(("", "", 1), (C.GetRankNumberName(99), C.GetRankNumberNameWithoutPostfix(99), C.GetRankTier(99)));
    }
}
