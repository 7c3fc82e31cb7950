/*
 * Resets or opens parts of the player's progress: the save, shops, surprise boxes, tutorials,
 * contents and the forge, and begins events at will. Most commands change the account through Data
 * or the current mode through Mode. The event commands write their own entries into RemoteConfig,
 * as if they had been fetched, and those for festivals and weekends then clear earlier progress
 * and refresh the missions. EndTutorials is shared by the commands that unlock contents, which
 * call TutorialManager.Process after it.
 */
namespace HollowLantern;

public static partial class Test
{
    [Command("deletes the save and begins a new game")]
    public static void DataReset()
    {
        // The file goes first and the data in memory second; the title comes last, so that it
        // starts from the empty state.
        UserData.DeleteInFile();
        UserData.Reset();
        HollowLantern.Main.ReturnToTitle();
    }

    [Command("has the lobby look again for what to show first")] public static void ReserveLobbyProcess() => UILobby.ReserveLobbyProcess();

    [Command("forgets what was bought")]
    public static void ResetShop()
    {
        // Purchases are kept in two places, with the account and with the mode's shop, and both
        // have to be cleared.
        Data.Shop.ClearProductStates();
        ((UserData.ShopData)Main.ShopData).ClearStates();
    }

    [Command("draws the mileage shop's offers anew", Screen = typeof(UIShop))] public static object ResetMileageShop() => Data.Shop.RefreshMileageProducts("mile", 6, forced: true);
    [Command("fills the piggy bank", Screen = typeof(UIPiggyBank))] public static void FullPiggyBank() => Data.Shop.AddPiggyBankSaving(10_000);
    [Command("ends the prism pass")] public static void ClearPrismPass() => Data.ClearPrismPass();

    [Command("a surprise box with a reward comes next", Screen = typeof(UISurprise))] public static object AddSurpriseRewardBox() => Mode(data => data.SurpriseData.AddRewardBox());
    [Command("a surprise box with a buff comes next", Screen = typeof(UISurprise))] public static object AddSurpriseBuffBox() => Mode(data => data.SurpriseData.AddBuffBox());

    [Command("removes all surprise boxes", Screen = typeof(UISurprise))]
    public static object RemoveSurpriseBoxes() => Mode(data =>
    {
        // Works on a copy, since removing a box changes the list that is being walked.
        foreach (var box in data.SurpriseData.Boxes.ToArray()) data.RemoveSurpriseBox(box.Id);
    });

    [Command("opens profile pictures that nothing else opens", Screen = typeof(UIProfile))]
    public static void UnlockProfileItems()
    {
        foreach (var row in M.Data.ProfileList.Where(row => row.UnlockType == MasterProfileItemUnlockType.None)) Data.UnlockProfileImage(row.Id);
    }

    [Command("ends the tutorials of the first nine ranks")] public static void Contents_UnlockRank9()
    {
        // Takes in the tutorials with ids up to 999; those above stay as they are.
        EndTutorials(upTo: 999);
        TutorialManager.Process();
    }

    [Command("opens everything but the expansions")]
    public static void Contents_UnlockAll()
    {
        EndTutorials(upTo: int.MaxValue);
        foreach (var type in Enum.GetValues<ContentsType>())
        {
            var name = type.ToString();
            // Leaves out types with "Expansion" in their name, except those with "ExpansionReady",
            // which are opened here as well. A new type is sorted by its name alone.
            if (!name.Contains("Expansion") || name.Contains("ExpansionReady")) Data.UnlockContents(type);
        }
        TutorialManager.Process();
    }

    [Command("opens the expansions, too")]
    public static void Contents_UnlockExpansions()
    {
        // Goes through all types, not just expansions, so it also works without Contents_UnlockAll
        // before it, though it ends no tutorials.
        foreach (var type in Enum.GetValues<ContentsType>()) Data.UnlockContents(type);
    }

    [Command("closes the expansions again")]
    public static void ResetAllContentExpansion()
    {
        Data.ResetAllContentExpansion();
        UILobby.ReserveLobbyProcess();
    }

    [Command("switches an assist on or off, once its rank is reached")] public static object SystemAssist(MasterSystemAssistType type, bool isOn) => Data.SetSystemAssist(type, isOn);

