using static HollowLantern.ResultCode;

namespace HollowLantern.Tests.Data.User;

public class StateTests : Operations
{
    [Fact]
    public void StatesAreRememberedByNameAndByNumber()
    {
        Save.OnStateChanged += Told.Add;
        Save.OnNumberStateChanged += id => Told.Add($"{id}");
        Assert.Equal(InvalidArgument, Save.SetState(" ", 1));
        Save.SetState(UserState.Membership_Ads, 1);
        Save.SetNumberState(UserState.UI_Field_Locked, 5);
        Assert.Equal((1, 5, 0, 0), (Save.GetStateValue("ms_ads"), Save.GetNumberStateValue(201016), Save.GetStateValue("none"), Save.GetNumberStateValue(1)));
        Save.RemoveState("ms_ads");
        Assert.False(Save.TryGetState("ms_ads", out var data));
        Assert.Equal(("ms_ads", 0), (data.Id, data.Value));
        Assert.Equal(["ms_ads", "201016", "ms_ads"], Told);
    }

    [Fact]
    public void ATutorialIsOverBelowZero()
    {
        Save.OnTutorialChanged += id => Told.Add($"{id}");
        Assert.Equal([InvalidArgument, Success, Success, Success], new[] { (0, 1), (5, 0), (5, -1), (5, -1) }.Select(t => Save.SetTutorial(new() { Id = t.Item1, Step = t.Item2 })));
        Assert.Equal(["5"], Told);
        Assert.True(Save.IsTutorialCompleted(5));
        Assert.False(Save.IsTutorialCompleted(6));
    }

    [Fact]
    public void ExpansionsCloseButThoseOfTheDimension()
    {
        ContentsType[] opened = [ContentsType.Oracle, ContentsType.OracleExpansion, ContentsType.SecretAreaExpansion, ContentsType.DimensionExpansion];
        foreach (var type in opened) Save.UnlockContents(type);
        long[] states = [UserState.Content_OracleExpansion, UserState.Content_Ruler, UserState.Content_DimensionExpansion];
        foreach (var state in states) Save.SetNumberState(state, 1);
        Save.ResetAllContentExpansion();
        Assert.Equal([ContentsType.Oracle, ContentsType.DimensionExpansion], opened.Where(Save.IsUnlockedContents));
        Assert.Equal([UserState.Content_DimensionExpansion], Save.NumberState.Keys);
    }

    [Fact]
    public void AnAssistWaitsForItsRank()
    {
        Assert.Equal(NotFoundSystemAssist, Save.SetSystemAssist(MasterSystemAssistType.SoulAltar, true));
        Assert.Equal(NotUnlocked, Save.SetSystemAssist(MasterSystemAssistType.FieldUnlock, true));
        Game.SetAchievedRank(5);
        Assert.Equal(Success, Save.SetSystemAssist(MasterSystemAssistType.FieldUnlock, true));
        Assert.True(Save.IsSystemAssistEnabled(MasterSystemAssistType.FieldUnlock));
    }
}
