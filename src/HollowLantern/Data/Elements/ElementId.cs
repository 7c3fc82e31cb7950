/*
 * Identifies an element by its kind, mode, numbers, grade and tag, and defines how such ids are
 * compared, sorted, filtered, hashed and saved. Sorting asks the Order tables for the place of a
 * kind or mode, then goes through the other fields. Equality builds on EqualWithoutIndex, and the
 * hash must agree with it. A new field therefore has to be added to the comparison, the equality,
 * the filter, the hash and the description alike. The short JSON keys are the saved form, so
 * changing one makes older data lose that field.
 */
using Newtonsoft.Json;

namespace HollowLantern;

/// <summary>
/// Names any one thing that a player can own, gain, spend, unlock or be shown. Equality counts everything; the order
/// that lists are shown in leaves <see cref="Index"/> out. A missing tag is the same as an empty one.
/// </summary>
[JsonObject(MemberSerialization.OptIn)]
public partial struct ElementId : IEquatable<ElementId>, IComparable<ElementId>, IComparable
{
    /// <summary>None for what belongs to the whole account.</summary>
    [JsonProperty("g")] public MasterGameModeType GameMode;
    [JsonProperty("t")] public MasterElementType Type;
    /// <summary>
    /// Its meaning depends on Type: a master data row for a weapon, an enum value for a booster, 1
    /// for the golden kind of map. A card, mold or consumable below 0 is one of a grade that is not
    /// drawn yet.
    /// </summary>
    [JsonProperty("k")] public int Id;
    [JsonProperty("x")] public int SubId;
    [JsonProperty("r")] public MasterExtendedGradeType Grade;
    [JsonProperty("v")] public int Level;
    [JsonProperty("h")] public int Enhance;
    /// <summary>
    /// Tells apart ids that are otherwise the same. It counts for equality and the hash, so two
    /// such ids are separate keys in a dictionary.
    /// </summary>
    [JsonProperty("i")] public int Index;
    /// <summary>The key of what is named by a text: a gacha, a product, a buff.</summary>
    [JsonProperty("e")] public string? Tag;

    /// <summary>
    /// Looks at the kind alone; the id may still have no row in the master data.
    /// </summary>
    public readonly bool IsValid => Type != MasterElementType.None;

    /// <summary>
    /// An id has no room for amounts, so the paid and free counts are lost on this way. The
    /// overload of ToElementInfo with two amounts sets them anew.
    /// </summary>
    public static ElementId FromElementInfo(ElementInfo info) => info.ToElementId();
    public readonly ElementInfo ToElementInfo() => ElementInfo.FromElementId(this);
    public readonly ElementInfo ToElementInfo(LargeNumber paid, LargeNumber free) =>
        ElementInfo.FromElementId(this) with { PaidCount = paid, FreeCount = free };

    /// <summary>
    /// Goes from the most to the least important field and stops at the first difference. A result
    /// of 0 doesn't mean equal: ids that differ only in Index, or in kinds that share a place, tie.
    /// Don't use it to find duplicates.
    /// </summary>
    public readonly int CompareTo(ElementId other)
    {
        // Kinds with the same place fall through to the next fields, as Rank and RankIcon do, both
        // at 10. Gem at 102 comes before Gold at 200.
        if (Type != other.Type && Order(Type).CompareTo(Order(other.Type)) is not 0 and var byKind) return byKind;
        // The sides are swapped on purpose, so that higher grades come first; the other fields
        // rise.
        if (Grade != other.Grade) return other.Grade.CompareTo(Grade);
        if (Id != other.Id) return Id.CompareTo(other.Id);
        if (SubId != other.SubId) return SubId.CompareTo(other.SubId);
        // Compares by character codes, so the order is the same in all languages. A null tag
        // counts as empty, in line with EqualTag.
        if (!EqualTag(other)) return string.CompareOrdinal(Tag ?? "", other.Tag ?? "");
        if (GameMode != other.GameMode) return Order(GameMode).CompareTo(Order(other.GameMode));
        if (Level != other.Level) return Level.CompareTo(other.Level);
        return Enhance.CompareTo(other.Enhance);
    }

    /// <summary>
    /// Null sorts before any id, while an object of another type is an error and throws.
    /// </summary>
    public readonly int CompareTo(object? obj) => obj switch
    {
        null => 1,
        ElementId other => CompareTo(other),
        _ => throw new ArgumentException($"Object must be of type {nameof(ElementId)}"),
    };

    public readonly bool EqualTag(ElementId other) => string.Equals(Tag ?? "", other.Tag ?? "", StringComparison.Ordinal);

    /// <summary>
    /// The base of the equality operator, which adds only Index. Use it to find the same thing at a
    /// different position.
    /// </summary>
    public readonly bool EqualWithoutIndex(ElementId other) =>
        Type == other.Type && GameMode == other.GameMode && Id == other.Id && SubId == other.SubId && Grade == other.Grade &&
        Level == other.Level && Enhance == other.Enhance && EqualTag(other);

