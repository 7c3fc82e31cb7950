/*
 * Draws one place of a board from its ViewData and the player's profile, which the platform
 * manager looks up by user id. The profile may be missing or still loading when Refresh first
 * runs. While enabled, the row therefore listens for profile updates and draws itself again when
 * one concerns its player.
 */
using Engine;
using static MasterData.MasterLeaderboardType;

namespace HollowLantern;

/// <summary>A player's place on a board. A tap leads to his profile.</summary>
public sealed class LeaderboardView : ScrollComponent<LeaderboardView.ViewData>
{
    /// <summary>
    /// The board type goes with each row, as it picks the icons and the way the score is written.
    /// </summary>
    public record struct ViewData(MasterLeaderboardType Type, LeaderboardData LeaderboardData);

    [Field] private LeaderboardTierIcon? _iconTier;
    [Field] private LocalizationText[] _textRank = [];
    [Field] private IconLoader? _iconScoreGrade, _iconScore;
    [Field] private LocalizationText? _textScore;

    /// <summary>What stands behind places up to 10, 100, 1000, and behind all others.</summary>
    [Field] private SceneObject[] _ranks = [];

    /// <summary>What only the first three have, by their place.</summary>
    [Field] private ToggleGroupComponent? _medal;
    [Field] private ProfilePanel? _profile;
    [Field] private ToggleComponent? _toggleProfileLoading, _toggleMe;

    public override void Refresh()
    {
        var (type, place) = Data;
        var profile = PlatformManager.Instance.GetUserProfile(place.UserId);
        if (_iconTier.Exists()) _iconTier.Set(place.Tier);
        E.SetText(_textRank, $"{place.Rank}");
        E.SetToggle(_medal, place.Rank is >= 1 and <= 3 ? $"{place.Rank}" : "");
        // The grade comes from the profile, not from the place, and is 1 while no profile is
        // known.
        Load(_iconScoreGrade, type == MasterLeaderboardType.Rank ? new() { Type = MasterElementType.Rank, Id = profile?.Rank ?? 1 } : default);
        Load(_iconScore, new() { Type = type switch { MasterLeaderboardType.Rank => MasterElementType.Power, ChallengeLicence => MasterElementType.Gold, _ => MasterElementType.None } });
        E.SetText(_textScore, type.DisplayScore(place.Score));
        // Upper ends belong to the band: 10 gives 0, 11 and 100 give 1, 101 gives 2, 1001 gives 3.
        var band = place.Rank switch { < 11 => 0, < 101 => 1, < 1001 => 2, _ => 3 };
        for (var i = 0; i < _ranks.Length; i++) E.SetActive(_ranks[i], i == band);
        if (_profile.Exists())
        {
            // Set even without a profile, so that no earlier player's face stays on the row.
            if (profile is null) _profile.Set(0, 0, 0, null);
            else _profile.Set(profile.Frame, profile.Icon, profile.Banner, profile.DisplayName);
        }
        // Without a profile the loading sign stays off; it needs one that is known but not loaded.
        E.SetToggle(_toggleProfileLoading, profile is { IsLoaded: false });
        E.SetToggle(_toggleMe, profile?.IsSame(UserData.Data.UserId) == true);
    }

    public void OnUserProfileUpdated(UserData? userData, ServiceUserProfile? profile)
    {
        if (profile?.IsSame(Data.LeaderboardData.UserId) == true) Refresh();
    }

    public void OnClickProfile()
    {
        // The id is kept in a local, since the row may show someone else by the time the popup
        // opens.
        if (Data.LeaderboardData.UserId is not { Length: > 0 } player) return;
        UIManager.Instance.OpenUI<UIProfile>(ui =>
        {
            if (!ui.Exists()) return;
            ui.Set(UIProfile.PageType.Info, string.Equals(player, UserData.Data.UserId, StringComparison.Ordinal));
            ui.SetInfo(player);
        });
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        PlatformManager.Instance.OnUserProfileUpdated += OnUserProfileUpdated;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        PlatformManager.Instance.OnUserProfileUpdated -= OnUserProfileUpdated;
    }

    private static void Load(IconLoader? icon, ElementId element)
    {
        if (icon.Exists()) icon.Load(element);
    }
}
