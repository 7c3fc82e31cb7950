using Engine;

namespace HollowLantern;

/// <summary>The weapons of the running game, to be looked at: where nothing can be bought or changed.</summary>
public sealed class WeaponRack : GameContentsUI
{
    [Field] private WeaponSlotPanel _slots = null!;

    protected override void Refresh(Game? game)
    {
        base.Refresh(game);
        _slots.Refresh(game);
    }
}
