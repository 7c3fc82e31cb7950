using System.Numerics;

namespace Engine.Tests;

public class AnimatorTests
{
    private readonly Application _app = TestApplication.Create();

    private static AnimationClip Clip(string name, string text)
    {
        var clip = ClipReader.Read(text, static _ => null, static (line, fault) => throw new FormatException($"{line}: {fault}"));
        clip.Name = name;
        return clip;
    }

    private Animator Create(params AnimationClip[] clips)
    {
        var animator = _app.Scene.Create("body", isRect: true, isActive: false).Add<Animator>();
        animator.States = [.. clips.Select(clip => new AnimatorState { Clip = clip })];
        return animator;
    }

    private static AnimationClip Show => Clip("Show", "x 0 10, 1 20\nat 0 Knock soft\nat 0.5 Ring\nat 1 OnFinish");
    private static AnimationClip Idle => Clip("Idle", "loop\nlength 2\nx 0 0, 2 200\nat 0 Step");

    public sealed class Ears : Component
    {
        public List<string> Heard = [];
        public void Knock(string how) => Heard.Add("Knock " + how);
        public void OnFinish() => Heard.Add("OnFinish");
    }

    [Fact]
    public void Play_is_known_at_once_shown_in_this_frame_and_moves_from_the_next()
    {
        var animator = Create(Idle, Show);
        animator.Object.SetActive(true);
        animator.Rect!.AnchoredPosition = new(-1f, 0f);
        _app.FrameCallbacks.Register(UpdatePhase.Update, () => { if (_app.Clock.Frame == 2) animator.Play(Animator.HashOf("Show"), 0, 0.5f); });
        _app.Step(0.25);
        Assert.Equal(0f, animator.Rect.AnchoredPosition.X);
        _app.Step(0.25);
        Assert.Equal((1f, 15f, 0.5f), (animator.CurrentLength, animator.Rect.AnchoredPosition.X, animator.NormalizedTime));
        _app.Step(0.25);
        Assert.Equal(17.5f, animator.Rect.AnchoredPosition.X);
        _app.Step(5);
        animator.Rect.AnchoredPosition = new(3f, 0f);
        _app.Step(0.25);
        Assert.Equal(3f, animator.Rect.AnchoredPosition.X);
        animator.Play("Missing");
        Assert.Equal("Show", animator.CurrentState!.Name);
    }

    [Theory]
    [InlineData(true, 75f)]
    [InlineData(false, 0f)]
    public void State_lives_through_switching_off_when_it_is_kept(bool isKept, float expected)
    {
        var animator = Create(Show, Idle);
        animator.DefaultState = "Idle";
        animator.KeepsStateWhenDisabled = isKept;
        animator.Object.SetActive(true);
        _app.Step(0.5);
        _app.Step(0.5);
        animator.Enabled = false;
        _app.Step(0.5);
        Assert.Equal(50f, animator.Rect!.AnchoredPosition.X);
        animator.Enabled = true;
        _app.Step(0.25);
        Assert.Equal(expected, animator.Rect.AnchoredPosition.X);
    }

    [Fact]
    public void Events_reach_listeners_and_operations_of_their_name_once()
    {
        var animator = Create(Show, Idle);
        var ears = animator.Object.Add<Ears>();
        animator.Happened += happens => ears.Heard.Add("heard " + happens.Name);
        animator.Object.SetActive(true);
        _app.Step(0.5);
        Assert.Equal(["heard Knock", "Knock soft"], ears.Heard);
        ears.Heard.Clear();
        _app.Step(0.5);
        _app.Step(0.25);
        _app.Step(3);
        _app.Step(3);
        Assert.Equal(["heard Ring", "heard OnFinish", "OnFinish"], ears.Heard);
        ears.Heard.Clear();
        animator.Play("Idle");
        _app.Step(0.1);
        _app.Step(4.5);
        _app.Step(0.5);
        Assert.Equal(Enumerable.Repeat("heard Step", 2), ears.Heard);
    }

    [Fact]
    public void Clip_poses_the_object_and_what_lies_below()
    {
        var eyes = new[] { "open", "shut" }.Select(name => new Sprite(name, new Texture(1, 1, new byte[4]), new(0f, 0f, 1f, 1f))).ToArray();
        var clip = ClipReader.Read("""
            # Everything at once.
            scale 0 1, 1 3 accelerate
            scale.y 0 5
            turn 0 0, 1 -90
            alpha 0.5 0.25
            on Ribbon/Text
            color 0 #000, 1 #FFF
            width 0 10, 1 20
            active 0 1, 0.75 0
            sprite 0 open, 0.5 shut
            on Missing
            x 0 1
            """, name => Array.Find(eyes, sprite => sprite.Name == name), (line, fault) => throw new FormatException($"{line}: {fault}"));
        var body = _app.Scene.Create("body");
        var ribbon = _app.Scene.Create("Ribbon", body);
        var text = _app.Scene.Create("Text", ribbon, isRect: true);
        var color = text.Add<Image>();
        clip.Sample(body, 0.49f);
        Assert.Same(eyes[0], color.Sprite);
        clip.Sample(body, 0.5f);
        Assert.Same(eyes[1], color.Sprite);
        Assert.Equal((new Vector3(1.5f, 5f, 1f), 315f), (body.Transform.LocalScale, body.Transform.LocalEuler.Z));
        Assert.Equal((new Color(0.5f, 0.5f, 0.5f), 15f, true), (color.Color, text.Rect!.Size.X, text.IsActiveSelf));
        clip.Sample(body, 2f);
        Assert.False(text.IsActiveSelf);
        Assert.Equal(1f, clip.Length);
    }

    [Fact]
    public void Faults_of_a_clip_are_named_by_line_and_the_rest_is_read()
    {
        var faults = new List<int>();
        var clip = ClipReader.Read("scale 0 1, 0.5\nwobble 0 1\nx 0 1, 1 2 sideways\nlength -1\ny 1 0, 0 1\ncolor 0 red\nat Knock\nsprite 0 Ghost\nx 0 4\nat 0 PlaySfx clonk\nat 0 PlaySfx clink", static _ => null, (line, _) => faults.Add(line), static name => name == "clink");
        Assert.Equal([1, 2, 3, 4, 5, 6, 7, 8, 10], faults);
        Assert.Equal(4f, clip.Tracks[^1].Keys[0].Value);
    }

    [Fact]
    public void Animator_at_work_allocates_nothing_and_a_resting_one_is_not_called()
    {
        var animator = Create(Clip("Sway", "loop\nturn 0 -3, 1 3 sine, 2 -3\nscale 0 1, 1 1.1\non Eyes/Left\nalpha 0 0, 1 1"));
        _app.Scene.Create("Left", _app.Scene.Create("Eyes", animator.Object, isRect: true), isRect: true).Add<Box>();
        animator.Object.SetActive(true);
        _app.Steps(200);
        Assert.Equal(0, Garbage.Of(() => _app.Steps(200)));
    }
}
