using Engine;

namespace HollowLantern;

/// <summary>A count or a large number that runs to its new value.</summary>
public sealed class AnimatingLabel : CountingLabel
{
    [Field] private bool _useShortNumber;

    /// <summary>Small large numbers keep decimals.</summary>
    [Field] private bool _floatingPoint;

    private bool _isLargeNumber;
    private long _value, _from, _to;
    private LargeNumber _largeNumberValue, _largeNumberFrom, _largeNumberTo;

    public void Set(long target, bool isImmediately)
    {
        (_isLargeNumber, _from, _to) = (false, _value, target);
        Begin(isImmediately);
    }

    public void Set(LargeNumber target, bool isImmediately)
    {
        (_isLargeNumber, _largeNumberFrom, _largeNumberTo) = (true, _largeNumberValue, target);
        Begin(isImmediately);
    }

    private protected override void ShowPart(float part)
    {
        part = Math.Min(1f, part);
        if (_isLargeNumber) Show(_largeNumberFrom + (_largeNumberTo - _largeNumberFrom) * part);
        else Show(_from + (long)((_to - _from) * part));
    }

    private protected override void ShowEnd()
    {
        if (_isLargeNumber) Show(_largeNumberTo);
        else Show(_to);
    }

    private void Show(long value)
    {
        _value = value;
        Write(_useShortNumber ? C.GetShortNumberString(value) : value.ToString("N0"));
    }

    private void Show(LargeNumber value)
    {
        _largeNumberValue = value;
        Write(_useShortNumber ? value.DisplayShort() : value.Display(_floatingPoint));
    }
}
