using Engine;

namespace HollowLantern;

/// <summary>What one kind of bullet can do, a sign and a number for each.</summary>
public sealed class BulletInfoView : UIComponent
{
    [Field] private StatusView? _statusView;

    private FlexibleList<StatusView>? _statusViews;

    public void Set(List<WeaponInfoPanel.InfoData>? dataList)
    {
        if (!_statusView.Exists()) return;
        E.Deactivate(_statusView);
        _statusViews ??= new(_statusView, E.Deactivate);
        _statusViews.Set(dataList, static (view, line) =>
        {
            view.Set((line.Status == StatusType.None
                ? new ElementId { Type = MasterElementType.Bullet, Tag = line.Icon }
                : new ElementId { Type = MasterElementType.Status, Id = (int)line.Status }).ToElementInfo(), line.Text ?? "");
            E.Activate(view);
        });
    }
}
