using Engine;

namespace HollowLantern;

/// <summary>Who somebody is, where he stands, and what he has gathered in all his time.</summary>
public sealed class ProfileOverallInfoPanel : UIComponent
{
    /// <summary>A number of a profile; a dash where there is none.</summary>
    public sealed class ValueInfo : UIComponent
    {
        /// <summary>On while there is a number.</summary>
        [Field] private ToggleComponent? _toggleValid;
        [Field] private LocalizationText? _text, _textInvalid;

        public void SetInvalid()
        {
            E.SetText(_textInvalid, "-");
            E.SetToggle(_toggleValid, false);
        }

        /// <summary>The player's game doesn't tell it yet.</summary>
        public void SetVersionInvalid()
        {
            E.SetTextKey(_textInvalid, "profile_low_version");
            E.SetToggle(_toggleValid, false);
        }

        public void SetRank(long value)
        {
            if (value < 0) SetInvalid();
            else Set($"{value}");
        }

        public void SetValue(long value)
        {
            if (value < 1) SetInvalid();
            else Set(C.GetShortNumberString(value));
        }

        public void SetValue(LargeNumber value)
        {
            if (value <= LargeNumber.Zero) SetInvalid();
            else Set(value.Display());
        }

        public void Set(string text)
        {
            E.SetText(_text, text);
            E.SetToggle(_toggleValid, true);
        }
    }

    [Field] private ProfilePanel? _profile;
    [Field] private ProfileLeaderboardInfoView[] leaderboardInfoViews = [];
    [Field] private IconLoader? _iconRank;
    [Field] private LocalizationText? _textRankNumber, _textRank;
    [Field] private ValueInfo _dimensionRank = null!, _totalGold = null!, _totalPower = null!, _totalSoul = null!, _totalSciencePoint = null!;
    [Field] private ValueInfo _totalEther = null!, _totalTachyon = null!, _totalDStone = null!, _totalQuantumPoint = null!, _totalAsh = null!;

    /// <summary>The player's places were asked for, and answered.</summary>
    private bool _isLoading, _isLoaded;

    public string? UserId { get; set; }

    public void Set(string? userId)
    {
        (UserId, _isLoading, _isLoaded) = (userId, false, false);
        if (IsLive) Refresh();
    }

    public void Refresh()
    {
        if (_profile.Exists()) _profile.Set(UserId);
        LoadPlaces();
        foreach (var view in leaderboardInfoViews) view.Set(UserId);
        if (PlatformManager.Instance.GetUserStatistics(UserId) is { } statistics) Show(statistics, PlatformManager.Instance.GetUserProfile(UserId)!.Rank);
        else ShowNothing();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        MainManager.Instance.OnNetworkStateChanged += Refresh;
        Refresh();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        MainManager.Instance.OnNetworkStateChanged -= Refresh;
    }

    private void LoadPlaces()
    {
        if (_isLoading || _isLoaded || C.IsNetworkNotReachable || string.IsNullOrEmpty(UserId) || C.IsLocalMode()) return;
        _isLoading = true;
        var player = UserId;
        _ = PlatformManager.Instance.GetLeaderboardScores(player, (_, _) =>
        {
            if (player == UserId) (_isLoading, _isLoaded) = (false, true);
        });
    }

    private void Show(ServiceUserStatistics statistics, int rank)
    {
        if (_iconRank.Exists()) _iconRank.Load(new() { Type = MasterElementType.Rank, Id = rank });
        C.SetRankNumberName(_textRankNumber, rank, skipCommonRankName: true);
        E.SetTextKey(_textRank, Localization.GetNameKey(UIRankUp.GetInfo(rank).Name));
        var isNew = statistics.V >= 1;
        _dimensionRank.SetRank(statistics.DimensionRank);
        Show(_totalGold, statistics.TotalGold);
        Show(_totalPower, statistics.TotalPower);
        Show(_totalSoul, statistics.TotalSoul, rank >= 5);
        Show(_totalSciencePoint, statistics.TotalSciencePoint, rank >= 10);
        _totalEther.SetValue(statistics.TotalEther);
        Show(_totalTachyon, statistics.TotalTachyon, rank >= 36, isNew);
        Show(_totalDStone, statistics.TotalDStone, rank >= 43);
        Show(_totalQuantumPoint, statistics.TotalQuantumPoint, rank >= 54, isNew);
        Show(_totalAsh, statistics.TotalAsh, rank >= 58, isNew);
    }

    /// <param name="isOpen">Players of this rank have heard of it.</param>
    private static void Show(ValueInfo info, double score, bool isOpen = true, bool isTold = true)
    {
        if (!isTold) info.SetVersionInvalid();
        else if (isOpen) info.SetValue(Expression.FromLeaderboardScore(score));
        else info.SetInvalid();
    }

    private void ShowNothing()
    {
        if (_iconRank.Exists()) _iconRank.Load(default);
        E.SetText(_textRankNumber, "");
        E.SetText(_textRank, "");
        foreach (var info in new[] { _dimensionRank, _totalGold, _totalPower, _totalSoul, _totalSciencePoint, _totalEther, _totalTachyon, _totalDStone, _totalQuantumPoint, _totalAsh })
            info.SetInvalid();
    }
}
