using Content.Simulation;
using Content.Tables;
using HollowLantern;

namespace Bench;

/// <summary>The real battle beside the one that `content simulate` reckons. They should agree within a third.</summary>
public static class BalanceBench
{
    private const int DefaultWeapon = 5001, Seeds = 3, Beginning = 600, Fighting = 3600;

    private static readonly string _content = Path.Combine(Environment.CurrentDirectory, "build", "content");

    public static void Run()
    {
        GameContent.Load(Environment.CurrentDirectory);
        CompareWeapons();
        CompareBeginnings();
    }

    /// <summary>New players' first ten minutes as reckoned, and with one finger on the real panels. Both should agree within a third.</summary>
    public static void RunBeginning()
    {
        GameContent.Load(Environment.CurrentDirectory);
        var (reckoned, tapped) = (Live(seed => new ReckonedBattle(_content, seed)), Live(seed => new RealBattle(_content, seed, isTapped: true)));
        foreach (var step in reckoned[0].Steps.Where(step => step.Kind != StepKind.Upgrade))
            Console.WriteLine($"{step.Kind,-9}{step.Number,5}   reckoned {step.Time,5:0} s   by taps {tapped[0].TimeOf(step.Kind, step.Number),5:0} s");
        for (var i = 0; i < Seeds; i++)
        {
            Tell($"seed {i + 1}, seconds to the first new rank", tapped[i].TimeOf(StepKind.Rank, 2), reckoned[i].TimeOf(StepKind.Rank, 2));
            Tell($"seed {i + 1}, longest wait for something new", tapped[i].LongestWait, reckoned[i].LongestWait);
        }
    }

    /// <summary>What each weapon deals and earns alone, on boards of several sizes.</summary>
    private static void CompareWeapons()
    {
        (int Weapon, int Field)[] cases = [(DefaultWeapon, 1), (5002, 1), (5003, 1), (5004, 2), (5005, 2), (5006, 3), (5007, 5), (5011, 8)];
        using var battle = new RealBattle(_content, seed: 1);
        var real = Array.ConvertAll(cases, fight => Fight(battle, fight.Weapon, fight.Field));
        using var reckonedBattle = new ReckonedBattle(_content, seed: 1);
        for (var i = 0; i < cases.Length; i++)
        {
            var (weapon, field) = cases[i];
            var reckoned = Fight(reckonedBattle, weapon, field);
            Tell($"weapon {weapon} in field {field}, power", real[i].Power, reckoned.Power);
            Tell($"weapon {weapon} in field {field}, gold", real[i].Gold, reckoned.Gold);
        }
    }

    private static (double Power, double Gold) Fight(IBattle battle, int weapon, int field)
    {
        var (game, data) = (battle.Game, (UserData.GameData)battle.Game.GameData);
        game.SetField(field);
        game.ClearElements();
        battle.Begin();
        data.SetWeaponLevel(weapon, 1);
        game.SetWeapon(0, weapon == DefaultWeapon ? 0 : weapon);
        var (power, gold) = (data.PowerTotalAllTime, data.GoldTotalAllTime);
        for (var i = 0; i < Fighting; i++) battle.PlaySecond(isTouching: weapon == DefaultWeapon);
        return ((data.PowerTotalAllTime - power).ToDouble(), (data.GoldTotalAllTime - gold).ToDouble());
    }

    /// <summary>The first ten minutes of new players.</summary>
    private static void CompareBeginnings()
    {
        var real = Live(seed => new RealBattle(_content, seed));
        var reckoned = Live(seed => new ReckonedBattle(_content, seed));
        Compare("seconds to the first purchase", pace => pace.FirstPurchase);
        Compare("seconds to the first new rank", pace => pace.TimeOf(StepKind.Rank, 2));
        Compare("highest field after ten minutes", pace => pace.Highest(StepKind.Field));

        void Compare(string what, Func<Pace, double> measure) => Tell(what, real.Average(measure), reckoned.Average(measure));
    }

    private static Pace[] Live<T>(Func<int, T> begin) where T : IBattle, IDisposable
    {
        return [.. Enumerable.Range(1, Seeds).Select(Begin)];

        Pace Begin(int seed)
        {
            using var battle = begin(seed);
            var life = new Life(battle);
            life.Play(Beginning);
            if (battle is RealBattle { Misses: { Count: > 0 } misses }) Console.WriteLine($"seed {seed}: not to be tapped: {string.Join(", ", misses)}");
            return new(life.Steps);
        }
    }

    private static void Tell(string what, double real, double reckoned) =>
        Console.WriteLine($"{what,-44} real {real,11:0.#}   reckoned {reckoned,11:0.#}   {reckoned / real:0.00}");
}
