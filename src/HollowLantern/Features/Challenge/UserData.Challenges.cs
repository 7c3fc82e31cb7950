namespace HollowLantern;

// What each challenge remembers: how far the player ever came, and where the run stands, to go on with it another day.
public partial class UserData
{
    private static ResultCode Store<T>(out T field, T value)
    {
        field = value;
        return ResultCode.Success;
    }

    public partial class ChallengeWallData
    {
        public ResultCode SetDistance(int value) => Store(out _distance, value);
        public ResultCode SetTime(int value) => Store(out _time, value);

        public void Init() { }
        public void Ready() { }

        public void ResetData() => (_distance, _time) = (0, 0);
    }

    public partial class ChallengeLicenceData
    {
        public ResultCode SetLevel(int level) => Store(out _level, level);
        public ResultCode SetHighScore(LargeNumber value) => Store(out _highScore, value);
        public ResultCode SetTime(int value) => Store(out _time, value);

        public void Init() { }
        public void Ready() { }

        public void ResetData() => (_level, _highScore, _time) = (0, default, 0);
    }

    public partial class ChallengeDiveData
    {
        private const int Completed = 1, Rewarded = 2;

        public ResultCode SetAchievedRank(int rank) => Store(out _achievedRank, rank);
        public ResultCode SetDmgAchievedLevel(int level) => Store(out _dmgAchievedLevel, level);
        public ResultCode SetGoldAchievedLevel(int level) => Store(out _goldAchievedLevel, level);
        public ResultCode SetPowerAchievedLevel(int level) => Store(out _powerAchievedLevel, level);
        public ResultCode SetSoulAchievedLevel(int level) => Store(out _soulAchievedLevel, level);
        public ResultCode SetSciencePointAchievedLevel(int level) => Store(out _sciencePointAchievedLevel, level);
        public ResultCode SetDStoneAchievedLevel(int level) => Store(out _dStoneAchievedLevel, level);
        public ResultCode SetTime(int value) => Store(out _time, value);
        public ResultCode SetMissionId(int id) => Store(out _missionId, id);
        public ResultCode SetMissionValue(LargeNumber value) => Store(out _missionValue, value);
        public ResultCode SetRankSpecialBonusTimer(float value) => Store(out _rankSpecialBonusTimer, value);

        public bool IsSpecialMissionCompleted(int id) => _specialMissions.GetValueOrDefault(id) >= Completed;
        public bool IsSpecialMissionRewarded(int id) => _specialMissions.GetValueOrDefault(id) >= Rewarded;

        public ResultCode SetCompletedSpecialMission(int id)
        {
            if (!IsSpecialMissionCompleted(id)) _specialMissions[id] = Completed;
            return ResultCode.Success;
        }

        public ResultCode SetRewardedSpecialMission(int id)
        {
            _specialMissions[id] = Rewarded;
            return ResultCode.Success;
        }

        public void Init() { }

        public void Ready()
        {
            _achievedRank = Math.Max(_achievedRank, 1);
            _dmgAchievedLevel = Math.Max(_dmgAchievedLevel, 1);
            _goldAchievedLevel = Math.Max(_goldAchievedLevel, 1);
            _powerAchievedLevel = Math.Max(_powerAchievedLevel, 1);
            _soulAchievedLevel = Math.Max(_soulAchievedLevel, 1);
            _sciencePointAchievedLevel = Math.Max(_sciencePointAchievedLevel, 1);
            _dStoneAchievedLevel = Math.Max(_dStoneAchievedLevel, 1);
        }

        public void ResetData()
        {
            (_achievedRank, _dmgAchievedLevel, _goldAchievedLevel, _powerAchievedLevel) = (1, 1, 1, 1);
            (_soulAchievedLevel, _sciencePointAchievedLevel, _dStoneAchievedLevel) = (1, 1, 1);
            _specialMissions.Clear();
            (_time, _missionId, _missionValue, _rankSpecialBonusTimer) = (0, 0, default, 0f);
        }
    }
}
