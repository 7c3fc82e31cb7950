using Engine;
using static HollowLantern.ProfileOverallInfoPanel;

namespace HollowLantern;

/// <summary>How far a player has come in each of the later contents.</summary>
public sealed class ProfileContentInfoPanel : UIComponent
{
    [Field] private ValueInfo _scienceRank = null!, _devilOrderRank = null!, _warAIRank = null!, _goldenCubeRank = null!;
    [Field] private ValueInfo _truthSeed = null!, _enlightenmentLevel = null!, _ascensionLevel = null!;
    [Field] private ProfileCivilLevelView[] _civilLevelViews = [];

    public string? UserId { get; set; }

    public void Set(string? userId)
    {
        UserId = userId;
        Refresh();
    }

    public void Refresh()
    {
        if (PlatformManager.Instance.GetUserStatistics(UserId) is not { } statistics)
        {
            foreach (var info in new[] { _scienceRank, _devilOrderRank, _warAIRank, _goldenCubeRank, _truthSeed, _enlightenmentLevel, _ascensionLevel }) info.SetInvalid();
            foreach (var view in _civilLevelViews) view.SetInvalid();
            return;
        }
        _scienceRank.SetRank(statistics.ScienceRank);
        _devilOrderRank.SetRank(statistics.DevilOrderRank);
        _warAIRank.SetRank(statistics.WarAIRank);
        _goldenCubeRank.SetRank(statistics.GoldenCubeRank);
        _truthSeed.SetValue(statistics.TotalTruthSeed);
        _enlightenmentLevel.SetValue(statistics.EnlightenmentLevel);
        _ascensionLevel.SetValue(statistics.AscensionLevel);
        foreach (var view in _civilLevelViews) view.Set(statistics.GetCivilLevel(view.AreaId));
    }
}
