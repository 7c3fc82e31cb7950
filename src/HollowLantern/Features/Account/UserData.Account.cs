namespace HollowLantern;

/// <summary>Who the player is, and the switches of the main screen.</summary>
public partial class UserData
{
    public string UserId { get => _userId ?? ""; set => _userId = value; }

    /// <summary>The nickname. The save keeps it encoded.</summary>
    public string UserName { get => C.DecodeText(_userName); set => SetProfile(ref _userName, C.EncodeText(value)); }

    public int ProfileFrame { get => _profileFrame; set => SetProfile(ref _profileFrame, value); }
    public int ProfileIcon { get => _profileIcon; set => SetProfile(ref _profileIcon, value); }
    public int ProfileBanner { get => _profileBanner; set => SetProfile(ref _profileBanner, value); }

    public bool DeniedAnalytics { get => _deniedAnalytics; set => _deniedAnalytics = value; }

    /// <summary>The last message of the sign-in service that was dealt with.</summary>
    public long PlatformNotificationDate { get => _platformNotificationDate; set => _platformNotificationDate = value; }

    /// <summary>Levels bought with one press: 1, 10, 100, or 0 for as many as can be paid.</summary>
    public int UpgradeButtonCount
    {
        get => _upgradeButtonCount;
        set
        {
            _upgradeButtonCount = value;
            OnUpgradeButtonCountChanged.SafeInvoke();
        }
    }

    /// <summary>How many times as fast bullets are loaded: 1, 2, 4 or 8.</summary>
    public int InjectionSpeed
    {
        get => _injectionSpeed;
        set
        {
            _injectionSpeed = value;
            OnInjectionSpeedChanged.SafeInvoke();
        }
    }

    public IReadOnlyDictionary<long, NumberStateData> NumberState => _numberStates;
    public IReadOnlyGameData DivineBeastGame => _divineBeastGame;

    public bool IsPrismPassEnabled => _prismPass is { IsValid: true, IsNotOver: true };
    public double PrismPassRemainSeconds => _prismPass.IsValid ? _prismPass.RemainSeconds : 0.0;

    public void SetVersion(string version) => _version = version;
    public void SetCreationTimestamp(Timestamp time) => _creationTimestamp = time;
    public void SetLocalSavedTimestamp(Timestamp time) => _localSavedTimestamp = time;
    public void SetCloudSavedTimestamp(Timestamp time) => _cloudSavedTimestamp = time;
    public void SetLoginTimestamp(Timestamp time) => _loginTimestamp = time;
    public void SetLiveTimestamp(Timestamp time) => _liveTimestamp = time;
    public void SetPlayTime(int seconds) => _playTimeSeconds = seconds;
    public void SetCloudSequence(int sequence) => _cloudSequence = sequence;

    private void SetProfile<T>(ref T member, T value)
    {
        member = value;
        TellProfile();
    }

    private void TellProfile() => OnProfileUpdated.SafeInvoke(this);
}
