/*
 * Works out the atlas and name, or the path, of each picture layer of an element, without loading
 * anything. Find picks the layer: IconOf builds icon places through its local helpers, while
 * BackgroundOf and FrameOf give bare keys that Around completes. ResourceManager calls Find,
 * remembers the result and loads it, by path when Atlas is null. It clears SubId, Enhance and
 * Index first, and Level for everything but weapons, so a rule here that reads one of those needs
 * a change there too. Many names come from the master data, which is why the remembered places are
 * dropped when M raises OnLoad.
 */
using static MasterData.MasterElementType;
using Extended = MasterData.MasterExtendedGradeType;
using Standard = MasterData.MasterStandardGradeType;

namespace HollowLantern;

/// <summary>Where a sprite lies: in an atlas, or under a path of its own. Without a name there is none.</summary>
public readonly record struct SpritePlace(string? Atlas, string? Name);

/// <summary>The three pictures of an element, from back to front.</summary>
public enum ElementLayer { Background, Icon, Frame }

/// <summary>Which pictures show an element: its icon, what lies behind it and what frames it.</summary>
public static class ElementPictures
{
    /// <summary>
    /// These are whole atlas paths, unlike the atlas names given to
    /// ResourceManager.LoadIconFromAtlas, which puts "Icon/" in front itself. Sprites are cached
    /// there by name alone, so a name used in two of these atlases would show whichever was loaded
    /// first.
    /// </summary>
    private const string Main = "Icon/atlas_icon", Second = "Icon/atlas_icon_2", Ranks = "Icon/atlas_icon_rank";
    private const string Upgrades = "Icon/atlas_icon_upgrade", OtherUpgrades = "Icon/atlas_icon_upgrade_2";

    /// <summary>Profile frames below this id are those of ranks and lie with them.</summary>
    private const int FirstOwnProfileFrame = 12100;

    /// <summary>
    /// ResourceManager puts the same ending on the names it builds itself, so a change here reaches
    /// those as well. Normal adds nothing.
    /// </summary>
    extension(IconSizeType size)
    {
        /// <summary>What the names of a size end with.</summary>
        public string Suffix => size switch { IconSizeType.Small => "_s", IconSizeType.Large => "_l", _ => "" };
    }

    /// <summary>
    /// Backgrounds and frames lie in the main atlas whatever atlas or folder the icon comes from. A
    /// layer without a picture gives the default place, whose null Name makes ResourceManager
    /// answer with null at once.
    /// </summary>
    public static SpritePlace Find(ElementLayer layer, IconSizeType size, ElementId element) => layer switch
    {
        ElementLayer.Background => Around("bg_", BackgroundOf(element), size),
        ElementLayer.Frame => Around("fr_", FrameOf(element), size),
        _ => IconOf(element, size),
    };

