/*
 * Runs the particles of a system from frame to frame and builds their mesh. Refresh signs Step up
 * for the frame while the system plays or has particles in the air; Step then calls Prepare, Fly
 * and Emit in that order and, when all is over, End. The living particles fill the first Count
 * places of _particles, oldest first: Add appends, Fly closes the gaps, Build reads them. Prepare
 * has to run before Add and Draw, because they use the tables and looks that it fills.
 */
using System.Numerics;

namespace Engine;

public sealed partial class ParticleSystem
{
    /// <summary>
    /// Entries in the tables of size and colour over life: entry 0 is birth, entry 63 the end of
    /// life.
    /// </summary>
    private const int Steps = 64;

    /// <summary>
    /// Position, velocity and size are in the object's own units, or in those of the world when
    /// IsLeftBehind is set. Turn and Spin are in radians, and Look is an index into _looks.
    /// </summary>
    private struct Particle
    {
        public Vector2 Position, Velocity;
        public float Age, Life, Size, Turn, Spin;
        public Color Color;
        public int Look;
    }

    /// <summary>A sprite as particles are drawn: its place around the middle for a size of 1, and its part of the texture.</summary>
    private readonly record struct Look(Texture? Texture, Rect Area, Rect Uv);

    private static readonly Look Square = new(null, new(-0.5f, -0.5f, 1f, 1f), default);

    private readonly float[] _sizes = new float[Steps];
    private readonly Color[] _colors = new Color[Steps];
    private Look[] _looks = [];
    private Particle[] _particles = [];
    private Action? _step;
    private bool _isPrepared, _isOneTexture, _isRegistered;
    /// <summary>
    /// _time is the place in the round and is negative while the start delay runs. _owed carries
    /// the fraction of a particle from one frame to the next, so that low rates still add up.
    /// </summary>
    private float _time, _owed;
    private Vector2 _lastPlace;

    /// <summary>Takes part in the frame exactly while there is something to do.</summary>
    private void Refresh()
    {
        var mustRegister = IsLive && (IsPlaying || Count > 0);
        if (mustRegister == _isRegistered) return;
        _isRegistered = mustRegister;
        if (mustRegister)
        {
            // Starts from the present place, or the first particles left behind would be strewn
            // along a way the object went while it was signed off.
            var place = Transform.Position;
            _lastPlace = new(place.X, place.Y);
            // The delegate is made once and kept, so that Unregister gets the very one that was
            // registered.
            App.FrameCallbacks.Register(UpdatePhase.AfterUpdate, _step ??= Step);
        }
        else App.FrameCallbacks.Unregister(UpdatePhase.AfterUpdate, _step!);
    }

    private void Step()
    {
        Prepare();
        var seconds = App.Clock.DeltaOf(TimeMode);
        // Flies before it emits: Add moves a new particle by its own age already, and Fly would
        // move it a second time.
        if (Count > 0) Fly(seconds);
        if (IsPlaying) Emit(seconds);
        var place = Transform.Position;
        // Stored after Emit, because LeaveBehind needs the place of the frame before.
        _lastPlace = new(place.X, place.Y);
        if (IsPlaying || Count > 0) return;
        // Without an end to carry out it signs off at once. Otherwise it stays registered and asks
        // again each frame until the systems below are done too.
        if (AtEnd == ParticleEnd.None) Refresh();
        else if (!IsAnyAliveBelow(Object)) End();
    }

    private void End()
    {
        Refresh();
        if (AtEnd == ParticleEnd.Destroy) Scene.Destroy(Object);
        else Object.SetActive(false);
    }

    /// <summary>
    /// Searches depth first and skips the branch of an inactive child. A system that has finished
    /// but waits for its own children is still registered, and so counts as alive.
    /// </summary>
    private static bool IsAnyAliveBelow(SceneObject root)
    {
        for (var i = 0; i < root.ChildList.Count; i++)
        {
            var child = root.ChildList[i];
            if (child.IsActive && (child.Get<ParticleSystem>() is { _isRegistered: true } || IsAnyAliveBelow(child))) return true;
        }
        return false;
    }

