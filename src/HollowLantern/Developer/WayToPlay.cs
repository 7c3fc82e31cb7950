using System.Collections;
using Engine;

namespace HollowLantern;

/// <summary>The one way from the start of the program into play, for testers, tests and measurements.</summary>
public static class WayToPlay
{
    private const int UsualFrames = 300;

    /// <summary>Whether the player is in a game that runs.</summary>
    public static bool IsPlaying => PlatformManager.Instance.IsGamePlaying && GameManager.Instance.Game is { IsActive: true };

    /// <summary>Runs a game that was just opened until it is played, behind the tutorials unless they are wanted.</summary>
    public static void GoToPlay(this Driver run, double limit = 15, bool withTutorials = false)
    {
        run.RunUntil(() => Main.IsInitialized, limit);
        var way = withTutorials ? Begin() : Play();
        var frames = 0;
        run.RunUntil(() => !way.MoveNext() || Wait(++frames), limit);
    }

    /// <summary>The service writes to the disk, and the game's clock runs faster than a busy one: after some seconds it gets real time, too.</summary>
    private static bool Wait(int frames)
    {
        if (frames > UsualFrames) Thread.Sleep(10);
        return false;
    }

    [Command("waits until the title has the player's save")]
    public static IEnumerator Ready()
    {
        while (!Main.IsSystemReady)
        {
            AnswerTitle();
            yield return null;
        }
    }

    [Command("goes from the title into play, behind the tutorials of a new game")]
    public static IEnumerator Play()
    {
        while (!IsPlaying)
        {
            AnswerTitle();
            yield return null;
        }
        while (TutorialManager.IsLoading) yield return null;
        SkipTutorials();
    }

    [Command("goes from the title into play as a new player does, with the tutorials")]
    public static IEnumerator Begin()
    {
        while (!IsPlaying)
        {
            AnswerTitle();
            yield return null;
        }
    }

    /// <summary>Leaves the player as the tutorials leave him: they are over, his hand is full, and nothing else is open but what they open.</summary>
    private static void SkipTutorials()
    {
        var isNew = false;
        TutorialManager.StopAll();
        foreach (var row in M.Data.TutorialList)
        {
            if (string.IsNullOrWhiteSpace(row.Prefab) || UserData.Data.IsTutorialCompleted(row.Id)) continue;
            isNew = true;
            UserData.Data.SetTutorial(new() { Id = row.Id, Step = -1 });
        }
        if (!isNew) return;
        ((UserData.GameData)UserData.Data.MainGame).SetBullet(M.Data.DefaultValues.BulletMax);
        TutorialManager.Process();
    }

    /// <summary>The terms, and notices that only wait to be read. Nothing can be played while the save can't be read.</summary>
    private static void AnswerTitle()
    {
        if (UIManager.Instance.GetOpenedUI<UITerms>() is { IsInteractable: true, IsConfirmed: false } terms) terms.OnClickConfirm();
        if (UIManager.Instance.GetOpenedUI<UICommon>() is not { IsInteractable: true } notice) return;
        if (notice.Layout == UICommon.LayoutType.Button1) notice.OnClickConfirm();
        else if (UserData.LastLoad is { IsStopped: true, State: var state }) throw new IOException($"The save can't be read now: {state}.");
    }
}
