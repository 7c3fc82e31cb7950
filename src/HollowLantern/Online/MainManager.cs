namespace HollowLantern;

/// <summary>What goes on beside the game.</summary>
public partial class MainManager
{
    public static MainManager Instance { get; } = new();

    // The events that run now. A list is only ever replaced as a whole.
    public IReadOnlyList<MainEventData> LiveMainEvents { get; set; } = [];
    public IReadOnlyList<EventBasicData> LiveBuffEvents { get; set; } = [];

    /// <summary>The next second writes the save.</summary>
    public static bool IsLocalSaveReserved { get; private set; }

    public static void ReserveLocalSave() => IsLocalSaveReserved = true;
}
