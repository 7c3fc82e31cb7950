using Engine;
using static HollowLantern.LeaderboardPanel.DisplayType;
using Entry = HollowLantern.LeaderboardView.ViewData;

namespace HollowLantern;

/// <summary>What the board asks the service, and what becomes of the answers.</summary>
public sealed partial class LeaderboardPanel
{
    private readonly Listing _top = new(PlatformManager.LeaderboardSearchRange), _aroundMe = new(PlatformManager.LeaderboardSearchRangeAroundMe);
    private Entry _myData;

    /// <summary>Whether anything has come since the last clearing.</summary>
    private bool _isFirstLoaded;
    private bool _isMyDataTried, _isDataLoading, _isMyDataLoading;

    /// <summary>A first page has failed: it isn't asked for again until something has changed.</summary>
    private bool _isLoadBlocked;

    private Listing Shown => ListingOf(_displayType);

    private bool CanLoad => !C.IsNetworkNotReachable && !IsLocked && !_isLoadBlocked && Platform.IsGameServiceLogined && Platform.RemoteConfig.IsLeaderboardAvailable;

    public List<Entry> GetDataList(DisplayType type) => ListingOf(type).Rows;

    /// <summary>Asks for the first page and for the player's own place, each once.</summary>
    public void RefreshData()
    {
        if (!CanLoad) return;
        var listing = Shown;
        if (!listing.IsAllLoaded && !listing.IsTried && !_isDataLoading)
        {
            SetDataLoading(true);
            var asked = App.Clock.UnscaledTime;
            if (_displayType == AroundMe)
            {
                SetMyDataLoading(true);
                _ = Platform.GetLeaderboardPlayerRange(_type, (code, message, entries) => ShowLater(asked, () => TakeRange(code, message, entries)));
            }
            else _ = Platform.GetLeaderboardScores(_type, 0, (code, message, entries) => ShowLater(asked, () => TakeTop(code, message, entries)));
        }
        if (_displayType == Top && !_isMyDataTried && !_isMyDataLoading)
        {
            SetMyDataLoading(true);
            var asked = App.Clock.UnscaledTime;
            _ = Platform.GetLeaderboardPlayerScore(_type, (code, message, entry) => ShowLater(asked, () => TakeOwn(code, message, entry)));
        }
        if (!_isFirstLoaded && (_isDataLoading || _isMyDataLoading)) UIManager.Instance.SetLoading(this, true, isImmediately: true);
    }

    /// <summary>Asks for the next page above or below what is listed.</summary>
    public void Load(bool upperBound)
    {
        var listing = Shown;
        if (!CanLoad || _isDataLoading || (!upperBound && listing.IsAllLoaded)) return;
        if (listing.Rows.Count == 0)
        {
            RefreshData();
            return;
        }
        var first = listing.Rows[0].LeaderboardData.Rank;
        var offset = upperBound ? first - listing.PageSize - 1 : listing.Rows[^1].LeaderboardData.Rank;
        if (offset < 0) return;
        SetDataLoading(true);
        var asked = App.Clock.UnscaledTime;
        _ = Platform.GetLeaderboardScores(_type, offset, (code, message, entries) => ShowLater(asked, () =>
        {
            SetDataLoading(false);
            if (Succeeded(code, message))
            {
                // A short page is the end of the board, and says nothing of its beginning.
                if (!upperBound) listing.IsAllLoaded = (entries?.Count ?? 0) < listing.PageSize;
                Merge(listing, entries);
                // What was looked at stays in place.
                if (upperBound && listing == Shown) _scrollPanel.MoveTo(listing.Rows.FindIndex(row => row.LeaderboardData.Rank == first), center: false);
            }
            RefreshState();
        }));
    }

    /// <summary>Puts entries to their places; one whose place is taken comes instead.</summary>
    public void MergeData(List<Entry> dataList, List<LeaderboardData>? added)
    {
        if (added is not { Count: > 0 }) return;
        var known = dataList.Count;
        foreach (var entry in added)
        {
            var at = dataList.FindIndex(0, known, row => row.LeaderboardData.Rank == entry.Rank);
            if (at < 0) dataList.Add(new(_type, entry));
            else dataList[at] = new(_type, entry);
        }
        dataList.Sort(static (a, b) => a.LeaderboardData.Rank.CompareTo(b.LeaderboardData.Rank));
    }

