using Engine;

namespace HollowLantern;

/// <summary>A weapon of the deck on its pedestal, or a free place.</summary>
public sealed class ChallengeLagrangeSlotView : UIComponent
{
    [Field] private int _index;
    [Field] private IconLoader? _icon;
    [Field] private ToggleComponent? _toggleEmpty;

    public event Action<ChallengeLagrangeSlotView>? OnSelect;

    public int Id => UserData.Data.ChallengeLagrange.Deck._SafeGet(_index);

    public void OnClickButton() => OnSelect.SafeInvoke(this);

    internal void Set()
    {
        var isThere = M.Data.TryGetWeapon(Id, out var row) && row.UnlockIndex <= UserData.Data.MainGame.AchievedWeaponIndex;
        E.SetToggle(_toggleEmpty, !isThere);
        if (isThere) _icon.OrNull()?.Load(new() { Type = MasterElementType.Weapon, Id = Id });
    }
}
