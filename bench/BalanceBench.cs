using Content.Simulation;
using Content.Tables;

namespace Bench;

/// <summary>The first ten minutes of a new player, once in the real battle and once with reckoned flights. They should agree within a third.</summary>
public static class BalanceBench
{
    private const double Minutes = 10;

    public static void Run()
    {
        var root = Environment.CurrentDirectory;
        GameContent.Load(root);
        var reckoned = Live(new ReckonedBattle(seed: 1));
        using var battle = new RealBattle(Path.Combine(root, "build", "content"), seed: 1);
        var real = Live(battle);
        Tell("first purchase, seconds", pace => pace.FirstPurchase);
        Tell("first new rank, seconds", pace => pace.TimeOf("rank", 2));
        Tell("second new rank, seconds", pace => pace.TimeOf("rank", 3));
        Tell("highest field", pace => pace.Highest("field"));

        void Tell(string what, Func<Pace, double> measure) =>
            Console.WriteLine($"{what,-28} real {measure(real),6:0} reckoned {measure(reckoned),6:0} ratio {measure(reckoned) / measure(real):0.00}");
    }

    private static Pace Live(IBattle battle)
    {
        var life = new Life(battle);
        life.Play(Minutes * 60);
        return new(life.Steps);
    }
}
