using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>Keeps all units that the game is laid out for on the screen, whatever shape the window has.</summary>
[Requires(typeof(CanvasScaler))]
public sealed class CanvasScaleMatcher : UIComponent
{
    /// <summary>Units of its own.</summary>
    [Field] private ToggleValue<Vector2> _customResolution;

    private UIManager _screens = null!;
    private Vector2 _referenceResolution;

    public Vector2 ReferenceResolution
    {
        get
        {
            Refresh();
            return _referenceResolution;
        }
    }

    public void Refresh()
    {
        if (Get<CanvasScaler>() is not { } scaler) return;
        _referenceResolution = _customResolution.IsEnabled ? _customResolution.Value : UIManager.Instance.ReferenceResolution;
        scaler.ReferenceResolution = _referenceResolution;
        var isNarrower = App.Screen.Width * _referenceResolution.Y < App.Screen.Height * _referenceResolution.X;
        scaler.Match = isNarrower ? ScaleMatch.Width : ScaleMatch.Height;
    }

    protected override void OnEnable()
    {
        _screens = UIManager.Instance;
        _screens.OnScreenSizeChanged += Refresh;
        _screens.OnReferenceResolutionChanged += OnReferenceResolutionChanged;
        Refresh();
    }

    protected override void OnDisable()
    {
        _screens.OnScreenSizeChanged -= Refresh;
        _screens.OnReferenceResolutionChanged -= OnReferenceResolutionChanged;
    }

    private void OnReferenceResolutionChanged(Vector2 resolution) => Refresh();
}
