namespace HollowLantern;

public sealed partial class UpgradeStatus
{
    /// <summary>Sums up anew. A mode without a game state leaves everything as it was.</summary>
    public void Refresh()
    {
        if (UserData.Data.GetGameData(GameMode) is not { } game) return;
        Clear();
        Seed();
        _special3WeaponCount = game.Special3WeaponCount;
    }

    private void Clear()
    {
        _upgrades.Clear();
        _weaponDmgBonus.Clear();
        _weaponEnhanceCostDown.Clear();
        _blockGoldBonus.Clear();
        _blockHpBonus.Clear();
        _divineBeastHpBonus.Clear();
        _divineBeastBattleStatBonus.Clear();
        _targetEnhances.Clear();
    }
}
