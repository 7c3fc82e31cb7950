using Content.Simulation;
using Content.Tables;
using Engine;
using HollowLantern;
using QuenAsset;

namespace Content.Tests.Simulation;

/// <summary>Whether the balance still carries a player: `content simulate` tells where it doesn't.</summary>
[Collection(LoadedTables.Name)]
public sealed class PaceTests : IDisposable
{
    private readonly (TimeProvider, RandomSource) _before = (Surroundings.Time, Surroundings.Random);

    public void Dispose() => (Surroundings.Time, Surroundings.Random, GameManager.Instance.Game) = (_before.Item1, _before.Item2, null);

    /// <summary>The first evening's bounds are what players were promised; the later ones hold for the ladder as a whole.</summary>
    [Fact]
    public void A_new_player_always_has_something_ahead_on_the_first_evening()
    {
        GameContent.Load(Repository.Folder);
        using var battle = new ReckonedBattle(Path.Combine(Repository.Folder, "build", "content"), seed: 1);
        var life = new Life(battle);
        Habits.Live(life, days: 0.2);
        var pace = new Pace(life.Steps);
        Assert.InRange(pace.FirstPurchase, 1, 20);
        Assert.InRange(pace.LongestWait, 1, 60);
        Assert.InRange(pace.TimeOf(StepKind.Rank, 2), 5 * 60, 8 * 60);
        Assert.InRange(pace.TimeOf(StepKind.Rank, 6), 25 * 60, 75 * 60);
        Assert.InRange(pace.LongestStandstill(6), 1, 15 * 60);
    }
}
