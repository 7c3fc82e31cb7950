namespace HollowLantern;

// What greets the player when he comes into the lobby.
public sealed partial class UILobby
{
    private static bool _isLobbyProcessReserved;
    private bool _isEntering;

    /// <summary>The player comes from the title.</summary>
    public void SetEntering() => _isEntering = true;

    /// <summary>Has the lobby look again for what to show the player first.</summary>
    public static void ReserveLobbyProcess() => ReserveLobbyProcess(false);
    public static void ReserveLobbyProcess(bool clearState) => _isLobbyProcessReserved = true;

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (!Main.IsSystemReady || !_isLobbyProcessReserved || (_isEntering && !_isInit) || !PlatformManager.Instance.IsGamePlaying || !UIManager.Instance.IsSafety) return;
        (_isLobbyProcessReserved, _isEntering) = (false, false);
        UserData.Data.CheckDailyReset();
        UserData.Data.Mission.Refresh();
    }
}
