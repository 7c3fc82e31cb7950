/*
 * Gives a game state its starting values, lifts a state that was read to the lowest values the
 * rest relies on, and works out derived counts. Init's floors raise a value but do not lower it,
 * so a second run leaves good values alone. Init may come before the master data is loaded;
 * RefreshData then does nothing, and Ready calls it again later.
 */
namespace HollowLantern;

public partial class UserData
{
    // A state is built, completed by Init, perhaps filled by a copy, and made ready once the master data is there.
    public partial class GameData
    {
        private const int WeaponSlotCount = 5;

        /// <summary>
        /// The weapon indexes start at -1 because index + 1 is read as the count: -1 stands for no
        /// weapon, 0 for one.
        /// </summary>
        public GameData()
        {
            (_field, _unlockedField, _achievedField, _selectedField, _maxClearedField) = (1, 1, 1, 1, 1);
            (_tier, _rank, _achievedRank) = (1, 1, 1);
            (_unlockedWeaponIndex, _achievedWeaponIndex) = (-1, -1);
            _weaponSlots = new WeaponSlotData[WeaponSlotCount];
        }

        /// <summary>Completes a new state, or mends one that was just read. May run again.</summary>
        public void Init(MasterGameModeType gameMode)
        {
            _gameMode = gameMode;
            AtLeast(ref _field, 1);
            AtLeast(ref _unlockedField, 1);
            AtLeast(ref _achievedField, 1);
            AtLeast(ref _maxClearedField, 1);
            AtLeast(ref _tier, 1);
            AtLeast(ref _rank, 1);
            // Needs the floor of _rank first: a rank of 7 with an achieved rank of 3 gives 7.
            AtLeast(ref _achievedRank, _rank);

            // A total can't be less than the most held at one time, so a maximum of 500 lifts a
            // total of 200 to 500.
            AtLeast(ref _goldTotalAllTime, _goldMax);
            AtLeast(ref _powerTotalAllTime, _powerMax);
            AtLeast(ref _soulTotalAllTime, _soulMax);
            AtLeast(ref _sciencePointTotalAllTime, _sciencePointMax);
            AtLeast(ref _etherTotalAllTime, _etherMax);
            AtLeast(ref _tachyonTotalAllTime, _tachyonMax);
            AtLeast(ref _dStoneTotalAllTime, _dStoneMax);

            AtLeast(ref _achievedSoulAltarLevel, _soulAltarLevel);
            AtLeast(ref _scienceRank, 1);
            AtLeast(ref _meditationCost, 1);
            AtLeast(ref _meditationCostNext, 1);
            AtLeast(ref _tachyonProductionUnit, 1);
            AtLeast(ref _dimensionRank, 1);
            AtLeast(ref _destinyRank, 1);
            AtLeast(ref _quantumRank, 1);
            AtLeast(ref _doomRank, 1);

            // Resize copies the filled slots into the longer array.
            if (_weaponSlots.Length < WeaponSlotCount) Array.Resize(ref _weaponSlots, WeaponSlotCount);
            _shopData.Init(gameMode);
            if (!_newFieldTimestamp.IsValid) _newFieldTimestamp = Timestamp.Now;
            if (!_newRankTimestamp.IsValid) _newRankTimestamp = Timestamp.Now;
            MoveToNewTruthTree();
            RefreshData();
        }

        public void Ready()
        {
            // This floor comes from the master data, so it can't be part of Init.
            AtLeast(ref _truthPathGridCost, M.Data.TruthPathSetting.CostUnit);
            RefreshData();
        }

        /// <summary>Works out what follows from the records.</summary>
        public void RefreshData()
        {
            if (!M.IsLoaded) return;
            RefreshResearchState();
            RefreshTotalInnovationWeaponUpgradeCount();
            RefreshTotalInnovationBrickUpgradeCount();
            RefreshSpecial3WeaponCount();
            RefreshDimensionMilestonePoint();
            RefreshRevelationUpgrades();
        }

        /// <summary>The nodes of the first tree fit no other: each gives its seed back.</summary>
        private void MoveToNewTruthTree()
        {
            // Without the version, a second Init would clear the nodes bought since the first.
            if (_truthTreeVersion >= 1) return;
            _truthTreeVersion = 1;
            // Counted before the clear: 12 nodes give 12 seeds.
            ModifyTruthSeed(_truthTreeUpgrades.Count);
            _truthTreeUpgrades.Clear();
        }

        private static void AtLeast<T>(ref T value, T least) where T : IComparable<T>
        {
            if (value.CompareTo(least) < 0) value = least;
        }
    }
}
