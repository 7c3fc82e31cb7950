/*
 * Keeps the player's summed-up stats in dictionaries, one by stat and the others by id.
 * AddUpgradeValue folds bonuses into _upgrades one at a time, and the Get methods read the result
 * through TryGet. A stat without a bonus has no entry, which TryGet tells apart from a stored
 * zero, so callers of Get can choose what stands in for it.
 */
using static MasterData.MasterUpgradeValueType;

namespace HollowLantern;

/// <summary>
/// Every bonus that a player has in a game mode, summed up to one value for each stat. Made whole by a refresh, and only
/// read until the next.
/// </summary>
public sealed partial class UpgradeStatus
{
    private readonly Dictionary<MasterUpgradeType, LargeNumber> _upgrades = [];
    private readonly Dictionary<int, LargeNumber> _weaponEnhanceCostDown = [];
    private readonly Dictionary<int, LargeNumber> _blockGoldBonus = [];
    private readonly Dictionary<int, LargeNumber> _divineBeastBattleStatBonus = [];

    public bool TryGet(MasterUpgradeType type, out LargeNumber value) => _upgrades.TryGetValue(type, out value);

    /// <summary>The stat, or zero.</summary>
    public LargeNumber Get(MasterUpgradeType type) => Get(type, LargeNumber.Zero);
    public LargeNumber Get(MasterUpgradeType type, LargeNumber defaultValue) => TryGet(type, out var value) ? value : defaultValue;
    public int Get(MasterUpgradeType type, int defaultValue) => TryGet(type, out var value) ? value.ToInt() : defaultValue;
    public float Get(MasterUpgradeType type, float defaultValue) => TryGet(type, out var value) ? value.ToFloat() : defaultValue;
    public double Get(MasterUpgradeType type, double defaultValue) => TryGet(type, out var value) ? value.ToDouble() : defaultValue;

    /// <summary>
    /// 1 is the neutral factor, so an id without an entry changes nothing when multiplied.
    /// </summary>
    public LargeNumber GetWeaponEnhanceCostDown(int id) => _weaponEnhanceCostDown.GetValueOrDefault(id, LargeNumber.One);
    public LargeNumber GetBlockGoldBonus(int id) => _blockGoldBonus.GetValueOrDefault(id, LargeNumber.One);
    public LargeNumber GetDivineBeastBattleStatBonus(int id) => _divineBeastBattleStatBonus.GetValueOrDefault(id, LargeNumber.One);

    /// <summary>Adds a bonus to what the stat has already. Percentages multiply with each other.</summary>
    public void AddUpgradeValue(MasterUpgradeType upgradeType, MasterUpgradeValueType valueType, LargeNumber value)
    {
        // Stands for two stats at once: the value goes to both, and nothing is stored here under
        // BattleStat itself.
        if (upgradeType == MasterUpgradeType.BattleStat)
        {
            AddUpgradeValue(MasterUpgradeType.BattleHp, valueType, value);
            AddUpgradeValue(MasterUpgradeType.BattleAtk, valueType, value);
            return;
        }
        // The first bonus has nothing to work on, so Divide by 4 starts at 0.25. Later ones change
        // the running value, which makes their order count: Add 5 then Multiply 2 gives 10,
        // Multiply 2 then Add 5 gives 7. Types not named keep the larger value.
        _upgrades[upgradeType] = TryGet(upgradeType, out var before)
            ? valueType switch
            {
                Add => before + value,
                Percent => before * value.ToMultiplier(),
                Multiply => before * value,
                Divide => before / value,
                _ => MathUtil.Max(before, value),
            }
            : valueType switch
            {
                Percent => value.ToMultiplier(),
                Divide => value.Reciprocal(),
                _ => value,
            };
    }
}
