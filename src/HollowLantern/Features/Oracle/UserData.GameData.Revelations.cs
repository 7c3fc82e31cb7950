namespace HollowLantern;

public partial class UserData
{
    public partial class GameData
    {
        private static readonly LevelList
            CrystalRevelations = new(
                Purse.MiracleCrystal, static () => M.Data.RevelationList.Count, static index => M.Data.RevelationList[index].Id,
                RevelationCost, static game => game._revelationUpgrades, static data => data.OnRevelationUpgradeChanged)
            {
                Element = MasterElementType.OracleRevelation, Mission = MasterMissionType.OracleRevelationUpgrade,
                Refresh = static game => game.RefreshRevelationUpgrades(),
            },
            LightRevelations = CrystalRevelations with { Purse = Purse.RevelationLight };

        private static ResultCode RevelationCost(
            int id, int level, UpgradeStatus? upgradeStatus, LargeNumber resource, int upgradeCount, out LargeNumber result, out int resultCount)
        {
            (result, resultCount) = (M.Data.GetRevelation(id).GetCost(level), 1);
            return ResultCode.Success;
        }

        /// <summary>Every tenth rank of destiny lets each revelation grow by a level more.</summary>
        public ResultCode RevelationUpgrade(int id, Action<ResultCode>? onResult = null)
        {
            if (!M.Data.TryGetRevelation(id, out var row)) return Answer(ResultCode.NotFoundRevelationUpgrade, onResult);
            var level = GetRevelationUpgradeData(id).Level;
            if (row.Level < 0 && level >= 1) return Answer(ResultCode.AlreadyHaveOrSet, onResult);
            if (level >= Math.Max(row.Level + _destinyRank / 10, 1)) return Answer(ResultCode.ReachedLimitation, onResult);
            return BuyLevels(row.IsMiracleCrystalCost ? CrystalRevelations : LightRevelations, id, null, 1, onResult);
        }

        /// <summary>For development.</summary>
        public ResultCode LevelUpAllRevelationUpgrades()
        {
            var count = 0;
            foreach (var row in M.Data.RevelationList)
            {
                if (row.Id == M.RevelationCenterId) continue;
                CrystalRevelations.Raise(this, row.Id, 1);
                count++;
            }
            return TellLevels(CrystalRevelations, -1, count, null);
        }

        /// <summary>Adds as much to a destiny as its rank is worth now. It may be bought again and again.</summary>
        public ResultCode DestinyUpgrade(UserData? userData, int id, Action<ResultCode>? onResult = null)
        {
            if (userData is null) return Answer(ResultCode.InstanceError, onResult);
            if (!M.Data.TryGetDestiny(id, out var row)) return Answer(ResultCode.NotFoundDestinyUpgrade, onResult);
            var payment = userData.ModifyBlessing(-row.Cost);
            if (payment != ResultCode.Success) return Answer(payment, onResult);
            Expression.DestinyIntensity(_destinyRank, out var intensity);
            _destinyUpgrades[id] = _destinyUpgrades.GetValueOrDefault(id) + row.GetValue(intensity);
            Answer(ResultCode.Success, onResult);
            Data?.OnDestinyUpgradeChanged.SafeInvoke(this, id);
            RaiseValueChanged(MasterElementType.OracleDestiny, id);
            Progress(MasterMissionType.OracleDestinyUpgrade, 1);
            return ResultCode.Success;
        }
    }
}
