using Engine;

namespace HollowLantern;

/// <summary>
/// Waits until the player has had time to look. Somebody may take a new rank and go, and find what it has opened when he is
/// back: time without a sign of him doesn't count.
/// </summary>
public sealed class TutorialSightStep : TutorialStep
{
    /// <summary>Seconds for which whoever does anything is there.</summary>
    private const double Presence = 20;

    [Field] private float _seconds;

    private long _input;
    private double _lastSign, _seen;

    internal override bool IsUnattended => IsActive && App.Clock.UnscaledTime - _lastSign >= Presence;

    public override void OnActivate() => (_input, _lastSign, _seen) = (App.Input.Count, App.Clock.UnscaledTime, 0);

    public override bool IsDone() => _seen >= _seconds;

    protected override void OnUpdate()
    {
        base.OnUpdate();
        // First the time, then the sign: what wakes a sleeping computer ends a frame of hours.
        if (!IsUnattended) _seen += App.Clock.UnscaledDelta;
        if (App.Input.Count != _input || App.Pointer.IsHeld || App.Keys.IsAnyHeld) (_input, _lastSign) = (App.Input.Count, App.Clock.UnscaledTime);
    }
}
