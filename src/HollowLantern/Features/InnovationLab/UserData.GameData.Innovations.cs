/*
 * Defines the three kinds of innovation as LevelLists over one table, one purse and one store of
 * levels, and buys from them. InnovationsOf finds the list for a type; InnovationUpgrade checks
 * the row, its lock and its limit before BuyLevels does the purchase, while the assist methods
 * pass the list on with the share that may be spent.
 */
namespace HollowLantern;

public partial class UserData
{
    // Innovations are bought with science points: machines, and one for each brick and each weapon.
    public partial class GameData
    {
        /// <summary>
        /// The other two are copies made by "with": they keep the purse, table, price, levels,
        /// event and Element, and replace only what is named. Innovations must stay first, since
        /// static fields are initialised in the order written. The tables are read inside the
        /// functions, so they needn't be loaded yet at that time.
        /// </summary>
        private static readonly LevelList
            Innovations = new(
                Purse.SciencePoint, static () => M.Data.InnovationList.Count, static index => M.Data.InnovationList[index].Id,
                Expression.InnovationUpgradeCost, static game => game._innovationUpgrades, static data => data.OnInnovationUpgradeChanged)
            {
                Kind = DataIdType.Innovation, Element = MasterElementType.Innovation, Mission = MasterMissionType.InnovationUpgrade,
                IsReached = static (game, upgradeStatus, id) => game.GetScienceRank(upgradeStatus) >= M.Data.GetInnovation(id).Rank,
            },
            BrickInnovations = Innovations with
            {
                Kind = DataIdType.Block, Mission = MasterMissionType.InnovationBrickUpgrade, IsReached = IsBrickReached,
                Refresh = static game => game.RefreshTotalInnovationBrickUpgradeCount(),
            },
            WeaponInnovations = Innovations with
            {
                Kind = DataIdType.Weapon, Mission = MasterMissionType.InnovationWeaponUpgrade,
                IsReached = static (game, _, id) => M.Data.TryGetWeapon(id, out var row) ? game._achievedWeaponIndex >= row.UnlockIndex : null,
                Refresh = static game => game.RefreshTotalInnovationWeaponUpgradeCount(),
            };

        /// <summary>
        /// Has three answers: true or false for a known brick, and null for an id without a row.
        /// </summary>
        private static bool? IsBrickReached(GameData game, UpgradeStatus? _, int id) =>
            M.Data.TryGetBlock(id, out var row) ? game._achievedField >= row.Field : null;

        /// <summary>
        /// Null means that the type has no innovations. InnovationUpgrade answers that with
        /// DataError, the availability check with false.
        /// </summary>
        private static LevelList? InnovationsOf(DataIdType type) => type switch
        {
            DataIdType.Innovation => Innovations,
            DataIdType.Block => BrickInnovations,
            DataIdType.Weapon => WeaponInnovations,
            _ => null,
        };

        public ResultCode InnovationUpgrade(int id, UpgradeStatus? upgradeStatus, int upgradeCount, Action<ResultCode>? onResult = null)
        {
            if (!M.Data.TryGetInnovation(id, out var row)) return Answer(ResultCode.NotFoundInnovation, onResult);
            if (InnovationsOf(C.GetDataIdType(id)) is not { } list) return Answer(ResultCode.DataError, onResult);
            // Only a plain false stops here; a null, for an id without a brick or weapon row, goes
            // on to BuyLevels. Machines get an answer of their own, as they alone wait for the
            // science rank.
            if (list.IsReached(this, upgradeStatus, id) == false)
                return Answer(list == Innovations ? ResultCode.NotEnoughScienceRank : ResultCode.NotUnlocked, onResult);
            // With a limit of 100, level 99 passes and level 100 is refused.
            if (GetInnovationUpgradeData(id).Level >= row.MaxLevel) return Answer(ResultCode.ReachedLimitation, onResult);
            // The level is read again below, after the purchase, so the purchase that reaches the
            // needed level already unlocks the picture. Each later success asks for it again.
            var result = BuyLevels(list, id, upgradeStatus, upgradeCount, onResult);
            // Great machines are worth a picture.
            if (result == ResultCode.Success && list == Innovations && _gameMode == MasterGameModeType.Main
                && GetInnovationUpgradeData(id).Level >= M.ProfileIcon_Innovation_UnlockLevel) Data?.UnlockProfileImage(id);
            return result;
        }

        /// <summary>
        /// Comparing with true turns the null of an unknown type into false.
        /// </summary>
        public bool IsInnovationUpgradeAssistAvailable(DataIdType type, double ratio, UpgradeStatus? upgradeStatus) =>
            InnovationsOf(type)?.IsAssistAvailable(this, upgradeStatus, ratio) == true;

        /// <param name="ratio">The share of the science points that it may spend.</param>
        public ResultCode InnovationUpgradeAssist(DataIdType type, double ratio, UpgradeStatus? upgradeStatus, out int count, Action<ResultCode>? onResult = null) =>
            AssistLevels(InnovationsOf(type), ratio, upgradeStatus, out count, onResult);
    }
}
