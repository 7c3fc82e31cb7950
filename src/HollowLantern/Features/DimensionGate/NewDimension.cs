using Engine;

namespace HollowLantern;

/// <summary>
/// Ends the show of a new run in another dimension: the lobby turns to its main room, and gold comes in again. It does so
/// once, however the show ends, and lives on when the screen that began it is gone.
/// </summary>
internal sealed class NewDimension(Action? onShown = null)
{
    private bool _isShown;

    /// <param name="fx">Without it, when it has closed already or tells no steps, the run begins at once.</param>
    public void Follow(UINewRun? fx)
    {
        if (fx.Exists() && fx.IsActivated && fx.AnimationEvent is { } steps) steps.OnInvokeEvent += OnStep;
        else OnStep("show");
    }

    private void OnStep(string key)
    {
        if (key != "show" || _isShown) return;
        _isShown = true;
        if (UIManager.Instance.GetOpenedUI<UILobby>(out var lobby)) lobby.OpenMenu(LobbyWindow.MenuType.Main, isImmediately: true);
        if (GameManager.Instance.Game is { IsRankUp: true } game) game.OnRankUpFinished(true);
        onShown.SafeInvoke();
    }
}
