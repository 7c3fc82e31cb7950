using static MasterData.MasterElementType;

namespace HollowLantern.Tests;

public class ElementPanelTests : GameStage
{
    private readonly ElementPanel _panel;
    private int _ends;

    public ElementPanelTests()
    {
        AddXml("UIManager", """<UIManager><Group id="root" with="CanvasGroup"/><Group id="fxCanvas" with="Canvas"/></UIManager>""");
        AddXml("Fx/ui_fx_gem", """<UIElementProjectile><mainCurve from="0" to="1" duration="0.4" easing="linear"/></UIElementProjectile>""");
        AddXml("Common/Fx", "<CommonUIFxData><elementData><delayInfos><info grade='none' delay='0.2'/></delayInfos></elementData></CommonUIFxData>");
        AddXml("Common", "<CommonData uiFxData='Common/Fx'/>");
        AddXml("GlobalResource", "<GlobalResource commonData='Common'/>");
        AddXml("Panel", """<ElementPanel><ElementView id="view" with="CanvasGroup" canvasGroup="#view"/></ElementPanel>""");
        _panel = App.Scene.Instantiate(App.Resources.Load<Template>("Panel")!).Get<ElementPanel>()!;
        Steps(1);
    }

    /// <summary>The amounts on the icons; a dot is one that is still to appear.</summary>
    private string Shown => string.Join(' ', _panel.Object.Children.Where(child => child.IsActive).Select(child => child.Get<ElementView>()!.Info)
        .Select(info => info.IsValid ? info.TotalCount.ToText(NumberNotation.Alphabetic) + (info.IsLocked ? "!" : "") : "."));

    private static ElementInfo Gems(LargeNumber count) => new() { Type = Gem, PaidCount = count };

    private void Show(ElementPanel.OptionData options, params ElementInfo[] infos)
    {
        _panel.OnEndShow += () => _ends++;
        _panel.SetElements(infos, options);
    }

    [Theory]
    [InlineData(0, "")]
    [InlineData(1, "1")]
    [InlineData(5, "1 1 1 1 1")]
    [InlineData(9, "1 1 1 1 1 1 1 1 1")]
    [InlineData(20, "1 1 1 1 1 1 1 1 12")]
    public void An_amount_may_be_shown_as_so_many_icons(double amount, string expected)
    {
        Show(new() { DoNotStack = true }, Gems(amount));
        Assert.Equal((expected, 1), (Shown, _ends));
    }

    [Fact]
    public void Copies_are_kept_and_hidden()
    {
        Show(new() { SetLocked = true }, Gems(3), default, Gems(0), Gems(5));
        Assert.Equal("3! 0! 5!", Shown);
        Show(new() { SkipEmptyElement = true }, Gems(0), Gems(7) with { IsLocked = true });
        Assert.Equal("7!", Shown);
        _panel.SetElement(default);
        Assert.Equal(("", 2, 4), (Shown, _ends, _panel.Object.Children.Count));
        _panel.ResetViews();
        Show(default, Gems(4));
        Steps(1);
        Assert.Equal(("4", 2), (Shown, _panel.Object.Children.Count));
    }

    [Fact]
    public void Icons_appear_one_by_one_until_the_player_has_seen_enough()
    {
        var options = new ElementPanel.OptionData { AnimationType = ElementPanel.AnimationType.OneByOne };
        Show(options, Gems(1), Gems(2), Gems(3), Gems(4));
        Assert.Equal(". . . .", Shown);
        Steps(1, 0.1);
        Assert.Equal("1 . . .", Shown);
        Steps(2, 0.11);
        Assert.Equal("1 2 . .", Shown);
        _panel.Skip();
        Assert.Equal(("1 2 . .", true, 0), (Shown, _panel.IsAnimating, _ends));
        Steps(2, 0.11);
        Assert.Equal(("1 2 3 4", false, 1), (Shown, _panel.IsAnimating, _ends));

        Show(options, Gems(1), Gems(2));
        _panel.Object.SetActive(false);
        Steps(60);
        Assert.Equal((2, false), (_ends, _panel.IsAnimating));
    }

    [Fact]
    public void Only_what_is_shown_now_flies()
    {
        var manager = UIManager.Instance;
        manager.RegisterElementTarget(new() { ElementId = new() { Type = Gem }, Target = App.Scene.Create("Label").Transform });
        Show(default, Gems(4), Gems(9), Gems(16));
        manager.AddAnimatingValue(new ElementId { Type = Gem }, 4);
        Show(default, Gems(4));
        _panel.PlayCurrencyAnimation(true);
        Assert.Equal(2, manager.Object.Find("fxCanvas")!.Children.Count(icon => icon.IsActive));
        Steps(120);
        Assert.Equal(LargeNumber.Zero, manager.GetAnimatingValue(new ElementId { Type = Gem }));
    }
}
