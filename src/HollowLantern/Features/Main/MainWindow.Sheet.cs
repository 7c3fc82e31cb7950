using Engine;

namespace HollowLantern;

// The sheet rests low, where only the weapons' slots are seen of it, or stands high over the stage.
public sealed partial class MainWindow
{
    /// <summary>Raises the sheet, and with it the foot of the theatre.</summary>
    [Field] private TweenController? _tweenSheet;

    /// <summary>Lies over the pages of the low sheet: a tap anywhere on them lifts it.</summary>
    [Field] private SceneObject? _lift;
    [Field] private List<ToggleComponent> _tabs = [];

    /// <summary>On the key of each page: there while the key would open it.</summary>
    [Field] private List<SceneObject> _closedPages = [];

    public bool IsHigh => _tweenSheet.Exists() && _tweenSheet.State is TweenController.StateType.Showing or TweenController.StateType.Shown;

    public void SetHigh(bool isHigh, bool isImmediately)
    {
        if (!_tweenSheet.Exists()) return;
        _tweenSheet.Set(isHigh, isImmediately);
        E.SetActive(_lift, !isHigh);
        RefreshClosedPages();
        if (isHigh) return;
        if (_weaponPanel.Exists()) _weaponPanel.ClearSelection();
        SetTab(WeaponPage, isImmediately);
    }

    public void OnClickLift() => SetHigh(true, false);

    /// <summary>The key of a page opens it; that of the open page lowers the sheet. A double click is one click.</summary>
    public void OnClickTab(int index)
    {
        if (App.Pointer.IsDoubleClick) return;
        if (!IsHigh || !_swipePanel.Exists() || _swipePanel.StartIndex != index) // Not that which it still passes.
        {
            SetTab(index, isImmediately: !IsHigh);
            SetHigh(true, false);
        }
        else SetHigh(false, false);
    }

    private void ShowTab(int index)
    {
        for (var i = 0; i < _tabs.Count; i++) E.SetToggle(_tabs[i], i == index);
        RefreshClosedPages();
    }

    private void RefreshClosedPages()
    {
        for (var i = 0; i < _closedPages.Count; i++) _closedPages[i].SetActive(!IsHigh || !_swipePanel.Exists() || _swipePanel.Index != i);
    }
}