    /// <summary>
    /// What the id means depends on the type: a member of some enumeration, a row of the master
    /// data, or a data id that C can name. Plain currencies ignore it and are named after their
    /// type, so renaming such an enumeration member also changes the sprite that is looked for.
    /// </summary>
    public static SpritePlace IconOf(ElementId element, IconSizeType size)
    {
        var id = element.Id;
        // The first arm that fits wins, so those with a condition on the id must stay above the
        // general arm of the same type. A condition covers all types joined by "or" before it: a
        // negative id gives the unknown picture for cards, moulds and consumables alike. A profile
        // icon that shows another thing comes back through this method with only Type and Id set,
        // so arms that need Tag or Grade can't serve it.
        return element.Type switch
        {
            Gem or Mileage or MileageExp or BoosterPoint or MissionPoint or Rune or TracePiece or Blessing or ExStar or ExPoint or
            EventCoin or RuinShard or RuinStone or PrismKey or PrismCard or DShard or PrismTicket or ChallengeExTicket or DStar or
            Gold or Power or Soul or SpellBook or SciencePoint or PrestigeBonusPoint or Ether or TruthSeed or PrismCrystal or
            DStone or DTechPoint or Tachyon or PrismStone or TruthCrystal or MysticToken or EternalToken or TruthStone or DFuel or
            BlessEnergy or MiracleCrystal or RevelationLight or DestinyEnergy or QuantumPoint or TCrystal or Ash or
            PrismPass => InAtlas(Main, element.Type.ToSnakeCase()),

            ChallengeTicket => InAtlas(Main, "challenge_ticket_" + ((MasterChallengeModeType)id).ToSnakeCase()),
            EventPoint => InAtlas(Main, $"event_point_{id}"),
            MagicClock => InAtlas(Main, id == 1 ? "magic_clock_gold" : "magic_clock"),
            Map => InAtlas(Main, id == 1 ? "map_gold" : "map"),
            CardTicket => InAtlas(Main, "card_ticket_" + ((MasterGachaTicketType)id).ToSnakeCase()),
            Membership => InAtlas(Main, element.Tag?.StartsWith("epic", StringComparison.Ordinal) == true ? "epicshop_card" : "membership_card"),
            EventBuff => InAtlas(Main, BuffIcon(element)),
            SystemAssist => InAtlas(Main, M.Data.SystemAssistMap.TryGetValue(id, out var assist) ? "as_" + assist.Type.ToSnakeCase() : null),
            Status => InAtlas(Main, "st_" + ((StatusType)id == StatusType.AtkPerTick ? StatusType.Atk : (StatusType)id).ToSnakeCase()),
            Bonus => InAtlas(Main, "bo_" + ((MasterUpgradeType)id).ToSnakeCase()),

            Weapon or EpicWeaponUpgrade => InAtlas(Main, C.GetDataName(id)),
            Research => InAtlas(Upgrades, C.GetDataName(id)),
            Innovation or QuantumUpgrade or Overmind or AshUpgrade or EpicUpgrade => InAtlas(OtherUpgrades, C.GetDataName(id)),
            Artifact or DimensionalGear or DivineBeast => InAtlas(Second, C.GetDataName(id)),

            // One that is still to be drawn.
            Card or CardMold or ConsumableItem when id < 0 => InFolder("Common", "unknown"),
            Card => InAtlas(Second, C.GetDataName(id)),
            CardMold => InAtlas(Second, "md_" + C.GetDataName(id)),
            ConsumableItem => InAtlas(Main, C.GetDataName(id)),

            MainGrade => InFolder("Grade", ((Standard)id).ToSnakeCase()),
            ExtendedGrade => InFolder("Grade", ((Extended)id).ToSnakeCase()),
            Character => InFolder("Character", C.GetDataName(id)),
            Booster => InFolder("Booster", "bs_" + ((MasterBoosterType)id).ToSnakeCase()),
            Challenge => InFolder("Challenge", "ch_" + ((MasterChallengeModeType)id).ToSnakeCase()),
            Event => InFolder("Event", element.Tag),
            RewardBox => InFolder("Box", element.Tag),
            Gacha => InFolder("Gacha", GachaIcon(element)),
            Bullet => InFolder("Bullet", element.Tag),

            LeaderboardTier => InAtlas(Ranks, "em_" + ((MasterLeaderboardTierType)id).ToString().ToLowerInvariant()),
            MasterElementType.Rank => InAtlas(Ranks, M.Data.GetRank(id).Name),
            RankIcon => OfOneSize(Ranks, M.Data.GetRank(id).Name),
            RankFrame => OfOneSize(Ranks, M.Data.GetRank(id).Frame),
            Brick => OfOneSize("Game/atlas_entity", C.GetDataName(id)),

            ProfileFrame when id < FirstOwnProfileFrame => OfOneSize(Ranks, M.Data.GetProfile(id).Name),
            ProfileFrame or ProfileBanner => InFolder("Profile", M.Data.GetProfile(id).Name),
            // Players may wear pictures of other things; ids without a kind are ranks.
            // New players wear the lantern's spirit.
            ProfileIcon when id == 1 => InFolder("Profile", "spirit"),
            ProfileIcon => C.GetDataIdType(id) switch
            {
                DataIdType.ProfileFrame or DataIdType.ProfileIcon => InFolder("Profile", M.Data.GetProfile(id).Name),
                DataIdType.Block or DataIdType.Research or DataIdType.EpicUpgrade or DataIdType.Weapon or DataIdType.Card or
                DataIdType.Character or DataIdType.DivineBeast or DataIdType.Innovation or DataIdType.QuantumUpgrade =>
                    IconOf(new ElementId { Type = C.GetDataIdType(id).ToMasterElementType(), Id = id }, size),
                _ => IconOf(new ElementId { Type = RankIcon, Id = id }, size),
            },
            _ => default,
        };

        // Map with id 1 in Large becomes "ui_map_gold_l" in the main atlas. An empty name, such as
        // that of a system assist without a row, gives no place instead of a name made of prefix
        // and ending only.
        SpritePlace InAtlas(string atlas, string? name) => string.IsNullOrEmpty(name) ? default : new(atlas, "ui_" + name + size.Suffix);
        // The null atlas marks the name as a full path: an unknown card in Small is
        // "Icon/Common/ui_unknown_s".
        SpritePlace InFolder(string folder, string? name) => string.IsNullOrEmpty(name) ? default : new(null, "Icon/" + folder + "/ui_" + name + size.Suffix);
        // These sprites exist once, so the name is used as it stands, without "ui_" and without an
        // ending for the size.
        static SpritePlace OfOneSize(string atlas, string? name) => new(atlas, name ?? "");
    }

