/*
 * Sells levels of master data rows, either one id at a time or as an assist over a whole list. A
 * LevelList describes a list through delegates and fills in the steps that SoldLines needs for its
 * walk. BuyLevels asks for the price, pays and then raises the level; AssistLevels leaves those
 * steps to Assist. Both end in TellLevels, which refreshes the derived counts before anyone is
 * told.
 */
namespace HollowLantern;

public partial class UserData
{
    // What labs and modes sell: lists of the master data whose rows have one level each.
    public partial class GameData
    {
        private delegate ResultCode LevelPrice(
            int id, int level, UpgradeStatus? upgradeStatus, LargeNumber resource, int upgradeCount, out LargeNumber result, out int resultCount);

        /// <summary>
        /// Levels has to return the game's own dictionary, since Raise writes into it.
        /// </summary>
        private sealed record LevelList(
            Purse Purse, Func<int> Count, Func<int, int> IdAt, LevelPrice Price, Func<GameData, Dictionary<int, UpgradeData>> Levels,
            Func<UserData, Action<IReadOnlyGameData, int>?> Changed) : SoldLines(Purse)
        {
            /// <summary>The list may hold other kinds as well.</summary>
            public DataIdType? Kind { get; init; }

            /// <summary>Whether the player has come to what a row belongs to; null where that doesn't exist.</summary>
            public Func<GameData, UpgradeStatus?, int, bool?> IsReached { get; init; } = static (_, _, _) => true;

            public MasterElementType Element { get; init; }
            public MasterMissionType Mission { get; init; }

            /// <summary>What is counted from the levels.</summary>
            public Action<GameData>? Refresh { get; init; }

            protected override int LineCount => Count();

            /// <summary>
            /// Comparing with true keeps a row closed when IsReached gives null.
            /// </summary>
            protected override bool IsOpen(GameData game, UpgradeStatus? upgradeStatus, int line) =>
                (Kind is null || Kind == C.GetDataIdType(IdAt(line))) && IsReached(game, upgradeStatus, IdAt(line)) == true;

            /// <summary>
            /// A price that succeeds with no levels counts as none, so an assist never pays for
            /// nothing.
            /// </summary>
            protected override bool TryPrice(
                GameData game, UpgradeStatus? upgradeStatus, int line, LargeNumber resource, int upgradeCount, out LargeNumber cost, out int levels) =>
                Price(IdAt(line), LevelOf(game, IdAt(line)), upgradeStatus, resource, upgradeCount, out cost, out levels) == ResultCode.Success && levels >= 1;

            protected override void Add(GameData game, int line, int levels) => Raise(game, IdAt(line), levels);

            /// <summary>
            /// An id without a record is at level 0, so the first purchase creates its entry.
            /// </summary>
            public int LevelOf(GameData game, int id) => Levels(game).GetValueOrDefault(id).Level;
            public void Raise(GameData game, int id, int levels) => Levels(game)[id] = new() { Id = id, Level = LevelOf(game, id) + levels };
        }

        private ResultCode BuyLevels(LevelList list, int id, UpgradeStatus? upgradeStatus, int upgradeCount, Action<ResultCode>? onResult)
        {
            var result = list.Price(id, list.LevelOf(this, id), upgradeStatus, list.Purse.Held(this), upgradeCount, out var cost, out var levels);
            // Paying comes before raising, so a refused payment leaves the level as it was.
            if (result == ResultCode.Success) result = list.Purse.Modify(this, -cost);
            if (result != ResultCode.Success) return Answer(result, onResult);
            list.Raise(this, id, levels);
            return TellLevels(list, id, levels, onResult);
        }

        private ResultCode AssistLevels(LevelList? list, double ratio, UpgradeStatus? upgradeStatus, out int count, Action<ResultCode>? onResult)
        {
            count = list?.Assist(this, upgradeStatus, ratio) ?? 0;
            // A count above 0 can only come from a list, so it isn't null here.
            return count == 0 ? Answer(ResultCode.Success, onResult) : TellLevels(list!, -1, count, onResult);
        }

        /// <param name="id">-1 for many.</param>
        private ResultCode TellLevels(LevelList list, int id, int levels, Action<ResultCode>? onResult)
        {
            list.Refresh?.Invoke(this);
            Answer(ResultCode.Success, onResult);
            if (Data is { } data) list.Changed(data).SafeInvoke(this, id);
            // After an assist there is no single id, so the level is told as 0. A purchase of 2
            // levels from level 3 tells 5 here, and 2 to the mission.
            if (list.Element != MasterElementType.None) RaiseValueChanged(list.Element, id, level: id < 0 ? 0 : list.LevelOf(this, id));
            if (list.Mission != MasterMissionType.None && levels > 0) Progress(list.Mission, levels);
            return ResultCode.Success;
        }
    }
}
