using Engine;
using static HollowLantern.UICachingType;

namespace HollowLantern;

/// <summary>Chooses the three that go into the Lagrange point.</summary>
[UIResourcePath("UI/Event/Challenge", "UIBattleWeapon"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class UIBattleWeapon : UIPopup
{
    [Field] private BattleWeaponPanel? _panel;

    public void Set(int id) => _panel.OrNull()?.SetSelectedId(id);
}
