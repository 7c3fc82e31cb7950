using System.Buffers;

namespace HollowLantern;

public partial class UserData
{
    // Several copies become one of the next grade, or what they are worth. Copies in a place are never touched.
    public partial class GameData
    {
        internal const MasterExtendedGradeType LastMerged = MasterExtendedGradeType.MysticPlus;

        public bool IsMergeAvailable(ItemKind kind, ExtendedGradeItemId id)
        {
            var count = kind.Count(this, id);
            if (count == 0 || id.Grade > LastMerged || CheckMergeCost(kind.MergeCost(id.Grade)) != ResultCode.Success) return false;
            for (var i = 0; i < kind.PlaceCount; i++)
            {
                if (kind.GetPlace(this, id.ItemId, i).Grade == id.Grade) count--;
            }
            return count >= kind.MergeSourceCount(id.Grade);
        }

        public bool IsAutoMergeAvailable(ItemKind kind, ExtendedGradeTypeFlag gradeFlag)
        {
            List<ItemStack> stacks = [];
            kind.Read(this, stacks);
            return stacks.Exists(stack => IsChosen(stack.Id, gradeFlag) && IsMergeAvailable(kind, stack.Id));
        }

        /// <summary>Makes one copy of the next grade out of all that are named.</summary>
        public ResultCode Merge(ItemKind kind, IList<ElementId>? ids, out ElementInfo resultInfo, Action<ResultCode>? onResult = null)
        {
            resultInfo = default;
            var result = CheckMerge(kind, ids);
            if (result == ResultCode.Success) result = RemoveAll(kind, ids!);
            if (result != ResultCode.Success) return Answer(result, onResult);
            var (id, grade) = (ids![0].Id, ids[0].Grade);
            resultInfo = new() { GameMode = _gameMode, Type = kind.Element, Id = id, Grade = grade + 1 };
            AddItem(kind, new(id, grade + 1), 1);
            PayMergeCost(kind.MergeCost(grade));
            Progress(kind.MergeMission, 1);
            return Answer(ResultCode.Success, onResult);
        }

        private ResultCode CheckMerge(ItemKind kind, IList<ElementId>? ids)
        {
            if (ids is not { Count: > 0 }) return kind.TooFew;
            if (IsAnyInPlace(kind, ids)) return ResultCode.ItemUsing;
            var first = ids[0];
            if (first.Grade > LastMerged) return ResultCode.ReachedLimitation;
            foreach (var id in ids)
            {
                if (id.Id != first.Id) return ResultCode.NeedSameItem;
                if (id.Grade != first.Grade) return ResultCode.NeedSameGrade;
            }
            return ids.Count < kind.MergeSourceCount(first.Grade) ? kind.TooFew : CheckMergeCost(kind.MergeCost(first.Grade));
        }

        private bool IsAnyInPlace(ItemKind kind, IList<ElementId> ids)
        {
            foreach (var id in ids)
            {
                if (IsInPlace(kind, id)) return true;
            }
            return false;
        }

        /// <summary>Takes all named copies away, or none: each must be there, and be named once.</summary>
        private ResultCode RemoveAll(ItemKind kind, IList<ElementId> ids)
        {
            var rented = ArrayPool<ElementId>.Shared.Rent(ids.Count);
            ids.CopyTo(rented, 0);
            var copies = rented.AsSpan(0, ids.Count);
            // Copies move up when one goes: the last ones first, so that each is still where it is said to be.
            copies.Sort(static (a, b) => b.Index != a.Index ? b.Index.CompareTo(a.Index) : a.Id != b.Id ? a.Id.CompareTo(b.Id) : a.Grade.CompareTo(b.Grade));
            var result = ResultCode.Success;
            for (var i = 0; i < copies.Length && result == ResultCode.Success; i++)
            {
                var isTwice = i > 0 && (copies[i].Id, copies[i].Grade, copies[i].Index) == (copies[i - 1].Id, copies[i - 1].Grade, copies[i - 1].Index);
                result = isTwice ? ResultCode.InvalidArgument : CheckOwned(kind, copies[i]);
            }
            if (result == ResultCode.Success)
            {
                foreach (var copy in copies) RemoveItem(kind, copy);
            }
            ArrayPool<ElementId>.Shared.Return(rented, clearArray: true);
            return result;
        }

        private ResultCode CheckMergeCost(ArtifactMergeCost cost) =>
            _mysticToken < cost.MysticToken ? ResultCode.NotEnoughMysticToken
            : _prismStone < cost.PrismStone ? ResultCode.NotEnoughPrismStone
            : _prismCrystal < cost.PrismCrystal ? ResultCode.NotEnoughPrismCrystal
            : ResultCode.Success;

