/*
 * Measures weapons in a simulated battle, in three ways. Run prints a table of damage per second,
 * where Deal sets up a board for each number and undoes its changes, because one battle serves all
 * of them. Hits fires single skills at bricks that don't break and, through Watch, turns the
 * recorded hits into lines of a table. Busy times the battle's step itself while several skills
 * fire far more often than usual.
 */
using System.Numerics;
using Content.Simulation;
using Engine;
using HollowLantern;
using MasterData;
using QuenAsset;

namespace Bench;

/// <summary>What each weapon deals in a second by itself, in both patterns. They should all be worth about the same.</summary>
public static class SkillBench
{
    /// <summary>
    /// Seconds is the length of one measurement, FirstStar a weapon level, Haste the factor on the
    /// cooldowns in Busy, and HpOnBoards the hit points of bricks that may break.
    /// </summary>
    private const int Seconds = 90, FirstStar = 101, Haste = 10, HpOnBoards = 12;

    /// <param name="weapons">Names without "wp_"; all that are for sale without any.</param>
    public static void Run(string[] weapons)
    {
        using var battle = new RealBattle(Path.Combine(Environment.CurrentDirectory, "build", "content"), seed: 1);
        // A given name is compared without the prefix, and one that matches nothing is silently
        // left out, so the table may end up with its head alone.
        var rows = M.Data.FindAllWeapon(row => !row.IsDefault && (weapons.Length == 0 || weapons.Contains(row.Name!["wp_".Length..])));
        Console.WriteLine($"{"weapon",-20}{"deal",8}{"2nd",8}{"side 6",10}{"side 8",8}{"side 10",8}{"corner",8}");
        foreach (var row in rows)
        {
            Console.Write($"{row.Name!["wp_".Length..],-20}{Deal(battle, row.Id, 1),8:0.00}{Deal(battle, row.Id, FirstStar),8:0.00}  ");
            foreach (var side in (int[])[6, 8, 10]) Console.Write($"{Deal(battle, row.Id, 1, side),8:0.00}");
            // The worst of the four corners, which shows a weapon that can't reach one of them.
            Console.WriteLine($"{_corners.Min(corner => Deal(battle, row.Id, 1, corner: corner)),8:0.00}");
        }
    }

    /// <summary>
    /// Directions rather than places. None is zero, as Deal takes a zero vector for "no corner".
    /// </summary>
    private static readonly Vector2[] _corners = [new(-1, -1), new(1, -1), new(-1, 1), new(1, 1)];

    /// <summary>Without power and bonuses, on a wide board on which nothing breaks, or on boards whose bricks take some hits.</summary>
    /// <param name="corner">Where the only brick is left, when that is given.</param>
    private static double Deal(RealBattle battle, int weapon, int level, int side = 0, Vector2 corner = default)
    {
        var (game, data) = (battle.Game, (UserData.GameData)battle.Game.GameData);
        game.ClearElements();
        data.SetWeaponLevel(weapon, level);
        // Added before the test starts, so that bricks configured from then on get few hit points.
        if (side > 0) game.Field.OnConfigBlock += MakeBreakable;
        game.StartDealTest();
        game.SetGameSpeed(1f);
        if (side > 0)
        {
            game.Field.SetSkipBlockRatio(0f);
            game.SetBoardSize(side);
        }
        game.SetWeapon(0, weapon);
        // Two seconds of play before counting; what is dealt in them is cleared below.
        battle.PlaySecond(isTouching: false);
        battle.PlaySecond(isTouching: false);
        if (corner != default)
        {
            // The dot product finds the brick farthest towards the corner: for (-1, 1) a brick at
            // (-3, 4) scores 7, one at (3, 4) only 1.
            var last = game.Entities.MaxBy(entity => Vector2.Dot(entity.Position, corner));
            // Goes over a copy, because deactivating may change the collection.
            foreach (var entity in game.Entities.ToArray())
                if (entity != last) entity.Deactivate();
        }
        game.ClearWeaponDeal();
        var start = game.GameTime.Time;
        for (var i = 0; i < Seconds; i++) battle.PlaySecond(isTouching: false);
        // Divided by the game time that really passed and by the speed of the test, which makes it
        // damage per second at normal speed.
        var deal = game.WeaponDealMap.GetValueOrDefault(weapon).ToDouble() / (game.GameTime.Time - start) / game.DealTestSpeed;
        // Removing a handler that was never added does nothing, so no test of side is needed. Left
        // in place, it would give the next weapon's wide board breakable bricks.
        game.Field.OnConfigBlock -= MakeBreakable;
        game.StopDealTest();
        return deal;
    }

