namespace HollowLantern;

public partial class UserMission
{
    /// <summary>Claims a stage. Of missions in a row, those before it are then lost.</summary>
    public ResultCode GetReward(int id, int stage, out RewardResultInfo rewardResultInfo)
    {
        rewardResultInfo = new();
        var result = GetReward(id, stage, rewardResultInfo);
        if (result == ResultCode.Success) MainManager.ReserveLocalSave();
        return result;
    }

    /// <summary>Claims all that a group has ready. What can't be claimed is left.</summary>
    public ResultCode GetAllRewards(string groupId, out RewardResultInfo? rewardResultInfo) => GetAllRewards(groupId, null, out rewardResultInfo);

    /// <param name="isOpen">Missions that it says no to are left, too.</param>
    public ResultCode GetAllRewards(string groupId, Predicate<MasterMission>? isOpen, out RewardResultInfo? rewardResultInfo)
    {
        var (rewards, isAny) = (new RewardResultInfo(), false);
        foreach (var row in M.GroupMissions[groupId])
        {
            if (!_missions.ContainsKey(row.Id) || isOpen?.Invoke(row) == false) continue;
            isAny |= row.IsSequential ? ClaimInOrder(row.Id, rewards) : ClaimEach(row.Id, rewards);
        }
        if (rewards.Rewards is { } lines) rewards.Rewards = C.Merge(null, lines);
        rewardResultInfo = isAny ? rewards : null;
        MainManager.ReserveLocalSave();
        return ResultCode.Success;
    }

    private bool ClaimInOrder(int id, RewardResultInfo rewards)
    {
        var isAny = false;
        while (GetMissionData(id) is var data && data.IsRewardReady(data.Stage))
        {
            if (GetReward(id, data.Stage, rewards) != ResultCode.Success) break;
            isAny = true;
            // Stages without an end ask for the same again and again: one is enough for now.
            if (M.GetMissionStage(id, data.Stage).StageMax < 0) break;
        }
        return isAny;
    }

    private bool ClaimEach(int id, RewardResultInfo rewards)
    {
        var isAny = false;
        foreach (var row in M.MissionStages[id])
        {
            if (GetMissionData(id).IsRewardReady(row.Stage)) isAny |= GetReward(id, row.Stage, rewards) == ResultCode.Success;
        }
        return isAny;
    }

    private ResultCode GetReward(int id, int stage, RewardResultInfo rewardResultInfo)
    {
        if (!TryGetMissionData(id, out var data)) return ResultCode.ItemNotOwned;
        if (data.IsExpired) return ResultCode.TimeExpired;
        if (data.IsRewarded(stage)) return ResultCode.AlreadyHaveOrSet;
        var row = M.GetMissionStage(id, stage);
        if (row.ByteBuffer is null) return ResultCode.NotFoundMissionStage;
        if (!data.IsRewardReady(stage)) return ResultCode.InProgress;
        if (!MonetizationManager.TryGetRewardData(row.RewardId, out var reward)) return ResultCode.NotFoundReward;

        var hadFrame = reward.Elements.Any(static gift => gift.IsOldFrame());
        _data?.AddRewards(reward.Elements, rewardResultInfo);
        // A reward may itself count for the mission.
        data = GetMissionData(id);
        data.HadFrame |= hadFrame;
        data.SetRewarded(stage);
        _missions[id] = data;
        OnGetReward?.Invoke(id, stage);
        return ResultCode.Success;
    }
}
