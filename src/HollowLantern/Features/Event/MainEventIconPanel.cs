using Engine;

namespace HollowLantern;

/// <summary>A strip with an icon for each festival that is on or to come.</summary>
public sealed class MainEventIconPanel : UIComponent
{
    [Field] private MainEventIcon _template = null!;

    /// <summary>Something is on now. Icons of festivals that can still be claimed from are there without it.</summary>
    [Field] private ToggleComponent? _toggleActive;
    [Field] private ToggleComponent? _toggleEmpty, _toggleCount, _toggleOffline, _toggleLayout;
    [Field] private LocalizationText? _textCount;

    private FlexibleList<MainEventIcon>? _icons;

    public void Refresh()
    {
        _template.Object.SetActive(false);
        var remote = PlatformManager.Instance.RemoteConfig;
        var (isAnyLive, count) = (false, 0);
        foreach (var live in remote.MainEventDataSet?.Elements ?? []) Count(live, live?.Delete ?? default);
        foreach (var live in remote.WeekendEventDataSet?.Elements ?? []) Count(live, live?.Delete ?? default);

        var isOffline = C.IsNetworkNotReachable;
        E.SetToggle(_toggleOffline, isOffline);
        if (isOffline || count == 0)
        {
            if (!isOffline) E.SetToggle(_toggleEmpty, true);
            else foreach (var icon in _icons?.List ?? []) icon.Refresh(); // Their clocks go on.
            E.SetToggle(_toggleActive, false);
            return;
        }
        _icons ??= new(_template, 0);
        _icons.Begin();
        foreach (var live in remote.MainEventDataSet?.Elements ?? [])
        {
            if (live is null || !IsListed(live.Delete)) continue;
            var icon = _icons.Next;
            icon.Set(live);
            icon.Object.SetActive(true);
        }
        _icons.End();
        E.SetToggle(_toggleCount, !isAnyLive);
        E.SetText(_textCount, $"{count}");
        E.SetToggle(_toggleEmpty, false);
        E.SetToggle(_toggleActive, isAnyLive);

        void Count(EventBasicData? live, Timestamp delete)
        {
            if (live is null) return;
            isAnyLive |= live.IsVersionValid && live.Start.IsOver && live.End.IsNotOver;
            if (IsListed(delete)) count++;
        }

        bool IsListed(Timestamp delete) => remote.IsAllContentsUnlocked || delete.IsNotOver;
    }

    protected override void OnEnable()
    {
        E.SetToggle(_toggleLayout, false);
        UIManager.Instance.OnTimeSeconds += Refresh;
        Refresh();
    }

    protected override void OnDisable() => UIManager.Instance.OnTimeSeconds -= Refresh;
}
