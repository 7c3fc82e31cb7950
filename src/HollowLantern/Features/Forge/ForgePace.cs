namespace HollowLantern;

/// <summary>How fast the forge works. It belongs to the main game, whatever is being played meanwhile.</summary>
internal static class ForgePace
{
    public static UpgradeStatus Status => GameManager.Instance.Game is { GameMode: MasterGameModeType.Main } game
        ? game.UpgradeStatus
        : new(MasterGameModeType.Main, UpgradeStatus.ContentType.All, UpgradeStatus.TemporaryType.All, isInfoIncluded: false);

    public static double Speed => Status.Get(MasterUpgradeType.ForgeSpeed, 1.0);
}
