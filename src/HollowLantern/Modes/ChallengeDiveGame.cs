namespace HollowLantern;

/// <summary>The dimension dive.</summary>
public partial class ChallengeDiveGame(UserData.GameData gameData, UpgradeStatus upgradeStatus, UpgradeStatus upgradeStatusWithoutTemporaryTypes)
    : Game(gameData, upgradeStatus, upgradeStatusWithoutTemporaryTypes)
{
    /// <summary>Seconds until the dive ends.</summary>
    public float RemainedPlayTime { get; set; }
}
