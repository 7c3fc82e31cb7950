using Engine;

namespace HollowLantern;

/// <summary>The weapons that fire in the running game, where the lobby's sheet isn't there to show them.</summary>
public sealed class WeaponRack : GameContentsUI
{
    [Field] private List<ElementView> _slots = [];

    protected override void Refresh(Game? game)
    {
        base.Refresh(game);
        if (GameData is not { } data) return;
        for (var i = 0; i < _slots.Count; i++)
        {
            var id = i < data.WeaponSlots.Count ? data.WeaponSlots[i].Id : 0;
            _slots[i].Object.SetActive(id > 0);
            if (id > 0) E.SetInfo(_slots[i], new() { GameMode = GameMode, Type = MasterElementType.Weapon, Id = id });
        }
    }
}
