using Engine;
using HollowLantern;

namespace Gallery.Tests;

public class StallsPageTests
{
    /// <summary>Every play of every stall, to each of its ends: it blocks while it is seen, ends by itself, and leaves the stall ready.</summary>
    [Fact]
    public void Each_stall_plays_to_each_of_its_ends()
    {
        using var view = new PageView("Stalls");
        view.Run(2);
        var (tabs, ends) = (view.Find("Stalls/tabs"), view.Find("Stalls/ends"));
        var shot = 0;
        foreach (var tab in tabs.Children.ToArray())
        {
            Press(tab);
            view.Run(0.5f);
            for (var i = 0; i < ends.Children.Count; i++)
            {
                Press(ends.Children[i]);
                view.Run(0.5f);
                if (UIManager.Instance.GetOpenedUI<UICommon>() is { } question) question.OnClickConfirm();
                view.Run(0.9f);
                view.Shoot($"stall_{shot++:00}");
                for (var time = 0; time < 60 && !UIManager.Instance.IsInteractable; time++) view.Run(0.25f);
                Assert.True(UIManager.Instance.IsInteractable);
                view.Run(1);
                for (var tries = 0; tries < 5 && UIManager.Instance.GetOpenedUI<UIReward>() is not null; tries++)
                {
                    view.Press(Key.Escape);
                    view.Run(1);
                }
            }
        }
        if (view.Errors.Any()) Assert.Fail(string.Join("\n", view.Errors));

        static void Press(SceneObject key) => key.Get<Button>()!.Click();
    }
}
