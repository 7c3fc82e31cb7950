/*
 * Checks how a mission row yields the target of a stage, and how mission types are sorted by the
 * way their progress is kept. The target exists as a long, which stops at its maximum, and as a
 * LargeNumber, which goes on.
 */
using HollowLantern.Tests.Balance;
using static MasterData.MasterMissionType;

namespace HollowLantern.Tests.Data;

public class MissionTargetTests
{
    /// <summary>
    /// With increase 10, up 5 and exponential 2 the steps are 10, 15, 25, 45, 85, 165: the growth
    /// of a step doubles each time. Stage 5 lies three steps past stage 2, so it asks for 150. With
    /// only an exponential of 1.5 the target itself is multiplied, 100 * 1.5^3 = 337.5, and cut to
    /// 337.
    /// </summary>
    [Theory]
    [InlineData(0, 5, 0, 0, 9, 100)] // a row for one stage
    [InlineData(-1, 5, 0, 0, 9, 100)] // a row for all stages
    [InlineData(8, 10, 0, 0, 2, 100)]
    [InlineData(8, 10, 0, 0, 5, 130)]
    [InlineData(8, 10, 5, 0, 5, 145)]
    [InlineData(8, 10, 5, 2, 5, 100 + 10 + 15 + 25)]
    [InlineData(8, 10, 5, 2, 99, 100 + 10 + 15 + 25 + 45 + 85 + 165)] // past the last stage
    [InlineData(8, 0, 0, 1.5, 5, 337)]
    [InlineData(9999, 10, 5, 2, 9999, long.MaxValue)] // never negative
    public void Stages_ask_for_more_and_more(int stageMax, int increase, int increaseUp, double exponential, int stage, long target)
    {
        // The row starts at stage 2. StageMax 0 or -1 turns growth off, and a positive one caps
        // the stage.
        var row = Row.Of(new MissionStageRow
        {
            Stage = 2, StageMax = stageMax, Target = 100, TargetIncrease = increase, TargetIncreaseUp = increaseUp, TargetIncreaseUpExponential = exponential,
        });
        Assert.Equal(target, row.TargetValue(stage));
        var large = row.TargetLargeNumberValue(stage);
        // The large value keeps its fraction, so it is floored before comparing. Where the long is
        // capped it must be larger.
        Assert.True(target == long.MaxValue ? large > target : Math.Floor(large.ToDouble()) == target, large.ToString());
    }

    /// <summary>
    /// Similar names may differ: LoginCount keeps a maximum, Login does not. None of these types is
    /// both.
    /// </summary>
    [Theory]
    [InlineData(GetGold, true, false)]
    [InlineData(GetAsh, true, false)]
    [InlineData(GetTCrystal, true, false)]
    [InlineData(GetDestinyEnergy, true, false)]
    [InlineData(GetEventPoint, false, true)]
    [InlineData(LoginCount, false, true)]
    [InlineData(DoomRank, false, true)]
    [InlineData(DimensionalOverlap, false, false)]
    [InlineData(AscensionLevel, false, true)]
    [InlineData(Login, false, false)]
    public void Progress_is_large_or_a_record_or_neither(MasterMissionType type, bool isLarge, bool isMaximum) =>
        Assert.Equal((isLarge, isMaximum), (type.IsLargeNumberType(), type.IsMaximumValueType()));
}
