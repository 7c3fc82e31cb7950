namespace HollowLantern;

/// <summary>
/// What everything costs, yields and takes. A formula only looks: at its arguments, the master data and the bonuses that
/// it is given; without bonuses each of them counts as one. Whether the player can pay is for the caller to ask.
/// </summary>
/// <remarks>
/// Prices of many levels at once share two rules. A wanted count gives the price of that many levels, or of those that
/// are left. Without one (0) it is as many levels as the resource pays for, and always one, so that there is a price to show.
/// </remarks>
public static partial class Expression
{
    private static LargeNumber Bonus(UpgradeStatus? upgradeStatus, MasterUpgradeType type) =>
        upgradeStatus is null ? LargeNumber.One : upgradeStatus.Get(type, LargeNumber.One);

    /// <summary>A price in whole units: never below 1, without decimals below 1000.</summary>
    private static LargeNumber Rounded(LargeNumber cost) => Rounded(cost, LargeNumber.One);

    private static LargeNumber Rounded(LargeNumber value, LargeNumber least) =>
        value < LargeNumber.One ? least : value < LargeNumber.Thousand ? (int)value.ToDouble() : value;

    private static ResultCode Missing(ResultCode code, out LargeNumber result, out int resultCount)
    {
        (result, resultCount) = (LargeNumber.Zero, 0);
        return code;
    }

    /// <summary>The price of levels whose sum has a formula: no matter how many, it is found in a few steps.</summary>
    private static void PriceSum<T>(
        T row, int level, int levelsLeft, LargeNumber costDown, Func<T, int, int, LargeNumber> sum, Func<T, int, LargeNumber> cost,
        LargeNumber resource, int upgradeCount, out LargeNumber result, out int resultCount)
    {
        LargeNumber Price(int count) => sum(row, level, level + count - 1) * costDown;

        levelsLeft = Math.Max(levelsLeft, 0);
        resultCount = upgradeCount > 0 ? Math.Min(upgradeCount, levelsLeft) : MostPaid(levelsLeft, resource);
        result = Price(resultCount);
        if (upgradeCount <= 0 && resultCount == 0) (result, resultCount) = (cost(row, level) * costDown, 1);
        result = Rounded(result);

        int MostPaid(int most, LargeNumber resource)
        {
            var paid = 0;
            while (paid < most)
            {
                var middle = most - (most - paid) / 2;
                if (Rounded(Price(middle)) <= resource) paid = middle; // It is the rounded price that is shown and paid.
                else most = middle - 1;
            }
            return paid;
        }
    }

    /// <summary>The price of levels that are added one by one, up to and with the last that can be bought.</summary>
    private static void PriceLevels<T>(
        T row, int level, int lastLevel, Func<T, int, LargeNumber> cost, LargeNumber resource, int upgradeCount, out LargeNumber result, out int resultCount)
    {
        (result, resultCount) = (LargeNumber.Zero, 0);
        if (upgradeCount > 0) lastLevel = (int)Math.Min(lastLevel, (long)level + upgradeCount - 1);
        for (; level <= lastLevel; level++)
        {
            var next = result + cost(row, level);
            if (upgradeCount <= 0 && resultCount > 0 && resource < next) return;
            (result, resultCount) = (next, resultCount + 1);
        }
    }

    /// <summary>The same for the nodes of a table, each level at a price in whole units.</summary>
    private static ResultCode PriceNode<T>(
        T row, ResultCode missing, int level, int maxLevel, Func<T, int, LargeNumber> cost, LargeNumber resource, int upgradeCount,
        out LargeNumber result, out int resultCount) where T : struct, IRowHandle<T>
    {
        if (row.ByteBuffer is null) return Missing(missing, out result, out resultCount);
        PriceLevels((row, cost), level, maxLevel - 1, static (node, level) => Rounded(node.cost(node.row, level)), resource, upgradeCount, out result, out resultCount);
        return ResultCode.Success;
    }
}
