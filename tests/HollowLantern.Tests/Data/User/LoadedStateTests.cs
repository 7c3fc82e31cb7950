using Newtonsoft.Json.Linq;
using static MasterData.MasterUpgradeType;

namespace HollowLantern.Tests.Data.User;

public sealed class LoadedStateTests : IDisposable
{
    public LoadedStateTests()
    {
        var tables = new MasterTables { WeaponSetting = new() { SpecialGradeEnhances = [10] } };
        for (var id = 5001; id <= 5002; id++) tables.Weapon.Add(new() { Id = id });
        tables.Block.Add(new() { Id = 2001 });
        tables.DimensionTech.AddRange([new() { Id = 16101 }, new() { Id = 16102, IsExpansion = true }]);
        tables.Revelation.AddRange([new() { Id = 1, Type = Gold, Value = 2, Level = 10 }, new() { Id = 2, Type = Gold, Value = 0.5, Level = -1 }, new() { Id = 3, Type = Power, Value = 7, Level = 1 }]);
        M.Load(tables.ToBytes());
    }

    public void Dispose() => GameTables.Use();

    /// <summary>What old and damaged saves lack or hold, and what becomes of it.</summary>
    [Theory]
    [InlineData("{}", """{"f":1,"f_ul":1,"rk":1,"rk_ac":1,"dm_r":1,"tc_u":1,"th_v":1,"ws":[{},{},{},{},{}],"dc_u":{},"we":{}}""")]
    [InlineData("""{"rk":5,"rk_ac":3,"sa":4}""", """{"rk":5,"rk_ac":5,"sa_ac":4}""")]
    [InlineData("""{"_ty_x":{"c":5},"_ty_t_a":{"c":4},"_g_x":{"c":6},"_g_t_a":{"c":7}}""", """{"_ty_t_a":{"c":5.0},"_g_t_a":{"c":7.0}}""")]
    [InlineData("""{"ws":[{"id":1},{"id":2},{"id":3}]}""", """{"ws":[{"id":1},{"id":2},{"id":3},{},{}]}""")]
    [InlineData("""{"_th":1,"th_u":{"1":{},"2":{}}}""", """{"_th":3,"th_u":{},"th_v":1}""")]
    [InlineData("""{"_th":1,"th_u":{"1":{}},"th_v":1}""", """{"_th":1,"th_u":{"1":{}}}""")]
    public void IsMended(string read, string mended)
    {
        var state = JObject.Parse(J.Encode(Load(read)));
        foreach (var (key, value) in JObject.Parse(mended)) Assert.Equal($"{key}: {value}", $"{key}: {state[key]}");
    }

    [Fact]
    public void WorksOutWhatFollowsFromTheRecords()
    {
        var state = Load("""
            {
              "in": {"5001":{"id":5001,"v":3}, "5009":{"id":5009,"v":9}, "2001":{"id":2001,"v":4}, "11001":{"id":11001,"v":9}},
              "dm_u": {"16101":{"id":16101,"v":1}, "16102":{"id":16102,"v":1}}, "dm_r": 1,
              "rv": {"1":{"id":1,"v":3}, "2":{"id":2,"v":4}, "3":{"id":3}, "9":{"id":9,"v":1}},
              "we": {"5001":{"id":5001,"v":5}}, "bl_a_t": 315360000
            }
            """);
        Assert.Equal((3, 4), (state.TotalInnovationWeaponUpgradeCount, state.TotalInnovationBrickUpgradeCount));
        Assert.Equal((1, -1, 1), (state.DimensionMilestonePoint, state.DimensionTechPoint, state.BlessingTimeLevel));
        Assert.Equal(8, state.RevelationUpgradeTotalLevel);
        Assert.Equal(new Dictionary<int, UserData.RevelationBonusData> { [(int)Gold] = new(2, 6.5) }, state.RevelationBonuses);
    }

    private static UserData.GameData Load(string json)
    {
        var state = J.Decode<UserData.GameData>(json);
        state.Init(MasterGameModeType.Main);
        return state;
    }
}
