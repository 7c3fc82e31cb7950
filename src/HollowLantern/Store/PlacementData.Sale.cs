namespace HollowLantern;

public sealed partial class PlacementData
{
    /// <summary>Whether shops show it now.</summary>
    public bool IsDisplayed()
    {
        if (PlatformManager.Instance.RemoteConfig.IsAllContentsUnlocked) return true;
        var mode = GameMode == MasterGameModeType.None ? MasterGameModeType.Main : GameMode;
        if (UserData.Data.GetGameData(mode) is not { } game) return false;
        if (DisplayByCondition != MasterProductDisplayType.None && !IsConditionMet(game)) return false;

        game.ShopData.TryGetPlacementState(ShopId, PlacementId, out var state);
        var isTime = DisplayByPeriod switch
        {
            MasterProductDisplayType.WithIn => IsInSale() && state.IsTimeValid,
            MasterProductDisplayType.AfterUnlocked => !state.IsLocked,
            MasterProductDisplayType.BeforeExpired => !state.IsExpired,
            _ => true,
        };
        return isTime && (DisplayWhenSoldOut || !IsSoldOut());
    }

    private bool IsConditionMet(UserData.IReadOnlyGameData game) => SaleCondition switch
    {
        MasterProductSaleType.PurchaseProduct => UserData.Data.Shop.GetProductState(SaleConditionValue.StringValue ?? "").IsBrought,
        MasterProductSaleType.AchievedRank => game.AchievedRank >= SaleConditionValue.IntValue,
        MasterProductSaleType.FirstPrestige => UserData.Data.GetStateValue(UserState.First_Prestige) != 0,
        MasterProductSaleType.FirstLegendCard => UserData.Data.GetStateValue(UserState.First_LegendCard) != 0,
        _ => true,
    };

    /// <summary>Whether one more purchase would pass the limit.</summary>
    internal bool IsSoldOut()
    {
        var (purchased, limit) = CountSales(UserData.Data.Shop.GetProductState(ProductId));
        return limit > 0 && purchased + (ProductData?.PurchaseStep ?? 1) > limit;
    }

    /// <summary>The place whose limit holds for this one.</summary>
    internal PlacementData LimitHolder =>
        IsSaleCountShared && MonetizationManager.TryGetPlacement(GameMode, ShopId, SaleCountSharedPlacementId, SaleCountSharedStage, out var shared) ? shared : this;

    /// <summary>How often it was bought, and how often it may be; 0 for no limit. Stages with one count are added up, and those before the present one count as sold out.</summary>
    /// <param name="state">What the save knows of its goods.</param>
    internal (int Purchased, int Limit) CountSales(UserShop.ProductStateData state)
    {
        var holder = LimitHolder;
        var (purchased, limit) = (ProductData?.CountPurchases(state) ?? state.PurchasedCount, holder.SaleMaxCount);
        if (limit <= 0 || !holder.MergeSaleCount || !MonetizationManager.TryGetPlacements(GameMode, ShopId, holder.PlacementId, out var stages)) return (purchased, limit);
        foreach (var place in stages)
        {
            if (!place.MergeSaleCount || place.Stage == holder.Stage) continue;
            limit += place.SaleMaxCount;
            if (place.Stage < holder.Stage) purchased += place.SaleMaxCount;
        }
        return (purchased, limit);
    }

    public bool IsInSale() => IsInSale(C.DateTimeNow);

    /// <summary>Whether it is on sale at a time of the player's own.</summary>
    public bool IsInSale(DateTime time)
    {
        var config = PlatformManager.Instance.RemoteConfig;
        if (config.IsAllContentsUnlocked) return true;
        if (ProductData?.CostType == MasterCostType.Cash && config.IsIAPDisabled) return false;
        return time >= SaleStart && time <= SaleEnd && SaleDays?.Contains(time.Day) != false && IsSaleDay(time.DayOfWeek);
    }

    /// <summary>When the present run of days on sale ends. Midnight of today when there is none.</summary>
    public DateTime GetContinuousLimitSaleTime()
    {
        var (today, limit) = (C.DateTimeNow.Date, SaleEnd);
        if (SaleDayOfWeeks != DayTypeFlag.All)
        {
            var days = 0;
            while (days < 7 && IsSaleDay(today.AddDays(days).DayOfWeek)) days++;
            if (today.AddDays(days) < limit) limit = today.AddDays(days);
        }
        if (SaleDays is { Count: > 0 })
        {
            var days = 0;
            while (SaleDays.Contains(today.Day + days)) days++;
            if (today.AddDays(days) < limit) limit = today.AddDays(days);
        }
        return limit;
    }

    private bool IsSaleDay(DayOfWeek day) => ((int)SaleDayOfWeeks & 1 << (int)day) != 0;
}
