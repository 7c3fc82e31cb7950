namespace HollowLantern;

/// <summary>How many copies of an item there are in a grade.</summary>
public readonly record struct ItemStack(ExtendedGradeItemId Id, int Count);

/// <summary>One of the places of a holder, and the copy in it.</summary>
public readonly record struct ItemPlace(bool IsUnlocked, MasterExtendedGradeType Grade, int Index)
{
    public bool IsEmpty => Grade == MasterExtendedGradeType.None;
}

/// <summary>What a holder gives to one stat.</summary>
public readonly record struct ItemBonus(MasterUpgradeType Type, MasterUpgradeValueType ValueType, double Value);

/// <summary>
/// A kind of things that are owned in copies of many grades: merged, taken apart, and put into the nine places of their item's holder.
/// All kinds follow the same rules. What differs is said here.
/// </summary>
public abstract class ItemKind
{
    public static ItemKind Artifact => UserData.GameData.ArtifactKind;
    public static ItemKind DimensionalGear => UserData.GameData.GearKind;

    public required MasterElementType Element { get; init; }
    public required MasterElementType HolderElement { get; init; }
    public required int PlaceCount { get; init; }

    public required ResultCode NotFound { get; init; }
    public required ResultCode TooFew { get; init; }

    /// <summary>The copy is in a place already.</summary>
    public required ResultCode InPlace { get; init; }

    /// <summary>Missions that count gains, each from a grade on.</summary>
    public required (MasterExtendedGradeType From, MasterMissionType Mission)[] GainMissions { get; init; }
    public required MasterMissionType MergeMission { get; init; }
    public required MasterMissionType DissolveMission { get; init; }

    public required Func<int, bool> IsKnown { get; init; }
    public required Func<MasterExtendedGradeType, int> MergeSourceCount { get; init; }
    public required Func<MasterExtendedGradeType, ArtifactMergeCost> MergeCost { get; init; }
    public required Func<ElementId, (ElementInfo, ElementInfo)> DissolveReward { get; init; }

    /// <summary>By how many places of the holder are open.</summary>
    public required Func<int, int> PlacePrice { get; init; }

    public required Func<UserData, Action<UserData.IReadOnlyGameData, ExtendedGradeItemId>?> Changed { get; init; }
    public required Func<UserData, Action<UserData.IReadOnlyGameData, int>?> HolderChanged { get; init; }

    /// <summary>What its texts begin with.</summary>
    public required string Words { get; init; }
    public required ResultCode NothingChosen { get; init; }
    public required ResultCode NothingToDissolve { get; init; }

    /// <summary>The order in which the player wants to see them.</summary>
    public required long SortState { get; init; }

    /// <summary>The player's choice of grades, for merging and for taking apart.</summary>
    public required long AutoMergeState { get; init; }
    public required long AutoSelectState { get; init; }

    /// <summary>What a copy does by itself, and what it does after a merge: by id and grade.</summary>
    public required Func<int, MasterExtendedGradeType, string> DescribeMain { get; init; }
    public required Func<int, MasterExtendedGradeType, string> DescribeMerge { get; init; }

    /// <summary>What comes with the first legendary grade, and with the first mystic one.</summary>
    public required Func<int, string> DescribeLegend { get; init; }
    public required Func<int, string> DescribeMystic { get; init; }

    /// <summary>The items that there are.</summary>
    public required Func<IEnumerable<int>> Ids { get; init; }

    /// <summary>What its holders give is written in this colour.</summary>
    public required string HolderColor { get; init; }

    /// <summary>What the holder of an item gives in all.</summary>
    public required Func<UserData.IReadOnlyGameData, int, List<ItemBonus>> Bonuses { get; init; }

    /// <summary>The grades in which it can be taken apart, and so the only ones that there are.</summary>
    public ExtendedGradeTypeFlag Grades() => Enum.GetValues<MasterExtendedGradeType>().Where(IsDissolvable).Aggregate(ExtendedGradeTypeFlag.None, static (all, grade) => all | grade.ToFlag());