        private void PayMergeCost(ArtifactMergeCost cost)
        {
            if (cost.MysticToken > 0) ModifyMysticToken(-cost.MysticToken);
            if (cost.PrismStone > 0) ModifyPrismStone(-cost.PrismStone);
            if (cost.PrismCrystal > 0) ModifyPrismCrystal(-cost.PrismCrystal);
        }

        /// <summary>
        /// Merges all that can be merged and paid for in the chosen grades. Each stack merges once in a round, and what was made waits for the
        /// next one, so that nothing runs ahead and takes the crystals of the others.
        /// </summary>
        /// <param name="resultInfos">What was gained in the end, the best first.</param>
        public ResultCode AutoMerge(ItemKind kind, ExtendedGradeTypeFlag gradeFlag, out List<ElementInfo> resultInfos, Action<ResultCode>? onResult = null)
        {
            Dictionary<long, int> gains = [];
            List<ItemStack> stacks = [];
            int merged = 0, before;
            do
            {
                before = merged;
                kind.Read(this, stacks);
                foreach (var stack in stacks)
                {
                    if (stack.Count < 1 || stack.Id.Grade > LastMerged || !IsChosen(stack.Id, gradeFlag) || !TryMergeFree(kind, stack)) continue;
                    merged++;
                    var next = new ExtendedGradeItemId(stack.Id.ItemId, stack.Id.Grade + 1);
                    gains[stack.Id] = gains.GetValueOrDefault(stack.Id) - kind.MergeSourceCount(stack.Id.Grade);
                    gains[next] = gains.GetValueOrDefault(next) + 1;
                }
            }
            while (merged > before);

            resultInfos = [];
            foreach (var (key, gain) in gains)
            {
                if (gain < 1) continue;
                var id = new ExtendedGradeItemId(key);
                resultInfos.Add(new() { GameMode = _gameMode, Type = kind.Element, Id = id.ItemId, Grade = id.Grade, Index = kind.Count(this, id) - gain, FreeCount = gain });
            }
            resultInfos.Sort(static (a, b) => a.Grade != b.Grade ? b.Grade.CompareTo(a.Grade) : a.Id.CompareTo(b.Id));
            Progress(kind.MergeMission, merged);
            return Answer(ResultCode.Success, onResult);
        }

        private bool TryMergeFree(ItemKind kind, ItemStack stack)
        {
            var (id, grade) = (stack.Id.ItemId, stack.Id.Grade);
            var cost = kind.MergeCost(grade);
            if (CheckMergeCost(cost) != ResultCode.Success) return false;
            Span<int> copies = stackalloc int[kind.MergeSourceCount(grade)];
            var found = 0;
            for (var copy = stack.Count - 1; copy >= 0 && found < copies.Length; copy--)
            {
                if (!kind.IsInPlace(this, id, grade, copy)) copies[found++] = copy;
            }
            if (found < copies.Length) return false;
            PayMergeCost(cost);
            foreach (var copy in copies) RemoveItem(kind, new() { Id = id, Grade = grade, Index = copy });
            AddItem(kind, new(id, grade + 1), 1);
            return true;
        }

        /// <summary>Takes copies apart, also of several items and grades.</summary>
        public ResultCode Dissolve(ItemKind kind, IList<ElementId>? ids, out RewardResultInfo? rewardResultInfo, Action<ResultCode>? onResult = null)
        {
            rewardResultInfo = null;
            if (ids is not { Count: > 0 }) return Answer(ResultCode.InvalidArgument, onResult);
            if (IsAnyInPlace(kind, ids)) return Answer(ResultCode.ItemUsing, onResult);
            List<ElementInfo> rewards = [];
            foreach (var id in ids)
            {
                var (first, second) = kind.DissolveReward(id with { GameMode = _gameMode });
                if (!first.IsValid && !second.IsValid) return Answer(ResultCode.InvalidOperation, onResult);
                if (first.IsValid) C.Merge(rewards, first);
                if (second.IsValid) C.Merge(rewards, second);
            }
            var result = RemoveAll(kind, ids);
            if (result != ResultCode.Success) return Answer(result, onResult);
            Data.AddRewards(rewards, out rewardResultInfo);
            Progress(kind.DissolveMission, ids.Count);
            return Answer(ResultCode.Success, onResult);
        }
    }
}
