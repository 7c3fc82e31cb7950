using System.Numerics;
using Engine;

namespace QuenAsset;

/// <summary>Follows a curve of its own on each axis; an axis without one is left alone.</summary>
public abstract class AxisTimeComponent : TimeComponent
{
    private static readonly ToggleValue<FromToCurve> Off = new() { Value = FromToCurve.Sine };

    [Field] private ToggleValue<FromToCurve> _xCurve = Off, _yCurve = Off, _zCurve = Off;

    protected override bool IsValid => true;

    protected ref readonly ToggleValue<FromToCurve> CurveOf(int axis) => ref axis == 0 ? ref _xCurve : ref axis == 1 ? ref _yCurve : ref _zCurve;

    /// <summary>The curves at the current time on top of a start; what has no curve stays as it is.</summary>
    protected Vector3 Along(Vector3 start, Vector3 current)
    {
        for (var axis = 0; axis < 3; axis++)
            if (CurveOf(axis).IsEnabled) current[axis] = start[axis] + CurveOf(axis).Value.Evaluate(Time);
        return current;
    }
}
