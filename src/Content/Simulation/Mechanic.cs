using Balance;
using HollowLantern;
using MasterData;

namespace Content.Simulation;

/// <summary>The player's battles at the point of Lagrange, and the toys that he brings home: he merges them and lets the best run in their systems.</summary>
internal sealed class Mechanic(MainGame game, Chronicle chronicle, CrystalPurse purse)
{
    private const int BattlesADay = 3;

    private readonly Hoard _hoard = new(ItemKind.DimensionalGear, ChallengeStageTable.Lagrange, M.Data.ChallengeLagrangeSetting.BattleCount, purse);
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
        _hoard.Empty(Data);
        foreach (var grade in _hoard.Tend(Data).Order()) chronicle.Tell(clock, $"a gear merged to {grade}");
        foreach (var gear in M.Data.DimensionalGearList)
            if (Enumerable.Range(0, ItemKind.DimensionalGear.PlaceCount).All(place => !Data.GetPlace(ItemKind.DimensionalGear, gear.Id, place).IsEmpty)) chronicle.Tell(clock, $"a full system of {gear.Name}");
    }
}
