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

        public ResultCode ProcessScience(UpgradeStatus upgradeStatus)
        {
            Expression.SciencePointProductionDuration(GetScienceRank(upgradeStatus), out var period);
            return ProducePoints(
                ref _sciencePointProduction, ref _sciencePointProductionTimestamp, period, upgradeStatus.Get(MasterUpgradeType.SciencePoint),
                Purse.SciencePoint, MasterMissionType.GetSciencePoint, static data => data.OnSciencePointProduced);
        }

        public ResultCode SetScienceRank(int rank, Action<ResultCode>? onResult = null) =>
            SetRank(ScienceCharge, MasterElementType.SciencePoint, Math.Min(rank, M.Data.ScienceSetting.MaxRank), onResult);

        /// <summary>To be called in each frame in which the player holds the key.</summary>
        public ResultCode ScienceRankUp(float deltaTime, out bool isRankUp, Action<ResultCode>? onResult = null) =>
            Charge(ScienceCharge, MasterElementType.SciencePoint, deltaTime, out isRankUp, onResult);

        // Each lab has a line that raises the production, paid with what the lab lives on.
        public ResultCode SciencePointProductionInnovationLabUpgrade(UpgradeStatus? upgradeStatus, Action<ResultCode>? onResult = null) => RaiseProduction(
            ref _sciencePointProductionInnovationLabLevel, Purse.SciencePoint, Expression.SciencePointProductionInnovationLabUpgradeCost, upgradeStatus, onResult);

        public ResultCode SciencePointProductionDevilOrderUpgrade(UpgradeStatus? upgradeStatus, Action<ResultCode>? onResult = null) => RaiseProduction(
            ref _sciencePointProductionDevilOrderLevel, Purse.Soul, Expression.SciencePointProductionDevilOrderUpgradeCost, upgradeStatus, onResult);

        public ResultCode SciencePointProductionWarAIUpgrade(UpgradeStatus? upgradeStatus, Action<ResultCode>? onResult = null) => RaiseProduction(
            ref _sciencePointProductionWarAILevel, Purse.Power, Expression.SciencePointProductionWarAIUpgradeCost, upgradeStatus, onResult);

        public ResultCode SciencePointProductionGoldenCubeUpgrade(UpgradeStatus? upgradeStatus, Action<ResultCode>? onResult = null) => RaiseProduction(
            ref _sciencePointProductionGoldenCubeLevel, Purse.Gold, Expression.SciencePointProductionGoldenCubeUpgradeCost, upgradeStatus, onResult);

        private ResultCode RaiseProduction(ref int level, Purse purse, ProductionPrice price, UpgradeStatus? upgradeStatus, Action<ResultCode>? onResult) =>
            level >= ProductionLevelMax
                ? Answer(ResultCode.ReachedLimitation, onResult)
                : RaiseProduction(ref level, purse, price, upgradeStatus, static data => data.OnSciencePointProductionLevelChanged, onResult);
    }
}
