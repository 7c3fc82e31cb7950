using Engine;

namespace HollowLantern;

/// <summary>From the player's data to what is shown. Only a change costs anything.</summary>
public partial class ValueLabel
{
    private (long Value, long Comparing, bool IsError)? _last;
    private (LargeNumber Value, LargeNumber Comparing, bool IsError)? _lastLarge;
    private bool _isAlertShown;

    /// <summary>The player's data don't know the element.</summary>
    public bool IsError { get; private set; }
    public ValueStateTypeFlag ValueState { get; private set; }

    /// <summary>0 for a large number.</summary>
    public long Value { get; private set; }

    /// <summary>0 for a plain count.</summary>
    public LargeNumber LargeNumberValue { get; private set; }
    public bool IsAlert { get; private set; }

    /// <param name="isImmediately">False lets the number run to its new value, if there is an <see cref="AnimatingLabel"/>.</param>
    public void Refresh(bool isImmediately)
    {
        Init();
        if (!_isCustomIcon) E.LoadIcon(_icon, _elementId);

        var comparing = _comparingFunc?.Invoke() ?? _comparingValue;
        var largeComparing = _largeComparingFunc?.Invoke() ?? _largeNumberComparingValue;
        var isChanged = _isLargeNumber ? Take(ReadLarge(), largeComparing) : Take(ReadCount(), comparing);

        var isAlert = (_valueAlertType & ValueState) != 0;
        // The template may begin with either look, so the first one is always written.
        var isAlertChanged = isAlert != IsAlert || !_isAlertShown && _valueAlertType != 0;
        (IsAlert, _isAlertShown) = (isAlert, true);
        if ((isChanged || isAlertChanged) && !_isCustomText) ShowText(comparing, largeComparing);
        if (isAlertChanged && !_isCustomToggle) E.SetToggle(_toggleAlert, isAlert);
        if (isChanged)
        {
            ShowGauge(comparing, largeComparing);
            if (_animatingLabel.Exists() && _isLargeNumber) _animatingLabel.Set(LargeNumberValue, isImmediately);
            else if (_animatingLabel.Exists()) _animatingLabel.Set(Value, isImmediately);
        }
        OnRefreshed.SafeInvoke();
    }

    private LargeNumber ReadLarge()
    {
        IsError = false;
        if (_largeValueFunc is not null) return _largeValueFunc();
        IsError = !UserData.Data.TryGetLargeNumberValue(out var value, _elementId);
        return value - UIManager.Instance.GetAnimatingValue(Announced);
    }

    private long ReadCount()
    {
        IsError = false;
        if (_valueFunc is not null) return _valueFunc();
        IsError = !UserData.Data.TryGetValue(out long value, _elementId);
        return value - UIManager.Instance.GetAnimatingValue(Announced).ToLong();
    }

    private bool Take(LargeNumber value, LargeNumber comparing)
    {
        if (_lastLarge == (value, comparing, IsError)) return false;
        _lastLarge = (value, comparing, IsError);
        (Value, LargeNumberValue) = (0, value);
        ValueState = StateOf(value.CompareTo(LargeNumber.Zero), value.CompareTo(comparing));
        return true;
    }

    private bool Take(long value, long comparing)
    {
        if (_last == (value, comparing, IsError)) return false;
        _last = (value, comparing, IsError);
        (Value, LargeNumberValue) = (value, LargeNumber.Zero);
        ValueState = StateOf(value.CompareTo(0), value.CompareTo(comparing));
        return true;
    }

    private static ValueStateTypeFlag StateOf(int besideZero, int besideOther) =>
        (besideZero == 0 ? ValueStateTypeFlag.Zero : besideZero > 0 ? ValueStateTypeFlag.OverZero : 0) |
        (besideOther == 0 ? ValueStateTypeFlag.Equal : ValueStateTypeFlag.NotEqual | (besideOther < 0 ? ValueStateTypeFlag.Less : ValueStateTypeFlag.Greater));

    private void ShowGauge(long comparing, LargeNumber largeComparing)
    {
        if (!_gauge.Exists()) return;
        if (!_isLargeNumber)
        {
            _gauge.Set(Value, _gaugeMinFunc?.Invoke() ?? _gaugeMin, comparing);
            return;
        }
        var min = _largeGaugeMinFunc?.Invoke() ?? _largeNumberGaugeMin;
        _gauge.Set(min >= largeComparing ? 1f : (LargeNumberValue / (largeComparing - min)).ToFloat(), 0f, 1f);
    }

    /// <summary>The next refresh shows everything anew.</summary>
    private void ClearCache() => (_last, _lastLarge, _displayText) = (null, null, null);
}
