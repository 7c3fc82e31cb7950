using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>
/// Appears at a place, rises, grows and fades, and frees itself at its end. It keeps its place within its parent, also when
/// that changes its scale.
/// </summary>
public class FloatingFx : TimeComponent, IPoolable
{
    /// <summary>Each over the whole of its life; left out, nothing changes.</summary>
    [Field] private ToggleValue<FromTo01Curve> _positionCurve, _scaleCurve, _alphaCurve;

    /// <summary>How its life goes by, and how long it takes.</summary>
    [Field] private FromToCurve _mainCurve = FromToCurve.Linear;

    /// <summary>Within its parent.</summary>
    private Vector3 _start;

    public bool IsUsing { get; private set; }

    protected override bool IsValid => true;

    public virtual void Play(Vector2 position, float z)
    {
        _start = Transform.Parent?.FromWorld(new(position, z)) ?? new(position, z);
        if (Object.IsActive && Enabled) Reset(); // It hadn't come to its end.
        Enabled = true;
        Object.SetActive(true);
        IsUsing = true;
    }

    public virtual void Stop()
    {
        Enabled = false;
        Object.SetActive(false);
        IsUsing = false;
    }

    protected virtual void SetAlpha(float alpha) { }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (Time >= _mainCurve.Duration) Stop();
    }

    protected override void Refresh()
    {
        var progress = _mainCurve.Evaluate((float)Time);
        var rise = _positionCurve.IsEnabled ? _positionCurve.Value.Evaluate(progress) : 0f;
        Transform.LocalPosition = _start with { Y = _start.Y + rise };
        if (_scaleCurve.IsEnabled) Transform.LocalScale = new(_scaleCurve.Value.Evaluate(progress));
        if (_alphaCurve.IsEnabled) SetAlpha(_alphaCurve.Value.Evaluate(progress));
    }
}
