namespace HollowLantern;

/// <summary>The main screen.</summary>
[UIResourcePath("UI/Lobby", "UILobby"), UIManage(UIInstanceType.Single, UICachingType.Caching)]
public partial class UILobby : UIBase
{
    /// <summary>Has the lobby look again for what to show the player first.</summary>
    public static void ReserveLobbyProcess(bool clearState = false) { }
}
