using Engine;

namespace HollowLantern;

/// <summary>A player's place on one of the boards.</summary>
public sealed class ProfileLeaderboardInfoView : UIComponent
{
    [Field] private ToggleComponent? _toggleNetwork, _toggleLoading, _toggleEmpty;
    [Field] private MasterLeaderboardType _type = MasterLeaderboardType.Rank;
    [Field] private LeaderboardTierIcon? _icon;
    [Field] private LocalizationText? _textTier, _textRank, _textScore;

    public string? UserId { get; set; }

    public void Set(string? userId)
    {
        UserId = userId;
        Refresh();
    }

    public void Refresh()
    {
        E.SetToggle(_toggleNetwork, !C.IsNetworkNotReachable);
        var place = PlatformManager.Instance.GetLeaderboardData(_type, UserId);
        var isKnown = !string.IsNullOrEmpty(place.UserId);
        E.SetToggle(_toggleEmpty, !isKnown);
        E.SetToggle(_toggleLoading, isKnown && !place.IsLoaded);
        if (!isKnown || !place.IsLoaded) return;
        if (_icon.Exists()) _icon.Set(place.Tier);
        E.SetTextKey(_textTier, Localization.GetNameKey("tier_" + place.Tier.ToString().ToLowerInvariant()));
        E.SetText(_textRank, $"#{place.Rank:N0}");
        E.SetText(_textScore, _type.DisplayScore(place.Score));
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        PlatformManager.Instance.OnLeaderboardDataUpdated += OnLeaderboardDataUpdated;
        MainManager.Instance.OnNetworkStateChanged += Refresh;
        Refresh();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        PlatformManager.Instance.OnLeaderboardDataUpdated -= OnLeaderboardDataUpdated;
        MainManager.Instance.OnNetworkStateChanged -= Refresh;
    }

    private void OnLeaderboardDataUpdated(string userId)
    {
        if (string.Equals(userId, UserId, StringComparison.Ordinal)) Refresh();
    }
}
