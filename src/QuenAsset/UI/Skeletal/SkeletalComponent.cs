using Engine;

namespace QuenAsset;

/// <summary>One way to a figure, whether it stands in the world or on the interface. It begins anew whenever it is shown.</summary>
public abstract class SkeletalComponentBase : Component
{
    public Skeleton? Skeleton => Player?.State.Skeleton;

    protected ISkeletonPlayer? Player => Get<ISkeletonPlayer>();

    public void Init() => Player?.Init();

    /// <summary>At rest, with nothing playing.</summary>
    public void ClearState()
    {
        Player?.State.Clear();
        Player?.Apply();
    }

    public void UpdateAnimation(float deltaTime) => Player?.Advance(deltaTime);

    /// <summary>Shows the pose of now.</summary>
    public void ApplyAfterUpdates() => Player?.Apply();

    /// <summary>An animation by its name, or null.</summary>
    public AnimationClip? FindAnimation(string? animationName) => string.IsNullOrEmpty(animationName) ? null : Skeleton?.FindAnimation(animationName);

    protected override void OnEnable() => Init();
}

/// <summary>A figure in the world.</summary>
[Requires(typeof(SkeletonRenderer))]
public sealed class SkeletalComponent : SkeletalComponentBase;

/// <summary>A figure on the interface.</summary>
[Requires(typeof(SkeletonGraphic))]
public sealed class UISkeletalComponent : SkeletalComponentBase;

/// <summary>Plays an animation once, each time its figure is shown.</summary>
public sealed class SkeletalAnimationPlayer : Component
{
    [Field] private int _trackIndex;
    [Field] private string _animationName = "";

    protected override void OnEnable() => Get<ISkeletonPlayer>()?.State.SetAnimation(_trackIndex, _animationName, isLooping: false);
}