    /// <summary>Whether another id fits this one, read as a filter: what is 0 or empty here fits everything.</summary>
    public readonly bool CheckOnlyValidData(ElementId other) =>
        (Type == 0 || Type == other.Type) &&
        (GameMode == 0 || GameMode == other.GameMode) &&
        (Id == 0 || Id == other.Id) &&
        (SubId == 0 || SubId == other.SubId) &&
        (Grade == 0 || Grade == other.Grade) &&
        (Level == 0 || Level == other.Level) &&
        (Enhance == 0 || Enhance == other.Enhance) &&
        (Index == 0 || Index == other.Index) &&
        (string.IsNullOrEmpty(Tag) || EqualTag(other));

    public static bool operator ==(ElementId a, ElementId b) => a.Index == b.Index && a.EqualWithoutIndex(b);
    public static bool operator !=(ElementId a, ElementId b) => !(a == b);
    public readonly bool Equals(ElementId other) => this == other;
    public override readonly bool Equals(object? obj) => obj is ElementId other && this == other;
    /// <summary>
    /// Equal ids must give equal hashes, so a null tag is hashed as an empty one, just as EqualTag
    /// sees it. Kind and mode are packed into one number because Combine takes at most eight
    /// values. Packing can collide, as kind 105 in mode 0 and kind 5 in mode 1 both give 105, but
    /// that only costs a comparison. The hash differs between runs of the program, so don't save
    /// it.
    /// </summary>
    public override readonly int GetHashCode() =>
        HashCode.Combine((int)Type + (int)GameMode * 100, Id, SubId, Grade, Level, Enhance, Index, (Tag ?? "").GetHashCode());

    public override readonly string ToString() => "EID" + Describe();

    /// <summary>
    /// Leaves the "EID" out, so that another type can put its own prefix before the same
    /// description.
    /// </summary>
    internal readonly string Describe() => $"({GameMode}/{Type}/{Id}/{SubId})(R:{Grade})(Lv:{Level})(Eh:{Enhance})(Idx:{Index})({Tag})";

    /// <summary>
    /// Modes have no table of places as the kinds do: their enum numbers are the order, and
    /// renumbering them reorders the lists.
    /// </summary>
    public static int Order(MasterGameModeType mode) => (int)mode;

    /// <summary>Where a kind stands in lists. Kinds without a place come first.</summary>
    public static int Order(MasterElementType type) => type switch
    {
        MasterElementType.PrismPass => 1,
        MasterElementType.Membership => 2,
        MasterElementType.Character => 3,
        MasterElementType.ProfileFrame => 4,
        MasterElementType.ProfileIcon => 5,
        MasterElementType.ProfileBanner => 6,
        MasterElementType.Rank or MasterElementType.RankIcon or MasterElementType.RankFrame => 10,

        MasterElementType.PrismKey => 100,
        MasterElementType.PrismCard => 101,
        MasterElementType.Gem => 102,
        MasterElementType.Mileage => 110,
        MasterElementType.MileageExp => 111,
        MasterElementType.SpellBook => 120,
        MasterElementType.Rune => 130,
        MasterElementType.Blessing => 131,
        MasterElementType.ExStar => 132,
        MasterElementType.MagicClock => 133,
        MasterElementType.Map => 134,
        MasterElementType.RuinShard => 135,
        MasterElementType.RuinStone => 136,
        MasterElementType.DShard => 137,
        MasterElementType.DStar => 138,
        MasterElementType.PrismCrystal => 140,
        MasterElementType.PrismStone => 141,

        MasterElementType.Gold => 200,
        MasterElementType.Power => 201,
        MasterElementType.Soul => 202,
        MasterElementType.SciencePoint => 203,
        MasterElementType.DStone or MasterElementType.QuantumPoint => 204,
        MasterElementType.Ether => 210,
        MasterElementType.Tachyon => 211,
        MasterElementType.DFuel => 212,
        MasterElementType.TruthSeed => 220,
        MasterElementType.TruthCrystal => 221,
        MasterElementType.TruthStone => 222,
        MasterElementType.BlessEnergy => 230,
        MasterElementType.MiracleCrystal => 231,
        MasterElementType.RevelationLight => 232,
        MasterElementType.DestinyEnergy => 233,
        MasterElementType.TCrystal => 234,
        MasterElementType.Ash => 235,
        MasterElementType.TracePiece => 290,

        MasterElementType.Card => 300,
        MasterElementType.CardMold => 301,
        MasterElementType.DivineBeast => 310,
        MasterElementType.ConsumableItem => 320,
        MasterElementType.MysticToken => 340,
        MasterElementType.EternalToken => 341,
        MasterElementType.PrismTicket => 400,
        MasterElementType.CardTicket => 401,
        MasterElementType.ChallengeExTicket => 410,
        MasterElementType.ChallengeTicket => 411,

        MasterElementType.BoosterPoint => 500,
        MasterElementType.MissionPoint => 510,
        MasterElementType.PrestigeBonusPoint => 520,
        MasterElementType.ShopRefresh => 530,
        MasterElementType.EventCoin => 601,
        MasterElementType.EventPoint => 602,
        MasterElementType.EventBuff => 603,
        MasterElementType.Artifact => 800,
        MasterElementType.DimensionalGear => 801,
        _ => 0,
    };
}
