namespace HollowLantern;

public partial class UserData
{
    // Ascension multiplies what the path of truth brings, and finds truth stones on it.
    public partial class GameData
    {
        private static readonly TrainingLadder AscensionLadder = new(
            static game => ref game._ascensionLevel, static () => M.AscensionLevelMax, static level => M.Data.AscensionMap.ContainsKey(level),
            static level => M.Data.GetAscension(level).AscensionCost, Expression.AscensionTrainingSpeed,
            ResultCode.NotFoundAscensionLevel, ResultCode.AscensionTrainingNotCompleted,
            static data => data.OnAscensionLevelChanged, static data => data.OnAscensionUpgradeChanged,
            new Training(
                static game => ref game._ascensionMindLevel, static game => ref game._ascensionMindProgress, static game => ref game._ascensionMindTimestamp,
                static next => M.Data.GetAscension(next).MindTarget,
                static (game, _, next, level) => game.ModifyEther(-M.Data.GetAscension(next).GetMindTrainingUpgradeCost(level))),
            new Training(
                static game => ref game._ascensionTimeLevel, static game => ref game._ascensionTimeProgress, static game => ref game._ascensionTimeTimestamp,
                static next => M.Data.GetAscension(next).TimeTarget,
                static (_, userData, next, level) => userData.ModifyMagicClock(false, -M.Data.GetAscension(next).GetTimeTrainingUpgradeCost(level))),
            new Training(
                static game => ref game._ascensionTruthLevel, static game => ref game._ascensionTruthProgress, static game => ref game._ascensionTruthTimestamp,
                static next => M.Data.GetAscension(next).TruthTarget,
                static (_, userData, next, level) => userData.ModifyBlessing(-M.Data.GetAscension(next).GetTruthTrainingUpgradeCost(level))));

        public ResultCode AscensionMindTrainingUpgrade(Action<ResultCode>? onResult = null) => Train(AscensionLadder, 0, Data, onResult);
        public ResultCode AscensionTimeTrainingUpgrade(UserData? userData, Action<ResultCode>? onResult = null) => Train(AscensionLadder, 1, userData, onResult);
        public ResultCode AscensionTruthTrainingUpgrade(UserData? userData, Action<ResultCode>? onResult = null) => Train(AscensionLadder, 2, userData, onResult);
        public ResultCode ProcessAscension() => ProcessTrainings(AscensionLadder);
        public ResultCode CanAscensionLevelUp(UserData? userData) => CanRise(AscensionLadder, userData);
        public ResultCode AscensionLevelUp(UserData? userData, Action<ResultCode>? onResult = null) => Rise(AscensionLadder, userData, onResult);

        /// <summary>For development, as is what follows.</summary>
        public ResultCode SetAscensionLevel(int level) => SetLevel(AscensionLadder, level);
        public ResultCode FinishAscensionTraining() => FinishTrainings(AscensionLadder);
    }
}
