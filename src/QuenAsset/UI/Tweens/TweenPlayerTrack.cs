using Engine;

namespace QuenAsset;

/// <summary>A stretch of a timeline in which a tween player goes from its start to its end.</summary>
public sealed class TweenPlayerClip : TimelineClip;

/// <summary>Has a timeline lead a tween player. It takes one clip: after the first one that has ended the player is left alone.</summary>
public sealed class TweenPlayerTrack : TimelineTrack<TweenPlayerClip>
{
    protected override TrackMixer CreateMixer() => new TweenPlayerMixerBehaviour();
    protected override object? FindBinding(SceneObject target) => target.Get<TweenPlayer>();
}

internal sealed class TweenPlayerMixerBehaviour : TrackMixer
{
    private bool _isDone;

    protected override void OnPlay() => _isDone = false;

    protected override void Process()
    {
        if (_isDone) return;
        foreach (var input in Inputs)
        {
            if (input.Time < 0f) continue;
            if (Binding is TweenPlayer player && player.Exists()) player.Sample(input.Duration > 0f ? Math.Min(input.Time / input.Duration, 1f) : 1f);
            _isDone |= input.Time > input.Duration;
        }
    }
}
