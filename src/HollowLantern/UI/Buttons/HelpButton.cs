using Engine;

namespace HollowLantern;

/// <summary>Explains what it stands beside: on a page of its own, in a bubble, or in a short message.</summary>
public sealed class HelpButton : Component
{
    public enum DisplayModeType { UIHelp = 0, Tooltip = 1, Toast = 2 }

    private const string PageFolder = "UI/Help";

    [Field] private DisplayModeType _displayMode;

    /// <summary>On which side the bubble stands.</summary>
    [Field] private DirectionType _direction;

    /// <summary>The text, or the name of the page, such as "UIHelp_bonus".</summary>
    [Field] private string _key = "";

    public string Key { get => _key; set => _key = value; }

    public void OnClickButton()
    {
        if (_displayMode == DisplayModeType.Toast) UIManager.Instance.ShowToast(Localization.Get(_key));
        else if (_displayMode == DisplayModeType.Tooltip) UIManager.Instance.ShowTooltip(Get<RectTransform>(), _direction, Localization.Get(_key));
        else UIManager.Instance.OpenUI<UIHelp>(PageFolder, _key);
    }
}
