using System.Collections;
using System.Numerics;
using Engine;
using HollowLantern;
using QuenAsset;

namespace Gallery.Pages;

/// <summary>The stalls at which skill counts. Whatever can happen there happens at the press of a key.</summary>
public sealed class StallsPage : PlaygroundPage
{
    private const string Lanterns = "ev_main_lanterns", Kites = "ev_main_kites";

    [Field] private ToggleGroupComponent _games = null!;
    [Field] private RectTransform _place = null!;

    private Component? _stall;

    public static void Build(SceneObject root) => root.Open("Gallery/Stalls");

    public void Win() => Play(isHit: true, stack: 0);
    public void Miss() => Play(isHit: false, stack: 0);

    /// <summary>A good play that also fills the bar.</summary>
    public void Bonus() => Play(isHit: true, stack: int.MaxValue);

    /// <summary>The last fish, the last kite, the last day; and a cracker that is taken back.</summary>
    public void Last()
    {
        switch (_stall)
        {
            case FishingPanel:
                var pond = Festival(Lanterns).Fishing!;
                for (var i = pond.Fishes.Count - 1; i > 0; i--) pond.CatchFish(i, out _);
                Win();
                break;
            case MiniGameBombFishingPanel pool:
                Win();
                Main.DelayedCall(this, 1f, () => Open(_games.Value));
                break;
            case TakePhotoPanel sky:
                Festival(Kites).TakePhoto!.SetPlay(1);
                sky.Refresh();
                foreach (var kite in sky.InFrame.ToArray()) kite.Object.SetActive(false);
                break;
            case MiniGameRewardSelectGamePanel house: house.Show(Day(null, -1, "20260323")); break;
        }
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        UserData.Data.Ready();
        _games.OnValueChanged += Open;
        Open(_games.Value);
    }

    private static UserEvent.MainEvent Festival(string id) => UserData.Data.Event.GetOrCreateMainEvent(id);

    private static MiniGameRewardSelectGamePanel.GameData Day(int[]? results, int pick, string date = "20260312") =>
        new() { First = "20260309", Last = "20260322", Date = date, Select = pick, Rewards = [.. Enumerable.Range(1, 9)], Results = results };

    private void Open(string? game)
    {
        foreach (var old in _place.Object.Children.ToArray()) Scene.Destroy(old);
        _stall = Scene.Instantiate(App.Resources.Load<Template>("UI/MiniGame/" + game)!, _place.Object).Get<FestivalPanel>();
    }

    private void Play(bool isHit, int stack)
    {
        switch (_stall)
        {
            case FishingPanel pond: this.StartSafeCoroutine(Cast(pond, isHit, Math.Min(stack, 9))); break;
            case MiniGameBombFishingPanel pool:
                Ready(Festival(Lanterns).BombFishing!.SetPlay, Festival(Lanterns).BombFishing!.SetStack, Math.Min(stack, 64));
                pool.Refresh(false);
                Throw(pool, isHit);
                break;
            case TakePhotoPanel sky:
                Ready(Festival(Kites).TakePhoto!.SetPlay, Festival(Kites).TakePhoto!.SetStack, Math.Min(stack, 34));
                sky.Refresh();
                this.StartSafeCoroutine(Take(sky, isHit));
                break;
            case MiniGameRewardSelectGamePanel house:
                UserData.Data.Event.GetOrCreateMainEvent("ev_main_snow").CreateRewardSelectGameData();
                house.Show(stack > 0 ? Day(null, 4) : Day([21, 18, 25, 30, isHit ? 9 : 22, 17, 14, 28, 36], 4));
                break;
        }
    }

    private static void Ready(Func<int, ResultCode> setPlay, Func<int, ResultCode> setStack, int stack)
    {
        setPlay(1);
        setStack(stack);
    }

    private static IEnumerator Cast(FishingPanel pond, bool isHit, int stack)
    {
        Ready(Festival(Lanterns).Fishing!.SetPlay, Festival(Lanterns).Fishing!.SetStack, stack);
        pond.Refresh();
        while (pond.Foresee(0) >= 0 != isHit) yield return null;
        pond.OnClickFishing();
    }

    // Into the middle of the thickest shoal, or where nobody swims.
    private static void Throw(MiniGameBombFishingPanel pool, bool isHit)
    {
        var places = pool.Fishes.Select(fish => fish.rectTransform.AnchoredPosition).ToArray();
        var target = places.MaxBy(place => places.Count(other => Vector2.Distance(place, other) < 80));
        var mark = pool.GetBelow<MiniGameBombFishingField>()!.SelectionArea;
        mark.AnchoredPosition = isHit ? target : new(0, 1000);
        pool.OnBombPlace();
    }

    private static IEnumerator Take(TakePhotoPanel sky, bool isHit)
    {
        for (var tries = 0; tries < 1200 && (isHit ? sky.InFrame.Count() < 4 : sky.InFrame.Any()); tries++) yield return null;
        sky.OnClickTakePhoto();
    }
}
