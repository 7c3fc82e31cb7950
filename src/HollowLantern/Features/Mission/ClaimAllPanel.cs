using Engine;

namespace HollowLantern;

/// <summary>Claims all that a group of missions has ready, whatever list shows it. Its key is there only while there is something for it.</summary>
public sealed class ClaimAllPanel : UIComponent
{
    [Field] private string _groupId = "";
    [Field] private ToggleComponent? _toggleRewardReady;

    /// <summary>The list shall draw its rows anew.</summary>
    [Field] private WiredEvent _onClaimed;

    private readonly MissionNews _news = new();

    public void OnClickGetAllRewards()
    {
        UserData.Data.Mission.GetAllRewards(_groupId, out var rewards);
        MissionClaim.Show(rewards, null);
        _onClaimed.Invoke();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        _news.Listen(true);
        Refresh();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        _news.Listen(false);
    }

    protected override void OnUpdate()
    {
        if (_news.Take() != 0) Refresh();
    }

    private void Refresh() => E.SetToggle(_toggleRewardReady, MissionListPanel.IsAnyRewardReady(_groupId));
}
