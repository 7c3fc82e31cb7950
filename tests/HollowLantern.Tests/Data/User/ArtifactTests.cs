using static MasterData.MasterExtendedGradeType;

namespace HollowLantern.Tests.Data.User;

public class ArtifactTests : Operations
{
    [Fact]
    public void CopiesMoveUpWhenOneGoes()
    {
        Assert.Equal(ResultCode.InvalidArgument, Game.AddArtifact(new(15001, Epic), 0));
        Game.AddArtifact(new(15001, Epic), 3);
        Game.AddArtifact(new(15001, Rare), 1);
        Assert.Equal((4, 3), (Game.GetArtifactCount(ExtendedGradeTypeFlag.All), Game.GetArtifactCount(ExtendedGradeTypeFlag.Epic)));

        var state = J.Decode<UserData.GameData>("""{"mc":{"15001":{"id":15001,"c":[{"l":1,"g":6,"i":2},{"l":1,"g":3}]}},"af":{"1500106":{"id":1500106,"c":3},"1500103":{"id":1500103,"c":1}}}""")!;
        Assert.Equal(ResultCode.InvalidArgument, state.RemoveArtifact(Copy(Epic, -1)));
        Assert.Equal(ResultCode.ItemNotOwned, state.RemoveArtifact(Copy(Epic, 3)));
        state.RemoveArtifact(Copy(Epic, 0));
        Assert.True(state.IsEquippedArtifact(Copy(Epic, 1)) && state.IsEquippedArtifact(Copy(Rare, 0)));
        state.RemoveArtifact(Copy(Epic, 1));
        Assert.Equal(new UserData.MysticCubeSlotData { IsUnlocked = true }, state.GetMysticCubeData(15001).GetSlot(0));
        Assert.Equal((1, 2), (state.GetArtifactCount(ExtendedGradeTypeFlag.Epic), state.GetMysticCubeData(15001).GetUnlockedSlotCount()));
    }

    [Fact]
    public void GearsAreKeptLikeArtifacts()
    {
        Game.AddDimensionalGear(new(21001, Mystic), 2);
        Game.RemoveDimensionalGear(new() { Id = 21001, Grade = Mystic, Index = 1 });
        Assert.Equal((1, 0), (Game.GetDimensionalGearCount(ExtendedGradeTypeFlag.Mystic), Game.GetArtifactCount(ExtendedGradeTypeFlag.All)));
    }

    private static ElementId Copy(MasterExtendedGradeType grade, int index) => new() { Id = 15001, Grade = grade, Index = index };
}
