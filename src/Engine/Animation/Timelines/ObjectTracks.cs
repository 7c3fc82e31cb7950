namespace Engine;

/// <summary>A stretch in which an <see cref="AnimationClip"/> plays.</summary>
public sealed class AnimationTrackClip : TimelineClip
{
    public AnimationClip? Animation { get; set; }
}

/// <summary>Plays animation clips on an object one after the other. Each holds its end until the next one starts.</summary>
public sealed class AnimationTrack : TimelineTrack<AnimationTrackClip>
{
    protected internal override TrackMixer CreateMixer() => new Mixer();

    private sealed class Mixer : TrackMixer
    {
        protected internal override void Process()
        {
            // Before the first start its first pose holds, so that nothing jumps into view.
            if (Inputs.Length == 0) return;
            var playing = Inputs[0];
            foreach (var input in Inputs)
                if (input.Time >= 0f) playing = input;
            ((AnimationTrackClip)playing.Clip).Animation.OrNull()?.Sample(Binding as SceneObject, Math.Clamp(playing.Time, 0f, playing.Duration));
        }
    }
}

public sealed class ActivationClip : TimelineClip;

/// <summary>Has an object active during the clips and inactive between them.</summary>
public sealed class ActivationTrack : TimelineTrack<ActivationClip>
{
    protected internal override TrackMixer CreateMixer() => new Mixer();

    private sealed class Mixer : TrackMixer
    {
        protected internal override void Process()
        {
            var isActive = false;
            foreach (var input in Inputs) isActive |= input.Time >= 0f && input.Time <= input.Duration * input.Clip.Speed;
            (Binding as SceneObject).OrNull()?.SetActive(isActive);
        }
    }
}
