using Engine;
using MasterData;
using static HollowLantern.Features.Tests.GameRun;

namespace HollowLantern.Features.Tests.DimensionGate;

public class BannerTests(GameRun run) : IClassFixture<GameRun>
{
    /// <summary>Each is begun at its banner, opens after half a day, and is told in its place.</summary>
    [Fact]
    public void Five_banners_lead_to_what_comes_later()
    {
        (string Toy, string Place, ContentsType Ready, ContentsType Expansion)[] sites =
        [
            ("gate", "DimensionGate", ContentsType.DimensionExpansionReady, ContentsType.DimensionExpansion),
            ("warframe", "Warframe", ContentsType.WarframeExpansionReady, ContentsType.WarframeExpansion),
            ("oracle", "Oracle", ContentsType.OracleExpansionReady, ContentsType.OracleExpansion),
            ("nexus", "Nexus", ContentsType.NexusExpansionReady, ContentsType.NexusExpansion),
            ("ragnarok", "Ragnarok", ContentsType.RagnarokExpansionReady, ContentsType.RagnarokExpansion),
        ];
        var data = (UserData.GameData)GameRun.Game.GameData;
        data.ActivateOracle();
        data.ActivateNexus();
        data.ActivateRagnarok();
        foreach (var contents in (ContentsType[])[ContentsType.DimensionGear, ContentsType.Oracle, ContentsType.Nexus, ContentsType.Ragnarok, .. sites.Select(site => site.Ready)]) UserData.Data.UnlockContents(contents);
        Shelf.Open(run);
        run.Run(1.2);
        foreach (var site in sites)
        {
            run.Tap(Part(Part(run.Find(Shelf.Menu), site.Toy), "site"));
            run.Run(0.6);
            UIManager.Instance.GetOpenedUI<UIContentExpansion>(out var popup);
            run.Tap(Part(popup!, "begin"));
            run.Run(0.6);
            UIManager.Instance.GetOpenedUI<UICommon>(out var question);
            run.Tap(Part(question!, "confirm"));
            run.Run(0.8);
            Assert.False(UserData.Data.IsUnlockedContents(site.Expansion));
        }
        run.Time.Advance(M.Data.DefaultValues.ContentExpansionTime);
        run.Run(1.5);
        foreach (var site in sites)
        {
            Assert.True(UserData.Data.IsUnlockedContents(site.Expansion));
            run.Tap(Part(Part(run.Find(Shelf.Menu), site.Toy), "open"));
            run.Run(0.6);
            var news = Part(Part(run.Find(Shelf.Menu), site.Place), "news");
            Assert.True(news.IsActive);
            Assert.False(IsNightTold(site.Toy));
            run.Tap(Part(news, "step"));
            run.Run(0.6);
            Assert.False(news.IsActive);
            Assert.Equal(site.Toy == "nexus", IsNightTold(site.Toy)); // The only one that works without being fed.
            run.Press(Key.Escape);
            run.Run(0.6);
        }
        Assert.Empty(run.Errors);
    }

    private bool IsNightTold(string toy) => toy == "nexus" && Part(Part(run.Find(Shelf.Menu), "QuantumCore"), "paper").IsActive;
}
