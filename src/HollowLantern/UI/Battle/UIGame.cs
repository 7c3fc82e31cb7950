using System.Collections;
using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>
/// The screen that lies over the field: the player's rank and power, the bullets and the speed. Touches on the field
/// become shots here.
/// </summary>
public abstract partial class UIGame : UIBase, ILocalizationListener
{
    private const int FirstShotsTutorial = 100;

    /// <summary>So long a touch waits to become a shot.</summary>
    private const double EarlyTouchSeconds = 1;

    [Field] private RectTransform? _screenBottom;
    [Field] private Gauge? _gaugeBullet;

    /// <summary>On while the battle waits for the player's first shot.</summary>
    [Field] private ToggleComponent? _toggleFireCall;
    [Field] private LocalizationText? _textGameSpeed;
    [Field] private WiredEvent _onFireDefaultWeapon;

    /// <summary>Raised while a touch on the field waits for the tutorial that allows it.</summary>
    [Field] private WiredEvent _onEarlyTouch;

    protected Game _game = null!;
    private UserData? _boundData;
    private bool _isOnScreen, _isHeld, _isFireButtonDown;
    private Vector2 _earlyTouch;
    private double _earlyTouchEnd;

    /// <summary>At its height lands what falls out of bricks.</summary>
    public RectTransform? ScreenBottom => _screenBottom;

    /// <summary>Whether a sheet or a panel lies over a place of the field.</summary>
    public bool IsCovered(Vector2 place) =>
        App.Canvases.HitAt(MainCamera.Instance.ConvertFieldPosition(place)) is { } hit && hit.GetAbove<UIGame>() != this;

    // The game takes its screen through the same stages as itself.
    public virtual void Init(Game game)
    {
        _game = game;
        Unbind();
        Bind(UserData.Data);
    }

    public virtual IEnumerator Load() { yield return null; }
    public virtual void PostLoad() { }
    public virtual void PreReady() => _fxRankUp.OrNull()?.Object.SetActive(false);
    public virtual IEnumerator Ready() { yield return null; }

    public virtual void PostReady()
    {
        RefreshRank();
        RefreshPower();
        RefreshGameSpeed();
        _achievedTier = _game.GameData.Tier;
        E.SetToggle(_toggleRankUpDisabled, _game.Constraints.ContainsKey(MasterGameConstraintType.FixedRank));
        RefreshBullets();
    }

    public virtual void OnStartGame()
    {
        OnCloseGame();
        _game.OnGameSpeedRefreshed += RefreshGameSpeed;
        _game.OnFireDefaultWeapon += OnFireDefaultWeapon;
    }

    public virtual void OnCloseGame()
    {
        _game.OnGameSpeedRefreshed -= RefreshGameSpeed;
        _game.OnFireDefaultWeapon -= OnFireDefaultWeapon;
        E.SetToggle(_toggleFireCall, false);
    }

    /// <summary>After each frame of the battle.</summary>
    public virtual void Process()
    {
        if (_isFireButtonDown) _game.FireDefaultWeapon(false, true);
        ProcessEarlyTouch();
        if (_isOnScreen) _game.FireDefaultWeapon(false, true, MainCamera.Instance.ConvertTouchPosition(App.Pointer.Position));
        RefreshBullets();
        E.SetToggle(_toggleFireCall, _game.IsAwaitingFirstShot);
    }

    /// <summary>The first shot comes at once, the others at the weapon's pace for as long as the touch lasts.</summary>
    public void OnTouchDownScreen(PointerEvent pointer)
    {
        _isHeld = true;
        if (IsFieldOpen) FireAt(pointer.Position);
        else (_earlyTouch, _earlyTouchEnd) = (pointer.Position, App.Clock.UnscaledTime + EarlyTouchSeconds);
    }

    public void OnTouchUpScreen(PointerEvent pointer) => _isOnScreen = _isHeld = false;

    public void OnTouchFireButton(bool isDown)
    {
        _isFireButtonDown = isDown;
        if (isDown) _game.FireDefaultWeapon(false, false);
    }

    public void OnClickModifySpeed(int amount)
    {
        var speed = Math.Clamp(_game.GameSpeed + amount, 1f, Math.Max(1f, M.Data.DefaultValues.ChallengeTimeScaleMax));
        _game.SetGameSpeed(speed);
        UserData.Data.SetNumberState(UserState.Game_ChallengeGameSpeed, (long)MathF.Round(speed));
    }

    public void OnClickExit() => _game.OnClickExit();

    protected override void OnClose()
    {
        base.OnClose();
        (_isOnScreen, _isHeld, _isFireButtonDown, _earlyTouchEnd) = (false, false, false, 0);
        Unbind();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        ShowPowerChange();
        RefreshRankLayer();
    }

    private static bool IsFieldOpen => PlatformManager.Instance.RemoteConfig.IsAllContentsUnlocked || UserData.Data.IsTutorialCompleted(FirstShotsTutorial);

    private void FireAt(Vector2 place)
    {
        _earlyTouchEnd = 0;
        _game.FireDefaultWeapon(false, false, MainCamera.Instance.ConvertTouchPosition(place));
        _isOnScreen = _isHeld;
    }

    /// <summary>Who touches a brick first of all ends the first tutorial by that, and his shot follows.</summary>
    private void ProcessEarlyTouch()
    {
        if (_earlyTouchEnd <= 0) return;
        if (IsFieldOpen) FireAt(_earlyTouch);
        else if (_isHeld || App.Clock.UnscaledTime < _earlyTouchEnd) _onEarlyTouch.Invoke();
        else _earlyTouchEnd = 0;
    }

    private void Bind(UserData data)
    {
        _boundData = data;
        data.OnTierChanged += OnTierChanged;
        data.OnRankChanged += OnRankChanged;
        data.OnPowerChanged += OnPowerChanged;
        data.OnRankUp += OnRankUp;
        Localization.RegisterListener(this);
    }

    private void Unbind()
    {
        Localization.UnregisterListener(this);
        if (_boundData is not { } data) return;
        data.OnTierChanged -= OnTierChanged;
        data.OnRankChanged -= OnRankChanged;
        data.OnPowerChanged -= OnPowerChanged;
        data.OnRankUp -= OnRankUp;
        _boundData = null;
    }

    bool ILocalizationListener.IsValid() => this.Exists();
    void ILocalizationListener.OnChangeLanguage(LanguageType language) => RefreshPower();

    private void OnFireDefaultWeapon() => _onFireDefaultWeapon.Invoke();

    private void RefreshGameSpeed()
    {
        if (_textGameSpeed.Exists()) _textGameSpeed.SetText($"x{_game.GameSpeed:0.#}");
    }

    private void RefreshBullets() =>
        E.SetGauge(_gaugeBullet, _game.GameData.Bullet, new MinMaxFloat(0f, _game.UpgradeStatus.Get(MasterUpgradeType.DefaultBulletMax, 1f)));
}
