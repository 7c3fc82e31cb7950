/*
 * Plays a brick-breaking game by itself: Fill builds the particle systems, 42 bricks and 14 balls,
 * and OnUpdate moves the balls by the clock's delta. Move steps a ball, turns it at the walls and
 * asks the overlap grid for a collider; _bricks leads from that collider to its Brick, for Bounce
 * and Hit to deal with. Hit counts the blows and hides a brick that breaks, and Refill brings them
 * all back once none is left. Before Fill an update finds no balls and does nothing, but
 * ParticleCount needs _sparks, which Fill sets.
 */
using System.Numerics;
using Engine;

namespace Gallery;

/// <summary>Balls that fly up from the lanterns, bounce and break bricks, which they find in the overlap grid.</summary>
public sealed class LittleBattle : Component
{
    /// <summary>
    /// With a Strength of 3 a brick bears three hits and breaks on the fourth, since Hit tests the
    /// raised count with "greater than".
    /// </summary>
    private const int Columns = 6, Rows = 7, BallCount = 14, Strength = 3;
    /// <summary>
    /// Units of this object's local space. Radius is taken off the walls, so a ball's centre turns
    /// at 344 - 15 = 329 to the sides and at 455 above.
    /// </summary>
    private const float Width = 344f, Top = 470f, Foot = -430f, Speed = 760f, Radius = 15f;

    /// <summary>
    /// The order matters: entry n makes _splinters[n], which Hit picks by Brick.Kind, so there must
    /// be an entry for each kind that AddBrick can draw.
    /// </summary>
    private static readonly string[] Lacquers = ["cherry", "honey", "mint", "tangerine", "sky", "lime", "rose", "berry", "leaf", "grape"];

    private readonly Collider[] _hits = new Collider[4];
    private readonly List<Ball> _balls = [];
    private readonly Dictionary<Collider, Brick> _bricks = [];
    private ParticleSystem[] _splinters = [];
    private ParticleSystem _sparks = null!;

    private sealed class Ball
    {
        public required Transform Place;
        public Vector2 Way;
        public float Wait;
    }

    private sealed class Brick
    {
        public required SceneObject Object;
        public required SpriteRenderer Face, Damage;
        public required Animator Animator;
        public int Kind, Hits;
    }

    /// <summary>All that flies about.</summary>
    public int ParticleCount => _sparks.Count + _splinters.Sum(static system => system.Count);

    /// <summary>Bricks broken since the start.</summary>
    public int Broken { get; private set; }

    public void Fill()
    {
        _splinters = [.. Lacquers.Select(lacquer =>
        {
            var system = Object.Scene.Create("Splinters", Object, isRect: true).Add<ParticleSystem>();
            Effects.MakeSplinters(system, lacquer);
            system.Order = 2;
            return system;
        })];
        _sparks = Object.Scene.Create("Sparks", Object, isRect: true).Add<ParticleSystem>();
        Effects.MakeHit(_sparks);
        _sparks.Order = 2;
        for (var i = 0; i < Columns * Rows; i++) AddBrick(i % Columns, i / Columns);
        for (var i = 0; i < BallCount; i++) AddBall(i);
    }

    private void AddBrick(int column, int row)
    {
        var kind = App.Random.Range(0, 10);
        // The slot keeps the collider and the place in the grid, while the brick below it is
        // animated and hidden. That is why Hit has to switch off the collider separately.
        var slot = Object.Scene.Create("Slot", Object);
        // Six columns run from x = -285 to 285 and seven rows from y = 330 down to -12, a step
        // being one brick's size.
        slot.Transform.LocalPosition = new(-285 + 114 * column, 330 - 57 * row, 0);
        var brick = Object.Scene.Create("Brick", slot);
        var face = Pages.ParticlePage.AddSprite(brick, $"Battle/brick_{kind + 1}", 0, 0, 1);
        var damage = Pages.ParticlePage.AddSprite(brick, "Battle/damage_1_1", 0, 0, 1);
        face.Size = damage.Size = new(114, 57);
        damage.Enabled = false;
        var light = Pages.ParticlePage.AddSprite(brick, $"Battle/brick_{kind + 1}", 0, 0, 1);
        (light.Object.Name, light.Size, light.Blend, light.Alpha) = ("Light", new(114, 57), BlendMode.Add, 0f);
        var body = slot.Add<BoxCollider>();
        body.Size = new(110, 53);
        _bricks[body] = new Brick { Object = brick, Face = face, Damage = damage, Kind = kind, Animator = brick.Animate("Motion/brick-hit") };
    }

    private void AddBall(int index)
    {
        var ball = Pages.ParticlePage.AddSprite(Object, "Battle/ball_" + (index % 2 == 0 ? "tangerine" : "sky"), 0, 0, 2);
        var trail = Pages.ParticlePage.AddSprite(ball.Object, "Battle/trail_" + (index % 2 == 0 ? "tangerine" : "sky"), 0, 0, 1);
        trail.Order = 1;
        var made = new Ball { Place = ball.Transform };
        _balls.Add(made);
        Launch(made, index * 0.09f);
    }

