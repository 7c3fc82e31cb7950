using Engine;

namespace HollowLantern;

/// <summary>
/// Shows how much there is of an element, beside what it is compared with, a cost or a limit, and keeps itself up to date.
/// What is still flying to the counter isn't shown yet.
/// </summary>
/// <remarks>
/// The states in <c>valueAlertType</c> colour the number and switch the alert toggle: <c>less</c> for what is too dear.
/// The text is put together from <c>textElements</c>.
/// </remarks>
public partial class ValueLabel : UIComponent, ILocalizationListener
{
    /// <summary>The element's game mode is that of the running game.</summary>
    [Field] private bool _useCurrentGameMode;
    [Field] private ElementId _elementId;
    [Field] private bool _useShortNumber = true;
    [Field] private bool _isLargeNumber;
    [Field] private bool _floatingPointForLargeNumber;
    [Field] private long _comparingValue;
    [Field] private LargeNumber _largeNumberComparingValue;

    /// <summary>Someone else says when to refresh.</summary>
    [Field] private bool _disableAutoRefresh;

    [Field] private IconLoader? _icon;
    [Field] private LocalizationText? _text;
    [Field] private ElementInfo[] _textElements = [new(ElementType.Value)];
    [Field] private bool _inactiveTextIfEmpty;
    [Field] private ValueStateTypeFlag _valueAlertType;

    /// <summary>Off: the colour that all labels share.</summary>
    [Field] private ToggleValue<Color> _alertColor = new() { Value = new(1f, 0f, 0f, 1f) };

    /// <summary>Stands there when the player's data don't know the element.</summary>
    [Field] private TextInfo _errorValueSetting;
    [Field] private ToggleComponent? _toggleAlert;
    [Field] private Gauge? _gauge;
    [Field] private long _gaugeMin;
    [Field] private LargeNumber _largeNumberGaugeMin;
    [Field] private AnimatingLabel? _animatingLabel;

    /// <summary>The save that it listens to; another one may be loaded meanwhile.</summary>
    private UserData _save = UserData.Data;
    private bool _isInit;
    private int _words;

    /// <summary>After every refresh, whether anything changed or not.</summary>
    public event Action? OnRefreshed;

    protected override void OnEnable()
    {
        if (!_disableAutoRefresh)
        {
            UIManager.Instance.OnAnimatingCurrencyChanged += OnAnimatingCurrencyChanged;
            _save = UserData.Data;
            _save.OnValueChanged += OnValueChanged;
        }
        if (_useCurrentGameMode) FollowGame(true);
        Localization.RegisterListener(this);
        if (_words != Surroundings.Words) ClearCache(); // It may have been out of sight while the language or the notation changed.
        _words = Surroundings.Words;
        _isInit = false;
        Refresh(isImmediately: true);
    }

    protected override void OnDisable()
    {
        UIManager.Instance.OnAnimatingCurrencyChanged -= OnAnimatingCurrencyChanged;
        _save.OnValueChanged -= OnValueChanged;
        if (_useCurrentGameMode) FollowGame(false);
        Localization.UnregisterListener(this);
    }

    bool ILocalizationListener.IsValid() => this.Exists();

    void ILocalizationListener.OnChangeLanguage(LanguageType language)
    {
        ClearCache();
        Refresh(isImmediately: true);
    }

    private void FollowGame(bool isFollowing)
    {
        GameManager.Instance.OnChangeGame -= OnChangeGame;
        if (isFollowing) GameManager.Instance.OnChangeGame += OnChangeGame;
    }

    private void Init()
    {
        if (_isInit) return;
        _isInit = true;
        if (_useCurrentGameMode) OnChangeGame(GameManager.Instance.Game);
    }

    private void OnChangeGame(Game? game)
    {
        _elementId.GameMode = game?.GameMode ?? MasterGameModeType.None;
        Refresh(isImmediately: true);
    }

    private void OnAnimatingCurrencyChanged(ElementId element, int? flight, LargeNumber amount) => OnValueChanged(element);

    private void OnValueChanged(ElementId element)
    {
        Init();
        if (Announced.CheckOnlyValidData(element)) Refresh(isImmediately: false);
    }

    /// <summary>The element as changes and flights name it: what belongs to the account has no game, even when the label names one.</summary>
    private ElementId Announced => _elementId.Type < MasterElementType.Gold ? _elementId with { GameMode = MasterGameModeType.None } : _elementId;
}
