using Engine;
using HollowLantern;
using QuenAsset;

namespace Gallery.Tests;

public class ElementsPageTests
{
    [Fact]
    public void Rewards_appear_one_by_one_and_fly_to_their_counters()
    {
        using var view = new PageView("Elements");
        MasterData.M.Load(force: false);
        Localization.SetLanguage(LanguageType.English);
        view.Run(0.2f);
        view.Tap(view.Find("Elements/Image/grades").Children[7]);
        view.Run(0.4f);
        view.Shoot("elements-tooltip");
        view.Tap(new System.Numerics.Vector2(375f, 60f));
        view.Run(0.4f);
        var bubble = UIManager.Instance.ShowHelpBubble(view.Root.GetBelow<ElementPanel>()!.Transform as RectTransform, DirectionType.Down, new HelpBubble.ViewData
        {
            Icon = new ElementInfo { Type = MasterData.MasterElementType.Gem }, Message = "The lantern box", SubMessage = "may hold any of these",
            ElementInfos = [new() { Type = MasterData.MasterElementType.Gold, FreeCount = 100 }, new() { Type = MasterData.MasterElementType.Gem, FreeCount = 10 }],
        });
        view.Run(0.5f);
        view.Shoot("elements-bubble");
        bubble!.Hide();
        view.Run(0.4f);

        view.Tap("Elements/Image/reveal");
        view.Run(0.15f);
        view.Shoot("elements-reveal");
        view.Run(2f);
        view.Tap("Elements/Image/fly");
        view.Run(0.7f);
        view.Shoot("elements-fly");
        view.Run(3f);
        view.Shoot("elements-flown");
        Assert.Equal("25", view.Find("Elements/Image/gem/amount").Get<Text>()!.Content);
        Assert.Empty(view.Errors);
    }

    [Fact]
    public void Ten_thousand_elements_scroll_without_garbage()
    {
        using var view = new PageView("Elements");
        view.Run(0.2f);
        var list = view.Root.GetBelow<ScrollPanel>()!;
        view.Drag("Elements/Image/list", 0, 300, frames: 4);
        view.Run(2f);
        view.Shoot("elements-list");
        Assert.InRange(list.Content!.Object.Children.Count, 4, 8);

        void Scroll()
        {
            list.MoveTo(0f);
            list.Velocity = new(0, 3000);
            view.Run(1.5f);
        }
        Assert.Equal(0, Garbage.Of(Scroll));
        Assert.Empty(view.Errors);
    }
}
