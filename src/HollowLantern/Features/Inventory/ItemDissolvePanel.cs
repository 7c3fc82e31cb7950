/*
 * Shows what the chosen copies would yield and takes them apart after a confirmation. The choice
 * itself lives in the InventoryPanel given to Init, whose Show calls Refresh after each redraw. A
 * click opens the confirmation, Dissolve runs the command, and on success an effect may play
 * before the reward window opens. From then until that window closes _isBusy holds off further
 * dissolving and keeps the displayed rewards as they are.
 */
using Engine;

namespace HollowLantern;

/// <summary>Takes copies apart. With precious ones among them the yes must be held.</summary>
public sealed class ItemDissolvePanel : UIComponent
{
    /// <summary>
    /// The lowest grade that brings up the warning; CountPrecious counts it and all above.
    /// </summary>
    private const MasterExtendedGradeType Precious = MasterExtendedGradeType.Legendary;
    private const float WarningSeconds = 3f;

    [Field] private ElementPanel _rewards = null!;
    [Field] private LocalizationText _textCount = null!, _textHighGradeCount = null!;

    /// <summary>On while the chosen copies yield something, and while there are copies of the grades that are chosen at once.</summary>
    [Field] private ToggleComponent _toggleDissolve = null!, _toggleAutoSelect = null!;
    [Field] private SceneObject _keys = null!;
    [Field] private FxPlayer? _fxDissolve;

    private InventoryPanel _panel = null!;
    /// <summary>
    /// Raised only after a successful dissolve and lowered when the reward window closes.
    /// </summary>
    private bool _isBusy;

    internal void Init(InventoryPanel panel) => _panel = panel;

    internal void Refresh()
    {
        var isShown = _panel.UIMode == InventoryPanel.UIModeType.Dissolve;
        Object.SetActive(isShown);
        _keys.SetActive(isShown);
        // Visibility is set before this, so the panel follows the mode even while busy.
        if (!isShown || _isBusy || _panel.GameData is not { } data) return;
        List<ElementInfo> rewards = [];
        foreach (var id in _panel.Selected)
        {
            // Each copy can give two rewards. They are gathered into one list, which also decides
            // whether the dissolve button is on.
            var (first, second) = _panel.Kind.DissolveReward(id);
            if (first.IsValid) C.Merge(rewards, first);
            if (second.IsValid) C.Merge(rewards, second);
        }
        _rewards.SetElements(rewards);
        var precious = CountPrecious();
        _textCount.SetTextKey(_panel.Selected.Count == 0 ? "dissolve_choose" : $"{_panel.Kind.Words}_auto_selected", _panel.Selected.Count);
        _textHighGradeCount.SetTextKey($"{_panel.Kind.Words}_dissolve_warning", precious);
        _textHighGradeCount.Object.SetActive(precious > 0);
        _toggleDissolve.IsOn = rewards.Count > 0;
        // Asks the save, not the list, so it needs no redraw of the copies to be right. Get stores
        // Common if the player has never chosen.
        _toggleAutoSelect.IsOn = data.GetItemCount(_panel.Kind, ItemGrades.Get(_panel.Kind.AutoSelectState)) > 0;
    }

    private int CountPrecious() => _panel.Selected.Count(static id => id.Grade >= Precious);

    /// <summary>For templates.</summary>
    public void OnClickDissolve()
    {
        if (_isBusy || _panel.Game is not { } game) return;
        var kind = _panel.Kind;
        if (_panel.Selected.Count == 0)
        {
            UIManager.Instance.ShowToast(kind.NothingToDissolve);
            return;
        }
        var precious = CountPrecious();
        UICommon.OpenButton2TextKey("dissolve", $"{kind.Words}_dissolve_alert", _ => Dissolve(game), onOpen: ui =>
        {
            if (precious > 0) ui.SetWarning(Localization.SafeFormat($"{kind.Words}_dissolve_warning", precious), WarningSeconds);
        });
    }

    private void Dissolve(Game game)
    {
        // Checked again, since time passes between the click and the yes.
        if (_isBusy) return;
        var result = game.Dissolve(_panel.Kind, [.. _panel.Selected], out var rewards);
        if (result != ResultCode.Success)
        {
            UIManager.Instance.ShowToast(result);
            return;
        }
        // Set after the failure branch, which returns with the choice kept; set earlier, a failure
        // would leave the panel busy for good.
        _isBusy = true;
        // Must come before the window opens, as it is told that the animating value was already
        // added.
        UIManager.Instance.AddAnimatingValue(rewards);
        UIManager.Instance.SetInteraction(this, false);
        // The effect calls Open when it is done. Without one, or while this object is inactive,
        // Open runs at once, so interaction doesn't stay off.
        if (_fxDissolve.Exists() && Object.IsActive) _fxDissolve.Play(Open);
        else Open();

        void Open()
        {
            UIManager.Instance.SetInteraction(this, true);
            UIReward.Open(rewards, isAnimatingValueAdded: true, ui => ui.OnClosing += () =>
            {
                // Lowered before the choice is cleared: the redraw that follows calls Refresh,
                // which would stop early while busy.
                _isBusy = false;
                _panel.ClearSelection();
            });
        }
    }

    /// <summary>For templates: chooses all copies of some grades.</summary>
    public void OnClickAutoSelect()
    {
        var grades = ItemGrades.Get(_panel.Kind.AutoSelectState);
        // None means the player has unticked all grades, as a choice never made reads as Common.
        if (grades == ExtendedGradeTypeFlag.None) UIManager.Instance.ShowToast(Localization.Get($"{_panel.Kind.Words}_auto_select_setting_message"));
        else _panel.AutoSelect(grades);
    }

    /// <summary>
    /// Offers the grades that can be taken apart, and refreshes on closing so that the button
    /// follows the new choice.
    /// </summary>
    public void OnClickAutoSelectSetting() => ItemGrades.Choose(_panel.Kind.AutoSelectState, $"{_panel.Kind.Words}_auto_select_setting_message", _panel.Kind.Grades(), Refresh);
}
