using Engine;
using MasterData;
using static MasterData.MasterUpgradeType;
using static MasterData.MasterUpgradeValueType;

namespace HollowLantern.Features.Tests.Details;

public class UIDetailTests(GameRun run) : IClassFixture<GameRun>
{
    private List<string> Lines => [.. run.App.Scene.Roots.SelectMany(All).Where(at => at.IsActive).Select(at => at.Get<DetailView>()).OfType<DetailView>().Select(Words)];

    [Theory] // The kind in which a total is told, whatever the stat starts with.
    [InlineData(DefaultWeaponBounce, MasterUpgradeValueType.Add, 3, "+3")]
    [InlineData(DefaultWeaponBounce, MasterUpgradeValueType.Add, 0, "0")]
    [InlineData(CriDmg, Percent, 0, "+0%")]
    [InlineData(CriDmg, Percent, 100, "+100%")]
    [InlineData(CriChance, MasterUpgradeValueType.Add, 0.5, "+0.5")]
    [InlineData(BlockHpDown, Divide, 2, "÷2")]
    [InlineData(MasterUpgradeType.Gold, Multiply, 3, "+200%")]
    public void A_total_reads_as_the_stat_counts(MasterUpgradeType type, MasterUpgradeValueType kind, double bonus, string total)
    {
        var status = new UpgradeStatus(MasterGameModeType.Main, 0, 0, isInfoIncluded: true);
        if (bonus > 0) status.AddUpgradeValue(type, kind, bonus);
        Show(ui => ui.SetUpgrades(status, type, null, null));
        Assert.EndsWith("|" + total, Lines[^1]);
    }

    [Fact]
    public void The_lines_of_a_weapon_stand_below_their_headings()
    {
        Show(ui => ui.SetWeapon(MasterGameModeType.Main, 5002, 30));
        var lines = Lines;
        Assert.Contains(lines, line => line.Contains("[+29]"));
        Assert.StartsWith("Total bonus|+", lines[^1]);
        run.Shoot("detail_weapon");
    }

    [Fact]
    public void Sources_that_go_by_their_index_alone_never_stop_the_sorting()
    {
        var random = new Random(1);
        MasterElementType[] kinds = [MasterElementType.Rank, MasterElementType.Card, MasterElementType.Research, MasterElementType.Membership, MasterElementType.BuffEvent];
        UpgradeStatus.BonusInfo[] extra = [.. Enumerable.Range(0, 200).Select(i => new UpgradeStatus.BonusInfo(kinds[random.Next(kinds.Length)], random.Next(9), 0, $"{i}", Percent, 1))];
        Show(ui => ui.SetUpgrades(MasterGameModeType.Main, DoubleShotChance, _ => extra, null));
        Assert.Equal(202, Lines.Count);
    }

    private void Show(Action<UIDetail> fill)
    {
        var screen = run.Open<UIDetail>();
        fill(screen);
        run.Run(0.2);
        Assert.Empty(run.Errors);
    }

    private static IEnumerable<SceneObject> All(SceneObject at) => at.Children.SelectMany(All).Prepend(at);

    internal static string Words(DetailView view) =>
        string.Join('|', All(view.Object).Where(at => at.IsActive).Select(at => at.Get<Text>()?.Content.Trim()).Where(text => !string.IsNullOrEmpty(text)));
}
