/*
 * Lets artifacts with their mystic cubes, and gears with their dimensional systems, share the slot
 * logic of ItemSlots. Items, slots and holders give that logic their ids, counts and slot arrays
 * through explicit interface members, while the holders' public methods only hand Slots on to it.
 * The eternity cube stands apart: it marks the artifacts it was given as bits in Flags.
 */
namespace HollowLantern;

// An artifact goes into its mystic cube, a gear into its dimensional system.
public partial class UserData
{
    public partial record struct ArtifactData : IItemStack
    {
        ExtendedGradeItemId IItemStack.Key { readonly get => Id; set => Id = value; }
        int IItemStack.Copies { readonly get => Count; set => Count = value; }
    }

    public partial record struct DimensionalGearData : IItemStack
    {
        ExtendedGradeItemId IItemStack.Key { readonly get => Id; set => Id = value; }
        int IItemStack.Copies { readonly get => Count; set => Count = value; }
    }

    public partial record struct MysticCubeSlotData : IItemSlot
    {
        /// <summary>
        /// Stored as a number: anything above 0 reads as unlocked, and setting writes only 1 or 0.
        /// </summary>
        public bool IsUnlocked { readonly get => IsUnlockedValue > 0; set => IsUnlockedValue = value ? 1 : 0; }
        public MasterExtendedGradeType ItemGrade { readonly get => (MasterExtendedGradeType)ItemGradeValue; set => ItemGradeValue = (int)value; }
        /// <summary>
        /// A slot names its item by grade and copy alone; the item's id is that of the holder.
        /// </summary>
        int IItemSlot.Copy { readonly get => ItemIndex; set => ItemIndex = value; }
    }

    public partial record struct DimensionalSystemSlotData : IItemSlot
    {
        public bool IsUnlocked { readonly get => IsUnlockedValue > 0; set => IsUnlockedValue = value ? 1 : 0; }
        public MasterExtendedGradeType ItemGrade { readonly get => (MasterExtendedGradeType)ItemGradeValue; set => ItemGradeValue = (int)value; }
        int IItemSlot.Copy { readonly get => ItemIndex; set => ItemIndex = value; }
    }

    public partial record struct MysticCubeData : IItemHolder<MysticCubeSlotData>
    {
        int IItemHolder<MysticCubeSlotData>.ItemId { readonly get => Id; set => Id = value; }
        MysticCubeSlotData[]? IItemHolder<MysticCubeSlotData>.Places { readonly get => Slots; set => Slots = value; }

        public readonly MysticCubeSlotData GetSlot(int index) => ItemSlots.Get(Slots, index);
        /// <summary>
        /// Slots goes by reference, so ItemSlots.Set can put another array in its place. The record
        /// is a struct, so a call on a copy may leave the stored record without that array.
        /// </summary>
        public void SetSlot(int index, MysticCubeSlotData slot) => ItemSlots.Set(ref Slots, index, slot);
        public readonly int GetUnlockedSlotCount() => ItemSlots.CountUnlocked(Slots);
        public readonly bool IsEquipped(MasterExtendedGradeType grade, int itemIndex) => ItemSlots.IsEquipped(Slots, grade, itemIndex);
        /// <summary>
        /// Readonly, since the array itself isn't replaced; a change can only land in its elements,
        /// which copies of this record holding the same array see too.
        /// </summary>
        public readonly bool Unequip(MasterExtendedGradeType grade, int itemIndex) => ItemSlots.Unequip(Slots, grade, itemIndex);
        public readonly bool OnRemoved(MasterExtendedGradeType grade, int itemIndex) => ItemSlots.OnRemoved(Slots, grade, itemIndex);
    }

    public partial record struct DimensionalSystemData : IItemHolder<DimensionalSystemSlotData>
    {
        int IItemHolder<DimensionalSystemSlotData>.ItemId { readonly get => Id; set => Id = value; }
        DimensionalSystemSlotData[]? IItemHolder<DimensionalSystemSlotData>.Places { readonly get => Slots; set => Slots = value; }

        public readonly DimensionalSystemSlotData GetSlot(int index) => ItemSlots.Get(Slots, index);
        public void SetSlot(int index, DimensionalSystemSlotData slot) => ItemSlots.Set(ref Slots, index, slot);
        public readonly int GetUnlockedSlotCount() => ItemSlots.CountUnlocked(Slots);
        public readonly bool IsEquipped(MasterExtendedGradeType grade, int itemIndex) => ItemSlots.IsEquipped(Slots, grade, itemIndex);
        public readonly bool Unequip(MasterExtendedGradeType grade, int itemIndex) => ItemSlots.Unequip(Slots, grade, itemIndex);
        public readonly bool OnRemoved(MasterExtendedGradeType grade, int itemIndex) => ItemSlots.OnRemoved(Slots, grade, itemIndex);
    }

    public partial record struct EternityCubeData
    {
        /// <summary>The artifact that the cube asks for there was given.</summary>
        public readonly bool IsCompleted(int index) => (Flags & 1 << index) != 0;
        /// <summary>
        /// Index 0 sets 1 and index 2 sets 4, so both together give Flags 5. With three artifacts
        /// asked for, the cube is complete only when Flags is exactly 7, so an index at or above
        /// ArtifactCount would keep it from ever being so. The shift uses the low five bits of the
        /// index: 32 would mark 0.
        /// </summary>
        public void SetCompleted(int index) => Flags |= 1 << index;
        public void Clear() => Flags = 0;

        /// <summary>Every artifact that the cube asks for was given.</summary>
        public readonly bool IsAllCompleted => M.Data.TryGetEternityCube(Id, out var row) && Flags == (1 << row.ArtifactCount) - 1;
    }
}
