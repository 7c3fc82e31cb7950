using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>Moves the edges of its rectangle inwards to where nothing covers the screen.</summary>
public sealed class SafeAreaPanel : UIComponent
{
    [Field] private SafeAreaAsset? _asset;

    private UIManager _screens = null!;
    private bool _isInit;
    private Vector2 _offsetMin, _offsetMax;

    protected override void OnCreate() => Init();

    protected override void OnEnable()
    {
        _screens = UIManager.Instance;
        _screens.OnScreenSizeChanged += Refresh;
        Refresh();
    }

    protected override void OnDisable() => _screens.OnScreenSizeChanged -= Refresh;

    /// <summary>The edges as the template has them are where every change begins.</summary>
    private void Init()
    {
        if (_isInit) return;
        _isInit = true;
        (_offsetMin, _offsetMax) = (rectTransform.OffsetMin, rectTransform.OffsetMax);
    }

    private void Refresh()
    {
        Init();
        var (safe, screen) = (App.Screen.SafeArea, App.Screen.Size);
        var (ignore, sides) = _asset.Exists() ? (_asset.IgnoreSize, _asset.Apply) : default;
        var pixels = GetAbove<Canvas>()?.ScaleFactor ?? 1f;
        rectTransform.OffsetMin = _offsetMin + new Vector2(Inset(sides.Left, safe.XMin, ignore.Left), Inset(sides.Bottom, safe.YMin, ignore.Bottom));
        rectTransform.OffsetMax = _offsetMax - new Vector2(Inset(sides.Right, screen.X - safe.XMax, ignore.Right), Inset(sides.Top, screen.Y - safe.YMax, ignore.Top));
        Get<CanvasScaleMatcher>()?.Refresh();

        float Inset(bool isApplied, float covered, float ignored) => isApplied ? Math.Max(covered - ignored, 0f) / pixels : 0f;
    }
}
