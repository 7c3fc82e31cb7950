namespace HollowLantern;

public partial class UserData
{
    // One press for all weapons. A mode may allow only the first ones: a limit of 0 is none.
    public partial class GameData
    {
        private static bool IsInLimit(MasterWeapon row, int limited) => limited <= 0 || row.UnlockIndex + 1 <= limited;

        private bool IsForSale(MasterWeapon row, int limited, UpgradeStatus? upgradeStatus, out LargeNumber price)
        {
            price = LargeNumber.Zero;
            return IsInLimit(row, limited) && !GetWeaponData(row.Id).IsBrought
                && Expression.WeaponPrice(row.Id, upgradeStatus, out price) == ResultCode.Success;
        }

        public bool IsBuyWeaponAssistAvailable(int limited, UpgradeStatus? upgradeStatus)
        {
            foreach (var row in M.Data.WeaponList)
            {
                if (IsForSale(row, limited, upgradeStatus, out var price) && _gold >= price) return true;
            }
            return false;
        }

        /// <summary>Buys every weapon that can be paid, also past one that can't.</summary>
        public ResultCode BuyWeaponAssist(int limited, UpgradeStatus? upgradeStatus, out int count, Action<ResultCode>? onResult = null)
        {
            count = 0;
            foreach (var row in M.Data.WeaponList)
            {
                if (!IsForSale(row, limited, upgradeStatus, out var price) || ModifyGold(-price) != ResultCode.Success) continue;
                StoreWeapon(row, 1);
                count++;
            }

            Answer(ResultCode.Success, onResult);
            if (count > 0) TellWeaponChanged(-1, 0);
            return ResultCode.Success;
        }

        public bool IsEnhanceWeaponAssistAvailable(int limited, UpgradeStatus? upgradeStatus)
        {
            foreach (var row in M.Data.WeaponList)
            {
                var weapon = GetWeaponData(row.Id);
                if (row.IsDefault || !weapon.IsBrought || !IsInLimit(row, limited)) continue;
                var result = Expression.WeaponEnhanceCost(row.Id, weapon.Level, upgradeStatus, _gold, 1, out var cost, out var levels);
                if (result == ResultCode.Success && levels >= 1 && _gold >= cost) return true;
            }
            return false;
        }

        /// <summary>Gives each weapon an equal share of the gold. One whose next level is dearer gets it while gold is left.</summary>
        public ResultCode EnhanceWeaponAssist(int limited, UpgradeStatus? upgradeStatus, out int count, Action<ResultCode>? onResult = null)
        {
            count = 0;
            var cap = LevelCap(upgradeStatus);
            var weapons = 0;
            foreach (var row in M.Data.WeaponList)
            {
                if (IsEnhanced(row, limited, cap)) weapons++;
            }
            var share = weapons > 0 ? _gold / weapons : LargeNumber.Zero;
            for (var i = M.Data.WeaponList.Count - 1; i >= 0 && weapons > 0; i--)
            {
                var row = M.Data.WeaponList[i];
                if (!IsEnhanced(row, limited, cap)) continue;
                var level = GetWeaponData(row.Id).Level;
                var result = Expression.WeaponEnhanceCost(row.Id, level, upgradeStatus, share, 0, out var cost, out var levels);
                if (result != ResultCode.Success || levels < 1 || ModifyGold(-cost) != ResultCode.Success) continue;
                StoreWeapon(row, level + levels);
                count += levels;
            }
            if (count > 0) RefreshSpecial3WeaponCount();

            Answer(ResultCode.Success, onResult);
            if (count == 0) return ResultCode.Success;
            TellWeaponChanged(-1, 0);
            Progress(MasterMissionType.EnhanceWeapon, count);
            return ResultCode.Success;
        }

        private bool IsEnhanced(MasterWeapon row, int limited, int cap) =>
            IsInLimit(row, limited) && GetWeaponData(row.Id) is { IsBrought: true } weapon && weapon.Level <= cap;

        /// <summary>Whether the slots could hold more weapons, or stronger ones.</summary>
        public bool IsEquipWeaponAssistAvailable(UpgradeStatus? upgradeStatus)
        {
            Span<(int Id, LargeNumber Power)> strongest = stackalloc (int, LargeNumber)[WeaponSlotCount];
            var weapons = 0;
            foreach (var row in M.Data.WeaponList)
            {
                var weapon = GetWeaponData(row.Id);
                if (row.IsDefault || !weapon.IsBrought) continue;
                weapons++;
                Expression.WeaponPower(row.Id, weapon.Level, upgradeStatus, out var power);
                var next = (row.Id, power);
                foreach (ref var place in strongest)
                {
                    if (place.Id == 0 || next.power > place.Power) (place, next) = (next, place);
                }
            }

            var equipped = 0;
            foreach (var slot in _weaponSlots)
            {
                if (slot.Id > 0) equipped++;
            }
            if (equipped < WeaponSlotCount && equipped < weapons) return true;
            foreach (var (id, _) in strongest)
            {
                if (id != 0 && !IsEquippedWeapon(id, out _)) return true;
            }
            return false;
        }
    }
}
