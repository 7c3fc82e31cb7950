using static HollowLantern.ResultCode;

namespace HollowLantern.Tests.Data.User;

public class BeastTests : Operations
{
    private UserData.DivineBeastData Beast => Save.GetDivineBeastData(9001);

    [Fact]
    public void AFightIsPaidWithPiecesRunesAndBooks()
    {
        Assert.Equal([NotFoundDivineBeast, InvalidArgument], [Save.CanCatchDivineBeast(1), Save.ModifyDivineBeastTracePiece(9001, -1)]);
        Assert.Equal(NotEnoughTracePiece, Save.CatchDivineBeast(9001));
        Save.ModifyDivineBeastTracePiece(9001, 15);
        Assert.Equal(NotEnoughRune, Save.CatchDivineBeast(9001));
        Save.ModifyRune(2);
        Assert.Equal(NotEnoughSpellBook, Save.CatchDivineBeast(9001));
        Game.ModifySpellBook(3);
        Assert.Equal([Success, Success], [Save.CanCatchDivineBeast(9001), Save.CatchDivineBeast(9001)]);
        Assert.Equal((0, 5, 0, 0), (Beast.Level, Beast.TracePiece, Save.Rune, Game.SpellBook));

        Assert.Equal([Success, Success, Success, ReachedLimitation], Enumerable.Range(0, 4).Select(_ => Save.LevelUpDivineBeast(9001)));
        Assert.Equal(ReachedLimitation, Save.CanCatchDivineBeast(9001));
        Save.ResetDivineBeast(9001);
        Assert.False(Beast.IsHave);
    }

    [Fact]
    public void ExStagesTakeTheirPointsAndLeaveTheRest()
    {
        Assert.Equal(NotEnoughBlessing, Save.AddExPointDivineBeast(9001, out var charge));
        Assert.Equal(0, charge);
        Save.ModifyBlessing(1000);
        Save.ModifyRuinShard(6);
        for (var i = 0; i < 3; i++) Assert.Equal(Success, Save.AddExPointDivineBeast(9001, out charge));
        Assert.Equal((25, 75, 985), (charge, Beast.ExPoint, Save.Blessing));
        Assert.Equal(NotEnoughExPoint, Save.ExceedDivineBeast(9001));
        Save.AddExPointDivineBeast(9001, out _);
        Assert.Equal([FullExPoint, NotEnoughExStar, NotEnoughExStar], [Save.AddExPointDivineBeast(9001, out _), Save.CanExceedDivineBeast(9001), Save.ExceedDivineBeast(9001)]);

        Save.ModifyExStar(6);
        for (var ex = 1; ex <= 3; ex++)
        {
            while (Save.AddExPointDivineBeast(9001, out _) == Success) { }
            Assert.Equal(Success, Save.ExceedDivineBeast(9001));
            Assert.Equal((ex, 0), (Beast.Ex, Beast.ExPoint));
        }
        Assert.Equal((0, Success, 0), (Save.ExStar, Save.AddExPointDivineBeast(9001, out _), Save.RuinShard));
        Assert.Equal(NotEnoughRuinShard, Save.AddExPointDivineBeast(9001, out _));
    }
}
