namespace HollowLantern;

public partial class UserData
{
    /// <summary>The progress of one game mode, to look at and not to change. A record that isn't there reads as level 0.</summary>
    public partial interface IReadOnlyGameData
    {
        MasterGameModeType GameMode { get; }
        UpgradeData GetResearchData(int id);
        UpgradeData GetDevilOrderUpgradeData(int id);
        CardData GetCardData(int id);
    }
}
