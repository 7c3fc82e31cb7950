using System.Collections;
using Engine;

namespace HollowLantern;

/// <summary>A part of the reward popup that plays until the player has seen it. Its plays are steps for the popup's routine, and end with it.</summary>
public abstract class RewardPanel : UIPanel
{
    protected bool IsNext, IsSkip;

    /// <summary>Hurries what moves, or goes on.</summary>
    public void Next() => IsNext = true;

    /// <summary>Whether the player was too quick for its way in.</summary>
    protected bool IsHurried { get; private set; }

    /// <summary>Gets the whole panel over with.</summary>
    public void Skip() => IsSkip = true;

    /// <summary>Whether the player has asked to go on since the last time.</summary>
    protected bool TakeNext()
    {
        var isAsked = IsNext || IsSkip;
        IsNext = false;
        return isAsked;
    }

    protected IEnumerator Come()
    {
        var isAnimating = true;
        IsHurried = false;
        Show(() => isAnimating = false);
        while (isAnimating)
        {
            yield return null;
            if (!isAnimating || !TakeNext()) continue;
            IsHurried = true;
            ShowImmediately();
        }
    }

    /// <param name="message">Goes with it.</param>
    protected IEnumerator Go(UIPanel? message)
    {
        if (message.Exists()) message.Set(isShow: false, isImmediately: IsSkip);
        if (IsSkip)
        {
            HideImmediately();
            yield break;
        }
        var isAnimating = true;
        Hide(() => isAnimating = false);
        while (isAnimating)
        {
            yield return null;
            if (isAnimating && TakeNext()) HideImmediately();
        }
    }

    protected IEnumerator WaitForNext()
    {
        while (!TakeNext()) yield return null;
    }
}