    private void Fly(float seconds)
    {
        // An exponential makes the loss independent of the frame rate: two half steps multiply to
        // the same as one whole. A Drag of 2.2 leaves about 0.11 of the speed after a second.
        var keep = MathF.Exp(-Drag * seconds);
        var pull = Gravity * (seconds * (IsLeftBehind ? Unit : 1f));
        // Next free place. It never runs ahead of i, so no unread particle is overwritten: if the
        // second of five dies, places 2, 3 and 4 move to 1, 2 and 3, and Count becomes 4.
        var alive = 0;
        for (var i = 0; i < Count; i++)
        {
            ref var particle = ref _particles[i];
            particle.Age += seconds;
            if (particle.Age >= particle.Life) continue;
            particle.Velocity = (particle.Velocity + pull) * keep;
            particle.Position += particle.Velocity * seconds;
            particle.Turn += particle.Spin * seconds;
            // The older ones stay behind the younger ones.
            if (alive != i) _particles[alive] = particle;
            alive++;
        }
        Count = alive;
        MarkMesh();
    }

    private void Emit(float seconds)
    {
        var from = _time;
        _time += seconds;
        if (_time <= 0f) return;
        // Cuts off what still belonged to the delay.
        from = Math.Max(0f, from);
        while (true)
        {
            // _time may lie past the end here, and the ages are reckoned from it. With a Duration
            // of 1, a step from 0.9 to 1.2 first emits 0.9 to 1, then sets _time to 0.2 and emits
            // 0 to 0.2.
            var to = Math.Min(_time, Duration);
            if (IsEmitting) Emit(from, to);
            if (_time < Duration) return;
            if (!IsLooping || Duration <= 0f)
            {
                IsPlaying = false;
                return;
            }
            // After a stall longer than a round there is no use in making up for all of them.
            _time = (_time - Duration) % Duration;
            from = 0f;
        }
    }

    /// <summary>Makes what falls due from one time of the round up to another.</summary>
    private void Emit(float from, float to)
    {
        foreach (var burst in Bursts)
        {
            for (var repeat = 0; repeat < burst.Repeats; repeat++)
            {
                var due = burst.Time + repeat * burst.Interval;
                // The start counts and the end doesn't, so a burst on the border of two frames
                // comes once. In a round of 1 second, a burst at 0.5 with three repeats every 0.3
                // comes at 0.5 and 0.8; 1.1 is past the end. A round of length 0 drops the check
                // of the end, or a burst at 0 would never come.
                if (due < from || (due >= to && Duration > 0f)) continue;
                var count = MathF.Min(MathF.Round(burst.Count.Evaluate(Progress, App.Random.Value)), MaxCount);
                for (var i = 0; i < count; i++) Add(Vector2.Zero, _time - due);
            }
        }
        var rate = Rate.Evaluate(Progress, App.Random.Value);
        // Written this way round so that NaN ends here as well.
        if (!(rate > 0f)) return;
        // More than there can be would be made in vain, and a slip in the rate would hold the frame for ever.
        _owed = MathF.Min(_owed + (to - from) * rate, MaxCount);
        // Each gets the age it has since its share was full, the oldest first. At a rate of 10,
        // 2.5 owed at the end of the step gives ages of 0.15 and 0.05 and leaves 0.5.
        for (; _owed >= 1f; _owed--) Add(Vector2.Zero, _time - to + (_owed - 1f) / rate);
    }

    private float Progress => Duration > 0f ? Math.Clamp(_time / Duration, 0f, 1f) : 0f;

