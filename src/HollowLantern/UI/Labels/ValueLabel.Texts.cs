using System.Text;
using Engine;

namespace HollowLantern;

/// <summary>The text, put together from its elements.</summary>
public partial class ValueLabel
{
    public enum ElementType { Value = 0, ComparingValue = 1, Custom = 2 }

    /// <summary>A part of the text.</summary>
    /// <param name="Format">Takes the number as {0}. Of a <see cref="ElementType.Custom"/> part it is the text itself.</param>
    /// <param name="TextKey">A text that takes all this as its {0}.</param>
    public readonly record struct ElementInfo(ElementType Type, string? Format = null, string? TextKey = null);

    public readonly record struct TextInfo(string? Text, string? TextKey);

    private readonly StringBuilder _whole = new(256);
    private string? _displayText;
    private string? _alertColorText;

    private void ShowText(long comparing, LargeNumber largeComparing)
    {
        if (!_text.Exists()) return;
        _whole.Clear();
        foreach (var element in _textElements) Append(element, comparing, largeComparing);
        if (_displayText is null || !_whole.Equals(_displayText))
        {
            _displayText = _whole.ToString();
            E.SetText(_text, _displayText);
        }
        _text.Object.SetActive(!_inactiveTextIfEmpty || _whole.Length > 0);
    }

    private void Append(ElementInfo element, long comparing, LargeNumber largeComparing)
    {
        var isColored = element.Type == ElementType.Value && IsAlert;
        if (isColored) _whole.Append("<color=#").Append(_alertColorText ??= AlertColor.ToHexString(includeAlpha: false)).Append('>');
        if (element.Type == ElementType.Value && IsError)
        {
            _whole.Append(string.IsNullOrEmpty(_errorValueSetting.TextKey) ? _errorValueSetting.Text : Localization.Get(_errorValueSetting.TextKey));
        }
        else
        {
            var text = element.Type switch
            {
                ElementType.Value => Format(element.Format, NumberText(Value, LargeNumberValue)),
                ElementType.ComparingValue => Format(element.Format, NumberText(comparing, largeComparing)),
                _ => element.Format ?? "",
            };
            _whole.Append(string.IsNullOrEmpty(element.TextKey) ? text : Localization.SafeFormat(element.TextKey, text));
        }
        if (isColored) _whole.Append("</color>");
    }

    private Color AlertColor => _alertColor.IsEnabled ? _alertColor.Value : GlobalResource.Instance?.CommonData.UIData.CurrencyAlertColor ?? _alertColor.Value;

    private string NumberText(long count, LargeNumber largeNumber) =>
        _isLargeNumber ? largeNumber.Display(_floatingPointForLargeNumber) : _useShortNumber ? C.GetShortNumberString(count) : count.ToString();

    private static string Format(string? format, string number)
    {
        if (string.IsNullOrEmpty(format)) return number;
        try
        {
            return string.Format(format, number);
        }
        catch (FormatException)
        {
            return format;
        }
    }
}
