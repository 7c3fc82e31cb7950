namespace HollowLantern;

/// <summary>What goes on beside the game.</summary>
public partial class MainManager
{
    /// <summary>The next second writes the save.</summary>
    public static bool IsLocalSaveReserved { get; private set; }

    public static void ReserveLocalSave() => IsLocalSaveReserved = true;
}
