namespace HollowLantern;

/// <summary>The account's shop: mileage, products put together for this player, and what was bought.</summary>
public partial class UserShop
{
    private UserData? _data;
    private UserDataEventInvoker? _event;

    public event Action? OnMileageChanged, OnMileageRankChanged, OnMileageExpChanged;

    public void Init(UserData data)
    {
        (_data, _event) = (data, data);
        _mileageRank = Math.Max(_mileageRank, 1);
    }

    public void Ready() { }

    public ProductStateData GetProductState(string productId)
    {
        TryGetProductState(productId, out var data);
        return data;
    }

    public bool TryGetProductState(string productId, out ProductStateData data)
    {
        if (_productStates.TryGetValue(productId, out data)) return true;
        data = new() { ProductId = productId };
        return false;
    }

    public ResultCode SetProductState(ProductStateData data)
    {
        if (string.IsNullOrWhiteSpace(data.ProductId)) return ResultCode.InvalidArgument;
        _productStates[data.ProductId] = data;
        return ResultCode.Success;
    }

    public void RemoveProductState(string productId) => _productStates.Remove(productId);
    public void ClearProductStates() => _productStates.Clear();

    public void SetTotalPurchasedCount(int value) => _totalPurchasedCount = value;
    public void SetTotalIAPCount(int value) => _totalIAPCount = value;
    public void SetTotalAdsCount(int value) => _totalAdsCount = value;
    public void SetTotalIAPRevenue(decimal value) => _totalIAPRevenue = value;
    public void SetTotalAdsRevenue(decimal value) => _totalAdsRevenue = value;

    public void ModifyTotalPurchasedCount(int amount) => _totalPurchasedCount += amount;
    public void ModifyTotalIAPCount(int amount) => _totalIAPCount += amount;
    public void ModifyTotalAdsCount(int amount) => _totalAdsCount += amount;
    public void ModifyTotalIAPRevenue(decimal amount) => _totalIAPRevenue += amount;
    public void ModifyTotalAdsRevenue(decimal amount) => _totalAdsRevenue += amount;

    public partial record struct ProductStateData
    {
        public readonly bool IsBrought => PurchasedCount > 0;
        public readonly bool IsLocked => LockedTimestamp is { IsValid: true, IsNotOver: true };
    }
}
