using System.Numerics;

namespace HollowLantern.Features.Tests;

/// <summary>A notebook whose camera takes a piece of the screen.</summary>
public class NotchTests(GameRun run) : IClassFixture<GameRun>
{
    [Fact]
    public void Bricks_stay_in_their_frame_and_counters_are_seen()
    {
        var field = UIManager.Instance.GetOpenedUI<UIGame>()!.GetBelow<TouchArea>()!.Transform;
        Vector3 Place() => field.Position;
        run.App.Screen.Resize(1512, 982);
        run.Run(0.2);
        var before = Place();
        run.Shoot("notebook");
        run.App.Screen.SetFreePart(new(0f, 0f, 1f, 1f - 38f / 982f));
        run.Run(0.2);
        run.Shoot("notebook-notch");
        Assert.Equal(before.Y, Place().Y, 2);
        var top = UIManager.Instance.GetOpenedUI<UILobbyTop>()!.GetBelow<ValueLabel>()!;
        Assert.True(run.PlaceOf(top.Object).Y < run.App.Screen.SafeArea.YMax);
        Assert.Empty(run.Errors);
    }
}