    /// <summary>Prints what the simulated battle knows of each skill, as lines of its table.</summary>
    public static void Hits()
    {
        const int wide = 15, narrow = 1;
        const double few = 0.25;
        using var battle = new RealBattle(Path.Combine(Environment.CurrentDirectory, "build", "content"), seed: 1);
        // So many hit points that no brick breaks and the number of targets stays the same.
        battle.Game.Field.OnConfigBlock += static (_, property) => property.HpMax = 1e50;
        var rows = M.Data.FindAllWeapon(static row => row.UseSkill);
        // The same skills three times: on a wide field, on a narrow one, and on the wide one with
        // a quarter of its bricks.
        var (full, small, thin) = (Watch(battle, rows, wide, 1), Watch(battle, rows, narrow, 1), Watch(battle, rows, wide, few));
        foreach (var (row, all, onSmall, onThin) in rows.Select((row, i) => (row, full[i], small[i], thin[i])))
        {
            // How far a skill seeks its targets. With a quarter of the bricks, a blind one deals a
            // quarter and gets 0; one that loses nothing gets 1; one that keeps 0.625 gets 0.375 /
            // 0.75 = 0.5.
            var aimed = Math.Clamp((onThin.Deal / all.Deal - few) / (1 - few), 0, 1);
            // Invariant, so that the numbers have a decimal point on any machine and the lines can
            // be used as code.
            Console.WriteLine(FormattableString.Invariant($"        [\"{row.Name}\"] = new({all.Count:0.#}, {all.Deal:0.#}, {all.First:0.0}, {all.Last:0.0}, {aimed:0.00}, {all.OnOne:0.0}, {onSmall.Deal / all.Deal:0.00}),"));
        }
    }

    /// <summary>Hits and damage of a shot, and when most of them come. A part of the bricks is left.</summary>
    private static List<(double Count, double Deal, double First, double Last, double OnOne)> Watch(RealBattle battle, List<MasterWeapon> rows, int field, double left)
    {
        const int shots = 10;
        var (game, hits) = (battle.Game, new List<(double Time, double Deal, int Brick)>());
        // The handler below reads this variable at each hit. It is set anew for each shot, so the
        // times count from the shot and not from the start of the battle.
        var start = 0.0;
        game.SetField(field);
        game.ClearElements();
        for (var i = 0; i < 3; i++) battle.PlaySecond(isTouching: false);
        foreach (var (i, brick) in game.Entities.ToArray().Index())
        {
            // Keeps the bricks whose place times the share is whole: with 0.25 those are 0, 4, 8
            // and so on, with 1 all of them. Only the kept ones report their hits.
            if (i * left % 1 > 0) brick.Deactivate();
            else brick.OnEntityBeHit += (GameEntity entity, LargeNumber damage, bool _, ref bool _) => hits.Add((game.GameTime.Time - start, damage.ToDouble(), entity.SequenceId));
        }
        return rows.ConvertAll(row =>
        {
            // One list serves all rows, so it must be emptied before the next skill.
            hits.Clear();
            var (struck, before) = (0, 0);
            for (var shot = 0; shot < shots; shot++)
            {
                start = game.GameTime.Time;
                game.CreateSkill(new() { Id = row.Id, Level = 1 }, "sk_" + row.Name, HollowLantern.Game.PlayerTeam, null, null, 0f);
                // Plays on in whole seconds until no skill and no bullet is left, so that no hit
                // of one shot falls into the next.
                do battle.PlaySecond(isTouching: false);
                while (game.Skills.Count + game.Bullets.Count > 0);
                // Counts a brick once per shot, however often it is hit. It relies on the list
                // being in the order of arrival, so the sorting has to wait until all shots are
                // done.
                struck += hits.Skip(before).Select(static hit => hit.Brick).Distinct().Count();
                before = hits.Count;
            }
            // Tuples compare by their first item, the time, which makes the places below stand for
            // early and late hits.
            hits.Sort();
            var power = C.ParseLargeNumberWithCache(row.Power).ToDouble();
            // For example, 200 hits in ten shots on 50 struck bricks give 20 hits a shot and 4 on
            // each brick; First is the time at place 20, Last at place 180. The damage is given in
            // multiples of the weapon's power. At least one hit is needed.
            return ((double)hits.Count / shots, hits.Sum(static hit => hit.Deal) / power / shots, hits[hits.Count / 10].Time, hits[hits.Count * 9 / 10].Time, (double)hits.Count / struck);
        });
    }

