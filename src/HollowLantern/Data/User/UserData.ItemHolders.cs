namespace HollowLantern;

// An artifact goes into its mystic cube, a gear into its dimensional system.
public partial class UserData
{
    public partial record struct MysticCubeSlotData : IItemSlot
    {
        public bool IsUnlocked { readonly get => IsUnlockedValue > 0; set => IsUnlockedValue = value ? 1 : 0; }
        public MasterExtendedGradeType ItemGrade { readonly get => (MasterExtendedGradeType)ItemGradeValue; set => ItemGradeValue = (int)value; }
        int IItemSlot.Copy { readonly get => ItemIndex; set => ItemIndex = value; }
    }

    public partial record struct DimensionalSystemSlotData : IItemSlot
    {
        public bool IsUnlocked { readonly get => IsUnlockedValue > 0; set => IsUnlockedValue = value ? 1 : 0; }
        public MasterExtendedGradeType ItemGrade { readonly get => (MasterExtendedGradeType)ItemGradeValue; set => ItemGradeValue = (int)value; }
        int IItemSlot.Copy { readonly get => ItemIndex; set => ItemIndex = value; }
    }

    public partial record struct MysticCubeData
    {
        public readonly MysticCubeSlotData GetSlot(int index) => ItemSlots.Get(Slots, index);
        public void SetSlot(int index, MysticCubeSlotData slot) => ItemSlots.Set(ref Slots, index, slot);
        public readonly int GetUnlockedSlotCount() => ItemSlots.CountUnlocked(Slots);
        public readonly bool IsEquipped(MasterExtendedGradeType grade, int itemIndex) => ItemSlots.IsEquipped(Slots, grade, itemIndex);
        public readonly bool Unequip(MasterExtendedGradeType grade, int itemIndex) => ItemSlots.Unequip(Slots, grade, itemIndex);
        public readonly bool OnRemoved(MasterExtendedGradeType grade, int itemIndex) => ItemSlots.OnRemoved(Slots, grade, itemIndex);
    }

    public partial record struct DimensionalSystemData
    {
        public readonly DimensionalSystemSlotData GetSlot(int index) => ItemSlots.Get(Slots, index);
        public void SetSlot(int index, DimensionalSystemSlotData slot) => ItemSlots.Set(ref Slots, index, slot);
        public readonly int GetUnlockedSlotCount() => ItemSlots.CountUnlocked(Slots);
        public readonly bool IsEquipped(MasterExtendedGradeType grade, int itemIndex) => ItemSlots.IsEquipped(Slots, grade, itemIndex);
        public readonly bool Unequip(MasterExtendedGradeType grade, int itemIndex) => ItemSlots.Unequip(Slots, grade, itemIndex);
        public readonly bool OnRemoved(MasterExtendedGradeType grade, int itemIndex) => ItemSlots.OnRemoved(Slots, grade, itemIndex);
    }

    public partial record struct EternityCubeData
    {
        /// <summary>Every artifact that the cube asks for was given.</summary>
        public readonly bool IsAllCompleted => M.Data.TryGetEternityCube(Id, out var row) && Flags == (1 << row.ArtifactCount) - 1;
    }
}
