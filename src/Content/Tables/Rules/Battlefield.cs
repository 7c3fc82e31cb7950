/*
 * Checks the tables of the battlefield: modes, ranks, bricks, monsters, fields and the settings of
 * board and battle. Check calls Ranks, Bricks and Monsters for their own tables and handles fields
 * and game settings itself. The tables lean on each other through numbers: a field's level gives
 * the id of its brick, and monsters are bricks with battle values. Most rules run over a filtered
 * list, so a rule for one kind of brick says nothing when that brick is missing; separate rules
 * ask for the rows that must exist.
 */
using HollowLantern;
using MasterData;

namespace Content.Tables.Rules;

/// <summary>Fields, bricks and ranks.</summary>
public static class Battlefield
{
    /// <summary>
    /// Ids below BeastBrick belong to ordinary and special bricks, so it also serves as the upper
    /// bound in the filters of Bricks.
    /// </summary>
    private const int BeastBrick = 2200, LastWallBrick = 2201;

    public static void Check(Checker check, MasterTables t)
    {
        // Skip(1) leaves out the enum's lowest value, which needs no row.
        check.Whole("Game", Enum.GetValues<MasterGameModeType>().Skip(1), t.Game.Select(row => row.Mode), "as they are modes");
        Ranks(check, t);
        Bricks(check, t);
        Monsters(check, t);

        check.Ladder(t.Field);
        // A missing price counts as 0, so a first field without one still lies below the second.
        check.Rising(t.Field, row => row.Price ?? 0);
        check.Names(t.Field, row => row.Block, t.Block);
        // Field 7 must use brick 2007, and boards may be 6, 8, 10 or 12 wide. Only level 1 may go
        // without a price.
        check.Each(t.Field, row =>
        [
            row.Level <= 100, row.Block == 2000 + row.Level, row.BoardSize % 2 == 0, row.BoardSize is >= 6 and <= 12,
            row.Price >= 1 || row.Level == 1, row.RuneChance is >= 0 and <= 100, row.RuneMine >= 0,
        ]);

        check.One(t.GameSetting, s =>
        [
            s.BlockFieldLevelRange >= 1, s.BlockChanceWeights.Count == s.BlockFieldLevelRange, s.HighBlockChanceWeights.Count == s.BlockFieldLevelRange,
            s.BlockChanceWeights.All(weight => weight > 0), s.HighBlockChanceWeights.All(weight => weight > 0), s.AutoTapSpeed > 0, s.BoardChangeTime >= 0,
        ]);
    }

    private static void Ranks(Checker check, MasterTables t)
    {
        check.Ladder(t.Rank);
        check.Rising(t.Rank, row => row.Power ?? 0);
        check.Each(t.Rank, row => [row.Rank < 1000, row.GoldBonus >= 1, row.Name is not null, row.Frame is not null]);
        for (var i = 0; i < t.Rank.Count; i++)
        {
            // The first rank has none before it and is compared with a blank row instead.
            var (row, before) = (t.Rank[i], i == 0 ? new RankRow() : t.Rank[i - 1]);
            // After Tier 2, TierRank 3 may come 2 and 4, or 3 and 1, but neither 3 and 2 nor 4 and
            // 1.
            var isNext = row.Tier == before.Tier ? row.TierRank == before.TierRank + 1 : row.Tier == before.Tier + 1 && row.TierRank == 1;
            if (!isNext) check.Fault(t.Rank, i, "must follow the rank before in Tier and TierRank");
        }
    }

