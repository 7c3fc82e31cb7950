namespace HollowLantern;

public partial class UserData
{
    // Science points come by themselves, the faster the higher the science rank.
    public partial class GameData
    {
        private const int ProductionLevelMax = 9999;

        private static readonly ChargedRank ScienceCharge = new(
            MasterElementType.ScienceRank, static () => M.Data.ScienceSetting.MaxRank,
            static (_, rank, out result) => Expression.ScienceRankExpTarget(rank, out result),
            static data => data.OnScienceRankChanged, static data => data.OnScienceRankExpChanged,
            new RankTrack(MasterElementType.SciencePoint, Purse.SciencePoint, static game => ref game._scienceRank, static game => ref game._scienceRankExp));

        /// <summary>Pays for whole periods, also for those of an absence, and keeps the rest.</summary>
        public ResultCode ProcessScience(UpgradeStatus upgradeStatus)
        {
            _sciencePointProduction += SecondsSince(ref _sciencePointProductionTimestamp);
            Expression.SciencePointProductionDuration(GetScienceRank(upgradeStatus), out var period);
            var count = Math.Floor(_sciencePointProduction / period);
            if (!(count >= 1.0)) return ResultCode.Success;
            _sciencePointProduction -= count * period;

            var amount = upgradeStatus.Get(MasterUpgradeType.SciencePoint) * count;
            ModifySciencePoint(amount);
            Progress(MasterMissionType.GetSciencePoint, amount); // What is produced counts twice.
            Data?.OnSciencePointProduced.SafeInvoke(this);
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

        public ResultCode SetScienceRank(int rank, Action<ResultCode>? onResult = null) =>
            SetRank(ScienceCharge, MasterElementType.SciencePoint, Math.Min(rank, M.Data.ScienceSetting.MaxRank), onResult);

        /// <summary>To be called in each frame in which the player holds the key.</summary>
        public ResultCode ScienceRankUp(float deltaTime, out bool isRankUp, Action<ResultCode>? onResult = null) =>
            Charge(ScienceCharge, MasterElementType.SciencePoint, deltaTime, out isRankUp, onResult);

        // Each lab has a line that raises the production, paid with what the lab lives on.
        private delegate void ProductionPrice(int level, UpgradeStatus? upgradeStatus, out LargeNumber result);

        public ResultCode SciencePointProductionInnovationLabUpgrade(UpgradeStatus? upgradeStatus, Action<ResultCode>? onResult = null) => RaiseProduction(
            ref _sciencePointProductionInnovationLabLevel, Purse.SciencePoint, Expression.SciencePointProductionInnovationLabUpgradeCost, upgradeStatus, onResult);

        public ResultCode SciencePointProductionDevilOrderUpgrade(UpgradeStatus? upgradeStatus, Action<ResultCode>? onResult = null) => RaiseProduction(
            ref _sciencePointProductionDevilOrderLevel, Purse.Soul, Expression.SciencePointProductionDevilOrderUpgradeCost, upgradeStatus, onResult);

        public ResultCode SciencePointProductionWarAIUpgrade(UpgradeStatus? upgradeStatus, Action<ResultCode>? onResult = null) => RaiseProduction(
            ref _sciencePointProductionWarAILevel, Purse.Power, Expression.SciencePointProductionWarAIUpgradeCost, upgradeStatus, onResult);

        public ResultCode SciencePointProductionGoldenCubeUpgrade(UpgradeStatus? upgradeStatus, Action<ResultCode>? onResult = null) => RaiseProduction(
            ref _sciencePointProductionGoldenCubeLevel, Purse.Gold, Expression.SciencePointProductionGoldenCubeUpgradeCost, upgradeStatus, onResult);

        private ResultCode RaiseProduction(ref int level, Purse purse, ProductionPrice price, UpgradeStatus? upgradeStatus, Action<ResultCode>? onResult)
        {
            if (level >= ProductionLevelMax) return Answer(ResultCode.ReachedLimitation, onResult);
            price(level, upgradeStatus, out var cost);
            var payment = purse.Modify(this, -cost);
            if (payment != ResultCode.Success) return Answer(payment, onResult);
            level++;
            Answer(ResultCode.Success, onResult);
            Data?.OnSciencePointProductionLevelChanged.SafeInvoke(this);
            return ResultCode.Success;
        }
    }
}
