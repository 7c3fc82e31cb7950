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

    /// <summary>
    /// When the clock was set, and all times with it: what was bought in the present day, week or month still was. Else it could be had again.
    /// </summary>
    /// <param name="before">The purchase, by the clock that showed <paramref name="latest"/>.</param>
    internal void KeepInPeriod(ProductStateData before, Timestamp latest, Timestamp now)
    {
        if (!before.LastPurchasedTimestamp.IsValid || before.LastPurchasedTimestamp > latest) return;
        var (bought, then, today) = (Day(before.LastPurchasedTimestamp), Day(latest), Day(now));
        var first = bought == then ? today : default;
        if (Monday(bought) == Monday(then) && Monday(today) > first) first = Monday(today);
        if (FirstOfMonth(bought) == FirstOfMonth(then) && FirstOfMonth(today) > first) first = FirstOfMonth(today);
        var state = GetProductState(before.ProductId ?? "");
        if (first != default && state.LastPurchasedTimestamp < first) SetProductState(state with { LastPurchasedTimestamp = first });

        static DateTime Day(Timestamp time) => ((DateTime)time).ToLocal().Date;
        static DateTime Monday(DateTime day) => day.AddDays(-((int)day.DayOfWeek + 6) % 7);
        static DateTime FirstOfMonth(DateTime day) => day.AddDays(1 - day.Day);
    }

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
