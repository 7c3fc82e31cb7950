using Engine;

namespace HollowLantern;

/// <summary>
/// Account, sound, picture, game and what there is to know about it, on one page. Every change works at once and is kept
/// with the settings of this machine.
/// </summary>
[UIResourcePath("UI/Common", "UISettings"), UIManage(UIInstanceType.Single, UICachingType.NonCaching)]
public sealed partial class UISettings : UIPopup
{
    /// <summary>An identity that can lead back to the player.</summary>
    public sealed class IdProviderInfo
    {
        /// <summary>Whether there is such an identity here.</summary>
        public ToggleComponent? ToggleAvailable;
        public ToggleComponent? ToggleLinked;
    }

    [Field] private LocalizationText? _textId, _textUserName;
    [Field] private ToggleComponent? _toggleOffline, _toggleGuest;
    [Field] private IdProviderInfo _googlePlayGames = new(), _apple = new(), _appleGameCenter = new(), _facebook = new();
    [Field] private ToggleComponent? _toggleAutoSave, _toggleCloudSave, _toggleNotification, _toggleBgm, _toggleSfx;
    [Field] private LocalizationText? _textSavedTime;
    [Field] private TextSlider? _sliderBgm, _sliderSfx;
    [Field] private ToggleGroupComponent? _toggleFrame, _toggleSpec;
    [Field] private ToggleComponent? _toggleHighResolutionMode, _toggleScientificNotation, _toggleDisplayDamage;
    [Field] private ToggleComponent? _toggleRestorePurchase, _toggleLogout, _toggleDeleteAccount;

    /// <summary>Plays what the settings do.</summary>
    [Field] private SettingsStage? _stage;
    [Field] private ScrollView? _scroll;

    /// <summary>Leads the page to one of its groups.</summary>
    public void GoTo(RectTransform group)
    {
        if (!_scroll.Exists() || !_scroll.Content.Exists()) return;
        var longer = _scroll.Content.Size.Y - _scroll.Rect!.Size.Y;
        if (longer > 0f) _scroll.VerticalPosition = 1f - Math.Clamp(TopOf(group) / longer, 0f, 1f);
        _scroll.StopMovement();
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        Refresh();
        PlatformManager.Instance.OnUserStateChanged += Refresh;
        PlatformManager.Instance.OnCloudDataSaved += Refresh;
        UserData.OnProfileUpdated += OnProfileUpdated;
        Listen(); // Only now: filling the page shall write nothing.
    }

    protected override void OnClose()
    {
        base.OnClose();
        PlatformManager.Instance.OnUserStateChanged -= Refresh;
        PlatformManager.Instance.OnCloudDataSaved -= Refresh;
        UserData.OnProfileUpdated -= OnProfileUpdated;
        StopListening();
        StoreVolumes();
        UILobby.ReserveLobbyProcess();
    }

    private void Refresh()
    {
        RefreshAccount();
        RefreshDevice();
    }

    private void OnProfileUpdated(UserData _) => RefreshAccount();

    /// <summary>How far below the upper end of the page a group begins.</summary>
    private float TopOf(RectTransform group)
    {
        var content = _scroll!.Content!;
        var (top, unit) = (HeightOf(content, content.Area.YMax), HeightOf(content, 1f) - HeightOf(content, 0f));
        return (top - HeightOf(group, group.Area.YMax)) / unit;

        static float HeightOf(RectTransform part, float y) => part.ToWorld(new(0f, y, 0f)).Y;
    }
}
