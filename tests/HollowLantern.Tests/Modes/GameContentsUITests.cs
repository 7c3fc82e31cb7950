using HollowLantern.Tests.Battle;

namespace HollowLantern.Tests.Modes;

public sealed class GameContentsUITests : BattleStage
{
    private sealed class Page : GameContentsUI
    {
        public List<Game?> Games { get; } = [];

        protected override void Refresh(Game? game)
        {
            Games.Add(Game);
            base.Refresh(game);
        }
    }

    [Fact]
    public void A_page_follows_the_running_game_while_it_is_shown()
    {
        var page = App.Scene.Create("Page", isRect: true).Add<Page>();
        Steps(1);
        Assert.Null(page.GameData);
        GameManager.Instance.Game = Game;
        page.Object.SetActive(false);
        page.Object.SetActive(true);
        Assert.Same(Game.GameData, page.GameData);
        GameManager.Instance.Close();
        Assert.Equal((null, null, MasterGameModeType.None), (page.Game, page.GameData, page.GameMode));
        Assert.Equal([null, null, null, Game], page.Games); // It can let go of the old one.
    }
}
