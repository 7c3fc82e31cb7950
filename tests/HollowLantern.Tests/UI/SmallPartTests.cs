using System.Numerics;

namespace HollowLantern.Tests;

public class SmallPartTests : GameStage
{
    private const string Burst = """
        <ParticleEmitter>
          <settings><item particle="#a" count="2.5"/><item count="9"/><item particle="#b" count="3.5"/></settings>
          <sleep duration="2"/>
          <ParticleSystem id="a" playOnAwake="true" life="100"/>
          <ParticleSystem id="b" life="100"/>
        </ParticleEmitter>
        """;

    private ParticleEmitter MakeEmitter()
    {
        AddXml("Fx/burst", Burst);
        return App.Scene.Instantiate(App.Resources.Load<Template>("Fx/burst")!).Get<ParticleEmitter>()!;
    }

    [Fact]
    public void Burst_rounds_halves_to_even_numbers_and_nothing_flies_before()
    {
        var emitter = MakeEmitter();
        var (a, b) = (emitter.Object.Find("a")!.Get<ParticleSystem>()!, emitter.Object.Find("b")!.Get<ParticleSystem>()!);
        Steps(2);
        Assert.False(a.IsPlaying);
        emitter.Test();
        Assert.Equal((2, 4), (a.Count, b.Count));
        emitter.Emit(Vector3.One, 2f);
        Assert.Equal((7, 11), (a.Count, b.Count));
    }

    [Fact]
    public void Emitter_sleeps_some_time_after_its_last_burst()
    {
        var emitter = MakeEmitter();
        emitter.Test();
        Steps(3, 0.5);
        emitter.Test();
        Steps(3, 0.5);
        Assert.True(emitter.Object.IsActive);
        Steps(1, 0.5);
        Assert.False(emitter.Object.IsActive);
        emitter.Test();
        Assert.True(emitter.Object.IsActive);
        Assert.Empty(Errors);
    }

    [Fact]
    public void Little_helpers_do_their_one_thing()
    {
        AddXml("UI/parts", """
            <Group with="SortingCanvas Deactivator Enabler ColorSet" SortingCanvas.layer="Popup" Enabler.target="#picture" ColorSet.graphic="#picture" ColorSet.color="#FF0000">
              <Image id="picture" enabled="false"/>
              <Group id="window" with="RectClip Enabler" RectClip.enabled="false"/>
            </Group>
            """);
        var made = App.Scene.Instantiate(App.Resources.Load<Template>("UI/parts")!);
        var picture = made.Find("picture")!.Get<Image>()!;
        Assert.Equal(("Popup", true, Color.Parse("#FF0000"), true), (made.Get<Canvas>()!.SortingLayer, picture.Enabled, picture.Color, made.IsActive));
        Assert.True(made.Find("window")!.Get<RectClip>()!.Enabled);
        Steps(1);
        Assert.False(made.IsActive);
        Assert.Empty(Errors);
    }

    [Fact]
    public void Layout_shares_and_pivots_can_be_moved()
    {
        AddXml("UI/moved", """
            <Group with="LayoutElement" LayoutElement.flexibleWidth="3">
              <with><TweenPlayer duration="1"><tweens><FlexibleWidth from="3" to="5"/><Pivot from="0 0" to="1 0.5"/></tweens></TweenPlayer></with>
            </Group>
            """);
        var made = App.Scene.Instantiate(App.Resources.Load<Template>("UI/moved")!);
        Assert.Empty(Errors);
        made.Get<TweenPlayer>()!.Play();
        Steps(3, 1);
        Assert.Equal((5f, new Vector2(1f, 0.5f)), (made.Get<LayoutElement>()!.FlexibleWidth, made.Rect!.Pivot));
        Assert.Equal((1f, Vector2.Zero), (new FlexibleHeightTween().Current, new PivotTween { Current = Vector2.One }.Current));
    }
}
