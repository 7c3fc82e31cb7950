using System.Text.RegularExpressions;
using Engine;
using MasterData;
using Menu = HollowLantern.LobbyWindow.MenuType;
using Top = HollowLantern.UILobbyTop.DisplayCurrencyType;

namespace HollowLantern.Features.Tests.Altar;

/// <summary>The altar's menus, by the player's own hand.</summary>
public class AltarMenuTests : IClassFixture<GameRun>
{
    private const string Room = "UIManager/root/UILobby/page/windowRoot/AltarWindow", Tabs = "UIManager/root/UILobby/page/menuPanel/HorizontalLayout";

    private readonly GameRun _run;

    public AltarMenuTests(GameRun run)
    {
        _run = run;
        if (!UIManager.Instance.GetOpenedUI<UILobby>(out var lobby)) throw new InvalidOperationException();
        lobby.OpenMenu(Menu.Main, isImmediately: true);
        run.Run(0.1);
        run.Tap(Tabs + "/altar"); // It is there from the first minute on.
        run.Run(0.4);
        if (AltarWindow.SubMenu == AltarWindow.SubMenuType.None) return;
        run.Press(Key.Escape);
        run.Run(0.4);
        Assert.Equal(AltarWindow.SubMenuType.None, AltarWindow.SubMenu);
    }

    private static UserData.GameData Data => (UserData.GameData)GameRun.Game.GameData;
    private static Top Currency => UIManager.Instance.GetOpenedUI<UILobbyTop>(out var top) ? top.DisplayCurrency : Top.None;

    private SceneObject Open(string lantern, string menu)
    {
        _run.Tap(GameRun.Part(_run.Find(Room), lantern).Path + "/open");
        _run.Run(0.5);
        return _run.Find(Room + "/contentPivot/" + menu);
    }

    private LadderView Row(SceneObject menu, int id) =>
        All<LadderView>(menu).First(row => row.Data.Id == id && row.Data.Line == 0 && row.IsUsing);

    private static List<T> All<T>(SceneObject menu) where T : Component
    {
        List<T> found = [];
        menu.GetAllBelow(found, includeInactive: true);
        return found;
    }

    [Fact]
    public void The_first_gems_buy_an_heirloom()
    {
        var menu = Open("epic", "EpicMenu");
        Assert.Equal(AltarWindow.SubMenuType.Epic, AltarWindow.SubMenu);
        var row = M.Data.GetUpgrade(4001);
        UserData.Data.AddGem(0, row.GetCostInt(0) - UserData.Data.Gem.TotalCount);
        _run.Run(0.1);
        var before = GameRun.Game.UpgradeStatus.Get(row.TypeList(0)).ToDouble();
        _run.Tap(GameRun.Part(Row(menu, 4001).Object, "buy").Path);
        _run.Run(0.4);
        Assert.Equal((1, 0L), (UserData.Data.EpicUpgrades[4001].Level, UserData.Data.Gem.TotalCount));
        Assert.True(GameRun.Game.UpgradeStatus.Get(row.TypeList(0)).ToDouble() > before);
        Assert.True(GameRun.Part(Row(menu, 4001).Object, "buy").Get<ControlLook>()!.LooksOff); // The next one is too dear.

        _run.Tap(menu.Path + "/back");
        _run.Run(0.5);
        Assert.Equal((AltarWindow.SubMenuType.None, Menu.Altar), (AltarWindow.SubMenu, UILobby.CurrentMenu));
    }

    [Fact]
    public void What_a_player_gathers_buys_keepsakes_and_none_is_left_out()
    {
        var row = M.Data.GetUpgrade(19001);
        UserData.Data.ModifyRune(row.GetCostInt(0) - UserData.Data.Rune);
        var menu = Open("epic", "EpicMenu");
        _run.Tap(GameRun.Part(menu, "keepsakes"));
        _run.Run(0.5);
        Data.SetAchievedRank(row.UnlockRank); // It opens before the player's eyes.
        _run.Tap(GameRun.Part(GameRun.Part(menu, "wealth"), "buy"));
        _run.Run(0.2);
        Assert.Equal((1, 0L), (UserData.Data.CommonUpgrades[19001].Level, UserData.Data.Rune));
        _run.Tap(GameRun.Part(menu, "upgrades"));

        // The others are sold by the machines that they belong to.
        var sold = Directory.EnumerateFiles(Repository.PathTo("content", "templates", "UI"), "*.xml", SearchOption.AllDirectories)
            .SelectMany(static path => Regex.Matches(File.ReadAllText(path), "<CommonUpgradeRow [^>]*upgrade=\"(\\d+)\"")).Select(static found => int.Parse(found.Groups[1].Value));
        Assert.Equal(M.Data.UpgradeList.Select(static row => row.Id).Where(static id => C.GetDataIdType(id) == DataIdType.CommonUpgrade).Order(), sold.Order());
    }

