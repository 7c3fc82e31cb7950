using Engine;

namespace HollowLantern;

/// <summary>
/// A game being played: the progress that it plays on, the bonuses that hold in it, its clock, chance and field, and all
/// that moves there. Each mode is a class of its own.
/// </summary>
public abstract partial class Game : Component
{
    public const int PlayerTeam = 1, BlockTeam = 9;
    public const int DpsAverageTime = 30;
    public const float ContentProcessFrame = 1f / 30f, ContentProcessFrame_Minimum = 1f;
    public const float FxFrameHigh = 1f / 48f, FxFrameLow = 1f / 30f;
    public const float BulletMaxLifeTime = 30f, BulletMaxRange = 20f, BulletHeightZFactor = 2f, BulletHeightMax = 20f;
    public const float BulletContinuousHitPeriod = 1f / 30f, BulletHitResetPeriod = 0.5f;

    [Field] private GameCommonData? _commonData;
    [Field] private GameField? _field;
    [Field] private GameEffector? _effector;

    /// <summary>Weapons that developers measure, and how much faster these fire meanwhile.</summary>
    [Field] private List<int> _dealTestIds = [];
    [Field] private float _dealTestSpeed = 1f;

    protected UserData.GameData _gameData = null!;
    protected UpgradeStatus _upgradeStatus = null!, _upgradeStatusWithoutTemporaryTypes = null!;
    protected double _runeDropChance;
    protected MasterDivineBeast? _masterDivineBeast;

    public abstract MasterGameModeType GameMode { get; }
    public abstract UpgradeStatus.ContentType UpgradeStatusContentTypes { get; }
    public abstract UpgradeStatus.TemporaryType UpgradeStatusTemporaryTypes { get; }
    public abstract bool IsModeContentEnabled { get; }
    public abstract bool IsScienceMenuEnabled { get; }
    public abstract bool IsArtSocietyMenuEnabled { get; }
    public abstract bool IsWheelOfLifeEnabled { get; }
    public abstract bool IsDimensionMenuEnabled { get; }
    public abstract bool IsMineEnabled { get; }
    public abstract bool IsSurpriseBoxEnabled { get; }
    public abstract bool IsGoldDrop { get; }
    public abstract bool IsRuneDrop { get; }

    public GameCommonData? CommonData => _commonData;
    public GameField Field => _field!;
    public GameEffector Effector => _effector!;
    public float DealTestSpeed => _dealTestSpeed;

    public GameSetting Setting { get; private set; }
    public GameUILayout UILayout { get; protected set; }
    public UIGame? UIGame { get; protected set; }
    public bool IsTest { get; private set; }

    /// <summary>Its frames run.</summary>
    public bool IsActive { get; private set; }
    public bool IsClosed { get; private set; }

    public GameTime GameTime { get; } = new();

    /// <summary>Decides whatever changes the outcome; the same seed gives the same game.</summary>
    public Random Rand { get; private set; } = new(0);

    public UserConfig.SpecSettingType SpecSetting { get; private set; }
    public bool IsDisplayDamage { get; set; } = true;

    /// <summary>What a mode forbids or takes away, each with its measure.</summary>
    public Dictionary<MasterGameConstraintType, int> Constraints { get; } = [];
    public MasterGameGoalType GoalType { get; protected set; }
    public int GoalTarget { get; protected set; }
    public LargeNumber GoalValue { get; protected set; }
    public LargeNumber MissionValue { get; protected set; }

    public UserData.IReadOnlyGameData GameData => _gameData;
    public UpgradeStatus UpgradeStatus => _upgradeStatus;

    /// <summary>Without what boosters, items and buffs add for a while.</summary>
    public UpgradeStatus UpgradeStatusWithoutTemporaryTypes => _upgradeStatusWithoutTemporaryTypes;

    public MinMaxInt RankRange { get; private set; } = new(1, 1);
    public GameBlockCreation BlockCreation { get; } = new();
    public double RuneDropChance => _runeDropChance;

    /// <summary>Makes the player's weapons as strong as this, whatever their levels.</summary>
    public bool UseWeaponStandardPower { get; protected set; }
    public LargeNumber WeaponStandardPower { get; protected set; }

    public event Action? OnGameSpeedRefreshed;

    /// <summary>With the bonuses, and with those that last.</summary>
    public event Action<UpgradeStatus, UpgradeStatus>? OnUpgradeStatusChanged;
    public event Action? OnFireDefaultWeapon;
    public event Action? OnRankChanged;
    public event Action<int>? OnWeaponSlotChanged;
    public event Action<UserConfig.SpecSettingType>? OnSpecSettingChanged;

    /// <summary>Without a battle: for tools and tests that only need the progress and its bonuses.</summary>
    public Game On(UserData.GameData gameData, UpgradeStatus upgradeStatus, UpgradeStatus upgradeStatusWithoutTemporaryTypes)
    {
        (_gameData, _upgradeStatus, _upgradeStatusWithoutTemporaryTypes) = (gameData, upgradeStatus, upgradeStatusWithoutTemporaryTypes);
        return this;
    }
}
