using static HollowLantern.ResultCode;

namespace HollowLantern.Tests.Data.User;

public class CurrencyTests : Operations
{
    [Fact]
    public void EarnedGemsGoFirst()
    {
        Save.AddGem(5, 10);
        Assert.Equal(NotEnoughGem, Save.SpendGem(16));
        Assert.Equal(new(5, 10), Save.Gem);
        Save.SpendGem(12);
        Assert.Equal(new(3, 0), Save.Gem);

        Assert.Equal(NotEnoughPrismKey, Save.AddPrismKey(-1, 0));
        Save.AddPrismKey(0, 3);
        Assert.Equal(Success, Save.AddPrismKey(-2, 0));
        Assert.Equal(new(-2, 3), Save.PrismKey);
    }

    [Fact]
    public void EachCountHasItsNameAndItsCode()
    {
        (Func<long, ResultCode> Modify, Func<long> Read, ResultCode NotEnough, ElementId Told)[] counts =
        [
            (Save.ModifyRune, () => Save.Rune, NotEnoughRune, new() { Type = MasterElementType.Rune }),
            (Save.ModifyNicknameTicket, () => Save.NicknameTicket, NotEnoughRune, new() { Type = MasterElementType.NicknameTicket }),
            (amount => Save.ModifyMagicClock(true, amount), () => Save.MagicClockGold, NotEnoughMagicClockGold, new() { Type = MasterElementType.MagicClock, Id = 1 }),
            (amount => Save.ModifyMap(false, amount), () => Save.Map, NotEnoughMap, new() { Type = MasterElementType.Map }),
            (amount => Save.ModifyEventPoint(7, amount), () => Save.GetEventPoint(7), NotEnoughEventPoint, new() { GameMode = MasterGameModeType.Main, Type = MasterElementType.EventPoint, Id = 7 }),
            (amount => Save.ModifyChallengeTicket(MasterChallengeModeType.Wall, amount), () => Save.GetChallengeTicket(MasterChallengeModeType.Wall), NotEnoughChallengeTicket,
                new() { Type = MasterElementType.ChallengeTicket, Id = (int)MasterChallengeModeType.Wall }),
        ];
        foreach (var (modify, read, notEnough, told) in counts)
        {
            Told.Clear();
            Assert.Equal(notEnough, modify(-1));
            Assert.Empty(Told);
            Assert.Equal([Success, Success, notEnough], [modify(9), modify(-5), modify(-5)]);
            Assert.Equal(4, read());
            Assert.Equal([told.ToString(), told.ToString()], Told);
            modify(long.MaxValue);
            Assert.Equal(long.MaxValue, read());
        }
    }

    [Fact]
    public void ThePrismPassIsProlonged()
    {
        var days = () => (int)Math.Round(Save.PrismPassRemainSeconds / 86_400);
        Save.AddPrismPass(30);
        Save.AddPrismPass(30);
        Assert.Equal(60, days());
        Save.AddPrismPass(-70);
        Assert.False(Save.IsPrismPassEnabled);
        Save.AddPrismPass(1);
        Assert.Equal(1, days());
        Save.AddPrismPass(int.MaxValue);
        Assert.True(Save.IsPrismPassEnabled);
    }
}
