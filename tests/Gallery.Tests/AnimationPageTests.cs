using Engine;
using Gallery.Pages;

namespace Gallery.Tests;

public class AnimationPageTests
{
    [Fact]
    public void Motions_play_by_themselves_and_on_a_tap()
    {
        using var view = new PageView("Motion");
        var card = view.Find("Popup").Get<MotionCard>()!;
        var popup = view.Find("Popup/Stage/Place/Popup");
        view.Run(0.1f);
        Assert.Equal(1, card.Rounds);
        Assert.InRange(popup.Transform.LocalScale.X, 0.87f, 1.1f);
        view.Run(0.6f);
        Assert.Equal(1f, popup.Transform.LocalScale.X);
        Assert.All(popup.Children.Where(part => part.Name == "Place"), place => Assert.Equal(1f, place.Children[0].Get<CanvasGroup>()!.Alpha));
        view.Run(1.5f);
        view.Tap("Popup/Stage");
        Assert.Equal(2, card.Rounds);
        view.Run(0.75f);
        view.Shoot("motion");
        Assert.Empty(view.Errors);
    }

    [Fact]
    public void Chest_opens_by_its_timeline_and_hurries_on_a_tap()
    {
        using var view = new PageView("Timeline");
        var player = view.Find("Stage").Get<TimelinePlayer>()!;
        float Alpha(string actor) => view.Find($"Stage/Place/{actor}").Get<CanvasGroup>()!.Alpha;
        view.Run(1f);
        Assert.Equal((1f, 0f, false), (Alpha("Chest"), Alpha("Prize"), view.Find("Stage/Sparks").IsActive));
        view.Tap("Tracks/x30");
        view.Run(0.2f);
        Assert.Equal((0f, 1f, true, 4f), (Alpha("Chest"), Alpha("Prize"), view.Find("Stage/Sparks").IsActive, player.Time));
        view.Run(1f);
        view.Shoot("timeline");
        view.Tap("Tracks/Play");
        Assert.InRange(player.Time, 0f, 0.2f);
        Assert.Empty(view.Errors);
    }

    [Fact]
    public void Battle_breaks_bricks_and_looks_the_same_in_every_run()
    {
        byte[] Play(string? shot)
        {
            using var view = new PageView("Battle");
            view.Run(4f);
            var battle = view.Find("Stage/Field").Get<LittleBattle>()!;
            Assert.InRange(battle.Broken, 1, 42);
            Assert.InRange(battle.ParticleCount, 1, 500);
            if (shot is not null) view.Shoot(shot);
            Assert.Empty(view.Errors);
            return view.App.Renderer.ReadPicture().Pixels;
        }
        Assert.True(Play("particles").AsSpan().SequenceEqual(Play(null)));
    }
}
