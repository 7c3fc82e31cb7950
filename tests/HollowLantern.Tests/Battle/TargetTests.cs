/*
 * Covers how targets are narrowed down step by step, filtered, found by distance and drawn by
 * chance. Each test puts bricks at known places and asks Game for them. Search, SortByDistance and
 * RemoveCloseEntities change the list they are given, so their results are read from that same
 * list.
 */
using System.Numerics;
using static HollowLantern.GameTargetSearchType;

namespace HollowLantern.Tests.Battle;

public sealed class TargetTests : BattleStage
{
    /// <summary>
    /// Up leaves both a and b at a height of 2, and Left then decides for a. Their HpMax of 3 is
    /// below that of c and d. Center takes c, 1 from the origin, over d, 3 away.
    /// </summary>
    [Theory]
    [InlineData("a b", Up)]
    [InlineData("a", Up, Left)]
    [InlineData("d", Down)]
    [InlineData("c d", HighHp)]
    [InlineData("b", LowHp, Right)]
    [InlineData("c", Center)]
    public void Each_step_keeps_the_best_of_what_is_left(string left, params GameTargetSearchType[] steps)
    {
        (string Name, GameEntity Entity)[] all =
        [
            ("a", Put(Soft, -2, 2, property => property.HpMax = 3)), ("b", Put(Soft, 2, 2, property => property.HpMax = 3)),
            ("c", Put(Soft, 0, 1)), ("d", Put(Soft, 0, -3)),
        ];
        List<GameEntity> found = [.. all.Select(one => one.Entity)];
        foreach (var step in steps) Game.Search(found, step);
        Assert.Equal(left, string.Join(' ', found.Select(entity => all.First(one => one.Entity == entity).Name)));
    }

    [Fact]
    public void Only_what_a_filter_allows_is_found()
    {
        var (brick, other, ignored) = (Put(Soft), Put(Soft, 3, 0, property => property.Team = 1), Put(Soft, 0, 3));
        Put(Soft, 3, 3, property => property.IsTargetBlocked = true);
        var filter = new GameTargetFilter(GameTeamMask.GetAllOpposite(1)) { IgnoredSet = [ignored.SequenceId] };
        Assert.Equal([brick], Game.FindTargets(filter));
        // The default filter lets in the other team and the ignored brick, but not the blocked
        // one.
        Assert.Equal(3, Game.FindTargets(GameTargetFilter.Default).Count);
        Assert.Empty(Game.FindTargets(filter with { EntityType = GameEntityType.Unit }));

        // Both bricks have their middle 1.5 from the point, beyond the radius of 1, so it is
        // enough that a brick reaches into the circle.
        Assert.Equal([brick], Game.FindTargets(new Vector2(1.5f, 0f), 1f, filter));
        // Sorted by id, so the test doesn't depend on the order of the answer.
        Assert.Equal([brick, other], Game.FindTargets(new Vector2(1.5f, 0f), 1f, GameTargetFilter.Default).OrderBy(entity => entity.SequenceId));
        brick.Invalidate();
        Assert.Empty(Game.FindTargets(new Vector2(1.5f, 0f), 1f, filter));
    }

    [Fact]
    public void The_nearest_is_found_and_what_has_gone_is_sorted_last()
    {
        var (near, far, gone) = (Put(Soft, 1, 0), Put(Soft, 4, 0), Put(Soft, 0, 0));
        // It lies right on the point of the search, so only its being gone keeps it from coming
        // first.
        gone.Deactivate();
        Assert.True(Game.FindClosestTarget(GameTargetFilter.Default, default, out var found));
        Assert.Same(near, found);
        List<GameEntity> list = [gone, far, near];
        Game.SortByDistance(default, list);
        Assert.Equal([near, far, gone], list);
        // The far one is 1 from the point and goes. The near one is exactly 2 away and stays, so
        // the limit itself is not close.
        HollowLantern.Game.RemoveCloseEntities(list, new(3f, 0f), 2f);
        Assert.Equal([near, gone], list);
    }

    [Fact]
    public void Equally_good_ones_are_drawn_by_the_games_own_chance()
    {
        for (var i = 0; i < 4; i++) Put(Soft, i * 2, 0);
        // The same seed gives the same first number, so this foretells the pick among four equals.
        // It holds only as long as the game draws nothing before it.
        var other = new Random(Game.Setting.Seed);
        Assert.True(Game.FindTarget(new() { Sequences = [Up] }, GameTargetFilter.Default, out var found));
        Assert.Same(Game.Entities[other.Next(0, 4)], found);
    }
}
