namespace HollowLantern;

/// <summary>Copies of an artifact or gear in a grade.</summary>
internal interface IItemStack
{
    ExtendedGradeItemId Key { get; set; }
    int Copies { get; set; }
}

/// <summary>What holds copies of an artifact or gear.</summary>
internal interface IItemHolder<TSlot>
{
    int ItemId { get; set; }
    TSlot[]? Places { get; set; }
}

/// <summary>A place for one copy of an artifact or gear.</summary>
internal interface IItemSlot
{
    bool IsUnlocked { get; set; }
    MasterExtendedGradeType ItemGrade { get; set; }
    int Copy { get; set; }
}

/// <summary>The places of a holder. Copies of an item and grade are numbered; when one goes, those after it move up.</summary>
internal static class ItemSlots
{
    public static T Get<T>(T[]? slots, int index) where T : struct => slots is not null && (uint)index < slots.Length ? slots[index] : default;

    public static void Set<T>(ref T[]? slots, int index, T slot)
    {
        if (slots is null || slots.Length <= index) Array.Resize(ref slots, index + 1);
        slots[index] = slot;
    }

    public static int CountUnlocked<T>(T[]? slots) where T : struct, IItemSlot
    {
        var count = 0;
        foreach (ref readonly var slot in slots.AsSpan())
        {
            if (slot.IsUnlocked) count++;
        }
        return count;
    }

    public static bool IsEquipped<T>(T[]? slots, MasterExtendedGradeType grade, int copy) where T : struct, IItemSlot
    {
        foreach (ref readonly var slot in slots.AsSpan())
        {
            if (slot.ItemGrade == grade && slot.Copy == copy) return true;
        }
        return false;
    }

    public static bool Unequip<T>(T[]? slots, MasterExtendedGradeType grade, int copy) where T : struct, IItemSlot
    {
        var isChanged = false;
        foreach (ref var slot in slots.AsSpan())
        {
            if (slot.ItemGrade != grade || slot.Copy != copy) continue;
            (slot.ItemGrade, slot.Copy) = (MasterExtendedGradeType.None, 0);
            isChanged = true;
        }
        return isChanged;
    }

    /// <summary>A copy has left the inventory.</summary>
    public static bool OnRemoved<T>(T[]? slots, MasterExtendedGradeType grade, int copy) where T : struct, IItemSlot
    {
        var isChanged = Unequip(slots, grade, copy);
        foreach (ref var slot in slots.AsSpan())
        {
            if (slot.ItemGrade != grade || slot.Copy <= copy) continue;
            slot.Copy--;
            isChanged = true;
        }
        return isChanged;
    }
}
