/*
 * Fills the test tables with what an account owns or can buy, in amounts small enough to reckon by
 * hand. Make calls AddAccount once the run, research, weapon and shop rows are in, and AddAccount
 * passes the same MasterTables on to one helper per topic. Local functions such as Offer and Gacha
 * set the columns that their rows share. Rows find each other by ids that nothing here checks, so
 * a renamed id has to be followed through the other helpers. AddUpgrades depends on earlier steps:
 * it extends the list that AddResearch clears and prices the weapons that AddWeapons adds.
 */
namespace HollowLantern.Tests.Data.User;

// What the account has in every mode: missions, shops, gachas, beasts, items, the forge.
internal static partial class PlayTables
{
    /// <summary>
    /// Within PlayTables the bare name now means the game mode, so the type Main, whose Version
    /// PackedSaveTests reads, would have to be qualified here.
    /// </summary>
    private const MasterGameModeType Main = MasterGameModeType.Main;

    private static void AddAccount(MasterTables tables)
    {
        AddMissionBook(tables);
        AddRewards(tables);
        AddShops(tables);
        AddGachas(tables);
        AddBeasts(tables);
        AddItems(tables);
        AddForge(tables);
        AddUpgrades(tables);
        AddEventGames(tables);
    }

    // A stage of a mission gives a rune unless it says otherwise.
    private static void AddMissionBook(MasterTables tables)
    {
        Mission(10101, "daily", MasterMissionType.Research, 0, 2, target: 5, increase: 5);
        Mission(10102, "ach", MasterMissionType.GetGold, 0, 0, target: 1000);
        Mission(10103, "ach", MasterMissionType.AchievedRank, 0, 0, target: 5);
        Mission(10104, "ach", MasterMissionType.GetMissionPoint, 0, 0, target: 1, subtype: "day");
        Mission(10105, "ach", MasterMissionType.RankUp, 0, 2, target: 1, increase: 1, isSequential: true);
        Mission(10106, "ach", MasterMissionType.Prestige, 0, -1, target: 1, isSequential: true);
        Mission(10107, "ach", MasterMissionType.GetPrismCristal, 60, 130, target: 1);
        Mission(M.MissionId_Attendance, "attendance", MasterMissionType.Login, 0, 6, target: 1, increase: 1, isSequential: true);
        Mission(10501, "harvest", MasterMissionType.GetEventPoint, 0, 0, target: 100, subtype: "harvest");
        Mission(10502, "harvest", MasterMissionType.EventLogin, 0, 6, target: 1, increase: 1, isSequential: true, subtype: "harvest");
        Mission(10503, "harvest_pass", MasterMissionType.Research, 0, 0, target: 1);
        Mission(10504, "harvest_mission", MasterMissionType.Research, 0, 0, target: 1);
        Mission(10601, "weekend", MasterMissionType.Research, 0, 0, target: 1);
        // Ties the first event to the EventLogin mission above by its id. The event row has to
        // exist already, because indexing an empty list throws.
        tables.MainEvent[0].AttendanceMissionId = 10502;

        // Writes the mission and one stage row under the same id. That row spans a range, so first
        // 0 and last 2 stand for three stages without three rows; a last of -1 is passed on as it
        // is.
        void Mission(int id, string group, MasterMissionType type, int first, int last, long target, int increase = 0, bool isSequential = false, string? subtype = null)
        {
            tables.Mission.Add(new() { Id = id, GroupId = group, Type = type, Subtype = subtype, IsSequential = isSequential });
            tables.MissionStage.Add(new() { Id = id, Stage = first, StageMax = last, Target = target, TargetIncrease = increase, TargetIncreaseUpExponential = 1, RewardId = "rune" });
        }
    }

    private static void AddRewards(MasterTables tables)
    {
        // Each stage row written by Mission names this reward, and so do the bonuses of the gachas
        // "gems" and "broken", so another amount here shifts the results of all of them.
        Reward("rune", MasterElementType.Rune, 1);
        Reward("box", MasterElementType.Gem, 3);
        Reward("endless", MasterElementType.Gem, 1);
        // The tag is the id of the reward that the box lies in, so following it leads back to the
        // same two rows.
        Reward("endless", MasterElementType.RewardBox, 1, tag: "endless");
        Reward("rw_prism_pass", MasterElementType.Gem, 50);
        // Rows with the same id form one reward. The row of type None between the two gem rows has
        // an amount but no item, so the gems come to 10 + 5 = 15, not 25.
        Reward("gem", MasterElementType.Gem, 10);
        Reward("gem", MasterElementType.None, 10);
        Reward("gem", MasterElementType.Gem, 5);
        // Templates for products that are put together in play: an id of -1 fits any, an amount of -1 leaves it.
        tables.Reward.Add(new() { RewardId = "any_card", ItemGameMode = Main, ItemType = MasterElementType.Card, ItemId = -1, FreeAmount = -1 });
        Reward("five_gems", MasterElementType.Gem, 5);

        void Reward(string id, MasterElementType type, long count, MasterGameModeType mode = MasterGameModeType.None, string? tag = null) =>
            tables.Reward.Add(new() { RewardId = id, ItemType = type, ItemGameMode = mode, ItemTag = tag, FreeAmount = count });
    }

