using Newtonsoft.Json;

namespace HollowLantern;

/// <summary>
/// A line of a reward, a cost, a shop or a list: an element, how much of it, and how it is shown. Equality counts
/// the amounts and not the flags, so the same gacha with another count is another line.
/// </summary>
[JsonObject(MemberSerialization.OptIn)]
public partial struct ElementInfo : IEquatable<ElementInfo>, IComparable<ElementInfo>
{
    private ElementId _element;

    [JsonProperty("g")] public MasterGameModeType GameMode { readonly get => _element.GameMode; set => _element.GameMode = value; }
    [JsonProperty("t")] public MasterElementType Type { readonly get => _element.Type; set => _element.Type = value; }
    [JsonProperty("k")] public int Id { readonly get => _element.Id; set => _element.Id = value; }
    [JsonProperty("x")] public int SubId { readonly get => _element.SubId; set => _element.SubId = value; }
    [JsonProperty("r")] public MasterExtendedGradeType Grade { readonly get => _element.Grade; set => _element.Grade = value; }
    [JsonProperty("v")] public int Level { readonly get => _element.Level; set => _element.Level = value; }
    [JsonProperty("h")] public int Enhance { readonly get => _element.Enhance; set => _element.Enhance = value; }
    [JsonProperty("i")] public int Index { readonly get => _element.Index; set => _element.Index = value; }
    [JsonProperty("e")] public string? Tag { readonly get => _element.Tag; set => _element.Tag = value; }

    /// <summary>Bought with money.</summary>
    [JsonProperty("c_p")] public LargeNumber PaidCount;
    /// <summary>Earned in play.</summary>
    [JsonProperty("c_f")] public LargeNumber FreeCount;

    [JsonProperty("b_d")] public bool IsDimmed;
    [JsonProperty("b_l")] public bool IsLocked;
    [JsonProperty("b_s")] public bool IsSelected;
    [JsonProperty("b_e")] public bool IsEquipped;
    [JsonProperty("b_c")] public bool IsCompleted;

    public readonly bool IsValid => _element.IsValid;
    public readonly bool IsEmpty => PaidCount <= LargeNumber.Zero && FreeCount <= LargeNumber.Zero;
    public readonly bool IsValidAndNotEmpty => IsValid && !IsEmpty;
    public readonly LargeNumber TotalCount => PaidCount + FreeCount;

    public static ElementInfo FromElementId(ElementId id) => new() { _element = id };
    public readonly ElementId ToElementId() => _element;

    /// <summary>The order of the elements, then the smaller amount first.</summary>
    public readonly int CompareTo(ElementInfo other) =>
        _element.CompareTo(other._element) is not 0 and var byElement ? byElement : TotalCount.CompareTo(other.TotalCount);

    public readonly bool EqualTag(ElementInfo other) => _element.EqualTag(other._element);

    /// <summary>Whether it is the same element, in any amount.</summary>
    public readonly bool EqualsData(ElementInfo other, bool isCompareIndex) =>
        isCompareIndex ? _element == other._element : _element.EqualWithoutIndex(other._element);

    public static bool operator ==(ElementInfo a, ElementInfo b) =>
        a._element == b._element && a.PaidCount == b.PaidCount && a.FreeCount == b.FreeCount;
    public static bool operator !=(ElementInfo a, ElementInfo b) => !(a == b);
    public readonly bool Equals(ElementInfo other) => this == other;
    public override readonly bool Equals(object? obj) => obj is ElementInfo other && this == other;
    public override readonly int GetHashCode() => HashCode.Combine(_element, TotalCount);

    public override readonly string ToString() => $"EIF{_element.Describe()}x{TotalCount}";
}
