using Engine;

namespace HollowLantern;

/// <summary>
/// What lies behind popups. Neighbours that ask for the same share one, right below the topmost of them; it takes the taps
/// beside them. Screens on their way out don't count.
/// </summary>
public partial class UIManager
{
    [Field] private Canvas? _dimmedScreenCanvas;

    /// <summary>Above all that darkens.</summary>
    [Field] private Raycaster? _dimmedScreenRaycaster;

    [Field] private LoadingScreen? _loadingScreen;

    /// <summary>What is wanted, from back to front, with the order of the screen before it.</summary>
    private readonly List<(string Key, int Order)> _dimmedScreenInfos = [];

    /// <summary>What there is, one for each, in the same order.</summary>
    private readonly List<DimmedScreen> _dimmedScreens = [];

    private readonly Dictionary<string, Pool<DimmedScreen>?> _dimmedScreenPoolMap = [];

    public bool IsDimmedScreenOn => _dimmedScreenInfos.Count > 0;

    /// <summary>Something is being waited for.</summary>
    public bool IsLoading => _loadingScreen.Exists() && _loadingScreen.IsLoading;

    /// <summary>Holds back the player while something is waited for. Whoever begins must also end it, on every path.</summary>
    /// <param name="isImmediately">Show it at once, not only when it takes longer.</param>
    public void SetLoading(object key, bool isLoading, bool isImmediately = false)
    {
        if (_loadingScreen.Exists()) _loadingScreen.SetLoading(key, isLoading, isImmediately);
    }

    /// <summary>A tap beside the popups. It counts once the topmost one stands: the second tap of a double click has opened nothing and closes nothing.</summary>
    public void OnClickDimmedScreen()
    {
        for (var i = _allUIInfos.Count - 1; i >= 0; i--)
        {
            var ui = _allUIInfos[i].UI;
            if (!ui.Exists() || !ui.DimmedScreen.IsEnabled) continue;
            if (ui.UIState == UIStateType.Opened) ((IUIBase)ui).OnClickDimmedScreen();
            return;
        }
    }

    private void RefreshDims()
    {
        var wasOn = IsDimmedScreenOn;
        FindDims();
        if (IsDimmedScreenOn && !wasOn) LandFromBattle();
        var used = 0;
        foreach (var (key, order) in _dimmedScreenInfos)
        {
            if (used < _dimmedScreens.Count && _dimmedScreens[used].Key != key) ReleaseDim(used);
            if (used == _dimmedScreens.Count || _dimmedScreens[used].Key != key)
            {
                if (TakeDim(key) is not { } taken) continue;
                _dimmedScreens.Insert(used, taken);
            }
            _dimmedScreens[used].SetOrder(LayerId, order - 1);
            _dimmedScreens[used++].Set(true);
        }
        while (_dimmedScreens.Count > used) ReleaseDim(used);

        if (_dimmedScreenRaycaster.Exists()) _dimmedScreenRaycaster.Enabled = IsDimmedScreenOn;
        if (IsDimmedScreenOn && _dimmedScreenCanvas.Exists())
            (_dimmedScreenCanvas.SortingLayer, _dimmedScreenCanvas.Order) = (App.SortingLayers.NameOf(LayerId), _dimmedScreenInfos[^1].Order - 1);
    }

    private void FindDims()
    {
        _dimmedScreenInfos.Clear();
        foreach (var (_, ui) in _allUIInfos)
        {
            if (!ui.Exists() || ui.UIState is not (UIStateType.Opening or UIStateType.Opened) || !ui.DimmedScreen.IsEnabled) continue;
            if (ui.UIState == UIStateType.Opening && _dimmedScreenRaycaster.Exists()) _dimmedScreenRaycaster.Get<Interlude>()?.Renew(); // A tap beside it is a new one.
            var key = ui.DimmedScreen.Value?.Trim() ?? "";
            if (_dimmedScreenInfos is [.., var last] && last.Key == key) _dimmedScreenInfos[^1] = (key, ui.SortingOrder);
            else _dimmedScreenInfos.Add((key, ui.SortingOrder));
        }
    }

    private void ReleaseDim(int index)
    {
        _dimmedScreens[index].Set(false);
        _dimmedScreens.RemoveAt(index);
    }

    private DimmedScreen? TakeDim(string key)
    {
        if (!_dimmedScreenPoolMap.TryGetValue(key, out var pool))
        {
            var template = _dimmedScreenRaycaster.Exists() ? ResourceManager.Instance.LoadDimmedScreen(key)?.Root.Get<DimmedScreen>() : null;
            _dimmedScreenPoolMap[key] = pool = template.Exists() ? new(template, _dimmedScreenRaycaster!.Transform, static copy => copy.Object.SetActive(false)) : null;
        }
        if (pool?.Next is not { } dim) return null;
        dim.Key = key;
        return dim;
    }
}
