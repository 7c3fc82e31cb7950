using Engine;

namespace HollowLantern;

/// <summary>The part of a skill's plan that fires bullets.</summary>
public sealed class BulletTrack : TimelineTrack<BulletClip>
{
    protected override TrackMixer CreateMixer() => new BulletMixerBehaviour();
    protected override object? FindBinding(SceneObject target) => target.Get<GameSkill>();
}

public sealed class BulletClip : TimelineClip
{
    public BulletBehaviour Template { get; set; } = new();

    protected override object CreateInstance() => Template.Copy();
}

/// <summary>
/// Asks the clocks of all clips, and tells the skill who is due: once a frame for each, so who comes late catches up in the
/// frames that follow. One clip that has finished ends its whole track.
/// </summary>
public sealed class BulletMixerBehaviour : TrackMixer
{
    private bool _isDone;

    protected override void OnPlay()
    {
        foreach (var input in Inputs) ((BulletBehaviour)input.Instance!).Invocator.Ready(input.Duration);
        _isDone = false;
    }

    protected override void Process()
    {
        if (_isDone) return;
        foreach (var input in Inputs)
        {
            var clip = (BulletBehaviour)input.Instance!;
            if (input.Time < 0f || !clip.IsValid) continue;
            var time = Math.Min(input.Time, input.Duration);
            if (clip.Invocator.Check(time)) (Binding as GameSkill)?.OnTimelineEvent(clip, time - clip.Invocator.LastInvokedTime);
            else if (clip.Invocator.IsFinished)
            {
                _isDone = true;
                return;
            }
        }
    }
}
