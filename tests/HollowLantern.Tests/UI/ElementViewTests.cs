using static MasterData.MasterElementType;
using static MasterData.MasterExtendedGradeType;

namespace HollowLantern.Tests;

public class ElementViewTests : GameStage
{
    private readonly ElementView _view;

    public ElementViewTests()
    {
        AddXml("UIManager", """
            <UIManager><Object id="root" with="CanvasGroup"/><Group id="canvas" with="Canvas">
              <TooltipPanel id="tooltipPanelTemplate" state="hidden" pivot="#at" layout="#at" rootCanvas="#canvas" with="CanvasGroup"><Group id="at"/></TooltipPanel>
            </Group></UIManager>
            """);
        AddXml("View", """
            <ElementView canvasGroup="#this" button="#this" with="CanvasGroup Button" click="OnClickButton()" info.type="gem">
              <Group id="textLevel" with="LocalizationText"/><Group id="textEnhance" with="LocalizationText"/><Group id="textCount" with="LocalizationText"/>
              <Group id="textName" with="LocalizationText"/><Group id="textId" with="LocalizationText"/>
              <IconLoader id="icon" image="#icon" with="Image"/>
              <ToggleComponent id="toggleSelected"/>
            </ElementView>
            """);
        Localization.SetLanguage(LanguageType.English);
        _view = App.Scene.Instantiate(App.Resources.Load<Template>("View")!).Get<ElementView>()!;
        Steps(1);
    }

    private string Text(string part) => _view.Object.Find(part)!.Get<Engine.Text>()!.Content;

    [Theory]
    [InlineData(Gem, MasterExtendedGradeType.None, 0, 0, 1, "||")]
    [InlineData(Gem, MasterExtendedGradeType.None, 0, 0, 2, "||x2")]
    [InlineData(Weapon, MasterExtendedGradeType.None, 1, 3, 0, "||")]
    [InlineData(Weapon, MasterExtendedGradeType.None, 5, 0, 0, "|+4|")]
    [InlineData(Card, Legendary, 7, 2, 0, "lv/10|★★|")]
    [InlineData(Card, Mystic, 7, 3, 1, "|+3|")]
    [InlineData(Research, MasterExtendedGradeType.None, 3, 0, 0, "lv/10||")]
    public void Small_numbers_tell_level_enhancement_and_amount(MasterElementType type, MasterExtendedGradeType grade, int level, int enhance, double count, string expected)
    {
        _view.LevelMax = 10;
        _view.Info = new() { Type = type, Id = 6001, Grade = grade, Level = level, Enhance = enhance, FreeCount = count };
        Assert.Equal(expected, $"{Text("textLevel")}|{Text("textEnhance")}|{Text("textCount")}");
    }

    [Fact]
    public void A_view_without_an_element_is_not_seen_and_takes_no_taps()
    {
        var heard = new List<bool>();
        _view.OnSelect += view => heard.Add(view.IsSelected);
        var button = _view.Get<Button>()!;
        button.Click();
        _view.IsSelected = true;
        button.Click();
        Assert.Equal([false, true], heard);
        Steps(3);
        Assert.Equal("Gem\n0", Text("textId")); // There are no icons here.

        _view.Info = default;
        Assert.Equal((0f, false, ""), (_view.Get<CanvasGroup>()!.Alpha, button.IsInteractable, Text("textId")));
        _view.Info = new() { Type = Status };
        Assert.Equal((1f, false), (_view.Get<CanvasGroup>()!.Alpha, button.IsInteractable));
    }

    [Theory]
    [InlineData(Gem, 0, "gem", null)]
    [InlineData(MysticToken, 0, "mystic_token", "For mystic cards")]
    [InlineData(CardMold, 6001, "Epic Lamp mold", null)]
    [InlineData(Card, 6001, "Epic Lamp", "")]
    [InlineData(Card, 6999, null, null)]
    [InlineData(ProfileFrame, 12100, "<name_profile_frame> name_pf_wreath", null)]
    [InlineData(Innovation, 1, null, null)]
    public void A_tap_tells_what_it_is(MasterElementType type, int id, string? title, string? body)
    {
        _view.Info = new() { Type = type, Id = id, Grade = Epic };
        _view.OnClickButton();
        Steps(1);
        var tooltip = UIManager.Instance.GetBelow<TooltipPanel>();
        Assert.Equal((title, body), (tooltip?.Data.Message, tooltip?.Data.SubMessage));
    }
}
