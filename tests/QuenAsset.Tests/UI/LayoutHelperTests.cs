/*
 * Checks helpers that size, cut, hide or outline rectangles. Each test makes a small tree from
 * XML, lets the interface run so that layout and culling take effect, then reads sizes, text,
 * alpha or vertices. Picture is a graphic that keeps its mesh, so the outline test can see each
 * quad in the order it is drawn.
 */
using System.Numerics;
using Engine;

namespace QuenAsset.Tests.UI;

public class LayoutHelperTests : InterfaceStage
{
    /// <summary>
    /// The source is 300 by 100 and the follower 50 by 50. Limits act after following: 300 is held
    /// to 250, and 100 is raised to 120. A limit also counts without following, so a width of 50
    /// becomes 80.
    /// </summary>
    [Theory]
    [InlineData("followWidth='true'", 300, 50)]
    [InlineData("followWidth='true' followHeight='true' maxWidth='250' minHeight='120'", 250, 120)]
    [InlineData("minWidth='80'", 80, 50)]
    public void A_rectangle_follows_the_size_of_another(string fields, float width, float height)
    {
        var made = Make($"<Group><Group id='other' size='300 100'/><Group id='one' size='50'><with><RectTransformSizeFollower target='#other' {fields}/></with></Group></Group>");
        Run(0.1);
        Assert.Equal(new Vector2(width, height), made.Find("one")!.Rect!.Size);
    }

    [Fact]
    public void A_rectangle_gives_its_size_to_another()
    {
        var made = Make("""
            <Group><Group id="frame" at="left right" size="10"/><Group id="least" size="120"/><Group id="most" size="400"/>
              <Group id="one" size="50 500"><with><SizeMatcher target="#frame" min="#least" max="#most" matchX="true" matchY="true" delta="10 20"/></with></Group></Group>
            """);
        // The limits come first and delta after them: 50 is raised to 120 and gives 130, 500 is
        // held to 400 and gives 420. This is in place before any time has run.
        Assert.Equal(new Vector2(130, 420), made.Find("frame")!.Rect!.Size);
        made.Find("one")!.Rect!.SizeDelta = new(200, 200);
        Run(0.1);
        Assert.Equal(new Vector2(210, 220), made.Find("frame")!.Rect!.Size);
    }

    [Fact]
    public void A_text_is_cut_to_its_box()
    {
        var text = Make("""<SizeLimitText size="200 40" prefix="(" postfix="...)"/>""").Get<SizeLimitText>()!;
        text.Text = "Short";
        // A text that fits is shown without prefix and postfix.
        Assert.Equal("Short", text.TextComponent.Content);
        text.Text = "The keeper of the hollow lantern";
        var shown = text.TextComponent.Content;
        Assert.Matches(@"^\(The .+\.\.\.\)$", shown);
        // The lower bound catches a cut that takes away more than the box of 200 demands.
        Assert.InRange(text.TextComponent.PreferredWidth, 150, 200);
        // The full text is kept apart from what is shown, so a wider box brings it all back.
        text.rectTransform.SizeDelta = new(2000, 40);
        Run(0.1);
        Assert.Equal(text.Text, text.TextComponent.Content);
        text.rectTransform.SizeDelta = new(2, 40);
        Run(0.1);
        // No letter fits into a width of 2, and the prefix and postfix remain all the same.
        Assert.Equal("(...)", text.TextComponent.Content);
    }

    [Fact]
    public void What_has_left_the_window_is_hidden_until_it_comes_back()
    {
        var made = Make("""
            <Image size="300" with="ScrollView" ScrollView.content="#column">
              <Group id="column" at="left right top" size="2000">
                <Group id="near" at="top 0" size="100" with="ScrollRectCulling"/>
                <Group id="far" at="top 1000" size="100" with="ScrollRectCulling"/>
                <Group id="group" at="top 1000" size="100" with="CanvasGroup ScrollRectCulling"/>
              </Group>
            </Image>
            """);
        var column = made.Find("column")!;
        // An object with a CanvasGroup is hidden by its alpha, the others by being switched off,
        // so both are read.
        string Seen() => $"{column.Find("near")!.IsActiveSelf} {column.Find("far")!.IsActiveSelf} {column.Find("group")!.Get<CanvasGroup>()!.Alpha}";
        Run(0.1);
        Assert.Equal("True False 0", Seen());
        // The position is 1 at the top, and the column can move 2000 - 300 = 1700. This scrolls it
        // by 900: the window shows 900 to 1200, which holds the rows at 1000 and not the one at 0.
        made.Get<ScrollView>()!.VerticalPosition = 1 - 900 / 1700f;
        Run(0.1);
        Assert.Equal("False True 1", Seen());
    }

    [Fact]
    public void What_moves_out_of_a_window_is_hidden()
    {
        var made = Make("<Group><Group id='window' size='300'/><Group id='cloud' size='100'><with><ViewportCulling viewport='#window'/></with></Group></Group>");
        var cloud = made.Find("cloud")!;
        // Half the window is 150 and half the cloud 50, so they part at a distance of 200: 190
        // still overlaps and 210 does not. The last place shows that the cloud comes back.
        foreach (var (x, alpha) in new[] { (10, 1f), (190, 1f), (210, 0f), (0, 1f) })
        {
            cloud.Rect!.AnchoredPosition = new(x, 0);
            Run(0.1);
            Assert.Equal(alpha, cloud.Get<CanvasGroup>()!.Alpha);
        }
    }

    [Fact]
    public void An_outline_lies_in_rings_behind_the_picture()
    {
        var made = Make("""
            <Picture size="10"><with><OutlinePro draw="4" effectDistance="3 3" effectColor="#FF0000">
              <extra><ring draw="2" color="#0000FF" distance="8 8" offset="0 -1"/></extra>
            </OutlinePro></with></Picture>
            """);
        Run(0.1);
        var quads = made.Get<Picture>()!.Quads;
        // What is drawn first lies at the back: the extra ring, then the outline itself, then the
        // picture. Two copies at distance 8 with the offset -1 give 8,-1 and -8,-1; four at
        // distance 3 stand a quarter turn apart.
        Assert.Equal(["0000FF 8,-1", "0000FF -8,-1", "FF0000 3,0", "FF0000 0,3", "FF0000 -3,0", "FF0000 0,-3", "FFFFFF 0,0"], quads);
    }

    /// <summary>A square that knows what was drawn for it: the colour and the middle of each quad.</summary>
    public sealed class Picture : Graphic
    {
        /// <summary>
        /// Kept beyond Build, so that Quads also sees the vertices the outline adds later.
        /// </summary>
        private MeshBuilder? _mesh;

        /// <summary>
        /// Four vertices in a row make one quad, and their average is its middle.
        /// </summary>
        public string[] Quads => [.. _mesh!.Vertices.ToArray().Chunk(4).Select(quad =>
            $"{quad[0].Color.ToHexString(false)} {(int)MathF.Round(quad.Average(v => v.Position.X))},{(int)MathF.Round(quad.Average(v => v.Position.Y))}")];

        protected override void Build(MeshBuilder mesh)
        {
            _mesh = mesh;
            mesh.AddRect(null, Rect!.Area, default, Color);
        }
    }
}
