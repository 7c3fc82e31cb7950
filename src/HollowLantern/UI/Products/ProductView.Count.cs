namespace HollowLantern;

// How many of it are left.
public sealed partial class ProductView
{
    /// <summary>Stages with one count are added up, and those before the present one count as sold out.</summary>
    private void CountProducts(PlacementData place, ProductData product)
    {
        var holder = place.IsSaleCountShared && MonetizationManager.TryGetPlacement(place.GameMode, place.ShopId, place.SaleCountSharedPlacementId, place.SaleCountSharedStage, out var shared) ? shared : place;
        var bundle = product.IsPurchaseShared ? Math.Max(product.PurchaseSharedValue, 1) : 1;
        var purchased = product.IsPurchaseShared ? UserData.Data.Shop.GetProductState(product.PurchaseSharedProductId!).PurchasedCount : ProductState.PurchasedCount;
        var max = holder.SaleMaxCount;
        if (max > 0 && holder.MergeSaleCount)
        {
            for (var stage = 0; stage <= holder.StageMax; stage++)
            {
                if (!ShopData!.TryGetPlacement(_placementId, stage, out var other) || !other.MergeSaleCount) continue;
                if (other.Stage != holder.Stage) max += other.SaleMaxCount;
                if (stage < holder.Stage) purchased += other.SaleMaxCount;
            }
        }
        SetProductCount(purchased, max, bundle);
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
