/*
 * Takes a game from setup through loading and readiness to play, and then clears it away. Each
 * stage goes to the systems in the order of their list and to the screen if there is one. Load and
 * Ready run them beside each other as coroutines and wait for the whole set. PreLoad must come
 * before PostLoad, whose weapon choice reads the upgrade status, and a screen must be open before
 * Load to be initialised. StartGame sets the IsActive that Process depends on.
 */
using System.Collections;
using Engine;

namespace HollowLantern;

// From its template to its end. GameManager calls these stages in this order, over several frames.
public partial class Game
{
    private static readonly Func<GameSystem, IEnumerator> _load = system => system.Load(), _ready = system => system.Ready();

    private readonly List<GameSystem> _systems = [];
    /// <summary>
    /// While set, AddGold and AddPower refuse and the default weapon doesn't fire by itself.
    /// </summary>
    private bool _isRankUp;

    /// <summary>The layer that attacks look on, as a bit.</summary>
    public static uint LayerMask_EntityTarget { get; private set; }
    public static uint LayerMask_Entity { get; private set; }
    public static uint LayerMask_Default { get; private set; }

    /// <summary>
    /// Until this has run, all three masks are 0 and match no layer.
    /// </summary>
    public static void EngineInit(ObjectLayers layers) =>
        (LayerMask_Default, LayerMask_Entity, LayerMask_EntityTarget) = (layers.MaskOf("Default"), layers.MaskOf("Entity"), layers.MaskOf("EntityTarget"));

    /// <summary>The first system of a kind.</summary>
    public T? GetSystem<T>() where T : GameSystem
    {
        foreach (var system in _systems)
            if (system is T found) return found;
        return null;
    }

    public virtual void Init(GameManager gameManager)
    {
        (Setting, IsTest) = (gameManager.Setting, gameManager.IsTest);
        Rand = new(Setting.Seed);
        // Even a mode without ranks gets the range 1 to 1, so that SetRank and RankUp have
        // something to clamp to.
        RankRange = new(1, Math.Max(1, M.GetRankMax(GameMode)));
        if (_field.Exists()) _systems.Add(_field);
        if (_effector.Exists()) _systems.Add(_effector);
        // Runs after both are listed, so a system can already find the other through GetSystem.
        foreach (var system in _systems) system.Init(this);
    }

    public virtual void PreLoad()
    {
        _upgradeStatus = new(GameMode, UpgradeStatusContentTypes, UpgradeStatusTemporaryTypes, false);
        _upgradeStatusWithoutTemporaryTypes = new(GameMode, UpgradeStatusContentTypes, UpgradeStatus.TemporaryType.None, false);
        foreach (var system in _systems) system.PreLoad();
    }

    /// <summary>Opens the mode's battle screen. Without it there is nothing to play on.</summary>
    protected IEnumerator OpenScreen<T>() where T : UIGame
    {
        // Kept apart from UIGame, since the answer may be no screen at all; waiting for UIGame
        // itself would then never end.
        var isAnswered = false;
        UIManager.Instance.OpenUI<T>(ui => (UIGame, isAnswered) = (ui, true));
        while (!isAnswered) yield return null;
        if (!UIGame.Exists()) throw new InvalidOperationException($"{typeof(T).Name} doesn't open.");
    }

    /// <summary>Loads systems and screen beside each other.</summary>
    public virtual IEnumerator Load()
    {
        LoadBullet(1, "bt_test");
        if (UIGame.Exists()) UIGame.Init(this);
        // This method is no iterator: the lines above run at the call, but the systems start only
        // when the result is first stepped.
        return All(_load, UIGame.OrNull()?.Load());
    }

    public virtual void PostLoad()
    {
        SetDefaultWeapon();
        // Comes before the systems' PostLoad, so they find the slots filled. LoadWeapon lengthens
        // the list as needed, and an id below 1 leaves its slot empty.
        for (var slot = 0; slot < _gameData.WeaponSlots.Count; slot++) LoadWeapon(slot, _gameData.WeaponSlots[slot].Id);
        foreach (var system in _systems) system.PostLoad();
        if (UIGame.Exists()) UIGame.PostLoad();
    }