    public bool IsDissolvable(MasterExtendedGradeType grade) =>
        DissolveReward(new() { Type = Element, Grade = grade }) is var (first, second) && (first.IsValid || second.IsValid);

    /// <summary>All that a copy does.</summary>
    public string Describe(int id, MasterExtendedGradeType grade)
    {
        var text = DescribeMain(id, grade);
        if (grade >= MasterExtendedGradeType.Legendary) text += "\n" + DescribeLegend(id);
        if (grade >= MasterExtendedGradeType.Mystic) text += "\n" + DescribeMystic(id);
        return text;
    }

    public ElementId Copy(ExtendedGradeItemId id, int index) => new() { Type = Element, Id = id.ItemId, Grade = id.Grade, Index = index };

    internal abstract int Count(UserData.GameData game, ExtendedGradeItemId id);
    internal abstract void SetCount(UserData.GameData game, ExtendedGradeItemId id, int count);

    /// <summary>In the order in which the player first got them.</summary>
    internal abstract void Read(UserData.GameData game, List<ItemStack> stacks);

    internal abstract ItemPlace GetPlace(UserData.GameData game, int id, int index);
    internal abstract void SetPlace(UserData.GameData game, int id, int index, ItemPlace place);
    internal abstract int CountUnlockedPlaces(UserData.GameData game, int id);
    internal abstract bool IsInPlace(UserData.GameData game, int id, MasterExtendedGradeType grade, int copy);

    /// <summary>Places follow a copy that has left. Tells whether any changed.</summary>
    internal abstract bool OnRemoved(UserData.GameData game, int id, MasterExtendedGradeType grade, int copy);
}

/// <summary>Reads and writes the records in which the save keeps a kind.</summary>
internal sealed class ItemKind<TStack, THolder, TPlace>(
    Func<UserData.GameData, Dictionary<long, TStack>> stacks, Func<UserData.GameData, Dictionary<int, THolder>> holders) : ItemKind
    where TStack : struct, IItemStack
    where THolder : struct, IItemHolder<TPlace>
    where TPlace : struct, IItemSlot
{
    internal override int Count(UserData.GameData game, ExtendedGradeItemId id) => stacks(game).GetValueOrDefault(id).Copies;
    internal override void SetCount(UserData.GameData game, ExtendedGradeItemId id, int count) => stacks(game)[id] = new() { Key = id, Copies = count };

    internal override void Read(UserData.GameData game, List<ItemStack> list)
    {
        list.Clear();
        foreach (var stack in stacks(game).Values) list.Add(new(stack.Key, stack.Copies));
    }

    internal override ItemPlace GetPlace(UserData.GameData game, int id, int index)
    {
        var place = ItemSlots.Get(Places(game, id), index);
        return new(place.IsUnlocked, place.ItemGrade, place.Copy);
    }

    internal override void SetPlace(UserData.GameData game, int id, int index, ItemPlace place)
    {
        var places = Places(game, id);
        ItemSlots.Set(ref places, index, new TPlace { IsUnlocked = place.IsUnlocked, ItemGrade = place.Grade, Copy = place.Index });
        holders(game)[id] = new() { ItemId = id, Places = places };
    }

    internal override int CountUnlockedPlaces(UserData.GameData game, int id) => ItemSlots.CountUnlocked(Places(game, id));

    internal override bool IsInPlace(UserData.GameData game, int id, MasterExtendedGradeType grade, int copy) =>
        ItemSlots.IsEquipped(Places(game, id), grade, copy);

    internal override bool OnRemoved(UserData.GameData game, int id, MasterExtendedGradeType grade, int copy) =>
        ItemSlots.OnRemoved(Places(game, id), grade, copy);

    private TPlace[]? Places(UserData.GameData game, int id) => holders(game).GetValueOrDefault(id).Places;
}
