/*
 * Finds the text key for an element by its Type and, through GetName, the translated words. Kinds
 * with fixed names use their own type name as key, kinds with rows in the master data go through
 * C.GetDataName, and gachas, products and buffs look in their own tables first. A profile icon
 * whose id belongs to another kind asks again as that kind. The static import lets the kinds stand
 * without their enum's name, except GameMode, which the struct's own field hides.
 */
using static MasterData.MasterElementType;

namespace HollowLantern;

/// <summary>What an element is called.</summary>
public partial struct ElementId
{
    /// <summary>The key of the name's text; none for kinds that have no name. Bought gems and keys may have names of their own.</summary>
    public readonly string? GetNameKey(MasterCurrencyType currency = MasterCurrencyType.None) => Type switch
    {
        Gem or PrismKey => Type.ToSnakeCase() + currency switch
        {
            MasterCurrencyType.Free => "_free",
            MasterCurrencyType.Paid => "_paid",
            _ => "",
        },
        MagicClock => Id == 1 ? "magic_clock_gold" : "magic_clock",
        Map => Id == 1 ? "map_gold" : "map",
        CardTicket => "card_ticket_" + ((MasterGachaTicketType)Id).ToSnakeCase(),

        Mileage or MileageRank or MileageExp or PrismPass or BoosterPoint or MissionPoint or ChallengeTicket or EventPoint or
        Rune or TracePiece or Blessing or ExStar or ExPoint or EventCoin or RuinShard or RuinStone or PrismCard or
        PrismTicket or ChallengeExTicket or Gold or Power or Soul or SpellBook or SciencePoint or PrestigeBonusPoint or
        Ether or TruthSeed or PrismCrystal or Tachyon or PrismStone or TruthCrystal or MysticToken or EternalToken or
        TruthStone or BlessEnergy or MiracleCrystal or RevelationLight or DestinyEnergy or QuantumPoint or Ash or
        SoulUpgrade or SoulEnhance or SoulAltar or Tier or Rank or Field => Type.ToSnakeCase(),
        DShard => "d_shard",
        DStar => "d_star",
        DStone => "d_stone",
        DTechPoint => "d_tech_point",
        DFuel => "d_fuel",
        TCrystal => "t_crystal",

        Research or Weapon or Innovation or Artifact or DimensionalGear or EpicUpgrade or EpicWeaponUpgrade or Brick or
        Character or ProfileFrame or ProfileBanner or Mission or DivineBeast => DataNameKey,
        Card or CardMold => Id >= 0 ? DataNameKey : AnyOfGrade("card"),
        ConsumableItem => Id >= 0 ? DataNameKey : AnyOfGrade("boost_item"),

        MainGrade => Localization.GetNameKey(Grade.ToStandard()),
        ExtendedGrade => Localization.GetNameKey(Grade),
        MasterElementType.GameMode => Localization.GetNameKey("gm_" + GameMode.ToSnakeCase()),
        RankIcon => M.Data.TryGetRank(Id, out var rank) ? Localization.GetNameKey(rank.Name) : "rank",
        RankFrame => M.Data.TryGetRank(Id, out var rank) ? Localization.GetNameKey(rank.Frame) : "rank",
        ScienceRank or DevilOrderRank or WarAIRank or GoldenCubeRank => "desc_refer_" + Type.ToString().ToLowerInvariant(),
        ProfileIcon => C.GetDataIdType(Id) == DataIdType.ProfileIcon ? DataNameKey : (this with { Type = KindOnIcon }).GetNameKey(currency),

        Booster => Localization.GetNameKey("bs_" + ((MasterBoosterType)Id).ToSnakeCase()),
        Challenge => Localization.GetNameKey("ch_" + ((MasterChallengeModeType)Id).ToSnakeCase()),
        Gacha => Localization.GetNameKey(ReplacedGachaName ?? "gacha_" + Tag),
        Membership => ProductNameKey("pr_" + Tag),
        EventBuff => BuffNameKey,
        SpecialBuff => string.IsNullOrEmpty(Tag) ? $"special_buff_{Id}" : Tag,
        Status => Localization.GetNameKey("st_" + ((StatusType)Id).ToString().ToLowerInvariant()),
        _ => null,
    };

