using static MasterData.MasterUpgradeType;

namespace HollowLantern;

public partial class UserData
{
    public partial interface IReadOnlyGameData
    {
        bool IsEquippedWeapon(int id, out int slotIndex);
        WeaponSlotData GetWeaponSlotData(int slotIndex);

        /// <summary>The power of all weapons that were bought, equipped or not.</summary>
        LargeNumber GetAllWeaponPower(UpgradeStatus? upgradeStatus);
    }

    // Weapons are bought with gold, get stronger with gold, and fire from five slots.
    public partial class GameData
    {
        public WeaponSlotData GetWeaponSlotData(int slotIndex) => (uint)slotIndex < _weaponSlots.Length ? _weaponSlots[slotIndex] : default;

        /// <summary>The first slot that holds a weapon; -1 for none.</summary>
        public bool IsEquippedWeapon(int id, out int slotIndex)
        {
            for (slotIndex = 0; slotIndex < _weaponSlots.Length; slotIndex++)
            {
                if (_weaponSlots[slotIndex].Id == id) return true;
            }
            slotIndex = -1;
            return false;
        }

        public LargeNumber GetAllWeaponPower(UpgradeStatus? upgradeStatus)
        {
            var sum = LargeNumber.Zero;
            foreach (var weapon in _weapons.Values)
            {
                if (weapon.IsBrought && Expression.WeaponPower(weapon.Id, weapon.Level, upgradeStatus, out var power) == ResultCode.Success) sum += power;
            }
            return sum;
        }

        public ResultCode SetUnlockedWeaponIndex(int value)
        {
            _unlockedWeaponIndex = value;
            return ResultCode.Success;
        }

        public void RefreshSpecial3WeaponCount()
        {
            Special3WeaponCount = 0;
            foreach (var weapon in _weapons.Values)
            {
                if (C.GetWeaponSpecialGrade(weapon.Level) >= 3) Special3WeaponCount++;
            }
        }

        public ResultCode UnequipWeapon(int id)
        {
            for (var i = 0; i < _weaponSlots.Length; i++)
            {
                if (_weaponSlots[i].Id != id) continue;
                _weaponSlots[i].Id = 0;
                Data?.OnWeaponSlotChanged.SafeInvoke(this, i);
            }
            return ResultCode.Success;
        }

        public ResultCode UnequipAllWeapons()
        {
            Array.Clear(_weaponSlots);
            Data?.OnWeaponSlotChanged.SafeInvoke(this, -1);
            return ResultCode.Success;
        }

        /// <summary>Puts a weapon into a slot, out of any other one. Without an id the slot is emptied.</summary>
        public ResultCode SetWeapon(int slotIndex, int id, Action<ResultCode>? onResult = null)
        {
            if ((uint)slotIndex >= WeaponSlotCount) return Answer(ResultCode.OutOfRange, onResult);
            if (id >= 1)
            {
                if (!M.Data.WeaponMap.ContainsKey(id)) return Answer(ResultCode.NotFoundWeapon, onResult);
                if (!GetWeaponData(id).IsBrought) return Answer(ResultCode.ItemNotOwned, onResult);
                UnequipWeapon(id);
            }
            _weaponSlots[slotIndex].Id = Math.Max(id, 0);

            Answer(ResultCode.Success, onResult);
            Data?.OnWeaponSlotChanged.SafeInvoke(this, slotIndex);
            return ResultCode.Success;
        }

        public ResultCode BuyWeapon(int id, UpgradeStatus? upgradeStatus, Action<ResultCode>? onResult = null)
        {
            if (!M.Data.TryGetWeapon(id, out var row)) return Answer(ResultCode.NotFoundWeapon, onResult);
            if (GetWeaponData(id).IsBrought) return Answer(ResultCode.AlreadyHaveOrSet, onResult);
            var result = Expression.WeaponPrice(id, upgradeStatus, out var price);
            if (result == ResultCode.Success) result = ModifyGold(-price);
            if (result != ResultCode.Success) return Answer(result, onResult);
            StoreWeapon(row, 1);

            Answer(ResultCode.Success, onResult);
            TellWeaponChanged(id, 1);
            return ResultCode.Success;
        }

        /// <summary>Makes a weapon stronger by as many levels as are asked for, or with a count of 0 as gold can pay.</summary>
        public ResultCode EnhanceWeapon(int id, UpgradeStatus? upgradeStatus, int upgradeCount, Action<ResultCode>? onResult = null)
        {
            var level = GetWeaponData(id).Level;
            if (!M.Data.TryGetWeapon(id, out var row)) return Answer(ResultCode.NotFoundWeapon, onResult);
            if (level < 1) return Answer(ResultCode.ItemNotOwned, onResult);
            if (level > LevelCap(upgradeStatus)) return Answer(ResultCode.ReachedLimitation, onResult);
            var result = Expression.WeaponEnhanceCost(id, level, upgradeStatus, _gold, upgradeCount, out var cost, out var levels);
            if (result == ResultCode.Success) result = ModifyGold(-cost);
            if (result != ResultCode.Success) return Answer(result, onResult);
            level += levels;
            StoreWeapon(row, level);
            RefreshSpecial3WeaponCount();

            Answer(ResultCode.Success, onResult);
            TellWeaponChanged(id, level);
            Progress(MasterMissionType.EnhanceWeapon, levels);
            if (_gameMode == MasterGameModeType.Main && level >= M.Data.WeaponSetting.EnhanceMaxDefault) Data?.UnlockProfileImage(id);
            return ResultCode.Success;
        }

        /// <summary>For development: any level, for nothing.</summary>
        public ResultCode SetWeaponLevel(int id, int level)
        {
            if (!M.Data.TryGetWeapon(id, out var row)) return ResultCode.NotFoundWeapon;
            var unlocked = _unlockedWeaponIndex;
            StoreWeapon(row, level);
            if (level <= 0) _unlockedWeaponIndex = unlocked;
            RefreshSpecial3WeaponCount();
            TellWeaponChanged(id, level);
            return ResultCode.Success;
        }

        private static int LevelCap(UpgradeStatus? upgradeStatus) => upgradeStatus?.Get(AllWeaponLevel, 0) ?? 0;

        private void StoreWeapon(MasterWeapon row, int level)
        {
            _weapons[row.Id] = new() { Id = row.Id, Level = level };
            AtLeast(ref _unlockedWeaponIndex, row.UnlockIndex);
            AtLeast(ref _achievedWeaponIndex, row.UnlockIndex);
        }

        private void TellWeaponChanged(int id, int level)
        {
            Data?.OnWeaponChanged.SafeInvoke(this, id);
            RaiseValueChanged(MasterElementType.Weapon, id, level);
        }
    }
}
