namespace HollowLantern;

public partial class UserData
{
    public partial class ChallengeWallData
    {
        public void Init() { }
        public void Ready() { }

        public void ResetData() => (_distance, _time) = (0, 0);
    }

    public partial class ChallengeLicenceData
    {
        public void Init() { }
        public void Ready() { }

        public void ResetData() => (_level, _highScore, _time) = (0, default, 0);
    }

    public partial class ChallengeDiveData
    {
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

    public partial class ChallengeChaosData
    {
        public void Init()
        {
            _unlockedStage = Math.Max(_unlockedStage, 1);
            _selectedStage = Math.Clamp(_selectedStage, 1, _unlockedStage);
            if (_divineBeasts.Length < 3) Array.Resize(ref _divineBeasts, 3);
        }

        public void Ready() { }

        public void ResetData()
        {
            (_unlockedStage, _selectedStage, _divineBeasts) = (1, 1, new int[3]);
            (_seed, _time, _monsterIndex) = (0, 0, 0);
            _artifacts.Clear();
            _extraItems.Clear();
        }
    }

    public partial class ChallengeLagrangeData
    {
        public void Init()
        {
            _unlockedStage = Math.Max(_unlockedStage, 1);
            _selectedStage = Math.Clamp(_selectedStage, 1, _unlockedStage);
            if (_deck.Length < 3) Array.Resize(ref _deck, 3);
        }

        public void Ready() { }

        public void ResetData()
        {
            (_unlockedStage, _selectedStage, _deck) = (1, 1, new int[3]);
            (_seed, _time, _battleIndex) = (0, 0, 0);
            _rewards.Clear();
        }
    }
}
