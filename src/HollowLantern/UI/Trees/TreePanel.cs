using Engine;

namespace HollowLantern;

/// <summary>A tree that is lit branch by branch: what is chosen is told, and a key lights it. Whoever is in a hurry lights with a single click.</summary>
public abstract class TreePanel : GameContentsUI, IStepBack
{
    [Field] private TreeMap _map = null!;
    [Field] private MapZoom _zoom = null!;
    [Field] private TreeInfoPanel _infoPanel = null!;
    [Field] private ToggleComponent? _toggleOneTouch;

    /// <summary>Off while gems for a reset are missing.</summary>
    [Field] private ToggleComponent? _toggleResetPaid;

    [Field] private WiredEvent _onReset, _onActive;

    /// <summary>Where the save keeps that a single click lights; 0 where it never does.</summary>
    [Field] private long _oneTouchStateId;

    public event Action? OnReset, OnActive;

    protected TreeMap Map => _map;
    protected TreeInfoPanel InfoPanel => _infoPanel;

    private bool IsOneTouch => _oneTouchStateId != 0 && UserData.Data.GetNumberStateValue(_oneTouchStateId) > 0;

    /// <summary>For templates, as the next four.</summary>
    public void ChangeZoom(int step) => _zoom.ChangeZoom(step);

    public void ClearSelection() => Select(0);

    /// <summary>The box of the chosen branch closes first.</summary>
    public bool GoBack()
    {
        if (_map.SelectedId == 0) return false;
        ClearSelection();
        return true;
    }

    public void OnClickActivate()
    {
        if (_map.SelectedId == 0 || Game is not { } game) return;
        var id = _map.SelectedId;
        if (!_map.IsConnected(id))
        {
            UIManager.Instance.ShowToastTextKey("truth_tree_not_connected");
            return;
        }
        var result = Light(game, id);
        if (result != ResultCode.Success)
        {
            UIManager.Instance.ShowToast(result);
            return;
        }
        _map.PlayLighting(id);
        _onActive.Invoke();
        OnActive.SafeInvoke();
    }

    public void OnClickOneTouch()
    {
        if (App.Pointer.IsDoubleClick) return;
        UserData.Data.SetNumberState(_oneTouchStateId, IsOneTouch ? 0 : 1);
        RefreshOneTouch();
    }

    /// <summary>The counter of what lights them, where it leads to more of it.</summary>
    public virtual void OnClickPoints() { }

    protected abstract IEnumerable<TreeNode> Nodes { get; }
    protected abstract ResultCode Light(Game game, int id);
    protected abstract bool IsLit(int id);

    /// <summary>Tells of the chosen branch, 0 for none.</summary>
    protected abstract void ShowInfo(int id);

    /// <summary>Shows all that a change of the save may have changed.</summary>
    protected abstract void Draw();

    protected override void OnCreate()
    {
        _map.Build(Nodes);
        _map.OnSelect += OnSelect;
    }

    protected override void Refresh(Game? game)
    {
        base.Refresh(game);
        Draw();
        if (GameData is null) return;
        _zoom.Refresh();
        RefreshOneTouch();
    }

    protected void ShowLit(IEnumerable<int> ids)
    {
        _map.Show(ids);
        ShowInfo(_map.SelectedId);
    }

    protected void ShowResetPrice(int price) =>
        E.SetToggle(_toggleResetPaid, UserData.Data.TryGetLargeNumberValue(out var gems, new ElementId { Type = MasterElementType.Gem }) && gems >= price);

    protected void TellReset()
    {
        _onReset.Invoke();
        OnReset.SafeInvoke();
    }

    private void Select(int id)
    {
        _map.Select(id);
        ShowInfo(id);
    }

    private void OnSelect(int id)
    {
        if (!IsOneTouch)
        {
            if (!App.Pointer.IsDoubleClick) Select(id == _map.SelectedId ? 0 : id);
            return;
        }
        if (GameData is null || IsLit(id)) return;
        _map.Select(id);
        OnClickActivate();
        Select(0);
    }

    private void RefreshOneTouch()
    {
        E.SetToggle(_toggleOneTouch, IsOneTouch);
        if (IsOneTouch) Select(0);
    }
}
