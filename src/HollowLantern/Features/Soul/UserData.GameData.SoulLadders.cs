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
            Func<UserData, Action<IReadOnlyGameData, int>?> Changed) : SoldLines(Purse.Soul)
        {
            // From the last weapon to the first, and at each the damage before the price.
            protected override int LineCount => M.Data.WeaponList.Count * 2;
            private static int WeaponAt(int line) => M.Data.WeaponList[line / 2].Id;
            private static MasterSoulUpgradeType TypeAt(int line) => line % 2 == 1 ? MasterSoulUpgradeType.DmgBonus : MasterSoulUpgradeType.EnhanceCostDown;

            /// <summary>Assists leave weapons alone that were never reached.</summary>
            protected override bool IsOpen(GameData game, UpgradeStatus? upgradeStatus, int line) =>
                game._achievedWeaponIndex >= M.Data.WeaponList[line / 2].UnlockIndex;

            protected override bool TryPrice(
                GameData game, UpgradeStatus? upgradeStatus, int line, LargeNumber resource, int upgradeCount, out LargeNumber cost, out int levels)
            {
                (cost, levels) = (LargeNumber.Zero, 0);
                var level = LevelOf(game, TypeAt(line), WeaponAt(line));
                return level < Cap(upgradeStatus)
                    && Price(TypeAt(line), WeaponAt(line), level, upgradeStatus, resource, upgradeCount, out cost, out levels) == ResultCode.Success
                    && levels >= 1;
            }

            protected override void Add(GameData game, int line, int levels) => Add(game, TypeAt(line), WeaponAt(line), levels);

            public int LevelOf(GameData game, MasterSoulUpgradeType type, int id)
            {
                var data = Levels(game).GetValueOrDefault(id);
                return type == MasterSoulUpgradeType.DmgBonus ? data.DmgBonusLevel : data.EnhanceCostDownLevel;
            }

            public void Add(GameData game, MasterSoulUpgradeType type, int id, int levels)
            {
                var data = Levels(game).GetValueOrDefault(id) with { Id = id };
                if (type == MasterSoulUpgradeType.DmgBonus) data.DmgBonusLevel += levels;
                else data.EnhanceCostDownLevel += levels;
                Levels(game)[id] = data;
            }
        }

        private static readonly SoulLadder SoulUpgradeLadder = new(
            MasterElementType.SoulUpgrade, static game => game._soulUpgrades, static _ => M.Data.SoulMenuSetting.MaxLevel,
            Expression.SoulUpgradeCost, static data => data.OnSoulUpgradeChanged);

        private static readonly SoulLadder SoulEnhanceLadder = new(
            MasterElementType.SoulEnhance, static game => game._soulEnhances, SoulEnhanceCap, Expression.SoulEnhanceCost, static data => data.OnSoulEnhanceChanged);

        private static int SoulEnhanceCap(UpgradeStatus? upgradeStatus) =>
            upgradeStatus?.Get(MasterUpgradeType.SoulEnhanceMaxLevelUp, 1) ?? M.Data.SoulMenuSetting.MultiplierLevelMax;

        private ResultCode BuySoulLevels(
            SoulLadder ladder, MasterSoulUpgradeType type, int id, UpgradeStatus? upgradeStatus, int upgradeCount, Action<ResultCode>? onResult)
        {
            if (!M.Data.WeaponMap.ContainsKey(id)) return Answer(ResultCode.NotFoundWeapon, onResult);
            if (type is not (MasterSoulUpgradeType.DmgBonus or MasterSoulUpgradeType.EnhanceCostDown)) return Answer(ResultCode.InvalidArgument, onResult);
            var level = ladder.LevelOf(this, type, id);
            if (level >= ladder.Cap(upgradeStatus)) return Answer(ResultCode.ReachedLimitation, onResult);
            var result = ladder.Price(type, id, level, upgradeStatus, _soul, upgradeCount, out var cost, out var count);
            if (result == ResultCode.Success) result = count < 1 ? ResultCode.ReachedLimitation : ModifySoul(-cost);
            if (result != ResultCode.Success) return Answer(result, onResult);
            ladder.Add(this, type, id, count);
            return TellSoulLevels(ladder, id, (int)type, count, onResult);
        }

        private ResultCode AssistSoul(SoulLadder ladder, double ratio, UpgradeStatus? upgradeStatus, out int count, Action<ResultCode>? onResult)
        {
            count = ladder.Assist(this, upgradeStatus, ratio);
            return count == 0 ? Answer(ResultCode.Success, onResult) : TellSoulLevels(ladder, -1, 0, count, onResult);
        }

        /// <param name="id">-1 for many.</param>
        private ResultCode TellSoulLevels(SoulLadder ladder, int id, int type, int count, Action<ResultCode>? onResult)
        {
            Answer(ResultCode.Success, onResult);
            if (Data is { } data) ladder.Changed(data).SafeInvoke(this, id);
            RaiseValueChanged(ladder.Element, id, subId: type);
            Progress(MasterMissionType.SoulUpgradeAndEnhance, count);
            return ResultCode.Success;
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
