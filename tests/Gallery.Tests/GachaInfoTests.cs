using Engine;
using HollowLantern;
using MasterData;
using QuenAsset;

namespace Gallery.Tests;

public class GachaInfoTests
{
    [Fact]
    public void Odds_are_told_in_percent_and_a_draw_inside_a_draw_has_its_own()
    {
        using var view = new PageView("Elements");
        Localization.SetLanguage(LanguageType.English);
        var turned = 0;
        UIManager.Instance.OpenUI<UIGachaInfo>(ui =>
        {
            ui!.OnNextPage += popup => turned = popup.Page;
            ui.SetPageMode(1, new(1, 3));
            ui.Set("Rank 1", "Only today", [Line(MasterElementType.Gem, 5, 1m), Line(MasterElementType.Gacha, 1, 2m)]);
        });
        view.Run(1f);
        var popup = UIManager.Instance.GetOpenedUI<UIGachaInfo>()!;
        var rows = new List<GachaInfoView>();
        popup.Object.GetAllBelow(rows);
        Assert.Equal(["Gems x5 33.333%", "Card Draw 66.667%"], rows.Select(row => $"{Text(row.Object, "textName")} {Text(row.Object, "textChance")}"));
        view.Shoot("odds");

        view.Tap(PageView.All(popup.Object).First(part => part is { Name: "next", IsActive: true }));
        Assert.Equal(2, turned);
        Assert.DoesNotContain(PageView.All(popup.Object), part => part is { Name: "previous", IsActive: true });
        view.Tap(PageView.All(rows[1].Object).First(part => part.Name == "odds"));
        view.Run(1f);
        Assert.Equal(2, UIManager.Instance.AllUIInfos.Count);
        var list = UIManager.Instance.AllUIInfos[^1].UI.GetBelow<ScrollPanel>()!;
        list.MoveTo(list.Controller!.GetDataCount() - 1, false);
        view.Run(0.1f);
        view.Shoot("odds-inner");
        Assert.Empty(view.Errors);

        static string Text(SceneObject row, string part) => row.Find(part)!.Get<Text>()!.Content;
        static DecWeightValue<ElementInfo> Line(MasterElementType type, double count, decimal weight) =>
            new() { Value = new() { Type = type, GameMode = MasterGameModeType.Main, Tag = "card", FreeCount = count }, Weight = weight };
    }
}