    private static void Bricks(Checker check, MasterTables t)
    {
        check.Kinds(t.Block, DataIdType.Block);
        var fields = t.Field.Select(row => row.Level).ToHashSet();
        check.Each(t.Block, row => [row.Name is not null, row.Hp > 0, row.Width >= 0 && row.Height >= 0]);
        // Ties brick and field from the other side: brick 2007 must name field 7, and that field
        // must exist.
        check.Each(t.Block.FindAll(row => !row.IsSpecial && row.Id < BeastBrick), row => [row.Id == 2000 + row.Field, fields.Contains(row.Field), row.Reward > 0]);
        check.Unique(t.Block.FindAll(row => !row.IsSpecial && row.Id < BeastBrick), row => row.Field);
        // Bricks of an event belong to no field and have Field 0; other special bricks name one
        // from 1 on.
        check.Each(t.Block.FindAll(row => row.IsSpecial && row.Id < BeastBrick), row => [row.EventId > 0 ? row.Field == 0 : row.Field >= 1, row.Chance.All(chance => chance is >= 0 and <= 1)]);
        check.Must(t.Block.FindAll(row => row.IsSpecial && row.Id < BeastBrick), "have a Chance, else it never comes", row => row.Chance.Exists(chance => chance > 0));
        check.Each(t.Block.FindAll(row => row.EventId > 0), row => [row.EventPoint >= 1]);
        check.Each(t.Block.FindAll(row => row.Id == Game.GoldBlock), row => [row.BoardGold > 0]);
        // The remainder by 1 is 0 only for whole numbers, so a reward of 2.5 gems fails.
        check.Each(t.Block.FindAll(row => row.Id == Game.GemBlock), row => [row.Reward >= 1 && row.Reward.Value.ToDouble() % 1 == 0]);
        check.Each(t.Block.FindAll(row => row.Id == Game.TracePieceBlock), row => [row.Chance.Count > 1]);
        check.Whole("Block", [Game.GoldBlock, Game.GemBlock, Game.TracePieceBlock, BeastBrick, LastWallBrick], t.Block.Select(row => row.Id), "which the game asks for");
    }

    private static void Monsters(Checker check, MasterTables t)
    {
        check.Names(t.BlockBattle, row => row.Id, t.Block);
        check.Must(t.BlockBattle, "have the Name of its brick, which is its template", row => t.Block.Exists(brick => brick.Id == row.Id && brick.Name == row.Name));
        check.Unique(t.BlockBattle, row => row.Field);
        check.Each(t.BlockBattle, row =>
        [
            row.Name is not null, row.BattleHp > 0, row.BattleAtk > 0, row.DropMap is >= 0 and <= 1, row.DropRuinShard is >= 0 and <= 1,
            row.DropArtifactNone + row.DropArtifactCommon + row.DropArtifactSuperior + row.DropArtifactRare + row.DropArtifactHeroic > 0,
        ]);
        // As no two rows may share a Field, as many stages as rows must fill 1 to Count: three
        // rows with 1, 2 and 4 are faulted for the missing 3.
        for (var stage = 1; stage <= t.BlockBattle.Count; stage++)
        {
            if (t.BlockBattle.TrueForAll(row => row.Field != stage)) check.Faults.Add($"BlockBattle: must have a row with Field {stage}, as chaos has no gaps");
        }

        // LagrangeBattleHp decides whether a row takes part in Lagrange; its other Lagrange values
        // are only checked then.
        var lagrange = t.BlockBattle.FindAll(row => row.LagrangeBattleHp is not null);
        check.Each(lagrange, row =>
        [
            row.LagrangeBattleHp > 0, row.LagrangeBattleAtk > 0, row.LagrangeDropMap is >= 0 and <= 1, row.LagrangeDropRuinShard is >= 0 and <= 1,
            row.DropDGearNone + row.DropDGearRare + row.DropDGearHeroic + row.DropDGearHeroicPlus + row.DropDGearEpic + row.DropDGearEpicPlus + row.DropDGearLegend > 0,
        ]);
        if (lagrange.Count == 0) check.Faults.Add("BlockBattle: must have a row with LagrangeBattleHp");
        // The count is tested before Min, which throws on an empty list. From the lowest Lagrange
        // field on, each existing field needs a row: if that is 40, then 41 and all later ones do
        // too.
        foreach (var field in t.Field.Where(field => lagrange.Count > 0 && field.Level >= lagrange.Min(row => row.Field) && lagrange.TrueForAll(row => row.Field != field.Level)))
        {
            check.Faults.Add($"BlockBattle: must have a row with LagrangeBattleHp for field {field.Level}, as Lagrange has no gaps");
        }
        check.One(t.BattleSetting, s =>
        [
            s.MonsterStatHpMin > 0, s.MonsterStatHpMin <= s.MonsterStatHpMax, s.MonsterStatAtkMin > 0, s.MonsterStatAtkMin <= s.MonsterStatAtkMax,
        ]);
    }
}
