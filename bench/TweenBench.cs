using Engine;

namespace Bench;

/// <summary>Screens full of motion, and the same at rest.</summary>
public static class TweenBench
{
    public static void Run()
    {
        using var app = Measure.Application();
        var players = new TweenPlayer[1000];
        for (var i = 0; i < players.Length; i++)
        {
            var player = app.Scene.Create("panel", isRect: true).Add<TweenPlayer>();
            player.Tweens = [new ScaleTween { To = new(2f), Easing = new(InterpolationKind.Overshoot) }, new AnchoredPositionTween { To = new(100f, 50f) }];
            (player.WrapMode, player.ArrivalStops) = (WrapMode.PingPong, ArrivalStops.None);
            players[i] = player;
        }
        Measure.Frames("1,000 tween players with two tweens each", () => app.Step(1 / 60.0));
        foreach (var player in players) player.Enabled = false;
        Measure.Frames("the same at rest", () => app.Step(1 / 60.0));
    }
}
