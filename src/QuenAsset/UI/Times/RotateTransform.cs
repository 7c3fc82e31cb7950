/*
 * Init keeps the angle the object has when it is created. Ready draws a random start and random
 * flips each time it is switched on, and Refresh hands the sum of kept and random angle to Along
 * before it flips.
 */
using System.Numerics;
using Engine;

namespace QuenAsset;

/// <summary>Turns its object; the curves give degrees. Each time it is switched on it may begin elsewhere or turn the other way.</summary>
public sealed class RotateTransform : AxisTimeComponent
{
    [Field] private Axes _randomStart, _randomFlip;
    private Vector3 _initialAngle, _random;
    private Axes _flip;

    protected override void Init() => _initialAngle = Transform.LocalEuler;

    protected override void Ready()
    {
        (_random, _flip) = (Vector3.Zero, Axes.None);
        // The start is the curve's own value at a random moment of its duration, so an axis
        // without an enabled curve gets none.
        for (var axis = 0; axis < 3; axis++)
            if (_randomStart.Has(axis) && CurveOf(axis) is { IsEnabled: true, Value: var curve })
                _random[axis] = curve.Evaluate(App.Random.Value * curve.Duration);
        for (var axis = 0; axis < 3; axis++)
            if (_randomFlip.Has(axis) && App.Random.Value < 0.5f) _flip |= AxesExtension.Of(axis);
    }

    /// <summary>
    /// Cleared first, because the base goes on to a Refresh that reads both fields.
    /// </summary>
    public override void Reset()
    {
        (_random, _flip) = (Vector3.Zero, Axes.None);
        base.Reset();
    }

    protected override void Refresh()
    {
        var now = Transform.LocalEuler;
        var angle = Along(_initialAngle + _random, now);
        for (var axis = 0; axis < 3; axis++)
            if (_flip.Has(axis) && CurveOf(axis).IsEnabled) angle[axis] = -angle[axis];
        Transform.LocalEuler = angle;
    }
}
