/*
 * Adds the stalls whose result depends on aim or timing, so a seed alone can't bring it about.
 * Cast and TakePhoto give the record one play, refresh the panel and wait in a coroutine for a
 * moment that ends as wished, then click. Throw needs no wait, since it places the bomb itself,
 * and Wish hands the panel a finished day.
 */
using System.Collections;
using System.Numerics;
using HollowLantern;
using QuenAsset;

namespace Gallery.Pages;

// Where a steady hand counts, the page has one.
public sealed partial class StallsPage
{
    /// <summary>
    /// A property and not a static field, because Stalls spreads it while it is being initialized
    /// itself, when a field declared apart from it could still be null.
    /// </summary>
    private static IEnumerable<Stall> StallsOfSkill =>
    [
        new("lantern", Lanterns, "Fishing/Fishing", ("Catch", page => page.Cast(isHit: true)), ("Miss", page => page.Cast(isHit: false)), ("Last fish", page =>
        {
            // Runs from the last index down to 1, so only index 0 is left for the cast.
            for (var i = page.Record.Fishing!.Fishes.Count - 1; i > 0; i--) page.Record.Fishing.CatchFish(i, out _);
            page.Cast(isHit: true);
        }), ("Bonus", page =>
        {
            page.Record.Fishing!.SetStack(9);
            page.Cast(isHit: true);
        })),
        new("bomb", Lanterns, "Bomb/Bomb", ("Shoal", page => page.Throw(isHit: true)), ("Miss", page => page.Throw(isHit: false)), ("Bonus", page =>
        {
            page.Record.BombFishing!.SetStack(64);
            page.Throw(isHit: true);
        })),
        new("telescope", Kites, "Photo/Photo", ("Crowd", page => page.TakePhoto(isHit: true)), ("Miss", page => page.TakePhoto(isHit: false)), ("Bonus", page =>
        {
            page.Record.TakePhoto!.SetStack(29);
            page.TakePhoto(isHit: true);
        })),
        new("auto_fix", Snow, "Select/Select", ("Today", page => page.Wish()), ("Won", page => page.Wish(21, 18, 25, 30, 9, 17, 14, 28, 36)), ("Lost", page => page.Wish(21, 18, 25, 30, 22, 17, 14, 28, 36))),
    ];

    private void Cast(bool isHit)
    {
        Record.Fishing!.SetPlay(1);
        var pond = Part<FishingPanel>();
        pond.Refresh();
        this.StartSafeCoroutine(Wait());

        // Waits while the forecast and the wish disagree; ">=" binds before "!=". A forecast of -1
        // holds back a hit and lets a miss go. The click follows the check without another yield,
        // in the same frame.
        IEnumerator Wait()
        {
            while (pond.Foresee(0) >= 0 != isHit) yield return null;
            pond.OnClickFishing();
        }
    }

    // Into the middle of the thickest shoal, or far from all.
    private void Throw(bool isHit)
    {
        Record.BombFishing!.SetPlay(1);
        var pool = Part<MiniGameBombFishingPanel>();
        pool.Refresh(false);
        var places = pool.Fishes.Select(fish => fish.rectTransform.AnchoredPosition).ToArray();
        // Each fish counts those nearer than 80, itself included. With fish at 0, 50, 100 and 400
        // on a line the counts are 2, 3, 2 and 1, so the bomb goes to 50. A hit needs at least one
        // fish, as MaxBy throws without any.
        Part<MiniGameBombFishingField>().SelectionArea.AnchoredPosition = isHit ? places.MaxBy(place => places.Count(other => Vector2.Distance(place, other) < 80)) : new(0, 1000);
        pool.OnBombPlace();
    }

    private void TakePhoto(bool isHit)
    {
        Record.TakePhoto!.SetPlay(1);
        var sky = Part<TakePhotoPanel>();
        sky.Refresh();
        this.StartSafeCoroutine(Wait());

        // One to three in the frame suits neither wish, so both go on waiting then.
        IEnumerator Wait()
        {
            while (isHit ? sky.InFrame.Count() < 4 : sky.InFrame.Any()) yield return null;
            sky.OnClickTakePhoto();
        }
    }

    /// <summary>
    /// Without results nothing is selected yet, and Select is -1. The lists of "Won" and "Lost"
    /// differ only at index 4, the value Select then has: 9 is among the rewards 1 to 9, 22 is not.
    /// </summary>
    private void Wish(params int[] results)
    {
        Record.CreateRewardSelectGameData(); // It hasn't seen the day yet.
        Part<MiniGameRewardSelectGamePanel>().Show(new()
        {
            First = "20260309", Last = "20260322", Date = "20260312", Select = results.Length > 0 ? 4 : -1, Rewards = [.. Enumerable.Range(1, 9)], Results = results,
        });
    }
}
