/*
 * Checks that skeletal figures restart their animation when shown again, and that a timeline
 * drives a tween player by its clips. Both tests put their data into App.Resources before Make
 * builds the objects that name it. Run then passes the time, and the states or places it leads to
 * are compared.
 */
using System.Text;
using Engine;

namespace QuenAsset.Tests.UI;

public class SkeletalTests : InterfaceStage
{
    [Theory]
    [InlineData("SkeletonRenderer", "SkeletalComponent")]
    [InlineData("SkeletonGraphic", "UISkeletalComponent")]
    public void A_figure_plays_whenever_it_is_shown(string figure, string wrapper)
    {
        // The animation lasts 0.5 s, so it still moves after the first 0.3 s below and has ended
        // after 0.6 s.
        App.Resources.Replace("Figure", "skeleton", "animation wave\nlength 0.5\nx 0 0, 0.5 1"u8.ToArray());
        var made = Make($"<Group><with><{figure} skeleton='Figure'/><{wrapper}/><SkeletalAnimationPlayer trackIndex='1' animationName='wave'/></with></Group>");
        var (wrapped, state) = (made.Get<SkeletalComponentBase>()!, made.Get<ISkeletonPlayer>()!.State);
        Assert.Equal(("wave", null), (wrapped.FindAnimation("wave")?.Name, wrapped.FindAnimation("")));
        // The second round passes only if hiding and showing the object starts the finished
        // animation again.
        for (var i = 0; i < 2; i++)
        {
            Run(0.3);
            Assert.True(state.IsMoving);
            Run(0.3);
            Assert.False(state.IsMoving);
            made.SetActive(false);
            made.SetActive(true);
        }
        wrapped.ClearState();
        // After ClearState an update has nothing left to play, so the state stays at rest.
        wrapped.UpdateAnimation(0.1f);
        Assert.False(state.IsMoving);
    }

    [Fact]
    public void A_timeline_leads_the_tweens_through_its_first_clip()
    {
        var plan = "<Timeline><tracks><TweenPlayerTrack><items><item start='0.5' duration='1'/><item start='2'/></items></TweenPlayerTrack></tracks></Timeline>";
        App.Resources.Replace("Plan", Templates.DataKind, Encoding.UTF8.GetBytes(plan));
        var made = Make("""
            <Group><with>
              <TweenPlayer enabled="false"><tweens><AnchoredPosition to="100 0"/></tweens></TweenPlayer>
              <TimelinePlayer timeline="Plan"/>
            </with></Group>
            """);
        var places = new List<float>();
        // The sums are 0.4, 1.0, 1.8 and 2.5 s. The first clip runs from 0.5 to 1.5 s, which gives
        // 0, then half of 100, then 100. At 2.5 s the second clip has begun, yet the place stays
        // at 100 and doesn't start over.
        foreach (var seconds in new[] { 0.4, 0.6, 0.8, 0.7 })
        {
            Run(seconds);
            places.Add(MathF.Round(made.Rect!.AnchoredPosition.X));
        }
        Assert.Equal([0, 50, 100, 100], places);
    }
}
