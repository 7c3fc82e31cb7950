using System.Numerics;

namespace Engine.Tests;

public class OverlapTests
{
    private readonly Application _app = TestApplication.Create();
    private readonly Collider[] _found = new Collider[256];

    private string Names(int count) => string.Join(' ', _found.Take(count).Select(c => c.Name).Order(StringComparer.Ordinal));

    private T Add<T>(string name, float x, float y, float turn = 0f) where T : Collider, new()
    {
        var made = _app.Scene.Create(name);
        made.Transform.LocalPosition = new(x, y, 3f);
        made.Transform.LocalEuler = new(0f, 0f, turn);
        return made.Add<T>();
    }

    /// <summary>A ball of radius 1, an upright brick 2 × 1 and one turned by 45 degrees.</summary>
    private void Fill()
    {
        Add<CircleCollider>("ball", 0, 0).Radius = 1f;
        Add<BoxCollider>("brick", 5, 0).Size = new(2f, 1f);
        Add<BoxCollider>("turned", 10, 0, 45f).Size = new(2f, 1f);
    }

    [Theory]
    [InlineData(0.7f, 0.7f, "ball")]
    [InlineData(0.72f, 0.72f, "")]
    [InlineData(6f, 0.5f, "brick")]
    [InlineData(6.01f, 0.5f, "")]
    [InlineData(10.7f, 0.7f, "turned")]
    [InlineData(10.7f, -0.7f, "")]
    [InlineData(float.NaN, 0f, "")]
    public void Point(float x, float y, string expected)
    {
        Fill();
        Assert.Equal(expected, Names(_app.Overlaps.OverlapPoint(new(x, y), uint.MaxValue, _found)));
    }

    [Theory]
    [InlineData(2f, 0f, 1f, "ball")]
    [InlineData(2.5f, 0f, 1.5f, "ball brick")]
    // At the corner of the brick, not in its bounds.
    [InlineData(6.3f, 0.8f, 0.42f, "")]
    [InlineData(6.3f, 0.8f, 0.43f, "brick")]
    [InlineData(5f, 0f, 1000f, "ball brick turned")]
    public void Circle(float x, float y, float radius, string expected)
    {
        Fill();
        Assert.Equal(expected, Names(_app.Overlaps.OverlapCircle(new(x, y), radius, uint.MaxValue, _found)));
    }

    [Theory]
    [InlineData(5f, 1f, 2f, 1f, 0f, "brick")]
    [InlineData(5f, 1.3f, 1f, 1f, 0f, "")]
    [InlineData(5f, 1.2f, 1f, 1f, 45f, "brick")]
    // Inside the bounds of the turned brick, beside the brick itself.
    [InlineData(10.9f, -0.9f, 0.6f, 0.6f, 0f, "")]
    [InlineData(5f, 0f, 10f, 0.1f, 0f, "ball brick turned")]
    [InlineData(0f, -5f, 20f, 0.02f, 90f, "ball")]
    public void Box(float x, float y, float width, float height, float turn, string expected)
    {
        Fill();
        Assert.Equal(expected, Names(_app.Overlaps.OverlapBox(new(x, y), new(width, height), turn, uint.MaxValue, _found)));
    }

    [Theory]
    [InlineData(-5f, 0f, 20f, 0f, "ball brick turned")]
    [InlineData(-5f, 0.9f, 20f, 0.9f, "ball turned")]
    [InlineData(3f, -3f, 3f, 3f, "")]
    [InlineData(5f, 0f, 5f, 0f, "brick")]
    public void Segment(float fromX, float fromY, float toX, float toY, string expected)
    {
        Fill();
        Assert.Equal(expected, Names(_app.Overlaps.OverlapSegment(new(fromX, fromY), new(toX, toY), uint.MaxValue, _found)));
    }

