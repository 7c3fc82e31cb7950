namespace Engine;

/// <summary>A volume that never jumps: it takes 10 ms to each new value.</summary>
internal struct Glide
{
    private const int Frames = 512;

    private float _target, _step;

    public float Value { get; private set; }

    public readonly bool IsMoving => Value != _target;

    /// <summary>At nothing, and to stay there.</summary>
    public readonly bool IsSilent => Value == 0f && _target == 0f;

    /// <summary>Jumps after all, where nobody can hear it.</summary>
    public void Set(float value) => Value = _target = value;

    public void Aim(float target)
    {
        if (target == _target) return;
        (_target, _step) = (target, (target - Value) / Frames);
    }

    public float Next()
    {
        var next = Value + _step;
        return Value = _step > 0f ? Math.Min(next, _target) : Math.Max(next, _target);
    }
}
