namespace HollowLantern;

public partial class UserData
{
    // Upgrades and enhancements are bought alike. Each is a ladder with two lines for every weapon.
    public partial class GameData
    {
        private delegate ResultCode SoulPrice(
            MasterSoulUpgradeType type, int id, int level, UpgradeStatus? upgradeStatus, LargeNumber resource, int upgradeCount,
            out LargeNumber result, out int resultCount);

        private sealed record SoulLadder(
            MasterElementType Element, Func<GameData, Dictionary<int, SoulUpgradeData>> Levels, Func<UpgradeStatus?, int> Cap, SoulPrice Price,
            Func<UserData, Action<IReadOnlyGameData, int>?> Changed);

        private static readonly SoulLadder SoulUpgradeLadder = new(
            MasterElementType.SoulUpgrade, static game => game._soulUpgrades, static _ => M.Data.SoulMenuSetting.MaxLevel,
            Expression.SoulUpgradeCost, static data => data.OnSoulUpgradeChanged);

        private static readonly SoulLadder SoulEnhanceLadder = new(
            MasterElementType.SoulEnhance, static game => game._soulEnhances, SoulEnhanceCap, Expression.SoulEnhanceCost, static data => data.OnSoulEnhanceChanged);

        private static readonly MasterSoulUpgradeType[] SoulLines = [MasterSoulUpgradeType.DmgBonus, MasterSoulUpgradeType.EnhanceCostDown];

        private static int SoulEnhanceCap(UpgradeStatus? upgradeStatus) =>
            upgradeStatus?.Get(MasterUpgradeType.SoulEnhanceMaxLevelUp, 1) ?? M.Data.SoulMenuSetting.MultiplierLevelMax;

        private int SoulLevel(SoulLadder ladder, MasterSoulUpgradeType line, int id)
        {
            var levels = ladder.Levels(this).GetValueOrDefault(id);
            return line == MasterSoulUpgradeType.DmgBonus ? levels.DmgBonusLevel : levels.EnhanceCostDownLevel;
        }

        private void AddSoulLevels(SoulLadder ladder, MasterSoulUpgradeType line, int id, int count)
        {
            var levels = ladder.Levels(this).GetValueOrDefault(id) with { Id = id };
            if (line == MasterSoulUpgradeType.DmgBonus) levels.DmgBonusLevel += count;
            else levels.EnhanceCostDownLevel += count;
            ladder.Levels(this)[id] = levels;
        }

        private ResultCode BuySoulLevels(
            SoulLadder ladder, MasterSoulUpgradeType line, int id, UpgradeStatus? upgradeStatus, int upgradeCount, Action<ResultCode>? onResult)
        {
            if (!M.Data.WeaponMap.ContainsKey(id)) return Answer(ResultCode.NotFoundWeapon, onResult);
            if (!SoulLines.Contains(line)) return Answer(ResultCode.InvalidArgument, onResult);
            var level = SoulLevel(ladder, line, id);
            if (level >= ladder.Cap(upgradeStatus)) return Answer(ResultCode.ReachedLimitation, onResult);
            var result = ladder.Price(line, id, level, upgradeStatus, _soul, upgradeCount, out var cost, out var count);
            if (result == ResultCode.Success) result = count < 1 ? ResultCode.ReachedLimitation : ModifySoul(-cost);
            if (result != ResultCode.Success) return Answer(result, onResult);
            AddSoulLevels(ladder, line, id, count);

            Answer(ResultCode.Success, onResult);
            if (Data is { } data) ladder.Changed(data).SafeInvoke(this, id);
            RaiseValueChanged(ladder.Element, id, subId: (int)line);
            Progress(MasterMissionType.SoulUpgradeAndEnhance, count);
            return ResultCode.Success;
        }

        /// <summary>Assists leave weapons alone that were never reached.</summary>
        private bool IsReached(MasterWeapon row) => _achievedWeaponIndex >= row.UnlockIndex;

        private bool IsSoulAssistAvailable(SoulLadder ladder, double ratio, UpgradeStatus? upgradeStatus)
        {
            var budget = _soul * ratio;
            foreach (var row in M.Data.WeaponList)
            {
                if (!IsReached(row)) continue;
                foreach (var line in SoulLines)
                {
                    if (TryPriceSoul(ladder, line, row.Id, upgradeStatus, budget, 1, budget, out _, out _)) return true;
                }
            }
            return false;
        }

        /// <summary>Spreads the budget over all lines. When no line can be paid with its share, fewer share it.</summary>
        private ResultCode AssistSoul(SoulLadder ladder, double ratio, UpgradeStatus? upgradeStatus, out int count, Action<ResultCode>? onResult)
        {
            count = 0;
            var budget = _soul * ratio;
            var lines = 0;
            foreach (var row in M.Data.WeaponList)
            {
                if (IsReached(row)) lines += SoulLines.Length;
            }
            for (; lines > 0 && count == 0; lines--) count = SpendSoul(ladder, upgradeStatus, budget, budget / lines);

            Answer(ResultCode.Success, onResult);
            if (count == 0) return ResultCode.Success;
            if (Data is { } data) ladder.Changed(data).SafeInvoke(this, -1);
            RaiseValueChanged(ladder.Element, -1);
            Progress(MasterMissionType.SoulUpgradeAndEnhance, count);
            return ResultCode.Success;
        }

        /// <summary>A line whose next level is dearer than its share still gets it: the balance is what bounds all together.</summary>
        private int SpendSoul(SoulLadder ladder, UpgradeStatus? upgradeStatus, LargeNumber budget, LargeNumber share)
        {
            var bought = 0;
            for (var i = M.Data.WeaponList.Count - 1; i >= 0; i--)
            {
                var row = M.Data.WeaponList[i];
                if (!IsReached(row)) continue;
                foreach (var line in SoulLines)
                {
                    if (!TryPriceSoul(ladder, line, row.Id, upgradeStatus, share, 0, budget, out var cost, out var count)) continue;
                    if (ModifySoul(-cost) != ResultCode.Success) continue;
                    AddSoulLevels(ladder, line, row.Id, count);
                    bought += count;
                }
            }
            return bought;
        }

        private bool TryPriceSoul(
            SoulLadder ladder, MasterSoulUpgradeType line, int id, UpgradeStatus? upgradeStatus, LargeNumber share, int upgradeCount, LargeNumber budget,
            out LargeNumber cost, out int count)
        {
            (cost, count) = (LargeNumber.Zero, 0);
            var level = SoulLevel(ladder, line, id);
            return level < ladder.Cap(upgradeStatus)
                && ladder.Price(line, id, level, upgradeStatus, share, upgradeCount, out cost, out count) == ResultCode.Success
                && count >= 1 && cost <= budget;
        }

        /// <summary>A battle may allow fewer levels of enhancement than were bought.</summary>
        public void Check(UpgradeStatus upgradeStatus)
        {
            var cap = SoulEnhanceCap(upgradeStatus);
            foreach (var row in M.Data.WeaponList)
            {
                var levels = GetSoulEnhanceData(row.Id);
                _soulEnhances[row.Id] = levels with
                {
                    DmgBonusLevel = Math.Min(levels.DmgBonusLevel, cap), EnhanceCostDownLevel = Math.Min(levels.EnhanceCostDownLevel, cap),
                };
            }
        }
    }
}
