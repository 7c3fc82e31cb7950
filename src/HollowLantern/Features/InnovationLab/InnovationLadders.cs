/*
 * Fits what science points buy into the Ladder contract, with one sealed class for each kind:
 * machines, bricks and weapons. The shared base picks its rows from the one innovation table by
 * the type of their ids, and passes prices, purchases and assists on to Expression and Game. The
 * subclasses add when a row opens, its icon, its name and its description. Nothing is stored here:
 * levels, ranks and totals are read from the game whenever a method is called.
 */
namespace HollowLantern;

/// <summary>What science points build.</summary>
public abstract class InnovationLadder : Ladder
{
    public override MasterElementType Money => MasterElementType.SciencePoint;

    /// <summary>
    /// Filters the rows in List and is also handed to both assist calls, so what is listed and what
    /// an assist buys are chosen by the same type.
    /// </summary>
    protected abstract DataIdType Kind { get; }

    /// <summary>
    /// A lazy query: the table is filtered anew at each enumeration, and the rows keep the table's
    /// order.
    /// </summary>
    public override IEnumerable<int> List(Game game) => M.Data.InnovationList.Where(row => C.GetDataIdType(row.Id) == Kind).Select(static row => row.Id);

    public override int LevelOf(Game game, int id, int line) => game.GameData.GetInnovationUpgradeData(id).Level;
    public override int MaxLevelOf(Game game, int id) => M.Data.GetInnovation(id).MaxLevel;

    /// <summary>
    /// The level comes from the caller and not from the save, so a price can be asked for any
    /// level. The upgrade status goes into the formula too, so a price is outdated once that
    /// changes.
    /// </summary>
    public override void GetPrice(Game game, int id, int line, int level, LargeNumber money, int count, out LargeNumber cost, out int levels) =>
        Expression.InnovationUpgradeCost(id, level, game.UpgradeStatus, money, count, out cost, out levels);

    public override ResultCode Buy(Game game, int id, int line, int count) => game.InnovationUpgrade(id, count);
    public override bool IsAssistAvailable(Game game, double ratio) => game.IsInnovationUpgradeAssistAvailable(Kind, ratio);
    public override ResultCode UseAssist(Game game, double ratio, out int count) => game.InnovationUpgradeAssist(Kind, ratio, out count);

    /// <summary>"+5%" for a factor of 1.05.</summary>
    protected static string Percent(LargeNumber factor) => $"+{factor.ToPercent().Display()}";
}

/// <summary>Machines: each opens at a science rank, and the golden cube gilds it.</summary>
public sealed class MachineLadder : InnovationLadder
{
    protected override DataIdType Kind => DataIdType.Innovation;
    public override MasterSystemAssistType Assist => MasterSystemAssistType.InnovationLab;

    /// <summary>
    /// Compares the rank with bonuses, as IsReached does for machines in GameData, so that the
    /// display and the purchase agree. A machine of rank 5 is locked at 4 and open at 5.
    /// </summary>
    public override bool IsLocked(Game game, int id) => game.GameData.GetScienceRank(game.UpgradeStatus) < M.Data.GetInnovation(id).Rank;
    public override string LockedWords(Game game, int id) => Localization.SafeFormat("need_achieve_science_rank", M.Data.GetInnovation(id).Rank);
    public override ElementId IconOf(Game game, int id) => new() { Type = MasterElementType.Innovation, Id = id };
    public override string NameKeyOf(int id, int line) => Localization.GetNameKey(M.Data.GetInnovation(id).Name);

    /// <summary>
    /// Row, reference and bonus are reckoned once, here. The returned function only formats them,
    /// so Describe must be called again after a change. The text is cut at its first line break and
    /// the halves change places; a text without a line break comes out empty.
    /// </summary>
    public override Func<string> Describe(Game game, int id, int line, int level, bool includeNext)
    {
        var row = M.Data.GetInnovation(id);
        var reference = game.GameData.GetUpgradeReferValue(row.ReferType, game.UpgradeStatus);
        var gilded = game.GameData.GoldenCubeUpgrades.GetValueOrDefault(id).Level;
        // Gilding compounds: a cube bonus of 1.1 at level 2 gives 1.1 * 1.1 = 1.21, hence 21
        // percent. Without gilding, or without a row for the cube, it is 0.
        var bonus = gilded > 0 && M.Data.TryGetGoldenCube(id, out var cube) ? (Math.Pow(cube.Bonus, gilded) - 1.0) * 100.0 : 0.0;
        // What it gives comes first, and then what that grows with.
        return () => Localization.GetDesc(row, reference, level, includeNext, bonus).Split('\n', 2) is [var growth, var gain] ? $"{gain}\n{growth}" : "";
    }
}

