namespace HollowLantern;

public partial class UserData
{
    // The war AI learns one lesson at a time, by itself. Power buys lessons and research.
    public partial class GameData
    {
        private static readonly LevelList
            WarAIResearches = new(
                Purse.Power, static () => M.Data.WarAIList.Count, static index => M.Data.WarAIList[index].Id,
                Expression.WarAIUpgradeCost, static game => game._warAIUpgrades, static data => data.OnWarAIUpgradeChanged)
            {
                Mission = MasterMissionType.WarAIResearchUpgrade,
            },
            WarAISoulAltars = WarAIResearches with { Mission = MasterMissionType.WarAISoulAltarUpgrade },
            WarAIOthers = WarAIResearches with { Mission = MasterMissionType.None },
            WarAILessons = WarAIOthers with { Price = Expression.WarAILearningTargetUnlockCost };

        private static readonly ChargedRank WarAICharge = new(
            MasterElementType.WarAIRank, static () => M.Data.WarAISetting.MaxRank, Expression.WarAIRankExpTarget,
            static data => data.OnWarAIRankChanged, static data => data.OnWarAIRankExpChanged,
            new(MasterElementType.SciencePoint, Purse.SciencePoint, static game => ref game._warAISciencePointRank, static game => ref game._warAIRankExpSciencePoint),
            new(MasterElementType.Power, Purse.Power, static game => ref game._warAIPowerRank, static game => ref game._warAIRankExpPower));

        /// <summary>Begins the lesson anew; what was learned of any lesson stays.</summary>
        public ResultCode SetWarAILearningTarget(int id)
        {
            if (GetWarAIUpgradeData(id).Level == 0) return ResultCode.ItemNotOwned;
            (_warAILearningTarget, _warAILearning) = (id, 0.0);
            Data?.OnWarAILearningTargetChanged.SafeInvoke(this);
            return ResultCode.Success;
        }

        /// <summary>Learns for whole periods, also for those of an absence, and keeps the rest. Time without a lesson is lost.</summary>
        public ResultCode ProcessWarAI()
        {
            var seconds = SecondsSince(ref _warAILearningTimestamp);
            if (_warAILearningTarget == 0) return ResultCode.Success;
            _warAILearning += seconds;
            var s = M.Data.WarAISetting;
            var count = Math.Floor(_warAILearning / s.LearningTime);
            if (!(count >= 1.0)) return ResultCode.Success;
            _warAILearning -= count * s.LearningTime;

            var bonus = Expression.WarAIRankBonus(WarAIRank) * s.LearningBonus * count;
            _warAILearningCount[_warAILearningTarget] = _warAILearningCount.GetValueOrDefault(_warAILearningTarget) + (long)count;
            _warAILearningBonus[_warAILearningTarget] = _warAILearningBonus.GetValueOrDefault(_warAILearningTarget) + bonus;
            Data?.OnWarAILearningBonusChanged.SafeInvoke(this);
            return ResultCode.Success;
        }

        public ResultCode SetWarAIRank(MasterElementType type, int rank, Action<ResultCode>? onResult = null) => SetRank(WarAICharge, type, rank, onResult);

        /// <inheritdoc cref="ScienceRankUp"/>
        public ResultCode WarAIRankUp(MasterElementType type, float deltaTime, out bool isRankUp, Action<ResultCode>? onResult = null) =>
            Charge(WarAICharge, type, deltaTime, out isRankUp, onResult);

        /// <summary>Buys a lesson. The first one is learned at once.</summary>
        public ResultCode WarAITargetUpgrade(int id, UpgradeStatus? upgradeStatus, int upgradeCount, Action<ResultCode>? onResult = null)
        {
            if (!M.Data.WarAILearningMap.ContainsKey(id)) return Answer(ResultCode.NotFoundWarAI, onResult);
            var result = BuyLevels(WarAILessons, id, upgradeStatus, upgradeCount, onResult);
            if (result == ResultCode.Success && _warAILearningTarget == 0) SetWarAILearningTarget(id);
            return result;
        }

        /// <summary>Buys research, also that of the soul altar.</summary>
        public ResultCode WarAIUpgrade(int id, UpgradeStatus? upgradeStatus, int upgradeCount, Action<ResultCode>? onResult = null)
        {
            if (!M.Data.TryGetWarAI(id, out var row)) return Answer(ResultCode.NotFoundWarAI, onResult);
            var list = row.TargetType switch
            {
                MasterElementType.SoulAltar => WarAISoulAltars,
                MasterElementType.Research => WarAIResearches,
                _ => WarAIOthers,
            };
            return BuyLevels(list, id, upgradeStatus, upgradeCount, onResult);
        }
    }
}
