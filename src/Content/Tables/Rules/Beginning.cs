using HollowLantern;
using MasterData;
using QuenAsset;

namespace Content.Tables.Rules;

/// <summary>The way from nothing to the first warp, in the order in which players go it.</summary>
public static class Beginning
{
    private const double Day = 86400;

    /// <summary>Later ones wait for what lasts, so that their prices follow the player's wealth and not the bricks alone.</summary>
    private const int FirstFields = 10;

    /// <summary>Later ranks ask for power that has many bonuses of its own.</summary>
    private const int RanksOfBricks = 33;

    public static void Check(Checker check, MasterTables t)
    {
        FirstGold(check, t);
        NextFields(check, t);
        FirstPrestige(check, t);
    }

    /// <summary>A few lanterns break the first brick, and twenty such bricks buy the first weapon.</summary>
    private static void FirstGold(Checker check, MasterTables t)
    {
        var shot = (t.Weapon.Find(row => row.Id == 5001)?.Power ?? 0) * (t.WeaponSetting?.StandardPower ?? 0);
        var firstBrick = t.Block.Find(row => row.Id == 2001)?.Reward ?? 0;
        check.Each(t.Block.FindAll(row => row.Id == 2001), row => [row.Hp <= shot * 10]);
        check.Each(t.Weapon.FindAll(row => row.Id == 5002), row => [row.Price <= firstBrick * 20]);
    }

    /// <summary>Fields and ranks keep pace with their bricks, so that each run gets further than the last.</summary>
    private static void NextFields(Checker check, MasterTables t)
    {
        var bricks = t.Field.ConvertAll(field => t.Block.Find(row => row.Id == field.Block));
        for (var i = 2; i < Math.Min(bricks.Count, FirstFields); i++)
        {
            if (Step(t.Field[i].Price, t.Field[i - 1].Price) > 2 * Step(bricks[i - 1]?.Reward, bricks[i - 2]?.Reward))
                check.Fault(t.Field, i, "must not get dearer so much faster than the bricks before it get worth more");
        }
        for (var i = 2; i < Math.Min(t.Rank.Count, RanksOfBricks); i++)
        {
            if (Step(t.Rank[i].Power, t.Rank[i - 1].Power) > 3 * Step(bricks[i + 2]?.Hp, bricks[i + 1]?.Hp))
                check.Fault(t.Rank, i, "must not ask for more power so much faster than bricks take it");
        }
    }

    private static LargeNumber Step(LargeNumber? to, LargeNumber? from) => (to ?? 0) / (from ?? 0);

    /// <summary>The first prestige pays for a level of the altar and for a soul upgrade.</summary>
    private static void FirstPrestige(Checker check, MasterTables t)
    {
        var soul = (t.Rank.Find(row => row.Rank == t.PrestigeSetting?.Rank)?.Power ?? 0) / Math.Max(t.PrestigeSetting?.SoulDivider ?? 1, 1);
        check.Each(t.SoulAltar.FindAll(row => row.Level == 1), row => [row.Cost <= soul]);
        if (t.Weapon.Count > 0 && t.Weapon.TrueForAll(row => row.SoulDmgUpgradeCost > soul)) check.Faults.Add("Weapon: must have a SoulDmgUpgradeCost that the first prestige pays");
    }

    /// <summary>Where the dimension opens, the wheel of life pays for the first warp in a day. Needs loaded tables.</summary>
    public static void CheckFirstWarp(Checker check, MasterTables t)
    {
        var rank = t.Tutorial.Find(row => row.UnlockContents.Contains(nameof(ContentsType.Dimension)))?.ConditionRank ?? 0;
        Expression.WheelOfLifeSoul(t.Rank.Find(row => row.Rank == rank)?.Power ?? 0, null, out var soul);
        // On average it has lifted half of the day's souls.
        Expression.WheelOfLifeDStone(isModeContent: false, soul * (Day / 2), null, out var stones);
        Expression.DimensionWarpCost(1, 2, out var cost);
        if (stones * Day < cost) check.Faults.Add($"DimensionWarpSetting: must have a DStoneCost that the wheel of life pays in a day at rank {rank}");
    }
}
