/*
 * Plays the secret area for a simulated player. Each visit first fights for maps if the last
 * battle is long enough ago, then goes through the seas in list order and buys until the game
 * refuses. Progress worth telling goes to the chronicle with the visit's clock.
 */
using HollowLantern;
using MasterData;
using static HollowLantern.ResultCode;

namespace Content.Simulation;

/// <summary>What a player does with the maps that he brings home from the temple of chaos: he uncovers seas, the nearest first.</summary>
internal sealed class Sailor(Game game, Chronicle chronicle)
{
    /// <summary>Seconds between two battles, and the monsters that leave something in each.</summary>
    private const double BattleEvery = 6 * 3600, Spoils = 32;

    private readonly HashSet<int> _known = [];
    private double _fought, _found;
    private int _boats;

    private static UserData Account => UserData.Data;
    private UserData.GameData Data => (UserData.GameData)game.GameData;

    public void Visit(double clock)
    {
        if (!Account.IsUnlockedContents(ContentsType.SecretArea)) return;
        if (_fought == 0) Note($"the secret area opens, at rank {Data.AchievedRank}");
        Data.UnlockChaosChamberMap();
        // A long absence earns one battle, not several, because the clock of this visit becomes
        // the new start.
        if (clock - _fought >= BattleEvery) Fight();
        foreach (var row in M.Data.ExplorationList)
        {
            Data.UnlockExplorationDimension(Account, row.Id);
            var sea = new ExplorationAreaId(row.Id, 0);
            // The count runs over all seas, so the note comes only with the first upgrade.
            while (Data.ExplorationMultiUpgrade(Account, row.Id) == Success)
                if (_boats++ == 0) Note("a second boat");
            while (Data.UnlockExplorationZone(Account, sea, out _) == Success) { }
            Data.ExplorationSpeedUpgrade(row.Id, 0);
            // Add is false for a sea already in the set, so each is told once.
            if (Data.GetExplorationAreaData(sea).IsCompleted && _known.Add(row.Id)) Note($"sea {row.Id} is known");
        }

        void Fight()
        {
            _fought = clock;
            var stage = M.Data.BlockBattleList.LastOrDefault(row => row.Field <= Data.UnlockedField);
            _found += Spoils * stage.DropMap * game.UpgradeStatus.Get(MasterUpgradeType.MapDrop, 1.0);
            Account.ModifyMap(isGold: false, (long)_found);
            // Maps are paid in whole numbers and the fraction waits: 10.7 pays 10 and carries 0.7
            // into the next battle.
            _found -= (long)_found;
        }

        void Note(string what) => chronicle.Tell(clock, what);
    }
}
