using Engine;
using MasterData;
using static HollowLantern.RedDot;
using static HollowLantern.RedDot.CheckType;
using Flag = HollowLantern.RedDot.TargetTypeFlag;

namespace HollowLantern.Features.Tests.UI;

public class RedDotTests(GameRun run) : IClassFixture<GameRun>
{
    private const string Foot = "UIManager/root/UILobby/page/windowRoot/MainWindow/tweenSheet/GameFoot";

    private static UserData.GameData Data => (UserData.GameData)UserData.Data.MainGame;

    /// <summary>From key to key the mark leads to what waits, and that puts them all out.</summary>
    [Fact]
    public void The_marks_lead_to_a_finished_mission_and_go_out_with_it()
    {
        run.Run(1);
        var (fold, side) = (Lamp(run.Find(Foot + "/menu/fold")), Lamp(GameRun.Part(run.Find(Foot + "/tweenSubMenus/rows"), "missions")));
        Assert.False(fold.IsActive);
        UserData.Data.Mission.Progress(MasterMissionType.BreakBlock, 100_000);
        run.Run(11); // Every brick tells of progress, so they look by themselves.
        Assert.True(fold.IsActive);
        run.Tap(Foot + "/menu/fold");
        run.Run(0.5);
        Assert.Equal((false, true), (fold.IsActive && fold.Parent!.IsActive, side.IsActive));

        var screen = run.Open<UIMission>();
        run.Run(0.5);
        Assert.True(Lamp(GameRun.Part(screen, "tabDaily")).IsActive);
        UserData.Data.Mission.GetAllRewards("daily", out _);
        UserData.Data.Mission.GetAllRewards("ach", out _);
        run.Run(1);
        Assert.Equal(Flag.None, Check(CheckType.Mission, ""));
        Assert.False(Lamp(GameRun.Part(screen, "tabDaily")).IsActive);
        screen.Close();
        run.Run(1);
        Assert.False(side.IsActive);
        Assert.Empty(run.Errors);
    }

    [Fact]
    public void A_place_calls_until_the_player_has_been_there()
    {
        var data = UserData.Data;
        Assert.Equal(Flag.None, Check(AltarMenu, ""));
        data.UnlockContents(ContentsType.SoulUpgrade);
        Assert.Equal((Flag.Main, Flag.None), (Check(AltarMenu, ""), Check(CheckType.SoulEnhance, "")));
        data.SetState(new() { Id = "dot_soul_menu", Value = 1 });
        Assert.Equal(Flag.None, Check(SoulMenu, ""));
        data.UnlockContents(ContentsType.SoulEnhance);
        Assert.Equal(Flag.Main, Check(SoulMenu, ""));
        C.DisableRedDot = true;
        Assert.Equal(Flag.None, Check(SoulMenu, ""));
        C.DisableRedDot = false;
    }

    [Fact]
    public void A_full_piggy_bank_is_an_offer_and_free_products_wait()
    {
        var (shop, setting) = (UserData.Data.Shop, M.Data.PiggyBankSetting);
        UserData.Data.UnlockContents(ContentsType.PiggyBank);
        Assert.Equal(Flag.None, Check(CheckType.PiggyBank, ""));
        shop.SetPiggyBankCustomProduct(1, 0, setting.SafeGetSavingMax(0));
        Assert.Equal(Flag.Main, Check(CheckType.PiggyBank, ""));
        shop.SetPiggyBankCustomProduct(0, 0, setting.MiniSavingMax);
        Assert.Equal(Flag.Sub, Check(CheckType.PiggyBank, ""));
    }

    /// <summary>The special shelves, whose marks the shop has later, open some ranks after it.</summary>
    [Fact]
    public void Free_cards_and_gems_call_from_the_first_day_of_the_shop_until_they_are_taken()
    {
        Assert.Equal(Flag.None, Check(FreeGoods, ""));
        UserData.Data.UnlockContents(ContentsType.Shop);
        Assert.Equal(Flag.None, Check(CheckType.Shop, ""));
        foreach (var shop in (string[])["gacha", "daily"])
        {
            Assert.Equal(Flag.Main, Check(FreeGoods, ""));
            Assert.True(MonetizationManager.TryGetPlacement(MasterGameModeType.Main, shop, shop == "daily" ? 100 : 0, 0, out var place));
            var isDone = false;
            MonetizationManager.Instance.Purchase(place, null, false, (_, _, _) => isDone = true);
            run.RunUntil(() => isDone, limit: 5);
        }
        Assert.Equal(Flag.None, Check(FreeGoods, ""));
    }

    /// <summary>Whatever is open and whatever is missing: all answer, and none changes anything.</summary>
    [Fact]
    public void Every_check_answers_in_every_state()
    {
        var before = UserData.Data;
        UserData.Data = new();
        UserData.Data.Ready();
        foreach (var contents in Enum.GetValues<ContentsType>())
        {
            UserData.Data.UnlockContents(contents);
            foreach (var type in Enum.GetValues<CheckType>())
                foreach (var id in (string[])["", "ev_main_year_1"]) Check(type, id);
        }
        Assert.Equal(Flag.None, Check((CheckType)105, ""));
        UserData.Data = before;
        Assert.Empty(run.Errors);
    }

    private static SceneObject Lamp(SceneObject key) => GameRun.Part(Below(key)!.Object, "main");

    private static RedDot? Below(SceneObject at) => at.Get<RedDot>() ?? at.Children.Select(Below).FirstOrDefault(found => found is not null);
}
