namespace HollowLantern;

/// <summary>Knows the game that is being played.</summary>
public partial class GameManager
{
    public static GameManager Instance { get; } = new();

    /// <summary>The running game; none between two games.</summary>
    public Game? Game { get; set; }

    public bool IsActive => Game is not null;
    public MasterGameModeType GameMode => Game?.GameMode ?? MasterGameModeType.None;
    public UserData.GameData? GameData => Game?.GameData;

    public void Close() => Game = null;
}
