namespace HollowLantern;

/// <summary>A page that is told which festival it belongs to.</summary>
public abstract class MainEventPanel : FestivalPanel
{
    public MainEventData? Data { get; private set; }

    /// <param name="rewardResultInfo">What the player was just given for coming today.</param>
    public virtual void Set(MainEventData? data, RewardResultInfo? rewardResultInfo)
    {
        Data = data;
        Refresh();
    }

    public override void Refresh() { }

    protected bool TryGetMaster(out MasterMainEvent master)
    {
        master = default;
        return Data is not null && M.Data.TryGetMainEvent(Data.Id, out master);
    }
}
