using MasterData;

namespace Balance;

/// <summary>What the stalls of a festival give: bundles with a number, or draws.</summary>
public static class FestivalGames
{
    public static void Add(MasterTables tables, string festival, string game, Gift[] prizes, double[] odds)
    {
        var name = $"{festival}_{game}";
        switch (game)
        {
            case "board": Numbered(0, 19); break;
            case "treasure": Numbered(0, 17); break;
            case "smash": Numbered(1, 10); break;
            case "select": Numbered(1, 10); break;
            case "table" or "smith" or "miner" or "wheel": Draw(name, "gacha_stall", prizes, odds); break;
            case "fishing": Fish(); break;
        }
        if (game is not ("select" or "buff")) tables.Bundle($"rw_{name}_bonus", new Gift(MasterElementType.Gem, 50));

        // Later numbers are rarer or harder to reach, so they pay more.
        void Numbered(int first, int last)
        {
            for (var i = first; i <= last; i++) tables.Bundle($"rw_{name}_{i}", prizes[(i - first) * (prizes.Length - 1) / (last - first)]);
        }

        // The pond holds fish, and each kind of fish its own prizes.
        void Fish()
        {
            (string Kind, double Weight, int First)[] kinds = [("common", 60, 0), ("rare", 28, 2), ("epic", 10, 5), ("legend", 2, 7)];
            foreach (var (kind, _, first) in kinds) Draw($"{name}_{kind}", "fish_" + kind, prizes[first..(first + 3)], [60, 30, 10]);
            Draw(name, "gacha_stall", [.. kinds.Select(fish => new Gift(MasterElementType.Gacha, 1, Tag: $"{name}_{fish.Kind}"))],
                [.. kinds.Select(fish => fish.Weight)]);
        }

        void Draw(string id, string look, Gift[] gifts, double[] weights)
        {
            tables.Gacha.Add(new() { Id = id, Mode = MasterGameModeType.Main, ReplacedName = look, ReplacedIcon = look, NoAnimation = true });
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
}
