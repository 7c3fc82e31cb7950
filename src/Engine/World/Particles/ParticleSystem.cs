using System.Numerics;

namespace Engine;

/// <summary>Where particles start, and which way they fly.</summary>
public enum ParticleShape
{
    /// <summary>In the middle, within the spread around the direction.</summary>
    Point,

    /// <summary>Anywhere in a box of the shape's size, within the spread around the direction.</summary>
    Box,

    /// <summary>Anywhere in a disc as wide as the shape, outwards.</summary>
    Disc,

    /// <summary>On the edge of that disc, outwards.</summary>
    Ring,
}

/// <summary>What a system does once the last particle is gone.</summary>
public enum ParticleEnd { None, Deactivate, Destroy }

/// <summary>Particles that come at one moment, perhaps several times.</summary>
public sealed class ParticleBurst
{
    /// <summary>Seconds from the start of the round.</summary>
    public float Time { get; set; }

    public MinMaxCurve Count { get; set; } = 10f;
    public int Repeats { get; set; } = 1;

    /// <summary>Seconds between repeats.</summary>
    public float Interval { get; set; }
}

/// <summary>
/// Throws small pictures about: sparks, splinters, dust. Lengths, speeds and sizes are in the object's own units. A
/// system at rest costs nothing.
/// </summary>
public sealed partial class ParticleSystem : WorldDrawable
{
    private AnimationCurve? _sizeOverLife;
    private Gradient? _colorOverLife;
    private Sprite[] _sprites = [];

    /// <summary>Seconds of one round of emission.</summary>
    public float Duration { get; set; } = 1f;

    public bool IsLooping { get; set; }
    public float StartDelay { get; set; }
    public TimeMode TimeMode { get; set; }

    /// <summary>Plays by itself whenever it is switched on.</summary>
    public bool PlayOnAwake { get; set; } = true;

    public ParticleEnd AtEnd { get; set; }

    /// <summary>Off: nothing new comes, but the system plays on.</summary>
    public bool IsEmitting { get; set; } = true;

    /// <summary>Particles a second, over the round.</summary>
    public MinMaxCurve Rate { get; set; }

    public ParticleBurst[] Bursts { get; set; } = [];

    /// <summary>At most this many at once; more are not made.</summary>
    public int MaxCount { get; set; } = 1000;

    public ParticleShape Shape { get; set; }
    public Vector2 ShapeSize { get; set; }

    /// <summary>Degrees, counter-clockwise from the right: 90 is up.</summary>
    public float Direction { get; set; } = 90f;

    /// <summary>The angle over which the flight is spread.</summary>
    public float Spread { get; set; } = 360f;

    /// <summary>Seconds that one particle lives.</summary>
    public MinMaxCurve Life { get; set; } = 1f;

    public MinMaxCurve Speed { get; set; } = 1f;

    /// <summary>Length of the picture's longer side.</summary>
    public MinMaxCurve Size { get; set; } = 1f;

    /// <summary>Degrees at the start.</summary>
    public MinMaxCurve Turn { get; set; }

    /// <summary>Degrees a second.</summary>
    public MinMaxCurve Spin { get; set; }

    /// <summary>Each particle takes one of these; none is white.</summary>
    public Color[] Colors { get; set; } = [];

    /// <summary>What pulls all the time, in units per second, each second.</summary>
    public Vector2 Gravity { get; set; }

    /// <summary>The share of the speed that is lost each second, roughly.</summary>
    public float Drag { get; set; }

    /// <summary>Particles stay in the world when the object moves; else they move with it.</summary>
    public bool IsLeftBehind { get; set; }

    /// <summary>Turns the picture's right side into the flight.</summary>
    public bool IsAligned { get; set; }

    /// <summary>Lengthens the picture by the way of that many seconds; for aligned ones.</summary>
    public float Stretch { get; set; }

    /// <summary>Multiplies the size, over the life from 0 to 1.</summary>
    public AnimationCurve? SizeOverLife { get => _sizeOverLife; set => (_sizeOverLife, _isPrepared) = (value, false); }

    /// <summary>Multiplies the colour, over the life from 0 to 1.</summary>
    public Gradient? ColorOverLife { get => _colorOverLife; set => (_colorOverLife, _isPrepared) = (value, false); }

    /// <summary>Each particle takes one of these; none is a plain square. Best from one atlas.</summary>
    public Sprite[] Sprites { get => _sprites; set => (_sprites, _isPrepared) = (value, false); }

    /// <summary>Particles in the air.</summary>
    public int Count { get; private set; }

    /// <summary>Emission is under way, or waits for its delay or for the object to be switched on.</summary>
    public bool IsPlaying { get; private set; }

    /// <summary>Starts the emission, with that of all systems below. One that is playing goes on undisturbed.</summary>
    public void Play(bool withChildren = true)
    {
        if (!this.Exists()) return;
        if (!IsPlaying)
        {
            (IsPlaying, _time) = (true, -StartDelay);
            Refresh();
        }
        if (withChildren) ForEachBelow(Object, static system => system.Play(withChildren: false));
    }

    /// <summary>Ends the emission. What is in the air flies on, or vanishes at once.</summary>
    public void Stop(bool withChildren = true, bool isClearing = false)
    {
        if (!this.Exists()) return;
        IsPlaying = false;
        if (isClearing) Clear();
        if (!withChildren) return;
        if (isClearing) ForEachBelow(Object, static system => system.Stop(withChildren: false, isClearing: true));
        else ForEachBelow(Object, static system => system.Stop(withChildren: false));
    }

    /// <summary>Takes all particles out of the air.</summary>
    public void Clear()
    {
        if (Count == 0) return;
        Count = 0;
        MarkMesh();
    }

    /// <summary>Makes particles now, whether it plays or not.</summary>
    public void Emit(int count) => Emit(count, Vector2.Zero);

    /// <summary>Makes particles around a point of the world.</summary>
    public void Emit(Vector3 position, int count)
    {
        if (!this.Exists()) return;
        var own = Transform.FromWorld(position);
        Emit(count, new(own.X, own.Y));
    }

    private void Emit(int count, Vector2 around)
    {
        if (!this.Exists() || !IsLive) return;
        Prepare();
        for (var i = 0; i < count; i++) Add(around, 0f);
        Refresh();
    }

    protected override void OnStart() => Begin();

    protected override void OnEnable()
    {
        if (IsStarted) Begin();
        else Refresh();
    }

    protected override void OnDisable()
    {
        IsPlaying = false;
        Clear();
        Refresh();
    }

    private void Begin()
    {
        if (PlayOnAwake) Play(withChildren: false);
        Refresh();
    }

    /// <summary>Systems below that are not switched off themselves, whatever is above them.</summary>
    private static void ForEachBelow(SceneObject root, Action<ParticleSystem> call)
    {
        for (var i = 0; i < root.ChildList.Count; i++)
        {
            var child = root.ChildList[i];
            if (!child.IsActiveSelf || child.IsDestroyed) continue;
            if (child.Get<ParticleSystem>() is { } system) call(system);
            ForEachBelow(child, call);
        }
    }
}
