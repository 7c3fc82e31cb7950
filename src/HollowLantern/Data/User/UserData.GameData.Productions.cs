namespace HollowLantern;

public partial class UserData
{
    // Points that come by themselves, so many in each period, and the levels that make them more.
    public partial class GameData
    {
        private delegate void ProductionPrice(int level, UpgradeStatus? upgradeStatus, out LargeNumber result);

        /// <summary>Pays for whole periods, also for those of an absence, and keeps the rest.</summary>
        private ResultCode ProducePoints(
            ref double production, ref Timestamp stamp, double period, LargeNumber points, Purse purse, MasterMissionType mission,
            Func<UserData, Action<IReadOnlyGameData>?> produced)
        {
            production += SecondsSince(ref stamp);
            var count = Math.Floor(production / period);
            if (!(count >= 1.0)) return ResultCode.Success;
            production -= count * period;
            purse.Modify(this, points * count);
            Progress(mission, points * count); // What is produced counts twice.
            if (Data is { } data) produced(data).SafeInvoke(this);
            return ResultCode.Success;
        }

        private ResultCode RaiseProduction(
            ref int level, Purse purse, ProductionPrice price, UpgradeStatus? upgradeStatus, Func<UserData, Action<IReadOnlyGameData>?> changed,
            Action<ResultCode>? onResult)
        {
            price(level, upgradeStatus, out var cost);
            var payment = purse.Modify(this, -cost);
            if (payment != ResultCode.Success) return Answer(payment, onResult);
            level++;
            Answer(ResultCode.Success, onResult);
            if (Data is { } data) changed(data).SafeInvoke(this);
            return ResultCode.Success;
        }

        /// <summary>The time up to now, which the stamp then stands at. With the clock set back there is none, and the stamp waits.</summary>
        private static double SecondsSince(ref Timestamp stamp)
        {
            var now = Timestamp.Now;
            if (!stamp.IsValid) stamp = now;
            if (now.Value <= stamp.Value) return 0.0;
            var seconds = (now - stamp).TotalSeconds;
            stamp = now;
            return seconds;
        }
    }
}
