/*
 * Loads the full tables, makes a new player's data ready and gives it gold, then times four single
 * operations on that one game through Measure.Frames. The order matters: the user data is set up
 * after the tables are loaded.
 */
using HollowLantern;
using MasterData;

namespace Bench;

/// <summary>Operations that come with every brick or every press, on tables as large as the real ones.</summary>
public static class OperationBench
{
    public static void Run()
    {
        M.UseSource(() => MasterBench.FullTables().ToBytes());
        M.Load(true);
        UserData.Data = new();
        UserData.Data.Ready();
        var game = (UserData.GameData)UserData.Data.MainGame;
        game.SetGold(new(1, 100));
        // Both assists run once beforehand, so the timed calls meet the state they leave.
        game.ResearchPlusAssist(0, null, out _);
        game.BuyWeaponAssist(0, null, out _);
        // The last two numbers are the measured calls and the warm-up, which runs twice.
        Measure.Frames("a gain of gold, heard by the missions", () => game.ModifyGold(1), 10000, 1000);
        Measure.Frames("the research that is open, after a purchase", game.RefreshResearchState, 1000, 100);
        Measure.Frames("whether stronger weapons could be equipped", () => game.IsEquipWeaponAssistAvailable(null), 1000, 100);
        Measure.Frames("whether soul could buy anything", () => game.IsSoulUpgradeAssistAvailable(0.1, null), 1000, 100);
    }
}
