using Engine;
using MasterData;
using static HollowLantern.Features.Tests.GameRun;

namespace HollowLantern.Features.Tests.DimensionGate;

/// <summary>The shelf of other dimensions, and the places that its toys lead to.</summary>
internal static class Shelf
{
    public const string Menu = "UIManager/root/UILobby/page/windowRoot/AltarWindow/contentPivot/DimensionMenu";

    /// <summary>From the lobby to the shelf, as a player goes.</summary>
    public static void Open(GameRun run, params ReadOnlySpan<ContentsType> open)
    {
        UserData.Data.UnlockContents(ContentsType.Dimension);
        foreach (var contents in open) UserData.Data.UnlockContents(contents);
        UserData.Data.SetState(new() { Id = "help_wheel_of_life", Value = 1 });
        if (!UIManager.Instance.GetOpenedUI<UILobby>(out var lobby)) return;
        lobby.OpenMenu(LobbyWindow.MenuType.Altar, isImmediately: true);
        run.Run(0.6);
        while (UIManager.Instance.IsDimmedScreenOn)
        {
            run.Press(Key.Escape);
            run.Run(0.6);
        }
        if (AltarWindow.SubMenu != AltarWindow.SubMenuType.None) return;
        run.Tap("UIManager/root/UILobby/page/windowRoot/AltarWindow/Theatre/opening/dimension/open");
        run.Run(0.6);
    }

    /// <param name="toy">What stands on the shelf for the place.</param>
    public static SceneObject Page(GameRun run, string toy, string place, string tab, string page)
    {
        if (!Part(run.Find(Menu), place).IsActive)
        {
            run.Tap(Part(Part(run.Find(Menu), toy), "open"));
            run.Run(0.6);
        }
        run.Tap(Part(Part(run.Find(Menu), place), tab));
        run.Run(0.6);
        return Part(run.Find(Menu), page);
    }
}
