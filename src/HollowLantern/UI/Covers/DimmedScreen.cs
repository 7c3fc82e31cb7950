using Engine;

namespace HollowLantern;

/// <summary>What darkens all that lies behind a popup.</summary>
public sealed class DimmedScreen : UIComponent, IPoolable
{
    [Field] private Canvas? _canvas;
    [Field] private TweenController? _tweenController;

    /// <summary>What it was taken for.</summary>
    public string Key { get; internal set; } = "";

    /// <summary>Until it has faded out.</summary>
    public bool IsUsing { get; private set; }

    public TweenController.StateType State => _tweenController.Exists() ? _tweenController.State : TweenController.StateType.None;

    public void Set(bool isEnabled)
    {
        if (isEnabled) IsUsing = true;
        if (_tweenController.Exists()) _tweenController.Set(isEnabled, isImmediately: false);
        if (isEnabled) Object.SetActive(true);
        else if (!_tweenController.Exists()) Free(TweenController.StateType.Hidden);
    }

    public void SetOrder(int layerId, int order)
    {
        if (_canvas.Exists()) (_canvas.SortingLayer, _canvas.Order) = (App.SortingLayers.NameOf(layerId), order);
    }

    protected override void OnCreate()
    {
        if (_tweenController.Exists()) _tweenController.OnStateChanged += Free;
    }

    private void Free(TweenController.StateType state)
    {
        if (state != TweenController.StateType.Hidden) return;
        IsUsing = false;
        Object.SetActive(false);
    }
}
