using Engine;

namespace HollowLantern;

/// <summary>Switches how many levels are bought with one press: 1, 10, 100 or as many as can be paid.</summary>
public sealed class UpgradeCountButton : UIComponent
{
    [Field] private LocalizationText? _textCount;

    /// <summary>The save that it listens to; another one may be loaded meanwhile.</summary>
    private UserData _save = UserData.Data;

    public void OnClickButton()
    {
        UserData.Data.UpgradeButtonCount = UserData.Data.UpgradeButtonCount switch { < 1 => 1, < 10 => 10, < 100 => 100, _ => 0 };
        Refresh();
    }

    public void Refresh()
    {
        if (UserData.Data.UpgradeButtonCount is > 0 and var count) E.SetText(_textCount, $"x{count}");
        else E.SetTextKey(_textCount, "max");
    }

    protected override void OnEnable()
    {
        _save = UserData.Data;
        _save.OnUpgradeButtonCountChanged += Refresh;
        Refresh();
    }

    protected override void OnDisable() => _save.OnUpgradeButtonCountChanged -= Refresh;
}
