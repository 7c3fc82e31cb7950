/*
 * Checks the reckoned battle against the real one, either weapon by weapon or over the first ten
 * minutes of new players. Fight measures one weapon in whichever battle it is given, while Live
 * plays one life per seed and returns its pace. Tell prints each pair with its ratio. Both kinds
 * of battle sit behind IBattle, so the same steps drive them and any difference comes from the
 * battle itself.
 */
using Content.Simulation;
using Content.Tables;
using HollowLantern;
using MasterData;
using QuenAsset;

namespace Bench;

/// <summary>The real battle beside the one that `content simulate` reckons. They should agree within a third.</summary>
public static class BalanceBench
{
    /// <summary>
    /// Beginning and Fighting are seconds of play. HitsOfPower limits the bricks a weapon is tried
    /// on: their health may be at most three times its power.
    /// </summary>
    private const int DefaultWeapon = 5001, Seeds = 3, Beginning = 600, Fighting = 900, HitsOfPower = 3;

    private static readonly string _content = Path.Combine(Environment.CurrentDirectory, "build", "content");

    /// <param name="weapons">Names without "wp_"; all, and the beginnings too, without any.</param>
    public static void Run(string[] weapons)
    {
        GameContent.Load(Environment.CurrentDirectory);
        CompareWeapons(weapons);
        if (weapons.Length == 0) CompareBeginnings();
    }

    /// <summary>New players' first ten minutes as reckoned, and with one finger on the real panels. Both should agree within a third.</summary>
    public static void RunBeginning()
    {
        GameContent.Load(Environment.CurrentDirectory);
        // Here the tapped battles stand in for the real ones, so Tell prints them in its "real"
        // column.
        var (reckoned, tapped) = (Live(seed => new ReckonedBattle(_content, seed)), Live(seed => new RealBattle(_content, seed, isTapped: true)));
        // Index 0 is seed 1 on both sides. The reckoned steps lead and the tapped time is looked
        // up by kind and number, so a step that only the tapped life reached is not listed.
        foreach (var step in reckoned[0].Steps.Where(step => step.Kind != StepKind.Upgrade))
            Console.WriteLine($"{step.Kind,-9}{step.Number,5}   reckoned {step.Time,5:0} s   by taps {tapped[0].TimeOf(step.Kind, step.Number),5:0} s");
        for (var i = 0; i < Seeds; i++)
        {
            Tell($"seed {i + 1}, seconds to the first new rank", tapped[i].TimeOf(StepKind.Rank, 2), reckoned[i].TimeOf(StepKind.Rank, 2));
            Tell($"seed {i + 1}, longest wait for something new", tapped[i].LongestWait, reckoned[i].LongestWait);
        }
        MeetNovices();
    }

    /// <summary>How newcomers get on who buy what they see.</summary>
    private static void MeetNovices()
    {
        for (var seed = 1; seed <= Seeds; seed++)
        {
            using var battle = new ReckonedBattle(_content, seed);
            var novice = new Novice(battle);
            // Rank 5 is the goal and 90 * 60 = 5,400 seconds the time given for it.
            novice.Play(rank: 5, 90 * 60);
            Console.WriteLine($"newcomer {seed}: {string.Join(", ", novice.Ranks.Select(static rank => $"rank {rank.Key} after {rank.Value / 60.0:0} min"))}; longest wait {novice.LongestWait.Seconds} s, from minute {novice.LongestWait.From / 60.0:0}");
        }
    }

    /// <summary>What each weapon deals and earns alone, on the highest field whose bricks break after some hits.</summary>
    private static void CompareWeapons(string[] weapons)
    {
        // One battle serves all the weapons in turn, so its data grows from fight to fight; that
        // is why Fight returns differences and not totals.
        using var battle = new RealBattle(_content, seed: 1);
        // Of the default weapons only DefaultWeapon stays in. Names are compared without their
        // first three letters, so "wp_bow" is asked for as "bow"; a name that matches nothing
        // simply yields no row.
        var rows = M.Data.FindAllWeapon(row => row.Id == DefaultWeapon || !row.IsDefault).FindAll(row => weapons.Length == 0 || weapons.Contains(row.Name!["wp_".Length..]));
        // Last takes the highest field only because the list is read as rising by level. With a
        // power of 100, bricks of up to 300 health qualify; level 1 qualifies regardless, so that
        // a weak weapon still has a field to fight in.
        var cases = rows.ConvertAll(row => (row.Id, row.Name, Field: M.Data.FieldList.Last(field => field.Level == 1 || C.ParseLargeNumberWithCache(M.Data.GetBlock(field.Block).Hp) <= C.ParseLargeNumberWithCache(row.Power) * HitsOfPower).Level));
        // ConvertAll runs at once, so every real fight is over before the reckoned battle is
        // created. The results keep the order of the cases, which lets the loop below pair them by
        // index.
        var real = cases.ConvertAll(fight => Fight(battle, fight.Id, fight.Field));
        using var reckonedBattle = new ReckonedBattle(_content, seed: 1);
        foreach (var (i, (weapon, name, field)) in cases.Index())
        {
            var reckoned = Fight(reckonedBattle, weapon, field);
            Tell($"{name} in field {field}, power", real[i].Power, reckoned.Power);
            Tell($"{name} in field {field}, gold", real[i].Gold, reckoned.Gold);
        }
    }

    /// <summary>
    /// Plays one weapon at level 1 for Fighting seconds and returns what it dealt and earned in
    /// that time. The field, the cleared elements and the weapon are set anew on each call, because
    /// the battle still carries those of the call before.
    /// </summary>
    private static (double Power, double Gold) Fight(IBattle battle, int weapon, int field)
    {
        var (game, data) = (battle.Game, (UserData.GameData)battle.Game.GameData);
        game.SetField(field);
        game.ClearElements();
        battle.Begin();
        data.SetWeaponLevel(weapon, 1);
        // The default weapon fights through touches, so its slot gets 0 and PlaySecond is told to
        // touch; any other weapon fills the slot and fights without touches.
        game.SetWeapon(0, weapon == DefaultWeapon ? 0 : weapon);
        // Read after the setup and just before the first second, so that nothing from earlier
        // fights enters the result.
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

        // Compares the mean over all the seeds, not seed with seed.
        void Compare(string what, Func<Pace, double> measure) => Tell(what, real.Average(measure), reckoned.Average(measure));
    }

    /// <summary>
    /// Plays seeds 1 to Seeds one after another; each battle is disposed before the next begins.
    /// The result is ordered by seed, so index 0 belongs to seed 1.
    /// </summary>
    private static Pace[] Live<T>(Func<int, T> begin) where T : IBattle, IDisposable
    {
        return [.. Enumerable.Range(1, Seeds).Select(Begin)];

        Pace Begin(int seed)
        {
            using var battle = begin(seed);
            var life = new Life(battle);
            life.Play(Beginning);
            // Only a RealBattle with at least one miss matches this pattern; a reckoned one prints
            // nothing here.
            if (battle is RealBattle { Misses: { Count: > 0 } misses }) Console.WriteLine($"seed {seed}: not to be tapped: {string.Join(", ", misses)}");
            return new(life.Steps);
        }
    }

    /// <summary>
    /// The last column is reckoned divided by real: 200 real and 250 reckoned give 1.25, and
    /// agreement within a third means roughly 0.67 to 1.33.
    /// </summary>
    private static void Tell(string what, double real, double reckoned) =>
        Console.WriteLine($"{what,-44} real {real,11:G6}   reckoned {reckoned,11:G6}   {reckoned / real:0.00}");
}