    /// <summary>What lies behind the icon, without "bg_"; nothing for most kinds.</summary>
    public static string? BackgroundOf(ElementId element)
    {
        var id = element.Id;
        // Most kinds have a fixed grade; the others take it from their id, their own Grade or the
        // master data. A mould prefers the grade of its card's row and uses the element's own only
        // when there is no such row. Cards get a background here only with a negative id. A
        // weapon's depends on its level: special grade 3 gives "weapon_3", and anything below 1
        // plain "weapon".
        return element.Type switch
        {
            Gem or TracePiece or Blessing or ExPoint or EventCoin or RuinShard or DShard or SpellBook or PrismCrystal or
            DTechPoint => Graded(Standard.Heroic),

            Mileage or MileageExp or Rune or Gold or Power => Graded(Standard.Superior),

            BoosterPoint or MissionPoint or EventPoint or Soul or SciencePoint or PrestigeBonusPoint or Ether or DStone or Tachyon or
            BlessEnergy or MiracleCrystal or RevelationLight or DestinyEnergy or QuantumPoint or Ash => Graded(Standard.Rare),

            ChallengeTicket or ExStar or RuinStone or DStar or TruthSeed or PrismStone or TruthCrystal or TruthStone => Graded(Standard.Epic),

            PrismKey or PrismCard or PrismTicket or MysticToken => Graded(Standard.Mystic),
            EternalToken => Graded(Standard.Eternal),
            PrismPass or ChallengeExTicket or Membership => Graded(Standard.Golden),
            MagicClock or Map => Graded(id == 1 ? Standard.Golden : Standard.Heroic),
            CardTicket => Graded(id switch { 4 => Standard.Epic, 2 or 3 => Standard.Legendary, _ => Standard.Rare }),

            CardMold => M.Data.TryGetCard(id, out var card) ? Graded(card.Grade) : Graded(element.Grade),
            Weapon => C.GetWeaponSpecialGrade(element.Level) is >= 1 and var grade ? $"weapon_{grade}" : "weapon",
            Card when id < 0 => Graded(element.Grade),
            Artifact or DimensionalGear => Graded(element.Grade.ToStandard()),
            MainGrade or ExtendedGrade or ConsumableItem => Graded(element.Grade),
            Gacha => GachaBackground(element) is not Extended.None and var grade ? Graded(grade.ToStandard()) : null,
            EventBuff => element.Grade != Extended.None ? Graded(element.Grade) : BuffBackground(id),

            ProfileFrame => "profile_frame",
            ProfileBanner => "profile_banner",
            ProfileIcon => C.GetDataIdType(id) switch
            {
                DataIdType.Block => "block_01",
                DataIdType.Weapon => "weapon_3",
                DataIdType.DivineBeast => "rank_01",
                DataIdType.ProfileIcon => "profile_icon",
                _ => null,
            },
            _ => null,
        };
    }

