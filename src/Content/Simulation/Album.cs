using HollowLantern;
using MasterData;

namespace Content.Simulation;

/// <summary>How a player's cards come along: how often he comes home to a new card or a level, and how far each grade is.</summary>
public sealed class Album
{
    private static readonly int[] _days = [1, 3, 10, 30];

    private readonly List<string> _pages = [];
    private readonly Dictionary<int, int> _levels = [];
    private int _visits, _good, _day;

    /// <summary>To be told at the end of each visit.</summary>
    public void Look(UserData.IReadOnlyGameData data, double time)
    {
        var isGood = false;
        foreach (var (id, card) in data.Cards)
        {
            if (_levels.GetValueOrDefault(id) >= card.Level) continue;
            _levels[id] = card.Level;
            isGood = true;
        }
        _visits++;
        if (isGood) _good++;
        if (_day >= _days.Length || time < _days[_day] * 86400.0) return;
        var grades = M.Data.CardList.GroupBy(static card => card.Grade).Select(grade => $"{grade.Key} {grade.Max(card => _levels.GetValueOrDefault(card.Id))}");
        _pages.Add($"day {_days[_day++],3}: a new card or level in {_good} of {_visits} visits; highest levels: {string.Join(", ", grades)}; {data.Cards.Values.Sum(CopiesOf)} cards got, {data.SpellBook} spell books left");
    }

    /// <summary>Those that went into its levels too.</summary>
    private static int CopiesOf(UserData.CardData card)
    {
        if (!M.Data.TryGetCard(card.Id, out var row)) return 0;
        var copies = card.Count;
        for (var level = 1; level < card.Level; level++) copies += C.GetCardLevelUpCount(row.IsUltimate, row.Grade, level);
        return copies;
    }

    public IEnumerable<string> Describe() => _pages;
}
