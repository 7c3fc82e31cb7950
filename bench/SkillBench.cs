using Content.Simulation;
using HollowLantern;
using MasterData;

namespace Bench;

/// <summary>What each weapon deals in a second by itself, in both patterns. They should all be worth about the same.</summary>
public static class SkillBench
{
    private const int Seconds = 90, FirstStar = 101;

    /// <param name="weapons">Names without "wp_"; all that are for sale without any.</param>
    public static void Run(string[] weapons)
    {
        using var battle = new RealBattle(Path.Combine(Environment.CurrentDirectory, "build", "content"), seed: 1);
        var rows = M.Data.FindAllWeapon(row => !row.IsDefault && (weapons.Length == 0 || weapons.Contains(row.Name!["wp_".Length..])));
        Console.WriteLine($"{"weapon",-24}{"deal",8}{"2nd",8}");
        foreach (var row in rows) Console.WriteLine($"{row.Name!["wp_".Length..],-24}{Deal(battle, row.Id, 1),8:0.00}{Deal(battle, row.Id, FirstStar),8:0.00}");
    }

    /// <summary>On a board on which nothing breaks, without power and bonuses.</summary>
    private static double Deal(RealBattle battle, int weapon, int level)
    {
        var (game, data) = (battle.Game, (UserData.GameData)battle.Game.GameData);
        game.ClearElements();
        data.SetWeaponLevel(weapon, level);
        game.StartDealTest();
        game.SetGameSpeed(1f);
        game.SetWeapon(0, weapon);
        battle.PlaySecond(isTouching: false);
        battle.PlaySecond(isTouching: false);
        game.ClearWeaponDeal();
        var start = game.GameTime.Time;
        for (var i = 0; i < Seconds; i++) battle.PlaySecond(isTouching: false);
        var deal = game.WeaponDealMap.GetValueOrDefault(weapon).ToDouble() / (game.GameTime.Time - start) / game.DealTestSpeed;
        game.StopDealTest();
        return deal;
    }
}
