using Balance;
using HollowLantern;
using MasterData;

namespace Content.Simulation;

/// <summary>The player's battles at the point of Lagrange, and the toys that he brings home: he merges them and lets the best run in their systems.</summary>
internal sealed class Mechanic(MainGame game, Chronicle chronicle)
{
    private const int BattlesADay = 3;

    private readonly Hoard _hoard = new(ItemKind.DimensionalGear, ChallengeStageTable.Lagrange, M.Data.ChallengeLagrangeSetting.BattleCount);
    private double _opened = -1;
    private int _battles;

    private UserData.GameData Data => (UserData.GameData)game.GameData;

    public void Visit(double clock)
    {
        if (!UserData.Data.IsUnlockedContents(ContentsType.ChallengeLagrange)) return;
        if (_opened < 0) _opened = clock;
        var due = (clock - _opened) / 86400 * BattlesADay;
        if (_battles >= due) return;
        for (; _battles < due; _battles++) Fight(clock);
        Merge(clock);
    }

    /// <summary>His fleet grows with him, as his beasts do.</summary>
    private void Fight(double clock)
    {
        var stage = Math.Min(_battles / 3 + 1, Data.AchievedRank - Tutorials.Rank(ContentsType.ChallengeLagrange) + 1);
        foreach (var grade in _hoard.Fight(stage, game.UpgradeStatus))
        {
            Data.AddDimensionalGear(new(_hoard.Any(M.Data.DimensionalGearList).Id, grade), 1);
            chronicle.Tell(clock, "a gear");
        }
    }

    private void Merge(double clock)
    {
        foreach (var gear in M.Data.DimensionalGearList)
            for (var place = 0; place < ItemKind.DimensionalGear.PlaceCount; place++) Data.ClearDimensionalSystemSlot(gear.Id, place);
        Data.AutoMergeDimensionalGear((ExtendedGradeTypeFlag)~0, out var gains);
        foreach (var grade in gains.Select(static gain => gain.Grade).Distinct().Order()) chronicle.Tell(clock, $"a gear merged to {grade}");
        foreach (var gear in M.Data.DimensionalGearList)
        {
            foreach (var (place, copy) in _hoard.Best(gear.Id, Data.DimensionalGears.Values.Select(static stack => (stack.Id, stack.Count))).Index())
            {
                Data.UnlockDimensionalSystemSlot(gear.Id, place);
                if (Data.SetDimensionalSystemSlot(copy, place) == ResultCode.Success && place == ItemKind.DimensionalGear.PlaceCount - 1) chronicle.Tell(clock, $"a full system of {gear.Name}");
            }
        }
    }
}
