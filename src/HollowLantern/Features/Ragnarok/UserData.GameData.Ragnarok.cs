namespace HollowLantern;

public partial class UserData
{
    // A furnace burns runes to ash. All that it ever burned makes its rank.
    public partial class GameData
    {
        private static readonly LevelList AshLevels = new(
            Purse.Ash, static () => M.Data.AshUpgradeList.Count, static index => M.Data.AshUpgradeList[index].Id,
            Expression.AshUpgradeCost, static game => game._ashUpgrades, static data => data.OnAshUpgradeChanged)
        {
            Element = MasterElementType.AshUpgrade, Mission = MasterMissionType.AshUpgrade,
        };

        public ResultCode ActivateRagnarok() => Activate(ref _isRagnarokActivated);

        /// <summary>Loads the furnace. What no longer fits into it comes back.</summary>
        /// <param name="ratio">So many percent of all that it holds.</param>
        /// <param name="added">Also when the runes are missing.</param>
        public ResultCode AddRuneIncineration(UserData? userData, int ratio, UpgradeStatus? upgradeStatus, out long added, Action<ResultCode>? onResult = null)
        {
            added = 0;
            if (userData is null) return Answer(ResultCode.InstanceError, onResult);
            var capacity = (upgradeStatus?.Get(MasterUpgradeType.RuneIncinerationCapacity, LargeNumber.One) ?? LargeNumber.One).ToDouble();
            added = Math.Min((long)(capacity * ratio / 100.0), (long)capacity - _runeIncineration);
            var payment = userData.ModifyRune(-added);
            if (payment != ResultCode.Success) return Answer(payment, onResult);
            _runeIncineration += added;
            Answer(ResultCode.Success, onResult);
            Data?.OnRuneIncinerationAdded.SafeInvoke(this, added);
            if (added > 0) Progress(MasterMissionType.RuneIncineration, added);
            return ResultCode.Success;
        }

        public ResultCode AshUpgrade(int id, UpgradeStatus? upgradeStatus, int upgradeCount, Action<ResultCode>? onResult = null)
        {
            if (!M.Data.TryGetAshUpgrade(id, out var row)) return Answer(ResultCode.NotFoundAshUpgrade, onResult);
            if (GetAshUpgradeData(id).Level >= row.MaxLevel) return Answer(ResultCode.ReachedLimitation, onResult);
            return BuyLevels(AshLevels, id, upgradeStatus, upgradeCount, onResult);
        }

        /// <summary>Burns rune by rune. An empty furnace saves up no time.</summary>
        public ResultCode ProcessRagnarok(UpgradeStatus upgradeStatus, bool isExpansion)
        {
            var now = Timestamp.Now;
            if (!_runeIncinerationTimestamp.IsValid || _runeIncineration < 1) _runeIncinerationTimestamp = now;
            if (now <= _runeIncinerationTimestamp) return ResultCode.Success;
            var speed = upgradeStatus.Get(MasterUpgradeType.RuneIncinerationSpeed, 1.0);
            var burned = (long)Math.Min(Math.Floor((now - _runeIncinerationTimestamp).TotalSeconds * speed), _runeIncineration);
            if (burned <= 0) return ResultCode.Success;

            _runeIncinerationTimestamp += TimeSpan.FromSeconds(burned / speed);
            _runeIncineration -= burned;
            _totalIncineratedRune += burned;
            ModifyAsh(upgradeStatus.Get(MasterUpgradeType.Ash, LargeNumber.One) * burned * M.Data.RagnarokSetting.AshConversion);
            Data?.OnRuneIncinerated.SafeInvoke(this);

            var rank = _doomRank;
            for (; _doomRank < M.Data.RagnarokSetting.MaxDoomRank; _doomRank++)
            {
                Expression.DoomRankExp(_doomRank, out var target);
                if (_totalIncineratedRune < target) break;
            }
            if (_doomRank != rank) Data?.OnDoomRankChanged.SafeInvoke(this);
            return ResultCode.Success;
        }
    }
}
