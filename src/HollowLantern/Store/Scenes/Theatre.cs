/*
 * Acts out scenes on a screen of the game and raises the events that a real agent would. Start
 * raises Started before it returns. Show uses up the outcome set in Next and either fails at once
 * or runs Play, which waits for the screen to end and then tells reward and closing. Its events
 * carry no scene info, so listeners must take null.
 */
using System.Collections;

namespace HollowLantern;

/// <summary>Plays a little puppet play. Nobody earns anything by it, so what it is told of the player goes nowhere.</summary>
public sealed class Theatre : ISceneAgent
{
    /// <summary>What becomes of a play, for testers.</summary>
    public enum Outcome { Played, NoneReady, Fails, NoReward, LateReward, TooLateReward }

    /// <summary>
    /// Seconds after the closing. They lie on either side of the 10 that MediationAdsService waits:
    /// after 5 the reward still counts, after 12 the timeout has been answered.
    /// </summary>
    private const float Late = 5f, TooLate = 12f;

    private bool _pausesGame;

#pragma warning disable CS0067 // Nobody has a name for players, and nobody counts who looks on.
    public event Action<string>? SegmentNamed;
    public event Action<SceneImpression?>? Seen;
    public event Action<bool>? AvailableChanged;
#pragma warning restore CS0067
    public event Action? Started;
    public event Action<string, SceneInfo?>? Failed;
    public event Action<SceneInfo?>? Opened, Clicked, Rewarded, Closed;

    /// <summary>Of the next play only.</summary>
    public static Outcome Next { get; set; }

    public bool HasConsent { set { } }
    public bool IsVerbose { set { } }
    public bool PausesGame { set => _pausesGame = value; }
    public string? UserId { set { } }
    public SceneSegment Segment { set { } }
    public bool IsAvailable
    {
        get
        {
            // Reading this can change it: NoneReady answers false once and becomes Played, so the
            // next question gets true.
            if (Next != Outcome.NoneReady) return true;
            Next = Outcome.Played;
            return false;
        }
    }

    public void Tell(string key, string value) { }
    public void LimitData(IReadOnlyList<string> options, int country, int state) { }
    public void CheckSetup() { }
    public void OnPause(bool isPaused) { }
    public bool IsCapped(string? placementId) => false;
    public void Start(string? key) => Started?.Invoke();
    public void Show(string placementId) => Show();

    public void Show()
    {
        // Taken and reset before anything happens, so a failing play uses it up as well.
        var outcome = Next;
        Next = Outcome.Played;
        if (outcome == Outcome.Fails)
        {
            Failed?.Invoke(Localization.GetError(ResultCode.AdsServiceError), null);
            return;
        }
        Main.StartSafeCoroutine(Play(outcome));
    }

    /// <summary>Opened, rewarded, closed: in this order, whatever happens to the screen.</summary>
    private IEnumerator Play(Outcome outcome)
    {
        // The game is fetched once, so the pause is lifted from the same game that got it, even if
        // _pausesGame changes meanwhile. Null means no pause.
        var (isShown, game) = (false, _pausesGame ? GameManager.Instance.Game : null);
        var screen = UIManager.Instance.OpenUI<UIIntermission>(ui =>
        {
            // An assignment within the condition: isShown becomes true only if a screen was really
            // handed over. Without one the wait below ends and the play counts as failed.
            if (isShown = ui is not null) ui!.OnClicked += () => Clicked?.Invoke(null);
        });
        while (!isShown && screen.IsWaiting) yield return null;
        if (!isShown)
        {
            Failed?.Invoke(Localization.GetError(ResultCode.AdsServiceError), null);
            yield break;
        }
        game?.SetPause(this, true);
        Opened?.Invoke(null);
        while (screen.IsWaiting) yield return null;
        // Lifted before reward and closing are told, so their listeners no longer find this pause
        // in place.
        game?.SetPause(this, false);

        // NoReward and both late outcomes pass over this. With NoReward only Closed follows, which
        // MediationAdsService ends with a timeout.
        if (outcome == Outcome.Played) Rewarded?.Invoke(null);
        Closed?.Invoke(null);
        if (outcome is Outcome.LateReward or Outcome.TooLateReward) Main.DelayedCall(outcome == Outcome.LateReward ? Late : TooLate, () => Rewarded?.Invoke(null));
    }
}
