using Engine;
using Gallery.Pages;
using QuenAsset;

namespace Gallery.Tests;

public class GaugesPageTests
{
    [Fact]
    public void One_amount_moves_all_gauges_and_lanterns_light_the_sign()
    {
        using var view = new PageView("Gauges");
        view.Run(0.1f);
        var page = view.Root.GetBelow<GaugesPage>()!.Object;
        SceneObject Named(string id) => PageView.All(page).First(part => part.Name == id);

        foreach (var lamp in (string[])["lamp1", "lamp2"]) view.Tap(Named(lamp));
        Assert.False(Named("allLit").IsActive);
        view.Tap(Named("lamp3"));
        view.Tap(Named("tabStorm"));
        view.Run(0.1f);
        Assert.Equal((true, true, false), (Named("allLit").IsActive, Named("storm").IsActive, Named("calm").IsActive));

        view.Drag(Named("oil").Find("Image/Group/handle")!, -2000, 0);
        view.Run(0.5f);
        Assert.Equal(0f, Named("bar").Find("fill")!.Get<Image>()!.FillAmount);
        Assert.Equal(0, Named("count").Get<ImageNumberText>()!.Value);
        Assert.Equal("+5", Named("level").Get<Text>()!.Content);
        view.Shoot("gauges");
        Assert.Empty(view.Errors);
    }
}
