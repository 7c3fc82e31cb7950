namespace HollowLantern;

public partial class UserData
{
    // How balances change: Set stores a value, Modify gains or, with a negative amount, spends. No balance falls below zero.
    public partial class GameData
    {
        /// <summary>What differs between balances when they change.</summary>
        private sealed record Balance(
            MasterElementType Element, ResultCode NotEnough, Func<UserData, Action<IReadOnlyGameData>?> Changed,
            MasterMissionType Mission = MasterMissionType.None);

        /// <summary>Stores a balance or one of its totals, and lifts the highest value ever held.</summary>
        private ResultCode Set<T>(Balance balance, ref T amount, ref T max, T value, Action<ResultCode>? onResult) where T : struct, IComparable<T>
        {
            if (value.CompareTo(default) < 0) return Answer(ResultCode.OutOfRange, onResult);
            amount = value;
            AtLeast(ref max, value);
            return TellChanged(balance, onResult);
        }

        private ResultCode Set<T>(Balance balance, ref T amount, T value, Action<ResultCode>? onResult) where T : struct, IComparable<T> =>
            Set(balance, ref amount, ref value, value, onResult);

        private ResultCode Modify(Balance balance, ref LargeNumber now, ref LargeNumber max, ref LargeNumber total, LargeNumber amount, Action<ResultCode>? onResult)
        {
            var (rank, dimension) = (LargeNumber.Zero, LargeNumber.Zero);
            return Modify(balance, ref now, ref max, ref total, ref rank, ref dimension, amount, onResult);
        }

        /// <summary>Only gains count towards the totals. The one of all time takes part in the highest value first.</summary>
        private ResultCode Modify(
            Balance balance, ref LargeNumber now, ref LargeNumber max, ref LargeNumber total, ref LargeNumber totalRank, ref LargeNumber totalDimension,
            LargeNumber amount, Action<ResultCode>? onResult)
        {
            if (now + amount < LargeNumber.Zero) return Answer(balance.NotEnough, onResult);
            now += amount;
            AtLeast(ref max, now);
            AtLeast(ref total, max);
            var isGain = amount > LargeNumber.Zero;
            if (isGain)
            {
                total += amount;
                totalRank += amount;
                totalDimension += amount;
            }
            TellChanged(balance, onResult);
            if (isGain && balance.Mission != MasterMissionType.None) Progress(balance.Mission, amount);
            return ResultCode.Success;
        }

        private ResultCode Modify(Balance balance, ref long now, long amount, Action<ResultCode>? onResult)
        {
            var sum = Sum(now, amount);
            if (sum < 0) return Answer(balance.NotEnough, onResult);
            now = sum;
            TellChanged(balance, onResult);
            if (amount > 0 && balance.Mission != MasterMissionType.None) Progress(balance.Mission, amount);
            return ResultCode.Success;
        }

        private ResultCode TellChanged(Balance balance, Action<ResultCode>? onResult)
        {
            Answer(ResultCode.Success, onResult);
            if (Data is { } data) balance.Changed(data).SafeInvoke(this);
            RaiseValueChanged(balance.Element);
            return ResultCode.Success;
        }

        /// <summary>Every operation ends here: with the code for who called it and for who waits for it.</summary>
        private static ResultCode Answer(ResultCode code, Action<ResultCode>? onResult)
        {
            onResult.SafeInvoke(code);
            return code;
        }

        // Missions count what happens in the main game only.
        private void Progress(MasterMissionType type, long value)
        {
            if (_gameMode == MasterGameModeType.Main) Data?.Mission.Progress(type, value);
        }

        private void Progress(MasterMissionType type, LargeNumber value)
        {
            if (_gameMode == MasterGameModeType.Main) Data?.Mission.Progress(type, value);
        }
    }
}
