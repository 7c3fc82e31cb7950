using MasterData;
using QuenAsset;
using static MasterData.MasterUpgradeType;

namespace Balance;

/// <summary>Devil order, war AI and golden cube: the labs that spend soul, power and gold on what players have already.</summary>
public static class Labs
{
    /// <summary>Bends the price of the last levels upwards.</summary>
    private const double Bend = 1.003;

    public static void Add(MasterTables tables)
    {
        AddDevilOrder(tables);
        AddWarAI(tables);
        AddGoldenCube(tables);
    }

    private static void AddDevilOrder(MasterTables tables)
    {
        var opens = Tutorials.Rank(ContentsType.DevilOrder);
        tables.DevilOrderSetting = new()
        {
            MaxRank = 100, RankExpSciencePoint = 1000, RankExpSciencePointUp = 64, RankExpSoul = Part(tables.SoulAt(opens), 1), RankExpSoulUp = 28,
            RankExpSoulUpPow = 1.02, RankBonus = 1.05,
            MaxUpgradeLevel = 100, RankUpgradeValue = 1.002, BrickUpgradeValue = 1.001, DivineBeastUpgradeValue = 1.01,
        };
        foreach (var rank in tables.Rank) Order(rank.Rank, rank.Rank);
        foreach (var field in tables.Field) Order(field.Block, field.Level - 2);
        foreach (var beast in tables.DivineBeast) Order(beast.Id, beast.Field - 2);

        void Order(int id, int rank) => tables.DevilOrder.Add(new()
        {
            Id = id, Cost = Part(tables.SoulAt(Math.Clamp(rank, opens, tables.Rank.Count)), 0.001),
            // Each level counts for all rows after it, so the next one must be much dearer.
            CostUp = 136, CostUpPow = Bend,
        });
    }

    private static void AddWarAI(MasterTables tables)
    {
        var opens = Tutorials.Rank(ContentsType.WarAI);
        tables.WarAISetting = new()
        {
            MaxRank = 100, RankExpSciencePoint = 1e4, RankExpSciencePointUp = 54, RankExpPower = Part(tables.PowerAt(opens), 1), RankExpPowerUp = 22,
            RankExpPowerUpPow = 1.0195,
            LearningBonus = 2, LearningTime = 3600, RankBonus = 1.1,
        };
        foreach (var tier in tables.Upgrade.Where(row => row.Tier > 0).GroupBy(row => row.Tier))
        {
            var hasBound = tier.Any(row => Strength.HasBound(row.TypeList));
            foreach (var research in tier.Where(row => !Strength.HasBound(row.TypeList)))
            {
                var makesUp = hasBound && !research.IsTierBasic && research.TypeList.Contains(AllWeaponDmg);
                Strengthen(MasterElementType.Research, research.Id, research.Id, Spread(tier.Key, tables.Tier.Count, Tutorials.Rank(ContentsType.WarAI)), makesUp ? 25 : 10,
                    research.IsTierBasic ? 1 : 10);
            }
        }
        foreach (var altar in tables.SoulAltar)
        {
            Strengthen(MasterElementType.SoulAltar, 1000 + altar.Level, altar.Level,
                Spread(altar.Level, tables.SoulAltar.Count, Tutorials.Rank(ContentsType.WarAISoulAltar)), 5);
        }

        MasterUpgradeType[] lessons = [AllWeaponDmg, Gold, Power, CriDmg, SciencePoint, PrestigeBonus, SuperCriDmg, BattleStat];
        foreach (var lesson in lessons)
        {
            var place = tables.WarAILearning.Count;
            tables.WarAILearning.Add(new()
            {
                Id = tables.WarAILearning.IdOf(lesson, 1), UpgradeType = lesson, MaxLevel = 1, Cost = Part(tables.PowerAt(Math.Min(opens + 4 * place, tables.Rank.Count)), 0.5),
                CostUp = 10, CostUpPow = 1,
            });
        }

        // From the rank at which the lab opens up to the last one.
        int Spread(int step, int steps, int first) => first + (tables.Rank.Count - first) * (step - 1) / Math.Max(steps - 1, 1);

        void Strengthen(MasterElementType type, int id, int target, int rank, double bonus = 10, int maxLevel = 10) => tables.WarAI.Add(new()
        {
            Id = id, TargetType = type, TargetId = target, Bonus = bonus, MaxLevel = maxLevel, Cost = Part(tables.PowerAt(rank), 0.05), CostUp = 100,
        });
    }

    private static void AddGoldenCube(MasterTables tables)
    {
        var opens = Tutorials.Rank(ContentsType.GoldenCube);
        tables.GoldenCubeSetting = new()
        {
            MaxRank = 100, RankExpSciencePoint = 1e6, RankExpSciencePointUp = 44, RankExpGold = Part(tables.GoldAt(opens), 1), RankExpGoldUp = 12,
            RankExpGoldUpPow = 1.0111,
            RankBonus = 1.06, MaxGoldenPowerLevel = 200,
        };
        // A beast that speeds up the mine gains less: with the others' factor the mine would soon earn more than any battle.
        foreach (var (place, beast) in tables.DivineBeast.Index()) Gild(beast.Id, beast.Name, opens + 3 * place, beast.TypeList.Contains(MiningSpeed) ? 1.03 : 1.05);
        foreach (var (place, machine) in tables.Innovation.Where(row => row.Id >= 11001).Index())
        {
            Gild(machine.Id, machine.Name, Tutorials.Rank(ContentsType.GoldenCubeInnovation) + 2 * place);
        }

        MasterUpgradeType[] powers = [AllWeaponDmg, Power, PrestigeBonus, SciencePoint, CriDmg, BattleStat];
        foreach (var power in powers)
        {
            var gold = tables.GoldAt(Math.Min(opens + 4 * tables.GoldenCubePower.Count, tables.Rank.Count));
            tables.GoldenCubePower.Add(new()
            {
                Id = tables.GoldenCubePower.IdOf(power, 1), UpgradeType = power, ValueType = MasterUpgradeValueType.Percent, Pow = 1.04, Multiplier = 50, UnlockCost = Part(gold, 2),
                // An hour of work when this much gold was paid.
                Cost = Part(gold, 3600), CostUp = 2, CostUpPow = Bend,
            });
        }

        void Gild(int id, string? name, int rank, double bonus = 1.05) => tables.GoldenCube.Add(new()
        {
            Id = id, Name = name, Bonus = bonus, MaxLevel = 100, Cost = Part(tables.GoldAt(Math.Min(rank, tables.Rank.Count)), 0.5), CostUp = 10,
        });
    }

    private static LargeNumber Part(LargeNumber wealth, double part) => Curve.Round(wealth * part, 2);
}
