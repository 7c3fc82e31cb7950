using Engine;

namespace HollowLantern;

/// <summary>A player's dimensional systems, one for each gear.</summary>
public sealed class ProfileDimensionalSystemInfoPanel : UIComponent
{
    /// <summary>On when the player's game doesn't tell them yet.</summary>
    [Field] private ToggleComponent? _toggleInvalidVersion;
    [Field] private ProfileDimensionalSystemInfoView _view = null!;

    private FlexibleList<ProfileDimensionalSystemInfoView>? _views;

    public string? UserId { get; set; }

    public void Set(string? userId)
    {
        UserId = userId;
        if (IsLive) Refresh();
    }

    public void Refresh()
    {
        E.Deactivate(_view);
        _views ??= new(_view, static view => view.Object.SetActive(false));
        var statistics = PlatformManager.Instance.GetUserStatistics(UserId);
        E.SetToggle(_toggleInvalidVersion, statistics is { V: < 1 });
        _views.Set(statistics is null ? [] : M.Data.DimensionalGearList, (view, gear) => view.Set(statistics!.GetDimensionalSystemData(gear.Id)));
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        Refresh();
    }
}

/// <summary>The system of a gear.</summary>
public sealed class ProfileDimensionalSystemInfoView : SlotsView
{
    public ServiceUserStatistics.DimensionalSystemData Data { get; private set; }

    public void Set(ServiceUserStatistics.DimensionalSystemData data)
    {
        Data = data;
        Refresh();
    }

    public void Refresh() => Show(MasterElementType.DimensionalGear, Data.Id, Data.Grades);
}
