/*
 * Holds the boards and keeps them all on one display type. Opening asks each panel to clear and
 * refresh; the panels do the loading themselves. While it is open, news about the user redraws its
 * toggles.
 */
using Engine;
using static HollowLantern.LeaderboardPanel.DisplayType;
using static HollowLantern.UICachingType;

namespace HollowLantern;

/// <summary>Where the player stands among all others: one board for each thing that is measured.</summary>
[UIResourcePath("UI/Leaderboard", "UILeaderboard"), UIManage(UIInstanceType.Single, Caching)]
public sealed class UILeaderboard : UIPopup
{
    [Field] private LeaderboardPanel[] _panels = [];
    [Field] private ToggleComponent? _toggleIsBanned, _toggleAroundMe;

    private LeaderboardPanel.DisplayType _displayType;

    public void RefreshState()
    {
        E.SetToggle(_toggleIsBanned, PlatformManager.Instance.UserInfo is { IsBanned: true });
        E.SetToggle(_toggleAroundMe, _displayType == AroundMe);
    }

    /// <summary>From the best to the player's neighbours, and back.</summary>
    public void ToggleDisplayType()
    {
        _displayType = _displayType == Top ? AroundMe : Top;
        RefreshState();
        foreach (var panel in _panels) panel.SetDisplayType(_displayType);
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        foreach (var panel in _panels)
        {
            // Clear only leaves a mark, which the panel acts on later and drops if an answer is
            // still awaited.
            panel.Clear();
            panel.SetDisplayType(_displayType);
            // Asked for separately, because SetDisplayType returns early when the type is
            // unchanged.
            panel.Refresh(forced: false);
        }
        RefreshState();
        PlatformManager.Instance.OnUserInfoUpdated += RefreshState;
    }

    protected override void OnClose()
    {
        base.OnClose();
        PlatformManager.Instance.OnUserInfoUpdated -= RefreshState;
    }
}
