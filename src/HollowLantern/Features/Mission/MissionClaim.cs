namespace HollowLantern;

/// <summary>How every screen hands over what missions pay.</summary>
internal static class MissionClaim
{
    /// <summary>Claims a stage, or tells why it can't be.</summary>
    public static bool Take(int id, int stage, out RewardResultInfo rewards)
    {
        var result = UserData.Data.Mission.GetReward(id, stage, out rewards);
        if (result != ResultCode.Success) UIManager.Instance.ShowToast(result);
        return result == ResultCode.Success;
    }

    /// <summary>Claims a stage and shows what it gave.</summary>
    /// <param name="onClosing">The player has seen it.</param>
    public static void Show(int id, int stage, Action? onClosing = null)
    {
        if (Take(id, stage, out var rewards)) Show(rewards, onClosing);
    }

    /// <summary>Shows what was claimed; nothing opens for nothing.</summary>
    public static void Show(RewardResultInfo? rewards, Action? onClosing)
    {
        if (rewards is null) return;
        UIManager.Instance.AddAnimatingValue(rewards);
        UIReward.Open(rewards, isAnimatingValueAdded: true, ui => ui.OnClosing += onClosing);
    }
}
