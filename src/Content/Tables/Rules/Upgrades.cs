/*
 * Checks the upgrade table with its three kinds, the research tiers, and the weapons with their
 * settings. `Check` runs `Levels`, `Tiers` and `Weapons` one after another; they share no state
 * besides the `Checker` that collects the faults. The kind of an upgrade is read from the
 * thousands of its id through `IsOf`, so ids decide which rules a row falls under. `Tiers` counts
 * the research levels that lie below a tier, and `Weapons` looks up the parameters that
 * `WeaponParameters` reads from the descriptions.
 */
using System.Globalization;
using System.Text.Json;
using MasterData;
using static MasterData.MasterElementType;

namespace Content.Tables.Rules;

/// <summary>Researches, epic and common upgrades, and weapons.</summary>
public static class Upgrades
{
    /// <summary>
    /// What a common upgrade may cost; the other kinds are not held to this list.
    /// </summary>
    private static readonly HashSet<MasterElementType> _payments =
    [
        Gem, Rune, Blessing, ExStar, MagicClock, Map, RuinShard, RuinStone, DShard, DStar, Gold, Power, Soul, SpellBook, SciencePoint, Ether, PrismCrystal,
        DStone, Tachyon, PrismStone, BlessEnergy, MiracleCrystal, RevelationLight, DestinyEnergy, QuantumPoint, TCrystal, Ash,
    ];

    public static void Check(Checker check, MasterTables t)
    {
        Levels(check, t);
        Tiers(check, t);
        Weapons(check, t);
    }

    private static void Levels(Checker check, MasterTables t)
    {
        check.Kinds(t.Upgrade, DataIdType.Research, DataIdType.EpicUpgrade, DataIdType.CommonUpgrade);
        check.Unique(t.Upgrade, row => row.Name);
        check.Names(t.Upgrade, row => row.Unlock, t.Upgrade);
        // An Unlock of 0 or less means that the row waits for nothing; otherwise it must name a
        // row of the same kind, that is, of the same thousand. Growth by a factor must be above 0,
        // as multiplying or dividing by 0 gives no usable cost or value, while an added growth may
        // be 0.
        check.Each(t.Upgrade, row =>
        [
            row.Name is not null, row.MaxLevel >= 1, row.Cost >= 1, row.TypeList.Count > 0, row.Unlock <= 0 || row.Unlock / 1000 == row.Id / 1000,
            row.CostUp > 0 || !IsFactor(row.CostUpType), !IsFactor(row.ValueUpType) || row.ValueUpList.TrueForAll(up => up > 0),
        ]);

        // A lookup bears duplicate ids, and an unknown id gives 0 through FirstOrDefault, which
        // ends the chain.
        var unlocks = t.Upgrade.ToLookup(row => row.Id, row => row.Unlock);
        check.Must(t.Upgrade, "not wait for itself", row =>
        {
            var before = row.Unlock;
            // The limit on steps ends the walk when it falls into a circle without this row. If 1
            // waits for 2, 2 for 3 and 3 for 2, then rows 2 and 3 are reported and row 1 passes.
            for (var i = 0; i < t.Upgrade.Count && before > 0 && before != row.Id; i++) before = unlocks[before].FirstOrDefault();
            return before != row.Id;
        });

        var research = t.Upgrade.FindAll(row => IsOf(row, DataIdType.Research));
        check.Each(research, row => [row.Tier >= 1, !row.IsTierBasic || (row.Cost == 1 && row.CostUp == 0)]);
        check.Each(t.Upgrade.FindAll(row => !IsOf(row, DataIdType.Research)), row => [row.Tier == 0, !row.IsTierBasic]);
        // The first comparison is false for a null Cost, so `Value` is read only when there is
        // one. It also keeps the number small enough for a double to show a fraction exactly
        // enough to test.
        check.Each(t.Upgrade.FindAll(row => IsOf(row, DataIdType.EpicUpgrade)), row => [row.Cost < int.MaxValue && row.Cost.Value.ToDouble() % 1 == 0]);
        check.Each(t.Upgrade.FindAll(row => IsOf(row, DataIdType.CommonUpgrade)), row => [_payments.Contains(row.CostType)]);
        foreach (var tier in research.GroupBy(row => row.Tier))
        {
            var basic = tier.Count(row => row.IsTierBasic);
            if (tier.Key == 1 && basic > 0) check.Faults.Add("Upgrade: tier 1 is open from the start and mustn't have an IsTierBasic row");
            // Grouping keeps the order of the table, so First() is the tier's earliest row, and
            // that one must be the basic one.
            if (tier.Key > 1 && (basic != 1 || !tier.First().IsTierBasic)) check.Faults.Add($"Upgrade: tier {tier.Key} must have one IsTierBasic row, before its others");
        }
    }

    private static void Tiers(Checker check, MasterTables t)
    {
        // The levels a player can gain in research before this tier, without the basic rows.
        int LevelsBelow(int tier) => t.Upgrade.Where(row => IsOf(row, DataIdType.Research) && !row.IsTierBasic && row.Tier < tier).Sum(row => row.MaxLevel);

        check.Ladder(t.Tier);
        check.Names(t.Upgrade, row => row.Tier, t.Tier);
        // The demand must stay below what earlier tiers offer, or the tier could not open. With
        // rows of 10 and 20 levels below it, 29 passes and 30 fails. Tier 1 has nothing below it
        // and must ask for 0.
        check.Each(t.Tier, row => [row.Research == 0 || (row.Research > 0 && row.Research < LevelsBelow(row.Tier))]);
    }

