using Engine;

namespace HollowLantern;

/// <summary>Shows which festival is on, at the key behind which its icon is folded away.</summary>
public sealed class FestivalSign : UIComponent
{
    [Field] private IconLoader? _icon;
    [Field] private ToggleComponent? _toggle;

    protected override void OnEnable()
    {
        UIManager.Instance.OnTimeSeconds += Refresh;
        Refresh();
    }

    /// <summary>Unfolded, the festival stands there itself.</summary>
    protected override void OnDisable()
    {
        UIManager.Instance.OnTimeSeconds -= Refresh;
        E.SetToggle(_toggle, false);
    }

    private void Refresh()
    {
        var festival = Array.Find(PlatformManager.Instance.RemoteConfig.MainEventDataSet?.Elements ?? [], static live => live is { IsVersionValid: true, Start.IsOver: true, End.IsNotOver: true });
        var isOn = festival is not null && UserData.Data.IsUnlockedContents(ContentsType.GameEvent);
        if (isOn) E.LoadIcon(_icon, new ElementId { Type = MasterElementType.Event, Tag = festival!.Id });
        E.SetToggle(_toggle, isOn);
    }
}
