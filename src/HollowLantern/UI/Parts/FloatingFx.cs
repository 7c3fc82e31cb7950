using System.Numerics;
using Engine;
using QuenAsset;

namespace HollowLantern;

/// <summary>
/// Appears at a place, rises, grows and fades, and frees itself at its end. Below a scaled parent it rises by that scale.
/// </summary>
public class FloatingFx : TimeComponent, IPoolable
{
    /// <summary>Each over the whole of its life; left out, nothing changes.</summary>
    [Field] private ToggleValue<FromTo01Curve> _positionCurve, _scaleCurve, _alphaCurve;

    /// <summary>How its life goes by, and how long it takes.</summary>
    [Field] private FromToCurve _mainCurve = FromToCurve.Linear;

    private Vector2 _startPosition;
    private float _z;

    public bool IsUsing { get; private set; }

    protected override bool IsValid => true;

    public virtual void Play(Vector2 position, float z)
    {
        (_startPosition, _z) = (position, z);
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
        var rise = _positionCurve.IsEnabled ? _positionCurve.Value.Evaluate(progress) * (Transform.Parent?.WorldScale.Y ?? 1f) : 0f;
        Transform.Position = new(_startPosition.X, _startPosition.Y + rise, _z);
        if (_scaleCurve.IsEnabled) Transform.LocalScale = new(_scaleCurve.Value.Evaluate(progress));
        if (_alphaCurve.IsEnabled) SetAlpha(_alphaCurve.Value.Evaluate(progress));
    }
}
