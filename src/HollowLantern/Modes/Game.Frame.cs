/*
 * Drives a battle through one frame and holds the switches that slow or stop it. Process advances
 * the clock, then elements, weapons and production, then the mode's own hook, the systems and the
 * screen; it does nothing while the game isn't active. OnTimeSeconds does the work that is counted
 * in seconds, apart from that path. Pause and input are each held by a set of keys, so a hold
 * lasts until the last key is gone.
 */
using Engine;
using static HollowLantern.UserConfig;

namespace HollowLantern;

// What happens in every frame, in its order.
public partial class Game
{
    /// <summary>
    /// A key counts once however often it is added, so one release undoes repeated holds by the
    /// same owner.
    /// </summary>
    private readonly HashSet<object> _pauseStateKeys = [], _inputBlockKeys = [];
    private float _gameSpeed = 1f;
    /// <summary>
    /// The timer counts down to the next Produce; the counter keeps the part of a bullet that isn't
    /// whole yet.
    /// </summary>
    private float _contentProcessTimer, _bulletRegenCounter;
    private bool _isUpgradeStatusRefreshReserved;

    /// <summary>
    /// The chosen speed, also during a pause, when the engine's time scale is 0.
    /// </summary>
    public float GameSpeed => _gameSpeed;

    /// <summary>Nobody holds the player back.</summary>
    public bool CanInput => IsActive && !IsClosed && _inputBlockKeys.Count == 0;

    /// <param name="deltaTime">At the game's speed.</param>
    public void Process(float deltaTime)
    {
        if (!IsActive) return;
        // Paused, the clock still tells everyone that no time passes.
        GameTime.Process(deltaTime);
        if (GameTime.IsPaused) return;

        // Without elapsed time only elements and contents are skipped; the hook, the systems and
        // the screen still run.
        if (deltaTime > 0f)
        {
            ProcessElements(GameTime.DeltaTime);
            ProcessContents(GameTime.DeltaTime);
        }
        OnProcess();
        if (!IsActive) return; // It may have ended the game.
        foreach (var system in _systems) system.Process();
        if (UIGame.Exists()) UIGame.Process();
    }

    /// <summary>What a mode does in each frame.</summary>
    protected virtual void OnProcess() { }

    private void ProcessElements(float deltaTime)
    {
        _entities.Process(deltaTime);
        _bullets.Process(deltaTime);
        _skills.Process(deltaTime);
    }

    private void ProcessContents(float deltaTime)
    {
        // Bullets come back only once the delay of the last paid shot is over. The delay stops
        // falling at or just below zero, and held fire adds to that remainder: -0.02 plus 0.2
        // gives 0.18, which keeps the pace.
        if (_defaultWeaponFireDelay > 0f) _defaultWeaponFireDelay -= deltaTime;
        else RegenerateBullets(deltaTime);
        if (!_isRankUp) FireByItself(deltaTime);
        // Slots may be null. A foreach would throw if a weapon's step led to a slot being changed.
        for (var slot = 0; slot < _weapons.Count; slot++) _weapons[slot]?.Process();

        _contentProcessTimer -= deltaTime;
        if (_contentProcessTimer <= 0f)
        {
            // Set anew rather than added to, so a long frame brings one Produce and not several.
            _contentProcessTimer = SpecSetting == SpecSettingType.Minimum ? ContentProcessFrame_Minimum : ContentProcessFrame;
            Produce();
        }

        if (!_isUpgradeStatusRefreshReserved) return;
        // Cleared before the refresh, so a request made during it survives for the next frame.
        _isUpgradeStatusRefreshReserved = false;
        RefreshUpgradeStatus();
    }

    private void RegenerateBullets(float deltaTime)
    {
        // At the maximum the counter stands still and keeps its fraction.
        if (_gameData.Bullet >= _upgradeStatus.Get(MasterUpgradeType.DefaultBulletMax, 0)) return;
        _bulletRegenCounter += deltaTime * _upgradeStatus.Get(MasterUpgradeType.DefaultBulletRegen, 1f);
        var whole = (int)_bulletRegenCounter;
        if (whole < 1) return;
        // Only whole bullets are handed out: 0.9 plus 0.25 gives one bullet and leaves 0.15.
        _bulletRegenCounter -= whole;
        _gameData.ModifyBullet(whole);
    }

    private void FireByItself(float deltaTime)
    {
        var taps = _upgradeStatus.Get(MasterUpgradeType.AutoTap, 0);
        if (taps < 1)
        {
            // Drops any remainder, so the first shot comes at once when the bonus returns.
            _defaultWeaponAutoFireDelay = 0f;
            return;
        }
        // Counted in shots, not seconds. At a step of 0.05, speed 1, 5 taps and a setting of 1,
        // each frame takes off 0.25, which makes a shot every fourth frame.
        _defaultWeaponAutoFireDelay -= deltaTime * _upgradeStatus.Get(MasterUpgradeType.DefaultWeaponSpd, 1f) * taps * M.Data.GameSetting.AutoTapSpeed;
        if (_defaultWeaponAutoFireDelay > 0f) return;
        FireDefaultWeapon(isFreeFire: true, isContinuous: true);
        // One shot a frame at most. What is overdue stays as a negative delay and is fired in the
        // next frames, but the floor limits how many shots can pile up.
        _defaultWeaponAutoFireDelay = Math.Max(_defaultWeaponAutoFireDelay + 1f, -GameWeapon.LateShotsMax);
    }

