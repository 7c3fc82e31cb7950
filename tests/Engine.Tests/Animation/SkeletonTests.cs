/*
 * Reads a small figure from text and checks where its parts are drawn while animations play on two
 * tracks. The same steps run for SkeletonRenderer and SkeletonGraphic, which are handled as a
 * Drawable for the mesh and as an ISkeletonPlayer for the state. Positions are taken from the
 * rebuilt mesh, so reading, mixing and drawing are tested together.
 */
using System.Numerics;

namespace Engine.Tests;

public class SkeletonTests
{
    private const string Spirit = """
        # A lantern with eyes.
        part body Spirit/body 0 0 0.5 0
        part eyes Spirit/eyes 0 50

        animation idle
        loop
        length 2
        scale.y 0 1, 1 0.5, 2 1
        on eyes
        y 0 0, 1 10, 2 0
        x 0 7

        animation blink
        on eyes
        y 0 0, 0.2 -20
        sprite 0 Spirit/eyes, 0.1 Spirit/shut
        """;

    /// <summary>
    /// Each sprite has a texture of its own, so the texture of a mesh run tells which sprite is
    /// shown.
    /// </summary>
    private static readonly Dictionary<string, Sprite> Sprites = new[] { "body", "eyes", "shut" }.ToDictionary(
        name => "Spirit/" + name, name => new Sprite(name, new Texture(16, 8, new byte[16 * 8 * 4]), new(0f, 0f, 16f, 8f)));

    /// <summary>
    /// Throws at the first fault, so a mistake in the sample text fails the test at once.
    /// </summary>
    private static Skeleton Read(string text) =>
        Skeleton.Read(text, name => Sprites.GetValueOrDefault(name), static (line, fault) => throw new FormatException($"{line}: {fault}"));

    /// <summary>Middles of the drawn parts.</summary>
    private static (Vector2 Body, Vector2 Eyes, Texture? EyesLook) Look(Drawable figure)
    {
        // The mesh has to be rebuilt before it is read. Each part takes four vertices, and the
        // middle lies between two opposite corners.
        figure.Rebuild();
        var corners = figure.Mesh.Vertices;
        return ((corners[0].Position + corners[2].Position) / 2f, (corners[4].Position + corners[6].Position) / 2f, figure.Mesh.Runs[1].Texture);
    }

    [Theory]
    [InlineData(typeof(SkeletonRenderer))]
    [InlineData(typeof(SkeletonGraphic))]
    public void Figure_idles_and_acts_on_a_higher_track(Type form)
    {
        using var app = TestApplication.Create();
        var figure = (Drawable)app.Scene.Create("spirit", isRect: true).Add(form);
        var player = (ISkeletonPlayer)figure;
        (figure as SkeletonRenderer)?.Skeleton = Read(Spirit);
        (figure as SkeletonGraphic)?.Skeleton = Read(Spirit);
        // The body hangs on its bottom middle, so with a height of 8 its middle is at 4.
        Assert.Equal((new Vector2(0f, 4f), new Vector2(0f, 50f)), (Look(figure).Body, Look(figure).Eyes));
        (figure as SkeletonRenderer)?.Animation = "idle";
        (figure as SkeletonGraphic)?.Animation = "idle";
        app.Step(1);
        // At time 1 the whole figure is half as high: the body's 4 becomes 2, and the eyes' 50 +
        // 10 becomes 30.
        Assert.Equal((new Vector2(0f, 2f), new Vector2(7f, 30f)), (Look(figure).Body, Look(figure).Eyes));
        Assert.True(player.State.SetAnimation(1, "blink", isLooping: false));
        Assert.False(player.State.SetAnimation(1, "dance", isLooping: false));
        app.Step(0.5);
        app.Step(0.5);
        // Idle is back at full height here. Blink has ended but holds its last keys, so y is 50 -
        // 20, while x stays 7 from the lower track.
        Assert.Equal((new Vector2(7f, 30f), Sprites["Spirit/shut"].Texture), (Look(figure).Eyes, Look(figure).EyesLook));
        player.Init();
        // Init drops blink and starts idle again, whose x is 7 from the beginning.
        Assert.Equal(new Vector2(7f, 50f), Look(figure).Eyes);
        player.State.Clear();
        app.Steps(2);
        Assert.False(player.State.IsMoving);
        Assert.Equal(new Vector2(0f, 50f), Look(figure).Eyes);
    }

    [Fact]
    public void Animations_are_found_by_name_and_faults_by_line()
    {
        var skeleton = Read(Spirit);
        Assert.Equal(["idle", "blink"], skeleton.Animations.Select(animation => animation.Name));
        Assert.Equal((null, null, "blink"), (skeleton.FindAnimation(""), skeleton.FindAnimation("dance"), skeleton.FindAnimation("blink")?.Name));
        var faults = new List<int>();
        Skeleton.Read("part body\nnose 1 2\npart a Spirit/eyes 1 2\npart b Ghost 1 2\nanimation x\non ears\nwobble 1\nx 0 1\nanimation y", name => Sprites.GetValueOrDefault(name), (line, _) => faults.Add(line));
        Assert.Equal([1, 2, 4, 7, 8], faults);
    }
}
