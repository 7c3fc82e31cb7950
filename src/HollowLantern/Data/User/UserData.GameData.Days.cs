namespace HollowLantern;

public partial class UserData
{
    public partial class GameData
    {
        /// <summary>Begins the player's new day, once. True when it did.</summary>
        public bool CheckDailyReset()
        {
            if (Timestamp.Now <= _dailyResetTimestamp) return false;
            _dailyResetTimestamp = C.NextMidnight;
            (_truthPathGridCompletedCount, _miningMagicClockUse) = (0, 0);
            ResetBlockData();
            RestoreSurpriseData();
            return true;
        }
    }
}
