using System.Globalization;
using System.Text.RegularExpressions;
using Content.Simulation;
using Content.Tables;
using HollowLantern;
using MasterData;
using QuenAsset;

namespace Content.Commands;

/// <summary>
/// "worth": which fixed gifts and prices are worth too little, in minutes of play, to the players of some ranks whom the last simulated
/// life has left. What a player earns by himself in the meantime is no gift.
/// </summary>
public static class WorthCommand
{
    /// <summary>What the simulated player gets in a day, and how long he plays for it.</summary>
    private const double GemsOfDay = 660, MinutesOfDay = 120;

    /// <summary>What an hour of a bench in the forge makes of next to nothing, in gems.</summary>
    private const double GemsOfBench = 15;

    /// <summary>A gift for so many minutes is none, and whatever brings less than this part of its price is a loss.</summary>
    private const double Least = 0.5, Fair = 0.5;

    /// <summary>All four are alike.</summary>
    private static readonly Regex _festival = new("ev_main_[a-z]+");

    private static readonly int[] _ranks = [10, 24, 37, 52, 74];

    public static int Run(string root)
    {
        GameContent.Load(root);
        var players = Players.Read(GamesCommand.PlayersOf(root));
        if (players.All.Select(static player => player.Rank).LastOrDefault() < _ranks[^1])
        {
            Console.Error.WriteLine("Nobody has lived that long yet: \"simulate 365\" first.");
            return 1;
        }
        List<Prices> prices = [];
        foreach (var rank in _ranks)
        {
            var income = Income.Of(Path.Combine(root, "build", "content"), players.All.First(player => player.Rank >= rank).Save);
            prices.Add(new(income));
            Console.WriteLine($"rank {rank}: 10^{income.Damage.Log10().ToDouble():0.0} damage a second; in a minute 10^{income.Of(MasterElementType.Gold).Log10().ToDouble():0.0} gold and {income.Of(MasterElementType.Rune).ToDouble():0} runes");
        }
        foreach (var line in Gifts(prices).Concat(Trades(prices)).Concat(Ranks(prices[^1])).Distinct()) Console.WriteLine(line);
        return 0;
    }

    private static IEnumerable<string> Gifts(List<Prices> prices) =>
        from row in M.Data.MissionList
        from stage in M.MissionStages[row.Id]
        from thing in Thing.Of(stage.RewardId)
        let minutes = prices.ConvertAll(price => price.MinutesFor([thing]))
        where minutes.Exists(static worth => worth < Least)
        select Line($"{row.GroupId} gives {thing}", minutes.Select(Text));

    /// <summary>What shops and forge give for more than it costs elsewhere.</summary>
    private static IEnumerable<string> Trades(List<Prices> prices) =>
        from trade in Trade.All
        let minutes = prices.ConvertAll(price => (Price: price.MinutesFor(trade.Price), Worth: price.MinutesFor([trade.Thing])))
        where minutes.TrueForAll(static column => column.Worth < column.Price * Fair)
        select Line(trade.Name, minutes.Select(static column => $"{Text(column.Price)} > {Text(column.Worth)}"));

    /// <summary>What a new rank pays beside the time that it takes.</summary>
    private static IEnumerable<string> Ranks(Prices prices)
    {
        var mission = M.GroupMissions["ach"].First(static row => row.Type == MasterMissionType.AchievedRank);
        foreach (var rank in _ranks)
        {
            var stage = M.MissionStages[mission.Id].First(row => row.TargetValue(row.StageMax) >= rank);
            var minutes = (Simulation.Calendar.Aim(rank) - Simulation.Calendar.Aim(rank - 1)) * MinutesOfDay;
            yield return $"rank {rank} takes {minutes:0} minutes of play and pays for {Text(prices.MinutesFor(Thing.Of(stage.RewardId)))}";
        }
    }

    private static string Line(string name, IEnumerable<string> columns) => $"{_festival.Replace(name, "festival"),-90}{string.Concat(columns.Select(static column => $"{column,14}"))}";

    private static string Text(double? minutes) => minutes is { } known ? known.ToString(known < 10 ? "0.0" : "0", CultureInfo.InvariantCulture) : "?";

