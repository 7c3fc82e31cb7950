using Engine;

namespace HollowLantern;

/// <summary>Waits until the player sees a room of the lobby, with nothing before it.</summary>
public sealed class TutorialMenuStep : TutorialStep
{
    /// <summary>None stands for any.</summary>
    [Field] private LobbyWindow.MenuType _menuType;

    public override bool IsDone() => base.IsDone() && UIManager.Instance is { IsSafety: true, IsDimmedScreenOn: false }
        && (_menuType == LobbyWindow.MenuType.None || _menuType == UILobby.CurrentMenu);
}
