using Engine;

namespace HollowLantern;

/// <summary>The chart of all seas. Each opens for runes and leads to its squares.</summary>
public sealed class AreaExplorationPanel : ExpandingContents
{
    [Field] private AreaExplorationAreaView[] _areaViews = [];
    [Field] private UIPanel _panelUnlock = null!;
    [Field] private ValueLabel? _labelUnlockCost;
    [Field] private LocalizationText? _textUnlockName;
    [Field] private AreaExplorationSearchPanel _searchPanel = null!;

    private int _selectedAreaId;
    private UserData? _listened;

    protected override long NoticeState => UserState.Content_DimensionExploration;

    /// <summary>The sea's own page looks different from now on.</summary>
    public override void OnClickExpansion()
    {
        if (!IsExpanded) _searchPanel.HideImmediately();
        base.OnClickExpansion();
    }

    public void OnSelectAreaView(AreaView? view)
    {
        _selectedAreaId = 0;
        if (view is null)
        {
            _panelUnlock.Hide();
            return;
        }
        if (GameData is not { } data || view is AreaExplorationAreaView { IsLocked: true }) return;
        _selectedAreaId = view.AreaID;
        if (data.GetExplorationDimensionData(_selectedAreaId).IsUnlocked) OpenSearch();
        else if (M.Data.TryGetExploration(_selectedAreaId, out var row))
        {
            if (_labelUnlockCost.Exists()) _labelUnlockCost.ComparingValue = row.UnlockCost;
            E.SetTextKey(_textUnlockName, Localization.GetNameKey(row.Name));
            _panelUnlock.Show();
        }
    }

    public void OnClickUnlock()
    {
        if (Game is not { } game || _selectedAreaId == 0) return;
        var result = game.UnlockExplorationDimension(_selectedAreaId);
        if (result == ResultCode.Success) OpenSearch();
        else UIManager.Instance.ShowToast(result);
    }

    /// <summary>For templates: nothing is chosen any more.</summary>
    public void OnClickClose() => OnSelectAreaView(null);

    public override bool GoBack()
    {
        if (base.GoBack() || _searchPanel.GoBack()) return true;
        if (_selectedAreaId == 0) return false;
        OnClickClose();
        return true;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var view in _areaViews) view.OnSelect += OnSelectAreaView;
        _panelUnlock.HideImmediately();
        _searchPanel.HideImmediately();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        _listened = UserData.Data;
        _listened.OnNumberStateChanged += OnNumberStateChanged;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        _listened?.OnNumberStateChanged -= OnNumberStateChanged;
    }

    private void OnNumberStateChanged(long key)
    {
        if (!SeaNews.IsState(key)) return;
        foreach (var view in _areaViews) view.RefreshNews();
    }

    private void OpenSearch()
    {
        _searchPanel.SetAreaId(_selectedAreaId);
        _searchPanel.Show();
        OnSelectAreaView(null);
    }
}
