namespace HollowLantern;

public partial class UserData
{
    // Enlightenment and ascension are climbed alike: three trainings fill one after the other, then ex-stars pay for the level.
    public partial class GameData
    {
        /// <summary>Targets and prices are those of the ladder's next level.</summary>
        private sealed record Training(
            Place<int> Level, Place<LargeNumber> Progress, Place<Timestamp> Stamp, Func<int, int> Target, Func<GameData, UserData, int, int, ResultCode> Pay)
        {
            public bool IsFull(GameData game, int nextLevel) => Progress(game) >= Target(nextLevel);
        }

        private sealed record TrainingLadder(
            Place<int> Level, Func<int> LevelMax, Func<int, bool> Exists, Func<int, int> ExStars, Func<int, LargeNumber> Speed,
            ResultCode NotFound, ResultCode NotCompleted, Func<UserData, Action<IReadOnlyGameData>?> LevelChanged,
            Func<UserData, Action<IReadOnlyGameData>?> TrainingChanged, params Training[] Trainings)
        {
            /// <summary>False at the top.</summary>
            public bool TryGetNext(GameData game, out int level)
            {
                level = Level(game) + 1;
                return Exists(level);
            }
        }

        private ResultCode Train(TrainingLadder ladder, int index, UserData? userData, Action<ResultCode>? onResult)
        {
            if (userData is null) return Answer(ResultCode.InstanceError, onResult);
            if (!ladder.TryGetNext(this, out var next)) return Answer(ladder.NotFound, onResult);
            if (index > 0 && !ladder.Trainings[index - 1].IsFull(this, next)) return Answer(ResultCode.NotUnlocked, onResult);
            var training = ladder.Trainings[index];
            if (training.IsFull(this, next)) return Answer(ResultCode.ReachedLimitation, onResult);
            var payment = training.Pay(this, userData, next, training.Level(this));
            if (payment != ResultCode.Success) return Answer(payment, onResult);
            training.Level(this)++;
            Answer(ResultCode.Success, onResult);
            if (Data is { } data) ladder.TrainingChanged(data).SafeInvoke(this);
            return ResultCode.Success;
        }

        /// <summary>The first time after its first level only starts a training's clock.</summary>
        private ResultCode ProcessTrainings(TrainingLadder ladder)
        {
            if (ladder.Level(this) >= ladder.LevelMax()) return ResultCode.Success;
            if (!ladder.TryGetNext(this, out var next)) return ladder.NotFound;
            foreach (var training in ladder.Trainings)
            {
                var level = training.Level(this);
                if (level <= 0 || training.IsFull(this, next)) continue;
                ref var progress = ref training.Progress(this);
                progress += ladder.Speed(level) * SecondsSince(ref training.Stamp(this));
                LargeNumber target = training.Target(next);
                if (progress > target) progress = target;
            }
            return ResultCode.Success;
        }

        private ResultCode CanRise(TrainingLadder ladder, UserData? userData)
        {
            if (userData is null) return ResultCode.InstanceError;
            if (ladder.Level(this) >= ladder.LevelMax()) return ResultCode.ReachedLimitation;
            if (!ladder.TryGetNext(this, out var next)) return ladder.NotFound;
            foreach (var training in ladder.Trainings)
            {
                if (!training.IsFull(this, next)) return ladder.NotCompleted;
            }
            return userData.ExStar < ladder.ExStars(next) ? ResultCode.NotEnoughExStar : ResultCode.Success;
        }

        private ResultCode Rise(TrainingLadder ladder, UserData? userData, Action<ResultCode>? onResult)
        {
            if (!ladder.TryGetNext(this, out var next)) return ladder.NotFound;
            var result = CanRise(ladder, userData);
            if (result == ResultCode.Success) result = userData!.ModifyExStar(-ladder.ExStars(next));
            if (result != ResultCode.Success) return Answer(result, onResult);
            Begin(ladder, next);
            Answer(ResultCode.Success, onResult);
            if (Data is { } data) ladder.LevelChanged(data).SafeInvoke(this);
            return ResultCode.Success;
        }

        private void Begin(TrainingLadder ladder, int level)
        {
            ladder.Level(this) = level;
            foreach (var training in ladder.Trainings)
                (training.Level(this), training.Progress(this), training.Stamp(this)) = (0, LargeNumber.Zero, default);
        }

        private ResultCode SetLevel(TrainingLadder ladder, int level)
        {
            if (level > 0 && !ladder.Exists(level)) return ladder.NotFound;
            Begin(ladder, Math.Max(level, 0));
            return ResultCode.Success;
        }

        private ResultCode FinishTrainings(TrainingLadder ladder)
        {
            if (ladder.Level(this) >= ladder.LevelMax()) return ResultCode.Success;
            if (!ladder.TryGetNext(this, out var next)) return ladder.NotFound;
            foreach (var training in ladder.Trainings) training.Progress(this) = training.Target(next);
            return ResultCode.Success;
        }
    }
}
