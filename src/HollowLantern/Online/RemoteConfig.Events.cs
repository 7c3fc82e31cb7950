namespace HollowLantern;

/// <summary>The calendars. Each fetch makes new ones, which the live events take over once.</summary>
public partial class RemoteConfig
{
    public MainEventDataSet? MainEventDataSet { get; set; }
    public WeekendEventDataSet? WeekendEventDataSet { get; set; }
    public BuffEventDataSet? BuffEventDataSet { get; set; }
    public EventConfigData? EventConfigData { get; set; }

    /// <summary>For developers: other main events until the next fetch.</summary>
    public void SetMainEventData(MainEventDataSet? data) => MainEventDataSet = data;
}
