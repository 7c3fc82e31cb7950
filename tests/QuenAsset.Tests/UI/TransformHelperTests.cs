/*
 * Checks components that place, hold or copy transforms, by changing the scene and reading
 * positions, angles and scales afterwards. Random placement is repeated by switching the object
 * off and on, while the fixer and the follower are given frames through Steps. Round takes away
 * float noise before values are compared exactly.
 */
using System.Numerics;
using Engine;

namespace QuenAsset.Tests.UI;

public class TransformHelperTests : Stage
{
    [Fact]
    public void Chance_touches_only_the_axes_it_was_given()
    {
        var placed = Make("<RandomTransform position='1 2 3' scale='2'><position x='5 6'/><rotation z='0 360'/></RandomTransform>").Transform;
        var angles = new HashSet<float>();
        for (var i = 0; i < 5; i++)
        {
            // Each switch to active draws again, so five rounds must give five different z angles.
            // Only x of the position has a range; y, z and the scale keep the written 2, 3 and 2.
            placed.Object.SetActive(false);
            placed.Object.SetActive(true);
            angles.Add(placed.LocalEuler.Z);
            Assert.InRange(placed.LocalPosition.X, 5f, 6f);
        }
        Assert.Equal((5, new Vector2(2f, 3f), new Vector3(2f)), (angles.Count, new(placed.LocalPosition.Y, placed.LocalPosition.Z), placed.LocalScale));
    }

    [Theory]
    [InlineData("local", 2f, 6f)]
    [InlineData("world", 2f / 3f, 2f)]
    public void A_fixed_object_does_not_go_with_its_parents(string space, float localScale, float worldScale)
    {
        // Replace looks for the three placeholder attributes as one run of text, so their order
        // and spacing must match exactly or the axes are never named.
        var parent = Make($"<Object><TransformFixer position='0 1 0' scale='2' position_='y' rotation_='z' scale_='x' scaleSpace='{space}'/></Object>".Replace("position_='y' rotation_='z' scale_='x'", "TransformFixer.position='y' TransformFixer.rotation='z' TransformFixer.scale='x'"));
        var child = parent.Children[0].Transform;
        (parent.Transform.LocalPosition, parent.Transform.LocalEuler, parent.Transform.LocalScale) = (new(4f, 5f, 0f), new(0f, 0f, 90f), new(3f));
        Steps(3);
        Assert.Equal((1f, 0f), (Round(child.Position.Y), Round(Angles.FromRotation(child.Rotation).Z) % 360f));
        // The parent's scale is 3. Held in local space, x stays 2 and is 6 in the world; held in
        // world space it is 2, so locally 2/3. The y scale is not held and gives 2 * 3 = 6 both
        // times.
        Assert.Equal((Round(localScale), Round(worldScale), 6f), (Round(child.LocalScale.X), Round(child.WorldScale.X), Round(child.WorldScale.Y)));
    }

    [Fact]
    public void A_follower_after_all_updates_is_not_a_frame_late()
    {
        // The follower is written before its leader, so reading the leader's position during the
        // ordinary updates could give that of the frame before.
        var root = Make("<Object><TransformFollower target='#leader' TransformFollower.position='x, y, z' updateTiming='afterUpdates'/><MoveTransform id='leader'><xCurve to='10' easing='linear loop'/></MoveTransform></Object>");
        Steps(7);
        Assert.Equal(root.Find("leader")!.Transform.Position, root.Children[0].Transform.Position);
        // Without this, two objects that both stayed at the origin would pass.
        Assert.NotEqual(Vector3.Zero, root.Children[0].Transform.Position);
    }

    private static float Round(float value) => MathF.Round(value, 3);
}
