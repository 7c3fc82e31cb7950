namespace HollowLantern;

public partial class UserData
{
    public partial interface IReadOnlyGameData
    {
        bool IsEquippedArtifact(ElementId elementId);
        bool IsEquippedDimensionalGear(ElementId elementId);

        /// <summary>How many copies there are of the chosen grades.</summary>
        int GetArtifactCount(ExtendedGradeTypeFlag gradeFlag);

        /// <summary>How many copies there are of the chosen grades.</summary>
        int GetDimensionalGearCount(ExtendedGradeTypeFlag gradeFlag);

        int GetItemCount(ItemKind kind, ExtendedGradeTypeFlag gradeFlag);
        int GetItemCount(ItemKind kind, ExtendedGradeItemId id);

        /// <summary>How many of them came since the player last looked through all that he has, in this session. They are the last ones.</summary>
        int GetNewItemCount(ItemKind kind, ExtendedGradeItemId id);

        /// <summary>All that was ever owned, also what is gone, in the order in which it first came.</summary>
        void GetItems(ItemKind kind, List<ItemStack> stacks);

        ItemPlace GetPlace(ItemKind kind, int id, int index);
        int CountUnlockedPlaces(ItemKind kind, int id);
        bool IsInPlace(ItemKind kind, ElementId elementId);
        bool IsMergeAvailable(ItemKind kind, ExtendedGradeItemId id);
        bool IsAutoMergeAvailable(ItemKind kind, ExtendedGradeTypeFlag gradeFlag);
    }

    // Artifacts and gears are owned in copies. An ElementId names one by item, grade and index.
    public partial class GameData
    {
        private readonly Dictionary<(MasterElementType Kind, ExtendedGradeItemId Id), int> _newItems = [];

        public int GetItemCount(ItemKind kind, ExtendedGradeItemId id) => kind.Count(this, id);
        public int GetNewItemCount(ItemKind kind, ExtendedGradeItemId id) => Math.Min(_newItems.GetValueOrDefault((kind.Element, id)), kind.Count(this, id));

        /// <summary>The player has seen them all.</summary>
        public void ForgetNewItems(ItemKind kind)
        {
            foreach (var key in _newItems.Keys)
                if (key.Kind == kind.Element) _newItems.Remove(key);
        }

        public void GetItems(ItemKind kind, List<ItemStack> stacks) => kind.Read(this, stacks);
        public ItemPlace GetPlace(ItemKind kind, int id, int index) => kind.GetPlace(this, id, index);
        public int CountUnlockedPlaces(ItemKind kind, int id) => kind.CountUnlockedPlaces(this, id);
        public bool IsInPlace(ItemKind kind, ElementId elementId) => kind.IsInPlace(this, elementId.Id, elementId.Grade, elementId.Index);

        public int GetItemCount(ItemKind kind, ExtendedGradeTypeFlag gradeFlag)
        {
            List<ItemStack> stacks = [];
            kind.Read(this, stacks);
            return stacks.Sum(stack => IsChosen(stack.Id, gradeFlag) ? stack.Count : 0);
        }

        private static bool IsChosen(ExtendedGradeItemId id, ExtendedGradeTypeFlag gradeFlag) => (id.Grade.ToFlag() & ~gradeFlag) == 0;

        private ResultCode SetItemCount(ItemKind kind, ExtendedGradeItemId id, int count)
        {
            kind.SetCount(this, id, count);
            return ResultCode.Success;
        }

        /// <summary>Missions count gains, not copies.</summary>
        public ResultCode AddItem(ItemKind kind, ExtendedGradeItemId id, int amount)
        {
            if (amount < 1) return ResultCode.InvalidArgument;
            _newItems[(kind.Element, id)] = GetNewItemCount(kind, id) + amount;
            kind.SetCount(this, id, kind.Count(this, id) + amount);
            TellItemChanged(kind, id);
            foreach (var (from, mission) in kind.GainMissions)
            {
                if (id.Grade >= from) Progress(mission, 1);
            }
            return ResultCode.Success;
        }

        /// <summary>Takes one copy away, also out of its place. Of several, take the highest index first.</summary>
        public ResultCode RemoveItem(ItemKind kind, ElementId elementId)
        {
            var id = new ExtendedGradeItemId(elementId.Id, elementId.Grade);
            var result = CheckOwned(kind, elementId);
            if (result != ResultCode.Success) return result;
            if (kind.OnRemoved(this, elementId.Id, elementId.Grade, elementId.Index)) TellHolderChanged(kind, elementId.Id);
            kind.SetCount(this, id, kind.Count(this, id) - 1);
            TellItemChanged(kind, id);
            return ResultCode.Success;
        }

        private ResultCode CheckOwned(ItemKind kind, ElementId elementId) =>
            elementId.Index < 0 ? ResultCode.InvalidArgument
            : elementId.Index >= kind.Count(this, new(elementId.Id, elementId.Grade)) ? ResultCode.ItemNotOwned
            : ResultCode.Success;

        private void TellItemChanged(ItemKind kind, ExtendedGradeItemId id)
        {
            if (Data is not { } data) return;
            kind.Changed(data).SafeInvoke(this, id);
            data.OnValueChanged.SafeInvoke(new ElementId { Type = kind.Element, Id = id.ItemId, Grade = id.Grade });
        }

        private void TellHolderChanged(ItemKind kind, int id)
        {
            if (Data is { } data) kind.HolderChanged(data).SafeInvoke(this, id);
            RaiseValueChanged(kind.HolderElement, id);
        }
    }
}
