using Engine;
using static HollowLantern.UICachingType;

namespace HollowLantern;

/// <summary>Chooses the three that go into the temple of chaos.</summary>
[UIResourcePath("UI/Event/Challenge", "UIBattleDivineBeast"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class UIBattleDivineBeast : UIPopup
{
    [Field] private BattleDivineBeastPanel? _panel;

    public void Set(int id) => _panel.OrNull()?.SetSelectedId(id);
}
