using System.Numerics;

namespace HollowLantern.Tests.Battle;

public sealed class FieldTests : BattleStage
{
    private GameField Field => Game.Field;

    [Fact]
    public void A_board_fills_every_slot_and_gives_each_brick_its_health()
    {
        Game.BlockCreation.NormalBlocks.Add(new() { Value = Soft, Weight = 1 });
        Game.BlockCreation.SpecialBlocks.Add(new(Big, [1, 1]));
        Game.BlockCreation.SpecialBlockHpStandard = 50;
        Lay(12);
        var slots = new HashSet<Vector2>();
        foreach (var block in Game.Entities.Cast<GameBlock>())
        {
            var size = block.BlockId == Big ? new Vector2(2, 3) : Vector2.One;
            Assert.Equal(block.BlockId == Big ? 100 : 10, block.HpMax);
            for (var x = 0; x < size.X; x++)
                for (var y = 0; y < size.Y; y++)
                    Assert.True(slots.Add(block.Position + (new Vector2(x, y) - (size - Vector2.One) / 2) * GameField.NormalBlockSize));
        }
        Assert.Equal(72, slots.Count);
        Assert.All(slots, slot => Assert.True(Math.Abs(slot.X) <= 5 && Math.Abs(slot.Y) <= 5.5f));
        Assert.Equal(2, Field.ForEachBlockIds().Count(id => id == Big));
    }

    [Fact]
    public void A_brick_with_a_limit_comes_only_so_often_a_day()
    {
        Game.BlockCreation.SpecialBlocks.Add(new(Rare, [1, 1]));
        for (var i = 0; i < 3; i++) Lay(4);
        Assert.Empty(Game.Entities);
        Assert.Equal(3, Game.GameData.GetBlockData(Rare).Count);
    }

    [Fact]
    public void Every_fifth_board_is_a_better_one()
    {
        Game.BlockCreation.NormalBlocks.Add(new() { Value = Soft, Weight = 1 });
        Game.BlockCreation.HighNormalBlocks.Add(new() { Value = Hard, Weight = 1 });
        Field.SetSkipBlockRatio(0.25f);
        for (var number = 1; number <= 5; number++)
        {
            Lay(4);
            Assert.Equal(number, Field.BoardNumber);
            Assert.Equal(Enumerable.Repeat(number == 5 ? Hard : Soft, 6), Field.ForEachBlockIds());
        }
    }

    /// <summary>It is seen behind the last bricks of the one before.</summary>
    [Fact]
    public void The_next_board_comes_as_it_was_foreseen_unless_its_chances_change()
    {
        var (choice, plan) = (Game.BlockCreation.NormalBlocks, new BoardPlan());
        choice.Add(new() { Value = Soft, Weight = 1 });
        choice.Add(new() { Value = Hard, Weight = 1 });
        Game.BlockCreation.SpecialBlocks.Add(new(Big, [1]));
        var foreseen = plan.Foresee(Game, 12, 1).ToDictionary(static brick => brick.Position, static brick => brick.Id);
        Assert.Equal(72, foreseen.Count);
        Assert.Equal(foreseen.Values, plan.Foresee(Game, 12, 1).Select(static brick => brick.Id));
        plan.Make(Game, 12, 1, 0f);
        Assert.Equal(66, plan.Bricks.Count(brick => brick.Id != Big && foreseen[brick.Position] == brick.Id));

        plan.Foresee(Game, 12, 2);
        choice.RemoveAt(0);
        plan.Make(Game, 12, 2, 0f);
        Assert.DoesNotContain(Soft, plan.Bricks.Select(static brick => brick.Id));
    }

    [Fact]
    public void Bricks_of_a_field_left_long_ago_are_given_up()
    {
        Game.BlockCreation.NormalBlocks.Add(new() { Value = Soft, Weight = 1 });
        var (idle, busy) = (Put(Hard), Put(Big));
        idle.Deactivate();
        for (var i = 0; i < 30; i++) Lay(4);
        Assert.False(idle.Exists());
        Assert.True(busy.IsValid);
        Assert.True(Put(Hard).IsValid);
    }

    [Fact]
    public void A_new_board_takes_the_place_of_one_that_is_still_coming()
    {
        Game.BlockCreation.NormalBlocks.Add(new() { Value = Soft, Weight = 1 });
        Field.SetBoardSize(8, false);
        Go(20);
        Assert.InRange(Game.Entities.Count, 1, 31);
        Assert.True(Field.IsCreating);
        Lay(4);
        Assert.Equal(8, Game.Entities.Count);
        foreach (var block in Game.Entities.ToArray()) ((GameBlock)block).Die();
        Assert.False(Field.IsEmpty);
        Go(1);
        Assert.True(Field.IsEmpty);
    }

    [Fact]
    public void Lines_come_down_one_above_the_other()
    {
        Game.Lines = distance => [Soft, 0, distance % 2 == 0 ? Soft : 0];
        Field.SetBlockCreationMode(GameField.BlockCreationModeType.Line);
        Field.SetLineProcessSpeed(10f);
        Field.SetLineSize(6, 2);
        Field.SetLineData(7, null, 0f, null, 0f);
        Go(1);
        Assert.Equal([-0.5f, 0.5f, 1.5f, 2.5f], Rows());
        Assert.False(Field.IsCreating);

        Field.AddLine(3);
        Assert.True(Field.IsCreating);
        Go(40);
        Assert.False(Field.IsCreating);
        Assert.Equal((10f, 11), (Field.LineDistance, Field.LineCreatedNumber));
        Assert.Equal([-3.5f, -2.5f, -1.5f, -0.5f, 0.5f, 1.5f, 2.5f, 3.5f], Rows());

        float[] Rows() => [.. Game.Entities.Select(block => MathF.Round(block.Transform.Position.Y, 3)).Distinct().Order()];
    }

    [Fact]
    public void Far_away_lines_still_move()
    {
        Field.SetBlockCreationMode(GameField.BlockCreationModeType.Line);
        Field.SetLineProcessSpeed(1f);
        Field.SetLineSize(6, 2);
        Field.SetLineData(2_000_000, null, 0f, null, 0f);
        Field.AddLine(1);
        Go(70);
        Assert.Equal(2_000_001f, Field.LineDistance);
    }

    [Fact]
    public void Random_places_stay_inside_the_bounds()
    {
        Field.SetBoardSize(8, true);
        for (var i = 0; i < 200; i++)
        {
            var place = Field.GetRandomPosition(new(3.5f, 3.5f), 1f, 2f, 5f);
            Assert.InRange(MathF.Max(MathF.Abs(place.X), MathF.Abs(place.Y)), 0f, 3f);
            Assert.True(float.IsFinite(Field.GetRandomTargetPosition(5f).X));
        }
        Assert.Equal(new Vector2(0f, -4f - 8f * 0.2f), Field.GetFirePosition(0.5f));
        var all = new List<Vector2>();
        Field.GetAllPositions(1, all);
        Assert.Equal(49, all.Count);
    }

    private void Lay(int size)
    {
        Field.SetBoardSize(size, true);
        Go(100);
        Assert.False(Field.IsCreating);
    }

    /// <summary>Routines go on with the application's frames.</summary>
    private void Go(int frames)
    {
        for (var i = 0; i < frames; i++)
        {
            Play();
            Steps(1);
        }
    }
}
