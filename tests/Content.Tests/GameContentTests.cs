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
}
