namespace HollowLantern;

public partial class UserMission
{
    public partial record struct MissionData
    {
        /// <summary>Claimed stages are flags from here on kept in a second number; a mission whose stages stand alone has no more.</summary>
        private const int FlagCount = 64;

        public readonly bool IsExpired => ExpiryTimestamp is { IsValid: true, IsOver: true };

        public readonly bool IsRewarded(int stage)
        {
            if (!M.Data.TryGetMission(Id, out var row)) return false;
            if (row.IsSequential) return stage < Stage;
            return stage switch
            {
                >= 2 * FlagCount => true,
                >= FlagCount => (RewardedStageFlags2 >> stage - FlagCount & 1) != 0,
                _ => (RewardedStageFlags >> stage & 1) != 0,
            };
        }

        /// <summary>Whether the stage is reached and not claimed, also when the mission has expired.</summary>
        public readonly bool IsRewardReady(int stage)
        {
            if (IsRewarded(stage) || !M.Data.TryGetMission(Id, out var mission)) return false;
            return IsReached(mission, M.GetMissionStage(Id, stage), stage);
        }

        private readonly bool IsReached(MasterMission mission, MasterMissionStage row, int stage)
        {
            if (row.ByteBuffer is null) return false;
            return mission.Type.IsLargeNumberType() ? LargeNumberValue >= row.TargetLargeNumberValue(stage) : Value >= row.TargetValue(stage);
        }

        public readonly bool IsAnyStageRewardReady()
        {
            if (!M.Data.TryGetMission(Id, out var mission)) return false;
            foreach (var row in M.MissionStages[Id])
            {
                if (IsReached(mission, row, row.Stage) && !IsRewarded(row.Stage)) return true;
            }
            return IsRewardReady(Stage);
        }

        public void SetRewarded(int stage)
        {
            Stage = Math.Max(Stage, stage + 1);
            if (stage < FlagCount) RewardedStageFlags |= 1UL << stage;
            else if (stage < 2 * FlagCount) RewardedStageFlags2 |= 1UL << stage - FlagCount;
        }
    }
}
