using HollowLantern.Tests.Battle;

namespace HollowLantern.Tests;

public sealed class UpgradeRowTests : BattleStage
{
    private const string Row = """
        <CommonUpgradeView id="{0}" view="#view">
          <UpgradeView id="view" gaugeLevel="#gauge">
            <Image id="gauge" with="ImageGauge" image="#gauge"/>
            <Text id="textLevel" with="LocalizationText"/><Text id="textCost" with="LocalizationText"/>
            <ToggleComponent id="toggleUpgradable"/><ToggleComponent id="toggleLocked"/><ToggleComponent id="toggleMax"/>
          </UpgradeView>
        </CommonUpgradeView>
        """;

    protected override MasterTables Tables()
    {
        var tables = base.Tables();
        tables.Upgrade.Add(new() { Id = 19001, Name = "first_rune", MaxLevel = 2, CostType = MasterElementType.Rune, Cost = 10, CostUp = 5, ValueUpList = [5] });
        tables.Upgrade.Add(new() { Id = 19002, Name = "next_rune", MaxLevel = 2, Unlock = 19001, CostType = MasterElementType.Rune, Cost = 10, ValueUpList = [5] });
        return tables;
    }

    [Fact]
    public void A_row_buys_levels_up_to_the_last_and_then_opens_the_next_row()
    {
        GameManager.Instance.Game = Game;
        var (first, next) = (Make(19001), Make(19002));
        Assert.Equal("0/2 10 payable=False locked=False max=False", Told(first));
        Assert.Equal((true, false), (next.IsLocked, first.IsLocked));

        UserData.Data.ModifyRune(24);
        Assert.Equal("0/2 10 payable=True locked=False max=False", Told(first));
        first.OnClickUpgrade();
        Assert.Equal("1/2 15 payable=False locked=False max=False", Told(first));
        first.OnClickUpgrade(); // 14 runes are one too few.
        UserData.Data.ModifyRune(1);
        first.OnClickUpgrade();
        first.OnClickUpgrade();
        Assert.Equal((true, 2, 0), (first.IsMaxLevel, UserData.Data.CommonUpgrades[19001].Level, (int)UserData.Data.Rune));
        next.Object.SetActive(false);
        next.Object.SetActive(true);
        Assert.False(next.IsLocked);
        GameManager.Instance.Close();
    }

    [Fact]
    public void The_count_key_goes_round()
    {
        AddXml("UI/count", """<UpgradeCountButton textCount="#words"><Text id="words" with="LocalizationText"/></UpgradeCountButton>""");
        var key = App.Scene.Instantiate(App.Resources.Load<Template>("UI/count")!).Get<UpgradeCountButton>()!;
        var seen = new List<string>();
        foreach (var before in (int[])[1, 10, 37, 100, 0])
        {
            UserData.Data.UpgradeButtonCount = before;
            key.OnClickButton();
            seen.Add(key.GetBelow<Engine.Text>()!.Content);
        }
        Assert.Equal(["x10", "x100", "x100", "max", "x1"], seen);
    }

    private CommonUpgradeView Make(int id)
    {
        AddXml($"UI/row_{id}", Row.Replace("id=\"{0}\"", $"CommonUpgradeView.id=\"{id}\""));
        return App.Scene.Instantiate(App.Resources.Load<Template>($"UI/row_{id}")!).Get<CommonUpgradeView>()!;
    }

    private static string Told(CommonUpgradeView row)
    {
        var view = row.GetBelow<UpgradeView>()!;
        string Text(string part) => view.Object.Find(part)!.Get<Engine.Text>()!.Content;
        return $"{Text("textLevel")} {Text("textCost")} payable={view.ToggleUpgradable!.IsOn} locked={view.ToggleLocked!.IsOn} max={view.ToggleMax!.IsOn}";
    }
}
