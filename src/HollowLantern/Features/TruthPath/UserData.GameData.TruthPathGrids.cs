using static MasterData.MasterExtendedGradeType;

namespace HollowLantern;

public partial class UserData
{
    // How boards are drawn: good cells everywhere, but for a few red ones that take away.
    public partial class GameData
    {
        private static int TruthPathSide => Math.Max(M.Data.TruthPathSetting.GridSize, 2);

        public ResultCode SetTruthPathGridCost(int cost)
        {
            var s = M.Data.TruthPathSetting;
            _truthPathGridCost = Math.Max(Math.Min(cost / s.CostUnit * s.CostUnit, s.CostMax), s.CostUnit);
            Data?.OnTruthPathGridCostChanged.SafeInvoke(this);
            return ResultCode.Success;
        }

        public ResultCode CreateTruthPathGrid(UpgradeStatus? upgradeStatus)
        {
            var s = M.Data.TruthPathSetting;
            if (_truthPathPlayData.IsPlaying) return ResultCode.InvalidOperation;
            if (_truthPathGridCompletedCount >= s.DayLimit) return ResultCode.TruthPathPlayCountExhausted;
            if (_truthPathGridDataList.Count >= s.GridCreationCount) return ResultCode.ReachedLimitation;
            var payment = ModifyTruthCrystal(-_truthPathGridCost);
            if (payment != ResultCode.Success) return payment;
            _truthPathGridDataList.Add(DrawGrid(upgradeStatus?.Get(MasterUpgradeType.TruthPathMysticGrade, 0) ?? 0));
            Data?.OnTruthPathGridCreated.SafeInvoke(this);
            MainManager.ReserveLocalSave();
            return ResultCode.Success;
        }

        private TruthPathGridData DrawGrid(int mystic)
        {
            var cells = new int[TruthPathSide * TruthPathSide];
            var start = Rand.Next(cells.Length);
            var end = DrawEnd(start, cells.Length);

            var kinds = new List<DecWeightValue<int>>();
            foreach (var row in M.Data.TruthPathList) kinds.Add(new() { Value = row.Id, Weight = (decimal)row.Weight });
            var grades = new List<DecWeightValue<MasterStandardGradeType>>();
            var costLevel = _truthPathGridCost / M.Data.TruthPathSetting.CostUnit;
            FillGradeOdds(grades, mystic, grade => Expression.TruthPathGradeWeight(grade, costLevel));
            var candidates = new List<int>();
            for (var index = 0; index < cells.Length; index++)
            {
                if (index == start || index == end) continue;
                var kind = DecWeightUtility.SelectElement(kinds, Rand).Value;
                cells[index] = new GradeId(kind, DecWeightUtility.SelectElement(grades, Rand).Value.ToExtended());
                candidates.Add(index);
            }
            Redden(cells, candidates);
            return new() { Cells = cells, Start = start, End = end };
        }

        /// <summary>Two rows and two columns away, if the board is large enough.</summary>
        private static int DrawEnd(int start, int count)
        {
            var side = TruthPathSide;
            var (far, others) = (new List<int>(), new List<int>());
            for (var index = 0; index < count; index++)
            {
                if (index == start) continue;
                others.Add(index);
                if (Math.Abs(index / side - start / side) >= 2 && Math.Abs(index % side - start % side) >= 2) far.Add(index);
            }
            var ends = far.Count > 0 ? far : others;
            return ends[Rand.Next(ends.Count)];
        }

        private static void Redden(int[] cells, List<int> candidates)
        {
            var s = M.Data.TruthPathSetting;
            for (var count = new MinMaxInt(s.RedCellMin, s.RedCellMax).Rand(Rand); count > 0 && candidates.Count > 0;)
            {
                var place = candidates.RandomIndex();
                var index = candidates[place];
                candidates.RemoveAt(place);
                cells[index] = -cells[index];
                if (HasWays(cells))
                {
                    cells[index] = -new GradeId(new GradeId(-cells[index]).ItemId, Rand.NextDouble() < 0.5 ? Rare : Epic).Value;
                    count--;
                }
                else cells[index] = -cells[index];
            }
        }

        /// <summary>Each cell that isn't red has a good one beside it.</summary>
        private static bool HasWays(int[] cells)
        {
            var side = TruthPathSide;
            for (var index = 0; index < cells.Length; index++)
            {
                if (cells[index] < 0) continue;
                var column = index % side;
                var hasWay = index >= side && cells[index - side] > 0 || index + side < cells.Length && cells[index + side] > 0
                    || column > 0 && cells[index - 1] > 0 || column < side - 1 && cells[index + 1] > 0;
                if (!hasWay) return false;
            }
            return true;
        }
    }
}
