using Engine;

namespace HollowLantern;

/// <summary>A small icon for each stat that is raised today.</summary>
public sealed class BuffEventIconPanel : UIComponent
{
    [Field] private BuffEventIcon _icon = null!;

    private FlexibleList<BuffEventIcon>? _icons;

    public void Refresh()
    {
        E.Deactivate(_icon);
        _icons ??= new(_icon, 0, static copy => E.Deactivate(copy));
        _icons.Begin();
        if (UserData.Data.IsUnlockedContents(ContentsType.GameEvent))
        {
            foreach (var live in MainManager.Instance.LiveBuffEvents)
            {
                if (!M.Data.TryGetBuffEvent(live.Id, out _)) continue;
                var icon = _icons.Next;
                icon.Set(live);
                icon.Object.SetActive(true);
            }
        }
        _icons.End();
    }

    protected override void OnEnable()
    {
        UIManager.Instance.OnTimeSeconds += Refresh;
        Refresh();
    }

    protected override void OnDisable() => UIManager.Instance.OnTimeSeconds -= Refresh;
}
