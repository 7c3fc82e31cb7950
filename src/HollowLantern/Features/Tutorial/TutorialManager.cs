namespace HollowLantern;

/// <summary>Leads a new player through the game, and opens its contents one by one as he gets on.</summary>
public static class TutorialManager
{
    private const int Completed = -1;

    /// <summary>A tutorial is on the screen.</summary>
    public static bool IsActive => UIManager.Instance.GetOpenedUI<UITutorial>(out _);

    /// <summary>Completes what the player has outgrown, and opens the contents of all that is completed.</summary>
    public static void Process()
    {
        var isAllUnlocked = PlatformManager.Instance.RemoteConfig.IsAllContentsUnlocked;
        var rank = UserData.Data.MainGame.AchievedRank;
        foreach (var row in M.Data.TutorialList)
        {
            if (row.SkipRank > 0 && rank >= row.SkipRank) UserData.Data.SetTutorial(new() { Id = row.Id, Step = Completed });
            if (isAllUnlocked || UserData.Data.IsTutorialCompleted(row.Id)) UnlockContents(row);
        }
        UserData.Data.Mission.Refresh();
    }

    public static void UnlockContents(MasterTutorial row)
    {
        for (var i = 0; i < row.UnlockContentsLength; i++) UserData.Data.UnlockContents(C.GetContentsType(row.UnlockContents(i)));
    }
}
