/*
 * Checks what an FxPlayer switches on, how long it plays and in which order it tells of it. Each
 * test builds a player from XML through the local Make, which hooks OnPlay and OnFinish to the
 * list _told; the tests add the end callback and the event tags to the same list. Stepping the
 * application by fixed times then makes the order in _told comparable.
 */
using System.Text;
using Engine;

namespace QuenAsset.Tests.UI;

public class FxPlayerTests : Stage
{
    private readonly List<string> _told = [];

    [Fact]
    public void Without_a_length_it_only_switches_its_parts_on()
    {
        var player = Make("""<FxPlayer toggles="#light" objects="#smoke"><Group id="light" with="ToggleComponent" objectsOn="#glow"><Group id="glow"/></Group><Group id="smoke"/></FxPlayer>""");
        var smoke = player.Object.Find("smoke")!;
        var glow = player.Object.Find("light/glow")!;
        Assert.Equal((false, false), (smoke.IsActive, glow.IsActive));
        player.Play(() => _told.Add("end"));
        Assert.Equal((true, true, false), (smoke.IsActive, glow.IsActive, player.IsPlaying));
        Assert.Equal(["play", "end"], _told);
        player.Clear();
        Assert.Equal((false, false), (smoke.IsActive, glow.IsActive));
        // IsActive also depends on the parents, so smoke can only be active below if Play switches
        // the player's own object on again.
        player.Object.SetActive(false);
        player.Play();
        Assert.True(smoke.IsActive);
    }

    [Theory]
    [InlineData(0.5f, 2f, 2f)]
    [InlineData(0.5f, 0.2f, 0.5f)]
    public void It_takes_as_long_as_its_longest_part_also_in_a_paused_game(float duration, float tween, float length)
    {
        // With game time standing still, the player and its tween can only advance on unscaled
        // time.
        App.Clock.TimeScale = 0f;
        var player = Make($"""<FxPlayer duration="{duration}" tweenPlayer="#fade"><Group id="fade" with="CanvasGroup"><with><TweenPlayer duration="{tween}"><tweens><Alpha from="0" to="1"/></tweens></TweenPlayer></with></Group></FxPlayer>""");
        var fade = player.Object.Find("fade")!.Get<CanvasGroup>()!;
        Assert.Equal(0f, fade.Alpha);
        player.Play(() => _told.Add("end"));
        // Stops shortly before the end: a length of 2 gives 18 steps of 0.1. The fade should then
        // be near (2 - 0.1) / 2 = 0.95, and the tolerance of 0.06 allows for one step of 0.05.
        Steps((int)(length * 10f) - 2, 0.1);
        Assert.True(player.IsPlaying);
        Assert.Equal(Math.Min(1f, (length - 0.1f) / tween), fade.Alpha, 0.06f);
        Steps(3, 0.1);
        Assert.Equal(["play", "finish", "end"], _told);
        Assert.Equal(1f, fade.Alpha);
    }

    [Fact]
    public void Events_come_in_their_order_and_an_early_finish_takes_none_away()
    {
        // The events are listed out of order. The one at 0.1 must come first, while b and c share
        // 0.3 and keep the order in which they are written.
        var player = Make("""<FxPlayer disableOnFinish="true"><eventData><events><event time="0.3" tag="b"/><event time="0.3" tag="c"/><event time="0.1" tag="a"/></events></eventData></FxPlayer>""");
        player.OnEvent += (_, tag) => _told.Add(tag);
        player.Play(() => _told.Add("end"));
        Steps(1, 0.15);
        // Switching the object off after 0.15 brings the finish forward, yet b, c and the end
        // callback still come at their time.
        player.Object.SetActive(false);
        Assert.Equal(["play", "a", "finish"], _told);
        Steps(3, 0.15);
        Assert.Equal(["play", "a", "finish", "b", "c", "end"], _told);
    }

    [Fact]
    public void What_is_gone_at_the_end_is_there_again_the_next_time()
    {
        var player = Make("""<FxPlayer disableOnFinish="true" tweenPlayer="#flash"><Group id="flash" with="CanvasGroup"><with><TweenPlayer duration="0.2"><tweens><Alpha from="0" to="1"/></tweens></TweenPlayer></with></Group></FxPlayer>""");
        var flash = player.Object.Find("flash")!;
        // The second round starts from what the first left behind, a flash that is switched off.
        for (var time = 0; time < 2; time++)
        {
            player.Play();
            Assert.True(flash.IsActive);
            Steps(5, 0.1);
            Assert.False(flash.IsActiveSelf);
        }
    }

    private FxPlayer Make(string xml)
    {
        App.Step(0.1);
        App.Resources.Replace("Fx", Templates.ObjectKind, Encoding.UTF8.GetBytes(xml));
        var player = Scene.Instantiate(App.Resources.Load<Template>("Fx")!).Get<FxPlayer>()!;
        // Hooked after Instantiate, so only what happens from here on reaches _told.
        player.OnPlay += () => _told.Add("play");
        player.OnFinish += () => _told.Add("finish");
        return player;
    }
}
