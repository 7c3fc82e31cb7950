using System.Collections;
using Engine;

namespace HollowLantern;

/// <summary>The one way from the start of the program into play, for testers, tests and measurements.</summary>
public static class WayToPlay
{
    /// <summary>Whether the player is in a game that runs.</summary>
    public static bool IsPlaying => PlatformManager.Instance.IsGamePlaying && GameManager.Instance.Game is { IsActive: true };

    /// <summary>Runs a game that was just opened until it is played.</summary>
    public static void GoToPlay(this Driver run, double limit = 15)
    {
        run.RunUntil(() => Main.IsInitialized, limit);
        var way = Play();
        run.RunUntil(() => !way.MoveNext(), limit);
    }

    [Command("waits until the title has the player's save")]
    public static IEnumerator Ready()
    {
        while (!Main.IsSystemReady)
        {
            AcceptTerms();
            yield return null;
        }
    }

    [Command("goes from the title into play, whatever the title asks")]
    public static IEnumerator Play()
    {
        while (!IsPlaying)
        {
            AcceptTerms();
            yield return null;
        }
    }

    private static void AcceptTerms()
    {
        if (UIManager.Instance.GetOpenedUI<UITerms>() is { IsInteractable: true, IsConfirmed: false } terms) terms.OnClickConfirm();
    }
}
