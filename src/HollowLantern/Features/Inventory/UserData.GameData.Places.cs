namespace HollowLantern;

public partial class UserData
{
    // Each item has a holder with nine places. One is bought once and for good, and takes a copy of any grade.
    public partial class GameData
    {
        /// <summary>Places may be bought in any order. The price follows how many are open.</summary>
        public ResultCode UnlockPlace(ItemKind kind, int id, int index, Action<ResultCode>? onResult = null)
        {
            if (!IsPlace(kind, index)) return Answer(ResultCode.OutOfRange, onResult);
            if (!kind.IsKnown(id)) return Answer(kind.NotFound, onResult);
            var place = kind.GetPlace(this, id, index);
            if (place.IsUnlocked) return Answer(ResultCode.AlreadyHaveOrSet, onResult);
            var payment = ModifyPrismCrystal(-kind.PlacePrice(kind.CountUnlockedPlaces(this, id)));
            return payment == ResultCode.Success ? SetPlace(kind, id, index, place with { IsUnlocked = true }, onResult) : Answer(payment, onResult);
        }

        /// <summary>A copy that was there before is free again. Who offers this has seen to it that the place is open.</summary>
        public ResultCode FillPlace(ItemKind kind, ElementId elementId, int index, Action<ResultCode>? onResult = null)
        {
            if (!IsPlace(kind, index)) return Answer(ResultCode.OutOfRange, onResult);
            if (CheckOwned(kind, elementId) != ResultCode.Success) return Answer(ResultCode.ItemNotOwned, onResult);
            if (IsInPlace(kind, elementId)) return Answer(kind.InPlace, onResult);
            var place = kind.GetPlace(this, elementId.Id, index);
            return SetPlace(kind, elementId.Id, index, place with { Grade = elementId.Grade, Index = elementId.Index }, onResult);
        }

        public ResultCode ClearPlace(ItemKind kind, int id, int index, Action<ResultCode>? onResult = null) =>
            IsPlace(kind, index) ? SetPlace(kind, id, index, new(kind.GetPlace(this, id, index).IsUnlocked, default, 0), onResult) : Answer(ResultCode.OutOfRange, onResult);

        private static bool IsPlace(ItemKind kind, int index) => (uint)index < (uint)kind.PlaceCount;

        private ResultCode SetPlace(ItemKind kind, int id, int index, ItemPlace place, Action<ResultCode>? onResult)
        {
            kind.SetPlace(this, id, index, place);
            Answer(ResultCode.Success, onResult);
            TellHolderChanged(kind, id);
            return ResultCode.Success;
        }

        /// <summary>Gives an artifact away for ever, to one of the niches of an eternity cube.</summary>
        public ResultCode CompleteEternityCube(int id, int sourceIndex, ElementId elementId, Action<ResultCode>? onResult = null)
        {
            if (!M.Data.TryGetEternityCube(id, out var row)) return Answer(ResultCode.NotFoundEternityCube, onResult);
            if (sourceIndex < 0 || sourceIndex >= row.ArtifactCount) return Answer(ResultCode.OutOfRange, onResult);
            var cube = GetEternityCubeData(id);
            if (cube.IsCompleted(sourceIndex)) return Answer(ResultCode.AlreadyHaveOrSet, onResult);
            if (!row.GetElementId(sourceIndex).EqualWithoutIndex(elementId)) return Answer(ResultCode.NeedSameGradeArtifact, onResult);
            var result = IsEquippedArtifact(elementId) ? ResultCode.ItemUsing : RemoveArtifact(elementId);
            if (result != ResultCode.Success) return Answer(result, onResult);
            cube.SetCompleted(sourceIndex);
            _eternityCubes[id] = cube;
            Answer(ResultCode.Success, onResult);
            Data?.OnEternityCubeChanged.SafeInvoke(this, id);
            RaiseValueChanged(MasterElementType.EternityCube, id);
            return ResultCode.Success;
        }
    }
}
