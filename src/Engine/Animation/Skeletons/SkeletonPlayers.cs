namespace Engine;

/// <summary>Either form of a playing figure.</summary>
public interface ISkeletonPlayer
{
    SkeletonState State { get; }

    /// <summary>Begins anew: at rest, with the usual animation.</summary>
    void Init();

    /// <summary>Moves the animations on by hand.</summary>
    void Advance(float seconds);

    /// <summary>Shows the pose of now.</summary>
    void Apply();
}

/// <summary>A figure of the world, with its foot at the object's position.</summary>
public sealed class SkeletonRenderer : WorldDrawable, ISkeletonPlayer
{
    private readonly SkeletonMotion _motion;

    public SkeletonRenderer() => _motion = new(this);

    public Skeleton? Skeleton { get => _motion.Skeleton; set => _motion.SetSkeleton(value); }

    /// <summary>Loops on track 0 from the start.</summary>
    public string Animation { get => _motion.Animation; set => _motion.SetAnimation(value); }

    public TimeMode TimeMode { get => _motion.TimeMode; set => _motion.TimeMode = value; }
    public SkeletonState State => _motion.State;
    public void Init() => _motion.Init();
    public void Advance(float seconds) => _motion.Advance(seconds);
    public void Apply() => MarkMesh();

    protected override void OnEnable() => _motion.SetLive(true);
    protected override void OnDisable() => _motion.SetLive(false);
    protected override void Build(MeshBuilder mesh) => State.Build(mesh, Color);
}

/// <summary>A figure of the interface, with its foot at the rectangle's pivot.</summary>
public sealed class SkeletonGraphic : Graphic, ISkeletonPlayer
{
    private readonly SkeletonMotion _motion;

    public SkeletonGraphic() => _motion = new(this);

    public Skeleton? Skeleton { get => _motion.Skeleton; set => _motion.SetSkeleton(value); }

    /// <summary>Loops on track 0 from the start.</summary>
    public string Animation { get => _motion.Animation; set => _motion.SetAnimation(value); }

    public TimeMode TimeMode { get => _motion.TimeMode; set => _motion.TimeMode = value; }
    public SkeletonState State => _motion.State;
    public void Init() => _motion.Init();
    public void Advance(float seconds) => _motion.Advance(seconds);
    public void Apply() => MarkMesh();

    protected override void OnEnable() => _motion.SetLive(true);
    protected override void OnDisable() => _motion.SetLive(false);
    protected override void Build(MeshBuilder mesh) => State.Build(mesh, Color);
}

/// <summary>What both forms share: the clock, the usual animation, and the pose after the frame's updates.</summary>
internal sealed class SkeletonMotion
{
    private readonly Drawable _owner;
    private readonly Action _step, _apply;
    private bool _isLive, _isPoseNew;

    public SkeletonMotion(Drawable owner) => (_owner, _step, _apply) = (owner, Step, Apply);

    public SkeletonState State { get; } = new();
    public Skeleton? Skeleton { get; private set; }
    public string Animation { get; private set; } = "";
    public TimeMode TimeMode { get; set; }

    public void SetSkeleton(Skeleton? skeleton)
    {
        Skeleton = skeleton;
        Init();
    }

    public void SetAnimation(string animation)
    {
        Animation = animation;
        Init();
    }

    public void Init()
    {
        State.Init(Skeleton);
        State.SetAnimation(0, Animation, isLooping: true);
        _owner.MarkMesh();
    }

    public void Advance(float seconds) => State.Update(seconds);

    public void SetLive(bool isLive)
    {
        if (_isLive == isLive) return;
        _isLive = isLive;
        var callbacks = _owner.App.FrameCallbacks;
        if (isLive)
        {
            callbacks.Register(UpdatePhase.Update, _step);
            callbacks.Register(UpdatePhase.AfterUpdate, _apply);
        }
        else
        {
            callbacks.Unregister(UpdatePhase.Update, _step);
            callbacks.Unregister(UpdatePhase.AfterUpdate, _apply);
        }
    }

    private void Step()
    {
        if (!State.IsMoving) return;
        State.Update(_owner.App.Clock.DeltaOf(TimeMode));
        _isPoseNew = true;
    }

    private void Apply()
    {
        if (!_isPoseNew && !State.IsMoving) return;
        _isPoseNew = false;
        _owner.MarkMesh();
    }
}
