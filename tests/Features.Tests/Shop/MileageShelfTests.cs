using System.Numerics;
using Engine;
using MasterData;
using QuenAsset;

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

    [Fact]
    public void What_may_come_in_any_kind_is_explained_by_its_name()
    {
        var odds = run.Open<UIGachaInfo>();
        odds.Set([.. new[] { MasterElementType.Card, MasterElementType.ConsumableItem }.Select(static type => new DecWeightValue<ElementInfo>
        {
            Value = new() { Type = type, Id = -1, Grade = MasterExtendedGradeType.Rare }, Weight = 1,
        })]);
        run.Run(0.3);
        foreach (var row in (string[])["row (0)", "row (1)"])
        {
            run.Tap(GameRun.Part(GameRun.Part(odds, row), "view"));
            run.Run(0.6);
            var bubble = UIManager.Instance.Object.Find("bubbles")!.Children.Select(static child => child.Get<TooltipPanel>()).FirstOrDefault(static tip => tip is { IsUsing: true });
            Assert.Equal(GameRun.Part(GameRun.Part(odds, row), "textName").Get<Text>()!.Content, bubble?.Data.Message);
            bubble!.Hide();
            run.Run(0.6);
        }
    }
}
