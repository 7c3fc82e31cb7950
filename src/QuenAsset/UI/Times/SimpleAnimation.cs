/*
 * Samples the clip on the object at Time, wrapped for loops.
 */
using Engine;

namespace QuenAsset;

/// <summary>Plays a clip on its object without an animator.</summary>
public sealed class SimpleAnimation : TimeComponent
{
    [Field] private AnimationClip _animationClip = null!;

    protected override bool IsValid => _animationClip.Exists();

    protected override void Refresh()
    {
        if (!_animationClip.Exists()) return;
        // A length of zero must not reach the remainder, which would give NaN; 2.5 seconds into a
        // one-second loop sample 0.5.
        var isLooping = _animationClip is { IsLooping: true, Length: > 0f };
        _animationClip.Sample(Object, (float)(isLooping ? Time % _animationClip.Length : Time));
    }
}
