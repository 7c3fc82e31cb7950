using Engine;

namespace HollowLantern;

/// <summary>What the player carries. Things of contents that are still closed show as soon as there is one of them.</summary>
public sealed class ItemBagPanel : GameContentsUI
{
    [Field(IsRequired = true)] private ItemBagView _view = null!;

    private FlexibleList<ItemBagView>? _list;
    private readonly List<ElementInfo> _infos = [];

    protected override void Refresh(Game? game)
    {
        base.Refresh(game);
        E.Deactivate(_view);
        _list ??= new(_view, static view => E.Deactivate(view));
        _list.Begin();
        _infos.Clear();
        if (GameData is not null) ItemBag.Fill(_infos, UserData.Data, GameData);
        foreach (var info in _infos)
        {
            var view = _list.Next;
            view.Set(info with { IsLocked = false, IsSelected = false }, isLargeNumber: info.IsLocked, useLabel: !info.IsSelected);
            E.Activate(view);
        }
        _list.End();
    }
}
