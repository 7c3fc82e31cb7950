using Content.Tables;
using HollowLantern;
using MasterData;

namespace Content.Tests;

[Collection(LoadedTables.Name)]
public class GameContentTests
{
    [Fact]
    public void New_players_draw_cards_and_not_what_replaces_complete_ones()
    {
        GameContent.Load(Repository.Folder);
        var pool = C.GetGachaElements(new UserData().MainGame, "card")!;
        Assert.NotEmpty(pool);
        Assert.All(pool, line => Assert.Equal(MasterElementType.Card, line.Value.Type));
    }

    [Fact]
    public void New_players_have_no_bonus_from_what_they_never_played()
    {
        GameContent.Load(Repository.Folder);
        var before = UserData.Data;
        UserData.Data = new();
        UserData.Data.Init();
        UserData.Data.Ready();
        var status = new UpgradeStatus(MasterGameModeType.Main, UpgradeStatus.ContentType.All, UpgradeStatus.TemporaryType.None, isInfoIncluded: true);
        UserData.Data = before;
        Assert.DoesNotContain(status.UpgradesInfoMap!.Values.SelectMany(infos => infos), info => info.Category == MasterElementType.Challenge);
        Assert.Equal(QuenAsset.LargeNumber.One, status.Get(MasterUpgradeType.Gold));
    }
}
