using Engine;

namespace HollowLantern;

/// <summary>A weapon and what it adds to the power that the mine digs.</summary>
public sealed partial class MineWeaponView : UIComponent
{
    [Field] private ElementView? _view;
    [Field] private LocalizationText? _textPower;

    public void Set(int id, int level, UpgradeStatus? upgradeStatus)
    {
        if (id == 0)
        {
            E.SetInfo(_view, default);
            E.SetText(_textPower, "");
            return;
        }
        E.SetInfo(_view, new() { Type = MasterElementType.Weapon, Id = id });
        Expression.WeaponPower(id, level, upgradeStatus, out var power);
        E.SetText(_textPower, power.Display());
    }
}
