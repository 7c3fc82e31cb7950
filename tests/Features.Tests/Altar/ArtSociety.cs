using Engine;
using MasterData;
using static HollowLantern.Features.Tests.GameRun;

namespace HollowLantern.Features.Tests.Altar;

/// <summary>The way to the pages of the art society.</summary>
internal static class ArtSociety
{
    public const string Room = "UIManager/root/UILobby/page/windowRoot/AltarWindow";

    /// <summary>Opens a place by the player's way: garden, sanctum or secretArea.</summary>
    public static SceneObject Open(GameRun run, string place, params ReadOnlySpan<ContentsType> contents)
    {
        if (!UIManager.Instance.GetOpenedUI<UILobby>(out var lobby)) throw new InvalidOperationException();
        UserData.Data.UnlockContents(ContentsType.ArtSociety);
        foreach (var content in contents) UserData.Data.UnlockContents(content);
        lobby.OpenMenu(LobbyWindow.MenuType.Altar, isImmediately: true);
        run.Run(0.5);
        if (AltarWindow.SubMenu == AltarWindow.SubMenuType.None) run.Tap(Part(run.Find(Room), "art").Path + "/open");
        run.Run(0.6);
        run.Tap(Part(run.Find(Room), "ArtSocietyMenu").Path + "/place");
        run.Run(0.4);
        run.Tap(Part(run.Find(Room), place));
        run.Run(0.4);
        return run.Find(Room);
    }
}