    /// <summary>Makes one particle that has been flying for a while already.</summary>
    private void Add(Vector2 around, float age)
    {
        if (Count >= MaxCount) return;
        var random = App.Random;
        var progress = Progress;
        var life = Life.Evaluate(progress, random.Value);
        // One that would have died within the frame isn't made. With ages from 0 on, this also
        // keeps Life above 0 for the division in Draw.
        if (!(life > age)) return;
        // Doubles from 16 up to MaxCount. This must come before the reference below is taken,
        // which would otherwise point into the old array.
        if (Count == _particles.Length) Array.Resize(ref _particles, Math.Min(Math.Max(16, Count * 2), MaxCount));
        var (place, way) = Start(random);
        ref var particle = ref _particles[Count++];
        particle = new Particle
        {
            Position = around + place,
            Velocity = way * Speed.Evaluate(progress, random.Value),
            Age = age,
            Life = life,
            Size = Size.Evaluate(progress, random.Value),
            Turn = Turn.Evaluate(progress, random.Value) * (MathF.PI / 180f),
            Spin = Spin.Evaluate(progress, random.Value) * (MathF.PI / 180f),
            Color = Colors.Length == 0 ? Color.White : Colors[random.Range(0, Colors.Length)],
            Look = random.Range(0, _looks.Length),
        };
        // Goes to the world first, so that the flight added next uses the velocity in the same
        // space as the position.
        if (IsLeftBehind) LeaveBehind(ref particle);
        particle.Position += particle.Velocity * age;
        MarkMesh();
    }

    private (Vector2 Place, Vector2 Way) Start(RandomSource random)
    {
        if (Shape is ParticleShape.Disc or ParticleShape.Ring)
        {
            var (sin, cos) = MathF.SinCos(random.Value * MathF.Tau);
            var way = new Vector2(cos, sin);
            // The root spreads them evenly over the area: a random 0.25 gives half the radius, so
            // a quarter of them lands in the inner quarter of the disc.
            return (way * (ShapeSize.X * 0.5f * (Shape == ParticleShape.Ring ? 1f : MathF.Sqrt(random.Value))), way);
        }
        var angle = (Direction + (random.Value - 0.5f) * Spread) * (MathF.PI / 180f);
        var place = Shape == ParticleShape.Box ? new Vector2(random.Value - 0.5f, random.Value - 0.5f) * ShapeSize : Vector2.Zero;
        return (place, new(MathF.Cos(angle), MathF.Sin(angle)));
    }

    /// <summary>Moves a particle from the object's space to the world, to where the object was at that time of the frame.</summary>
    private void LeaveBehind(ref Particle particle)
    {
        ref readonly var world = ref Transform.World;
        particle.Position = Vector2.Transform(particle.Position, world);
        particle.Velocity = Vector2.TransformNormal(particle.Velocity, world);
        particle.Size *= Unit;
        var seconds = App.Clock.DeltaOf(TimeMode);
        // Goes back towards the last place by the share of the frame that the particle is old,
        // which makes an even trail: at 0.005 of a 0.02 second frame, a quarter of the way.
        if (seconds > 0f) particle.Position += (_lastPlace - new Vector2(world.M41, world.M42)) * Math.Min(1f, particle.Age / seconds);
    }

    /// <summary>Length in the world of one own unit.</summary>
    private float Unit => new Vector2(Transform.World.M11, Transform.World.M12).Length();

    private void Prepare()
    {
        // The setters of the two curves and the sprites clear this flag; a change inside such an
        // object goes unnoticed.
        if (_isPrepared) return;
        _isPrepared = true;
        for (var i = 0; i < Steps; i++)
        {
            var time = i / (Steps - 1f);
            _sizes[i] = _sizeOverLife?.Evaluate(time) ?? 1f;
            _colors[i] = _colorOverLife?.Evaluate(time) ?? Color.White;
        }
        // There is at least one look, which the random choice in Add and the texture check below
        // rely on.
        _looks = [.. _sprites.Where(static sprite => sprite.Exists()).Select(LookOf).DefaultIfEmpty(Square)];
        _isOneTexture = _looks.All(look => look.Texture == _looks[0].Texture);
    }

