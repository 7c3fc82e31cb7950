namespace HollowLantern;

public partial class UserData
{
    public partial class GameData
    {
        /// <summary>What the dive's producers would have earned until now is lost.</summary>
        public void RestartDiveClocks() => _modeContentScienceProductionTimestamp = _wheelOfLifeProductionTimestamp = Timestamp.Now;
    }
}