    public void ClearData()
    {
        _isFirstLoaded = _isMyDataTried = false;
        _top.Clear();
        _aroundMe.Clear();
        _scrollPanel.MarkDataUpdated();
    }

    public void SetDataLoading(bool isLoading) => E.SetToggle(_toggleLoading, _isDataLoading = isLoading);
    public void SetMyDataLoading(bool isLoading) => E.SetToggle(_toggleLoadingMe, _isMyDataLoading = isLoading);

    private static void LoadProfiles(List<LeaderboardData>? entries)
    {
        if (entries is { Count: > 0 }) _ = Platform.LoadUserProfiles([.. entries.Select(entry => entry.UserId!)], null);
    }

    private void LoadPulled(bool isAbove, bool isBelow)
    {
        if (_isDataLoading || !(isAbove || isBelow)) return;
        _isLoadBlocked = false;
        Load(upperBound: isAbove);
    }

    private void TakeTop(ResultCode code, string? message, List<LeaderboardData>? entries)
    {
        SetDataLoading(false);
        if (Succeeded(code, message))
        {
            _top.IsTried = true;
            _top.IsAllLoaded = (entries?.Count ?? 0) < _top.PageSize;
            Merge(_top, entries);
        }
        else _isLoadBlocked = true;
        RefreshState();
    }

    private void TakeRange(ResultCode code, string? message, List<LeaderboardData>? entries)
    {
        SetDataLoading(false);
        SetMyDataLoading(false);
        _isMyDataTried = true;
        if (Succeeded(code, message))
        {
            _aroundMe.IsTried = true;
            _aroundMe.IsAllLoaded = (entries?.Count ?? 0) < _aroundMe.PageSize;
            Merge(_aroundMe, entries);
            var own = _aroundMe.Rows.FindIndex(row => row.LeaderboardData.UserId == UserData.Data.UserId);
            if (own >= 0) _myData = _aroundMe.Rows[own];
            if (own >= 0 && _displayType == AroundMe) _scrollPanel.MoveTo(own, center: true);
        }
        else _isLoadBlocked = true;
        RefreshMyDataView();
        RefreshState();
    }

    private void TakeOwn(ResultCode code, string? message, LeaderboardData entry)
    {
        SetMyDataLoading(false);
        _isMyDataTried = true;
        if (Succeeded(code, message)) _myData = new(_type, entry);
        RefreshMyDataView();
        RefreshState();
    }

    private void Merge(Listing listing, List<LeaderboardData>? entries)
    {
        MergeData(listing.Rows, entries);
        _scrollPanel.MarkDataUpdated();
        LoadProfiles(entries);
    }

    /// <summary>Answers don't flash by, and none reaches a board that is gone. What holds back the taps is let go in any case.</summary>
    private void ShowLater(double asked, Action show) => Main.DelayedCall((float)(asked - App.Clock.UnscaledTime) + LoadingTimeMin, () =>
    {
        if (!_isFirstLoaded) UIManager.Instance.SetLoading(this, false);
        _isFirstLoaded = true;
        if (this.Exists()) show();
    });

    private bool Succeeded(ResultCode code, string? message)
    {
        if (code == ResultCode.Success) return true;
        if (Shown.Rows.Count > 0) UIManager.Instance.ShowFailure(code, message); // An empty board says so itself.
        return false;
    }

    private Listing ListingOf(DisplayType type) => type == AroundMe ? _aroundMe : _top;

    /// <summary>One of the two lists of a board, by place.</summary>
    private sealed class Listing(int pageSize)
    {
        public readonly List<Entry> Rows = [];
        public readonly int PageSize = pageSize;

        /// <summary>Its first page has come, even if it was empty.</summary>
        public bool IsTried;

        /// <summary>The last place is listed.</summary>
        public bool IsAllLoaded;

        public void Clear()
        {
            Rows.Clear();
            IsTried = IsAllLoaded = false;
        }
    }
}