    // Offers of the shop "gems" at 1 to 3 stages, and "shared" whose purchases count on the first.
    private static void AddShops(MasterTables tables)
    {
        tables.Product.Add(new() { ProductId = "gem", CostType = MasterCostType.Cash, StoreProductId = "com.gem", CashPrice = 0.99, RewardId = "gem" });
        tables.Product.Add(new() { ProductId = "free", RewardId = "none" });
        tables.Product.Add(new() { ProductId = "elsewhere" });
        tables.Product.Add(new() { ProductId = "double", PurchaseSharedProductId = "gem", PurchaseSharedValue = 2 });

        // Brings its own store list, which Offer leaves alone, so only store 20 has it.
        Offer(new() { ProductId = "elsewhere", StoreList = [20] });
        // Three stages of one place whose limits rise from 1 to 3, so the limit alone tells which
        // stage is on offer.
        Offer(new() { ProductId = "gem", SaleMaxCount = 1, MergeSaleCount = true });
        Offer(new() { ProductId = "gem", SaleMaxCount = 2, MergeSaleCount = true, Stage = 1 });
        Offer(new() { ProductId = "gem", SaleMaxCount = 3, MergeSaleCount = true, Stage = 2 });
        // The sale starts on a Thursday, two days before its first weekend, and ends at noon on a
        // Sunday, so the last sale day is only half open. Moving either end can change which of
        // these edges is covered.
        Offer(new() { ProductId = "gem", PlacementId = 1, SaleDayOfWeeks = [MasterDayType.Sat, MasterDayType.Sun], SaleStart = "2026-01-01", SaleEnd = "2026-03-08 12:00" });
        Offer(new() { ProductId = "free", PlacementId = 2, SaleDays = [1, 2, 3] });
        // The condition's value is text even where it means a number; 5 is also the target of
        // mission 10103.
        Offer(new() { ProductId = "free", PlacementId = 3, SaleCondition = MasterProductSaleType.AchievedRank, SaleConditionValue = "5", DisplayByCondition = MasterProductDisplayType.AfterUnlocked });
        Offer(new() { ProductId = "free", PlacementId = 4, DisplayByPeriod = MasterProductDisplayType.WithIn });
        Offer(new() { ProductId = "double", PlacementId = 5, SaleMaxCount = 3 });
        // Takes its count from placement 5, so that offer has to stay in this shop under that
        // number.
        Offer(new() { ProductId = "free", PlacementId = 6, SaleCountShared = true, SaleCountSharedPlacementId = 5 });

        // The first rank offers cards, the second gems and cards, the third nothing.
        tables.Mileage.Clear();
        tables.Mileage.Add(new() { Rank = 1, NextExp = 10, AdsReward = 3, PrCardEpic = 1 });
        tables.Mileage.Add(new() { Rank = 2, NextExp = 20, AdsReward = 4, PrGem = 1, PrCardEpic = 1000, PrCardRare = 1000 });
        tables.Mileage.Add(new() { Rank = 3, NextExp = 30 });
        // The three lists are parallel, one entry for each size of bank, and must stay equally
        // long. In the mini bank two savings of 5 meet the minimum of 10, while a third would make
        // 15 and pass the maximum of 12, so a cap gives another result than a plain sum.
        tables.PiggyBankSetting = new()
        {
            MissionPoint = 100, MiniGemSaving = 5, MiniSavingMin = 10, MiniSavingMax = 12, GemSaving = [100, 200], SavingMin = [500, 1000], SavingMax = [1000, 3000],
        };

        // Overwrites the mode and shop of the row it is given, so a caller can't place an offer
        // elsewhere through them.
        void Offer(ShopRow row)
        {
            (row.GameMode, row.ShopId) = (Main, "gems");
            // The pattern fails for null as well as for an empty list, so both get the two usual
            // stores.
            if (row.StoreList is not { Count: > 0 }) row.StoreList = [10, 20];
            tables.Shop.Add(row);
        }
    }

