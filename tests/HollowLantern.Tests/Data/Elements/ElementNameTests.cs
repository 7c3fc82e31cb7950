/*
 * Checks which localisation key each kind of element uses and how that key becomes a name or
 * description. GetNameKey picks the key from type, id, grade, mode or tag, depending on the kind;
 * GetName then looks it up in the current language. That language is static state, so the order of
 * SetLanguage and GetName matters.
 */
using static MasterData.MasterElementType;

namespace HollowLantern.Tests.Data.Elements;

public class ElementNameTests
{
    /// <summary>
    /// xUnit builds a new instance for each case, so this undoes the language left behind by
    /// another test of the class.
    /// </summary>
    public ElementNameTests() => Localization.SetLanguage(LanguageType.English);

    /// <summary>
    /// Many keys are the type name in snake case, while others come from a data row. A missing row
    /// has no common answer: weapon 5999 leaves a bare "name_", rank frame 8 falls back to "rank",
    /// and card -1 gives the finished text "Epic Card". ProfileIcon accepts ids of icons, cards and
    /// ranks.
    /// </summary>
    [Theory]
    [InlineData(PrismKey, 0, null, "prism_key")]
    [InlineData(MagicClock, 1, null, "magic_clock_gold")]
    [InlineData(Map, 2, null, "map")]
    [InlineData(CardTicket, (int)MasterGachaTicketType.LegendGacha, null, "card_ticket_legend_gacha")]
    [InlineData(PrestigeBonusPoint, 0, null, "prestige_bonus_point")]
    [InlineData(DTechPoint, 0, null, "d_tech_point")]
    [InlineData(WarAIRank, 0, null, "desc_refer_warairank")]
    [InlineData(Weapon, 5001, null, "name_wp_twin")]
    [InlineData(Weapon, 5999, null, "name_")]
    [InlineData(Card, 6001, null, "name_lamp")]
    [InlineData(Card, -1, null, "Epic Card")]
    [InlineData(MainGrade, 0, null, "grade_epic")]
    [InlineData(ExtendedGrade, 0, null, "grade_epic_plus")]
    [InlineData(GameMode, 0, null, "name_gm_challenge_wall")]
    [InlineData(RankIcon, 7, null, "name_silver")]
    [InlineData(RankFrame, 7, null, "name_fr_silver")]
    [InlineData(RankFrame, 8, null, "rank")]
    [InlineData(ProfileIcon, 13001, null, "name_owl")]
    [InlineData(ProfileIcon, 6001, null, "name_lamp")]
    [InlineData(ProfileIcon, 7, null, "name_silver")]
    [InlineData(Gacha, 0, "start", "name_first_draw")]
    [InlineData(Gacha, 0, "other", "name_gacha_other")]
    [InlineData(Membership, 0, "gold", "gold_member")]
    [InlineData(Membership, 0, "iron", "name_pr_iron")]
    [InlineData(EventBuff, 8001, null, "desc_up_gold_m")]
    [InlineData(EventBuff, 8002, null, "buff_of_luck")]
    [InlineData(EventBuff, 8003, null, null)]
    [InlineData(SpecialBuff, 3, "", "special_buff_3")]
    [InlineData(Status, (int)StatusType.WallBounce, null, "name_st_wallbounce")]
    [InlineData(NicknameTicket, 0, null, null)]
    public void Each_kind_has_its_key(MasterElementType type, int id, string? tag, string? key)
    {
        var mode = type == GameMode ? MasterGameModeType.Challenge_Wall : MasterGameModeType.Main;
        // EpicPlus separates the two grade kinds: MainGrade drops the plus, ExtendedGrade keeps
        // it.
        var grade = type == Card ? MasterExtendedGradeType.Epic : MasterExtendedGradeType.EpicPlus;
        Assert.Equal(key, new ElementId { GameMode = mode, Type = type, Id = id, Grade = grade, Tag = tag }.GetNameKey());
    }

    [Fact]
    public void Names_are_in_the_language_of_the_player()
    {
        // Neither id has a grade set, so "Epic" in the mold's name must come from the card's row.
        ElementInfo card = new() { Type = Card, Id = 6001 }, mold = card with { Type = CardMold };
        Assert.Equal(("Lamp", "Epic Lamp mold"), (card.GetName(), mold.GetName()));
        Localization.SetLanguage(LanguageType.Korean);
        Assert.Equal("등불", card.GetName());
        // Without a language the key itself is returned.
        Localization.SetLanguage(LanguageType.None);
        Assert.Equal("name_lamp", card.GetName());
    }

    [Fact]
    public void Gems_differ_by_currency_and_only_tokens_are_explained()
    {
        ElementId gem = new() { Type = Gem };
        // The paid name equals its key, because a key without a text is shown as it is.
        Assert.Equal(("gem", "gem_free", "gem_paid"), (gem.GetNameKey(), gem.GetNameKey(MasterCurrencyType.Free), gem.GetName(MasterCurrencyType.Paid)));
        // A missing description is null and not a key, so callers have to expect null.
        Assert.Equal((null, "For mystic cards"), (gem.GetDesc(), new ElementId { Type = MysticToken }.GetDesc()));
        Assert.Null(default(ElementId).GetName());
    }
}
