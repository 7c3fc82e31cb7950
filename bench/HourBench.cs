using System.Diagnostics;
using Content.Simulation;
using HollowLantern;
using MasterData;

namespace Bench;

/// <summary>
/// An hour of battle in which the weapons change each minute, on all sizes of the field, with new ranks and pauses while
/// bullets fly. Errors are logged; what is alive with the same five weapons must stay as it was.
/// </summary>
public static class HourBench
{
    private const int Minutes = 60, Slots = 5, FramesPerSecond = 60;

    /// <summary>Ten times as fast as at first, each shot twice.</summary>
    private const float Greatest = 20f;
    private static readonly int[] _fields = [1, 4, 10, 20];

    public static void Run() => Run(1f);

    /// <summary>The same at the greatest haste, with bricks that last, so that the stage is always full.</summary>
    public static void RunCrowded() => Run(Greatest);

    private static void Run(float haste)
    {
        using var battle = new RealBattle(Path.Combine(Environment.CurrentDirectory, "build", "content"), seed: 1);
        if (haste > 1f) battle.Game.Field.OnConfigBlock += static (_, property) => property.HpMax = 1e50;
        var skilled = M.Data.FindAllWeapon(static row => row.UseSkill);
        for (var minute = 0; minute < Minutes; minute++)
        {
            var game = battle.Game;
            var isTold = minute % 10 == 0;
            game.SetField(isTold ? _fields[^1] : _fields[minute / 3 % _fields.Length]);
            var data = (UserData.GameData)game.GameData;
            for (var slot = 0; slot < Slots; slot++)
            {
                var weapon = skilled[isTold ? slot * 7 : (minute * Slots + slot) % skilled.Count].Id;
                data.SetWeaponLevel(weapon, minute % 2 == 0 ? 101 : 1);
                game.SetWeapon(slot, weapon);
                if (game.Weapons[slot] is { } placed) placed.Cooldown /= haste;
            }
            var (skills, bullets, longest, start) = (0, 0, 0.0, Stopwatch.GetTimestamp());
            var allocated = GC.GetTotalAllocatedBytes();
            for (var second = 0; second < 60; second++)
            {
                var before = Stopwatch.GetTimestamp();
                battle.PlaySecond(isTouching: true);
                longest = Math.Max(longest, Stopwatch.GetElapsedTime(before).TotalMilliseconds / FramesPerSecond);
                skills += game.Skills.Count;
                bullets += game.Bullets.Count;
                if (second == 30 && minute % 3 == 1) game.RankUp(checkAvailable: false, data.Rank + 1, withoutReset: minute % 2 == 0);
                if (second is 40 or 45) game.SetPause(battle, second == 40);
            }
            var (mean, bytes) = (Stopwatch.GetElapsedTime(start).TotalMilliseconds / FramesPerSecond / 60, (GC.GetTotalAllocatedBytes() - allocated) / FramesPerSecond / 60);
            if (isTold) Console.WriteLine($"minute {minute,2}   {skills / 60.0,5:0.0} skills, {bullets / 60.0,5:0.0} bullets, {GC.GetTotalMemory(forceFullCollection: true) >> 20} MB, rank {data.Rank}, {game.WeaponDealMap.Count} weapons have struck; frames {mean:0.00} ms, {longest:0.00} in the worst second, {bytes} bytes");
        }
    }
}
