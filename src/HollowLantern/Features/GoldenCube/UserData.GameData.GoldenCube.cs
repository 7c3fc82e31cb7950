namespace HollowLantern;

public partial class UserData
{
    // Gold buys upgrades of beasts and machines in the golden cube, and feeds its powers.
    public partial class GameData
    {
        private static readonly LevelList
            GoldenCubeBeasts = new(
                Purse.Gold, static () => M.Data.GoldenCubeList.Count, static index => M.Data.GoldenCubeList[index].Id,
                Expression.GoldenCubeUpgradeCost, static game => game._goldenCubeUpgrades, static data => data.OnGoldenCubeUpgradeChanged)
            {
                Element = MasterElementType.GoldenCubeUpgrade, Mission = MasterMissionType.GoldenCubeDivineBeastUpgrade,
            },
            GoldenCubeMachines = GoldenCubeBeasts with { Mission = MasterMissionType.GoldenCubeInnovationUpgrade },
            GoldenCubeOthers = GoldenCubeBeasts with { Mission = MasterMissionType.None },
            GoldenPowers = GoldenCubeOthers with { Element = MasterElementType.None, Price = Expression.GoldenCubeGoldenPowerUpgradeCost };

        private static readonly ChargedRank GoldenCubeCharge = new(
            MasterElementType.GoldenCubeRank, static () => M.Data.GoldenCubeSetting.MaxRank, Expression.GoldenCubeRankExpTarget,
            static data => data.OnGoldenCubeRankChanged, static data => data.OnGoldenCubeRankExpChanged,
            new(MasterElementType.SciencePoint, Purse.SciencePoint, static game => ref game._goldenCubeSciencePointRank, static game => ref game._goldenCubeRankExpSciencePoint),
            new(MasterElementType.Gold, Purse.Gold, static game => ref game._goldenCubeGoldRank, static game => ref game._goldenCubeRankExpGold));

        public ResultCode SetGoldenCubeRank(MasterElementType type, int rank, Action<ResultCode>? onResult = null) => SetRank(GoldenCubeCharge, type, rank, onResult);

        /// <inheritdoc cref="ScienceRankUp"/>
        public ResultCode GoldenCubeRankUp(MasterElementType type, float deltaTime, out bool isRankUp, Action<ResultCode>? onResult = null) =>
            Charge(GoldenCubeCharge, type, deltaTime, out isRankUp, onResult);

        public ResultCode GoldenCubeUpgrade(int id, UpgradeStatus? upgradeStatus, int upgradeCount, Action<ResultCode>? onResult = null)
        {
            if (!M.Data.GoldenCubeMap.ContainsKey(id)) return Answer(ResultCode.NotFoundGoldenCube, onResult);
            var list = C.GetDataIdType(id) switch
            {
                DataIdType.DivineBeast => GoldenCubeBeasts,
                DataIdType.Innovation => GoldenCubeMachines,
                DataIdType.None => GoldenCubeOthers,
                _ => null,
            };
            return list is null ? Answer(ResultCode.DataError, onResult) : BuyLevels(list, id, upgradeStatus, upgradeCount, onResult);
        }
    }
}
