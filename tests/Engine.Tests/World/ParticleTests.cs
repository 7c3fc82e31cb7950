using System.Numerics;

namespace Engine.Tests;

public class ParticleTests
{
    private readonly Application _app = TestApplication.Create();

    private ParticleSystem Create(string name = "sparks", SceneObject? parent = null, bool isActive = true)
    {
        var system = _app.Scene.Create(name, parent, isActive: false).Add<ParticleSystem>();
        (system.PlayOnAwake, system.Life, system.Speed) = (false, 10f, 0f);
        system.Object.SetActive(isActive);
        return system;
    }

    private static Vector2 Middle(ParticleSystem system, int index)
    {
        system.Rebuild();
        var quad = system.Mesh.Vertices.Slice(index * 4, 4);
        return (quad[0].Position + quad[2].Position) / 2f;
    }

    [Fact]
    public void Emits_bursts_and_a_steady_stream_over_its_rounds()
    {
        var system = Create();
        system.Bursts = [new() { Count = 5f, Repeats = 2, Interval = 0.5f }];
        system.Rate = 10f;
        system.StartDelay = 0.25f;
        system.Play();
        var counts = new List<int>();
        for (var i = 0; i < 6; i++)
        {
            _app.Step(0.25);
            counts.Add(system.Count);
        }
        Assert.Equal([0, 7, 10, 17, 20, 20], counts);
        Assert.False(system.IsPlaying);
        system.IsLooping = true;
        system.StartDelay = 0f;
        system.Play();
        system.Play();
        _app.Step(1.5);
        Assert.Equal(50, system.Count);
        system.IsEmitting = false;
        _app.Step(1);
        Assert.Equal((50, true), (system.Count, system.IsPlaying));
        system.MaxCount = 60;
        system.Emit(100);
        Assert.Equal(60, system.Count);
    }

    [Fact]
    public void A_slip_in_the_rate_fills_the_system_and_no_more()
    {
        var system = Create();
        (system.IsLooping, system.Rate, system.Life) = (true, 1e12f, 5f);
        system.Play();
        _app.Step(0.1);
        Assert.Equal(system.MaxCount, system.Count);
    }

    [Fact]
    public void Stops_softly_or_clears_together_with_those_below()
    {
        var root = Create();
        var child = Create("child", _app.Scene.Create("between", root.Object));
        foreach (var system in new[] { root, child }) (system.Rate, system.IsLooping) = (100f, true);
        root.Play();
        _app.Step(0.1);
        root.Stop();
        _app.Step(0.1);
        Assert.Equal((10, 10, false, false), (root.Count, child.Count, root.IsPlaying, child.IsPlaying));
        root.Stop(isClearing: true);
        Assert.Equal((0, 0), (root.Count, child.Count));
        root.Play(withChildren: false);
        Assert.Equal((true, false), (root.IsPlaying, child.IsPlaying));
    }

    /// <summary>Pooled effects are told to play first and switched on then.</summary>
    [Fact]
    public void Play_of_an_inactive_system_waits_for_it_and_the_end_switches_it_off()
    {
        var system = Create(isActive: false);
        var child = Create("child", system.Object);
        (system.Duration, system.Life, system.AtEnd) = (0.1f, 0.5f, ParticleEnd.Deactivate);
        (child.Duration, child.Life) = (0.1f, 1f);
        system.Bursts = child.Bursts = [new()];
        for (var round = 0; round < 2; round++)
        {
            system.Play();
            _app.Step(0.25);
            system.Object.SetActive(true);
            _app.Step(0.25);
            Assert.Equal((10, 10), (system.Count, child.Count));
            _app.Step(0.5);
            Assert.Equal((0, 10, true), (system.Count, child.Count, system.Object.IsActive));
            _app.Step(0.5);
            _app.Step(0.5);
            Assert.Equal((0, false), (child.Count, system.Object.IsActive));
        }
    }

    [Theory]
    [InlineData(false, 0f)]
    [InlineData(true, -3f)]
    public void Particles_move_with_the_object_or_stay_in_the_world(bool isLeftBehind, float expected)
    {
        var system = Create();
        system.IsLeftBehind = isLeftBehind;
        system.Transform.LocalScale = new(2f, 2f, 1f);
        system.Emit(new Vector3(10f, 4f, 0f), 1);
        Assert.Equal(new Vector2(5f, 2f), Middle(system, 0));
        system.Transform.LocalPosition = new(6f, 0f, 0f);
        _app.Step(0.1);
        Assert.Equal(new Vector2(5f + expected, 2f), Middle(system, 0));
    }

    [Fact]
    public void Flight_follows_direction_gravity_and_the_chosen_clock()
    {
        var system = Create();
        (system.TimeMode, system.Speed, system.Direction, system.Spread) = (TimeMode.Unscaled, 4f, 0f, 0f);
        system.Gravity = new(0f, -1f);
        (system.IsAligned, system.Stretch) = (true, 0.5f);
        system.Emit(1);
        _app.Clock.TimeScale = 0f;
        _app.Step(1);
        Assert.Equal(new Vector2(4f, -1f), Middle(system, 0));
        var quad = system.Mesh.Vertices;
        Assert.Equal(1f + 0.5f * MathF.Sqrt(17f), Vector2.Distance(quad[0].Position, quad[3].Position), 0.001f);
        system.TimeMode = TimeMode.Scaled;
        _app.Step(1);
        Assert.Equal(new Vector2(4f, -1f), Middle(system, 0));
    }

    [Fact]
    public void Looks_change_over_the_life()
    {
        var system = Create();
        (system.Life, system.Size) = (1f, 2f);
        system.SizeOverLife = AnimationCurve.Linear((0f, 1f), (1f, 0f));
        system.ColorOverLife = new Gradient(Color.White, Color.White.WithAlpha(0f));
        system.Colors = [new(1f, 0.5f, 0f)];
        system.Blend = BlendMode.Add;
        system.Emit(1);
        _app.Step(0.5);
        Middle(system, 0);
        var quad = system.Mesh.Vertices;
        Assert.Equal(1f, quad[3].Position.X - quad[0].Position.X, 0.03f);
        Assert.Equal(new(1f, 0.5f, 0f), quad[0].Color.WithAlpha(1f));
        Assert.Equal(0.5f, quad[0].Color.A, 0.01f);
        Assert.Equal(BlendMode.Add, system.Mesh.Runs[0].Blend);
    }

    [Fact]
    public void System_at_work_allocates_nothing()
    {
        var system = Create();
        (system.IsLooping, system.Rate, system.Life, system.IsLeftBehind) = (true, 500f, 0.5f, true);
        system.Bursts = [new()];
        system.Play();
        _app.Steps(200);
        Assert.Equal(0, Garbage.Of(() => _app.Steps(200)));
    }
}
