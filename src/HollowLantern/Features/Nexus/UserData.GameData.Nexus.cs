namespace HollowLantern;

public partial class UserData
{
    // The nexus makes quantum points, the faster the higher its rank. They feed that rank, and buy upgrades.
    public partial class GameData
    {
        private static readonly ChargedRank QuantumCharge = new(
            MasterElementType.QuantumRank, static () => M.Data.NexusSetting.MaxRank,
            static (_, rank, out result) => Expression.QuantumRankExp(rank, out result),
            static data => data.OnQuantumRankChanged, static data => data.OnQuantumRankExpChanged,
            new RankTrack(MasterElementType.QuantumPoint, Purse.QuantumPoint, static game => ref game._quantumRank, static game => ref game._quantumRankExp))
        {
            Speed = M.QuantumRankUpSpeed,
        };

        private static readonly LevelList QuantumLevels = new(
            Purse.QuantumPoint, static () => M.Data.QuantumUpgradeList.Count, static index => M.Data.QuantumUpgradeList[index].Id,
            Expression.QuantumUpgradeCost, static game => game._quantumUpgrades, static data => data.OnQuantumUpgradeChanged)
        {
            Element = MasterElementType.QuantumUpgrade, Mission = MasterMissionType.QuantumUpgrade,
        };

        public ResultCode ActivateNexus() => Activate(ref _isNexusActivated);

        public ResultCode ProcessNexus(UpgradeStatus upgradeStatus, bool isExpansion)
        {
            Expression.QuantumPointProductionDuration(_quantumRank, upgradeStatus, out var period);
            return ProducePoints(
                ref _quantumPointProduction, ref _quantumPointProductionTimestamp, period, upgradeStatus.Get(MasterUpgradeType.QuantumPoint),
                Purse.QuantumPoint, MasterMissionType.GetQuantumPoint, static data => data.OnQuantumPointProduced);
        }

        public ResultCode SetQuantumRank(int rank, Action<ResultCode>? onResult = null) =>
            SetRank(QuantumCharge, MasterElementType.QuantumPoint, Math.Min(rank, M.Data.NexusSetting.MaxRank), onResult);

        /// <inheritdoc cref="ScienceRankUp"/>
        public ResultCode QuantumRankUp(float deltaTime, out bool isRankUp, Action<ResultCode>? onResult = null) =>
            Charge(QuantumCharge, MasterElementType.QuantumPoint, deltaTime, out isRankUp, onResult);

        public ResultCode QuantumPointProductionQuantumUpgrade(UpgradeStatus? upgradeStatus, Action<ResultCode>? onResult = null) => RaiseProduction(
            ref _quantumPointProductionQuantumLevel, Purse.QuantumPoint, Expression.QuantumPointProductionQuantumUpgradeCost, upgradeStatus,
            static data => data.OnQuantumRankProductionLevelChanged, onResult);

        public ResultCode QuantumPointProductionScienceUpgrade(UpgradeStatus? upgradeStatus, Action<ResultCode>? onResult = null) => RaiseProduction(
            ref _quantumPointProductionScienceLevel, Purse.SciencePoint, Expression.QuantumPointProductionScienceUpgradeCost, upgradeStatus,
            static data => data.OnQuantumRankProductionLevelChanged, onResult);

        public ResultCode QuantumUpgrade(int id, UpgradeStatus? upgradeStatus, int upgradeCount, Action<ResultCode>? onResult = null)
        {
            if (!M.Data.TryGetQuantumUpgrade(id, out var row)) return Answer(ResultCode.NotFoundQuantumUpgrade, onResult);
            if (GetQuantumRank(upgradeStatus) < row.Rank) return Answer(ResultCode.NotEnoughQuantumRank, onResult);
            if (GetQuantumUpgradeData(id).Level >= row.MaxLevel) return Answer(ResultCode.ReachedLimitation, onResult);
            var result = BuyLevels(QuantumLevels, id, upgradeStatus, upgradeCount, onResult);
            if (result == ResultCode.Success && GetQuantumUpgradeData(id).Level >= M.ProfileIcon_Quantum_UnlockLevel) Data?.UnlockProfileImage(id);
            return result;
        }
    }
}
