using Engine;
using MasterData;
using QuenAsset;
using static MasterData.MasterSystemAssistType;

namespace HollowLantern.Features.Tests.Lobby;

/// <summary>The keys that do for a whole list what a tap does for a row: each does its work, and is gone while its assist is off.</summary>
public class AssistKeyTests : IClassFixture<GameRun>
{
    private const string
        Sheet = "UIManager/root/UILobby/page/windowRoot/MainWindow/tweenSheet/sheet",
        Pages = Sheet + "/pages/SwipeComponent", Weapons = Pages + "/weaponRoot/WeaponPanel",
        Research = Pages + "/researchRoot/ResearchPanel", Fields = Pages + "/fieldRoot/FieldPanel";

    private static readonly MasterSystemAssistType[] _assists = [WeaponBuy, WeaponEnhance, WeaponEquip, MasterSystemAssistType.Research, ResearchPlus, FieldUnlock];

    private readonly GameRun _run;

    public AssistKeyTests(GameRun run)
    {
        _run = run;
        Switch(true);
    }

    private static UserData.GameData Data => (UserData.GameData)UserData.Data.MainGame;

    [Fact]
    public void Weapons_are_bought_put_into_their_slots_and_enhanced()
    {
        OpenPage("weaponTab", 1e5);
        Tap(Weapons + "/tools/buy");
        Assert.InRange(Data.UnlockedWeaponIndex, 1, 10);
        Tap(Weapons + "/tools/equip");
        Assert.True(Data.IsEquippedWeapon(5002 + Data.UnlockedWeaponIndex, out _));
        var look = _run.Find(Weapons + "/tools/equip").Get<ToggleComponent>()!;
        Assert.False(look.IsOn);
        GameRun.Game.SetWeapon(0, 0);
        _run.Run(0.1);
        Assert.True(look.IsOn); // There is something to do again.
        Data.SetGold(1e7);
        Tap(Weapons + "/tools/enhance");
        Assert.True(Data.GetWeaponData(5002).Level > 1);
        Switch(false);
        Assert.DoesNotContain((string[])["buy", "equip", "enhance"], key => _run.Find($"{Weapons}/tools/{key}").IsActive);
    }

    [Fact]
    public void A_tier_is_finished_and_folded_by_its_key_and_all_of_them_by_another()
    {
        OpenPage("researchTab", 1e5);
        Tap(Research + "/scrollPanel/content/assistView (1)/buy");
        Assert.True(Data.CompletedTier.Contains(1) && Data.GetTierData(1).IsFolded);
        Data.SetGold(1e8);
        Tap(Research + "/researchPlus");
        Assert.True(Data.CompletedTier.Contains(2));
        Switch(false);
        Assert.False(_run.Find(Research + "/researchPlus").IsActive);
        Assert.DoesNotContain(_run.Find(Research + "/scrollPanel/content").Children, row => row.IsActive && row.Get<ResearchAssistView>().Exists());
    }

    [Fact]
    public void Every_field_that_gold_pays_for_is_opened()
    {
        OpenPage("fieldTab", 1e5);
        Tap(Fields + "/HorizontalLayout/openAll");
        Assert.InRange(Data.UnlockedField, 3, 20);
        Switch(false);
        Assert.False(_run.Find(Fields + "/HorizontalLayout/openAll").IsActive);
        Assert.Empty(_run.Errors);
    }

    private void Switch(bool isOn)
    {
        Data.SetAchievedRank(10);
        foreach (var assist in _assists) Assert.Equal(ResultCode.Success, UserData.Data.SetSystemAssist(assist, isOn));
        Data.SetAchievedRank(1); // Or popups would greet the new rank.
        _run.Run(0.2);
    }

    private void OpenPage(string tab, double gold)
    {
        var window = _run.Find(Sheet).GetAbove<MainWindow>()!;
        window.SetHigh(false, isImmediately: true); // There the key of the chosen page lifts the sheet.
        _run.Run(0.1);
        Tap($"{Sheet}/toggleTab/{tab}");
        Data.SetGold(gold);
        _run.Run(0.3);
    }

    private void Tap(string path)
    {
        _run.Tap(path);
        _run.Run(0.5);
    }
}
