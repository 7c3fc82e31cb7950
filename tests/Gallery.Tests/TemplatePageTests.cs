using Engine;

namespace Gallery.Tests;

public class TemplatePageTests
{
    [Fact]
    public void Copies_are_made_as_the_toy_is_and_know_themselves()
    {
        using var view = new PageView("Templates");
        const string Bench = "Templates/bench", Shelf = "Templates/Paper/Group/shelf";
        string[] Toys() => [.. view.Find(Shelf).Children.Select(toy => toy.Find("name")!.Get<Text>()!.Content)];

        var first = Toys();
        view.Tap(Bench + "/make");
        view.Tap(Bench + "/toys/bell");
        view.Tap(Bench + "/make");
        view.Tap(Bench + "/toys/clover");
        view.Tap(Bench + "/grades/gold");
        view.Tap(Bench + "/make");
        Assert.Equal([.. first, "Hearth", "Bell", "Clover"], Toys());

        view.Find(Shelf).Children[^2].Name = "bell";
        view.Tap(Shelf + "/bell");
        Assert.Equal([.. first, "Hearth", "Clover"], Toys());

        view.Run(0.2f);
        view.Shoot("templates");
        view.Tap(Bench + "/clear");
        Assert.Empty(Toys());
        Assert.Empty(view.Errors);
    }
}
