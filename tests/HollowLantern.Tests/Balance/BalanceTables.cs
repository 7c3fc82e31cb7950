namespace HollowLantern.Tests.Balance;

/// <summary>The rows and settings that formulas look up by themselves.</summary>
internal static class BalanceTables
{
    public static void AddTo(MasterTables tables)
    {
        tables.BattleSetting = new() { MonsterStatHpMin = 90, MonsterStatHpMax = 110, MonsterStatAtkMin = 80, MonsterStatAtkMax = 125 };
        tables.OracleSetting = new()
        {
            RevelationCost = 2, RevelationCostUp = 3, RevelationCostUpCircle = 7,
            RevelationMiracleCrystalCost = 11, RevelationMiracleCrystalCostUp = 13, RevelationMiracleCrystalCostUpCircle = 17,
        };
    }
}
