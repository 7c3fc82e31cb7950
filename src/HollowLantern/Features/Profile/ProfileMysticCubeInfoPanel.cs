using Engine;

namespace HollowLantern;

/// <summary>A player's cubes, one for each artifact.</summary>
public sealed class ProfileMysticCubeInfoPanel : UIComponent
{
    [Field] private ProfileMysticCubeInfoView _view = null!;

    private FlexibleList<ProfileMysticCubeInfoView>? _views;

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
        _views.Set(statistics is null ? [] : M.Data.ArtifactList, (view, artifact) => view.Set(statistics!.GetMysticCubeData(artifact.Id)));
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        Refresh();
    }
}

/// <summary>The cube of an artifact.</summary>
public sealed class ProfileMysticCubeInfoView : SlotsView
{
    public ServiceUserStatistics.MysticCubeData Data { get; private set; }

    public void Set(ServiceUserStatistics.MysticCubeData data)
    {
        Data = data;
        Refresh();
    }

    public void Refresh() => Show(MasterElementType.Artifact, Data.Id, Data.Grades);
}
