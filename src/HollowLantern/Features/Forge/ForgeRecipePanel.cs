using Engine;

namespace HollowLantern;

/// <summary>The list of recipes, also of those that are still locked.</summary>
public sealed class ForgeRecipePanel : UIComponent, IScrollController
{
    [Field] private ScrollPanel _scrollPanel = null!;
    [Field] private ForgeRecipeViewRow _view = null!;

    private readonly List<ForgeRecipeView.ViewData> _dataList = [];

    /// <summary>The save that it listens to; another one may be loaded meanwhile.</summary>
    private UserData _save = null!;
    private bool _isInit, _isSelectable = true;

    public event Action<ForgeRecipeView>? OnSelect;

    public int GetDataCount() => _dataList.Count;
    public object? GetData(int index) => _dataList.SafeGet(index);
    public ScrollComponent? GetTemplate(int index) => _view;

    public void SetSelectable(bool isSelectable)
    {
        _isSelectable = isSelectable;
        Refresh();
    }

    protected override void OnCreate() => Init();

    protected override void OnEnable()
    {
        _save = UserData.Data;
        _save.OnForgeLevelChanged += Refresh;
        Refresh();
    }

    protected override void OnDisable() => _save.OnForgeLevelChanged -= Refresh;

    private void Init()
    {
        if (_isInit) return;
        _isInit = true;
        _scrollPanel.Controller = this;
        _scrollPanel.OnInitComponent += component =>
        {
            if (component is ForgeRecipeViewRow row) row.OnSelect += OnSelectView;
        };
    }

    private void OnSelectView(ForgeRecipeView view) => OnSelect.SafeInvoke(view);

    private void Refresh()
    {
        Init();
        _dataList.Clear();
        foreach (var recipe in M.Data.ForgeRecipeList) _dataList.Add(new(recipe, _isSelectable));
        _scrollPanel.Refresh(); // Equal recipes may be locked or lack something now.
    }
}
