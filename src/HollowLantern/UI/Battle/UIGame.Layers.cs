using Engine;

namespace HollowLantern;

// While the player looks at his new rank, the rank block stands in front of that screen.
public abstract partial class UIGame
{
    /// <summary>A screen that has asked for it, and where it stands.</summary>
    private readonly record struct LayerInfo(UIBase Key, int LayerId, int LayerOrder);

    private const int InFrontOfScreen = 99;

    [Field] private RectTransform? _rankRoot, _rankFrontRoot;

    private readonly List<LayerInfo> _layerFrontInfos = [];
    private bool _isLayerFrontUpdated;

    /// <summary>Lifts the rank block in front of a screen, or lets it go. The last one that asked has it.</summary>
    public void SetRankLayer(UIBase? ui, bool isFront)
    {
        if (!_rankRoot.Exists() || !ui.Exists()) return;
        if (isFront) _layerFrontInfos.Add(new(ui, ui.SortingLayerId, ui.SortingOrder + InFrontOfScreen));
        else _layerFrontInfos.RemoveAll(info => info.Key == ui);
        _isLayerFrontUpdated = true;
    }

    private void RefreshRankLayer()
    {
        if (!_isLayerFrontUpdated) return;
        _isLayerFrontUpdated = false;
        var (layer, order, frontOrder) = _layerFrontInfos is [.., var last]
            ? (last.LayerId, last.LayerOrder - 3, last.LayerOrder - 1)
            : (SortingLayerId, SortingOrder + 5, SortingOrder + 10);
        Sort(_rankRoot, layer, order);
        Sort(_rankFrontRoot, layer, frontOrder);
    }

    private void Sort(RectTransform? root, int layerId, int order)
    {
        if (!root.Exists()) return;
        var layer = App.SortingLayers.NameOf(layerId);
        if (root.Object.Get<Canvas>() is { } canvas) (canvas.HasOwnOrder, canvas.SortingLayer, canvas.Order) = (true, layer, order);
        if (root.Object.Get<SortingGroup>() is { } group) (group.SortingLayer, group.Order) = (layer, order + 1);
    }
}