    [Fact]
    public void Souls_light_the_altar_and_an_assist_that_is_switched_on_lights_the_rest()
    {
        UserData.Data.UnlockContents(ContentsType.SoulUpgrade);
        UserData.Data.UnlockContents(ContentsType.SystemManager);
        Data.SetAchievedRank(10);
        _run.Run(0.2);
        Data.SetSoul(C.ParseLargeNumberWithCache(M.Data.GetSoulAltar(1).Cost));
        var menu = Open("soul", "SoulMenu");
        Assert.Equal(Top.Soul, Currency);
        _run.Tap(GameRun.Part(Row(menu, 1).Object, "buy").Path);
        _run.Run(0.2);
        Assert.Equal((1, true), (Data.SoulAltarLevel, Row(menu, 3).IsLocked));
        var assist = GameRun.Part(menu, "assist");
        Assert.False(assist.IsActive);
        _run.Press(Key.Escape);
        _run.Run(0.5);

        var manager = Open("system", "SystemManager");
        var id = M.Data.SystemAssistList.First(row => row.Type == MasterSystemAssistType.SoulAltar).Id;
        GameRun.Part(manager, "list").Get<QuenAsset.ScrollPanel>()!.MoveTo(7, false, 0, 0);
        _run.Run(0.6);
        Assert.True(GameRun.Part(Row(manager, id).Object, "news").IsActive);
        _run.Tap(GameRun.Part(Row(manager, id).Object, "switch").Path);
        _run.Run(0.3);
        Assert.True(UserData.Data.IsSystemAssistEnabled(MasterSystemAssistType.SoulAltar));
        Assert.False(GameRun.Part(Row(manager, id).Object, "news").IsActive);
        _run.Press(Key.Escape);
        _run.Run(0.5);

        Data.SetSoul(C.ParseLargeNumberWithCache(M.Data.GetSoulAltar(2).Cost) + C.ParseLargeNumberWithCache(M.Data.GetSoulAltar(3).Cost));
        Open("soul", "SoulMenu");
        _run.Tap(assist.Path);
        _run.Run(0.3);
        Assert.Equal(3, Data.SoulAltarLevel);
        UserData.Data.SetSystemAssist(MasterSystemAssistType.SoulAltar, false);
        _run.Run(0.2);
        Assert.False(assist.IsActive);
        Assert.Empty(_run.Errors);
    }

    [Fact]
    public void A_closed_page_says_when_it_opens_and_a_click_folds_the_stage()
    {
        UserData.Data.UnlockContents(ContentsType.SoulUpgrade);
        _run.Run(0.2);
        var menu = Open("soul", "SoulMenu");
        var panel = menu.Get<AltarPages>()!;
        panel.Page = "enhance";
        _run.Run(0.2);
        Assert.Equal(!UserData.Data.IsUnlockedContents(ContentsType.SoulEnhance), _run.Find(menu.Path + "/closed").IsActive);
        UserData.Data.UnlockContents(ContentsType.SoulEnhance);
        _run.Run(0.2);
        Assert.False(_run.Find(menu.Path + "/closed").IsActive);

        panel.Page = "upgrade";
        _run.Run(0.2);
        var (stage, sheet) = (GameRun.Part(menu, "SoulUpgradePage").Children[0], GameRun.Part(menu, "SoulUpgradePage").Children[1]);
        var (height, room) = (stage.Rect!.Size.Y, sheet.Rect!.Size.Y);
        _run.Tap(stage.Path);
        _run.Run(0.5);
        Assert.True(stage.Rect.Size.Y < 100);
        Assert.Equal(height + room, stage.Rect.Size.Y + sheet.Rect.Size.Y, 1f);
        _run.Tap(stage.Path);
        _run.Run(0.5);
        Assert.Equal((height, room), (stage.Rect.Size.Y, sheet.Rect.Size.Y));
    }
}
