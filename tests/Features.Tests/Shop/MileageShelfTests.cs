using System.Numerics;
using MasterData;

namespace HollowLantern.Features.Tests.Shop;

/// <summary>The shelf of mileage as it is found after a new start of the game.</summary>
public class MileageShelfTests(GameRun run) : IClassFixture<GameRun>
{
    [Fact]
    public void Goods_that_were_drawn_earlier_today_still_stand_there()
    {
        foreach (var row in M.Data.TutorialList)
            if (row.ConditionRank <= 9) TutorialManager.UnlockContents(row);
        Assert.Equal(ResultCode.Success, UserData.Data.Shop.RefreshMileageProducts("mile", 6, forced: true));

        var lobby = UIManager.Instance.GetOpenedUI<UILobby>()!;
        lobby.OpenMenu(LobbyWindow.MenuType.Shop, isImmediately: true);
        var shop = (ShopWindow)lobby.CurrentWindow!;
        shop.SetTab("normal");
        run.Run(1);
        var goods = GameRun.Part(GameRun.Part(shop.Object, "mileage"), "goods");
        Assert.Equal((true, Vector3.One), (goods.IsActive, goods.Transform.LocalScale));
    }
}