    /// <summary>Sends a ball up from the lanterns after a while.</summary>
    private void Launch(Ball ball, float wait)
    {
        ball.Wait = wait;
        ball.Place.Object.SetActive(false);
        // Radians from straight up, so sine and cosine give a way of length 1: 0.5 leads to about
        // (0.48, 0.88). Speed alone then sets the pace.
        var angle = App.Random.Range(-0.5f, 0.5f);
        ball.Way = new(MathF.Sin(angle), MathF.Cos(angle));
        ball.Place.LocalPosition = new(App.Random.Range(-40f, 40f), Foot, 0f);
    }

    protected override void OnUpdate()
    {
        foreach (var ball in _balls) Move(ball, App.Clock.Delta);
        // Broken is never set back, so a cleared field shows as a multiple of 42 (42, 84 and so
        // on). The cheap test spares the scan of all bricks in most frames, and the scan keeps a
        // full field from being refilled again.
        if (Broken > 0 && Broken % (Columns * Rows) == 0 && _bricks.Values.All(static brick => !brick.Object.IsActive)) Refill();
    }

    private void Move(Ball ball, float seconds)
    {
        if (ball.Wait > 0f)
        {
            ball.Wait -= seconds;
            ball.Place.Object.SetActive(ball.Wait <= 0f);
            return;
        }
        var place = ball.Place.LocalPosition + new Vector3(ball.Way * (Speed * seconds), 0f);
        // The sign is set from the side of the wall, not merely flipped: a ball still beyond the
        // wall in the next frame keeps heading inwards instead of turning out again.
        if (MathF.Abs(place.X) > Width - Radius) ball.Way.X = -MathF.CopySign(ball.Way.X, place.X);
        if (place.Y > Top - Radius) ball.Way.Y = -MathF.Abs(ball.Way.Y);
        ball.Place.LocalPosition = place;
        // Turns the ball's upper side along its way: straight up gives 0 degrees, straight right
        // gives -90.
        ball.Place.LocalEuler = new(0f, 0f, MathF.Atan2(-ball.Way.X, ball.Way.Y) * 180f / MathF.PI);
        if (place.Y < Foot - 60f && ball.Way.Y < 0f)
        {
            Launch(ball, App.Random.Range(0.1f, 0.5f));
            return;
        }

        // Balls move in local units, but the grid is asked in world space, so both the place and
        // the radius are converted.
        var world = ball.Place.Position;
        var radius = Radius * ball.Place.WorldScale.X;
        // The count is tested first, because _hits keeps old colliders when nothing is found. A
        // step deals with the first hit alone, even if the circle touches several bricks.
        if (App.Overlaps.OverlapCircle(new(world.X, world.Y), radius, 1u, _hits) == 0 || !_bricks.TryGetValue(_hits[0], out var brick)) return;
        Bounce(ball, _hits[0].Transform.LocalPosition - place);
        Hit(brick, _hits[0], world);
    }

    /// <summary>Off the side that was struck: a brick is twice as wide as high.</summary>
    private static void Bounce(Ball ball, Vector3 toBrick)
    {
        // Doubling Y makes up for the 114 × 57 shape. With the brick 50 to the right and 20 above,
        // 50 > 40 counts as its left side, so X turns; with 30 and 20 it is the underside, and Y
        // turns.
        if (MathF.Abs(toBrick.X) > MathF.Abs(toBrick.Y) * 2f) ball.Way.X = -MathF.CopySign(ball.Way.X, toBrick.X);
        else ball.Way.Y = -MathF.CopySign(ball.Way.Y, toBrick.Y);
    }

    private void Hit(Brick brick, Collider body, Vector3 at)
    {
        _sparks.Emit(at, 4);
        var isBroken = ++brick.Hits > Strength;
        // A breaking brick bursts from the middle of its slot with 11 splinters; a mere hit throws
        // 3 from where the ball is.
        _splinters[brick.Kind].Emit(isBroken ? body.Transform.Position : at, isBroken ? 11 : 3);
        brick.Animator.Start("brick-hit");
        brick.Damage.Enabled = true;
        brick.Damage.Sprite = App.Resources.Load<Sprite>($"Battle/damage_{Math.Min(brick.Hits, 4)}_{brick.Kind % 4 + 1}");
        if (!isBroken) return;
        Broken++;
        brick.Object.SetActive(false);
        body.Enabled = false;
    }

    private void Refill()
    {
        // Changes the Brick objects but not the dictionary itself, so the loop stays valid. Kind
        // is kept, and each brick returns with its old colour.
        foreach (var (body, brick) in _bricks)
        {
            (brick.Hits, brick.Damage.Enabled, body.Enabled) = (0, false, true);
            brick.Object.SetActive(true);
        }
    }
}
