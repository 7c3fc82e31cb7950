using Engine;

namespace HollowLantern;

/// <summary>All that a player has come to. What others show is asked for anew each time somebody looks.</summary>
public sealed class ProfileInfoPanel : UIComponent
{
    [Field] private ToggleComponent? _toggleLoading, _toggleError;
    [Field] private ProfileOverallInfoPanel? _overallPanel;
    [Field] private ProfileContentInfoPanel? _contentPanel;
    [Field] private ProfileCardInfoPanel? _cardPanel;
    [Field] private ProfileDivineBeastInfoPanel? _divineBeastPanel;
    [Field] private ProfileMysticCubeInfoPanel? _mysticCubePanel;
    [Field] private ProfileDimensionalSystemInfoPanel? _dimensionalSystemPanel;

    private ServiceUserStatistics? _data;

    /// <summary>The player was asked for; after a failure not again until he is set anew.</summary>
    private bool _isLoading;

    public string? UserId { get; private set; }

    private bool IsOwn => string.Equals(UserId, UserData.Data.UserId, StringComparison.Ordinal);

    public void Set(string userId)
    {
        (UserId, _isLoading) = (userId, false);
        E.SetToggle(_toggleLoading, false);
        E.SetToggle(_toggleError, false);
        if (IsOwn) PlatformManager.Instance.UpdateUserStatistics(UserData.Data);
        if (IsLive) Refresh();
    }

    public void Refresh()
    {
        if (!_isLoading && !string.IsNullOrEmpty(UserId) && !IsOwn && _data?.IsSame(UserId) != true) Load(UserId);
        if (_overallPanel.Exists()) _overallPanel.Set(UserId);
        if (_contentPanel.Exists()) _contentPanel.Set(UserId);
        if (_cardPanel.Exists()) _cardPanel.Set(UserId);
        if (_divineBeastPanel.Exists()) _divineBeastPanel.Set(UserId);
        if (_mysticCubePanel.Exists()) _mysticCubePanel.Set(UserId);
        if (_dimensionalSystemPanel.Exists()) _dimensionalSystemPanel.Set(UserId);
    }

    public void OnUserStatisticsUpdated(UserData? userData, ServiceUserStatistics? statistics)
    {
        if (statistics?.IsSame(UserId) != true) return;
        _data = statistics;
        Refresh();
        _isLoading = false;
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        PlatformManager.Instance.OnUserStatisticsUpdated += OnUserStatisticsUpdated;
        Refresh();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        PlatformManager.Instance.OnUserStatisticsUpdated -= OnUserStatisticsUpdated;
    }

    private void Load(string userId)
    {
        (_data, _isLoading) = (null, true);
        E.SetToggle(_toggleLoading, true);
        E.SetToggle(_toggleError, false);
        _ = PlatformManager.Instance.LoadUserStatistics(userId, (code, _) =>
        {
            if (!this.Exists() || userId != UserId) return; // Somebody else is looked at by now.
            E.SetToggle(_toggleLoading, false);
            E.SetToggle(_toggleError, code != ResultCode.Success);
        });
    }
}
