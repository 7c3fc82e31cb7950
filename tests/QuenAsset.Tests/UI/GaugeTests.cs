/*
 * Checks how gauges turn a value and a range into a ratio, and how each kind shows it: as a width,
 * a fill, a position or a sprite size. Most tests make gauges from XML, set them directly or
 * through E.SetGauge, and read the result from the rectangle, image or sprite. CountingGauge only
 * counts its drawings, which shows when a change is passed over. Steps are taken where layout or a
 * glide needs time.
 */
using System.Numerics;
using Engine;

namespace QuenAsset.Tests.UI;

public class GaugeTests : Stage
{
    [Fact]
    public void Draws_when_something_changed_or_when_it_must()
    {
        var gauge = Scene.Create("Gauge").Add<CountingGauge>();
        // Being added draws once. Setting the value and range below leaves the count at 1.
        Assert.Equal(1, gauge.Drawn);
        gauge.Value = 0f;
        gauge.Range = new(0f, 1f);
        Assert.Equal(1, gauge.Drawn);
        // The first call changes the gauge and draws, and its repetition does not, which makes 2.
        E.SetGauge(gauge, 5f, new MinMaxFloat(0f, 10f));
        E.SetGauge(gauge, 5f, new MinMaxFloat(0f, 10f));
        Assert.Equal(2, gauge.Drawn);
        // This overload and SetValue draw even though nothing differs, so the count rises by two.
        E.SetGauge(gauge, 5f, 0f, 10f);
        gauge.SetValue(5f);
        Assert.Equal(4, gauge.Drawn);
        // The bounds come in falling order, and 15 still lies halfway between them.
        gauge.Set(15f, 20f, 10f);
        Assert.Equal(0.5f, gauge.Ratio);
        gauge.Range = new(10f, 20f);
        gauge.Ratio = 0.2f;
        Assert.Equal(12f, gauge.Value);
        // A range without length would divide by zero; the ratio is 1 instead.
        gauge.Range = new(3f, 3f);
        Assert.Equal(1f, gauge.Ratio);
    }

    /// <summary>
    /// With a range of 0 to 200, 50 gives the ratio 0.25 and a width of 25. For 300 the ratio is
    /// 1.5: the fill takes it unchanged, while the bar stops at 100.
    /// </summary>
    [Theory]
    [InlineData(50f, 0.25f, 25f)]
    [InlineData(300f, 1.5f, 100f)]
    [InlineData(-20f, -0.1f, 0f)]
    public void A_bar_stays_within_its_length_and_a_fill_takes_the_ratio_as_it_is(float value, float fill, float width)
    {
        var bar = Make("<RectGauge at='left 0' size='7 30' range='0 200' width='0 100'/>");
        var image = Make("<ImageGauge image='#this' with='Image' range='0 200'/>");
        E.SetGauge([bar.Get<Gauge>(), image.Get<Gauge>()], value);
        Assert.Equal((new Vector2(width, 30f), fill), (bar.Rect!.Size, image.Get<Image>()!.FillAmount));
    }

    [Fact]
    public void A_bar_measured_by_another_follows_it_when_the_window_changes()
    {
        var root = Make("<Canvas><with><CanvasScaler match='height'/></with><Group id='track'/><RectTargetGauge id='bar' target='#track' targetFollowers='#picture' width='0 1' value='0.3' at='left 0' size='10 10'/><Group id='picture'/></Canvas>");
        App.Step(0.1);
        Vector2 BarAndPicture() => new(MathF.Round(root.Find("bar")!.Rect!.Size.X), root.Find("picture")!.Rect!.Size.X);
        // The bar is 0.3 of the track: 0.3 * 750 = 225, and 450 once the window is 1500 wide. The
        // picture follows with the full width of the track.
        Assert.Equal(new(225f, 750f), BarAndPicture());
        App.Screen.Resize(1500, 1626);
        Assert.Equal(new(450f, 1500f), BarAndPicture());
        // The window changes while the bar is off, so the bar has to measure again when it comes
        // back.
        root.Find("bar")!.SetActive(false);
        App.Screen.Resize(750, 1626);
        root.Find("bar")!.SetActive(true);
        Assert.Equal(new(225f, 750f), BarAndPicture());
    }

    [Fact]
    public void A_bar_measured_by_another_is_right_as_soon_as_that_has_its_place()
    {
        var row = Make("<HorizontalLayout size='400 100' controlsWidth='true' expandsWidth='true'><Group id='track'><RectTargetGauge id='bar' target='#track' width='0 1' value='0.5' at='left 0' size='10'/></Group></HorizontalLayout>");
        App.Step(0.1);
        // The only child fills the row's 400, and half of that must be there after a single step.
        Assert.Equal(200f, row.Find("track/bar")!.Rect!.Size.X);
    }

    [Fact]
    public void Knobs_and_sprites_move_along_the_axes_that_are_on()
    {
        var knob = Make("<RectSlider at='x 3 y 4' size='10' xPosition='-50 50'/>");
        var sprite = Make("<SpriteGauge spriteRenderer='#this' position='3 4' width='2 6' xPosition='10 20' with='SpriteRenderer'/>");
        E.SetGauge([knob.Get<Gauge>(), sprite.Get<Gauge>()], 0.5f);
        // Half of -50 to 50 is 0. No y range is given, so y stays at 4.
        Assert.Equal(new(0f, 4f), knob.Rect!.AnchoredPosition);
        Assert.Equal((new Vector3(15f, 4f, 0f), 4f), (sprite.Transform.Position, sprite.Get<SpriteRenderer>()!.Size.X));
    }

    [Fact]
    public void Runs_to_a_new_value_only_in_sight_and_then_rests()
    {
        var image = Make("<ImageGauge image='#this' with='Image' glide='0.2' value='0.1'/>").Get<Image>()!;
        var gauge = image.Get<Gauge>()!;
        // Set before the first step, the value is shown without a glide.
        gauge.Value = 0.2f;
        Assert.Equal(0.2f, image.FillAmount);
        Steps(1, 0.1);
        gauge.Value = 1f;
        Assert.Equal((1f, 0.2f), (gauge.Value, image.FillAmount));
        Steps(1, 0.1);
        // Half of the 0.2 seconds has passed. An even run would stand at 0.6; 0.9 is seven eighths
        // of the way from 0.2 to 1, as a cubic ease-out gives.
        Assert.Equal(0.9f, image.FillAmount, 0.001f);
        Steps(1, 0.11);
        Assert.Equal(1f, image.FillAmount);
        gauge.Value = 0f;
        // Switching off in the middle of a run brings the picture to its goal at once.
        gauge.Object.SetActive(false);
        Assert.Equal(0f, image.FillAmount);
    }

    public sealed class CountingGauge : Gauge
    {
        public int Drawn { get; private set; }
        protected override void Refresh() => Drawn++;
    }
}
