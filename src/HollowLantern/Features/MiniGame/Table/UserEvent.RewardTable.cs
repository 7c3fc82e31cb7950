using static HollowLantern.ResultCode;

namespace HollowLantern;

// The prize table: four rows of four, filled one by one, of which the player takes one line.
public partial class UserEvent
{
    public partial class RewardTableData
    {
        private const int Side = 4;

        public bool IsFull => _rewards.Count >= Side * Side;

        /// <summary>Adds a row.</summary>
        public ResultCode Create(string gachaId)
        {
            if (IsFull) return InvalidOperation;
            var pool = C.GetGachaElements(MasterGameModeType.Main, gachaId);
            for (var i = 0; i < Side; i++)
            {
                var prize = Draw(pool, null);
                _rewards.Add(new() { ElementId = prize.ToElementId(), Count = (int)prize.TotalCount.ToDouble() });
            }
            return Success;
        }

        /// <summary>Takes a row or a column of the full table, and empties it.</summary>
        public ResultCode Select(int index, bool isHorizontal, out RewardResultInfo? rewardResultInfo)
        {
            rewardResultInfo = null;
            if (!IsFull) return InvalidOperation;
            var line = new ElementInfo[Side];
            for (var i = 0; i < Side; i++)
            {
                var cell = _rewards.SafeGet(isHorizontal ? index * Side + i : i * Side + index);
                line[i] = cell.ElementId.ToElementInfo(0, cell.Count);
            }
            _rewards.Clear();
            UserData.Data.AddRewards(line, out rewardResultInfo);
            return Success;
        }
    }
}
