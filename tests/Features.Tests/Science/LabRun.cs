using Engine;
using MasterData;

namespace HollowLantern.Features.Tests.Science;

/// <summary>A run that stands in the science menu. One serves all tests of a class.</summary>
public sealed class LabRun : IDisposable
{
    private const string Room = "UIManager/root/UILobby/page/windowRoot/AltarWindow";

    public GameRun Run { get; } = new();
    public SceneObject Menu { get; private set; } = null!;
    public static UserData.GameData Data => (UserData.GameData)GameRun.Game.GameData;

    /// <summary>Turns to a lab by its key; the menu is opened by a tap on its lantern.</summary>
    public void Open(string page, params ContentsType[] contents)
    {
        foreach (var type in contents) UserData.Data.UnlockContents(type);
        if (Menu is null)
        {
            if (!UIManager.Instance.GetOpenedUI<UILobby>(out var lobby)) throw new InvalidOperationException();
            lobby.OpenMenu(LobbyWindow.MenuType.Altar, isImmediately: true);
            Run.Run(0.5);
            Run.Tap(GameRun.Part(Run.Find(Room), "science").Path + "/open");
            Run.Run(0.5);
            Menu = Run.Find(Room + "/contentPivot/ScienceMenu");
        }
        Menu.Get<AltarPages>()!.Page = page;
        Run.Run(0.2);
    }

    /// <summary>A part of what is seen.</summary>
    public SceneObject Part(string id) => Find(Menu, id) ?? throw new ArgumentException($"There is no \"{id}\".");

    public LadderView Row(int id)
    {
        List<LadderView> found = [];
        Menu.GetAllBelow(found);
        return found.First(row => row.Data.Id == id && row.IsUsing);
    }

    public void Dispose() => Run.Dispose();

    private static SceneObject? Find(SceneObject at, string id) =>
        at.Name == id ? at : at.Children.Where(static child => child.IsActive).Select(child => Find(child, id)).FirstOrDefault(static found => found is not null);
}
