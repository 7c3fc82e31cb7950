using MasterData;
using static MasterData.MasterElementType;
using static MasterData.MasterExtendedGradeType;

namespace Balance;

/// <summary>What is drawn by luck: cards, and the points that divine beasts exceed with.</summary>
public static class Gachas
{
    public static void Add(MasterTables tables)
    {
        // Who has every card of a grade draws spell books in their place.
        (MasterExtendedGradeType Grade, int Books)[] grades = [(Common, 2), (Superior, 4), (Rare, 8), (Heroic, 30), (Epic, 150), (Legendary, 1000)];
        foreach (var (grade, books) in grades) tables.Bundle(Instead(grade), new Gift(SpellBook, books));

        tables.Gacha.Add(new()
        {
            Id = "card", Mode = MasterGameModeType.Main, IconBackground = Rare, BonusRewardStack = 100,
            BonusRewardId = tables.Bundle("rw_gacha_card_bonus", new Gift(CardTicket, 1, (int)MasterGachaTicketType.EpicGacha)),
        });
        Cards("card", (Common, 55), (Superior, 28), (Rare, 13), (Heroic, 3.5), (Epic, 0.45), (Legendary, 0.05));
        Gacha("card_epic", Epic);
        Cards("card_epic", (Epic, 97), (Legendary, 3));
        Gacha("card_legend", Legendary);
        Cards("card_legend", (Legendary, 100));
        Gacha("card_legend_select", LegendaryPlus).IsSelection = true;
        Cards("card_legend_select", (Legendary, 100));

        Gacha("divine_beast_ex", Epic).NoAnimation = true;
        (int Points, double Weight)[] points = [(1, 60), (2, 25), (3, 10), (5, 4), (10, 1)];
        foreach (var (count, weight) in points) Reward("divine_beast_ex", new() { Type = ExPoint, Count = count, Chance = weight });

        GachaRow Gacha(string id, MasterExtendedGradeType look)
        {
            var row = new GachaRow { Id = id, Mode = MasterGameModeType.Main, IconBackground = look };
            tables.Gacha.Add(row);
            return row;
        }

        void Cards(string id, params (MasterExtendedGradeType Grade, double Weight)[] families)
        {
            foreach (var (grade, weight) in families)
            {
                Reward(id, new() { Type = Card, Grade = grade, Count = 1, Chance = weight, AlternativeReward = Instead(grade) });
            }
        }

        void Reward(string id, GachaRewardRow row)
        {
            (row.Id, row.Mode, row.RewardMode) = (id, MasterGameModeType.Main, MasterGameModeType.Main);
            tables.GachaReward.Add(row);
        }
    }

    private static string Instead(MasterExtendedGradeType grade) => $"rw_card_done_{grade.ToString().ToLowerInvariant()}";
}
