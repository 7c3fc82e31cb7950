using Engine;

namespace HollowLantern;

/// <summary>How a player presents himself: portrait, frame, banner and name.</summary>
public sealed class ProfilePanel : UIComponent
{
    /// <summary>Always shows the player himself, whatever he changes.</summary>
    [Field] private bool _autoSetMyInfo;
    [Field] private ProfileImageView? _frame, _icon;
    [Field] private Image? _banner;
    [Field] private ToggleComponent? _toggleBannerPremium;
    [Field] private LocalizationText[]? _textUserName;

    public string? UserId { get; set; }

    /// <summary>The picture of a banner; a neutral one for ids that don't exist.</summary>
    public static Sprite? BannerOf(int id) => ResourceManager.Instance.LoadProfileBannerSprite(C.GetDataName(id));

    public void Set(string? userId)
    {
        UserId = userId;
        if (PlatformManager.Instance.GetUserProfile(userId) is { } profile) Set(profile.Frame, profile.Icon, profile.Banner, profile.DisplayName);
        else Set(0, 0, 0, null);
    }

    public void Set(int frame, int icon, int banner, string? userName)
    {
        if (_frame.Exists()) _frame.Set(frame);
        if (_icon.Exists()) _icon.Set(icon);
        if (_banner.Exists())
        {
            _banner.Sprite = BannerOf(banner);
            E.SetToggle(_toggleBannerPremium, M.Data.TryGetProfile(banner, out var row) && row.IsPremium);
        }
        E.SetText(_textUserName, userName);
    }

    /// <summary>Who isn't signed in has no record with the service: his save tells.</summary>
    public void OnUserProfileUpdated(UserData? userData, ServiceUserProfile? profile)
    {
        if (!_autoSetMyInfo) return;
        if (userData is not null && userData == UserData.Data) Set(userData);
        else if (profile?.IsSame(UserData.Data.UserId) == true) Set(UserData.Data.UserId);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        if (_autoSetMyInfo)
        {
            if (PlatformManager.Instance.IsGameServiceLogined) Set(UserData.Data.UserId);
            else Set(UserData.Data);
        }
        PlatformManager.Instance.OnUserProfileUpdated += OnUserProfileUpdated;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        PlatformManager.Instance.OnUserProfileUpdated -= OnUserProfileUpdated;
    }

    private void Set(UserData player) => Set(player.ProfileFrame, player.ProfileIcon, player.ProfileBanner, new ServiceUserProfile(player).DisplayName);
}
