using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>What all screens are seen with, and the units that they are laid out in.</summary>
public partial class UIManager
{
    /// <summary>The manager's own canvases.</summary>
    [Field] private Canvas?[] _subSystemCanvases = [];

    [Field] private Vector2 _referenceResolution = new(750f, 1626f);
    [Field] private float _scrollSensitivity = 60f;
    private Camera? _mainCamera;

    /// <summary>Raised whenever it is set, also to the same.</summary>
    public event Action<Vector2>? OnReferenceResolutionChanged;

    /// <summary>The camera that shows the screens.</summary>
    public Camera? UICamera { get; set; }

    /// <summary>Units that every screen is laid out for.</summary>
    public Vector2 ReferenceResolution
    {
        get => _referenceResolution;
        set
        {
            _referenceResolution = value;
            OnReferenceResolutionChanged.SafeInvoke(value);
        }
    }

    /// <summary>Units that a notch of the wheel moves a list.</summary>
    public float ScrollSensitivity => _scrollSensitivity;

    /// <summary>Shows the screens with another camera; without one, with the main camera.</summary>
    public void SetCamera(Camera? camera = null)
    {
        if (UICamera.Exists()) UICamera.Object.SetActive(false);
        UICamera = camera.OrNull() ?? _mainCamera;
        if (UICamera.Exists()) UICamera.Object.SetActive(true);
        foreach (var canvas in _subSystemCanvases)
            if (canvas.Exists()) canvas.Camera = UICamera;
        ValidateInfos();
        foreach (var info in _allUIInfos.ToArray()) ((IUIBase)info.UI).OnCameraChange();
    }

    /// <summary>Switches the whole interface off or on: nothing of it is seen, and nothing takes taps.</summary>
    public void SetUI(bool isEnabled)
    {
        if (UICamera.Exists()) UICamera.Object.SetActive(isEnabled);
        App.Pointer.IsEnabled = isEnabled;
    }

    private void InitCamera()
    {
        _mainCamera = App.Canvases.MainCamera;
        SetCamera();
    }
}
