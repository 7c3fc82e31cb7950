/*
 * Grants rewards of every kind and collects for the caller what was received. Each ElementInfo is
 * sent by its type either to a method of its own or to Receive, which changes a balance, the shop,
 * an item or a mode's state. Boxes call AddRewards again for their contents, so rewards can nest,
 * and _openBoxes stops a box from opening inside itself. Failures travel up as result codes
 * through Note, without stopping the rewards that follow.
 */
using static HollowLantern.ResultCode;
using Element = MasterData.MasterElementType;

namespace HollowLantern;

/// <summary>
/// The one way in which the player receives anything. What fails is left out of the result, and the others are granted all
/// the same; the answer is then the last failure. Who grants also saves.
/// </summary>
public partial class UserData
{
    /// <summary>
    /// The new result is assigned while the arguments are evaluated, so the caller holds the same
    /// object that gets filled.
    /// </summary>
    public ResultCode AddRewards(IEnumerable<ElementInfo>? infos, out RewardResultInfo rewardResultInfo) => AddRewards(infos, rewardResultInfo = new());

    public ResultCode AddRewards(IEnumerable<ElementInfo>? infos, RewardResultInfo? rewardResultInfo)
    {
        rewardResultInfo ??= new();
        var result = Success;
        // No list at all counts as an empty one: nothing is granted and the answer is Success.
        foreach (var info in infos ?? []) Note(AddRewards(info, rewardResultInfo), ref result);
        return result;
    }

    /// <summary>
    /// Weapons and characters answer Success without being granted or listed, and so does a shop
    /// refresh with a tag other than the mileage shop's. A refresh and wheel time are carried out
    /// but not listed.
    /// </summary>
    public ResultCode AddRewards(ElementInfo info, RewardResultInfo? rewardResultInfo)
    {
        rewardResultInfo ??= new();
        var element = info.ToElementId();
        // Read before and after granting, only to log the change.
        TryGetValue(out var before, out var beforeLargeNumber, element);
        var result = info.Type switch
        {
            Element.RewardBox => OpenBoxes(info, rewardResultInfo),
            Element.Gacha => DrawGachas(info, rewardResultInfo),
            Element.MissionPoint => AddMissionPoints(info, rewardResultInfo),
            Element.Membership => AddMembership(info, rewardResultInfo),
            Element.EventBuff => UseEventBuffs(info, rewardResultInfo),
            Element.ShopRefresh => info.Tag == MileageShopId ? RefreshMileageShop() : Success,
            Element.WheelOfLifeAccel => InGame(info, static (game, info) => game.AddWheelOfLifeAccelTime(info.TotalCount.ToInt())),
            Element.Weapon or Element.Character => Success,
            _ => Listed(info, Receive(info), rewardResultInfo),
        };
        TryGetValue(out var after, out var afterLargeNumber, element);
        // Logged whatever the result. The contents of a box are logged before the box itself,
        // since they are granted within the switch.
        L.Write_Reward(info, before, beforeLargeNumber, after, afterLargeNumber);
        return result;
    }

    /// <summary>The offers that mileage pays for.</summary>
    private const string MileageShopId = "mile";
    private const int MileageOfferCount = 6;

    private ResultCode Receive(ElementInfo info)
    {
        // Gems and prism keys keep paid and free amounts apart; the other types take the total. A
        // type without a case of its own is booked as a balance under its element id.
        var count = info.TotalCount;
        return info.Type switch
        {
            Element.Gem => AddGem(info.PaidCount.ToLong(), info.FreeCount.ToLong()),
            Element.PrismKey => AddPrismKey(info.PaidCount.ToLong(), info.FreeCount.ToLong()),
            Element.Mileage => _shop.ModifyMileage(count.ToInt()),
            Element.MileageExp => _shop.ModifyMileageExp(count.ToInt()),
            Element.PrismPass => AddPrismPass(count.ToInt()),
            Element.TracePiece => ModifyDivineBeastTracePiece(info.Id, count.ToLong()),
            Element.ProfileFrame or Element.ProfileIcon or Element.ProfileBanner => UnlockProfileImage(info.Id),
            Element.Booster => ModifyBooster((MasterBoosterType)info.Id, count.ToInt()),
            Element.ConsumableItem => ModifyItem(new(info.Id, info.Grade.ToStandard()), count.ToInt()),
            Element.Card or Element.CardMold => InGame(info, static (game, info) => game.AddCard(info.Id, info.TotalCount.ToInt())),
            Element.Artifact => InGame(info, static (game, info) => game.AddArtifact(new(info.Id, info.Grade), info.TotalCount.ToInt())),
            Element.DimensionalGear => InGame(info, static (game, info) => game.AddDimensionalGear(new(info.Id, info.Grade), info.TotalCount.ToInt())),
            _ => ModifyBalance(info.ToElementId(), count),
        };
    }

