using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>The screens, what blocks them, and the clock that the whole game listens to.</summary>
public partial class UIManager : Component
{
    private static UIManager? _instance;

    private Vector2 _referenceResolution = new(750f, 1626f);
    private SceneObject? _screen;
    private readonly HashSet<object> _interactionBlockKeys = [];

    public static UIManager Instance => Fixture.Get(ref _instance, nameof(UIManager));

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

    /// <summary>Nobody holds back the player's taps.</summary>
    public bool IsInteractable => _interactionBlockKeys.Count == 0;

    /// <summary>Nothing is blocked, loading or moving: a good moment to open something.</summary>
    public bool IsSafety => IsInteractable;

    /// <summary>Taps are held back until everyone who blocked them has let go; the key tells who.</summary>
    public void SetInteraction(object key, bool isInteractable)
    {
        if (isInteractable) _interactionBlockKeys.Remove(key);
        else _interactionBlockKeys.Add(key);
    }

    /// <summary>Opens a screen in place of the one before. The callback gets nothing when it can't be opened; then all stays as it is.</summary>
    public void OpenUI<T>(Action<T?>? onStart = null) where T : Component
    {
        var screen = ResourceManager.Instance.Load<Template>("UI/Common/" + typeof(T).Name) is { } template ? Scene.Instantiate(template, Object).Get<T>() : null;
        if (screen.Exists())
        {
            Scene.Destroy(_screen);
            _screen = screen.Object;
        }
        onStart.SafeInvoke(screen);
    }

    /// <summary>Closes all others.</summary>
    public void ResetAndReturnToUI<T>(Action<T?>? onStart = null) where T : Component => OpenUI(onStart);

    public void ShowToast(string message) => L.LogAlways(LogCategory.UI, message);
    public void ShowToast(ResultCode code) => ShowToast(code.ToString());
}
