using HollowLantern;
using QuenAsset;

namespace Content.Simulation;

/// <summary>How the player spends what a machine or a lab makes.</summary>
internal static class Thrift
{
    public delegate ResultCode Price(int id, int level, UpgradeStatus? status, LargeNumber resource, int count, out LargeNumber cost, out int levels);

    /// <summary>As many levels of each row as a part of what he holds pays for.</summary>
    public static void Invest(Func<LargeNumber> held, double part, IEnumerable<int> rows, UpgradeStatus status, Func<int, int> level, Price price, Func<int, int, ResultCode> buy)
    {
        foreach (var id in rows)
        {
            var purse = held() * part;
            if (price(id, level(id), status, purse, 0, out var cost, out var levels) == ResultCode.Success && levels > 0 && cost <= purse) buy(id, levels);
        }
    }

    /// <summary>Level by level and all rows in turn, until a part of what he held is gone or nothing more can be had.</summary>
    public static void Spend(Func<LargeNumber> held, double part, IEnumerable<int> rows, Func<int, ResultCode> buy)
    {
        var least = held() * (1 - part);
        var open = rows.ToList();
        while (open.Count > 0 && held() > least) open.RemoveAll(id => held() <= least || buy(id) != ResultCode.Success);
    }
}
