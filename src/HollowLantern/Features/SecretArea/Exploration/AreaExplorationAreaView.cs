using Engine;

namespace HollowLantern;

/// <summary>A sea on the chart: far away, closed, or how much of it is known.</summary>
public sealed class AreaExplorationAreaView : AreaView
{
    [Field] private ToggleComponent? _toggleAvailable, _toggleAccessDenied;
    [Field] private LocalizationText? _textLocked, _textProgress, _textTotalBonus, _textNews;
    [Field] private Gauge? _gaugeProgress;
    [Field] private IconLoader[] _icon = [];

    /// <summary>On while squares are known that the player hasn't seen.</summary>
    [Field] private ToggleComponent? _toggleNews;

    /// <summary>The player's rank doesn't reach there yet.</summary>
    public bool IsLocked { get; private set; } = true;

    /// <summary>The way there hasn't been bought.</summary>
    public bool IsAccessDenied { get; private set; } = true;

    public void RefreshNews()
    {
        var news = GameData?.GetExplorationDimensionData(AreaID).CompletedZoneCount > 0 ? SeaNews.Count(GameData, AreaID) : 0;
        E.SetToggle(_toggleNews, news > 0);
        E.SetText(_textNews, $"+{news}");
    }

    protected override bool IsLockedFor(UserData.IReadOnlyGameData data, MasterExploration row, UserData.ExplorationDimensionData area) =>
        IsLocked = data.AchievedRank < row.UnlockRank;

    protected override void Draw(UserData.IReadOnlyGameData data, MasterExploration row, UserData.ExplorationDimensionData area)
    {
        IsAccessDenied = IsLocked || !area.IsUnlocked;
        E.LoadIcon(_icon, AreaBonus.IconOf(row));
        E.SetTextArgument(_textLocked, C.GetRankNumberNameWithoutPostfix(row.UnlockRank));
        E.SetToggle(_toggleAccessDenied, !IsLocked && IsAccessDenied);
        E.SetToggle(_toggleAvailable, !IsAccessDenied);
        var part = area.CompletedZoneCount / ((float)M.Data.ExplorationSetting.DimensionCount * row.GridSize * row.GridSize);
        E.SetText(_textProgress, $"{part * 100f:0.#}%");
        E.SetGauge(_gaugeProgress, part);
        RefreshNews();
        E.SetText(_textTotalBonus, $"+{AreaBonus.GetTotal(data, row, area).Display(true)}%");
    }
}