    private readonly record struct Thing(MasterElementType Type, int Id, long Count)
    {
        /// <summary>Points of all festivals are worth the same, and what the game chooses itself has no number.</summary>
        public (MasterElementType, int) Key => (Type, Type == MasterElementType.EventPoint ? 0 : Math.Max(Id, 0));

        public static Thing[] Of(string? reward) =>
            MonetizationManager.TryGetRewardData(reward, out var data) ? [.. data.Elements.Select(static thing => new Thing(thing.Type, thing.Id, thing.TotalCount.ToLong()))] : [];

        public override string ToString() => $"{Count} {Type}{(Id > 0 ? $" {Id}" : "")}";
    }

    /// <summary>One kind of thing for others: an offer of a shop, or a recipe.</summary>
    private sealed record Trade(string Name, Thing[] Price, Thing Thing)
    {
        /// <summary>Draws and what the game chooses are worth what they are.</summary>
        private static readonly HashSet<MasterElementType> _uncertain = [MasterElementType.Gacha, MasterElementType.Card, MasterElementType.ConsumableItem];

        public static List<Trade> All { get; } =
        [
            .. M.Data.ProductList.Where(static row => row.CostType == MasterCostType.Item)
                .SelectMany(static row => Thing.Of(row.RewardId) is [{ Count: > 0 } thing] ? [new Trade($"{row.ProductId} gives {thing} for {row.Price} {row.ItemType}", [new(row.ItemType, row.ItemId, row.Price)], thing)] : Array.Empty<Trade>())
                .Concat(M.Data.ForgeRecipeList.Select(static row => OfForge(row, new(row.ItemType, row.ItemId, row.ItemCount)))).Where(static trade => !_uncertain.Contains(trade.Thing.Type)),
        ];

        private static Trade OfForge(MasterForgeRecipe row, Thing thing)
        {
            Thing[] sources = [.. M.Data.ForgeRecipeSourceList.Where(source => source.Id == row.Id).Select(static source => new Thing(source.ItemType, source.ItemId, source.ItemCount))];
            var bench = new Thing(MasterElementType.Gem, 0, (long)(row.Time / 3600.0 * GemsOfBench));
            return new($"the forge makes {thing} of {string.Join(", ", sources)} in {row.Time / 3600.0:0.#} h", [.. sources, bench], thing);
        }
    }

    /// <summary>What things cost a player at least, in gems. What he earns by himself is worth the time for it.</summary>
    private sealed class Prices
    {
        /// <summary>Things are made of things, which are made of others.</summary>
        private const int Rounds = 6;

        private readonly Dictionary<(MasterElementType, int), double> _gems = new() { [(MasterElementType.Gem, 0)] = 1 };
        private readonly Income _income;

        public Prices(Income income)
        {
            _income = income;
            // The shop of mileage sells gems, too.
            _gems[(MasterElementType.Mileage, 0)] = M.Data.GetReward(static row => row.RewardId == "rw_pr_mile_gem").FreeAmount / (double)M.Data.GetProduct("pr_mile_gem").Price;
            for (var round = 0; round < Rounds; round++)
                foreach (var trade in Trade.All)
                    if (MinutesFor(trade.Price) is { } minutes && _gems.GetValueOrDefault(trade.Thing.Key, double.MaxValue) is var known && minutes * GemsOfMinute / trade.Thing.Count is var price && price < known)
                        _gems[trade.Thing.Key] = price;
        }

        private const double GemsOfMinute = GemsOfDay / MinutesOfDay;

        /// <summary>Nothing if one of them has neither a price nor an income.</summary>
        public double? MinutesFor(IEnumerable<Thing> things)
        {
            var sum = 0.0;
            foreach (var thing in things)
            {
                if (_income.Of(thing.Type) is var rate && rate > LargeNumber.Zero) sum += (thing.Count / rate).ToDouble();
                else if (_gems.TryGetValue(thing.Key, out var gems)) sum += thing.Count * gems / GemsOfMinute;
                else return null;
            }
            return sum;
        }
    }
}