/// <summary>Bricks give more gold, the more of all of them was bought.</summary>
public sealed class BrickInnovationLadder : InnovationLadder
{
    protected override DataIdType Kind => DataIdType.Block;
    public override MasterSystemAssistType Assist => MasterSystemAssistType.InnovationBrick;

    /// <summary>
    /// Bricks open by the field achieved, not by the science rank. Reaching exactly the brick's
    /// field is enough.
    /// </summary>
    public override bool IsLocked(Game game, int id) => game.GameData.AchievedField < M.Data.GetBlock(id).Field;
    public override ElementId IconOf(Game game, int id) => new() { Type = MasterElementType.Brick, Id = id };
    public override string NameKeyOf(int id, int line) => Localization.GetNameKey(M.Data.GetBlock(id).Name);

    public override Func<string> Describe(Game game, int id, int line, int level, bool includeNext)
    {
        // Taken once, outside the function below, so this level and the next one are both shown
        // for the same total.
        var total = game.GameData.TotalInnovationBrickUpgradeCount;
        // The next level's value is always passed along; a null key in place of its label is what
        // marks that it isn't wanted.
        return () => Localization.GetUpgradeDesc("gold_bonus", Percent(Expression.InnovationBrickUpgradeBonus(level, total)),
            Percent(Expression.InnovationBrickUpgradeBonus(level + 1, total)), includeNext ? "next_level_value_percent" : null, "innovation");
    }

    public override string TotalOf(Game game)
    {
        // The first number is the count of upgrades over all bricks, the second the bonus they add
        // up to. With a bonus of 2 for each, 1,500 upgrades show as 1,500 and 3,000. N0 rounds to
        // whole numbers.
        var total = game.GameData.TotalInnovationBrickUpgradeCount;
        return Localization.SafeFormat("innovation_total", $"{total:N0}", $"{M.Data.InnovationSetting.BrickUpgradeBonus * total:N0}");
    }
}

/// <summary>Weapons deal more damage, likewise.</summary>
public sealed class WeaponInnovationLadder : InnovationLadder
{
    protected override DataIdType Kind => DataIdType.Weapon;
    public override MasterSystemAssistType Assist => MasterSystemAssistType.InnovationWeapon;

    /// <summary>
    /// Weapons open by the index achieved, the same comparison that WeaponInnovations makes before
    /// a purchase.
    /// </summary>
    public override bool IsLocked(Game game, int id) => game.GameData.AchievedWeaponIndex < M.Data.GetWeapon(id).UnlockIndex;

    /// <summary>
    /// The level on the icon is the weapon's own, not the level of its innovation.
    /// </summary>
    public override ElementId IconOf(Game game, int id) =>
        new() { Type = MasterElementType.Weapon, Id = id, Level = game.GameData.GetWeaponData(id).Level };

    public override string NameKeyOf(int id, int line) => Localization.GetNameKey(M.Data.GetWeapon(id).Name);

    public override Func<string> Describe(Game game, int id, int line, int level, bool includeNext)
    {
        // Weapons have a total of their own, so upgrades of bricks don't raise this bonus. As with
        // bricks, it stays fixed until Describe is called again.
        var total = game.GameData.TotalInnovationWeaponUpgradeCount;
        return () => Localization.GetUpgradeDesc("damage_bonus", Percent(Expression.InnovationWeaponUpgradeBonus(level, total)),
            Percent(Expression.InnovationWeaponUpgradeBonus(level + 1, total)), includeNext ? "next_level_value_percent" : null, "innovation");
    }

    public override string TotalOf(Game game)
    {
        var total = game.GameData.TotalInnovationWeaponUpgradeCount;
        return Localization.SafeFormat("innovation_total", $"{total:N0}", $"{M.Data.InnovationSetting.WeaponUpgradeBonus * total:N0}");
    }
}
