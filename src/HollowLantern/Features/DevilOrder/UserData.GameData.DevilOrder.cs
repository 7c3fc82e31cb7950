namespace HollowLantern;

public partial class UserData
{
    // The devil order weakens bricks for soul: with corruption by rank, with decay by brick, with curses by divine beast.
    public partial class GameData
    {
        private static readonly LevelList
            Corruptions = new(
                Purse.Soul, static () => M.Data.DevilOrderList.Count, static index => M.Data.DevilOrderList[index].Id,
                Expression.DevilOrderUpgradeCost, static game => game._devilOrderUpgrades, static data => data.OnDevilOrderUpgradeChanged)
            {
                Kind = DataIdType.None, Element = MasterElementType.DevilOrderUpgrade, Mission = MasterMissionType.DevilOrderRankUpgrade,
                IsReached = static (game, _, id) => M.Data.TryGetRank(id, out var row) ? game._achievedRank >= row.Rank : null,
            },
            Decays = Corruptions with { Kind = DataIdType.Block, Mission = MasterMissionType.DevilOrderBlockUpgrade, IsReached = IsBrickReached },
            Curses = Corruptions with
            {
                Kind = DataIdType.DivineBeast, Mission = MasterMissionType.DevilOrderDivineBeastUpgrade,
                IsReached = static (game, _, id) => M.Data.TryGetDivineBeast(id, out var row) ? game._achievedField >= row.Field : null,
            };

        private static readonly ChargedRank DevilOrderCharge = new(
            MasterElementType.DevilOrderRank, static () => M.Data.DevilOrderSetting.MaxRank, Expression.DevilOrderRankExpTarget,
            static data => data.OnDevilOrderRankChanged, static data => data.OnDevilOrderRankExpChanged,
            new(MasterElementType.SciencePoint, Purse.SciencePoint, static game => ref game._devilOrderSciencePointRank, static game => ref game._devilOrderRankExpSciencePoint),
            new(MasterElementType.Soul, Purse.Soul, static game => ref game._devilOrderSoulRank, static game => ref game._devilOrderRankExpSoul));

        private static LevelList? DevilOrdersOf(DataIdType type) => type switch
        {
            DataIdType.None => Corruptions,
            DataIdType.Block => Decays,
            DataIdType.DivineBeast => Curses,
            _ => null,
        };

        public ResultCode SetDevilOrderRank(MasterElementType type, int rank, Action<ResultCode>? onResult = null) => SetRank(DevilOrderCharge, type, rank, onResult);

        /// <inheritdoc cref="ScienceRankUp"/>
        public ResultCode DevilOrderRankUp(MasterElementType type, float deltaTime, out bool isRankUp, Action<ResultCode>? onResult = null) =>
            Charge(DevilOrderCharge, type, deltaTime, out isRankUp, onResult);

        public ResultCode DevilOrderUpgrade(int id, UpgradeStatus? upgradeStatus, int upgradeCount, Action<ResultCode>? onResult = null)
        {
            if (!M.Data.DevilOrderMap.ContainsKey(id)) return Answer(ResultCode.NotFoundDevilOrder, onResult);
            if (DevilOrdersOf(C.GetDataIdType(id)) is not { } list) return Answer(ResultCode.DataError, onResult);
            if (GetDevilOrderUpgradeData(id).Level >= M.Data.DevilOrderSetting.MaxUpgradeLevel) return Answer(ResultCode.ReachedLimitation, onResult);
            return BuyLevels(list, id, upgradeStatus, upgradeCount, onResult);
        }

        public bool IsDevilOrderUpgradeAssistAvailable(DataIdType type, double ratio, UpgradeStatus? upgradeStatus) =>
            DevilOrdersOf(type)?.IsAssistAvailable(this, upgradeStatus, ratio) == true;

        /// <param name="ratio">The share of the soul that it may spend.</param>
        public ResultCode DevilOrderUpgradeAssist(DataIdType type, double ratio, UpgradeStatus? upgradeStatus, out int count, Action<ResultCode>? onResult = null) =>
            AssistLevels(DevilOrdersOf(type), ratio, upgradeStatus, out count, onResult);
    }
}
