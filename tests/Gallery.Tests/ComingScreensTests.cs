using HollowLantern;

namespace Gallery.Tests;

public class ComingScreensTests
{
    [Fact]
    public void Every_screen_of_the_game_can_be_opened_whether_it_is_painted_or_not()
    {
        using var view = new PageView("Screens");
        // The title and the battle are the game itself.
        var screens = view.App.Types.All.Where(type => type.Assembly == typeof(UIBase).Assembly && view.App.Types.MarksOf<UIResourcePathAttribute>(type).Length > 0)
            .Where(type => type != typeof(UITitle) && type != typeof(UIMainGame)).ToArray();
        Assert.True(screens.Length > 60);
        foreach (var screen in screens)
        {
            UIBase? opened = null;
            UIManager.Instance.OpenUI(screen, ui => opened = ui);
            view.Run(0.05);
            Assert.True(screen == opened?.GetType(), $"{screen.Name} has no template of its class.");
            UIManager.Instance.CloseAllUIImmediately();
        }
        Assert.DoesNotContain(view.Errors, line => !line.StartsWith("[Service]")); // The gallery has no online service, and says so.
    }
}
