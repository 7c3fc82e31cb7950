/*
 * Sells one level of a skill for runes, with a RuneSkills record telling Learn which dictionary,
 * price, limit and event to use. Learn checks the limit, takes the runes from userData, stores the
 * new level and then reports.
 */
namespace HollowLantern;

public partial class UserData
{
    public partial class GameData
    {
        /// <summary>A list whose levels are bought one by one with runes. A bonus says how high they may go.</summary>
        private sealed record RuneSkills(
            MasterUpgradeType LevelMax, Func<int, int, int> Price, Func<GameData, Dictionary<int, UpgradeData>> Levels,
            Func<UserData, Action<IReadOnlyGameData, int>?> Changed, MasterElementType Element);

        private ResultCode Learn(RuneSkills skills, UserData userData, int id, UpgradeStatus? upgradeStatus, Action<ResultCode>? onResult)
        {
            var levels = skills.Levels(this);
            var level = levels.GetValueOrDefault(id).Level;
            // Without a status the limit is 1, so just the first level can be bought. An id with
            // no record counts as level 0.
            if (level >= (upgradeStatus?.Get(skills.LevelMax, 1) ?? 1)) return Answer(ResultCode.ReachedLimitation, onResult);
            var payment = userData.ModifyRune(-skills.Price(id, level));
            if (payment != ResultCode.Success) return Answer(payment, onResult);
            // Written after the payment, so a refusal leaves the level alone.
            levels[id] = new() { Id = id, Level = level + 1 };
            Answer(ResultCode.Success, onResult);
            if (Data is { } data) skills.Changed(data).SafeInvoke(this, id);
            RaiseValueChanged(skills.Element, id, level: level + 1);
            return ResultCode.Success;
        }
    }
}
