using Engine;

namespace HollowLantern;

/// <summary>
/// A message with a button or two, above whatever is open; several can lie over each other. It may also show things, and a
/// warning that wants the button held. Open it with one of its static operations; it is left by its buttons or the back key.
/// </summary>
[UIResourcePath("UI/Common", "UICommon"), UIManage(UIInstanceType.Multi, UICachingType.NonCaching)]
public sealed partial class UICommon : UIPopup
{
    public enum LayoutType { Button1 = 0, Button2 = 1 }

    [Field] private LocalizationText?[] _textTitle = [];
    [Field] private LocalizationText?[] _textWarning = [];
    [Field] private LocalizationText?[] _textMessage = [];

    /// <summary>Its states are called as the layouts, in lower case.</summary>
    [Field] private ToggleGroupComponent? _toggleState;
    [Field] private LocalizationText?[] _textConfirm = [];
    [Field] private LocalizationText?[] _textCancel = [];

    /// <summary>Take the seconds that the button must be held.</summary>
    [Field] private LocalizationText?[] _textWarningConfirmDuration = [];
    [Field] private Gauge? _gaugeWarningConfirm;
    [Field] private ToggleComponent? _toggleWarning;
    [Field] private ToggleComponent? _toggleElements;
    [Field] private ElementPanel? _elementPanel;

    public event Action<UICommon>? OnConfirm, OnCancel;

    public LayoutType Layout { get; set; }
    public ElementPanel? ElementPanel => _elementPanel;

    /// <summary>Without a text that of the template stays.</summary>
    public void SetContent(string? title, string? message)
    {
        SetCaption(_textTitle, title);
        SetCaption(_textMessage, message);
    }

    /// <summary>A message that names a price, with the icon of what is paid before the number.</summary>
    public void SetPriceMessage(string textKey, in ElementId money, string amount)
    {
        SetCaption(_textMessage, Localization.SafeFormat(textKey, amount));
        ResourceManager.Instance.LoadIcon(money, icon =>
        {
            if (!this.Exists() || !icon.Exists()) return;
            foreach (var message in _textMessage)
                if (message?.Text is { } text) text.Sprites = [icon];
            SetCaption(_textMessage, Localization.SafeFormat(textKey, "<sprite=0>" + amount));
        });
    }

    public void SetElement(ElementInfo info, ElementPanel.OptionData? optionData = null)
    {
        if (_elementPanel.Exists()) _elementPanel.SetElement(info, optionData);
        E.SetToggle(_toggleElements, true);
    }

    /// <summary>None at all hide the list.</summary>
    public void SetElements(IEnumerable<ElementInfo>? infos, ElementPanel.OptionData? optionData = null)
    {
        if (_elementPanel.Exists()) _elementPanel.SetElements(infos, optionData);
        E.SetToggle(_toggleElements, infos is not null);
    }

    public void SetButton1(string? confirm) => SetButtons(LayoutType.Button1, confirm, null);
    public void SetButton2(string? confirm, string? cancel) => SetButtons(LayoutType.Button2, confirm, cancel);

    public void OnClickConfirm()
    {
        OnConfirm.SafeInvoke(this);
        Close();
    }

    public void OnClickCancel()
    {
        OnCancel.SafeInvoke(this);
        Close();
    }

    public void OnClickHyperlink(string url) => App.Device.OpenAddress(url);

    protected override void OnClickDimmedScreen() { }

    protected override bool OnBackKey()
    {
        if (!IsInteractable) return true;
        if (Layout == LayoutType.Button2) OnClickCancel();
        else if (_isWarning) Close(); // What wants to be held isn't done by a key.
        else OnClickConfirm();
        return true;
    }

    private void SetButtons(LayoutType layout, string? confirm, string? cancel)
    {
        Layout = layout;
        SetCaption(_textConfirm, confirm);
        SetCaption(_textCancel, cancel);
        E.SetToggle(_toggleState, layout.ToString().ToLowerInvariant());
    }

    private static void SetCaption(LocalizationText?[] texts, string? text)
    {
        if (!string.IsNullOrEmpty(text)) E.SetText(texts, text);
    }
}
