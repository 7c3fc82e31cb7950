using System.Collections;
using Engine;

namespace QuenAsset;

public partial class UIPanel
{
    /// <summary>What moves a panel when it comes or goes.</summary>
    public enum AnimationType { Curve = 0, Animator = 1, TweenPlayer = 2 }

    /// <summary>One way of a panel, in or out. Without the thing that <see cref="Type"/> names it takes no time.</summary>
    public sealed class AnimationInfo
    {
        public AnimationType Type;
        public UICurveAsset? Curve;

        /// <summary>Plays its state "Show" or "Hide".</summary>
        public Animator? Animator;

        public TweenPlayer? TweenPlayer;

        /// <summary>Bends the time in which it plays.</summary>
        public Easing? TimeEasing = new(new Interpolation(InterpolationKind.Linear));

        public bool ReverseTime;

        /// <summary>The sound with which it begins.</summary>
        [Field(Names = "sound")] public string SfxKey = "";

        /// <summary>Only the panel leads the tweens.</summary>
        internal void OnAwake()
        {
            if (TweenPlayer.Exists()) TweenPlayer.Enabled = false;
        }

        internal void OnValidate(TimeMode time)
        {
            if (TweenPlayer.Exists()) TweenPlayer.SampleOnAwake = false;
            if (Animator.Exists()) Animator.TimeMode = time;
        }

        /// <summary>Takes the pose of a ratio of the way; an animator plays by itself.</summary>
        internal void Pose(UIPanel panel, float time, float duration)
        {
            if (Type == AnimationType.Curve && Curve.Exists())
                Curve.Data.Apply(panel._mainPanel, panel._canvasGroup, GetTime(time, duration, TimeEasing, ReverseTime));
            else if (Type == AnimationType.TweenPlayer && TweenPlayer.Exists())
                TweenPlayer.Sample(GetNormalizedTime(duration > 0f ? Math.Min(time / duration, 1f) : 1f, TimeEasing, ReverseTime));
        }

        internal void PlayState(int state, float normalizedTime)
        {
            Animator!.KeepsStateWhenDisabled = true;
            Animator.Enabled = true;
            Animator.Play(state, 0, normalizedTime);
        }

        /// <summary>Seconds of the way; null when there is nothing that moves.</summary>
        internal float? Duration => Type switch
        {
            AnimationType.Curve when Curve.Exists() => Curve.Data.Duration,
            AnimationType.Animator when Animator.Exists() => Animator.CurrentLength,
            AnimationType.TweenPlayer when TweenPlayer.Exists() => TweenPlayer.Duration,
            _ => null,
        };
    }

    /// <summary>The way in, frame by frame.</summary>
    protected virtual IEnumerator ShowRoutine() => Play(_showAnimation, _animatorState_Show, OnShow, ShowImmediatelyRoutine);

    /// <summary>The way out, frame by frame.</summary>
    protected virtual IEnumerator HideRoutine() => Play(_hideAnimation, _animatorState_Hide, OnHide, HideImmediatelyRoutine);

    /// <summary>The end of the way in, at once and with all sub-panels.</summary>
    protected virtual void ShowImmediatelyRoutine()
    {
        End(_showAnimation, _animatorState_Show);
        foreach (var panel in _subPanels)
            if (panel.Exists()) panel.ShowImmediately();
        OnShow(1f);
    }

    /// <summary>The end of the way out, at once and with all sub-panels.</summary>
    protected virtual void HideImmediatelyRoutine()
    {
        End(_hideAnimation, _animatorState_Hide);
        foreach (var panel in _subPanels)
            if (panel.Exists()) panel.HideImmediately();
        OnHide(1f);
    }

    private IEnumerator Play(AnimationInfo? info, int state, Action<float> onRatio, Action immediately)
    {
        if (info is { Type: AnimationType.Animator } && info.Animator.Exists()) info.PlayState(state, 0f);
        if (info?.Duration is not { } duration)
        {
            immediately();
            yield break;
        }
        for (var time = 0f; time < duration;)
        {
            time += _ignoreTimeScale ? App.Clock.UnscaledDelta : App.Clock.Delta;
            info.Pose(this, time, duration);
            onRatio(info.Type == AnimationType.Animator ? time / duration : Math.Min(time / duration, 1f));
            yield return null;
        }
        info.Pose(this, duration, duration);
        onRatio(1f);
    }

    private void End(AnimationInfo? info, int state)
    {
        if (info is { Type: AnimationType.Animator } && info.Animator.Exists()) info.PlayState(state, 1f);
        else if (info?.Duration is { } duration) info.Pose(this, duration, duration);
    }

    private static float GetTime(float time, float duration, Easing? easing, bool isReverseTime)
    {
        if (easing is null) return isReverseTime ? duration - time : time;
        var ratio = duration > 0f ? time / duration : 0f;
        return (isReverseTime ? 1f - easing.Eval(1f - ratio) : easing.Eval(ratio)) * duration;
    }

    private static float GetNormalizedTime(float ratio, Easing? easing, bool isReverseTime)
    {
        var time = easing?.Eval(ratio) ?? ratio;
        return isReverseTime ? 1f - time : time;
    }
}
