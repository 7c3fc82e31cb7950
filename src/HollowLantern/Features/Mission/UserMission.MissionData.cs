namespace HollowLantern;

public partial class UserMission
{
    public partial record struct MissionData
    {
        /// <summary>Claimed stages are flags from here on kept in a second number; a mission whose stages stand alone has no more.</summary>
        private const int FlagCount = 64;

        public readonly bool IsExpired => ExpiryTimestamp is { IsValid: true, IsOver: true };

        public readonly bool IsRewarded(int stage) => M.Data.TryGetMission(Id, out var row) && IsRewarded(row, stage);

        private readonly bool IsRewarded(MasterMission mission, int stage)
        {
            if (mission.IsSequential) return stage < Stage;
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
            if (!M.Data.TryGetMission(Id, out var mission) || IsRewarded(mission, stage)) return false;
            var row = M.GetMissionStage(Id, stage);
            if (row.ByteBuffer is null) return false;
            return mission.Type.IsLargeNumberType() ? LargeNumberValue >= row.TargetLargeNumberValue(stage) : Value >= row.TargetValue(stage);
        }

        public readonly bool IsAnyStageRewardReady()
        {
            if (!M.Data.TryGetMission(Id, out var mission)) return false;
            var isLargeNumber = mission.Type.IsLargeNumberType();
            foreach (var row in M.MissionStages[Id]) // Some have hundreds; the first stage of a row asks for just what the row says.
            {
                if ((isLargeNumber ? LargeNumberValue >= row.Target : Value >= row.Target) && !IsRewarded(mission, row.Stage)) return true;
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
