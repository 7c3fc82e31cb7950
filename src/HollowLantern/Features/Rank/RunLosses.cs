using static MasterData.MasterUpgradeType;

namespace HollowLantern;

/// <summary>What a new run takes and what it leaves, for the questions before it.</summary>
public static class RunLosses
{
    /// <param name="isDimensionLeft">Then souls and all that they bought are lost, too.</param>
    public static string Tell(Game game, bool isDimensionLeft = false)
    {
        var (data, status) = (game.GameData, game.UpgradeStatus);
        List<string> lost = [Localization.Get("gold"), Part("power", SavePower), Localization.Get("tab_weapons")], kept = [];
        Sort("tab_research", "research_from", status.Get(KeepResearch, 0), data.Tier);
        Sort("tab_fields", "fields_from", Math.Max(status.Get(KeepField, 0), 1), data.UnlockedField);
        if (isDimensionLeft)
        {
            lost.Add(Part("soul", SaveSoul));
            lost.AddRange(from key in (string[])["soul_altar", "content_soul_upgrade", "content_soul_enhance"] select Localization.Get(key));
        }

        var message = Localization.Format("game_reset_alert", List(lost));
        if (kept.Count > 0) message += "\n" + Localization.Format("game_reset_kept", List(kept));
        if (data.MiningData.AccumulatedTimeSeconds >= M.Data.MiningSetting.TimeMin) message += "\n\n" + Localization.Get("game_reset_mine");
        return message + "\n\n";

        // These are names of tabs and purses. Within a sentence they are plain words.
        static string List(List<string> parts) => string.Join(Localization.Get("bonus_joint"), parts).ToLowerInvariant();

        // A bonus saves some of it.
        string Part(string key, MasterUpgradeType save) =>
            Localization.Get(key) + (status.Get(save, 0.0) is > 0.0 and var percent ? $" −{Math.Max(100.0 - percent, 0.0):0.#}%" : "");

        // A bonus keeps it up to a number, and the player may not be further.
        void Sort(string whole, string rest, int last, int reached)
        {
            if (last >= reached) kept.Add(Localization.Get(whole));
            else lost.Add(last > 1 ? Localization.Format(rest, last + 1) : Localization.Get(whole));
        }
    }
}
