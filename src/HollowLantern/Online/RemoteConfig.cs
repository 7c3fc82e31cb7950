namespace HollowLantern;

/// <summary>What operators decide for all players. Without a connection nothing is switched, and no event runs.</summary>
public partial class RemoteConfig
{
    public MainEventDataSet? MainEventDataSet { get; set; }
    public WeekendEventDataSet? WeekendEventDataSet { get; set; }
    public BuffEventDataSet? BuffEventDataSet { get; set; }
    public EventConfigData? EventConfigData { get; set; }

    /// <summary>Every content and every offer counts as open.</summary>
    public bool IsAllContentsUnlocked { get; set; }

    /// <summary>Nothing can be bought for money.</summary>
    public bool IsIAPDisabled { get; set; }

    public bool IsLeaderboardAvailable { get; set; }

    public void SetMainEventData(MainEventDataSet? data) => MainEventDataSet = data;

    /// <summary>Asks the operators' service for all this; there is none to ask.</summary>
    /// <param name="forced">Also when it was asked a moment ago.</param>
    public Task FetchRemoteConfig(bool forced) => Task.CompletedTask;
}
