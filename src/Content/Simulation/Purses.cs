/*
 * Keeps accounts of what the player spends, per currency and use. Book wraps an action, compares
 * the holdings before and after it, and adds each fall to a shared tally. Look, called with the
 * running clock in seconds, turns that tally into one line of shares per currency once thirty days
 * have passed, then empties it.
 */
using HollowLantern;
using QuenAsset;

namespace Content.Simulation;

/// <summary>Where all that the dimensions make goes, month by month.</summary>
internal sealed class Purses(MainGame game)
{
    private const double Month = 30 * 86400;

    private static readonly (string Name, Func<UserData.IReadOnlyGameData, LargeNumber> Held)[] _kinds =
    [
        ("dimension stones", static data => data.DStone),
        ("crystals", static data => data.MiracleCrystal),
        ("light", static data => data.RevelationLight),
        ("quantum points", static data => data.QuantumPoint),
        ("ash", static data => data.Ash),
    ];

    private readonly List<string> _pages = [];
    private readonly Dictionary<(int Kind, string Use), LargeNumber> _booked = [];
    private double _closed;

    public IEnumerable<string> Describe() => _pages;

    public void Book(string use, Action act)
    {
        // Only the net fall counts: 100 before and 70 after books 30, even if the action also
        // earned some; a gain books nothing.
        var before = Held();
        act();
        foreach (var (kind, held) in Held().Index())
            if (held < before[kind]) _booked[(kind, use)] = _booked.GetValueOrDefault((kind, use)) + before[kind] - held;
    }

    public void Look(double clock)
    {
        if (clock - _closed < Month) return;
        _closed = clock;
        foreach (var group in _booked.GroupBy(static use => use.Key.Kind).OrderBy(static group => group.Key))
        {
            var all = group.Aggregate(LargeNumber.Zero, static (sum, use) => sum + use.Value);
            var uses = group.Select(use => (use.Key.Use, Part: (use.Value / all).ToDouble()));
            // Uses under 1% are left out but stay in the total, so the printed shares can add up
            // to less than 100%.
            _pages.Add($"day {clock / 86400,3:0}: {_kinds[group.Key].Name} went into {string.Join(", ", uses.Where(static use => use.Part >= 0.01).OrderByDescending(static use => use.Part).Select(static use => $"{use.Use} {use.Part:0%}"))}");
        }
        _booked.Clear();
    }

    private LargeNumber[] Held() => [.. _kinds.Select(kind => kind.Held(game.GameData))];
}