    private static void Weapons(Checker check, MasterTables t)
    {
        check.Kinds(t.Weapon, DataIdType.Weapon);
        // `is` binds before `==`, so this reads: IsDefault is true for exactly the ids 5001 and
        // 5099.
        check.Each(t.Weapon, row => [row.Name?.StartsWith("wp_") == true, row.Power > 0, row.IsDefault == row.Id is 5001 or 5099, IsShot(row.BasicData)]);

        // `IsShot` accepts an empty BasicData, so this rule makes sure that such a weapon at least
        // uses a skill.
        check.Must(t.Weapon, "fire a shot or a skill", row => row.UseSkill || !string.IsNullOrWhiteSpace(row.BasicData));

        check.NameEach(t.Weapon, WeaponParameters.Of, t.Parameter);
        // Parsed without regard to the machine's culture: "1.5" passes everywhere, "1,000" fails
        // because thousands separators aren't allowed.
        check.Must(t.Parameter.FindAll(row => row.Key?.StartsWith("bt_") == true), "have a number as Value", row =>
            double.TryParse(row.Value, NumberStyles.Float, CultureInfo.InvariantCulture, out _));

        var bought = t.Weapon.FindAll(row => !row.IsDefault);
        // UnlockIndex counts the bought weapons from 0 in table order, so a row inserted in the
        // middle shifts the index of all that follow.
        check.Each(bought, row =>
        [
            row.UnlockIndex == bought.IndexOf(row), row.Price >= 1, row.EnhanceCost >= 1, row.EnhanceCostUp > 0,
            row.Cooldown > 0, row.SoulDmgUpgradeCost >= 1, row.SoulCostUpgradeCost >= 1, row.SoulUpgradeCostUp > 0, row.SoulDmgEnhanceCost >= 1,
            row.SoulCostEnhanceCost >= 1, row.SoulEnhanceCostUp > 0, row.EpicUpgradeCost >= 1,
        ]);
        check.Rising(bought, row => row.Price ?? 0);
        if (bought.Count < M.WeaponSlotCount) check.Faults.Add($"Weapon: must have {M.WeaponSlotCount} rows besides the default ones, to fill the slots");

        // The assists don't pass by the default weapons: only a price out of reach keeps gold and soul from running into them.
        var defaults = t.Weapon.FindAll(row => row.IsDefault);
        // With 10 bought weapons their indices are 0 to 9, and a default weapon needs 11 or more.
        check.Each(defaults, row => [row.Price > new QuenAsset.LargeNumber(1, 1000), row.UnlockIndex > bought.Count]);
        if (defaults.Count < 2) check.Faults.Add("Weapon: must have the default weapons 5001 and 5099");

        // The three special enhancement levels must differ and rise: 10, 20, 30 passes, while 10,
        // 10, 20 fails because Distinct leaves two. The default maximum must reach the last of
        // them. LastOrDefault keeps an empty list from throwing.
        check.One(t.WeaponSetting, s =>
        [
            s.StandardPower >= 1, s.EnhanceDmgBonus > 0, s.EnhancePriceUnit <= 0 || s.EnhancePriceMultiplier >= 1,
            s.SpecialGradeEnhances.Count == 3 && s.SpecialGradeEnhances.SequenceEqual(s.SpecialGradeEnhances.Distinct().Order()),
            s.EnhanceMaxDefault >= s.SpecialGradeEnhances.LastOrDefault(), s.SpecialGrade1Power >= 1, s.SpecialGrade2Dmg >= 1, s.SpecialGrade3Dmg >= 1,
        ]);
        check.One(t.EpicMenuSetting, s => [s.WeaponUpgradeDmgBonus > 0, s.WeaponUpgradeLevelMax >= 1]);
        check.One(t.SoulMenuSetting, s =>
        [
            s.MaxLevel >= 1, s.DmgBonus > 0, s.EnhanceCostDown >= 1, s.DmgBonusMultiplier >= 1, s.EnhanceCostDownMultiplier >= 1, s.MultiplierLevelMax >= 1,
        ]);
    }

    /// <summary>
    /// Whole-number division: the ids 5000 to 5999 all belong to kind 5.
    /// </summary>
    private static bool IsOf(UpgradeRow row, DataIdType kind) => row.Id / 1000 == (int)kind;

    private static bool IsFactor(MasterUpgradeValueType type) => type is MasterUpgradeValueType.Multiply or MasterUpgradeValueType.Divide;

    /// <summary>A shot written as JSON, or none.</summary>
    private static bool IsShot(string? text)
    {
        if (string.IsNullOrWhiteSpace(text)) return true;
        try
        {
            using var shot = JsonDocument.Parse(text);
            // Looks at the names of the members, not at their values, and an empty object passes.
            return shot.RootElement.EnumerateObject().All(member => member.Name is "BulletId" or "Count" or "Angle" or "Atk");
        }
        catch (JsonException)
        {
            // Broken JSON becomes a fault of its row instead of stopping the whole check.
            return false;
        }
    }
}
