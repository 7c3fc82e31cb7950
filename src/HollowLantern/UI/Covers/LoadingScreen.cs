using Engine;

namespace HollowLantern;

/// <summary>Holds the player back while something is being waited for, and shows it when that takes longer.</summary>
public sealed class LoadingScreen : UIComponent
{
    /// <summary>Takes all taps from the first moment.</summary>
    [Field] private SceneObject? _block;

    /// <summary>What is seen after the delay.</summary>
    [Field] private TweenController? _panel;

    /// <summary>Darkens the screen; only once it really takes long, also where the rest is seen at once.</summary>
    [Field] private TweenController? _veil;

    /// <summary>In seconds.</summary>
    [Field] private float _panelDelay = 2f;

    private readonly HashSet<object> _keys = [];
    private float _panelDelayCounter, _veilDelayCounter;

    public TweenController? Panel => _panel;

    /// <summary>Somebody still waits.</summary>
    public bool IsLoading => _keys.Count > 0;

    /// <summary>Begins or ends the waiting of one key. Either way the delay begins anew.</summary>
    public void SetLoading(object key, bool isLoading, bool isImmediately = false)
    {
        if (isLoading) _keys.Add(key);
        else _keys.Remove(key);
        (_panelDelayCounter, _veilDelayCounter) = (isImmediately ? 0f : _panelDelay, _panelDelay);
        Refresh();
    }

    protected override void OnUpdate() => Refresh();

    private void Refresh()
    {
        Enabled = IsLoading;
        _block.SetActiveSafe(IsLoading);
        if (IsLoading)
        {
            _panelDelayCounter -= App.Clock.UnscaledDelta;
            _veilDelayCounter -= App.Clock.UnscaledDelta;
        }
        Show(_panel, _panelDelayCounter);
        Show(_veil, _veilDelayCounter);
    }

    private void Show(TweenController? part, float delay)
    {
        if (!part.Exists()) return;
        if (!IsLoading) part.Hide();
        else if (delay <= 0f) part.Show();
    }
}
