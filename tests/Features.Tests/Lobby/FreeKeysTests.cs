using Engine;

namespace HollowLantern.Features.Tests.Lobby;

/// <summary>A sign or a word that lies over a key without belonging to it takes the taps that were meant for the key.</summary>
public class FreeKeysTests(GameRun run) : IClassFixture<GameRun>
{
    private const string Sheet = "UIManager/root/UILobby/page/windowRoot/MainWindow/tweenSheet/sheet";

    [Fact]
    public void Every_key_of_the_lobby_reacts_wherever_it_is_touched()
    {
        var data = (UserData.GameData)UserData.Data.MainGame;
        GameRun.Game.SetRank(9);
        data.SetGold(1e9);
        run.Find(Sheet).GetAbove<MainWindow>()!.SetHigh(true, isImmediately: true);
        GameRun.Game.UnlockField(2);
        GameRun.Game.BuyWeapon(5002);
        var covered = new List<string>();
        foreach (var page in (string[])["researchTab", "fieldTab", "weaponTab"])
        {
            run.Tap($"{Sheet}/toggleTab/{page}");
            run.Run(0.6);
            foreach (var root in run.App.Scene.Roots) Look(root, covered);
        }
        Assert.True(covered.Count == 0, string.Join("\n", covered.Distinct()));
    }

    private void Look(SceneObject at, List<string> covered)
    {
        if (!at.IsActive) return;
        if (IsKey(at) && at.Rect is { } rect)
        {
            for (var i = 0; i < 15; i++)
            {
                var place = run.PlaceOf(at, rect.Size.X * (i % 5 - 2) * 0.22f, rect.Size.Y * (i / 5 - 1) * 0.35f);
                var hit = run.App.Canvases.HitAt(place);
                // Other keys may lie over it, and it may have scrolled away.
                if (hit is not null && Above(hit).All(above => !IsKey(above)) && Above(hit).Contains(at.Parent)) covered.Add($"{hit.Path} lies over {at.Name}");
            }
        }
        foreach (var child in at.Children) Look(child, covered);
    }

    private static IEnumerable<SceneObject> Above(SceneObject? at)
    {
        for (; at is not null; at = at.Parent) yield return at;
    }

    private static bool IsKey(SceneObject at) => at.Get<Button>() is { IsLive: true, IsInteractable: true };
}
