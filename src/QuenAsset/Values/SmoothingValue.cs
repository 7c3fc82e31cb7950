namespace QuenAsset;

/// <summary>A counter that runs after its value in steps, large ones first.</summary>
public sealed class SmoothingValue(int value, float lerp, int small)
{
    private int _value = value;
    private bool _isMarkDirty = true;

    public SmoothingValue(float lerp, int small) : this(0, lerp, small) { }

    /// <summary>The number to show now.</summary>
    public int Display { get; set; } = value;

    /// <summary>How far the number shown has still to go.</summary>
    public int Reserved { get; set; }

    /// <summary>The part of the way that a step takes.</summary>
    public float Lerp { get; set; } = lerp;

    /// <summary>On a way shorter than this, steps are 1.</summary>
    public int Small { get; set; } = small;

    /// <summary>The number to arrive at.</summary>
    public int Value
    {
        get => _value;
        set
        {
            Reserved += value - _value;
            _value = value;
        }
    }

    /// <summary>Lets the next update report a change.</summary>
    public void MarkDirty() => _isMarkDirty = true;

    /// <summary>Takes one step, or all of them. True when there is something new to show.</summary>
    public bool Update(bool isImmediately)
    {
        var hasChanged = Reserved != 0 || _isMarkDirty;
        var step = isImmediately ? Reserved : NextStep();
        Display += step;
        Reserved -= step;
        _isMarkDirty = false;
        return hasChanged;
    }

    private int NextStep()
    {
        var oneUnit = Math.Sign(Reserved);
        if (Math.Abs((long)Reserved) < Small) return oneUnit;
        var step = (int)MathF.Ceiling(Lerp * Reserved);
        // Rounded up, a short way down would take steps of nothing and never end.
        return step == 0 ? oneUnit : step;
    }
}
