namespace HollowLantern;

// The lines that explain the sums. They cost names, so only screens that show them ask for them.
public sealed partial class UpgradeStatus
{
    /// <summary>One bonus of one source.</summary>
    /// <param name="Category">The kind of source; None for what everyone has.</param>
    /// <param name="Index">Sorts the lines of a stat.</param>
    /// <param name="Indent">1 for a line that explains the one above it.</param>
    /// <param name="Name">In the player's language.</param>
    public readonly record struct BonusInfo(MasterElementType Category, int Index, int Indent, string? Name, MasterUpgradeValueType ValueType, LargeNumber Value);

    /// <summary>A line in the breakdown of a weapon's damage. What it doesn't tell is missing.</summary>
    public readonly record struct WeaponBonusInfo
    {
        public string? Category { get; init; }
        public int Indent { get; init; }
        public List<BonusInfo>? Infos { get; init; }

        /// <summary>The stat that the line explains.</summary>
        public LargeNumber? TotalValue { get; init; }
        public MasterUpgradeValueType TotalValueType { get; init; }

        /// <summary>What the line multiplies the damage with.</summary>
        public LargeNumber? Bonus { get; init; }
    }

    // All missing until the first line.
    public IReadOnlyDictionary<MasterUpgradeType, List<BonusInfo>>? UpgradesInfoMap => _upgrades.Infos;
    public IReadOnlyDictionary<int, List<BonusInfo>>? WeaponDmgBonusInfoMap => _weaponDmgBonus.Infos;
    public IReadOnlyDictionary<int, List<BonusInfo>>? WeaponEnhanceCostDownInfoMap => _weaponEnhanceCostDown.Infos;
    public IReadOnlyDictionary<int, List<BonusInfo>>? BlockGoldBonusInfoMap => _blockGoldBonus.Infos;
    public IReadOnlyDictionary<int, List<BonusInfo>>? BlockHpBonusInfoMap => _blockHpBonus.Infos;
    public IReadOnlyDictionary<int, List<BonusInfo>>? DivineBeastHpBonusInfoMap => _divineBeastHpBonus.Infos;
    public IReadOnlyDictionary<int, List<BonusInfo>>? DivineBeastBattleStatBonusInfoMap => _divineBeastBattleStatBonus.Infos;
    public IReadOnlyDictionary<int, List<BonusInfo>>? TargetEnhanceInfoMap => _targetEnhances.Infos;

    private void AddUpgradeInfo(MasterUpgradeType type, BonusInfo info)
    {
        if (type != MasterUpgradeType.BattleStat)
        {
            _upgrades.Record(type, info);
            return;
        }
        _upgrades.Record(MasterUpgradeType.BattleHp, info);
        _upgrades.Record(MasterUpgradeType.BattleAtk, info);
    }
}
