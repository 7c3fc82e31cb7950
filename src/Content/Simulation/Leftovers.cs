using HollowLantern;
using MasterData;
using QuenAsset;

namespace Content.Simulation;

/// <summary>
/// What the player leaves: things that he could have bought for weeks and didn't, and nodes of trees that he paid for and that
/// change nothing. Players who see them will do otherwise, and soon stand elsewhere than he.
/// </summary>
internal sealed class Leftovers(MainGame game)
{
    private const double Weeks = 21 * 86400.0, BetweenTrees = 10 * 86400.0;

    /// <summary>Of what he holds. Nobody empties his purse for a small thing.</summary>
    private const double Part = 0.3;

    private const int Lines = 2;

    /// <param name="Since">Seconds since the first start. On so many evenings since then he could have paid.</param>
    private readonly record struct Offer(int Level, double Since, int Evenings, int Payable);

    private static readonly Ladder[] _ladders = [.. typeof(Ladder).Assembly.GetTypes()
        .Where(static type => type.IsSubclassOf(typeof(Ladder)) && !type.IsSubclassOf(typeof(ModeContentLadder)) && !type.IsAbstract && type != typeof(SystemAssistLadder))
        .OrderBy(static type => type.Name).Select(static type => (Ladder)Activator.CreateInstance(type)!)];

    private readonly Dictionary<(Ladder Ladder, int Id, int Line), Offer> _offers = [];
    private readonly SortedDictionary<string, (double Day, HashSet<(int, int)> Things)> _left = [];
    private readonly List<string> _pages = [];
    private double _looked;

    private static UserData Account => UserData.Data;

    public IEnumerable<string> Describe() => _left
        .Select(static left => $"for sale for three weeks and never bought, for the first time on day {left.Value.Day:0}: {left.Key}, {left.Value.Things.Count} lines")
        .Concat(_pages);

    /// <summary>Every evening.</summary>
    public void Look(double clock)
    {
        foreach (var ladder in _ladders)
        {
            if (!Account.IsUnlockedContents(ContentOf(ladder))) continue;
            foreach (var id in ladder.List(game))
                for (var line = 0; line < (ladder is SoulWeaponLadder ? Lines : 1); line++) LookAt(ladder, id, line, clock);
        }
        if (clock - _looked < BetweenTrees) return;
        _looked = clock;
        LookAtTrees(clock / 86400);
    }

    /// <summary>It counts if he could have paid on every other evening.</summary>
    private void LookAt(Ladder ladder, int id, int line, double clock)
    {
        var (key, level, money) = ((ladder, id, line), ladder.LevelOf(game, id, line), ladder.MoneyOf(game));
        if (ladder.IsLocked(game, id) || level >= ladder.MaxLevelOf(game, id))
        {
            _offers.Remove(key);
            return;
        }
        ladder.GetPrice(game, id, line, level, money, 1, out var price, out _);
        if (!_offers.TryGetValue(key, out var offer) || offer.Level != level) offer = new(level, clock, 0, 0);
        _offers[key] = offer = offer with { Evenings = offer.Evenings + 1, Payable = offer.Payable + (price > LargeNumber.Zero && price <= money * Part ? 1 : 0) };
        if (clock - offer.Since >= Weeks && 2 * offer.Payable > offer.Evenings) Note(ladder, id, line, clock);
    }

    private void Note(Ladder ladder, int id, int line, double clock)
    {
        var name = ladder.GetType().Name;
        if (!_left.TryGetValue(name, out var left)) _left[name] = left = (clock / 86400, []);
        left.Things.Add((id, line));
    }

    private static ContentsType ContentOf(Ladder ladder) => ladder switch
    {
        SoulUpgradeLadder => ContentsType.SoulUpgrade,
        SoulEnhanceLadder => ContentsType.SoulEnhance,
        InnovationLadder => ContentsType.Science,
        DevilOrderLadder => ContentsType.DevilOrder,
        WarAILadder => ContentsType.WarAI,
        GoldenCubeLadder => ContentsType.GoldenCube,
        QuantumUpgradeLadder => ContentsType.Nexus,
        AshLadder => ContentsType.Ragnarok,
        MeditationLadder or VirtueLadder => ContentsType.ArtSociety,
        TruthPathLadder => ContentsType.TruthGardenExpansion,
        _ => ContentsType.Prestige,
    };

    /// <summary>Takes each node out for a moment.</summary>
    private void LookAtTrees(double day)
    {
        var data = game.GameData;
        (string Name, System.Collections.IDictionary Nodes)[] trees =
            [("techs", Nodes(data.DimensionTechUpgrades)), ("branches", Nodes(data.TruthTreeUpgrades))];
        foreach (var (name, nodes) in trees)
        {
            var all = Stats();
            List<object> idle = [];
            foreach (var id in nodes.Keys.Cast<object>().ToArray())
            {
                if (M.Data.TryGetDimensionTech((int)id, out var tech) && tech.IsExpansion) continue; // For the dive alone.
                var node = nodes[id];
                nodes.Remove(id);
                if (Stats().SequenceEqual(all)) idle.Add(id);
                nodes.Add(id, node);
            }
            if (idle.Count > 0) _pages.Add($"day {day,3:0}: {idle.Count} of {nodes.Count} {name} change nothing: {string.Join(", ", idle)}");
        }

        static System.Collections.IDictionary Nodes(object nodes) => (System.Collections.IDictionary)nodes;
    }

    private static List<LargeNumber> Stats()
    {
        UpgradeStatus status = new(MasterGameModeType.Main, UpgradeStatus.ContentType.All, UpgradeStatus.TemporaryType.None, isInfoIncluded: false);
        status.Refresh();
        return [.. Enum.GetValues<MasterUpgradeType>().Select(type => status.Get(type, LargeNumber.Zero))];
    }
}