    public virtual void PreReady()
    {
        foreach (var system in _systems) system.PreReady();
        if (UIGame.Exists()) UIGame.PreReady();
        // A mark left from loading would go on holding back earnings and automatic fire.
        _isRankUp = false;
    }

    public virtual IEnumerator Ready() => All(_ready, UIGame.OrNull()?.Ready());

    public virtual void PostReady()
    {
        // Comes first so that a repeated call doesn't bind twice.
        Unbind();
        Bind();
        var config = UserConfig.Load();
        (SpecSetting, IsDisplayDamage) = (config.SpecSetting, !config.IsDisplayDamageDisabled);
        // Goes by the order of the enum: a mode placed between these two values is taken for a
        // challenge.
        if (GameMode is >= MasterGameModeType.Challenge_Wall and <= MasterGameModeType.Challenge_Dive && UserData.Data.IsPrismPassEnabled)
        {
            var speed = UserData.Data.GetNumberStateValue(UserState.Game_ChallengeGameSpeed);
            // A stored speed below 1 becomes 1, and one above the maximum is cut: with a maximum
            // of 3, 0 gives 1 and 5 gives 3.
            SetGameSpeed(speed < 1 ? 1f : Math.Min(speed, M.Data.DefaultValues.ChallengeTimeScaleMax));
        }
        foreach (var system in _systems) system.PostReady();
        if (UIGame.Exists()) UIGame.PostReady();
    }

    public virtual void StartGame()
    {
        L.LogAlways(LogCategory.Game, "Game started. " + J.Encode(Setting));
        // Set before the systems hear of the start, so they already see a running game.
        IsActive = true;
        foreach (var system in _systems) system.OnStartGame();
        if (UIGame.Exists()) UIGame.OnStartGame();
        if (IsMineEnabled && UserData.Data.IsUnlockedContents(ContentsType.Mine)) _gameData.Mining(_upgradeStatusWithoutTemporaryTypes);
        _gameData.Check(_upgradeStatus);
    }

    /// <summary>The battle stands still for good, but stays to be seen.</summary>
    public void StopGame() => IsActive = false;

    /// <param name="isOnDestroy">The scene goes: nothing needs to be put away.</param>
    public virtual void CloseGame(bool isOnDestroy)
    {
        Unbind();
        // OnDestroy calls this again after an ordinary close; the second call ends here.
        if (IsClosed) return;
        (IsActive, IsClosed) = (false, true);
        DefaultWeapon = null;
        _weapons.Clear();
        _pauseStateKeys.Clear();
        _inputBlockKeys.Clear();
        _entitySequence = _bulletSequence = 0;

        _entities.Clear(!isOnDestroy);
        _entityMap.Clear();
        _entityColliderMap.Clear();
        _entitiesTeamMap.Clear();
        ClearPools(_entityPoolMap);
        _bullets.Clear(!isOnDestroy);
        ClearPools(_bulletPoolMap);
        _weaponPool.Clear();
        _skills.Clear(!isOnDestroy);
        ClearPools(_skillPoolMap);

        // The element lists and pools are already empty when the systems are told.
        foreach (var system in _systems) system.OnCloseGame();
        // Leaves early without a screen, so cleanup that must happen in either case belongs above.
        if (!UIGame.Exists()) return;
        UIGame.OnCloseGame();
        UIManager.Instance.CloseUI(UIGame);
        UIGame = null;
    }

    public virtual void OnClickExit() { }

    protected override void OnDestroy() => CloseGame(true);

    private IEnumerator All(Func<GameSystem, IEnumerator> stage, IEnumerator? screen)
    {
        var steps = new List<SafeCoroutine>();
        // All are started before any is waited for, so the stage lasts as long as its slowest
        // member.
        foreach (var system in _systems) steps.Add(Main.StartSafeCoroutine(stage(system)));
        if (screen is not null) steps.Add(Main.StartSafeCoroutine(screen));
        yield return new SafeCoroutineSet(steps);
    }
}
