using MasterData.Tests;
using static MasterData.MasterUpgradeValueType;

namespace HollowLantern.Tests.Data.User;

/// <summary>A small game whose prices can be worked out in one's head.</summary>
internal static partial class PlayTables
{
    public static readonly byte[] Bytes = Make().ToBytes();

    private static MasterTables Make()
    {
        var tables = SmallTables.Make();
        AddRun(tables);
        AddResearch(tables);
        AddWeapons(tables);
        AddSoul(tables);
        AddCards(tables);
        AddMine(tables);
        AddModeContents(tables);
        AddShop(tables);
        AddMissions(tables);
        AddAccount(tables);
        AddLabs(tables);
        AddAltar(tables);
        AddGarden(tables);
        AddDimension(tables);
        return tables;
    }

    // Field n costs n gold; ranks 13 and up are the second tier's, and rank n asks for 100 n power.
    private static void AddRun(MasterTables tables)
    {
        tables.Field.Clear();
        for (var field = 1; field <= 10; field++) tables.Field.Add(new() { Level = field, Block = 2001, Price = field });
        tables.Rank.Clear();
        for (var rank = 1; rank <= 20; rank++) tables.Rank.Add(new() { Rank = rank, Tier = rank > 12 ? 2 : 1, TierRank = rank > 12 ? rank - 12 : rank, Power = 100 * rank, GoldBonus = 1 });
        tables.GameSetting = new() { BoardChangeTime = 5 };
        tables.SystemAssist.Add(new() { Id = 20, Type = MasterSystemAssistType.FieldUnlock, UnlockRank = 5 });
        tables.PrestigeSetting = new() { Rank = 3, TimeLock = 600, SoulDivider = 100 };
    }

    // Each level costs 10. Tier 2 opens with 8 of the first tier's 10 levels, tier 3 with 13 of 15.
    private static void AddResearch(MasterTables tables)
    {
        tables.Upgrade.Clear();
        (int Id, int Tier, int Levels)[] researches = [(3101, 1, 4), (3102, 1, 6), (3201, 2, 5), (3301, 3, 2)];
        foreach (var (id, tier, levels) in researches) tables.Upgrade.Add(new() { Id = id, Tier = tier, MaxLevel = levels, Cost = 10, CostUp = 1, CostUpType = Multiply });
        for (var tier = 1; tier <= 3; tier++)
        {
            tables.Tier.Add(new() { Tier = tier, Research = tier == 1 ? 0 : 2 });
            tables.Upgrade.Add(new() { Id = 3000 + 100 * tier, Tier = tier, MaxLevel = 1, Cost = 10, IsTierBasic = true });
        }
        tables.Upgrade.Add(new() { Id = 4001, MaxLevel = 1 });
    }

    // Weapon 5000 is the first one; weapon 500n costs 100 n, has a power of n, and 10 for each further level up to 10, then 30.
    private static void AddWeapons(MasterTables tables)
    {
        for (var i = 0; i <= 6; i++)
        {
            tables.Weapon.Add(new WeaponRow { Id = 5000 + i, UnlockIndex = i, IsDefault = i == 0, Price = 100 * i, Power = i, EnhanceCost = 10, EnhanceCostUp = 1 }.WithSoulCosts(10));
        }
        tables.WeaponSetting = new() { SpecialGradeEnhances = [10, 20, 30], EnhancePriceUnit = 10, EnhancePriceMultiplier = 3, EnhanceMaxDefault = 5 };
    }

    // The altar's level n costs 10 n soul, and every level of a weapon 10.
    private static void AddSoul(MasterTables tables)
    {
        for (var level = 1; level <= 5; level++) tables.SoulAltar.Add(new() { Level = level, Cost = 10 * level });
        tables.SoulMenuSetting = new() { MaxLevel = 3, MultiplierLevelMax = 2 };
    }

    private static WeaponRow WithSoulCosts(this WeaponRow row, double cost)
    {
        (row.SoulDmgUpgradeCost, row.SoulCostUpgradeCost, row.SoulUpgradeCostUp) = (cost, cost, 1);
        (row.SoulDmgEnhanceCost, row.SoulCostEnhanceCost, row.SoulEnhanceCostUp) = (cost, cost, 1);
        return row;
    }

