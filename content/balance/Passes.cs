using MasterData;
using static MasterData.MasterElementType;

namespace Balance;

/// <summary>Memberships, the prism pass, and the passes along ranks and fields.</summary>
public static class Passes
{
    private static readonly int[] _rankEnds = [21, 30, 42, int.MaxValue], _fieldEnds = [33, 46, 60, int.MaxValue];

    /// <summary>From this rank or field on runes come by thousands, and a handful of them is no gift any more.</summary>
    private const int Runeless = 40;

    public static void Add(MasterTables tables)
    {
        AddMemberships(tables);
        AddPasses(tables, "rank", 10301, MasterMissionType.AchievedRank, _rankEnds, tables.Rank.Count);
        AddPasses(tables, "field", 10311, MasterMissionType.AchievedField, _fieldEnds, tables.Field.Count);

        var gift = tables.Bundle("rw_traveler", new(Gem, 50), new(MagicClock, 1));
        tables.Stages(tables.Mission(10391, "traveler", MasterMissionType.LoginCount), 0, 99, 3, 4, gift);
        tables.Stages(tables.Mission(10392, "traveler", MasterMissionType.ChallengeWallDistance), 0, 99, 100, 100, gift);
    }

    private static void AddMemberships(MasterTables tables)
    {
        var shop = new ShopWriter(tables, "ms");
        shop.Offer(0, "ms_gift", Price.Free, new Gift(Gem, 10)).Limit(1, MasterProductResetType.Day);
        tables.Product[^1].Prefab = "Package"; // It stands among large cards.
        Membership("ms_ads", 10, (MasterUpgradeType.Gold, 1.5));
        Membership("ms_booster", 10, (MasterUpgradeType.Gold, 2));
        Membership("ms_mission", 5, (MasterUpgradeType.AllWeaponDmg, 1.5));
        Membership("ms_power", 10, (MasterUpgradeType.Power, 2));
        Membership("ms_soul", 10, (MasterUpgradeType.PrestigeBonus, 2));
        Membership("ms_science", 10, (MasterUpgradeType.SciencePoint, 2));

        const int dailyGems = 100;
        var prism = new ShopWriter(tables, "prism_pass", MasterGameModeType.None);
        prism.Offer(1, "prism_pass", Price.Stamps(10), new Gift(PrismPass, 30));
        DescribePrismPass();
        prism.Offer(3, "prism_pass_first", Price.Stamps(5), new Gift(PrismPass, 30)).Limit(1).Sort = 0; // The same for less stands first.
        DescribePrismPass();
        tables.Bundle("rw_prism_pass", new(Gem, dailyGems), new(PrismKey, 1), new(MagicClock, 1));
        Raise("prism_pass", MasterUpgradeType.Gold, 2);
        Raise("prism_pass", MasterUpgradeType.MiningTimeLimit, 2);

        void Membership(string id, int stamps, params (MasterUpgradeType Type, double Factor)[] stats)
        {
            tables.Membership.Add(new() { Id = id, Sort = tables.Membership.Count + 1 });
            shop.Offer(tables.Membership.Count, id, Price.Stamps(stamps), new(MasterElementType.Membership, 1, Tag: id),
                new(Gem, 500)).Limit(1);
            (tables.Shop[^1].DisplayWhenSoldout, tables.Shop[^1].DisplaySaleMaxCount) = (true, false); // Nobody looks for a second one.
            tables.Product[^1].Prefab = null; // Each has a picture of its own.
            tables.Product[^1].DescTextKey = "desc_pr_" + id;
            (tables.Product[^1].BonusTextKey, tables.Product[^1].BonusTextArgument) =
                ($"desc_up_{stats[0].Type.ToString().ToLowerInvariant()}_m", stats[0].Factor.ToString(System.Globalization.CultureInfo.InvariantCulture));
            foreach (var (type, factor) in stats) Raise(id, type, factor);
        }

        void DescribePrismPass() => (tables.Product[^1].DescTextKey, tables.Product[^1].DescTextArgument) = ("desc_pr_prism_pass", dailyGems.ToString(System.Globalization.CultureInfo.InvariantCulture));

        void Raise(string id, MasterUpgradeType type, double factor) =>
            tables.MembershipStat.Add(new() { Id = id, UpgradeType = type, ValueType = MasterUpgradeValueType.Multiply, Value = factor });
    }

    /// <summary>Four passes that follow each other, each with a free track and one that is bought.</summary>
    private static void AddPasses(MasterTables tables, string name, int id, MasterMissionType type, int[] ends, int last)
    {
        var item = tables.UsableItem(name == "rank" ? "fire_tonic" : "wind_up_spirit");
        string[] free = [Bundle("free_1", new Gift(Gem, 20)), Bundle("free_2", new Gift(SpellBook, 20)), Bundle("free_3", new Gift(BoosterPoint, 30)),
            Bundle("free_4", new Gift(Rune, 20), item)];
        string[] bought = [Bundle("1", new Gift(Gem, 80)), Bundle("2", new Gift(SpellBook, 100)), Bundle("3", new Gift(MagicClock, 1)),
            Bundle("4", new Gift(Blessing, 3)), Bundle("5", new Gift(CardTicket, 1, (int)MasterGachaTicketType.EpicGacha))];
        var shop = new ShopWriter(tables, "pass_" + name);
        var late = Bundle("free_4_late", new Gift(CardTicket, 1, (int)MasterGachaTicketType.Gacha), item);
        var step = 2;
        for (var pass = 0; pass < ends.Length; pass++)
        {
            var suffix = pass == 0 ? "" : $"_{pass + 1}";
            var normal = tables.Mission(id + 2 * pass, $"pass_{name}{suffix}", type, isSequential: false);
            var epic = tables.Mission(id + 2 * pass + 1, $"pass_{name}_epic{suffix}", type, isSequential: false);
            for (var stage = 0; step <= Math.Min(ends[pass], last); stage++, step++)
            {
                // The tree's own ether comes at noon and at midnight, but the first meditation shall begin at once.
                var isGardenGift = type == MasterMissionType.AchievedRank && step == Tutorials.Rank(ContentsType.ArtSociety);
                tables.Stage(normal, stage, step, isGardenGift ? Bundle("garden", new Gift(Ether, 10)) : step >= Runeless && stage % free.Length == free.Length - 1 ? late : free[stage % free.Length]);
                tables.Stage(epic, stage, step, bought[stage % bought.Length]);
            }
            shop.Offer(pass, $"{name}_pass_epic{suffix}", Price.Stamps(5 + 5 * pass), new Gift(Membership, 1, Tag: $"{name}_pass_epic{suffix}")).Limit(1);
        }

        string Bundle(string reward, params Gift[] gifts) => tables.Bundle($"rw_pass_{name}_{reward}", gifts);
    }
}
