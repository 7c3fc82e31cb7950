using System.Text;

namespace Engine.Tests;

/// <summary>Everything that moves can be written in templates and files.</summary>
public class AnimationTemplateTests : TemplateFixture
{
    private void AddClip(string path, string text) => App.Resources.Replace(path, AnimationResources.ClipKind, Encoding.UTF8.GetBytes(text));

    [Fact]
    public void Tweens_are_elements_of_their_player()
    {
        var made = Make("""
            <TweenPlayer size="100" duration="0.5" arrivalStops="none" wrapMode="pingPong">
              <tweens>
                <Scale from="0.86" to="1" easing="overshoot 0.3" end="0.5"/>
                <AnchoredPosition target="#icon" from="0" to="10 20" axes="y"/>
                <Call criticalValue="0.5" onCall="#icon.SetActive(false); #sparks.Play()"/>
              </tweens>
              <Image id="icon" size="10"/>
              <ParticleSystem id="sparks" playOnAwake="false"/>
            </TweenPlayer>
            """);
        var player = made.Get<TweenPlayer>()!;
        player.Sample(0.75f);
        Assert.Equal((1f, 0f, 15f, false), (made.Transform.LocalScale.X, made.Children[0].Rect!.AnchoredPosition.X, made.Children[0].Rect!.AnchoredPosition.Y, made.Children[0].IsActiveSelf));
        Assert.True(made.GetBelow<ParticleSystem>()!.IsPlaying);
        Assert.Equal((0.5f, ArrivalStops.None, WrapMode.PingPong), (player.Duration, player.ArrivalStops, player.WrapMode));
    }

    [Fact]
    public void Animators_and_timelines_use_clips_by_their_path()
    {
        AddClip("Motion/popup-in", "scale 0 0.5, 1 1");
        Add("Boxes/open", """
            <Timeline>
              <tracks>
                <AnimationTrack target="lid"><items><item start="1" animation="Motion/popup-in"/></items></AnimationTrack>
                <ActivationTrack target="glow"><items><item start="0.5" duration="2"/></items></ActivationTrack>
              </tracks>
            </Timeline>
            """);
        var made = Make("""
            <Animator TimelinePlayer.timeline="Boxes/open" clock="manual">
              <states><state name="Show" clip="Motion/popup-in" speed="2"/></states>
              <Group id="lid"/><Group id="glow"/>
            </Animator>
            """);
        Assert.Equal(0.5f, made.Get<Animator>()!.CurrentLength);
        var player = made.Get<TimelinePlayer>()!;
        Assert.Equal(2.5f, player.Duration);
        player.Time = 1.5f;
        player.Evaluate();
        Assert.Equal(0.75f, made.Children[0].Transform.LocalScale.X);
    }

    [Fact]
    public void Particles_and_colliders_are_written_in_their_units()
    {
        var made = Make("""
            <ParticleSystem rate="20 30" colors="#FF0000, #00FF00" blend="add" shape="disc" sizeOverLife="0 1, 1 0"
              colorOverLife="#FFFFFF, #FFFFFF 0%" BoxCollider.size="2 1" offset="0 0.5">
              <bursts><burst time="0.1" count="9 11"/></bursts>
            </ParticleSystem>
            """);
        var particles = made.Get<ParticleSystem>()!;
        Assert.Equal((25f, 2, 10f), (particles.Rate.Evaluate(0f, 0.5f), particles.Colors.Length, particles.Bursts[0].Count.Evaluate(0f, 0.5f)));
        App.Step(0.2);
        Assert.InRange(particles.Count, 12, 18);
        Assert.Equal(1, App.Overlaps.OverlapPoint(new(0.9f, 0.9f), uint.MaxValue, new Collider[4]));
    }

    [Fact]
    public void Faults_of_a_clip_are_told_with_its_path_and_line()
    {
        App.Log.ConsoleLevel = LogLevel.Error + 1;
        var faults = new List<string>();
        App.Templates.FaultFound = fault => faults.Add(fault.ToString());
        AddClip("Motion/wrong", "scale 0 1\nsprite 0 Ghost");
        Assert.NotNull(App.Resources.Load<AnimationClip>("Motion/wrong"));
        Assert.Equal(["Motion/wrong:2: There is no sprite \"Ghost\"."], faults);
    }
}
