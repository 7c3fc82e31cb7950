/*
 * Answers what the other systems ask about ranks, hub bonuses and ad rewards, and takes in extra
 * time for the wheel. The ranks come from a stored rank plus what the upgrade status adds, and
 * feed both the ad reward and the hub. A hub bonus is found in steps: the row of the id names what
 * it refers to, GetNetworkHubReferValue counts that, and the count multiplies the value of the row
 * at its current level.
 */
using static MasterData.MasterNetworkHubReferType;

namespace HollowLantern;

public partial class UserData
{
    public partial interface IReadOnlyGameData
    {
        /// <summary>With the ranks that bonuses add.</summary>
        int GetScienceRank(UpgradeStatus? upgradeStatus);

        /// <summary>With the ranks that bonuses add.</summary>
        int GetQuantumRank(UpgradeStatus? upgradeStatus);

        /// <summary>A count that the bonus of a hub upgrade grows with.</summary>
        int GetNetworkHubReferValue(MasterNetworkHubReferType referType, UpgradeStatus? upgradeStatus);

        /// <summary>
        /// For an unknown id the results are 0, None and zero, next to NotFoundNetworkHub.
        /// </summary>
        ResultCode GetNetworkHubBonus(int id, UpgradeStatus? upgradeStatus, out int referValue, out MasterUpgradeType upgradeType, out LargeNumber bonus);

        /// <summary>What an ad gives: whole periods of the production.</summary>
        LargeNumber GetAdsSciencePoint(UpgradeStatus upgradeStatus);

        /// <summary>What the mine brings in so many seconds.</summary>
        List<ElementInfo> GetMiningRewards(int seconds, UpgradeStatus? upgradeStatus);
    }

    // What rewards, prices and bonuses ask of the later systems.
    public partial class GameData
    {
        /// <summary>
        /// Without an upgrade status the stored rank stands alone.
        /// </summary>
        public int GetScienceRank(UpgradeStatus? upgradeStatus) => _scienceRank + (upgradeStatus?.Get(MasterUpgradeType.ScienceRank, 0) ?? 0);
        public int GetQuantumRank(UpgradeStatus? upgradeStatus) => _quantumRank + (upgradeStatus?.Get(MasterUpgradeType.QuantumRank, 0) ?? 0);

        public LargeNumber GetAdsSciencePoint(UpgradeStatus upgradeStatus)
        {
            Expression.SciencePointProductionDuration(GetScienceRank(upgradeStatus), out var period);
            // A started period counts as a whole one: a time of 100 with a period of 30 gives 4
            // times the production.
            return upgradeStatus.Get(MasterUpgradeType.SciencePoint) * Math.Ceiling(M.Data.ScienceSetting.AdsSciencePointTime / period);
        }

        public ResultCode AddWheelOfLifeAccelTime(int seconds, Action<ResultCode>? onResult = null)
        {
            _wheelOfLifeAccelTimeSeconds += seconds;
            Answer(ResultCode.Success, onResult);
            // Listeners get the seconds that were added, not the new sum, and hear of them after
            // the caller does.
            Data?.OnWheelOfLifeAccelTimeSecondsChanged.SafeInvoke(this, seconds);
            return ResultCode.Success;
        }

        /// <summary>
        /// The blessings are steps: at level 2, decade and century give 1 and millennium gives 0.
        /// The acceleration never falls below 1, so it can't wipe out a bonus, while a system that
        /// isn't activated gives 0 and does.
        /// </summary>
        public int GetNetworkHubReferValue(MasterNetworkHubReferType referType, UpgradeStatus? upgradeStatus) => referType switch
        {
            DecadeBlessing => BlessingTimeLevel >= 1 ? 1 : 0,
            CenturyBlessing => BlessingTimeLevel >= 2 ? 1 : 0,
            MillenniumBlessing => BlessingTimeLevel >= 3 ? 1 : 0,
            BlessingAccel => Math.Max(M.Data.OracleSetting.ClampedAccel(_blessingAccelLevel), 1),
            RelveationUpgrade => TotalLevel(_revelationUpgrades),
            MasterNetworkHubReferType.DestinyRank => _isOracleActivated && Data.IsUnlockedContents(ContentsType.OracleExpansion) ? _destinyRank : 0,
            MasterNetworkHubReferType.QuantumRank => _isNexusActivated ? GetQuantumRank(upgradeStatus) : 0,
            MasterNetworkHubReferType.QuantumUpgrade => TotalLevel(_quantumUpgrades),
            MasterNetworkHubReferType.NetworkHubUpgrade => TotalLevel(_networkHubUpgrades),
            MasterNetworkHubReferType.DoomRank => _isRagnarokActivated ? _doomRank : 0,
            MasterNetworkHubReferType.AshUpgrade => TotalLevel(_ashUpgrades),
            _ => 0,
        };

        public ResultCode GetNetworkHubBonus(
            int id, UpgradeStatus? upgradeStatus, out int referValue, out MasterUpgradeType upgradeType, out LargeNumber bonus)
        {
            (referValue, upgradeType, bonus) = (0, MasterUpgradeType.None, LargeNumber.Zero);
            if (!M.Data.TryGetNetworkHub(id, out var row)) return ResultCode.NotFoundNetworkHub;
            referValue = GetNetworkHubReferValue(row.ReferType, upgradeStatus);
            (upgradeType, bonus) = (row.Type, row.GetValue(GetNetworkHubUpgradeData(id).Level) * referValue);
            // A count of 0 is a success too, with a bonus of zero.
            return ResultCode.Success;
        }
    }
}
