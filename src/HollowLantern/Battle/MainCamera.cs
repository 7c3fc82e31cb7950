using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>
/// Shows the battle field: as large as the screen allows, with its upper edge always at the same place below what covers
/// the screen's top.
/// </summary>
public sealed class MainCamera : Component
{
    private const string PowerSaveLayer = "PowerSave";

    private static MainCamera? _instance;

    [Field] private Camera _camera = null!;

    // What is seen of a field of the standard size, on a screen in the shape that all is laid out for.
    [Field] private float _standardFieldSize = 1f, _standardSize = 5f, _standardHeight;

    private UIManager? _screens;
    private float _fieldSize;
    private bool _isInit, _isEnableSet, _isDirty;
    private uint _cullingMaskDefault, _cullingMaskPowerSaveMode;

    public static MainCamera Instance => Fixture.Get(ref _instance, nameof(MainCamera));

    /// <summary>After the view was fitted anew.</summary>
    public event Action? OnSizeChanged;

    public Camera Camera => _camera;

    /// <summary>0 or less stands for the standard one.</summary>
    public float FieldSize { get => _fieldSize; set => SetFieldSize(value); }

    /// <summary>The view follows in the next frame.</summary>
    public void SetFieldSize(float size) => (_fieldSize, _isDirty) = (size, true);

    /// <summary>Draws only what is there to be seen while the player is away.</summary>
    public void SetPowerSaveMode(bool isEnabled)
    {
        Init();
        _camera.LayerMask = isEnabled ? _cullingMaskPowerSaveMode : _cullingMaskDefault;
    }

    /// <summary>The place in the world that is seen at a pixel.</summary>
    public Vector2 ConvertTouchPosition(Vector2 screenPosition) => _camera.ToWorld(screenPosition) is var place ? new(place.X, place.Y) : default;

    /// <summary>Where a place of the field is seen on the screen.</summary>
    public Vector2 ConvertFieldPosition(Vector2 position) => _camera.ToScreen(new(position, 0f));

    /// <summary>How long a distance on a screen's canvas is in the world.</summary>
    public float GetWorldDistance(float anchoredPositionDistance)
    {
        var (reference, screen) = (UIManager.Instance.ReferenceResolution, App.Screen.Size);
        var height = 2f * _camera.HalfHeight;
        return anchoredPositionDistance * (IsWide ? height / reference.Y : height * screen.X / screen.Y / reference.X);
    }

    /// <summary>Fits the view to field and screen.</summary>
    public void Refresh()
    {
        Init();
        if (_fieldSize <= 0f) _fieldSize = _standardFieldSize;
        var (reference, screen, safe) = (UIManager.Instance.ReferenceResolution, App.Screen.Size, App.Screen.SafeArea);
        var scale = _fieldSize / _standardFieldSize;
        var (size, height) = (scale * _standardSize, scale * _standardHeight);
        if (!IsWide)
        {
            // A narrower screen shows more below, so that the width still fits.
            var taller = size * (reference.X / reference.Y) / (screen.X / screen.Y);
            height -= taller - size;
            size = taller;
        }
        height += (screen.Y - safe.YMax) * 2f * size / screen.Y;
        _camera.HalfHeight = size;
        Transform.Position = Transform.Position with { X = 0f, Y = height };
        OnSizeChanged?.Invoke();
    }

    protected override void OnCreate() => Init();
    protected override void OnEnable() => _isEnableSet = true;

    protected override void OnDisable()
    {
        _screens?.OnScreenSizeChanged -= Refresh;
        _screens?.OnReferenceResolutionChanged -= OnReferenceResolutionChanged;
        _screens = null;
    }

    protected override void OnUpdate()
    {
        if (!Main.IsInitialized) return;
        if (_isEnableSet)
        {
            (_isEnableSet, _isDirty) = (false, true);
            _screens = UIManager.Instance;
            _screens.OnScreenSizeChanged += Refresh;
            _screens.OnReferenceResolutionChanged += OnReferenceResolutionChanged;
        }
        if (!_isDirty) return;
        _isDirty = false;
        Refresh();
    }

    private bool IsWide => App.Screen.Size.X / App.Screen.Size.Y > UIManager.Instance.ReferenceResolution.X / UIManager.Instance.ReferenceResolution.Y;

    private void Init()
    {
        if (_isInit) return;
        _isInit = true;
        if (!_camera.Exists()) _camera = Object.GetOrAdd<Camera>();
        (_cullingMaskDefault, _cullingMaskPowerSaveMode) = (_camera.LayerMask, App.Layers.MaskOf(PowerSaveLayer));
    }

    private void OnReferenceResolutionChanged(Vector2 _) => Refresh();
}
