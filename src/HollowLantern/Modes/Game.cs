namespace HollowLantern;

/// <summary>A game being played: the progress that it plays on, and the bonuses that hold in it.</summary>
public partial class Game(UserData.GameData gameData, UpgradeStatus upgradeStatus, UpgradeStatus upgradeStatusWithoutTemporaryTypes)
{
    public MasterGameModeType GameMode => GameData.GameMode;
    public UserData.GameData GameData { get; } = gameData;
    public UpgradeStatus UpgradeStatus { get; } = upgradeStatus;

    /// <summary>Without what boosters, items and buffs add for a while.</summary>
    public UpgradeStatus UpgradeStatusWithoutTemporaryTypes { get; } = upgradeStatusWithoutTemporaryTypes;

    /// <summary>What a mode forbids or takes away, each with its measure.</summary>
    public Dictionary<MasterGameConstraintType, int> Constraints { get; } = [];
}
