namespace HollowLantern;

/// <summary>
/// What the save tells when it has changed. An event that names a game mode is raised for every mode: who shows one mode
/// compares. Handlers may come and go on any thread; the save raises its events on the main thread.
/// </summary>
public partial class UserData : UserDataEventInvoker
{
    /// <summary>After <see cref="Ready"/>: what is told of the player elsewhere may be another now.</summary>
    public static event Action? OnSegmentUpdated;

    /// <summary>Name or picture of a player changed, for those who show them to others.</summary>
    public static event Action<UserData>? OnProfileUpdated;

#pragma warning disable CS0067 // The subjects raise their events in their own files.

    /// <summary>An amount or level of any kind. -1 as id or level stands for many. Without a mode it belongs to the account.</summary>
    public event Action<ElementId>? OnValueChanged;

    public event Action?
        OnPresetChanged, OnGemChanged, OnPrismKeyChanged, OnPrismCardChanged, OnPrismTicketChanged, OnBoosterPointChanged, OnChallengeExTicketChanged,
        OnRuneChanged, OnBlessingChanged, OnExStarChanged, OnRuinShardChanged, OnRuinStoneChanged, OnDShardChanged, OnDStarChanged,
        OnEventCoinChanged, OnNicknameTicketChanged, OnPrismPassChanged, OnChallengeChaosChanged, OnChallengeLagrangeChanged, OnForgeLevelChanged,
        OnGetMiningReward, OnMembershipStateChanged, OnUnlockedContentsChanged, OnUpgradeButtonCountChanged, OnInjectionSpeedChanged;

    public event Action<IReadOnlyGameData>?
        OnFieldChanged, OnUnlockedFieldChanged, OnAchievedFieldChanged, OnSelectedFieldChanged, OnMaxClearedFieldChanged, OnTierChanged,
        OnRankChanged, OnAchievedRankChanged, OnRankSpecialBonusChanged, OnPrismCrystalChanged, OnPrismStoneChanged, OnMysticTokenChanged,
        OnEternalTokenChanged, OnGoldChanged, OnPowerChanged, OnSoulChanged, OnSpellBookChanged, OnSciencePointProduced, OnSciencePointChanged,
        OnPrestigeBonusPointChanged, OnEtherChanged, OnTruthSeedChanged, OnTruthCrystalChanged, OnTruthStoneChanged, OnTachyonChanged,
        OnDStoneChanged, OnDTechPointChanged, OnBlessingEnergyChanged, OnMiracleCrystalChanged, OnRevelationLightChanged, OnDestinyEnergyChanged,
        OnTCrystalChanged, OnAshChanged, OnBulletChanged, OnSoulAltarChanged, OnScienceRankChanged, OnScienceRankExpChanged,
        OnSciencePointProductionLevelChanged, OnDevilOrderRankChanged, OnDevilOrderRankExpChanged, OnWarAIRankChanged, OnWarAIRankExpChanged,
        OnWarAILearningTargetChanged, OnWarAILearningBonusChanged, OnGoldenCubeRankChanged, OnGoldenCubeRankExpChanged, OnMeditationActive,
        OnMeditationComplete, OnMeditationCostChanged, OnMeditationAutoChanged, OnEnlightenLevelChanged, OnEnlightenUpgradeChanged,
        OnTruthPathGridCostChanged, OnTruthPathGridCreated, OnTruthPathGridSelectedIndexChanged, OnPlayTruthPath, OnTruthPathChanged,
        OnTruthPathCompleted, OnAscensionLevelChanged, OnAscensionUpgradeChanged, OnTachyonProductionLevelChanged, OnChaosChamberUnlockStateChanged,
        OnDimensionRankChanged, OnWheelOfLifeAccelLevelChanged, OnWheelOfLifeProcessed, OnBlessingTimeLevelChanged, OnBlessingAccelLevelChanged,
        OnMiracleCrystalConversionChanged, OnDestinyRankChanged, OnQuantumRankChanged, OnQuantumRankExpChanged, OnQuantumRankProductionLevelChanged,
        OnQuantumPointProduced, OnQuantumPointChanged, OnNetworkHubConnectionStateChanged, OnDoomRankChanged, OnRuneIncinerated, OnRankUp, OnPrestige,
        OnDimensionWarp, OnDimensionReset, OnSurpriseBoxStateChanged, OnModeContentScienceProductionLevelChanged;