    /// <summary>What frames the icon, without "fr_"; only good cards have one.</summary>
    public static string? FrameOf(ElementId element) => element.Type == Card && element.Grade >= Extended.Legendary ? "card" : null;

    /// <summary>The background that the master data gives a draw; None without a row that has one.</summary>
    internal static Extended GachaBackground(ElementId element)
    {
        // The first fitting row decides. Rows without a background are passed over, so a later row
        // for the same draw can still supply one.
        foreach (var row in M.Data.GachaList)
        {
            // A draw is identified by its mode and by its Tag, which holds the row's Id; the
            // element's numeric Id plays no part.
            if (row.IconBackground != Extended.None && row.Mode == element.GameMode && row.Id == element.Tag) return row.IconBackground;
        }
        return Extended.None;
    }

    /// <summary>
    /// The key "weapon_3" in Large becomes "bg_weapon_3_l", and "card" in Small becomes
    /// "fr_card_s". A null or empty key means that the layer stays empty.
    /// </summary>
    private static SpritePlace Around(string kind, string? key, IconSizeType size) => string.IsNullOrEmpty(key) ? default : new(Main, kind + key + size.Suffix);

    /// <summary>
    /// Searches the rows as GachaBackground does, but for a replacement icon; blank ones are passed
    /// over. Without one the name is built from the tag, so the result is never empty.
    /// </summary>
    private static string GachaIcon(ElementId element)
    {
        foreach (var row in M.Data.GachaList)
        {
            if (row.Mode == element.GameMode && row.Id == element.Tag && !string.IsNullOrWhiteSpace(row.ReplacedIcon)) return row.ReplacedIcon;
        }
        return "gacha_" + element.Tag;
    }

    /// <summary>
    /// Finds the buff's row by id and grade and shows the picture of the stat that it raises, under
    /// the same "bo_" prefix as Bonus icons. Without a row, id 7 gives "buff_7".
    /// </summary>
    private static string BuffIcon(ElementId element)
    {
        // Rows hold standard grades and elements extended ones, so the two compare only after
        // conversion.
        var grade = element.Grade.ToStandard();
        foreach (var row in M.Data.ItemStatList)
        {
            if (row.Id == element.Id && row.Grade == grade) return "bo_" + row.Type.ToSnakeCase();
        }
        return $"buff_{element.Id}";
    }

    /// <summary>
    /// Serves buffs whose element has no grade. The Tag of the first row with this id and no grade
    /// is the whole key, without "gr_"; when it is empty, or no row fits, there is no background.
    /// </summary>
    private static string? BuffBackground(int id)
    {
        foreach (var row in M.Data.ItemStatList)
        {
            if (row.Id == id && row.Grade == Standard.None) return row.Tag;
        }
        return null;
    }

    /// <summary>
    /// Two overloads let callers pass either kind of grade; both build the key from the member's
    /// name, so Golden becomes "gr_golden".
    /// </summary>
    private static string Graded(Standard grade) => "gr_" + grade.ToSnakeCase();
    private static string Graded(Extended grade) => "gr_" + grade.ToSnakeCase();
}
