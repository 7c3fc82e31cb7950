using Engine;
using static HollowLantern.LeaderboardPanel.DisplayType;

namespace HollowLantern;

/// <summary>
/// A board: its best players or the player's neighbours, further pages as the list is pulled past an end, and the player's own
/// place, always in sight. Nothing is asked for twice until the board is cleared.
/// </summary>
public sealed partial class LeaderboardPanel : UIComponent, IScrollController
{
    public enum DisplayType { Top = 0, AroundMe = 1 }

    /// <summary>An answer is shown so many seconds after its question at the earliest.</summary>
    public const float LoadingTimeMin = 1f;

    /// <summary>How far past an end the list counts as pulled.</summary>
    private const float Pulled = 0.001f;

    [Field] private MasterLeaderboardType _type = MasterLeaderboardType.Rank;
    [Field] private DisplayType _displayType;
    [Field] private bool _refreshWhenShown = true;
    [Field] private ScrollPanel _scrollPanel = null!;

    /// <summary>Rows, and the larger ones of the first ten.</summary>
    [Field] private LeaderboardView _view = null!, _viewTop = null!;
    [Field] private ToggleComponent? _toggleServiceAvailable, _toggleNetwork, _toggleOffline, _toggleLocked, _toggleLoading, _toggleLoadingMe;
    [Field] private LeaderboardView? _myRank;
    [Field] private ToggleComponent? _toggleMyDataExist;

    /// <summary>On while the list has rows, and another page is something that comes to them.</summary>
    [Field] private ToggleComponent? _toggleFilled;

    /// <summary>On for who looks for his neighbours before he has a place.</summary>
    [Field] private ToggleComponent? _toggleUnplaced;

    /// <summary>On for a board of which nothing could be loaded.</summary>
    [Field] private ToggleComponent? _toggleFailed;

    private bool _isInit, _isClearReserved, _isRefreshReserved;

    /// <summary>The contents that the board belongs to aren't open yet.</summary>
    public bool IsLocked { get; private set; }

    private static PlatformManager Platform => PlatformManager.Instance;

    public void Init()
    {
        if (_isInit) return;
        (_isInit, _scrollPanel.Controller) = (true, this);
        _scrollPanel.Moved += position => LoadPulled(position.Y > 1f + Pulled, position.Y < -Pulled);
        _scrollPanel.OnWheelPastEnd += isStart => LoadPulled(isStart, !isStart);
        E.SetToggle(_toggleLoading, true);
        E.SetToggle(_toggleLoadingMe, true);
    }

    /// <param name="forced">At once, not with the next frame.</param>
    public void Refresh(bool forced)
    {
        _isLoadBlocked = false;
        if (!forced)
        {
            _isRefreshReserved = true;
            return;
        }
        if (_isClearReserved) ClearData();
        _isClearReserved = false;
        Init();
        RefreshState();
        RefreshData();
    }

    public void RefreshState()
    {
        E.SetToggle(_toggleServiceAvailable, Platform.RemoteConfig.IsLeaderboardAvailable);
        if (!Shown.IsTried || !_isMyDataTried)
        {
            E.SetToggle(_toggleNetwork, !C.IsNetworkNotReachable);
            RefreshData();
        }
        E.SetToggle(_toggleOffline, !Platform.IsGameServiceLogined);
        IsLocked = !UserData.Data.IsUnlockedContents(ContentsType.Leaderboard) || _type switch
        {
            MasterLeaderboardType.ChallengeLicence => !UserData.Data.IsUnlockedContents(ContentsType.ChallengeLicence),
            MasterLeaderboardType.ChallengeWall => !UserData.Data.IsUnlockedContents(ContentsType.Event),
            _ => false,
        };
        E.SetToggle(_toggleLocked, IsLocked);
        E.SetToggle(_toggleFilled, Shown.Rows.Count > 0);
        E.SetToggle(_toggleFailed, _isLoadBlocked && Shown.Rows.Count == 0);
        E.SetToggle(_toggleUnplaced, _displayType == AroundMe && Shown is { IsTried: true, Rows.Count: 0 });
    }

    /// <summary>Empties the board as soon as nothing is under way for it.</summary>
    public void Clear() => _isClearReserved = true;

    public void SetLeaderboardType(MasterLeaderboardType type)
    {
        _type = type;
        Refresh(forced: false);
    }

    public void SetDisplayType(DisplayType type)
    {
        if (type == _displayType) return;
        _displayType = type;
        Refresh(forced: false);
    }

    /// <summary>The player's own row carries his own face, also before he has a score.</summary>
    public void RefreshMyDataView()
    {
        if (_myRank.Exists()) _myRank.Set(_myData with { LeaderboardData = _myData.LeaderboardData with { UserId = UserData.Data.UserId } });
        E.SetToggle(_toggleMyDataExist, !string.IsNullOrEmpty(_myData.LeaderboardData.UserId));
    }

    public void OnNetworkStateChanged() => Refresh(forced: false);
    public void OnUserStateChanged() => Refresh(forced: false);

    public int GetDataCount() => Shown.Rows.Count;
    public object? GetData(int index) => index >= 0 && index < Shown.Rows.Count ? Shown.Rows[index] : default(LeaderboardView.ViewData);
    public ScrollComponent? GetTemplate(int index) => ((LeaderboardView.ViewData)GetData(index)!).LeaderboardData.Rank < 11 ? _viewTop : _view;

    protected override void OnCreate() => Init();

    protected override void OnEnable()
    {
        base.OnEnable();
        RefreshMyDataView();
        if (_refreshWhenShown) Refresh(forced: true);
        MainManager.Instance.OnNetworkStateChanged += OnNetworkStateChanged;
        Platform.OnUserStateChanged += OnUserStateChanged;
        OnUpdate();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        MainManager.Instance.OnNetworkStateChanged -= OnNetworkStateChanged;
        Platform.OnUserStateChanged -= OnUserStateChanged;
    }

    protected override void OnUpdate()
    {
        if (_isClearReserved && !_isDataLoading && (_displayType == AroundMe || !_isMyDataLoading)) ClearData();
        _isClearReserved = false;
        if (!_isRefreshReserved) return;
        _isRefreshReserved = false;
        Init();
        RefreshState();
        RefreshData();
        _scrollPanel.MarkDataUpdated();
    }
}
