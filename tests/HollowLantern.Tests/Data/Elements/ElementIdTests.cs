/*
 * Pins down the value behaviour of ElementId and of the ids that pack two numbers into one: saved
 * form, equality, hash, matching and sort order. Most checks start from Full and change one field,
 * so a field left out of a comparison shows up by itself. Saved keys are compared as literal text
 * because stored data depends on them.
 */
using static MasterData.MasterElementType;

namespace HollowLantern.Tests.Data.Elements;

public class ElementIdTests
{
    /// <summary>
    /// No field holds its default, so resetting any one of them makes a different id.
    /// </summary>
    private static readonly ElementId Full = new()
    {
        GameMode = MasterGameModeType.Main, Type = Card, Id = 6001, SubId = 2, Grade = MasterExtendedGradeType.Epic,
        Level = 3, Enhance = 4, Index = 5, Tag = "x",
    };

    [Fact]
    public void Is_saved_under_short_keys()
    {
        Assert.Equal("""{"g":"Main","t":"Card","k":6001,"x":2,"r":"Epic","v":3,"h":4,"i":5,"e":"x"}""", J.Encode(Full));
        Assert.Equal(Full, J.Decode<ElementId>(J.Encode(Full)));
        // Fields with default values are left out, so an empty id is saved as an empty object and
        // read back from one.
        Assert.Equal("{}", J.Encode(default(ElementId)));
        Assert.Equal(default, J.Decode<ElementId>("{}"));
        Assert.Equal("EID(Main/Card/6001/2)(R:Epic)(Lv:3)(Eh:4)(Idx:5)(x)", Full.ToString());
    }

    [Fact]
    public void Everything_counts_in_equality_and_the_index_not_in_the_order()
    {
        ElementId[] others =
        [
            Full with { GameMode = 0 }, Full with { Type = 0 }, Full with { Id = 0 }, Full with { SubId = 0 }, Full with { Grade = 0 },
            Full with { Level = 0 }, Full with { Enhance = 0 }, Full with { Tag = "X" },
        ];
        // Tag "X" differs from "x" only in case, which counts as a difference.
        Assert.All(others, other =>
        {
            Assert.NotEqual(Full, other);
            Assert.False(Full.EqualWithoutIndex(other));
            // Swapping the two sides must turn the sign round, or sorting becomes unreliable.
            Assert.Equal(-Math.Sign(Full.CompareTo(other)), Math.Sign(other.CompareTo(Full)));
            Assert.NotEqual(0, Full.CompareTo(other));
            Assert.False(Full.CheckOnlyValidData(other));
            // Unset fields of the receiver match anything. An id with Level 0 therefore accepts
            // Full, while Full rejects it; the changed tag is set, so it fails both ways.
            Assert.Equal(other.Tag == Full.Tag, other.CheckOnlyValidData(Full));
        });

        var elsewhere = Full with { Index = 6 };
        // Unequal ids can compare as 0 here, so a sorted set would keep only one of the two.
        Assert.True(Full != elsewhere && Full.EqualWithoutIndex(elsewhere) && Full.CompareTo(elsewhere) == 0);
        Assert.Equal(Full with { Tag = null }, Full with { Tag = "" });
        // Null and empty tags are equal, so their hashes have to agree for dictionary lookups to
        // work.
        Assert.Equal((Full with { Tag = null }).GetHashCode(), (Full with { Tag = "" }).GetHashCode());
    }

    [Fact]
    public void Lists_show_kinds_in_their_order_and_higher_grades_first()
    {
        // Grade goes before id, so Epic card 2 precedes Rare card 1. With the rest equal, the
        // lower Enhance comes first.
        ElementId[] sorted =
        [
            new() { Type = Research, Id = 9 }, // kinds without a place come first
            new() { Type = Gem },
            new() { Type = Gold },
            new() { Type = Card, Id = 2, Grade = MasterExtendedGradeType.Epic },
            new() { Type = Card, Id = 1, Grade = MasterExtendedGradeType.Rare, Enhance = 3 },
            new() { Type = Card, Id = 1, Grade = MasterExtendedGradeType.Rare, Enhance = 5 },
            new() { Type = Artifact },
        ];
        // Order is a stable sort, so starting from the reversed list exposes any pair that wrongly
        // compares as equal.
        Assert.Equal(sorted, sorted.Reverse().Order());
        Assert.Equal("Object must be of type ElementId", Assert.Throws<ArgumentException>(() => Full.CompareTo("x")).Message);
    }

    [Fact]
    public void Packed_ids_hold_both_parts()
    {
        ExtendedGradeItemId artifact = new(7, MasterExtendedGradeType.HeroicPlus);
        // The grade takes the last two digits: 7 * 100 + 5 = 705.
        Assert.Equal((new ExtendedGradeItemId(705), 7, MasterExtendedGradeType.HeroicPlus, "705"), (artifact, artifact.ItemId, artifact.Grade, $"{artifact}"));
        Assert.Equal(artifact, J.Decode<ExtendedGradeItemId>(J.Encode(artifact)));
        Assert.Equal("""{"Value":705,"ItemId":7,"Grade":"HeroicPlus"}""", J.Encode(artifact));
        // Equal numbers in different id types are not equal, even when boxed.
        Assert.False(artifact.Equals((object)new StandardGradeItemId(705)));

        // Both parts carry the sign: -3 * 100 - 12 = -312, and division and remainder towards zero
        // give -3 and -12 back.
        ExplorationAreaId area = new(-3, -12);
        Assert.Equal((-312, -3, -12), (area.Value, area.AreaId, area.DimensionIndex));
    }
}
