using HollowLantern;
using MasterData;
using QuenAsset;

namespace Balance;

/// <summary>The fields, their bricks, and what else may stand on a board.</summary>
public static class Fields
{
    public const int Count = 80;

    /// <summary>Bricks grow tougher faster than a run's weapons do: what is missing must come from soul and all that lasts.</summary>
    public static LargeNumber Hp(int field) => Curve.Round(RankLadder.Number(RankLadder.Hp(field)));

    public static LargeNumber Reward(int field) => Curve.Grow(1, 3.3, 1.006, field - 1);

    /// <summary>Up to this field a brick brings what it did on the first evening. Later ones are worth what a player has who fights for them.</summary>
    private const int FirstFields = 10;

    /// <summary>What a brick brings with the usual bonuses on gold. Prices of a run follow it.</summary>
    public static LargeNumber Worth(int field) => field <= FirstFields ? Reward(field) * ((LargeNumber)1.35).Pow(field - 1)
        : Worth(FirstFields) * RankLadder.Number(RankLadder.Gold(field - 2) - RankLadder.Gold(FirstFields - 2));

    /// <summary>By hand, as the first weapons' prices.</summary>
    private static readonly double[] _firstPrices = [0, 1.66, 1.74, 1.02, 1.2];

    private static LargeNumber Price(int field) => field == 1 ? 0 : Curve.Round(Worth(field - 1) * (40 + 10 * field) * Curve.AtFirst(_firstPrices, field - 1), 2);

    public static void Add(MasterTables tables)
    {
        for (var field = 1; field <= Count; field++)
        {
            tables.Field.Add(new()
            {
                Level = field, Block = BlockId(field), BoardSize = BoardSize(field), Price = Price(field),
                RuneChance = 0.4 + 0.01 * field, RuneMine = 0.003 + 0.0002 * field,
            });
            tables.Block.Add(new() { Id = BlockId(field), Name = $"brick_{field:000}", Field = field, Width = 1, Height = 1, Hp = Hp(field), Reward = Reward(field) });
            tables.BlockBattle.Add(Monster(field));
        }

        tables.Block.AddRange(
            Special(Game.GoldBlock, "brick_gold", rank: 2, hp: 3, chance: [0.25, 0.05], boardGold: 0.5),
            Special(Game.GemBlock, "brick_gem", rank: 3, hp: 5, chance: [0.02], reward: 1, dayLimit: 30),
            Special(Game.TracePieceBlock, "brick_trace", rank: 4, hp: 4, chance: [0.08, 0.04, 0.02]),
            Special(2200, "brick_beast_board", hp: 1, hidden: true),
            Special(2201, "brick_last_wall", hp: 1, hidden: true));

        tables.GameSetting = new()
        {
            BlockFieldLevelRange = 4, BlockChanceWeights = [10, 15, 25, 50], HighBlockChanceWeights = [2, 6, 12, 80], HighBlockChancePeriod = 5,
            AutoTapSpeed = 0.5f, BoardChangeTime = 5,
        };
        tables.BattleSetting = new() { MonsterStatHpMin = 85, MonsterStatHpMax = 115, MonsterStatAtkMin = 85, MonsterStatAtkMax = 115 };
    }

    public static int BlockId(int field) => 2000 + field;

    private static int BoardSize(int field) => field switch { <= 2 => 6, <= 6 => 8, <= 14 => 10, _ => 12 };

    private static BlockRow Special(int id, string name, LargeNumber hp, int rank = 1, List<double>? chance = null,
        LargeNumber? reward = null, double boardGold = 0, int dayLimit = 0, bool hidden = false) => new()
    {
        Id = id, Name = name, Field = rank, IsSpecial = true, HideInfo = hidden, Width = 1, Height = 1,
        Hp = hp, Reward = reward, BoardGold = boardGold, Chance = chance ?? [], DayLimit = dayLimit,
    };

    private static BlockBattleRow Monster(int field)
    {
        // Better grades come with the fields: each gains weight as the ladder passes its own stretch.
        double Weight(double most, int from) => Math.Round(most * Math.Clamp((field - from) / 40.0, 0, 1), 4);
        var row = new BlockBattleRow
        {
            Id = BlockId(field), Name = $"brick_{field:000}", Field = field,
            BattleHp = Duels.Chaos.MonsterHp(field), BattleAtk = Duels.Chaos.MonsterAtk(field),
            DropArtifactNone = 85, DropArtifactCommon = 10, DropArtifactSuperior = 1 + Weight(6, 0), DropArtifactRare = Weight(4, 4),
            DropArtifactHeroic = Weight(2, 12), DropArtifactHeroicPlus = Weight(0.8, 20), DropArtifactEpic = Weight(0.4, 28),
            DropArtifactEpicPlus = Weight(0.15, 36), DropArtifactLegend = Weight(0.05, 40),
            DropMap = Math.Round(0.08 + 0.002 * field, 4), DropRuinShard = Math.Round(0.02 + 0.0005 * field, 4),
        };
        if (field < Duels.FirstLagrange) return row;
        var stage = field - Duels.FirstLagrange + 1;
        (row.LagrangeBattleHp, row.LagrangeBattleAtk) = (Duels.Lagrange.MonsterHp(stage), Duels.Lagrange.MonsterAtk(stage));
        // Better grades come with the stages.
        double Share(double most) => Math.Round(most * (stage - 1) / (Duels.Lagrange.Count - 1), 4);
        (row.DropDGearNone, row.DropDGearRare, row.DropDGearHeroic) = (76, 18, 4 + Share(4));
        (row.DropDGearHeroicPlus, row.DropDGearEpic, row.DropDGearEpicPlus, row.DropDGearLegend) = (Share(2), Share(1), Share(0.4), Share(0.1));
        (row.LagrangeDropMap, row.LagrangeDropRuinShard) = (0.05, 0.04);
        return row;
    }
}
