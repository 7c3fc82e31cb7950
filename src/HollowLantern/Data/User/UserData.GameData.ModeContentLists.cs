namespace HollowLantern;

public partial class UserData
{
    // Science and dimension of a mode are bought alike, each from its own list and with its own currency.
    public partial class GameData
    {
        private delegate ResultCode ModeContentPrice(
            int id, int level, UpgradeStatus? upgradeStatus, LargeNumber resource, int upgradeCount, out LargeNumber result, out int resultCount);

        private sealed record ModeContentList(
            ResultCode NotFound, Func<int> Count, Func<int, int> IdAt, Func<int, int?> MaxLevel, ModeContentPrice Price,
            Func<GameData, LargeNumber> Held, Func<GameData, LargeNumber, ResultCode> Modify);

        private static readonly ModeContentList ModeScience = new(
            ResultCode.NotFoundModeScience, static () => M.Data.ModeScienceList.Count, static index => M.Data.ModeScienceList[index].Id,
            static id => M.Data.TryGetModeScience(id, out var row) ? row.MaxLevel : null, Expression.ModeContentScienceUpgradeCost,
            static game => game._sciencePoint, static (game, amount) => game.ModifySciencePoint(amount));

        private static readonly ModeContentList ModeDimension = new(
            ResultCode.NotFoundModeDimension, static () => M.Data.ModeDimensionList.Count, static index => M.Data.ModeDimensionList[index].Id,
            static id => M.Data.TryGetModeDimension(id, out var row) ? row.MaxLevel : null, Expression.ModeContentDimensionUpgradeCost,
            static game => game._dStone, static (game, amount) => game.ModifyDStone(amount));

        private ResultCode BuyModeContent(ModeContentList list, int id, UpgradeStatus? upgradeStatus, int upgradeCount, Action<ResultCode>? onResult)
        {
            if (list.MaxLevel(id) is not { } maxLevel) return Answer(list.NotFound, onResult);
            var level = GetModeContentUpgradeData(id).Level;
            if (level >= maxLevel) return Answer(ResultCode.ReachedLimitation, onResult);
            var result = list.Price(id, level, upgradeStatus, list.Held(this), upgradeCount, out var cost, out var levels);
            if (result == ResultCode.Success) result = list.Modify(this, -cost);
            if (result != ResultCode.Success) return Answer(result, onResult);
            _modeContentUpgrades[id] = new() { Id = id, Level = level + levels };

            Answer(ResultCode.Success, onResult);
            Data?.OnModeContentUpgradeChanged.SafeInvoke(this, id);
            return ResultCode.Success;
        }

        private bool IsModeContentAssistAvailable(ModeContentList list, double ratio, UpgradeStatus? upgradeStatus)
        {
            var budget = list.Held(this) * ratio;
            for (var i = 0; i < list.Count(); i++)
            {
                var id = list.IdAt(i);
                var result = list.Price(id, GetModeContentUpgradeData(id).Level, upgradeStatus, budget, 1, out var cost, out var levels);
                if (result == ResultCode.Success && levels >= 1 && cost <= budget) return true;
            }
            return false;
        }

        /// <summary>Gives each an equal share. One whose next level is dearer gets it while the whole budget covers it and the currency lasts.</summary>
        private ResultCode AssistModeContent(ModeContentList list, double ratio, UpgradeStatus? upgradeStatus, out int count, Action<ResultCode>? onResult)
        {
            count = 0;
            var budget = list.Held(this) * ratio;
            for (var i = list.Count() - 1; i >= 0; i--)
            {
                var id = list.IdAt(i);
                var level = GetModeContentUpgradeData(id).Level;
                var result = list.Price(id, level, upgradeStatus, budget / list.Count(), 0, out var cost, out var levels);
                if (result != ResultCode.Success || levels < 1 || cost > budget || list.Modify(this, -cost) != ResultCode.Success) continue;
                _modeContentUpgrades[id] = new() { Id = id, Level = level + levels };
                count += levels;
            }

            Answer(ResultCode.Success, onResult);
            if (count > 0) Data?.OnModeContentUpgradeChanged.SafeInvoke(this, -1);
            return ResultCode.Success;
        }
    }
}
