using MasterData;
using QuenAsset;
using static MasterData.MasterElementType;

namespace Balance;

/// <summary>What an offer costs.</summary>
public readonly record struct Price(MasterCostType Type, long Amount = 0, string? Ad = null, MasterElementType Item = None, int ItemId = 0)
{
    public static readonly Price Free = default;

    /// <summary>A day of play brings one.</summary>
    public static Price Stamps(int stamps) => new(MasterCostType.Cash, stamps);

    public static Price Ads(string place) => new(MasterCostType.Ads, 1, Ad: place);

    public static Price Of(MasterElementType item, long amount, int id = 0) => new(MasterCostType.Item, amount, Item: item, ItemId: id);
}

/// <summary>
/// Fills one shop, which belongs to the main run unless it is asked for without a mode. Several offers of one place are
/// its stages, and each begins when the one before is bought out.
/// </summary>
public sealed class ShopWriter(MasterTables tables, string shop, MasterGameModeType mode = MasterGameModeType.Main)
{
    /// <summary>Offers a new product. It and its bundle are called "pr_" and "rw_pr_" with this name.</summary>
    public ShopRow Offer(int place, string name, Price price, params Gift[] gifts)
    {
        var isCash = price.Type == MasterCostType.Cash;
        // What lasts comes back after a lost save by a bundle of the product's own id.
        var lasting = isCash && _lastingShops.Contains(shop) ? Array.FindAll(gifts, gift => gift.Type == Membership) : [];
        if (lasting.Length > 0) tables.Bundle("pr_" + name, lasting);
        tables.Product.Add(new()
        {
            ProductId = "pr_" + name, Prefab = CardOf(gifts, isCash), CostType = price.Type, Price = price.Amount, CashPrice = isCash ? price.Amount : 0,
            StoreProductId = isCash ? "hollowlantern." + name : null, IsNonConsumableProduct = lasting.Length > 0, NameTextKey = isCash || gifts.Length != 1 ? null : NameOf(gifts[0]),
            TrackingCategory = shop, PlacementId = price.Ad,
            ItemType = price.Item, ItemId = price.ItemId, ItemGameMode = new Gift(price.Item, 0).Mode,
            RewardId = gifts.Length == 0 ? null : isCash ? tables.PaidBundle("rw_pr_" + name, gifts) : tables.Bundle("rw_pr_" + name, gifts),
        });
        var stage = tables.Shop.Count(row => row.ShopId == shop && row.PlacementId == place);
        var row = new ShopRow
        {
            StoreList = [10, 20], GameMode = mode, ShopId = shop, PlacementId = place, Stage = stage,
            StageType = MasterProductStageType.Purchase, Sort = place, ProductId = "pr_" + name,
        };
        tables.Shop.Add(row);
        return row;
    }

    private static readonly string[] _lastingShops = ["ms", "pass_rank", "pass_field"];

    /// <summary>The template of the card.</summary>
    private string CardOf(Gift[] gifts, bool isCash) => gifts switch
    {
        [{ Type: Membership }, ..] => shop == "ms" ? "Membership" : "Pass",
        [{ Type: PrismPass }, ..] => "Pass",
        [{ Type: Gacha }] => "Draw",
        [_, _, ..] when mode != MasterGameModeType.None => "Package",
        [{ Type: Gem }] when isCash => "Pack",
        _ => "Offer",
    };

    /// <summary>Goods are called what they are. What has no name of its own is named by the product.</summary>
    private static string? NameOf(Gift gift) => gift.Type switch
    {
        Gacha => $"name_gacha_{gift.Tag}",
        CardTicket => "card_ticket_" + ((MasterGachaTicketType)gift.Id).ToString().ToSnakeCase(),
        MagicClock when gift.Id == 1 => "magic_clock_gold",
        ConsumableItem => "boost_item",
        DShard => "d_shard",
        WheelOfLifeAccel or ShopRefresh => null,
        _ => gift.Type.ToString().ToSnakeCase(),
    };
}

public static class ShopRules
{
    /// <summary>Can be bought so often, in each period if there is one, and stays to be seen.</summary>
    public static ShopRow Limit(this ShopRow row, int count, MasterProductResetType period = MasterProductResetType.None)
    {
        (row.SaleMaxCount, row.DisplaySaleMaxCount, row.ResetType, row.ResetValue) = (count, true, period, period == MasterProductResetType.None ? 0 : 1);
        row.DisplayWhenSoldout = period != MasterProductResetType.None;
        return row;
    }
}
