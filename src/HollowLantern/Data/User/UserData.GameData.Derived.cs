/*
 * Works out counts and bonus sums from the upgrade records and the master data. Each refresh
 * starts from nothing and walks the whole record, so running it twice gives the same result, and
 * it has to run after the record has changed.
 */
namespace HollowLantern;

public partial class UserData
{
    // What follows from the records of the later systems. Whoever changes such a record refreshes it.
    public partial class GameData
    {
        public void RefreshTotalInnovationWeaponUpgradeCount() =>
            TotalInnovationWeaponUpgradeCount = LevelsOf(DataIdType.Weapon, id => M.Data.WeaponMap.ContainsKey(id));

        public void RefreshTotalInnovationBrickUpgradeCount() =>
            TotalInnovationBrickUpgradeCount = LevelsOf(DataIdType.Block, id => M.Data.BlockMap.ContainsKey(id));

        public void RefreshDimensionMilestonePoint()
        {
            DimensionMilestonePoint = 0;
            foreach (var (id, tech) in _dimensionTechUpgrades)
            {
                // One point for each expansion tech, whatever its level: level 5 counts as much as
                // level 1.
                if (tech.Level > 0 && M.Data.GetDimensionTech(id).IsExpansion) DimensionMilestonePoint++;
            }
        }

        public void RefreshRevelationUpgrades()
        {
            _revelationUpgradeTotalLevel = 0;
            _revelationBonuses.Clear();
            foreach (var (id, upgrade) in _revelationUpgrades)
            {
                // Counted before the filter, so an id without a master row still adds to the total
                // level.
                _revelationUpgradeTotalLevel += upgrade.Level;
                if (upgrade.Level < 1 || !M.Data.TryGetRevelation(id, out var row)) continue;
                // A revelation without a highest level gives its bonus once.
                var bonus = row.Level < 0 ? row.Value : row.Value * upgrade.Level;
                // Revelations of one type add up: bonuses of 5 and 3 give 8, under the id walked
                // last.
                _revelationBonuses[(int)row.Type] = new(id, _revelationBonuses.GetValueOrDefault((int)row.Type).Bonus + bonus);
            }
        }

        private int LevelsOf(DataIdType kind, Func<int, bool> exists)
        {
            var levels = 0;
            foreach (var (id, upgrade) in _innovationUpgrades)
            {
                if (C.GetDataIdType(id) == kind && exists(id)) levels += upgrade.Level;
            }
            return levels;
        }
    }
}
