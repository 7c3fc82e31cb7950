using HollowLantern;
using QuenAsset;

namespace Content.Simulation;

/// <summary>Where all that the dimensions make goes, month by month.</summary>
internal sealed class Purses(MainGame game)
{
    private const double Month = 30 * 86400;

    /// <summary>What nobody has booked went into the upgrades that stay for good.</summary>
    private const string Rest = "upgrades for good";

    private static readonly (string Name, Func<UserData.IReadOnlyGameData, LargeNumber> Spent)[] _kinds =
    [
        ("dimension stones", static data => data.DStoneTotalAllTime - data.DStone),
        ("crystals", static data => data.MiracleCrystalTotalAllTime - data.MiracleCrystal),
        ("light", static data => data.RevelationLightTotalAllTime - data.RevelationLight),
        ("quantum points", static data => data.QuantumPointTotalAllTime - data.QuantumPoint),
        ("ash", static data => data.AshTotalAllTime - data.Ash),
    ];

    private readonly List<string> _pages = [];
    private readonly Dictionary<(int Kind, string Use), LargeNumber> _booked = [];
    private LargeNumber[] _before = new LargeNumber[_kinds.Length];
    private double _closed;

    public IEnumerable<string> Describe() => _pages;

    public void Book(string use, Action act)
    {
        var before = Spent();
        act();
        foreach (var (kind, spent) in Spent().Index())
            if (spent > before[kind]) _booked[(kind, use)] = _booked.GetValueOrDefault((kind, use)) + spent - before[kind];
    }

    public void Look(double clock)
    {
        if (clock - _closed < Month) return;
        _closed = clock;
        var now = Spent();
        foreach (var (kind, (name, _)) in _kinds.Index())
        {
            var all = now[kind] - _before[kind];
            if (!(all > LargeNumber.Zero)) continue;
            var uses = _booked.Where(use => use.Key.Kind == kind).Select(use => (use.Key.Use, Part: (use.Value / all).ToDouble())).ToList();
            uses.Add((Rest, 1 - uses.Sum(static use => use.Part)));
            _pages.Add($"day {clock / 86400,3:0}: {name} went into {string.Join(", ", uses.Where(static use => use.Part >= 0.01).OrderByDescending(static use => use.Part).Select(static use => $"{use.Use} {use.Part:0%}"))}");
        }
        _before = now;
        _booked.Clear();
    }

    private LargeNumber[] Spent() => [.. _kinds.Select(kind => kind.Spent(game.GameData))];
}
