namespace Engine;

/// <summary>A stretch in which an <see cref="AnimationClip"/> plays.</summary>
public sealed class AnimationTrackClip : TimelineClip
{
    public AnimationClip? Animation { get; set; }
}

/// <summary>
/// Plays animation clips on an object one after the other, with their events. Each holds its end until the next one
/// starts; before the first one its first pose holds, so that nothing jumps into view.
/// </summary>
public sealed class AnimationTrack : TimelineTrack<AnimationTrackClip>
{
    protected internal override TrackMixer CreateMixer() => new Mixer();

    private sealed class Mixer : TrackMixer
    {
        private float[] _told = [];

        protected internal override void Rest() => Pose();

        protected internal override void OnPlay() => _told = [.. Inputs.Select(static input => MathF.BitDecrement(Math.Max(0f, input.Time)))];

        protected internal override void Process()
        {
            Pose();
            for (var i = 0; i < _told.Length; i++)
            {
                var time = Math.Min(Inputs[i].Time, Inputs[i].Duration * Inputs[i].Clip.Speed);
                if (time <= _told[i] || AnimationOf(Inputs[i]) is not { } animation || Binding is not SceneObject target) continue;
                var from = _told[i];
                _told[i] = time;
                if (target.Exists()) animation.Tell(target, from, time);
            }
        }

        private void Pose()
        {
            if (Inputs.Length == 0) return;
            var playing = Inputs[0];
            foreach (var input in Inputs)
                if (input.Time >= 0f) playing = input;
            AnimationOf(playing)?.Sample(Binding as SceneObject, Math.Clamp(playing.Time, 0f, playing.Duration * playing.Clip.Speed));
        }

        private static AnimationClip? AnimationOf(ClipInput input) => ((AnimationTrackClip)input.Clip).Animation.OrNull();
    }
}

public sealed class ActivationClip : TimelineClip;

/// <summary>Has an object active during the clips and inactive between them.</summary>
public sealed class ActivationTrack : TimelineTrack<ActivationClip>
{
    protected internal override TrackMixer CreateMixer() => new Mixer();

    private sealed class Mixer : TrackMixer
    {
        protected internal override void Rest() => Process();

        protected internal override void Process()
        {
            var isActive = false;
            foreach (var input in Inputs) isActive |= input.Time >= 0f && input.Time <= input.Duration * input.Clip.Speed;
            (Binding as SceneObject).OrNull()?.SetActive(isActive);
        }
    }
}
