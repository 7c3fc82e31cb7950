namespace HollowLantern;

// How many of it are left.
public sealed partial class ProductView
{
    private void CountProducts(PlacementData place, ProductData product)
    {
        var (purchased, limit) = place.CountSales(ProductState);
        SetProductCount(purchased, limit, product.PurchaseStep);
    }

    public void SetProductCount(int purchasedCount, int productCount, int purchaseBundle)
    {
        var isCounted = PlacementData is { DisplaySaleMaxCount: true } && productCount > 0;
        IsSoldOut = productCount > 0 && productCount < purchasedCount + purchaseBundle;
        if (!isCounted) E.SetText(_textProductCount, "");
        else if (productCount == 1 && purchasedCount < 1 && PlacementData is { ResetType: MasterProductResetType.None, DisplaySaleMaxCountAsNumber: false }) E.SetTextKey(_textProductCount, "limited_count");
        else E.SetText(_textProductCount, $"{Math.Max(productCount - purchasedCount, 0)}/{productCount}");
        E.SetToggle(_toggleProductCount, isCounted && (productCount == 1 || purchasedCount < productCount));
        E.SetToggle(_toggleSoldOut, IsSoldOut);
    }
}
