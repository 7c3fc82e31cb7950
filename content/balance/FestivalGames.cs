using MasterData;
using static MasterData.MasterElementType;

namespace Balance;

/// <summary>
/// What the stalls of a festival give: bundles with a number, or draws. At the prices of the exchange a play brings a little more than
/// it costs, at every stall about the same. Where skill counts, the reckoning is that of a player who just plays.
/// </summary>
public static class FestivalGames
{
    /// <summary>For stalls at which the player takes the best of several, or stops when he likes: many small prizes.</summary>
    private static readonly double[] _calmOdds = [28, 28, 18, 18, 3, 2, 1.5, 1, 0.5];

    // By their place in the list of prizes.
    private static readonly int[]
        _board = [0, 0, 1, 0, 1, 2, 3, 0, 1, 2, 4, 0, 1, 2, 3, 5, 8, 0, 1, 2],
        _snow = [0, 0, 0, 0, 1, 1, 1, 1, 2, 2, 2, 3, 3, 4, 5, 6, 7, 8],
        _bricks = [0, 1, 2, 3, 5, 4, 6, 7, 7, 8];

    public static void Add(MasterTables tables, string festival, string game, Gift[] prizes, double[] odds)
    {
        var name = $"{festival}_{game}";
        switch (game)
        {
            case "board": Numbered(0, [.. _board.Select(prize => prizes[prize])]); break;
            case "treasure": Numbered(0, [.. _snow.Select(prize => prizes[prize])]); break;
            case "smash": Numbered(1, [.. _bricks.Select(prize => prizes[prize])]); break;
            case "select": Numbered(1, _wishes); break;
            case "table" or "smith": Draw(name, "gacha_stall", prizes[.._calmOdds.Length], _calmOdds); break;
            case "miner": Draw(name, "gacha_stall", _buried, [27, 27, 22, 20, 2, 1, 1]); break;
            case "wheel": Draw(name, "gacha_stall", prizes, odds, bonus: 20); break;
            case "fishing": Fish(); break;
        }
        // Photographs and crackers pay nothing else, so it has to be worth seven ordinary plays. Who waits for a good photograph fills it with
        // every fifth: as points are sold for gems, most of it is goods.
        if (game == "photo") tables.Bundle($"rw_{name}_bonus", new(Gem, 50), new(MagicClock, 1), new(SpellBook, 100));
        else if (game is not ("select" or "buff")) tables.Bundle($"rw_{name}_bonus", new Gift(Gem, game == "bomb" ? 150 : 50));

        void Numbered(int first, Gift[] gifts)
        {
            for (var i = 0; i < gifts.Length; i++) tables.Bundle($"rw_{name}_{first + i}", gifts[i]);
        }

        // The pond holds fish, and each kind of fish its own prizes.
        void Fish()
        {
            (string Kind, double Weight, int First)[] kinds = [("common", 60, 0), ("rare", 28, 2), ("epic", 10, 5), ("legend", 2, 7)];
            foreach (var (kind, _, first) in kinds) Draw($"{name}_{kind}", "fish_" + kind, prizes[first..(first + 3)], [60, 30, 10]);
            Draw(name, "gacha_stall", [.. kinds.Select(fish => new Gift(Gacha, 1, Tag: $"{name}_{fish.Kind}"))],
                [.. kinds.Select(fish => fish.Weight)]);
        }

        void Draw(string id, string look, Gift[] gifts, double[] weights, int bonus = 0)
        {
            tables.Gacha.Add(new() { BonusRewardStack = bonus, BonusRewardId = bonus > 0 ? $"rw_{id}_bonus" : null, Id = id, Mode = MasterGameModeType.Main, ReplacedName = look, ReplacedIcon = look, NoAnimation = true });
            for (var i = 0; i < gifts.Length; i++)
            {
                tables.GachaReward.Add(new()
                {
                    Id = id, Mode = MasterGameModeType.Main, RewardMode = gifts[i].Mode, Type = gifts[i].Type, ItemId = gifts[i].Id, ItemTag = gifts[i].Tag,
                    Count = (int)gifts[i].Amount, Chance = weights[i],
                });
            }
        }
    }

    /// <summary>A pick costs more than three plays, and one in nine wins.</summary>
    private static readonly Gift[] _wishes =
    [
        new(BoosterPoint, 1500), new(SpellBook, 1500), new(CardTicket, 20, (int)MasterGachaTicketType.Gacha), new(MagicClock, 15), new(Blessing, 50), new(ExStar, 12), new(Gem, 600), new(Gem, 1000),
        new(CardTicket, 3, (int)MasterGachaTicketType.EpicGacha), new(CardTicket, 1, (int)MasterGachaTicketType.LegendGacha),
    ];

    /// <summary>A dig takes many at once.</summary>
    private static readonly Gift[] _buried = [new(BoosterPoint, 15), new(SpellBook, 15), new(SpellBook, 20), new(Gem, 5), new(MagicClock, 1), new(Blessing, 3), new(ExStar, 1)];
}
