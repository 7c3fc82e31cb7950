using Engine;
using MasterData;
using static HollowLantern.Features.Tests.GameRun;

namespace HollowLantern.Features.Tests.Machines;

/// <summary>A machine of another dimension, played by hand: its place stands open on the shelf, with everything that can be there.</summary>
public abstract class MachineTests : IClassFixture<GameRun>
{
    private const string Menu = "UIManager/root/UILobby/page/windowRoot/AltarWindow/contentPivot/DimensionMenu";
    private const int Night = 8 * 3600;

    private readonly string _place;

    /// <param name="place">The name of its template.</param>
    protected MachineTests(GameRun run, string place, ContentsType contents, ContentsType expansion, long newsId)
    {
        (Run, _place) = (run, place);
        foreach (var type in (ContentsType[])[ContentsType.Dimension, contents, expansion]) UserData.Data.UnlockContents(type);
        UserData.Data.SetState(new() { Id = "help_wheel_of_life", Value = 1 });
        UserData.Data.SetNumberState(newsId, 1);
        if (UILobby.CurrentMenu == LobbyWindow.MenuType.Altar) return;
        UIManager.Instance.GetOpenedUI<UILobby>(out var lobby);
        lobby!.OpenMenu(LobbyWindow.MenuType.Altar, isImmediately: true);
        Run.Run(0.6);
        while (UIManager.Instance.IsDimmedScreenOn) Escape();
        Run.Tap("UIManager/root/UILobby/page/windowRoot/AltarWindow/Theatre/opening/dimension/open");
        Run.Run(0.6);
        Run.Tap(Part(Part(Run.Find(Menu), place.ToLowerInvariant()), "open"));
        Run.Run(0.6);
        UIManager.Instance.GetOpenedUI<UIContentActive>(out var question);
        Data.SetAchievedRank(60); // Earlier the lobby would have welcomed a new player.
        Run.Tap(Part(question!, "open"));
        Run.Run(0.6);
        UIManager.Instance.GetOpenedUI<UICommon>(out var warning);
        Run.Hold(Part(warning!, "hold"), 3.2);
        Run.Run(1);
    }

    protected GameRun Run { get; }
    protected static UserData.GameData Data => (UserData.GameData)GameRun.Game.GameData;

    protected SceneObject Page(string tab, string name)
    {
        var place = Part(Run.Find(Menu), _place);
        Run.Tap(Part(place, tab));
        Run.Run(0.6);
        return Part(place, name);
    }

    protected void Tap(SceneObject page, params ReadOnlySpan<string> way)
    {
        foreach (var id in way) page = Part(page, id);
        Run.Tap(page);
        Run.Run(0.1);
    }

    protected static string? Words(SceneObject page, params ReadOnlySpan<string> way)
    {
        foreach (var id in way) page = Part(page, id);
        return page.Get<Text>()!.Content;
    }

    /// <summary>The computer sleeps until the morning.</summary>
    protected void Sleep()
    {
        Run.Time.Advance(Night);
        Run.Run(0.3);
    }

    private void Escape()
    {
        Run.Press(Key.Escape);
        Run.Run(0.6);
    }
}
