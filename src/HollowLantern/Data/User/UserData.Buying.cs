using static HollowLantern.ResultCode;
using Element = MasterData.MasterElementType;

namespace HollowLantern;

/// <summary>Buys anything for anything. Price and goods are looked at first: a purchase that fails has changed nothing.</summary>
public partial class UserData
{
    public ResultCode Buy(ElementInfo price, ElementInfo goods, out RewardResultInfo rewardResultInfo) => Buy([price], [goods], out rewardResultInfo);

    /// <summary>Pays all of the price and grants all of the goods. Who buys also saves.</summary>
    public ResultCode Buy(IReadOnlyList<ElementInfo> price, IReadOnlyList<ElementInfo> goods, out RewardResultInfo rewardResultInfo)
    {
        rewardResultInfo = new();
        var result = goods.Count == 0 ? InvalidRewardType : Success;
        for (var i = 0; i < goods.Count && result == Success; i++) result = CheckGoods(goods[i]);
        if (result == Success) result = Pay(price);
        return result == Success ? AddRewards(goods, rewardResultInfo) : result;
    }

    /// <summary>Pays in any currency, or tells what is missing. For what is no element: pay after all other checks, then change it.</summary>
    public ResultCode Pay(ElementId currency, LargeNumber amount) => Pay([currency.ToElementInfo(LargeNumber.Zero, amount)]);

    public ResultCode Pay(IReadOnlyList<ElementInfo> price)
    {
        var lines = Sums(price);
        var result = Check(lines);
        if (result == Success)
            foreach (var (currency, amount) in lines) Spend(currency, amount);
        return result;
    }

    public ResultCode CanPay(ElementId currency, LargeNumber amount) => CanPay([currency.ToElementInfo(LargeNumber.Zero, amount)]);

    /// <summary>Whether the player has all of it at once; else the code of what is short.</summary>
    public ResultCode CanPay(IReadOnlyList<ElementInfo> price) => Check(Sums(price));

    /// <summary>A currency that stands in a price twice is needed twice.</summary>
    private static Dictionary<ElementId, LargeNumber> Sums(IReadOnlyList<ElementInfo> price)
    {
        var sums = new Dictionary<ElementId, LargeNumber>(price.Count);
        foreach (var line in price) sums[line.ToElementId()] = sums.GetValueOrDefault(line.ToElementId()) + line.TotalCount;
        return sums;
    }

    private ResultCode Check(Dictionary<ElementId, LargeNumber> price)
    {
        foreach (var (currency, amount) in price)
        {
            if (!(amount >= LargeNumber.Zero)) return InvalidArgument;
            if (!IsCurrency(currency.Type) || !TryGetValue(out var count, out var large, currency)) return InvalidCostType;
            // What refuses to be spent says so in its own code.
            if (large is null ? count < amount.ToLong() : large < amount) return Spend(currency, amount);
        }
        return Success;
    }

    /// <summary>The tree of truth takes its seeds by itself, and traces go with a catch.</summary>
    private static bool IsCurrency(Element type) => type is Element.Mileage or Element.NicknameTicket or Element.ConsumableItem
        || (IsBalance(type) && type != Element.TruthSeed);

    private ResultCode Spend(ElementId currency, LargeNumber amount) => currency.Type switch
    {
        Element.Mileage => _shop.ModifyMileage(-amount.ToInt()),
        Element.NicknameTicket => ModifyNicknameTicket(-amount.ToLong()),
        Element.ConsumableItem => ModifyItem(new(currency.Id, currency.Grade.ToStandard()), -amount.ToInt()),
        _ => ModifyBalance(currency, -amount),
    };

    /// <summary>Whether <see cref="AddRewards(ElementInfo, RewardResultInfo?)"/> would grant it.</summary>
    private ResultCode CheckGoods(ElementInfo info)
    {
        if (!(info.TotalCount > LargeNumber.Zero)) return InvalidArgument;
        var (id, game) = (info.Tag ?? "", GetGameDataInternal(info.GameMode));
        var isOfMode = info.Type is Element.Gacha or Element.Card or Element.CardMold or Element.Artifact or Element.DimensionalGear or Element.WheelOfLifeAccel
            || info.Type is >= Element.Gold and <= Element.Ash;
        if (isOfMode && game is null) return InvalidGameModeType;
        return info.Type switch
        {
            Element.RewardBox => MonetizationManager.TryGetRewardData(id, out _) ? Success : NotFoundReward,
            Element.Gacha => C.GetGachaElements(game, id) is { Count: > 0 } ? Success : NotFoundGacha,
            Element.Card or Element.CardMold => M.Data.TryGetCard(info.Id, out _) ? Success : NotFoundCard,
            Element.TracePiece => M.Data.TryGetDivineBeast(info.Id, out _) ? Success : NotFoundDivineBeast,
            Element.Booster => BoosterTypes.Contains((MasterBoosterType)info.Id) ? Success : NotFoundBooster,
            Element.ConsumableItem or Element.EventBuff => TryGetItemStat(new(info.Id, info.Grade.ToStandard()), out _) ? Success : NotFoundItem,
            Element.ShopRefresh => id == MileageShopId ? Success : NotFoundShop,
            Element.Artifact or Element.DimensionalGear or Element.WheelOfLifeAccel or Element.MissionPoint or Element.Membership or Element.Mileage or
                Element.MileageExp or Element.PrismPass or Element.ProfileFrame or Element.ProfileIcon or Element.ProfileBanner => Success,
            _ => IsBalance(info.Type) ? Success : InvalidElementType,
        };
    }
}
