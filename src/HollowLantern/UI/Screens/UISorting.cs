using Engine;

namespace HollowLantern;

/// <summary>Keeps a canvas or sorting group a fixed number above the screen that it lies on. What has neither gets a group.</summary>
public sealed class UISorting : Component
{
    /// <summary>Screens stand 100 apart; a part with a larger order would stand on another screen.</summary>
    internal const int MaxOrder = 99;

    [Field] private int _order;

    private UIBase? _ui;
    private bool _isInit;
    private Canvas? _canvas;
    private SortingGroup? _sortingGroup;
    private int _canvasOrder, _sortingGroupOrder;

    /// <summary>It sets the order here, not only the layer.</summary>
    internal bool IsOrdering => _order != 0 || Get<Canvas>().Exists();

    protected override void OnCreate() => Init();

    protected override void OnEnable()
    {
        Refresh();
        if (_ui.Exists()) _ui.OnOrderChanged += Refresh;
    }

    protected override void OnDisable()
    {
        if (_ui.Exists()) _ui.OnOrderChanged -= Refresh;
    }

    private void Init()
    {
        if (_isInit) return;
        _isInit = true;
        _ui = GetAbove<UIBase>();
        _canvas = Get<Canvas>();
        _sortingGroup = Get<SortingGroup>();
        if (_canvas.Exists()) _canvasOrder = Within(_canvas.Order);
        if (_sortingGroup.Exists()) _sortingGroupOrder = Within(_sortingGroup.Order);
        if (_canvas.Exists() || _sortingGroup.Exists()) return;
        _sortingGroup = Object.Add<SortingGroup>();
        _sortingGroup.SortingLayer = Layer;
        _sortingGroupOrder = _order;
    }

    private static int Within(int order) => Math.Abs(order) <= MaxOrder ? order : 0;

    private string Layer => App.SortingLayers.NameOf(UIManager.Instance.LayerId);

    private void Refresh()
    {
        Init();
        if (!_ui.Exists()) return;
        if (_canvas.Exists()) (_canvas.SortingLayer, _canvas.Order) = (Layer, _canvasOrder + _ui.SortingOrder);
        if (!_sortingGroup.Exists()) return;
        _sortingGroup.SortingLayer = Layer;
        if (_order != 0) _sortingGroup.Order = _sortingGroupOrder + _ui.SortingOrder;
    }
}
