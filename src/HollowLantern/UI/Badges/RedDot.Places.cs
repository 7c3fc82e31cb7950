using Flag = HollowLantern.RedDot.TargetTypeFlag;

namespace HollowLantern;

// The looks at a single place.
public sealed partial class RedDot
{
    private const int LastCommonGrade = (int)MasterStandardGradeType.Legendary;

    private static UserData.IReadOnlyGameData? RunningData => UserData.Data.GetGameData(GameManager.Instance.GameMode);

    public static bool IsMissionRewardExist(int missionId) => UserData.Data.Mission.TryGetMissionData(missionId, out var mission) && mission.IsAnyStageRewardReady();

    public static bool IsPiggyBankFull(int placementId)
    {
        if (!PlatformManager.Instance.IsGamePlaying) return false;
        var saved = UserData.Data.Shop.GetCustomProduct(M.ShopId_PiggyBank, placementId).Elements is [var gems, ..] ? gems.TotalCount.ToLong() : 0;
        var max = M.Data.PiggyBankSetting.MiniSavingMax;
        if (placementId != 0)
        {
            if (RunningData is not { } data) return false;
            data.ShopData.TryGetPlacementState(M.ShopId_PiggyBank, placementId, out var state);
            max = M.Data.PiggyBankSetting.SafeGetSavingMax(state.Stage);
        }
        return max > 0 && saved >= max;
    }

    /// <summary>What can be had for nothing waits; what costs a play to watch is an offer.</summary>
    public static Flag CheckProduct(string shopId, int placementId)
    {
        if (!PlatformManager.Instance.IsGamePlaying || RunningData is not { } data) return Flag.None;
        data.ShopData.TryGetPlacementState(shopId, placementId, out var state);
        if (state.IsLocked) return Flag.None;
        if (!MonetizationManager.TryGetPlacement(GameManager.Instance.GameMode, shopId, placementId, state.Stage, out var place)
            && !MonetizationManager.TryGetPlacement(MasterGameModeType.None, shopId, placementId, state.Stage, out place)) return Flag.None;
        var product = UserData.Data.Shop.GetProductState(place.ProductId);
        if (product.IsLocked || place.SaleMaxCount >= 1 && product.PurchasedCount >= place.SaleMaxCount) return Flag.None;
        return place.ProductData?.CostType switch
        {
            MasterCostType.None => Flag.Main,
            MasterCostType.Ads => Flag.Sub,
            _ => Flag.None,
        };
    }

    private static bool IsAnyMissionReady(int first, int count)
    {
        for (var id = first; id < first + count; id++)
            if (IsMissionRewardExist(id)) return true;
        return false;
    }

    private static bool IsAnyStageReady(IReadOnlyList<int> missions)
    {
        for (var i = 0; i < missions.Count; i++)
            if (UserData.Data.Mission.TryGetMissionData(missions[i], out var mission) && mission.IsRewardReady(mission.Stage)) return true;
        return false;
    }

    /// <summary>Whether one of a hundred missions that the player's rank has opened can be claimed.</summary>
    private static bool IsGroupReady(int first)
    {
        var rank = UserData.Data.MainGame.AchievedRank;
        for (var id = first; id < first + GroupSize; id++)
        {
            if (!UserData.Data.Mission.TryGetMissionData(id, out var mission) || !M.Data.TryGetMission(id, out var row) || row.UnlockRank > rank) continue;
            if (row.IsSequential ? mission.IsRewardReady(mission.Stage) : mission.IsAnyStageRewardReady()) return true;
        }
        return false;
    }

    /// <param name="place">Field and rank passes take turns.</param>
    private static bool IsPassReady(int place) => IsAnyMissionReady((place % 2 == 0 ? FieldPassMission : RankPassMission) + place / 2 * 2, 2);

    /// <summary>Mystic cards have a mark of their own.</summary>
    private static bool IsCardNew()
    {
        if (RunningData is not { } data) return false;
        foreach (var row in M.Data.CardList) // To walk through the player's own ones would allocate.
            if (data.GetCardData(row.Id).IsHave && (int)row.Grade <= LastCommonGrade && IsUnseen(row.Id)) return true;
        return false;
    }

    private static bool IsAssistNew()
    {
        var rank = UserData.Data.MainGame.AchievedRank;
        foreach (var row in M.Data.SystemAssistList)
            if (row.UnlockRank <= rank && IsUnseen(row.Id)) return true;
        return false;
    }

    private static bool IsDiveSpecialReady()
    {
        var dive = UserData.Data.ChallengeDive;
        foreach (var row in M.Data.DimensionDiveSpecialMissionList)
            if (dive.IsSpecialMissionCompleted(row.Id) && !dive.IsSpecialMissionRewarded(row.Id)) return true;
        return false;
    }

    /// <summary>Who has no ticket left may get one.</summary>
    private static Flag CheckTickets()
    {
        var result = Flag.None;
        if (UserData.Data.GetChallengeTicket(MasterChallengeModeType.Wall) == 0) result |= CheckProduct("ch", 1);
        if (IsOpen(ContentsType.ChallengeLicence) && UserData.Data.GetChallengeTicket(MasterChallengeModeType.Licence) == 0) result |= CheckProduct("ch", 2);
        if (IsOpen(ContentsType.ChallengeDive) && UserData.Data.GetChallengeTicket(MasterChallengeModeType.Dive) == 0) result |= CheckProduct("ch", 3);
        return result;
    }

    private static bool IsChaosChamberNew()
    {
        var data = UserData.Data.MainGame;
        return data.ChaosChamberMapUnlock == 0 || IsOpen(ContentsType.SecretAreaExpansion) && data.ChaosChamberRuinUnlock == 0
            || IsOpen(ContentsType.ChallengeLagrange) && data.ChaosChamberLagrangeUnlock == 0;
    }

    private static bool IsHubIncomplete()
    {
        var data = UserData.Data.MainGame;
        return IsOpen(ContentsType.Oracle) && data.NetworkHubOracleConnected == 0
            || IsOpen(ContentsType.Nexus) && data.NetworkHubNexusConnected == 0
            || IsOpen(ContentsType.Ragnarok) && data.NetworkHubRagnarokConnected == 0
            || IsOpen(ContentsType.OracleExpansion) && data.NetworkHubOracleExpansionConnected == 0
            || IsOpen(ContentsType.NexusExpansion) && data.NetworkHubNexusExpansionConnected == 0
            || IsOpen(ContentsType.RagnarokExpansion) && data.NetworkHubRagnarokExpansionConnected == 0;
    }

    private static bool IsMineFull() => PlatformManager.Instance.IsGamePlaying && GameManager.Instance.Game is { } game && RunningData is { } data
        && data.MiningData.AccumulatedTimeSeconds >= game.UpgradeStatus.Get(MasterUpgradeType.MiningTimeLimit, 0);
}
