using System.Collections;
using Engine;

namespace HollowLantern;

/// <summary>
/// A page of a festival on which something is won before the player's eyes. Whoever calls <see cref="Play"/> has granted and saved
/// it already. While the show runs nothing takes a tap and the festival stays open; a page that is left or fails ends its show
/// early, and the prizes are handed over all the same.
/// </summary>
public abstract class FestivalPanel : UIComponent
{
    private RewardResultInfo? _won;

    /// <summary>From the beginning of a show until its last prize was seen.</summary>
    public bool IsPlaying { get; private set; }

    private bool IsSeen => this.Exists() && Object.IsActive;

    /// <summary>Draws everything anew.</summary>
    public abstract void Refresh();

    /// <param name="bonus">Shown after the prize, in a popup of its own.</param>
    protected void Play(IEnumerator show, RewardResultInfo? reward, RewardResultInfo? bonus = null)
    {
        UIManager.Instance.AddAnimatingValue(reward);
        UIManager.Instance.AddAnimatingValue(bonus);
        Main.StartSafeCoroutine(Run(show, reward, bonus));
    }

    /// <summary>Plays an effect to its end, if there is one.</summary>
    protected static IEnumerator Effect(FxPlayer? effect)
    {
        if (!effect.Exists()) yield break;
        effect.Play();
        while (effect.IsPlaying) yield return null;
    }

    /// <summary>For a game that is decided during its show: this was granted just now, and is handed over at the end.</summary>
    protected void Win(RewardResultInfo? reward)
    {
        UIManager.Instance.AddAnimatingValue(reward);
        _won = reward;
    }

    private IEnumerator Run(IEnumerator show, RewardResultInfo? reward, RewardResultInfo? bonus)
    {
        (IsPlaying, _won) = (true, null);
        UIManager.Instance.SetInteraction(this, false);
        try
        {
            // Not waited for as a routine: whoever waits for one that fails ends with it.
            for (var run = new SafeCoroutine(this, show); run.IsWaiting;) yield return null;
            reward ??= _won;
            if (reward is null && bonus is null) RefreshIfSeen();
        }
        finally
        {
            UIManager.Instance.SetInteraction(this, true);
        }
        if (PlatformManager.Instance.IsGamePlaying)
        {
            if (reward is not null) yield return UIReward.Open(reward, true, bonus is null ? OnPrizeOpened : null);
            if (bonus is not null) yield return UIReward.Open(bonus, true, OnPrizeOpened);
        }
        else
        {
            // The player has gone back to the title meanwhile.
            UIManager.Instance.RemoveAnimatingValue(reward?.All);
            UIManager.Instance.RemoveAnimatingValue(bonus?.All);
        }
        IsPlaying = false;
        if (IsSeen) OnPlayed();
    }

    /// <summary>The last popup with prizes opens: time to draw what comes next.</summary>
    protected virtual void OnPrizeOpened(UIReward popup) => RefreshIfSeen();

    /// <summary>The show is over, and all prizes were seen.</summary>
    protected virtual void OnPlayed() { }

    protected void RefreshIfSeen()
    {
        if (IsSeen) Refresh();
    }
}
