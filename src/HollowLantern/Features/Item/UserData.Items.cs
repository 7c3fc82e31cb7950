/*
 * Keeps the player's items and carries out their use. Stock lies in _items by id and grade, while
 * effects that run for a time lie in _activeItems by item id alone. UseItem checks the item first,
 * then either pays its rewards or adds to its running time, and takes one from stock last, through
 * ModifyItem. GetItemRewardPreview goes through the same GetItemRewards without paying, so both
 * give the same amounts for the same state. Running effects only end when RefreshItems is told how
 * many seconds have passed.
 */
using static HollowLantern.ResultCode;
using static MasterData.MasterUpgradeType;

namespace HollowLantern;

/// <summary>Items pay out at once, or help for a while. Of each only one grade is at work at a time.</summary>
public partial class UserData
{
    /// <summary>Lets an item for science give quantum points.</summary>
    private const int QuantumPointMode = 2;

    /// <summary>
    /// An item that was never held comes back as a new record that isn't stored, so asking adds
    /// nothing to _items.
    /// </summary>
    public ItemData GetItemData(StandardGradeItemId id) => _items.TryGetValue(id, out var data) ? data : new() { Id = id.ItemId, Grade = id.Grade };

    public ResultCode ModifyItem(StandardGradeItemId id, int amount)
    {
        // The sum is made in long, so that adding to a nearly full stock can't wrap below zero and
        // pass for a shortage. Holding 2147483647 and adding 1 leaves 2147483647.
        var count = (long)GetItemData(id).Count + amount;
        // Holding 2 and taking 3 gives -1: nothing is written and no listener is called. Exactly
        // zero is allowed and stays as an entry.
        if (count < 0) return NotEnoughItem;
        _items[id] = new() { Id = id.ItemId, Grade = id.Grade, Count = (int)Math.Min(count, int.MaxValue) };
        OnItemChanged.SafeInvoke(id.ItemId, id.Grade);
        RaiseValueChanged(MasterElementType.ConsumableItem, id.ItemId, grade: id.Grade.ToExtended());
        return Success;
    }

    /// <summary>
    /// The grade plays no part here: one grade at work also counts for the others of the same item.
    /// </summary>
    public bool IsSameItemActivated(StandardGradeItemId id) => _activeItems.ContainsKey(id.ItemId);

    /// <summary>
    /// Looks only at the item's row and, for science points, at the unlocked contents. Stock,
    /// running effects and the state of the game are left to UseItem, which can still refuse after
    /// a Success here.
    /// </summary>
    public ResultCode CanUseItem(StandardGradeItemId id)
    {
        if (!TryGetItemStat(id, out var row)) return NotFoundItem;
        return row.Type == FastSciencePoint && !IsUnlockedContents(ContentsType.Science) ? NotUnlocked : Success;
    }

    /// <summary>Appends what the item would pay out now; what helps for a while pays nothing.</summary>
    public List<ElementInfo> GetItemRewardPreview(StandardGradeItemId id, int subMode, List<ElementInfo>? list = null)
    {
        list ??= [];
        // A refusal adds nothing, so the caller can't tell it from an item that helps for a while.
        if (TryGetItemStat(id, out var row) && IsInstant(row) && GetItemRewards(row, subMode, out var rewards) == Success) list.AddRange(rewards);
        return list;
    }

    /// <param name="subMode">2 for quantum points in place of science points.</param>
    /// <param name="addTime">What is at work already is prolonged; else it is in the way.</param>
    public ResultCode UseItem(StandardGradeItemId id, int subMode, bool addTime, out RewardResultInfo? rewardResultInfo)
    {
        rewardResultInfo = null;
        if (!TryGetItemStat(id, out var row)) return NotFoundItem;
        if (!addTime && IsSameItemActivated(id)) return ActivatedItemType;
        // Buffs of events come with their use and are never held.
        var isHeld = C.GetDataIdType(id.ItemId) == DataIdType.ConsumableItem;
        // Held or not, an item must pass this point before anything changes; event buffs skip the
        // count.
        if (isHeld && GetItemData(id).Count < 1) return NotEnoughItem;

        if (IsInstant(row))
        {
            // Rewards are worked out before anything is paid or taken, so a refusal here costs no
            // item.
            var result = GetItemRewards(row, subMode, out var rewards);
            if (result != Success) return result;
            ReportItemRewards(row, rewards);
            AddRewards(rewards, out rewardResultInfo);
        }
        else
        {
            // An entry that is already running keeps its grade and gains the Duration of the row
            // being used.
            var active = _activeItems.TryGetValue(id.ItemId, out var data) ? data : new() { Id = id.ItemId, Grade = id.Grade };
            // With 600 seconds left and a Duration of 1800 it runs for 2400. The long sum is
            // capped, not wrapped.
            _activeItems[id.ItemId] = active with { RemainTimeSeconds = (int)Math.Min((long)active.RemainTimeSeconds + row.Duration, int.MaxValue) };
        }
        OnItemStateChanged.SafeInvoke(id.ItemId, id.Grade);
        if (!isHeld) return Success;
        _mission.Progress(MasterMissionType.UseItem, 1);
        return ModifyItem(id, -1);
    }

