using Engine;

namespace HollowLantern;

/// <summary>Turns a page for the player, and is done.</summary>
public sealed class TutorialUICommandStep : TutorialStep
{
    public enum CommandType { None = 0, MoveToNormalShop = 1 }

    [Field] private CommandType _type;

    public override void OnActivate()
    {
        if (_type == CommandType.MoveToNormalShop && UIManager.Instance.GetOpenedUI<UILobby>() is { CurrentWindow: { Menu: LobbyWindow.MenuType.Shop } shop }) shop.SetTab("normal");
    }

    public override bool IsDone() => true;
}