    /// <summary>The id of what changed: a tier, an upgrade, a slot. -1 stands for all weapon slots.</summary>
    public event Action<IReadOnlyGameData, int>?
        OnTierDataChanged, OnResearchChanged, OnSoulUpgradeChanged, OnSoulEnhanceChanged, OnInnovationUpgradeChanged, OnDevilOrderUpgradeChanged,
        OnWarAIUpgradeChanged, OnGoldenCubeGoldenPowerUpgradeChanged, OnGoldenCubeUpgradeChanged, OnTruthTreeUpgradeChanged,
        OnMeditationUpgradeChanged, OnTruthPathUpgradeChanged, OnTruthUpgradeChanged, OnMysticCubeChanged, OnEternityCubeChanged,
        OnDropControlUpgradeChanged, OnDropControlValueChanged, OnExplorationDimensionChanged, OnDimensionTechUpgradeChanged,
        OnDimensionalSystemChanged, OnRevelationUpgradeChanged, OnDestinyUpgradeChanged, OnQuantumUpgradeChanged, OnNetworkHubUpgradeChanged,
        OnAshUpgradeChanged, OnWeaponSlotChanged, OnWeaponChanged, OnCardChanged, OnModeContentUpgradeChanged;

    public event Action<MasterChallengeModeType>? OnChallengeTicketChanged;

    /// <summary>Whether it was the golden kind.</summary>
    public event Action<bool>? OnMagicClockChanged, OnMapChanged;

    /// <summary>The id of what changed.</summary>
    public event Action<int>?
        OnEventPointChanged, OnCommonUpgradeChanged, OnEpicUpgradeChanged, OnEpicWeaponUpgradeChanged, OnDivineBeastChanged, OnTutorialChanged;

    /// <summary>A slot of the forge.</summary>
    public event Action<int>? OnUseMagicClockInForge;

    /// <summary>The recipe whose product was taken.</summary>
    public event Action<int>? OnForgeRewarded;

    public event Action<int, MasterStandardGradeType>? OnItemChanged, OnItemStateChanged;
    public event Action<MasterBoosterType>? OnBoosterStateChanged;
    public event Action<MasterSystemAssistType>? OnSystemAssistStateChanged;
    public event Action<string>? OnStateChanged;
    public event Action<long>? OnNumberStateChanged;

    public event Action<IReadOnlyGameData, MasterGachaTicketType>? OnCardTicketChanged;
    public event Action<IReadOnlyGameData, ExplorationAreaId>? OnExplorationAreaChanged;

    /// <summary>The zone; -1 for all of the area.</summary>
    public event Action<IReadOnlyGameData, ExplorationAreaId, int>? OnExplorationZoneUnlocked, OnExplorationZoneCompleted;

    /// <summary>The seconds that came, or minus those that went.</summary>
    public event Action<IReadOnlyGameData, double>? OnWheelOfLifeAccelTimeSecondsChanged, OnBlessingTimeSecondsChanged;

    public event Action<IReadOnlyGameData, bool>? OnMiracleCrystalConversionCompleted;
    public event Action<IReadOnlyGameData, long>? OnRuneIncinerationAdded;
    public event Action<IReadOnlyGameData, ExtendedGradeItemId>? OnArtifactChanged, OnDimensionalGearChanged;

#pragma warning restore CS0067

    void UserDataEventInvoker.__OnValueChanged(ElementId element) => OnValueChanged.SafeInvoke(element);
    void UserDataEventInvoker.__OnPresetChanged() => OnPresetChanged.SafeInvoke();
}

/// <summary>How shop, missions, events and presets raise events of the save that owns them.</summary>
public interface UserDataEventInvoker
{
    void __OnValueChanged(ElementId element);
    void __OnPresetChanged();
}
