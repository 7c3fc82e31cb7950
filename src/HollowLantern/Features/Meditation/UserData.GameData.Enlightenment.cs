namespace HollowLantern;

public partial class UserData
{
    // Enlightenment multiplies what meditation brings, and finds truth crystals in it.
    public partial class GameData
    {
        private static readonly TrainingLadder EnlightenmentLadder = new(
            static game => ref game._enlightenLevel, static () => M.EnlightenLevelMax, static level => M.Data.EnlightenMap.ContainsKey(level),
            static level => M.Data.GetEnlighten(level).EnlightenCost, Expression.EnlightenTrainingSpeed,
            ResultCode.NotFoundEnlightenLevel, ResultCode.EnlightenTrainingNotCompleted,
            static data => data.OnEnlightenLevelChanged, static data => data.OnEnlightenUpgradeChanged,
            new Training(
                static game => ref game._enlightenSoulLevel, static game => ref game._enlightenSoulProgress, static game => ref game._enlightenSoulTimestamp,
                static next => M.Data.GetEnlighten(next).SoulTarget,
                static (game, _, next, level) => game.ModifySoul(-M.Data.GetEnlighten(next).GetSoulTrainingUpgradeCost(level))),
            new Training(
                static game => ref game._enlightenMindLevel, static game => ref game._enlightenMindProgress, static game => ref game._enlightenMindTimestamp,
                static next => M.Data.GetEnlighten(next).MindTarget,
                static (game, _, next, level) => game.ModifyEther(-M.Data.GetEnlighten(next).GetMindTrainingUpgradeCost(level))),
            new Training(
                static game => ref game._enlightenTruthLevel, static game => ref game._enlightenTruthProgress, static game => ref game._enlightenTruthTimestamp,
                static next => M.Data.GetEnlighten(next).TruthTarget,
                static (_, userData, next, level) => userData.ModifyBlessing(-M.Data.GetEnlighten(next).GetTruthTrainingUpgradeCost(level))));

        public ResultCode EnlightenSoulTrainingUpgrade(Action<ResultCode>? onResult = null) => Train(EnlightenmentLadder, 0, Data, onResult);
        public ResultCode EnlightenMindTrainingUpgrade(Action<ResultCode>? onResult = null) => Train(EnlightenmentLadder, 1, Data, onResult);
        public ResultCode EnlightenTruthTrainingUpgrade(UserData? userData, Action<ResultCode>? onResult = null) => Train(EnlightenmentLadder, 2, userData, onResult);
        public ResultCode ProcessEnlighten() => ProcessTrainings(EnlightenmentLadder);
        public ResultCode CanEnlightenLevelUp(UserData? userData) => CanRise(EnlightenmentLadder, userData);
        public ResultCode EnlightenLevelUp(UserData? userData, Action<ResultCode>? onResult = null) => Rise(EnlightenmentLadder, userData, onResult);

        /// <summary>For development, as is what follows.</summary>
        public ResultCode SetEnlightenLevel(int level) => SetLevel(EnlightenmentLadder, level);
        public ResultCode FinishEnlightenTraining() => FinishTrainings(EnlightenmentLadder);
    }
}
