/*
 * Covers ElementInfo, an element id with free and paid amounts and display flags, and
 * RewardResultInfo, which gathers such lines from rewards, boxes and draws. Equality includes the
 * amounts but not the flags, and both merging and dictionary keys rest on that. C.Merge has two
 * forms here: lines of elements are stacked where CanMerge allows it, whereas results are only
 * appended. The Line helper builds the inputs for most tests.
 */
using static MasterData.MasterElementType;

namespace HollowLantern.Tests.Data.Elements;

public class ElementInfoTests
{
    private static ElementInfo Line(MasterElementType type, double free, int id = 0, string? tag = null, MasterGameModeType mode = MasterGameModeType.Main) =>
        new() { Type = type, Id = id, FreeCount = free, Tag = tag, GameMode = mode };

    [Fact]
    public void Is_saved_with_its_amounts_and_flags()
    {
        var line = Line(Gold, 50) with { PaidCount = 2, IsLocked = true };
        // A zero part of an amount is left out, and the two amounts stay apart. ToString shows
        // only their sum, 50 + 2 = 52.
        Assert.Equal("""{"c_p":{"c":2.0},"c_f":{"c":50.0},"b_l":true,"g":"Main","t":"Gold"}""", J.Encode(line));
        var read = J.Decode<ElementInfo>(J.Encode(line));
        // IsLocked is compared on its own because equality would not notice its loss.
        Assert.Equal((line, true), (read, read.IsLocked));
        Assert.Equal("EIF(Main/Gold/0/0)(R:None)(Lv:0)(Eh:0)(Idx:0)()x52", line.ToString());
        // Plain numbers are accepted for an amount as well as the nested form written above.
        Assert.Equal(new(3, 4), J.Decode<Currency>("""{"p":3,"f":4}"""));
    }

    [Fact]
    public void Amounts_count_in_equality_and_flags_do_not()
    {
        var line = Line(Gacha, 1, tag: "start");
        Assert.Equal(line, line with { IsDimmed = true });
        Assert.NotEqual(line, line with { FreeCount = 2 });
        // EqualsData leaves the amount out and looks at the index only on request.
        Assert.True(line.EqualsData(line with { FreeCount = 2, Index = 1 }, isCompareIndex: false));
        Assert.False(line.EqualsData(line with { Index = 1 }, isCompareIndex: true));
        Assert.True(line.CompareTo(line with { FreeCount = 2 }) < 0);
        // A negative amount counts as empty, not only zero.
        Assert.True((line with { FreeCount = -1 }).IsEmpty);
    }

    [Fact]
    public void Lines_merge_where_they_stack()
    {
        var gold = Line(Gold, 50) with { IsSelected = true };
        // A null target starts a new list. The two Main gold lines become 50 + 100 = 150, while
        // gold of another mode and cards with different ids keep lines of their own.
        var list = C.Merge(null, [gold, Line(Gold, 100), Line(Gold, 1, mode: MasterGameModeType.DivineBeast), Line(Card, 1, id: 1), Line(Card, 1, id: 2)]);
        Assert.Equal<LargeNumber>([150, 1, 1, 1], list.Select(line => line.TotalCount));
        // The stacked line keeps the flags of the line that came first.
        Assert.True(list[0].IsSelected);
    }

    /// <summary>
    /// True means that lines differing in this one property still stack. Gold, for example, stacks
    /// across ids, grades and tags but not across game modes.
    /// </summary>
    [Theory]
    [InlineData(Gem, true, true, true, true)]
    [InlineData(TracePiece, true, false, true, true)]
    [InlineData(Gold, false, true, true, true)]
    [InlineData(Card, false, false, true, true)]
    [InlineData(Artifact, false, false, false, true)]
    [InlineData(ConsumableItem, true, false, false, true)]
    [InlineData(RewardBox, true, true, true, false)]
    [InlineData(Gacha, false, true, true, false)]
    [InlineData(ExPoint, false, false, false, false)]
    public void What_stacks_depends_on_the_kind(MasterElementType type, bool otherMode, bool otherId, bool otherGrade, bool otherTag)
    {
        var line = Line(type, 1);
        // A different level does not prevent stacking, except for ExPoint, which stacks in none of
        // these cases.
        Assert.Equal(type != ExPoint, line.CanMerge(line with { Level = 3 }));
        Assert.Equal(otherMode, line.CanMerge(line with { GameMode = MasterGameModeType.DivineBeast }));
        Assert.Equal(otherId, line.CanMerge(line with { Id = 1 }));
        Assert.Equal(otherGrade, line.CanMerge(line with { Grade = MasterExtendedGradeType.Epic }));
        Assert.Equal(otherTag, line.CanMerge(line with { Tag = "other" }));
        Assert.False(line.CanMerge(line with { Type = Weapon }));
    }

    [Fact]
    public void Results_are_appended_key_by_key()
    {
        var gacha = Line(Gacha, 1, tag: "start");
        RewardResultInfo first = new() { BoxRewards = new() { ["a"] = [new()] }, GachaRewards = new() { [gacha] = [new()] } };
        // The amount is part of the key, so the same gacha with FreeCount 10 opens a second entry.
        RewardResultInfo second = new()
        {
            Rewards = [Line(Gold, 1), Line(Gold, 1)],
            BoxRewards = new() { ["a"] = [new()], ["b"] = [new()] },
            GachaRewards = new() { [gacha] = [new()], [gacha with { FreeCount = 10 }] = [new()] },
        };
        // The first result is changed in place and returned. Its two gold lines stay separate, so
        // Rewards counts 2.
        Assert.Same(first, C.Merge(first, second));
        Assert.Equal((2, 2, 1), (first.Rewards!.Count, first.BoxRewards["a"].Count, first.BoxRewards["b"].Count));
        Assert.Equal([2, 1], first.GachaRewards.Values.Select(draws => draws.Count));

        // A result whose lists exist but hold nothing is still empty.
        Assert.True(C.Merge(null, new RewardResultInfo { Rewards = [] }).IsEmpty);
        Assert.False(first.IsEmpty);
    }

    [Fact]
    public void The_first_result_stands_for_the_whole()
    {
        RewardResultInfo gold = new() { Rewards = [Line(Gold, 1)] };
        // A draw without a reward is skipped, so the second draw provides the answer.
        RewardResultInfo result = new() { GachaRewards = new() { [Line(Gacha, 1)] = [new(), new() { Reward = gold }] } };
        Assert.Equal(Line(Gold, 1), result.FirstReward);

        // Boxes go before draws. The box without results is skipped, but the first result found in
        // the next one is final.
        result.BoxRewards = new() { ["empty"] = [], ["box"] = [new(), gold] };
        Assert.Equal(default, result.FirstReward); // an empty result decides too

        // Direct rewards go before both boxes and draws.
        result.Rewards = [Line(Gem, 1)];
        Assert.Equal(Line(Gem, 1), result.FirstReward);
        Assert.Equal(default, new RewardResultInfo().FirstReward);
    }
}
