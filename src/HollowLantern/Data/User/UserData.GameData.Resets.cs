using static MasterData.MasterUpgradeType;

namespace HollowLantern;

public partial class UserData
{
    public partial interface IReadOnlyGameData
    {
        /// <summary>Whether a prestige may come now, what soul it would pay, and how long the last one still holds it up.</summary>
        ResultCode IsPrestigeAvailable(out LargeNumber soul, out int remainSeconds, UpgradeStatus? upgradeStatus);
    }

    // A run starts over in three depths: a dimension warp does what a prestige does, and that does what a rank-up does.
    // What they don't name stays as it is. Once begun, none can fail.
    public partial class GameData
    {
        /// <summary>Begins a new run: gold, weapons, research and fields go, but for what bonuses keep.</summary>
        public void OnRankUp(UpgradeStatus? upgradeStatus)
        {
            SetGold(LargeNumber.Zero);
            SetGoldTotalRank(LargeNumber.Zero);
            var power = Kept(_power, SavePower, upgradeStatus);
            SetPower(power);
            SetPowerTotalRank(power);
            SetBullet(0);

            ForgetResearchAbove(Kept(KeepResearch, upgradeStatus));
            RefreshResearchState();
            SetTier(1);
            ClimbTiers();

            _weapons.Clear();
            _unlockedWeaponIndex = -1;
            Array.Clear(_weaponSlots);
            RefreshSpecial3WeaponCount();

            var field = Math.Max(Math.Min(Kept(KeepField, upgradeStatus), _unlockedField), 1);
            SetField(1);
            _unlockedField = field;
            _maxClearedField = Math.Min(_maxClearedField, field);
            _miningData = default;

            Data?.OnResearchChanged.SafeInvoke(this, -1);
            RaiseValueChanged(MasterElementType.Research, -1);
            Data?.OnWeaponChanged.SafeInvoke(this, -1);
            RaiseValueChanged(MasterElementType.Weapon);
            Data?.OnWeaponSlotChanged.SafeInvoke(this, -1);
        }

        private void ForgetResearchAbove(int keptTier)
        {
            if (keptTier < 1)
            {
                _tiers.Clear();
                _researches.Clear();
                return;
            }
            foreach (var row in M.Data.TierList)
            {
                if (row.Tier > keptTier) _tiers.Remove(row.Tier);
            }
            for (var tier = keptTier + 1; tier <= M.TierMax; tier++)
            {
                foreach (var row in M.TierResearches[tier]) _researches.Remove(row.Id);
            }
        }

        public ResultCode IsPrestigeAvailable(out LargeNumber soul, out int remainSeconds, UpgradeStatus? upgradeStatus)
        {
            Expression.PrestigeSoul(_power, upgradeStatus, out soul);
            var setting = M.Data.PrestigeSetting;
            remainSeconds = (_lastPrestigeTimestamp + TimeSpan.FromSeconds(setting.TimeLock)).RemainSecondsInt;
            if (_rank < setting.Rank) return ResultCode.NotEnoughRank;
            return remainSeconds >= 1 ? ResultCode.TimeRemained : ResultCode.Success;
        }

        /// <summary>Turns the power of the run into soul, and begins anew with a low rank.</summary>
        public ResultCode Prestige(ref LargeNumber soul, UpgradeStatus? upgradeStatus, Action<ResultCode>? onResult = null)
        {
            var result = IsPrestigeAvailable(out soul, out _, upgradeStatus);
            if (result == ResultCode.Success) result = ModifySoul(soul);
            if (result != ResultCode.Success) return Answer(result, onResult);
            if (_prestigeBonusPoint >= 1) _prestigeBonusPoint--;
            OnPrestige(upgradeStatus);

            Answer(ResultCode.Success, onResult);
            Data?.SetState(new() { Id = "first_prestige", Value = 1 });
            Data?.OnPrestige.SafeInvoke(this);
            Progress(MasterMissionType.Prestige, 1);
            return ResultCode.Success;
        }

        /// <summary>Begins a new run at the start of the rank's tier.</summary>
        public void OnPrestige(UpgradeStatus? upgradeStatus)
        {
            OnRankUp(upgradeStatus);
            var kept = Kept(KeepRank, upgradeStatus) + 1;
            var tierStart = M.Data.TryGetRank(_rank, out var row) ? _rank - row.TierRank : 0;
            SetRank(Math.Min(kept + tierStart, _rank));
            _lastPrestigeTimestamp = Timestamp.Now;
        }

        /// <summary>Begins a new run in another dimension, without what soul has bought.</summary>
        public void OnDimensionWarp(UpgradeStatus? upgradeStatus)
        {
            OnPrestige(upgradeStatus);
            SetGoldTotalDimension(_gold);
            SetPowerTotalDimension(_power);
            var soul = Kept(_soul, SaveSoul, upgradeStatus);
            SetSoul(soul);
            SetSoulTotalDimension(soul);

            _soulAltarLevel = 0;
            Data?.OnSoulAltarChanged.SafeInvoke(this);
            RaiseValueChanged(MasterElementType.SoulAltar, level: -1);
            _soulUpgrades.Clear();
            Data?.OnSoulUpgradeChanged.SafeInvoke(this, -1);
            RaiseValueChanged(MasterElementType.SoulUpgrade, -1);
            _soulEnhances.Clear();
            Data?.OnSoulEnhanceChanged.SafeInvoke(this, -1);
            RaiseValueChanged(MasterElementType.SoulEnhance, -1);
            _lastDimensionWarpTimestamp = Timestamp.Now;
        }

        private static int Kept(MasterUpgradeType keep, UpgradeStatus? upgradeStatus) => upgradeStatus?.Get(keep, 0) ?? 0;

        /// <summary>The part of a balance that a bonus saves, which is a percentage.</summary>
        private static LargeNumber Kept(LargeNumber amount, MasterUpgradeType save, UpgradeStatus? upgradeStatus)
        {
            var percent = upgradeStatus?.Get(save, 0.0) ?? 0.0;
            return percent > 0 ? amount * (percent * 0.01) : LargeNumber.Zero;
        }

        /// <summary>For development.</summary>
        public ResultCode ResetAllDimensionContentUnlockState()
        {
            (_isOracleActivated, _isNexusActivated, _isRagnarokActivated) = (false, false, false);
            return ResultCode.Success;
        }
    }
}
