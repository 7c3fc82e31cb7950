using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>
/// Waits until the player has had time to look. Somebody may take a new rank and go, and find what it has opened when he is
/// back: time without a sign of him doesn't count.
/// </summary>
public sealed class TutorialSightStep : TutorialStep
{
    /// <summary>Seconds for which whoever moves the pointer or presses a key is there.</summary>
    private const double Presence = 20;

    [Field] private float _seconds;

    private Vector2 _pointer;
    private double _lastSign, _seen;

    public override void OnActivate() => (_pointer, _lastSign, _seen) = (App.Pointer.Position, App.Clock.UnscaledTime, 0);

    public override bool IsDone() => _seen >= _seconds;

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (App.Pointer.Position != _pointer || App.Pointer.IsHeld || App.Keys.IsAnyHeld) (_pointer, _lastSign) = (App.Pointer.Position, App.Clock.UnscaledTime);
        if (App.Clock.UnscaledTime - _lastSign < Presence) _seen += App.Clock.UnscaledDelta;
    }
}