    /// <summary>Lets everything that works by itself catch up. Each producer reckons by its own clock.</summary>
    public virtual void Produce()
    {
        var data = UserData.Data;
        data.FollowClock();
        // A producer needs both the mode's switch and the player's unlock.
        if (IsScienceMenuEnabled)
        {
            if (data.IsUnlockedContents(ContentsType.Science)) _gameData.ProcessScience(_upgradeStatus);
            if (data.IsUnlockedContents(ContentsType.WarAI)) _gameData.ProcessWarAI();
            if (data.IsUnlockedContents(ContentsType.GoldenCube)) _gameData.ProcessGoldenCube(_upgradeStatus);
        }
        if (IsArtSocietyMenuEnabled)
        {
            if (data.IsUnlockedContents(ContentsType.ArtSociety))
            {
                _gameData.ProcessTruthTree(_upgradeStatus);
                _gameData.ProcessMeditation(_upgradeStatus);
                if (data.IsUnlockedContents(ContentsType.TruthGardenExpansion))
                {
                    _gameData.ProcessEnlighten();
                    _gameData.ProcessAscension();
                }
            }
            // Hangs on the menu's switch alone, not on the art society being unlocked.
            if (data.IsUnlockedContents(ContentsType.SecretArea)) ProcessSecretArea(data);
        }
        if (IsWheelOfLifeEnabled && data.IsUnlockedContents(ContentsType.Dimension)) _gameData.ProcessWheelOfLife(IsModeContentEnabled, _upgradeStatus);
        if (IsDimensionMenuEnabled)
        {
            Homecoming.Note(data, this);
            // Oracle, Nexus and Ragnarok must also be activated. Their expansions don't decide
            // whether they run, but are passed on as a flag.
            if (data.IsUnlockedContents(ContentsType.Oracle) && _gameData.IsOracleActivated)
                _gameData.ProcessOracle(_upgradeStatus, data.IsUnlockedContents(ContentsType.OracleExpansion));
            if (data.IsUnlockedContents(ContentsType.Nexus) && _gameData.IsNexusActivated)
                _gameData.ProcessNexus(_upgradeStatus, data.IsUnlockedContents(ContentsType.NexusExpansion));
            if (data.IsUnlockedContents(ContentsType.Ragnarok) && _gameData.IsRagnarokActivated)
                _gameData.ProcessRagnarok(_upgradeStatus, data.IsUnlockedContents(ContentsType.RagnarokExpansion));
        }
        if (IsModeContentEnabled) _gameData.ProcessModeContent(_upgradeStatus);
    }

    private void ProcessSecretArea(UserData data)
    {
        _gameData.ProcessTachyonLab(_upgradeStatus);
        _gameData.ProcessExploration();
        if (data.IsUnlockedContents(ContentsType.SecretAreaExpansion)) _gameData.ProcessRuler();
    }

    /// <summary>Also while the battle is paused, and at no other speed than real time's.</summary>
    private void OnTimeSeconds()
    {
        var data = UserData.Data;
        RefreshDps();
        if (_upgradeStatus.NextEnd is { IsValid: true, IsOver: true })
        {
            // Done at once, because a reserved refresh waits for a frame in which time passes, and
            // there is none during a pause.
            RefreshUpgradeStatus();
            MainManager.ReserveLobbyProcess(); // It tells of a prism pass that has ended.
        }
        if (data.IsUnlockedContents(ContentsType.Booster))
        {
            data.RefreshBoosters(1);
            if (data.IsAnyBoosterActivated()) data.Mission.Progress(MasterMissionType.ActiveBooster, 1);
        }
        if (data.IsUnlockedContents(ContentsType.Item) && UpgradeStatusTemporaryTypes.HasFlag(UpgradeStatus.TemporaryType.Item)) data.RefreshItems(1);
        // Mining reckons without temporary bonuses, as it does in StartGame.
        if (IsMineEnabled && data.IsUnlockedContents(ContentsType.Mine)) _gameData.Mining(_upgradeStatusWithoutTemporaryTypes);
        if (IsSurpriseBoxEnabled && data.IsUnlockedContents(ContentsType.SurpriseBox)) _gameData.RefreshSurpriseBox(1);
    }

    /// <summary>The battle stands still as long as anyone wants it to.</summary>
    public void SetPause(object key, bool isPaused)
    {
        if (isPaused) _pauseStateKeys.Add(key);
        else _pauseStateKeys.Remove(key);
        // Follows from the set: with two keys held, releasing one leaves the battle paused.
        GameTime.IsPaused = _pauseStateKeys.Count > 0;
        RefreshGameSpeed();
    }

    /// <summary>
    /// Looks at its own key only, so the battle stays paused if another key still holds it.
    /// </summary>
    public void TogglePause(object key) => SetPause(key, !_pauseStateKeys.Contains(key));

    public void SetGameSpeed(float scale)
    {
        // Kept even while paused; it takes effect when the last pause key goes.
        _gameSpeed = scale;
        RefreshGameSpeed();
    }

    public void RefreshGameSpeed()
    {
        App.Clock.TimeScale = GameTime.IsPaused ? 0f : _gameSpeed;
        OnGameSpeedRefreshed.SafeInvoke();
    }

    public void SetInput(object key, bool isEnabled)
    {
        // The set holds blocks, so enabling removes a key. Input returns only when no other key
        // blocks it.
        if (isEnabled) _inputBlockKeys.Remove(key);
        else _inputBlockKeys.Add(key);
    }

    /// <summary>
    /// A key that blocks now is passed as enabled, which lifts its block.
    /// </summary>
    public void ToggleInput(object key) => SetInput(key, _inputBlockKeys.Contains(key));
}
