using System.Globalization;

namespace HollowLantern;

// Two numbers in one, first × 100 + second: fit to be a key, to be sorted and to be saved.

/// <summary>An artifact or gear of a grade.</summary>
public readonly record struct ExtendedGradeItemId(long Value) : IComparable<ExtendedGradeItemId>
{
    public ExtendedGradeItemId(int itemId, MasterExtendedGradeType grade) : this(itemId * 100 + (int)grade) { }

    public int ItemId => (int)(Value / 100);
    public MasterExtendedGradeType Grade => (MasterExtendedGradeType)(Value % 100);

    public int CompareTo(ExtendedGradeItemId other) => Value.CompareTo(other.Value);
    public override string ToString() => Value.ToString(CultureInfo.InvariantCulture);
    public static implicit operator long(ExtendedGradeItemId id) => id.Value;
    public static implicit operator ExtendedGradeItemId(long value) => new(value);
}

/// <summary>An item of a grade.</summary>
public readonly record struct StandardGradeItemId(long Value) : IComparable<StandardGradeItemId>
{
    public StandardGradeItemId(int itemId, MasterStandardGradeType grade) : this(itemId * 100 + (int)grade) { }

    public int ItemId => (int)(Value / 100);
    public MasterStandardGradeType Grade => (MasterStandardGradeType)(Value % 100);

    public int CompareTo(StandardGradeItemId other) => Value.CompareTo(other.Value);
    public override string ToString() => Value.ToString(CultureInfo.InvariantCulture);
    public static implicit operator long(StandardGradeItemId id) => id.Value;
    public static implicit operator StandardGradeItemId(long value) => new(value);
}

/// <summary>A consumable item of a grade.</summary>
public readonly record struct ConsumableItemId(long Value) : IComparable<ConsumableItemId>
{
    public ConsumableItemId(int itemId, MasterStandardGradeType grade) : this(itemId * 100 + (int)grade) { }

    public int ItemId => (int)(Value / 100);
    public MasterStandardGradeType Grade => (MasterStandardGradeType)(Value % 100);

    public int CompareTo(ConsumableItemId other) => Value.CompareTo(other.Value);
    public override string ToString() => Value.ToString(CultureInfo.InvariantCulture);
    public static implicit operator long(ConsumableItemId id) => id.Value;
    public static implicit operator ConsumableItemId(long value) => new(value);
}

/// <summary>A cell of the truth path, by its id and grade.</summary>
public readonly record struct GradeId(int Value) : IComparable<GradeId>
{
    public GradeId(int itemId, MasterExtendedGradeType grade) : this(itemId * 100 + (int)grade) { }

    public int ItemId => Value / 100;
    public MasterExtendedGradeType Grade => (MasterExtendedGradeType)(Value % 100);

    public int CompareTo(GradeId other) => Value.CompareTo(other.Value);
    public override string ToString() => Value.ToString(CultureInfo.InvariantCulture);
    public static implicit operator int(GradeId id) => id.Value;
    public static implicit operator GradeId(int value) => new(value);
}

/// <summary>An area of exploration in a dimension.</summary>
public readonly record struct ExplorationAreaId(int Value) : IComparable<ExplorationAreaId>
{
    public ExplorationAreaId(int areaId, int dimensionIndex) : this(areaId * 100 + dimensionIndex) { }

    public int AreaId => Value / 100;
    public int DimensionIndex => Value % 100;

    public int CompareTo(ExplorationAreaId other) => Value.CompareTo(other.Value);
    public override string ToString() => Value.ToString(CultureInfo.InvariantCulture);
    public static implicit operator int(ExplorationAreaId id) => id.Value;
    public static implicit operator ExplorationAreaId(int value) => new(value);
}