    private static Look LookOf(Sprite sprite)
    {
        // Brings the longer side to 1: a sprite of 64 by 32 becomes 1 by 0.5.
        var size = sprite.Size / Math.Max(sprite.Size.X, sprite.Size.Y);
        var texel = new Vector2(1f / sprite.Texture.Width, 1f / sprite.Texture.Height);
        var uv = new Rect(sprite.Area.X * texel.X, sprite.Area.Y * texel.Y, sprite.Area.Width * texel.X, sprite.Area.Height * texel.Y);
        return new(sprite.Texture, sprite.DrawnArea(new(-size.X * 0.5f, -size.Y * 0.5f, size.X, size.Y)), uv);
    }

    protected override void Build(MeshBuilder mesh)
    {
        // From where the particles fly to the object's own space, in which the mesh is drawn.
        var toOwn = Matrix3x2.Identity;
        if (IsLeftBehind)
        {
            ref readonly var world = ref Transform.World;
            // An object scaled to nothing has no way back from the world, and then nothing is
            // drawn.
            if (!Matrix3x2.Invert(new(world.M11, world.M12, world.M21, world.M22, world.M41, world.M42), out toOwn)) return;
        }
        // One texture is the rule, and room for all at once the faster way.
        var all = _isOneTexture && Count > 0 ? mesh.AddQuads(Count, _looks[0].Texture) : default;
        for (var i = 0; i < Count; i++)
        {
            ref readonly var particle = ref _particles[i];
            ref readonly var look = ref _looks[particle.Look];
            Draw(particle, look, toOwn, _isOneTexture ? all.Slice(i * 4, 4) : mesh.AddQuad(look.Texture));
        }
    }

    private void Draw(in Particle particle, in Look look, in Matrix3x2 toOwn, Span<Vertex> quad)
    {
        // Age stays below Life, as Fly and Add see to, so the index stays within the table; half a
        // life gives entry 31.
        var step = (int)(particle.Age / particle.Life * (Steps - 1));
        var size = particle.Size * _sizes[step];
        var right = Vector2.UnitX;
        var stretch = 0f;
        // One that stands still has no direction to follow and falls back to its turn.
        if (IsAligned && particle.Velocity != Vector2.Zero)
        {
            var speed = particle.Velocity.Length();
            right = particle.Velocity / speed;
            // Half goes to each end: at a speed of 300 a Stretch of 0.05 adds 15 in all, 7.5 at
            // either side.
            stretch = speed * Stretch * 0.5f;
        }
        else if (particle.Turn != 0f)
        {
            var (sin, cos) = MathF.SinCos(particle.Turn);
            right = new(cos, sin);
        }
        var up = new Vector2(-right.Y, right.X);
        var middle = Vector2.Transform(particle.Position, toOwn);
        right = Vector2.TransformNormal(right, toOwn);
        up = Vector2.TransformNormal(up, toOwn);
        var (left, far) = (right * (look.Area.XMin * size - stretch), right * (look.Area.XMax * size + stretch));
        var (low, high) = (up * (look.Area.YMin * size), up * (look.Area.YMax * size));
        var color = particle.Color * _colors[step] * Color;
        // Clockwise from the lower left, as seen with up upwards. The low edge takes the greater
        // V, since V runs down the texture.
        quad[0] = new() { Position = middle + left + low, Uv = new(look.Uv.XMin, look.Uv.YMax), Color = color };
        quad[1] = new() { Position = middle + left + high, Uv = new(look.Uv.XMin, look.Uv.YMin), Color = color };
        quad[2] = new() { Position = middle + far + high, Uv = new(look.Uv.XMax, look.Uv.YMin), Color = color };
        quad[3] = new() { Position = middle + far + low, Uv = new(look.Uv.XMax, look.Uv.YMax), Color = color };
    }
}
