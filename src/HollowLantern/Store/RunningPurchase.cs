using OnPurchasedCallback = System.Action<HollowLantern.ResultCode, string?, HollowLantern.RewardResultInfo?>;

namespace HollowLantern;

/// <summary>
/// One place of a shop that is being bought. What the save knows of it is read each time: while a scene plays or the store is
/// asked, a midnight may pass.
/// </summary>
internal sealed class RunningPurchase(PlacementData placement, UserShop.CustomProductData? custom, OnPurchasedCallback? onPurchased)
{
    private OnPurchasedCallback? _onPurchased = onPurchased;

    public PlacementData Placement => placement;
    public ProductData Product { get; } = placement.ProductData!;
    public UserShop.CustomProductData? Custom => custom;
    public bool IsAnswered { get; private set; }

    /// <summary>Shops without a mode count in the main game.</summary>
    public UserData.GameData? GameData =>
        UserData.Data.GetGameDataInternal(placement.GameMode == MasterGameModeType.None ? MasterGameModeType.Main : placement.GameMode);

    public UserShop.ProductStateData ProductState => UserData.Data.Shop.GetProductState(string.IsNullOrEmpty(custom?.StateId) ? placement.ProductId : custom.Value.StateId);
    public UserShop.ProductStateData SharedState => Product.IsPurchaseShared ? UserData.Data.Shop.GetProductState(Product.PurchaseSharedProductId!) : default;

    public UserData.PlacementStateData PlacementState
    {
        get
        {
            if (GameData?.ShopData is { } places && places.TryGetPlacementState(placement.ShopId, placement.PlacementId, out var state)) return state;
            return new() { GameMode = placement.GameMode, ShopId = placement.ShopId, PlacementId = placement.PlacementId };
        }
    }

    public int PurchasedCount => Product.CountPurchases(ProductState);

    /// <summary>0 for none.</summary>
    public int SaleLimit => placement.LimitHolder.SaleMaxCount;

    /// <summary>Tells who asked, once.</summary>
    public void Answer(ResultCode result, string? message, RewardResultInfo? rewards)
    {
        if (IsAnswered) return;
        IsAnswered = true;
        _onPurchased.SafeInvoke(result, message, rewards);
        _onPurchased = null;
    }
}
