using System.Numerics;

namespace Engine;

/// <summary>
/// What a figure is doing: one animation on each track, of which a higher one overrides a lower one where both move the
/// same. One that doesn't loop holds its end until its track gets another or is cleared.
/// </summary>
public sealed class SkeletonState
{
    private struct Pose
    {
        public Vector2 Place, Scale;
        public float Turn;
        public Color Color;
        public bool IsHidden;
        public Sprite? Sprite;
    }

    private struct Track
    {
        public AnimationClip? Animation;
        public bool IsLooping;
        public float Time;
    }

    private readonly List<Track> _tracks = [];
    private Pose[] _poses = [];

    public Skeleton? Skeleton { get; private set; }

    /// <summary>An animation is still under way, or a new one has yet to be shown.</summary>
    public bool IsMoving { get; private set; } = true;

    /// <summary>Begins anew with a figure at rest.</summary>
    public void Init(Skeleton? skeleton)
    {
        Skeleton = skeleton;
        Clear();
    }

    /// <summary>Takes all animations off; the figure goes back to rest.</summary>
    public void Clear()
    {
        _tracks.Clear();
        IsMoving = true;
    }

    /// <summary>Starts an animation on a track, in place of what is there. False when there is none of this name.</summary>
    public bool SetAnimation(int track, string name, bool isLooping)
    {
        if (track < 0 || Skeleton.OrNull()?.FindAnimation(name) is not { } animation) return false;
        while (_tracks.Count <= track) _tracks.Add(default);
        _tracks[track] = new Track { Animation = animation, IsLooping = isLooping };
        return IsMoving = true;
    }

    public void ClearTrack(int track)
    {
        if (track < 0 || track >= _tracks.Count) return;
        _tracks[track] = default;
        IsMoving = true;
    }

    /// <summary>Moves all animations on.</summary>
    public void Update(float seconds)
    {
        IsMoving = false;
        for (var i = 0; i < _tracks.Count; i++)
        {
            var track = _tracks[i];
            if (track.Animation is not { Length: > 0f } animation) continue;
            track.Time += seconds;
            if (track.IsLooping) track.Time %= animation.Length;
            else track.Time = Math.Min(track.Time, animation.Length);
            IsMoving |= track.IsLooping || track.Time < animation.Length;
            _tracks[i] = track;
        }
    }

    /// <summary>Draws the figure as it stands, with its foot at the middle of the own space.</summary>
    internal void Build(MeshBuilder mesh, Color tint)
    {
        if (!Skeleton.Exists()) return;
        TakePoses(Skeleton);
        ref readonly var whole = ref _poses[0];
        if (whole.IsHidden) return;
        var toOwn = ToParent(whole);
        for (var i = 1; i < _poses.Length; i++)
        {
            ref readonly var pose = ref _poses[i];
            if (pose.IsHidden || !pose.Sprite.Exists()) continue;
            var first = mesh.Count;
            var (size, pivot) = (pose.Sprite.Size, Skeleton.Parts[i - 1].Pivot);
            SpriteShape.Add(mesh, pose.Sprite, new(-size.X * pivot.X, -size.Y * pivot.Y, size.X, size.Y), pose.Color * whole.Color * tint);
            var place = ToParent(pose) * toOwn;
            foreach (ref var vertex in mesh.Vertices[first..]) vertex.Position = Vector2.Transform(vertex.Position, place);
        }
    }

    private static Matrix3x2 ToParent(in Pose pose) =>
        Matrix3x2.CreateScale(pose.Scale) * Matrix3x2.CreateRotation(pose.Turn * (MathF.PI / 180f)) * Matrix3x2.CreateTranslation(pose.Place);

    /// <summary>The figure as a whole comes first, then its parts.</summary>
    private void TakePoses(Skeleton skeleton)
    {
        if (_poses.Length != skeleton.Parts.Count + 1) _poses = new Pose[skeleton.Parts.Count + 1];
        var rest = new Pose { Scale = Vector2.One, Color = Color.White };
        _poses[0] = rest;
        for (var i = 1; i < _poses.Length; i++)
        {
            var part = skeleton.Parts[i - 1];
            _poses[i] = rest with { Place = part.Place, Sprite = part.Sprite };
        }
        foreach (var track in _tracks)
        {
            if (track.Animation is not { } animation) continue;
            for (var i = 0; i < animation.Tracks.Count; i++)
            {
                var moved = animation.Tracks[i];
                var at = IndexOf(skeleton, moved.Path);
                if (at >= 0) Move(ref _poses[at], at == 0 ? Vector2.Zero : skeleton.Parts[at - 1].Place, animation, moved.Property, moved.Evaluate(track.Time));
            }
        }
    }

    private static int IndexOf(Skeleton skeleton, string part)
    {
        if (part.Length == 0) return 0;
        for (var i = 0; i < skeleton.Parts.Count; i++)
            if (skeleton.Parts[i].Name == part) return i + 1;
        return -1;
    }

    private static void Move(ref Pose pose, Vector2 rest, AnimationClip animation, ClipProperty property, float value)
    {
        switch (property)
        {
            case ClipProperty.X: pose.Place.X = rest.X + value; break;
            case ClipProperty.Y: pose.Place.Y = rest.Y + value; break;
            case ClipProperty.ScaleX: pose.Scale.X = value; break;
            case ClipProperty.ScaleY: pose.Scale.Y = value; break;
            case ClipProperty.Turn: pose.Turn = value; break;
            case ClipProperty.Alpha: pose.Color = pose.Color.WithAlpha(value); break;
            case ClipProperty.Red: pose.Color = pose.Color with { R = value }; break;
            case ClipProperty.Green: pose.Color = pose.Color with { G = value }; break;
            case ClipProperty.Blue: pose.Color = pose.Color with { B = value }; break;
            case ClipProperty.Active: pose.IsHidden = value <= 0f; break;
            case ClipProperty.Sprite: pose.Sprite = animation.Sprites[(int)value]; break;
        }
    }
}
