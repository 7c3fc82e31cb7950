namespace HollowLantern;

/// <summary>The main screen.</summary>
public partial class UILobby
{
    /// <summary>Has the lobby look again for what to show the player first.</summary>
    public static void ReserveLobbyProcess(bool clearState = false) { }
}
