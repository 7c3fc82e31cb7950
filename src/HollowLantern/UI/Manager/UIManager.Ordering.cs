using Engine;

namespace HollowLantern;

/// <summary>Which screen stands in front of which: by layer, then as they were opened or moved.</summary>
public partial class UIManager
{
    private static readonly UILayerType[] Layers = Enum.GetValues<UILayerType>();

    [Field] private string _uiLayer = SortingLayers.Default;

    /// <summary>The step from one screen of a layer to the next; what sorts by itself on a screen stands between.</summary>
    [Field] private int _uiOrderPadding = 100;

    [Field] private float _uiPlaneDistance = 5f;

    /// <summary>Where the icons fly that belong to no screen.</summary>
    [Field] private Canvas? _fxCanvas;
    [Field] private SortingGroup? _fxSortingGroup;

    private readonly int[] _nextOrders = new int[Layers.Length];

    /// <summary>The sorting layer of all screens.</summary>
    public int LayerId { get; set; }

    /// <summary>In front of all others of its layer, or right in front of another one.</summary>
    public void MoveFront(UIBase? ui) => Move(ui, _allUIInfos.Count);
    public void MoveFront(UIBase? ui, UIBase? other)
    {
        if (other.Exists()) Move(ui, other, 1);
        else MoveFront(ui);
    }

    /// <summary>Behind all others of its layer, or right behind another one. Behind one that isn't open is in front.</summary>
    public void MoveBack(UIBase? ui) => Move(ui, 0);
    public void MoveBack(UIBase? ui, UIBase? other)
    {
        if (other.Exists()) Move(ui, other, 0);
        else MoveBack(ui);
    }

    public void SetFxLayer(int order) => SetOrder(_fxCanvas, _fxSortingGroup, order);

    private static void SetOrder(Canvas? canvas, SortingGroup? group, int order)
    {
        if (canvas.Exists()) canvas.Order = order;
        if (group.Exists()) group.Order = order;
    }

    private void InitOrdering()
    {
        LayerId = App.SortingLayers.ValueOf(_uiLayer);
        if (!App.SortingLayers.Has(_uiLayer)) L.LogError(LogCategory.UI, $"Init() : Invalid layer name({_uiLayer}).");
    }

    private void Move(UIBase? ui, UIBase other, int step)
    {
        var (from, to) = (IndexOf(ui), IndexOf(other));
        if (from >= 0 && from < to) to--; // Counted without the one that moves.
        Move(ui, to < 0 || ui == other ? _allUIInfos.Count : to + step);
    }

    private void Move(UIBase? ui, int to)
    {
        if (MoveEntry(ui, to)) RefreshOrders();
    }

    private bool MoveEntry(UIBase? ui, int to)
    {
        if (!ui.Exists() || IndexOf(ui) is not (>= 0 and var from)) return false;
        var entry = _allUIInfos[from];
        _allUIInfos.RemoveAt(from);
        _allUIInfos.Insert(Math.Min(to, _allUIInfos.Count), entry);
        return true;
    }

    private int IndexOf(UIBase? ui) => _allUIInfos.FindIndex(info => info.UI == ui);

    private void RefreshOrders()
    {
        ValidateInfos();
        for (var i = 0; i < Layers.Length; i++) _nextOrders[i] = (int)Layers[i];
        foreach (var (_, ui) in _allUIInfos.ToArray())
        {
            if (!ui.Exists()) continue;
            ui.Canvas.PlaneDistance = _uiPlaneDistance;
            var layer = Array.IndexOf(Layers, ui.LayerType);
            if (layer < 0) continue;
            ((IUIBase)ui).OnOrdering(LayerId, _nextOrders[layer]);
            _nextOrders[layer] += _uiOrderPadding;
        }
        // By hand, since those of one order must stay as they are.
        for (var i = 1; i < _allUIInfos.Count; i++)
            for (var at = i; at > 0 && _allUIInfos[at - 1].UI.SortingOrder > _allUIInfos[at].UI.SortingOrder; at--)
                (_allUIInfos[at - 1], _allUIInfos[at]) = (_allUIInfos[at], _allUIInfos[at - 1]);
        RefreshDims();
    }
}
