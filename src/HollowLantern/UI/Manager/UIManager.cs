using Engine;

namespace HollowLantern;

/// <summary>
/// Opens, orders and closes all screens, and keeps what they share: what darkens and blocks the screen, the clock that the
/// whole game listens to, messages, and the icons that fly to their counters.
/// </summary>
public partial class UIManager : Component
{
    private static UIManager? _instance;

    [Field] private UIInstanceType _defaultInstanceType = UIInstanceType.Single;
    [Field] private UICachingType _defaultCachingType = UICachingType.NonCaching;

    /// <summary>Above every screen.</summary>
    [Field] private CanvasGroup _root = null!;

    private readonly List<UIInfo> _allUIInfos = [];
    private bool _isInit;

    /// <summary>A screen and the class that it was opened as.</summary>
    public readonly record struct UIInfo(Type Type, UIBase UI);

    public static UIManager Instance => Fixture.Get(ref _instance, nameof(UIManager));

    /// <summary>What is open, from back to front. A screen that is closing has left it.</summary>
    public IReadOnlyList<UIInfo> AllUIInfos => _allUIInfos;

    public void Init()
    {
        if (_isInit) return;
        _isInit = true;
        if (!_root.Exists()) _root = Scene.Create("root", Object).Add<CanvasGroup>(); // Without a template, as in tests.
        _root.IsInteractable = IsInteractable;
        _screenSize = App.Screen.Size;
        if (_dimmedScreenRaycaster.Exists()) _dimmedScreenRaycaster.Enabled = false;
        InitOrdering();
        InitMessages();
        InitCamera();
        App.Resources.Changed += ForgetTemplates;
    }

    protected override void OnCreate() => Init();
    protected override void OnDestroy() => App.Resources.Changed -= ForgetTemplates;

    /// <summary>The lowest open screen of exactly this class.</summary>
    public UIBase? GetOpenedUI(Type? type)
    {
        foreach (var info in _allUIInfos)
            if (info.Type == type) return info.UI.OrNull();
        return null;
    }

    public bool GetOpenedUI(Type? type, out UIBase? ui) => (ui = GetOpenedUI(type)).Exists();

    /// <summary>The lowest open screen of this class or one derived from it.</summary>
    public T? GetOpenedUI<T>() where T : UIBase
    {
        foreach (var info in _allUIInfos)
            if (info.UI is T found && found.Exists()) return found;
        return null;
    }

    public bool GetOpenedUI<T>([System.Diagnostics.CodeAnalysis.NotNullWhen(true)] out T? ui) where T : UIBase => (ui = GetOpenedUI<T>()).Exists();

    /// <summary>Forgets screens that were destroyed by others.</summary>
    private void ValidateInfos() => _allUIInfos.RemoveAll(static info => !info.UI.Exists());

    private Type? Resolve(Type? type)
    {
        foreach (var variant in App.Types.MarksOf<UIVariantAttribute>(type))
            if (variant.Variant == 0) return variant.Type;
        return type;
    }

    private UIInstanceType InstanceTypeOf(Type type) => App.Types.MarksOf<UIManageAttribute>(type) is [var mark, ..] ? mark.InstanceType : _defaultInstanceType;
    private UICachingType CachingTypeOf(Type type) => App.Types.MarksOf<UIManageAttribute>(type) is [var mark, ..] ? mark.CachingType : _defaultCachingType;
}
