using Engine;

namespace HollowLantern;

/// <summary>The items that the player has, the best ones first, and what the chosen one would do.</summary>
public sealed partial class ItemPanel : UIComponent
{
    /// <summary>An item with two effects, and the state that remembers which one is wanted.</summary>
    private const int ItemWithModes = 8008, SubModeState = 201017;

    /// <summary>On while there is nothing to use.</summary>
    [Field] private ToggleComponent? _toggleEmpty;
    [Field] private ElementView _view = null!;
    [Field] private ItemInfoPanel? _infoPanel;

    /// <summary>On while the chosen item can be used as such.</summary>
    [Field] private ToggleComponent? _toggleSelected;

    /// <summary>On while the chosen item is still at work, and how long.</summary>
    [Field] private ToggleComponent? _toggleWorking;
    [Field] private LocalizationText? _textWorkingTime;
    [Field] private ToggleComponent? _toggleMultiEffect, _toggleRewards;
    [Field] private ElementPanel? _elementPanel;

    private readonly List<UserData.ItemData> _dataList = [];
    private readonly List<ElementInfo> _rewards = [];

    private FlexibleList<ElementView>? _views;

    /// <summary>The save that it listens to; another one may be loaded meanwhile.</summary>
    private UserData _save = null!;
    private ElementId _selectedId;
    private ElementView? _selected;
    private bool _isChanged;

    private static int SubMode
    {
        get
        {
            if (UserData.Data.GetNumberStateValue(SubModeState) == 0) UserData.Data.SetNumberState(SubModeState, 1);
            return (int)UserData.Data.GetNumberStateValue(SubModeState);
        }
    }

    private StandardGradeItemId SelectedItem => _selected.Exists() ? new(_selected.Info.Id, _selected.Info.Grade.ToStandard()) : default;

    public void Refresh()
    {
        _isChanged = false;
        _view.Object.SetActive(false);
        _views ??= new(_view, size: 0, onInit: view =>
        {
            view.Object.SetActive(false);
            view.OnSelect += OnSelectItem;
        });
        _dataList.Clear();
        foreach (var data in UserData.Data.Items.Values)
            if (data.Count >= 1) _dataList.Add(data);
        _dataList.Sort(static (a, b) => a.Grade != b.Grade ? b.Grade.CompareTo(a.Grade) : a.Id.CompareTo(b.Id));

        _selected = null;
        _views.Begin();
        foreach (var data in _dataList)
        {
            var view = _views.Next;
            var info = new ElementInfo
            {
                Type = MasterElementType.ConsumableItem, Id = data.Id, Grade = data.Grade.ToExtended(), FreeCount = data.Count,
                IsDimmed = UserData.Data.ActiveItems.ContainsKey(data.Id),
            };
            info.IsSelected = info.ToElementId().Equals(_selectedId);
            view.Info = info;
            if (info.IsSelected) _selected = view;
            view.Object.SetActive(true);
        }
        _views.End();
        E.SetToggle(_toggleEmpty, _dataList.Count == 0);
        RefreshInfo();
    }

    public void RefreshInfo()
    {
        var (id, subMode) = (SelectedItem, SubMode);
        E.SetToggle(_toggleMultiEffect, id.ItemId == ItemWithModes && UserData.Data.MainGame.IsNexusActivated);
        if (_infoPanel.Exists()) _infoPanel.Set(_selected.Exists() ? _selected.Info : default, subMode);
        E.SetToggle(_toggleSelected, _selected.Exists() && UserData.Data.CanUseItem(id) == ResultCode.Success);
        _rewards.Clear(); // What it would pay is appended.
        UserData.Data.GetItemRewardPreview(id, subMode, _rewards);
        if (_elementPanel.Exists()) _elementPanel.SetElements(_rewards);
        E.SetToggle(_toggleRewards, _rewards.Count > 0);
        RefreshTime();
    }

    public void OnSelectItem(ElementView? view)
    {
        if (_selected.Exists()) _selected.IsSelected = false;
        _selected = view;
        if (view.Exists()) view.IsSelected = true;
        _selectedId = view.Exists() ? view.Info.ToElementId() : default;
        RefreshInfo();
    }

    public void OnSelectNextEffect()
    {
        UserData.Data.SetNumberState(SubModeState, SubMode == 2 ? 1 : 2);
        RefreshInfo();
    }

    protected override void OnEnable()
    {
        _save = UserData.Data;
        _save.OnItemChanged += OnItemChanged;
        _save.OnItemStateChanged += OnItemChanged;
        UIManager.Instance.OnTimeSeconds += RefreshTime;
        (_selectedId, _selected) = (default, null);
        Refresh();
    }

    protected override void OnDisable()
    {
        _save.OnItemChanged -= OnItemChanged;
        _save.OnItemStateChanged -= OnItemChanged;
        UIManager.Instance.OnTimeSeconds -= RefreshTime;
        FreeInput();
    }

    protected override void OnUpdate()
    {
        if (_isChanged) Refresh();
    }

    /// <summary>Many may change at once, also in the midst of a use.</summary>
    private void OnItemChanged(int id, MasterStandardGradeType grade) => _isChanged = true;

    private void RefreshTime()
    {
        var isWorking = UserData.Data.ActiveItems.TryGetValue(SelectedItem.ItemId, out var data);
        E.SetToggle(_toggleWorking, isWorking);
        if (isWorking) E.SetText(_textWorkingTime, C.GetTimeDigit(data.RemainTimeSeconds));
    }
}