    [Command("takes back the upgrades of the account")] public static object ResetAllCommonUpgrades() => Data.ResetAllCommonUpgrades();
    [Command("closes what the dimension has opened")] public static object ResetAllDimensionContentUnlockState() => Main.ResetAllDimensionContentUnlockState();
    [Command("opens every stage of the temple of chaos", Screen = typeof(UIChallengeChaosStage))] public static object UnlockTempleOfChaosStage() => Data.ChallengeChaos.SetUnlockedStage(M.GetFieldMax(MasterGameModeType.Main));
    [Command("counts 10 000 forged items", Screen = typeof(UIForge))] public static void ForgeCount() => Data.Mission.Progress(MasterMissionType.Forge, 10_000);

    [Command("ends the work of every slot of the forge", Screen = typeof(UIForge))]
    public static void FinishForge()
    {
        // Slots count from 0 up to the maximum, whether or not the player has work in them.
        for (var slot = 0; slot < M.ForgeSlotCountMax; slot++) Data.FinishForge(slot);
    }

    [Command("opens what a link names, such as rv-hollow-lantern://event?ev_main_snow")]
    public static void Link(string address) => MainManager.Instance.OnDeepLinkActivated(address);

    [Command("a festival that begins now, and anew each time: MainEvent ev_main_kites 600")]
    public static string? MainEvent(string eventId, int timeSeconds)
    {
        var now = C.DateTimeNow;
        // Goes back to the beginning of the minute. With 600 seconds at 12:00:37, the festival
        // starts at 12:00:00, ends at 12:09:59 and is deleted at 12:19:59, so the time given
        // counts from the full minute.
        var start = now.AddSeconds(-now.Second);
        PlatformManager.Instance.RemoteConfig.SetMainEventData(new()
        {
            Elements = [new() { Id = eventId, Start = start, End = start.AddSeconds(timeSeconds - 1), Delete = start.AddSeconds(2 * timeSeconds - 1) }],
        });
        // What the player did in an earlier run under this id is forgotten before the missions are
        // refreshed; otherwise the festival would not begin anew.
        Data.ForgetFestival(eventId);
        Data.Mission.Refresh();
        // The id is looked up last: an unknown one is still put into the remote data, and the
        // answer says why nothing is seen of it.
        return M.Data.TryGetMainEvent(eventId, out _) ? null : $"There is no event \"{eventId}\", so it brings nothing.";
    }

    [Command("the weekend's tasks from now on, and anew each time: WeekendEvent 600")]
    public static void WeekendEvent(int timeSeconds)
    {
        var now = Timestamp.Now;
        var end = now + TimeSpan.FromSeconds(timeSeconds);
        // Replaces the whole set, so one weekend event is left. With 600 seconds it ends after ten
        // minutes and is deleted after twenty.
        PlatformManager.Instance.RemoteConfig.WeekendEventDataSet = new() { Elements = [new() { Id = "ev_weekend", Start = now, End = end, Delete = end + TimeSpan.FromSeconds(timeSeconds) }] };
        // Sets the supply's state back to 0, so that it starts over with each new weekend.
        Data.SetNumberState(UserState.Event_WeekendSupply, 0);
        Data.Mission.Refresh();
    }

    [Command("a day on which a stat is raised: BuffEvent bf_gold 600")]
    public static void BuffEvent(string eventId, int timeSeconds)
    {
        var now = Timestamp.Now;
        var remote = PlatformManager.Instance.RemoteConfig;
        // Unlike the other two event commands, this one keeps the entries that are there and adds
        // its own at the end; a missing set counts as empty.
        remote.BuffEventDataSet = new() { Elements = [.. remote.BuffEventDataSet?.Elements ?? [], new() { Id = eventId, Start = now, End = now + TimeSpan.FromSeconds(timeSeconds) }] };
    }

    /// <summary>
    /// The command doesn't wait: the task is dropped, and the outcome reaches the log through the
    /// callback.
    /// </summary>
    [Command("sends the score for the rank to the leaderboard", Screen = typeof(UILeaderboard))]
    public static void SummitLeaderboardMainScore() =>
        _ = PlatformManager.Instance.SummitLeaderboardScore(MasterLeaderboardType.Rank, Expression.ToLeaderboardScore(Main.PowerTotalAllTime),
            onResult: (result, message) => Surroundings.Log.Info($"{result} {message}"));

    /// <summary>
    /// Ends each tutorial whose id is at most upTo, by saving step -1 for it. Whatever runs is
    /// stopped first, so that it can't go on while its step is rewritten.
    /// </summary>
    private static void EndTutorials(int upTo)
    {
        TutorialManager.StopAll();
        foreach (var tutorial in M.Data.TutorialList)
        {
            if (tutorial.Id <= upTo) Data.SetTutorial(new() { Id = tutorial.Id, Step = -1 });
        }
    }
}