    // A level asks for 5 copies and 7 books, a mystic one for 3 molds, 2 tokens and a prism card.
    private static void AddCards(MasterTables tables)
    {
        tables.CardLevel.Clear();
        tables.CardLevel.Add(new() { Level = 1, CountEpic = 5, SpellBookEpic = 7, CountLegendary = 5, MysticMold = 3, MysticToken = 2, MysticPrismCard = 1 });
        tables.Card.Add(new() { Id = 6001, Grade = MasterStandardGradeType.Epic });
        tables.Card.Add(new() { Id = 6002, Grade = MasterStandardGradeType.Legendary });
        tables.Card.Add(new() { Id = 6003, Grade = MasterStandardGradeType.Mystic });
    }

    // Each second brings 10 gold, half of the weapons' power, and a quarter of a rune.
    private static void AddMine(MasterTables tables)
    {
        tables.Block.Clear();
        tables.Block.Add(new() { Id = 2001, Reward = 100 });
        foreach (var field in tables.Field) field.RuneMine = 0.25;
        tables.MiningSetting = new() { GoldMultiplier = 0.1, PowerMultiplier = 0.5, TimeMin = 60, MagicClock = 1, MagicClockPrismPass = 1 };
        tables.SurpriseSetting = new()
        {
            RewardTimeMin = 200, RewardTimeMax = 200, BuffTimeMin = 230, BuffTimeMax = 230, TimeGap = 60, RewardCountMax = 2, RewardMiningTime = 60,
            BuffDuration = 300, BoxCountMax = 3, AnotherBoxTimeSpeed = 2,
        };
    }

    private static void AddModeContents(MasterTables tables)
    {
        for (var id = 1; id <= 10; id++) tables.ModeScience.Add(new() { Id = id, MaxLevel = 2, Cost = id == 10 ? 80 : 600, CostUp = 1 });
        tables.ModeDimension.Add(new() { Id = 11, MaxLevel = 2, Cost = 10, CostUp = 1 });
        tables.ModeContentScienceSetting = new() { PointUpgradeGoldCost = 10, PointUpgradeGoldCostUp = 1, PointUpgradeGoldCostUpPow = 1 };
    }

    public const int StagedPlace = 1, PlaceWithSoldStage = 2;
    public static int PlaceOf(MasterProductResetType period, int count) => 10 * (int)period + count;

    // A place for each period, and two with three stages each that a day brings back.
    private static void AddShop(MasterTables tables)
    {
        foreach (var period in new[] { MasterProductResetType.Day, MasterProductResetType.Week, MasterProductResetType.Month })
        {
            for (var count = 1; count <= 2; count++) Add(PlaceOf(period, count), 0, $"{period}{count}", period, count);
        }
        for (var stage = 0; stage < 3; stage++)
        {
            Add(StagedPlace, stage, $"{StagedPlace}-{stage}", MasterProductResetType.Day, 1);
            Add(PlaceWithSoldStage, stage, $"{PlaceWithSoldStage}-{stage}", MasterProductResetType.Day, 1, isSoldForEver: stage == 1);
        }
        tables.Reward.Add(new() { RewardId = "rw_pr_sp_1", ItemType = MasterElementType.Gem, FreeAmount = 5 });

        void Add(int place, int stage, string productId, MasterProductResetType period, int count, bool isSoldForEver = false)
        {
            tables.Product.Add(new() { ProductId = productId, IsNonConsumableProduct = isSoldForEver });
            tables.Shop.Add(new()
            {
                StoreList = [10], GameMode = MasterGameModeType.Main, ShopId = "sh", PlacementId = place, Stage = stage, ProductId = productId,
                ResetType = period, ResetValue = count,
            });
        }
    }

    public static int MissionOf(MasterMissionType type) => 100000 + (int)type;

    // A mission for everything that can be counted.
    private static void AddMissions(MasterTables tables)
    {
        foreach (var type in Enum.GetValues<MasterMissionType>()) tables.Mission.Add(new() { Id = MissionOf(type), GroupId = "counts", Type = type });
    }
}
