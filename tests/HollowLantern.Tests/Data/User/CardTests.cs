namespace HollowLantern.Tests.Data.User;

public class CardTests : Operations
{
    [Fact]
    public void CopiesAndBooksRaiseACard()
    {
        Refuses(ResultCode.InvalidArgument, done => Game.AddCard(1, 0, done));
        Refuses(ResultCode.NotFoundCard, done => Game.AddCard(1, 1, done));
        Refuses(ResultCode.NotFoundCard, done => Game.LevelUpCard(1, done));
        Refuses(ResultCode.InvalidOperation, done => Game.LevelUpCard(6003, done));
        Refuses(ResultCode.DataError, done => Game.LevelUpCard(6002, done)); // no books are told

        Game.AddCard(6001, 3);
        Refuses(ResultCode.NeedMoreCard, done => Game.LevelUpCard(6001, done));
        Game.AddCard(6001, 3);
        Refuses(ResultCode.NotEnoughSpellBook, done => Game.LevelUpCard(6001, done));
        Game.ModifySpellBook(10);
        Game.LevelUpCard(6001);
        Assert.Equal((new() { Id = 6001, Level = 2, Count = 1 }, 3), (Game.GetCardData(6001), Game.SpellBook));
        Assert.False(Save.States.ContainsKey("first_legend_card"));
        Game.AddCard(6002, 1);
        Assert.True(Save.States.ContainsKey("first_legend_card"));
    }

    [Fact]
    public void MysticCardsAreMadeOfMolds()
    {
        Refuses(ResultCode.InstanceError, done => Game.UpMysticCard(null, 6003, done));
        Refuses(ResultCode.InvalidOperation, done => Game.UpMysticCard(Save, 6001, done));
        Refuses(ResultCode.NotEnoughCardMold, done => Game.UpMysticCard(Save, 6003, done));
        Game.AddCard(6003, 4);
        Assert.False(Game.GetCardData(6003).IsHave);
        Refuses(ResultCode.NotEnoughMysticToken, done => Game.UpMysticCard(Save, 6003, done));
        Game.SetMysticToken(2);
        Refuses(ResultCode.NotEnoughPrismCard, done => Game.UpMysticCard(Save, 6003, done));
        Save.ModifyPrismCard(1);
        Game.UpMysticCard(Save, 6003);
        Assert.Equal((new() { Id = 6003, Level = 1, Count = 1 }, 0, 0), (Game.GetCardData(6003), Game.MysticToken, Save.PrismCard));
    }
}
