using static MasterData.MasterElementType;
using static MasterData.MasterUpgradeValueType;

namespace HollowLantern;

public sealed partial class UpgradeStatus
{
    private void AddDivineBeasts(UserData.IReadOnlyGameData game)
    {
        foreach (var (id, beast) in All(UserData.Data.DivineBeasts))
        {
            if (!beast.IsHave || !M.Data.TryGetDivineBeast(id, out var row)) continue;
            AddDivineBeast(game, beast, row);
            AddExLevels(beast, row);
        }
    }

    private void AddDivineBeast(UserData.IReadOnlyGameData game, UserData.DivineBeastData beast, MasterDivineBeast row)
    {
        var ex = beast.Ex >= 1 ? row.SafeGetExBonus(beast.Ex - 1) : 0.0;
        var cube = GoldenCubeFactor(game, beast.Id);
        var index = row.Field * 100;
        for (var i = 0; i < row.TypeListLength; i++)
        {
            var type = row.TypeList(i);
            LargeNumber value = row.GetValue(i, beast.Level);
            if (beast.Ex >= 1) value *= ex;
            if (cube > LargeNumber.Zero) value *= cube;
            AddBonus(type, row.ValueType, Boosted(beast.Id, value), DivineBeast, index, $"{Text("divine_beast")}: {Name(row.Name)}");

            if (ex > 0.0) Explain(type, Multiply, ex, DivineBeast, index + 1, $"{Text("ex_upgrade")} {C.GetExString(beast.Ex)}");
            if (cube > LargeNumber.Zero) Explain(type, Multiply, cube, DivineBeast, index + 2, $"{Text("golden_cube")}: {Text("divine_beast")}");
            ExplainBoosts(type, beast.Id, DivineBeast, index + 3);
        }
    }

    /// <summary>Each ex level from the second on has a bonus of its own.</summary>
    private void AddExLevels(UserData.DivineBeastData beast, MasterDivineBeast row)
    {
        var (index, setting) = (row.Field * 100, M.Data.DivineBeastSetting);
        if (beast.Ex >= 2) AddFactor(_divineBeastBattleStatBonus, beast.Id, setting.ExBattleBonus, DivineBeast, Multiply, setting.ExBattleBonus, $"{ExName(row, 2)}");
        if (beast.Ex >= 3) AddBonus(row.Ex3Type, row.Ex3ValueType, row.Ex3Value, DivineBeast, index + 97, $"{ExName(row, 3)}");
        if (beast.Ex >= 4) AddBonus(MasterUpgradeType.BattleStat, Multiply, setting.Ex4BattleBonus, DivineBeast, index + 98, $"{ExName(row, 4)}");
        if (beast.Ex >= 5) AddBonus(row.Ex5Type, row.Ex5ValueType, row.Ex5Value, DivineBeast, index + 97, $"{ExName(row, 5)}");
    }

    private static string ExName(MasterDivineBeast row, int ex) => $"{Name(row.Name)}: {Text("ex_upgrade")} {C.GetExString(ex)}";

    /// <summary>What the golden cube makes of a beast or an innovation; zero when it does nothing for it.</summary>
    private static LargeNumber GoldenCubeFactor(UserData.IReadOnlyGameData game, int id) =>
        game.GetGoldenCubeUpgradeData(id).Level is var level and > 0 && M.Data.TryGetGoldenCube(id, out var row) ? Growth.Factor(row.Bonus, level) : LargeNumber.Zero;
}