    /// <summary>The name in the player's language; none for kinds that have no name.</summary>
    public readonly string? GetName(MasterCurrencyType currency = MasterCurrencyType.None)
    {
        // A null key means the kind has no name, and it is passed on rather than looked up.
        if (GetNameKey(currency) is not { } key) return null;
        if (Type != CardMold) return Localization.Get(key);
        // A mold is named after its card, with the grade taken from the card's row and not from
        // this id. When the id has no card row, the text of the plain key stands in.
        var name = M.Data.TryGetCard(Id, out var card)
            ? Localization.SafeFormat("grade_name", Localization.GetName(card.Grade), Localization.GetName(card.Name))
            : Localization.Get(key);
        // Only here does the word for a mold come in. GetNameKey gives a mold with an id of 0 or
        // more the same key as the card itself, so a screen that shows the key alone can't tell
        // them apart.
        return Localization.SafeFormat("card_mold_x", name);
    }

    /// <summary>What it is for. Only tokens need to be explained.</summary>
    public readonly string? GetDesc(MasterCurrencyType currency = MasterCurrencyType.None) =>
        Type is MysticToken or EternalToken ? Localization.Get(GetNameKey(currency) + "_desc") : null;

    /// <summary>
    /// The table follows from the id's thousands, not from Type: a Weapon with id 3005 is looked up
    /// as kind 3, whatever kind that is.
    /// </summary>
    private readonly string DataNameKey => Localization.GetNameKey(C.GetDataName(Id));

    /// <summary>"Epic card", for one that is still to be drawn.</summary>
    private readonly string AnyOfGrade(string key) => Localization.SafeFormat("grade_name", Localization.GetName(Grade), Localization.Get(key));

    /// <summary>Players may wear pictures of other things; ids without a kind are ranks.</summary>
    private readonly MasterElementType KindOnIcon => C.GetDataIdType(Id).ToMasterElementType() is not MasterElementType.None and var kind ? kind : RankIcon;

    /// <summary>
    /// Null lets GetNameKey fall back to "gacha_" and the tag. Either result still goes through
    /// Localization.GetNameKey, so a row holds a bare name and not a finished key.
    /// </summary>
    private readonly string? ReplacedGachaName
    {
        get
        {
            foreach (var row in M.Data.GachaList)
            {
                // Mode and id must both match. A matching row with a blank replacement doesn't end
                // the search, so a later one can still supply the name.
                if (row.Mode == GameMode && row.Id == Tag && !string.IsNullOrWhiteSpace(row.ReplacedName)) return row.ReplacedName;
            }
            return null;
        }
    }

    /// <summary>
    /// The id comes with its "pr_" already in front: the tag "gold" is looked up as product
    /// "pr_gold". A product's own text key is used as it stands; when that is null or empty, the
    /// key is made from the id.
    /// </summary>
    private static string ProductNameKey(string id) =>
        M.Data.GetProduct(id).NameTextKey is { Length: > 0 } key ? key : Localization.GetNameKey(id);

    private readonly string? BuffNameKey
    {
        get
        {
            // The rows are graded on the standard scale and this id on the extended one, so it is
            // converted once before the search.
            var grade = Grade.ToStandard();
            foreach (var row in M.Data.ItemStatList)
            {
                if (row.Id != Id || row.Grade != grade) continue;
                // The first row with this id and grade decides. Its tag is already a finished key;
                // a blank one gives way to the general description of the stat, chosen by its type
                // and value type.
                return string.IsNullOrWhiteSpace(row.Tag) ? Localization.GetUpgradeDescKey(row.Type, row.ValueType) : row.Tag;
            }
            // Without a row there is no key, and GetName then returns null as for a kind without a
            // name.
            return null;
        }
    }
}

public partial struct ElementInfo
{
    /// <summary>
    /// These three pass the question on to the id inside. The amounts play no part, so whoever
    /// wants the wording for bought gems has to pass Paid, even if the line holds only paid ones.
    /// </summary>
    public readonly string? GetNameKey(MasterCurrencyType currency = MasterCurrencyType.None) => _element.GetNameKey(currency);
    public readonly string? GetName(MasterCurrencyType currency = MasterCurrencyType.None) => _element.GetName(currency);
    public readonly string? GetDesc(MasterCurrencyType currency = MasterCurrencyType.None) => _element.GetDesc(currency);
}
