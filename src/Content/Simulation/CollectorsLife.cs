/*
 * Steps through the days in quarters: each step raises the rank by the calendar, then lets the
 * mechanic and the curator visit, then refreshes the upgrade status. Both share the game, the
 * chronicle and the crystal purse, so their wishes compete for the same crystals.
 */
using HollowLantern;
using MasterData;

namespace Content.Simulation;

/// <summary>A life with nothing but artifacts and gears. Ranks come when they should, so that a year takes seconds.</summary>
public sealed class CollectorsLife
{
    private const double VisitEvery = 0.25;

    private readonly MainGame _game;
    private readonly Mechanic _mechanic;
    private readonly Curator _curator;
    private readonly CrystalPurse _crystals;

    public CollectorsLife(IBattle battle)
    {
        _game = (MainGame)battle.Game;
        _crystals = new(_game);
        (_mechanic, _curator) = (new(_game, Chronicle, _crystals), new(_game, Chronicle, _crystals));
    }

    public Chronicle Chronicle { get; } = new();
    public double Day { get; private set; }
    public int Rank { get; private set; } = 1;
    public UserData.IReadOnlyGameData Data => _game.GameData;
    public IEnumerable<string> Crystals => _crystals.Describe();

    public void Live(double days)
    {
        for (var end = Day + days; Day < end;)
        {
            Day += VisitEvery;
            while (Rank < M.Data.RankList.Count && Calendar.Aim(Rank + 1) <= Day) Life.Open(++Rank);
            // Several ranks can come due in one visit: all are opened first, then a single rank-up
            // goes straight to the highest.
            if (Data.AchievedRank < Rank) _game.RankUp(checkAvailable: false, Rank, withoutReset: true);
            _mechanic.Visit(Day * 86400);
            _curator.Visit(Day * 86400);
            _game.RefreshUpgradeStatus();
        }
    }
}
