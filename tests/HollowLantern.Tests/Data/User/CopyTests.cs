using System.Collections;
using System.Reflection;

namespace HollowLantern.Tests.Data.User;

public class CopyTests
{
    /// <summary>Another thread writes the copy while play goes on, so nothing that can change may be in both.</summary>
    [Fact]
    public void SharesNothingWithTheSave()
    {
        var save = FullSave.Make();
        var (own, copied) = (new HashSet<object>(ReferenceEqualityComparer.Instance), new HashSet<object>(ReferenceEqualityComparer.Instance));
        Collect(save, own);
        Collect(save.Copy(), copied);
        Assert.True(own.Count > 100);
        Assert.Equal([], own.Intersect(copied, ReferenceEqualityComparer.Instance).Select(shared => shared!.GetType().Name));
    }

    [Fact]
    public void AChallengeStartsFromTheMainGame()
    {
        var main = State("""{"f":7,"we":{"5001":{"id":5001,"v":3}},"cd":{"6001":{"id":6001,"v":2}},"qt_u":{"1":{"id":1,"v":5}},"dm_u":{"2":{"id":2,"v":1}}}""", MasterGameModeType.Main);

        var wall = State("""{"cd":{"6002":{"id":6002,"v":9}},"qt_u":{"3":{"id":3,"v":4}}}""", MasterGameModeType.Challenge_Wall);
        wall.CopyAllPlayData(main);
        Assert.Equal((MasterGameModeType.Challenge_Wall, 7, 3), (wall.GameMode, wall.Field, wall.GetWeaponData(5001).Level));
        Assert.Equal([6001], wall.Cards.Keys);
        Assert.Equal([3, 1], wall.QuantumUpgrades.Keys);

        var licence = State("{}", MasterGameModeType.Challenge_Licence);
        licence.CopyPermanentPlayData(main);
        Assert.Equal((1, 0, 1), (licence.Field, licence.Weapons.Count, licence.Cards.Count));

        var dive = State("{}", MasterGameModeType.Challenge_Dive);
        dive.SetDive(main);
        Assert.Equal((1, 0), (dive.DimensionTechUpgrades.Count, dive.Cards.Count));
    }

    private static UserData.GameData State(string json, MasterGameModeType mode)
    {
        var state = J.Decode<UserData.GameData>(json);
        state.Init(mode);
        return state;
    }

    private static void Collect(object? value, HashSet<object> found)
    {
        if (value is null or string or Delegate or IEqualityComparer || value.GetType() is { IsPrimitive: true } or { IsEnum: true }) return;
        if (value is Array { Length: 0 } || value.GetType().Name.Contains("Comparer")) return; // .NET shares these itself.
        if (!value.GetType().IsValueType && !found.Add(value)) return;
        if (value is Array array)
        {
            foreach (var item in array) Collect(item, found);
            return;
        }
        for (var type = value.GetType(); type is not null; type = type.BaseType)
        {
            foreach (var field in type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)) Collect(field.GetValue(value), found);
        }
    }
}
