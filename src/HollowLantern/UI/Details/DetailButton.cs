namespace HollowLantern;

/// <summary>Opens <see cref="UIDetail"/> from a template: <c>click="#detail.OpenWeapon(5, 3)"</c>.</summary>
public sealed class DetailButton : UIComponent
{
    private static MasterGameModeType GameMode => GameManager.Instance.GameMode;

    public void OpenUpgrades(int type) => Open(ui => ui.SetUpgrades(GameMode, (MasterUpgradeType)type, null, null));
    public void OpenWeapon(int id, int level) => Open(ui => ui.SetWeapon(GameMode, id, level));
    public void OpenWeaponEnhanceCost(int id) => Open(ui => ui.SetWeaponEnhanceCost(GameMode, id));
    public void OpenDivineBeastBattleHp(int id) => Open(ui => ui.SetDivineBeastBattleHp(GameMode, id));
    public void OpenDivineBeastBattleAtk(int id) => Open(ui => ui.SetDivineBeastBattleAtk(GameMode, id));

    private static void Open(Action<UIDetail> fill) => UIManager.Instance.OpenUI<UIDetail>(ui => { if (ui is not null) fill(ui); });
}