    // Gacha "gems" gives 1 gem a draw, with a bonus at each third; "choice" is chosen from; "broken" gives what nobody can have.
    private static void AddGachas(MasterTables tables)
    {
        Gacha("gems", MasterElementType.Gem, 1, bonusStack: 3, bonus: "rune");
        // With a stack of 1 the bonus falls due at each draw, but AddRewards has no reward by this
        // name: the case of a bonus id that leads nowhere.
        Gacha("unpaid", MasterElementType.Gem, 1, bonusStack: 1, bonus: "missing");
        Gacha("choice", MasterElementType.Gem, 2, isSelection: true);
        Gacha("broken", MasterElementType.DCube, 1, bonusStack: 2, bonus: "rune");
        Gacha("empty", MasterElementType.Artifact, 1);
        // Four draws of 25 make the 100 points that AddBeasts asks for an ex stage.
        Gacha("divine_beast_ex", MasterElementType.ExPoint, 25);
        // Adds a second option to "choice", which needs more than the one row that Gacha writes.
        tables.GachaReward.Add(new() { Id = "choice", Mode = Main, Type = MasterElementType.DCube, Count = 1 });

        // Writes a gacha with a single reward row. Being alone, that row is certain to be drawn,
        // so tests need not control the random numbers.
        void Gacha(string id, MasterElementType type, int count, int bonusStack = 0, string? bonus = null, bool isSelection = false)
        {
            tables.Gacha.Add(new() { Id = id, Mode = Main, IsSelection = isSelection, BonusRewardStack = bonusStack, BonusRewardId = bonus });
            tables.GachaReward.Add(new() { Id = id, Mode = Main, Type = type, Count = count, Chance = 1 });
        }
    }

    // Smashing never ends before its limit, and the smith's second blow always fails.
    private static void AddEventGames(MasterTables tables)
    {
        tables.MiniGameSetting = new() { SmashChance = 100 };
        tables.MiniGameMinerSetting = new() { DoubleChance = 1, RewardCreationCount = 3, RewardCountMax = 10 };
        for (var i = 0; i < 6; i++) tables.Reward.Add(new() { RewardId = $"stall_{i}", ItemType = MasterElementType.Gem, FreeAmount = 1 });
        tables.Gacha.Add(new() { Id = "pond", Mode = Main });
        // A draw from the pond yields another gacha, named by ItemTag, which the next loop adds
        // under the same id. The four fish are equally likely and each leads to 1 gem, so the
        // total is the same whichever bites.
        foreach (var fish in new[] { "common", "legend", "rare", "epic" }) tables.GachaReward.Add(new() { Id = "pond", Mode = Main, Type = MasterElementType.Gacha, ItemTag = fish + "_gems", Count = 1, Chance = 1 });
        foreach (var fish in new[] { "common", "legend", "rare", "epic" })
        {
            tables.Gacha.Add(new() { Id = fish + "_gems", Mode = Main });
            tables.GachaReward.Add(new() { Id = fish + "_gems", Mode = Main, Type = MasterElementType.Gem, Count = 1, Chance = 1 });
        }
    }

    // Level n of beast 9001 costs 10 n trace pieces, 2 n runes and 3 n books. Ex stages ask for 100 points, and the fourth for other stones.
    private static void AddBeasts(MasterTables tables)
    {
        tables.DivineBeastLevel.Clear();
        // Runes and books are factors here, multiplied by the beast's own 2 and 3 set below: level
        // 3 takes 30 trace pieces, 3 · 2 = 6 runes and 3 · 3 = 9 books.
        for (var level = 1; level <= 3; level++) tables.DivineBeastLevel.Add(new() { Level = level, TracePiece = 10 * level, Rune = level, SpellBook = level });
        (tables.DivineBeast[0].Rune, tables.DivineBeast[0].SpellBook) = (2, 3);
        // ExPoint and ExRuinStone have an entry for each of the four stages, ExStar only for the
        // first three, as the last is paid with 4 ruin stones. Raising ExMax means extending the
        // lists too.
        tables.DivineBeastSetting = new()
        {
            ExMax = 4, ExPoint = [100, 100, 100, 100], ExStar = [1, 2, 3], ExRuinStone = [0, 0, 0, 4], ExPointChargeBlessing = 5, ExPointChargeRuinShard = 6,
        };
    }

