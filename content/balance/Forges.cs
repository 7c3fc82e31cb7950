using MasterData;
using static MasterData.MasterElementType;
using static MasterData.MasterExtendedGradeType;

namespace Balance;

/// <summary>The forge and what can be made in it.</summary>
public static class Forges
{
    private const int Levels = 10, Minute = 60, Hour = 3600;

    private const int Golden = 1;

    /// <param name="Id">Which one of its kind: the item, the kind of ticket, or 1 for golden clocks and maps.</param>
    private sealed record Thing(MasterElementType Type, int Count, int Id = 0, MasterExtendedGradeType Grade = MasterExtendedGradeType.None)
    {
        public MasterGameModeType Mode =>
            Type is SpellBook or CardTicket or CardMold or Ether or PrismCrystal or PrismStone ? MasterGameModeType.Main : MasterGameModeType.None;
    }

    public static void Add(MasterTables tables)
    {
        for (var level = 1; level <= Levels; level++)
        {
            tables.Forge.Add(new()
            {
                Level = level, SlotCount = 1 + level / 2, LuckyChance = 2 * level, MagicClock = 2 + level,
                LevelUpForge = 5 * level * level, LevelUpGem = 50 * level,
            });
        }
        tables.ForgeSetting = new() { MagicClockTime = 1, MagicClockAvailableTimeMin = 600 };

        void Recipe(int level, int time, Thing product, params Thing[] sources) => Make(level, time, false, product, sources);

        void MysticRecipe(int time, Thing product, params Thing[] sources) => Make(6, time, false, product, sources, Tutorials.Rank(ContentsType.MysticCard));

        void Make(int level, int time, bool isUnique, Thing product, Thing[] sources, int rank = 0)
        {
            var id = tables.ForgeRecipe.IdOf($"{product.Type} {product.Id} {product.Grade}", 1);
            tables.ForgeRecipe.Add(new()
            {
                Id = id, UnlockLevel = level, UnlockRank = rank, IsUnique = isUnique, Time = time,
                ItemGameMode = product.Mode, ItemType = product.Type, ItemId = product.Id, ItemGrade = product.Grade, ItemCount = product.Count,
            });
            tables.ForgeRecipeSource.AddRange(sources.Select(source => new ForgeRecipeSourceRow
            {
                Id = id, ItemGameMode = source.Mode, ItemType = source.Type, ItemId = source.Id, ItemCount = source.Count,
            }));
        }

        static Thing Ticket(MasterGachaTicketType kind, int count) => new(CardTicket, count, (int)kind);

        Recipe(1, 30 * Minute, new(BoosterPoint, 100), new Thing(Rune, 40));
        Recipe(1, Hour, new(SpellBook, 60), new Thing(Rune, 80));
        Recipe(1, Hour, new(ConsumableItem, 1, 8001, Rare), new Thing(SpellBook, 40));
        Recipe(1, 2 * Hour, new(Blessing, 20), new Thing(Rune, 80), new Thing(SpellBook, 60));
        Recipe(1, 2 * Hour, new(MagicClock, 1), new Thing(BoosterPoint, 200), new Thing(Rune, 100));
        Recipe(2, 2 * Hour, Ticket(MasterGachaTicketType.Gacha, 3), new Thing(SpellBook, 150), new Thing(Rune, 50));
        Recipe(2, 2 * Hour, new(ConsumableItem, 1, 8002, Heroic), new Thing(Blessing, 15), new Thing(Rune, 50));
        Recipe(2, 2 * Hour, new(ConsumableItem, 1, 8003, Heroic), new Thing(Blessing, 15), new Thing(SpellBook, 50));
        Recipe(3, 4 * Hour, new(Map, 2), new Thing(MagicClock, 1), new Thing(Rune, 200));
        Recipe(3, 2 * Hour, new(ExStar, 1), new Thing(Blessing, 15));
        Recipe(3, 4 * Hour, new(ConsumableItem, 1, 8004, Epic), new Thing(Blessing, 40), new Thing(SpellBook, 150));
        Recipe(4, 8 * Hour, Ticket(MasterGachaTicketType.EpicGacha, 1), Ticket(MasterGachaTicketType.Gacha, 5), new Thing(Blessing, 50));
        Recipe(4, 4 * Hour, new(RuinShard, 10), new Thing(Map, 2));
        Recipe(4, 8 * Hour, new(RuinStone, 1), new Thing(RuinShard, 60));
        Recipe(5, 4 * Hour, new(MagicClock, 1, Golden), new Thing(MagicClock, 4), new Thing(Blessing, 10));
        Recipe(5, 8 * Hour, new(Map, 1, Golden), new Thing(Map, 5), new Thing(Blessing, 50));
        Recipe(6, 12 * Hour, Ticket(MasterGachaTicketType.LegendGacha, 1), Ticket(MasterGachaTicketType.EpicGacha, 4), new Thing(ExStar, 1));
        Recipe(6, 8 * Hour, new(PrismCrystal, 15), new Thing(RuinStone, 1), new Thing(Blessing, 50));
        Recipe(7, 12 * Hour, new(PrismStone, 1), new Thing(PrismCrystal, 20));
        Recipe(8, 12 * Hour, new(DShard, 10), new Thing(RuinStone, 5));
        Recipe(9, 24 * Hour, new(DStar, 1), new Thing(DShard, 100));
        Make(10, 24 * Hour, true, Ticket(MasterGachaTicketType.LegendSelect, 1), [Ticket(MasterGachaTicketType.LegendGacha, 1), new(DStar, 1)]);

        // What mystic cards are made and enhanced with. It takes months for all of them.
        MysticRecipe(4 * Hour, new(PrismCard, 1), new Thing(BoosterPoint, 300), new Thing(Blessing, 15));
        foreach (var card in tables.Card.Where(static card => card.Grade == MasterStandardGradeType.Mystic && !card.IsUltimate))
            MysticRecipe(8 * Hour, new(CardMold, 10, card.Id, Mystic), new Thing(SpellBook, 100), new Thing(Rune, 300));
    }
}
