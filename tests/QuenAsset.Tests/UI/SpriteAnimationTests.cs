/*
 * Checks how a sprite animation picks its frame from the time, its wrap mode, its own indices or
 * the shared clock, and what it leaves behind when it ends. MakeAnimation builds one that waits
 * for Play and puts a sprite named "before" on the renderer, so a test can see whether that sprite
 * comes back. Play and stop events go into the shared list _told, in the order they happen.
 */
using Engine;
using static QuenAsset.SpriteAnimationBase;

namespace QuenAsset.Tests.UI;

public class SpriteAnimationTests : Stage
{
    private readonly Texture _page = new(1, 1, new byte[4]);
    private readonly List<string> _told = [];

    [Theory]
    [InlineData(WrapModeType.Loop, true, "b")]
    [InlineData(WrapModeType.Clamp, true, "f")]
    [InlineData(WrapModeType.Clamp, false, "before")]
    public void Goes_round_or_holds_or_ends(WrapModeType wrapMode, bool loop, string shown)
    {
        var animation = MakeAnimation("abcdef");
        (animation.WrapMode, animation.Loop) = (wrapMode, loop);
        animation.Play();
        // After 0.6 s the expected frame fits a rate of 12 a second: 0.6 * 12 = 7.2, and 7 % 6 = 1
        // is "b". Clamp holds "f" while loop is set; without loop the animation ends and the old
        // sprite returns.
        Steps(30, 0.02);
        Assert.Equal((shown, loop), (animation.SpriteRenderer.Sprite!.Name, animation.IsPlaying));
    }

    [Fact]
    public void Frames_follow_each_other_in_an_order_of_their_own()
    {
        var animation = MakeAnimation("abc");
        (animation.UseCustomIndices, animation.Indices, animation.FramePerSecond) = (true, [0, 0, 1, 2, 7], 10f);
        var seen = "";
        // Index 7 has no sprite among the three, so it is written as a dash.
        animation.OnFrame += _ => seen += animation.GetSprite(animation.Frame)?.Name ?? "-";
        // Starting half a frame in puts the steps at 0.15, 0.25, 0.35 and 0.45 s, clear of the
        // frame borders. Play tells the first frame itself, so four steps give five letters.
        animation.Play(0.05f);
        Steps(4, 0.1);
        Assert.Equal("aabc-", seen);
        Assert.True(animation.IsLastFrame);
        animation.UseCustomIndices = false;
        // Backwards from time 0 begins at the last sprite.
        animation.Play(0f, SpriteAnimationBase.PlayDirection.Reverse);
        Assert.Equal("c", animation.SpriteRenderer.Sprite!.Name);
    }

    [Fact]
    public void Ends_leave_the_target_as_it_was_and_are_always_told()
    {
        var animation = MakeAnimation("ab");
        (animation.Loop, animation.DisableOnStop) = (false, true);
        // A stop without a play is told too, but leaves the renderer on in spite of DisableOnStop.
        animation.Stop();
        Assert.True(animation.SpriteRenderer.Enabled);
        animation.Play();
        Assert.Equal("a", animation.SpriteRenderer.Sprite!.Name);
        // Far past the end of two frames: the animation stops, gives back "before" and turns the
        // renderer off.
        animation.Simulate(100f);
        Assert.Equal(("before", false), (animation.SpriteRenderer.Sprite!.Name, animation.SpriteRenderer.Enabled));
        animation.Play();
        Assert.True(animation.SpriteRenderer.Enabled);
        Assert.Equal(["stop", "play", "stop", "play"], _told);
    }

    [Fact]
    public void By_the_clock_all_show_the_same_frame()
    {
        var first = MakeAnimation("abcdef");
        first.UseGlobalTime = true;
        first.Play();
        Steps(3, 0.1);
        // Starts 0.3 s after the first. Counted from its own start it would be behind; by the
        // clock both stand at 0.6 s.
        var second = MakeAnimation("abcdef");
        second.SetProperties(first);
        second.Play();
        Steps(3, 0.1);
        Assert.Equal((7 % 6, 7 % 6), (first.Frame, second.Frame));
    }

    private SpriteAnimation MakeAnimation(string sprites)
    {
        var animation = Make("<SpriteAnimation playOnEnable='false' spriteRenderer='#this' with='SpriteRenderer'/>").Get<SpriteAnimation>()!;
        animation.SpriteRenderer.Sprite = MakeSprite("before");
        animation.Sprites = [.. sprites.Select(static sprite => sprite.ToString()).Select(MakeSprite)];
        animation.OnPlay += () => _told.Add("play");
        animation.OnStop += () => _told.Add("stop");
        return animation;
    }

    private Sprite MakeSprite(string name) => new(name, _page, new Rect(0, 0, 1, 1));
}
