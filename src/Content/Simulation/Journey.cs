using HollowLantern;
using MasterData;

namespace Content.Simulation;

/// <summary>All that a player does beyond the town: sanctum and seas, the garden, the dimensions, their machines and toys, and the expansions that he waits for.</summary>
internal sealed class Journey
{
    private readonly MainGame _game;
    private readonly Traveller _traveller;
    private readonly Gardener _gardener;
    private readonly Machinist _machinist;
    private readonly Mechanic _mechanic;
    private readonly Curator _curator;
    private readonly Sailor _sailor;
    private readonly Dictionary<ContentsType, double> _waiting = [];

    public Journey(MainGame game, ContentsType shunned)
    {
        _game = game;
        (Purses, Crystals) = (new(game), new(game));
        (_traveller, _gardener, _machinist, _sailor) = (new(game, Chronicle), new(game, Chronicle), new(game, Chronicle, Purses, shunned), new(game, Chronicle));
        (_mechanic, _curator) = (new(game, Chronicle, Crystals), new(game, Chronicle, Crystals));
    }

    public Chronicle Chronicle { get; } = new();
    public CrystalPurse Crystals { get; }

    public Purses Purses { get; }

    public bool Warp(double clock)
    {
        var isWarped = false;
        Purses.Book("warps", () => isWarped = _traveller.Warp(clock));
        return isWarped;
    }

    public void Visit(double clock)
    {
        foreach (var (ready, expansion, _) in Expansion.All)
        {
            if (!UserData.Data.IsUnlockedContents(ready) || UserData.Data.IsUnlockedContents(expansion)) continue;
            if (_waiting.TryAdd(expansion, clock) || clock - _waiting[expansion] < M.Data.DefaultValues.ContentExpansionTime) continue;
            UserData.Data.UnlockContents(expansion);
            Chronicle.Tell(clock, $"{expansion}");
        }
        Purses.Look(clock);
        Purses.Book("gears", () => _mechanic.Visit(clock));
        _curator.Visit(clock);
        Purses.Book("seas", () => _sailor.Visit(clock));
        _gardener.Visit(clock);
        _machinist.Visit(clock);
        _traveller.Visit(clock);
        _game.RefreshUpgradeStatus();
    }
}
