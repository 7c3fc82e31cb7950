namespace HollowLantern;

public partial class UserData
{
    // What the hub gives grows with the other machines of the dimensions.
    public partial class GameData
    {
        private static readonly LevelList HubLevels = new(
            Purse.QuantumPoint, static () => M.Data.NetworkHubList.Count, static index => M.Data.NetworkHubList[index].Id,
            Expression.NetworkHubUpgradeCost, static game => game._networkHubUpgrades, static data => data.OnNetworkHubUpgradeChanged)
        {
            Element = MasterElementType.NetworkHub, Mission = MasterMissionType.NetworkHubUpgrade,
        };

        /// <summary>A small ceremony: it costs nothing, and upgrades don't ask for it.</summary>
        public ResultCode ConnectNetworkHub(ContentsType contentsType) => contentsType switch
        {
            ContentsType.Oracle => Connect(ref _networkHubOracleConnected),
            ContentsType.OracleExpansion => Connect(ref _networkHubOracleExpansionConnected),
            ContentsType.Nexus => Connect(ref _networkHubNexusConnected),
            ContentsType.NexusExpansion => Connect(ref _networkHubNexusExpansionConnected),
            ContentsType.Ragnarok => Connect(ref _networkHubRagnarokConnected),
            ContentsType.RagnarokExpansion => Connect(ref _networkHubRagnarokExpansionConnected),
            _ => ResultCode.InvalidArgument,
        };

        private ResultCode Connect(ref int connection)
        {
            if (connection > 0) return ResultCode.AlreadyHaveOrSet;
            connection = 1;
            Data?.OnNetworkHubConnectionStateChanged.SafeInvoke(this);
            return ResultCode.Success;
        }

        public ResultCode NetworkHubUpgrade(int id, UpgradeStatus? upgradeStatus, Action<ResultCode>? onResult = null)
        {
            if (!M.Data.TryGetNetworkHub(id, out var row)) return Answer(ResultCode.NotFoundNetworkHub, onResult);
            if (GetNetworkHubUpgradeData(id).Level >= row.MaxLevel) return Answer(ResultCode.ReachedLimitation, onResult);
            return BuyLevels(HubLevels, id, upgradeStatus, 1, onResult);
        }
    }
}
