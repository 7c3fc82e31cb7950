namespace HollowLantern;

public enum StoreProductType
{
    Consumable = 0,
    NonConsumable = 1,
    Subscription = 2,
}

/// <summary>What the store knows of a product that is bought with money. All empty for others.</summary>
/// <param name="ProductId">Its id in the store.</param>
/// <param name="Currency">The ISO code.</param>
/// <param name="LocalizedPrice">As the store shows it.</param>
public readonly record struct ProductStoreData(
    bool IsAvailable, StoreProductType ProductType, string? ProductId, decimal Price, string? Currency, string? LocalizedPrice, bool IsOwned);
