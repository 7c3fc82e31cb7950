/*
 * Pins the atlas, sprite name, background and frame that ElementPictures chooses for an ElementId.
 * The theory varies type, id and tag while size, grade and level stay fixed; the fact then varies
 * size and grade, and covers frames.
 */
using static MasterData.MasterElementType;
using Extended = MasterData.MasterExtendedGradeType;

namespace HollowLantern.Tests;

public class ElementPictureTests
{
    /// <summary>
    /// An icon that starts with a slash has no atlas, and its name is a whole path. A null icon
    /// means that there is no name at all, which differs from an empty one: Rank 99 gives null, but
    /// RankIcon 99 gives "Icon/atlas_icon_rank/" with nothing behind it. ProfileIcon borrows
    /// sprites by id: 5001 shows the same twin as the weapon but on "weapon_3" instead of
    /// "weapon_1", and 7 shows the same silver as RankIcon.
    /// </summary>
    [Theory]
    [InlineData(TCrystal, 0, null, "Icon/atlas_icon/ui_tcrystal_s", null)]
    [InlineData(ChallengeTicket, 4, null, "Icon/atlas_icon/ui_challenge_ticket_lagrange_s", "gr_epic")]
    [InlineData(EventPoint, 7, null, "Icon/atlas_icon/ui_event_point_7_s", "gr_rare")]
    [InlineData(Map, 1, null, "Icon/atlas_icon/ui_map_gold_s", "gr_golden")]
    [InlineData(CardTicket, 3, null, "Icon/atlas_icon/ui_card_ticket_legend_select_s", "gr_legendary")]
    [InlineData(Card, 6001, null, "Icon/atlas_icon_2/ui_lamp_s", null)]
    [InlineData(Card, -1, null, "/Icon/Common/ui_unknown_s", "gr_legendary_plus")]
    [InlineData(CardMold, 6001, null, "Icon/atlas_icon_2/ui_md_lamp_s", "gr_epic")]
    [InlineData(Weapon, 5001, null, "Icon/atlas_icon/ui_wp_twin_s", "weapon_1")]
    [InlineData(MainGrade, 6, null, "/Icon/Grade/ui_legendary_s", "gr_legendary_plus")]
    [InlineData(LeaderboardTier, 9, null, "Icon/atlas_icon_rank/ui_em_brickgod_s", null)]
    [InlineData(MasterElementType.Rank, 7, null, "Icon/atlas_icon_rank/ui_silver_s", null)]
    [InlineData(MasterElementType.Rank, 99, null, null, null)]
    [InlineData(RankIcon, 7, null, "Icon/atlas_icon_rank/silver", null)]
    [InlineData(RankIcon, 99, null, "Icon/atlas_icon_rank/", null)]
    [InlineData(ProfileFrame, 12001, null, "Icon/atlas_icon_rank/fr_silver", "profile_frame")]
    [InlineData(ProfileFrame, 12100, null, "/Icon/Profile/ui_pf_wreath_s", "profile_frame")]
    [InlineData(ProfileIcon, 13001, null, "/Icon/Profile/ui_owl_s", "profile_icon")]
    [InlineData(ProfileIcon, 5001, null, "Icon/atlas_icon/ui_wp_twin_s", "weapon_3")]
    [InlineData(ProfileIcon, 7, null, "Icon/atlas_icon_rank/silver", null)]
    [InlineData(Gacha, 0, "start", "/Icon/Gacha/ui_gacha_first_s", "gr_legendary")]
    [InlineData(Gacha, 0, "end", "/Icon/Gacha/ui_gacha_end_s", null)]
    [InlineData(Membership, 0, "epic_1", "Icon/atlas_icon/ui_epicshop_card_s", "gr_golden")]
    [InlineData(EventBuff, 8001, null, "Icon/atlas_icon/ui_buff_8001_s", "gr_legendary_plus")]
    [InlineData(SystemAssist, 3, null, "Icon/atlas_icon/ui_as_weapon_buy_s", null)]
    [InlineData(Status, 4, null, "Icon/atlas_icon/ui_st_atk_s", null)]
    [InlineData(Bonus, (int)MasterUpgradeType.SavePower, null, "Icon/atlas_icon/ui_bo_save_power_s", null)]
    [InlineData(Event, 0, null, null, null)]
    [InlineData(SoulAltar, 1, null, null, null)]
    public void Every_element_has_its_icon_and_background(MasterElementType type, int id, string? tag, string? icon, string? background)
    {
        // Grade and level are the same for each row, so differences between rows come from type,
        // id and tag.
        var element = new ElementId { GameMode = MasterGameModeType.Main, Type = type, Id = id, Tag = tag, Grade = Extended.LegendaryPlus, Level = 11 };
        var place = ElementPictures.IconOf(element, IconSizeType.Small);
        Assert.Equal(icon, place.Name is null ? null : $"{place.Atlas}/{place.Name}");
        Assert.Equal(background, ElementPictures.BackgroundOf(element));
    }

    [Fact]
    public void Buffs_go_by_their_first_row_and_good_cards_are_framed()
    {
        var buff = new ElementId { Type = EventBuff, Id = 18001 };
        Assert.Equal(("ui_bo_save_power", "gr_golden"), (ElementPictures.IconOf(buff, IconSizeType.Normal).Name, ElementPictures.BackgroundOf(buff)));
        // Buff 8001 has its own picture at LegendaryPlus in the rows above, but at EpicPlus it
        // shows that of a bonus, so the grade takes part in the choice. The size shows in the
        // ending: "_s" for Small, "_l" for Large, nothing for Normal.
        Assert.Equal("ui_bo_gold_l", ElementPictures.IconOf(new() { Type = EventBuff, Id = 8001, Grade = Extended.EpicPlus }, IconSizeType.Large).Name);

        // Both type and grade decide on a frame: a card has none at EpicPlus and one at Legendary,
        // while a mold has none even at Eternal.
        Assert.Null(ElementPictures.FrameOf(new() { Type = Card, Grade = Extended.EpicPlus }));
        Assert.Equal("card", ElementPictures.FrameOf(new() { Type = Card, Grade = Extended.Legendary }));
        Assert.Null(ElementPictures.FrameOf(new() { Type = CardMold, Grade = Extended.Eternal }));
    }
}