    /// <summary>Lets time pass for what is at work.</summary>
    public void RefreshItems(int seconds)
    {
        if (_activeItems.Count == 0) return;
        // Goes over a copy, because entries are replaced and removed on the way and listeners may
        // start others.
        foreach (var item in _activeItems.Values.ToArray())
        {
            // At least one whole second must be left: of 10 seconds, 9 passed leave 1, and 10
            // passed end it.
            if (item.RemainTimeSeconds - seconds >= 1)
            {
                _activeItems[item.Id] = item with { RemainTimeSeconds = item.RemainTimeSeconds - seconds };
                continue;
            }
            // Taken out before the event, so a listener that asks IsSameItemActivated already gets
            // false.
            _activeItems.Remove(item.Id);
            OnItemStateChanged.SafeInvoke(item.Id, item.Grade);
        }
    }

    private static bool TryGetItemStat(StandardGradeItemId id, out MasterItemStat row) =>
        M.Data.TryGetItemStat(row => row.Id == id.ItemId && row.Grade == id.Grade, out row);

    /// <summary>
    /// A type added here needs its own cases in CanSpend and GetItemRewards too, as both treat what
    /// they don't name as mining.
    /// </summary>
    private static bool IsInstant(MasterItemStat row) => row.Type is FastEther or FastSciencePoint or FastMining;

    /// <summary>
    /// Needs a running game. Whenever the result isn't Success the list is empty.
    /// </summary>
    private ResultCode GetItemRewards(MasterItemStat row, int subMode, out List<ElementInfo> rewards)
    {
        rewards = [];
        if (GameManager.Instance.Game is not { } game) return InstanceError;
        if (!CanSpend(game, row.Type, subMode)) return InvalidGameModeType;
        switch (row.Type)
        {
            case FastEther:
                if (!IsUnlockedContents(ContentsType.ArtSociety)) return NotUnlocked;
                // EtherRate covers twelve hours, so it is divided down to one hour and multiplied
                // by the hours of Duration. A rate of 250 over 1800 seconds gives 10.4, paid as
                // 11.
                rewards.Add(new() { GameMode = game.GameMode, Type = MasterElementType.Ether, FreeCount = Math.Ceiling(EtherRate(game) / 12.0 * row.Duration / 3600) });
                return Success;
            case FastSciencePoint:
                if (!IsUnlockedContents(ContentsType.Science)) return NotUnlocked;
                return GetPoints(game, row.Duration, subMode == QuantumPointMode, rewards);
            default:
                rewards = game.GameData.GetMiningRewards(row.Duration, game.UpgradeStatusWithoutTemporaryTypes);
                return rewards.Count > 0 ? Success : NoMiningPower;
        }
    }

    /// <summary>What a run has no use for would be thrown away with it.</summary>
    private static bool CanSpend(Game game, MasterUpgradeType type, int subMode) => type switch
    {
        FastEther => game.IsArtSocietyMenuEnabled,
        FastSciencePoint => game.IsScienceMenuEnabled || (game.IsModeContentEnabled && subMode != QuantumPointMode),
        _ => game.IsGoldDrop,
    };

    /// <summary>What the truth tree makes in half a day.</summary>
    private static long EtherRate(Game game) => Expression.EtherCreationAmount(game.GameData.TruthTreeUpgrades.Count + 1, game.UpgradeStatus);

    /// <summary>The points of all periods that begin within the duration.</summary>
    private static ResultCode GetPoints(Game game, int duration, bool isQuantum, List<ElementInfo> rewards)
    {
        var (data, status) = (game.GameData, game.UpgradeStatus);
        double period;
        if (isQuantum) Expression.QuantumPointProductionDuration(data.QuantumRank, status, out period);
        else Expression.SciencePointProductionDuration(data.GetScienceRank(status), out period);
        // A period that has only begun counts in full: 100 seconds with periods of 30 make 4.
        var count = Math.Ceiling(duration / period);
        // Written as a negation so that a period that is not a number fails as well. A zero period
        // or a zero duration also ends here, before a reward is added.
        if (!(period > 0) || !double.IsFinite(count) || count < 1) return DataError;

        rewards.Add(new()
        {
            GameMode = game.GameMode,
            Type = isQuantum ? MasterElementType.QuantumPoint : MasterElementType.SciencePoint,
            FreeCount = status.Get(isQuantum ? MasterUpgradeType.QuantumPoint : MasterUpgradeType.SciencePoint) * count,
        });
        return Success;
    }

    private void ReportItemRewards(MasterItemStat row, List<ElementInfo> rewards)
    {
        // Missions move only in the main mode; in other modes the rewards are still paid.
        if (_gameMode != MasterGameModeType.Main || GameManager.Instance.Game is not { } game) return;
        if (row.Type == FastEther) _mission.Progress(MasterMissionType.GetEther, EtherRate(game));
        if (row.Type != FastSciencePoint) return;
        // The entry exists because UseItem reports only after Success, for which GetPoints adds
        // exactly one. Its type tells which kind was paid.
        var points = rewards[0];
        _mission.Progress(points.Type == MasterElementType.QuantumPoint ? MasterMissionType.GetQuantumPoint : MasterMissionType.GetSciencePoint, points.FreeCount);
    }
}
