namespace HollowLantern;

// Whatever changes a bonus makes the game reckon its bonuses anew.
public partial class Game
{
    private void Bind()
    {
        var (hub, data) = (MainManager.Instance, UserData.Data);
        hub.OnMainEventChanged += OnMainEventChanged;
        hub.OnBuffEventChanged += RefreshUpgradeStatus;
        hub.OnSpecSettingChanged += _OnSpecSettingChanged;
        UIManager.Instance.OnTimeSeconds += OnTimeSeconds;
        MonetizationManager.OnPurchased += RefreshUpgradeStatus;

        data.OnPresetChanged += RefreshUpgradeStatus;
        data.OnPrismPassChanged += RefreshUpgradeStatus;
        data.OnMembershipStateChanged += RefreshUpgradeStatus;
        data.OnUnlockedContentsChanged += ReserveRefreshUpgradeStatus; // Many open at once.
        data.OnEpicUpgradeChanged += OnChanged;
        data.OnEpicWeaponUpgradeChanged += OnChanged;
        data.OnDivineBeastChanged += OnChanged;
        data.OnItemStateChanged += OnItemStateChanged;
        data.OnBoosterStateChanged += OnBoosterStateChanged;

        data.OnPrestigeBonusPointChanged += OnChanged;
        data.OnSurpriseBoxStateChanged += OnChanged;
        data.OnWarAILearningBonusChanged += OnChanged;
        data.OnMeditationComplete += OnChanged;
        data.OnBlessingTimeLevelChanged += OnChanged;
        data.OnBlessingAccelLevelChanged += OnChanged;
        data.OnDestinyRankChanged += OnChanged;
        data.OnDoomRankChanged += OnChanged;
        data.OnGoldenCubeGoldenPowerUpgradeChanged += OnPowerChanged;
        data.OnExplorationDimensionChanged += OnChanged;
        data.OnCardChanged += OnChanged;
        _boundData = data;
    }

    /// <summary>The save that is listened to: another may have taken its place since.</summary>
    private UserData? _boundData;

    private void Unbind()
    {
        if (_boundData is not { } data) return;
        _boundData = null;
        var hub = MainManager.Instance;
        hub.OnMainEventChanged -= OnMainEventChanged;
        hub.OnBuffEventChanged -= RefreshUpgradeStatus;
        hub.OnSpecSettingChanged -= _OnSpecSettingChanged;
        UIManager.Instance.OnTimeSeconds -= OnTimeSeconds;
        MonetizationManager.OnPurchased -= RefreshUpgradeStatus;

        data.OnPresetChanged -= RefreshUpgradeStatus;
        data.OnPrismPassChanged -= RefreshUpgradeStatus;
        data.OnMembershipStateChanged -= RefreshUpgradeStatus;
        data.OnUnlockedContentsChanged -= ReserveRefreshUpgradeStatus;
        data.OnEpicUpgradeChanged -= OnChanged;
        data.OnEpicWeaponUpgradeChanged -= OnChanged;
        data.OnDivineBeastChanged -= OnChanged;
        data.OnItemStateChanged -= OnItemStateChanged;
        data.OnBoosterStateChanged -= OnBoosterStateChanged;

        data.OnPrestigeBonusPointChanged -= OnChanged;
        data.OnSurpriseBoxStateChanged -= OnChanged;
        data.OnWarAILearningBonusChanged -= OnChanged;
        data.OnMeditationComplete -= OnChanged;
        data.OnBlessingTimeLevelChanged -= OnChanged;
        data.OnBlessingAccelLevelChanged -= OnChanged;
        data.OnDestinyRankChanged -= OnChanged;
        data.OnDoomRankChanged -= OnChanged;
        data.OnGoldenCubeGoldenPowerUpgradeChanged -= OnPowerChanged;
        data.OnExplorationDimensionChanged -= OnChanged;
        data.OnCardChanged -= OnChanged;
    }

    private void OnMainEventChanged()
    {
        BuildBlockCreationChances();
        RefreshUpgradeStatus();
    }

    private void _OnSpecSettingChanged()
    {
        SpecSetting = UserConfig.Load().SpecSetting;
        OnSpecSettingChanged.SafeInvoke(SpecSetting);
    }

    private void OnChanged(int id) => RefreshUpgradeStatus();
    private void OnItemStateChanged(int id, MasterStandardGradeType grade) => RefreshUpgradeStatus();
    private void OnBoosterStateChanged(MasterBoosterType type) => RefreshUpgradeStatus();

    /// <summary>The main game's progress changes also while a challenge is played.</summary>
    private void OnChanged(UserData.IReadOnlyGameData data)
    {
        if (data == _gameData) RefreshUpgradeStatus();
    }

    private void OnChanged(UserData.IReadOnlyGameData data, int id) => OnChanged(data);

    /// <summary>Several golden powers may rise in one tick: the bonuses still come in the same frame, but once.</summary>
    private void OnPowerChanged(UserData.IReadOnlyGameData data, int id)
    {
        if (data == _gameData) ReserveRefreshUpgradeStatus();
    }
}
