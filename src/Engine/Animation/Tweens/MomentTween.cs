namespace Engine;

/// <summary>
/// Does something once when the time passes a critical value, and again only after it has gone back below. A jump to
/// the very end does nothing.
/// </summary>
public abstract class MomentTween : Tween
{
    private bool _isDone;

    /// <summary>The progress, from 0 to 1, that has to be passed.</summary>
    public float CriticalValue { get; set; }

    internal override bool MovesSameAs(Tween other) => false;

    /// <summary>What there is to do.</summary>
    protected abstract void Call();

    protected override void Apply(float progress)
    {
        var factor = Easing.Evaluate(progress);
        if (factor < 1f && factor > CriticalValue)
        {
            if (_isDone) return;
            _isDone = true;
            Call();
        }
        else if (factor < CriticalValue) _isDone = false;
    }
}

/// <summary>Runs the calls that a template wired, and an event, at its moment.</summary>
public sealed class CallTween : MomentTween
{
    public WiredEvent OnCall { get; set; }
    public event Action? Called;

    protected override void Call()
    {
        OnCall.Invoke();
        Called.Raise(Object!.Scene.App.Log);
    }
}
