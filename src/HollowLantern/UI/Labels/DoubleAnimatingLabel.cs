using Engine;

namespace HollowLantern;

/// <summary>A number of one's own format that runs to its new value, past it too when the easing does so.</summary>
public sealed class DoubleAnimatingLabel : CountingLabel
{
    [Field] private string _format = "{0}";

    private double _value, _from, _to;

    public void Set(double target, bool isImmediately)
    {
        (_from, _to) = (_value, target);
        Begin(isImmediately);
    }

    private protected override void ShowPart(float part) => Show(_from + (_to - _from) * part);
    private protected override void ShowEnd() => Show(_to);

    private void Show(double value)
    {
        _value = value;
        Write(string.Format(_format, value));
    }
}