    /// <summary>
    /// A named method, because Deal has to remove the same handler that it added.
    /// </summary>
    private static void MakeBreakable(GameBlock block, GameEntity.Property property) => property.HpMax = HpOnBoards;

    /// <summary>The step of a battle in which five skills fire ten times as often as at first, each shot twice.</summary>
    public static void Busy()
    {
        using var run = new Driver(new DriverOptions { ContentFolder = "build/content", Seed = 1 });
        Main.Open(run.App);
        run.App.Log.ConsoleLevel = LogLevel.Error;
        run.GoToPlay();
        var game = (MainGame)GameManager.Instance.Game!;
        game.Field.OnConfigBlock += static (_, property) => property.HpMax = 1e50;
        game.SetField(15);
        // Waits until the new field is complete, so that the measured frames don't include its
        // making.
        run.RunUntil(() => !game.Field.IsCreating, limit: 10);
        GameManager.Instance.Enabled = false; // From here on the battle is stepped by hand.

        var rows = M.Data.FindAllWeapon(static row => row.UseSkill);
        // Groups of five in the order of the table; the last may be smaller, which is why the code
        // goes by five.Length.
        foreach (var five in rows.Chunk(5))
        {
            // Outlives the frames, so that a cooldown can run over several of them.
            var clocks = new float[five.Length];
            Measure.Frames(string.Join(' ', five.Select(static row => row.Name!["wp_".Length..])), () =>
            {
                // Each frame adds 1/60 * 10, a sixth of a second. A cooldown of 0.4 is reached in
                // the third frame, at 0.5, and 0.1 is carried over, so the average rate stays
                // right. A cooldown shorter than a sixth can fire several times in one frame.
                for (var i = 0; i < five.Length; i++)
                    for (clocks[i] += 1 / 60f * Haste; clocks[i] >= five[i].Cooldown; clocks[i] -= five[i].Cooldown)
                        for (var shot = 0; shot < 2; shot++)
                            game.CreateSkill(new() { Id = five[i].Id, Level = FirstStar }, "sk_" + five[i].Name, HollowLantern.Game.PlayerTeam, null, null, 0f);
                // The one step of the battle that is measured, together with creating the skills.
                // The rest of the game steps in "rest", outside the timing.
                game.Process(1 / 60f);
            }, count: 2000, rest: () => run.Step());
            // The load at the end of the group, without which its time says little.
            Console.WriteLine($"{"",-58} {game.Skills.Count} skills, {game.Bullets.Count} bullets on {game.Entities.Count} bricks");
        }
    }
}