    [Fact]
    public void Colliders_follow_their_objects_layers_switches_and_sizes()
    {
        _app.Layers.Set("Default", "Entity", "EntityTarget");
        var entities = _app.Layers.MaskOf("EntityTarget");
        var parent = _app.Scene.Create("parent");
        var ball = _app.Scene.Create("ball", parent).Add<CircleCollider>();
        var second = ball.Object.Add<CircleCollider>();
        second.Offset = new(10f, 0f);
        int At(float x, float y = 0f) => _app.Overlaps.OverlapPoint(new(x, y), entities, _found);

        Assert.Equal(0, At(0f));
        ball.Object.Layer = _app.Layers.IndexOf("EntityTarget");
        Assert.Equal((1, 1), (At(0f), At(10f)));
        parent.Transform.LocalPosition = new(200f, 0f, 0f);
        Assert.Equal((0, 1, 1), (At(0f), At(200f), At(210f)));
        parent.Transform.LocalScale = new(2f, -4f, 1f);
        Assert.Equal((1, 1, 0), (At(200f, 1.9f), At(220f), At(210f)));
        second.Radius = 6f;
        Assert.Equal(1, At(210f));
        second.Enabled = false;
        Assert.Equal((1, 0), (At(200f), At(210f)));
        parent.SetActive(false);
        Assert.Equal(0, At(200f));
        parent.SetActive(true);
        Assert.Equal((1, 0), (At(200f), At(210f)));
        _app.Scene.DestroyNow(ball.Object);
        Assert.Equal(0, At(200f));
        Assert.Throws<ArgumentException>(() => _app.Layers.MaskOf("Enemy"));
    }

    [Fact]
    public void Collider_is_a_query_of_its_own_shape_without_itself()
    {
        Fill();
        var beam = Add<BoxCollider>("beam", 5f, 0f, 90f);
        beam.Size = new(0.2f, 9f);
        Assert.Equal("ball brick turned", Names(_app.Overlaps.OverlapCollider(beam, uint.MaxValue, _found)));
        Assert.Equal(0, _app.Overlaps.OverlapCollider(null, uint.MaxValue, _found));
    }

    [Fact]
    public void Crowded_grid_answers_like_a_plain_comparison_of_all()
    {
        var random = new Random(5);
        float Somewhere(float size) => (random.NextSingle() - 0.5f) * size;
        var all = new List<Collider>();
        for (var i = 0; i < 300; i++)
        {
            if (i % 3 == 0) Add<CircleCollider>($"{i}", Somewhere(300f), Somewhere(40f)).Radius = random.NextSingle() * 2f;
            else Add<BoxCollider>($"{i}", Somewhere(300f), Somewhere(40f), Somewhere(360f)).Size = new(random.NextSingle() * (i % 7 == 0 ? 120f : 4f), 1f);
        }
        _app.Scene.Roots.ToList().ForEach(root => all.Add(root.Get<Collider>()!));
        for (var round = 0; round < 200; round++)
        {
            var moved = all[random.Next(all.Count)];
            moved.Transform.LocalPosition = new(Somewhere(300f), Somewhere(40f), 0f);
            var shape = OverlapShape.Box(new(Somewhere(300f), Somewhere(40f)), new(Somewhere(100f), Somewhere(20f)), Somewhere(360f));
            var expected = all.Where(c => OverlapShape.Overlap(c.Shape, shape)).Select(c => c.Name).Order(StringComparer.Ordinal);
            var degrees = MathF.Atan2(shape.Axis.Y, shape.Axis.X) * 180f / MathF.PI;
            var count = _app.Overlaps.OverlapBox(shape.Center, shape.Half * 2f, degrees, uint.MaxValue, _found);
            Assert.Equal(string.Join(' ', expected), Names(count));
        }
    }

    [Fact]
    public void Full_buffer_ends_the_search_and_nothing_is_allocated()
    {
        for (var i = 0; i < 200; i++) Add<BoxCollider>("brick", i % 20, i / 20).Size = new(0.9f, 0.9f);
        var few = new Collider[64];
        Assert.Equal(64, _app.Overlaps.OverlapCircle(new(10f, 5f), 50f, 1u, few));
        for (var i = 0; i < 20; i++) Frame(i < 10 ? 0.5f : -0.5f);
        Assert.Equal(0, Garbage.Of(() =>
        {
            Frame(0.5f);
            Frame(-0.5f);
        }));

        void Frame(float move)
        {
            foreach (var root in _app.Scene.RootList) root.Transform.LocalPosition += new Vector3(move, 0f, 0f);
            for (var i = 0; i < 4000; i++) _app.Overlaps.OverlapCircle(new(i % 61 * 0.3f, i % 31 * 0.3f), 0.1f, 1u, few);
        }
    }
}