    // Item 8001 doubles gold for ten minutes, the others pay out at once; 18001 is a buff of an event.
    private static void AddItems(MasterTables tables)
    {
        Item(8001, MasterStandardGradeType.Rare, MasterUpgradeType.Gold, 600);
        // Shares its id with the row above, so a lookup has to use the grade as well: 600 seconds
        // for rare, 900 for epic.
        Item(8001, MasterStandardGradeType.Epic, MasterUpgradeType.Gold, 900);
        Item(8002, MasterStandardGradeType.Rare, MasterUpgradeType.FastEther, 12 * 3600);
        // Science points come every 10 seconds in AddLabs, so 95 seconds hold nine full periods
        // and leave 5 over, which shows how a remainder is treated.
        Item(8003, MasterStandardGradeType.Rare, MasterUpgradeType.FastSciencePoint, 95);
        Item(8004, MasterStandardGradeType.Rare, MasterUpgradeType.FastMining, 60);
        Item(18001, MasterStandardGradeType.Rare, MasterUpgradeType.Gold, 300);
        tables.MembershipStat.Add(new() { Id = "ms_ads", UpgradeType = MasterUpgradeType.Gold, Value = 2 });
        tables.MembershipStat.Add(new() { Id = "ms_soul", UpgradeType = MasterUpgradeType.Power, Value = 5 });
        // Raises gold in spite of its id. Gold thus has two sources, 2 and 3, whose sum of 5 and
        // product of 6 can be told apart.
        tables.MembershipStat.Add(new() { Id = "ms_power", UpgradeType = MasterUpgradeType.Gold, Value = 3 });
        tables.SpecialBuff.Add(new() { Id = 1 });
        tables.BuffBoxSetting = new() { TimeAdd = 60, LevelMax = 3 };
        tables.NexusSetting = new() { PointTime = 10, PointTimeConstant = 1 };
        tables.BoosterSetting = new() { Cost = 10, Duration = 60, UpgradeCost = 20, UpgradeCostUp = 5 };

        // Each item gets the factor 2; for items that pay out at once the duration is the span of
        // time they are worth, in seconds.
        void Item(int id, MasterStandardGradeType grade, MasterUpgradeType type, int duration) =>
            tables.ItemStat.Add(new() { Id = id, Grade = grade, Type = type, ValueType = MasterUpgradeValueType.Multiply, Value = 2, Duration = duration });
    }

    // Recipe 1 makes 3 gems of a golden map and 5 books, recipe 2 is unique and free, recipe 3 needs level 2.
    private static void AddForge(MasterTables tables)
    {
        tables.Forge.Clear();
        // Carries the price of reaching level 2; the row for level 2, the last one, has none.
        tables.Forge.Add(new() { Level = 1, SlotCount = 2, MagicClock = 2, LevelUpForge = 1, LevelUpGem = 4 });
        tables.Forge.Add(new() { Level = 2, SlotCount = 3, MagicClock = 2, LuckyChance = 100 });
        tables.ForgeRecipe.Add(new() { Id = 1, UnlockLevel = 1, ItemType = MasterElementType.Gem, ItemCount = 3, Time = 3 * 3600 });
        // One second over an hour, so whole hours come to 1 or 2 depending on the rounding. It is
        // free because no source row below bears its id.
        tables.ForgeRecipe.Add(new() { Id = 2, UnlockLevel = 1, IsUnique = true, ItemType = MasterElementType.Gem, ItemCount = 1, Time = 3601 });
        tables.ForgeRecipe.Add(new() { Id = 3, UnlockLevel = 2 });
        tables.ForgeRecipeSource.Add(new() { Id = 1, ItemType = MasterElementType.Map, ItemId = 1, ItemCount = 1 });
        tables.ForgeRecipeSource.Add(new() { Id = 1, ItemType = MasterElementType.SpellBook, ItemGameMode = Main, ItemCount = 5 });
        tables.ForgeSetting = new() { MagicClockTime = 1, MagicClockAvailableTimeMin = 60 };
        tables.Mission.Add(new() { Id = 10260, GroupId = "forge", Type = MasterMissionType.Forge });
    }

    // Level n of a common upgrade costs 10 of what it names, of an epic one 10 gems.
    private static void AddUpgrades(MasterTables tables)
    {
        (int Id, MasterElementType Cost)[] upgrades =
            [(19001, MasterElementType.Gold), (19002, MasterElementType.SpellBook), (19003, MasterElementType.MagicClock), (19004, MasterElementType.PrismCard), (4002, MasterElementType.Gem)];
        // The growth factor of 1 keeps both levels at the same price. The rows are appended, so
        // this must run after AddResearch, which empties the list first.
        foreach (var (id, cost) in upgrades) tables.Upgrade.Add(new() { Id = id, MaxLevel = 2, CostType = cost, CostId = 1, Cost = 10, CostUp = 1, CostUpType = MasterUpgradeValueType.Multiply });
        tables.EpicMenuSetting = new() { WeaponUpgradeLevelMax = 2 };
        // Reaches only weapons already in the table, hence the place of AddAccount after
        // AddWeapons in Make.
        foreach (var weapon in tables.Weapon) weapon.EpicUpgradeCost = 15;
    }
}
