using HollowLantern;
using MasterData;
using static HollowLantern.ResultCode;

namespace Content.Simulation;

/// <summary>
/// Prism crystals open places for artifacts and gears, pay for their last merges, and raise upgrades. He always buys the
/// cheapest of all that he wishes for, so that everything keeps pace.
/// </summary>
internal sealed class CrystalPurse(MainGame game)
{
    private readonly Dictionary<object, int> _wishes = [];
    private readonly SortedDictionary<string, long> _found = [], _spent = [];

    private UserData.GameData Data => (UserData.GameData)game.GameData;

    /// <summary>Nobody else waits for something cheaper.</summary>
    /// <param name="price">None if there is nothing to wish for.</param>
    public bool IsNext(object who, int? price)
    {
        _wishes[who] = price ?? int.MaxValue;
        return price <= Data.PrismCrystal && price <= _wishes.Values.Min();
    }

    /// <summary>Books what comes in or goes out.</summary>
    public ResultCode Book(string what, Func<ResultCode> act)
    {
        var before = Data.PrismCrystal;
        var result = act();
        var change = Data.PrismCrystal - before;
        if (change != 0) (change > 0 ? _found : _spent)[what] = (change > 0 ? _found : _spent).GetValueOrDefault(what) + Math.Abs(change);
        return result;
    }

    public void BuyUpgrades()
    {
        foreach (var row in M.Data.UpgradeList)
        {
            if (row.CostType != MasterElementType.PrismCrystal || row.UnlockRank > Data.AchievedRank) continue;
            while (IsNext(row.Id, Level(row) < row.MaxLevel ? (int)row.GetCost(Level(row)).ToLong() : null)
                && Book("upgrades", () => UserData.Data.CommonUpgrade(game.GameMode, row.Id)) == Success) { }
        }

        static int Level(MasterUpgrade row) => UserData.Data.CommonUpgrades.GetValueOrDefault(row.Id).Level;
    }

    public IEnumerable<string> Describe()
    {
        yield return $"prism crystals from {List(_found)}; spent on {List(_spent)}; {Data.PrismCrystal} left, beside {Data.PrismStone} prism stones and {Data.MysticToken} mystic tokens";

        static string List(IEnumerable<KeyValuePair<string, long>> parts) => string.Join(", ", parts.Select(static part => $"{part.Key} {part.Value}"));
    }
}
