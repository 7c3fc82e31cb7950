namespace HollowLantern;

/// <summary>Something that can be bought: its price, and what comes with it.</summary>
public sealed class ProductData(MasterProduct row, ProductStoreData storeData)
{
    public string ProductId { get; } = row.ProductId ?? "";
    public bool IsNonConsumable { get; } = row.IsNonConsumableProduct;

    /// <summary>The template of its card; the product's own id names it when blank.</summary>
    public string? TemplateName { get; } = row.Prefab;

    /// <summary>Its purchases count on another product, one or more for each.</summary>
    public bool IsPurchaseShared { get; } = !string.IsNullOrWhiteSpace(row.PurchaseSharedProductId);
    public string? PurchaseSharedProductId { get; } = row.PurchaseSharedProductId;
    public int PurchaseSharedValue { get; } = row.PurchaseSharedValue;

    /// <summary>How much one purchase adds to the count.</summary>
    internal int PurchaseStep => IsPurchaseShared ? Math.Max(PurchaseSharedValue, 1) : 1;

    /// <summary>How often it was bought, wherever that is counted.</summary>
    /// <param name="state">What the save knows of it alone.</param>
    internal int CountPurchases(UserShop.ProductStateData state) =>
        (IsPurchaseShared ? UserData.Data.Shop.GetProductState(PurchaseSharedProductId!) : state).PurchasedCount;

    public MasterCostType CostType { get; } = row.CostType;

    /// <summary>An amount of the cost's element, or how many ads.</summary>
    public long Price { get; } = row.Price;
    public decimal CashPrice { get; } = (decimal)row.CashPrice;
    public ElementId CostElementId { get; } = new() { GameMode = row.ItemGameMode, Type = row.ItemType, Id = row.ItemId, SubId = row.ItemSubId, Grade = row.ItemGrade };
    public string? AdsPlacementId { get; } = row.PlacementId;

    public string? RewardId { get; } = row.RewardId;
    public RewardData RewardData { get; } = MonetizationManager.TryGetRewardData(row.RewardId, out var reward) ? reward : new("");
    public ProductStoreData StoreData { get; } = storeData;

    /// <summary>Seconds until it can be bought again.</summary>
    public int Delay { get; } = row.Delay;

    public string? BonusTextKey { get; } = row.BonusTextKey;
    public string? BonusTextArgument { get; } = row.BonusTextArgument;
    public string? NameTextKey { get; } = row.NameTextKey;
    public string? DescTextKey { get; } = row.DescTextKey;
    public string? DescTextArgument { get; } = row.DescTextArgument;
}