    /// <summary>
    /// A mode that keeps no state gives InvalidGameModeType, and the reward isn't listed.
    /// </summary>
    private ResultCode InGame(ElementInfo info, Func<GameData, ElementInfo, ResultCode> receive) =>
        GetGameDataInternal(info.GameMode) is { } game ? receive(game, info) : InvalidGameModeType;

    private static ResultCode Listed(ElementInfo info, ResultCode result, RewardResultInfo rewardResultInfo)
    {
        // The list is made with the first success, so it may still be null when nothing was
        // listed.
        if (result == Success) (rewardResultInfo.Rewards ??= []).Add(info);
        return result;
    }

    private static void Note(ResultCode code, ref ResultCode lastFailure)
    {
        // A success never wipes out an earlier failure: InvalidOperation followed by Success stays
        // InvalidOperation.
        if (code != Success) lastFailure = code;
    }

    private ResultCode AddMissionPoints(ElementInfo info, RewardResultInfo rewardResultInfo)
    {
        var count = info.TotalCount.ToLong();
        // The tag tells the mission system whose points these are, and the same count also goes
        // into the piggy bank.
        _mission.Progress(MasterMissionType.GetMissionPoint, info.Tag ?? "", count);
        _shop.AddPiggyBankSaving(count);
        return Listed(info, Success, rewardResultInfo);
    }

    private ResultCode AddMembership(ElementInfo info, RewardResultInfo rewardResultInfo)
    {
        // The tag is the name of the state that is set to 1. Listeners are told last, when the
        // state and the result are both in place.
        SetState(info.Tag ?? "", 1);
        Listed(info, Success, rewardResultInfo);
        OnMembershipStateChanged.SafeInvoke();
        return Success;
    }

    private ResultCode UseEventBuffs(ElementInfo info, RewardResultInfo rewardResultInfo)
    {
        var result = Success;
        // Used one at a time, so a use that fails doesn't keep the next from being tried. A count
        // of 0 or less uses none.
        for (var i = info.TotalCount.ToInt(); i > 0; i--) Note(UseItem(new(info.Id, info.Grade.ToStandard()), info.SubId, true, out _), ref result);
        Listed(info, Success, rewardResultInfo);
        return result;
    }

    private ResultCode RefreshMileageShop()
    {
        var result = _shop.RefreshMileageProducts(MileageShopId, MileageOfferCount, forced: true);
        // Only a refresh that worked counts for the mission.
        if (result == Success) _mission.Progress(MasterMissionType.RefreshMileageShop, 1);
        return result;
    }

    /// <summary>The bundles that are being opened: one of them inside itself would never end.</summary>
    private readonly HashSet<string> _openBoxes = [];

    private ResultCode OpenBoxes(ElementInfo info, RewardResultInfo rewardResultInfo)
    {
        var (id, result) = (info.Tag ?? "", Success);
        // If box A holds B and B holds A, the inner A is refused here, and the failure goes up
        // through B to the outer A. This has to stand before the try, or the finally would remove
        // the id while the outer box is still open.
        if (!_openBoxes.Add(id)) return InvalidOperation;
        try
        {
            for (var i = info.TotalCount.ToInt(); i > 0; i--)
            {
                // Each box gets a result of its own, so three boxes opened without failure give
                // three entries under the same id.
                var opened = new RewardResultInfo();
                var box = MonetizationManager.TryGetRewardData(id, out var reward) ? AddRewards(reward.Elements, opened) : NotFoundReward;
                Note(box, ref result);
                if (box == Success) AddTo(rewardResultInfo.BoxRewards ??= [], id, opened);
            }
        }
        finally
        {
            // Runs after an exception too; otherwise this box would be refused from then on.
            _openBoxes.Remove(id);
        }
        return result;
    }

    /// <summary>Draws, or notes choices that the player has yet to make.</summary>
    private ResultCode DrawGachas(ElementInfo info, RewardResultInfo rewardResultInfo)
    {
        var (id, result) = (info.Tag ?? "", Success);
        // A gacha that isn't found counts as no selection, so the answer comes from the draw
        // below.
        var isSelection = M.Data.TryGetGacha(row => row.Mode == info.GameMode && row.Id == id, out var gacha) && gacha.IsSelection;
        for (var i = info.TotalCount.ToInt(); i > 0; i--)
        {
            if (GetGameDataInternal(info.GameMode) is not { } game) result = DataError;
            else if (isSelection)
            {
                if (game.AddGachaSelection(id) == Success) (rewardResultInfo.GachaSelections ??= []).Add(gacha);
            }
            else
            {
                // What was drawn is used only after Success.
                var draw = game.Gacha(id, out var drawn);
                Note(draw, ref result);
                if (draw == Success) AddTo(rewardResultInfo.GachaRewards ??= [], info, drawn!);
            }
        }
        return result;
    }

    private static void AddTo<TKey, T>(Dictionary<TKey, List<T>> results, TKey key, T result) where TKey : notnull
    {
        // The first result for a key makes its list; later ones are added to it in order.
        if (!results.TryGetValue(key, out var list)) results[key] = list = [];
        list.Add(result);
    }
}
