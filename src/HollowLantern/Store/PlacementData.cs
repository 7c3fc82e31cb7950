namespace HollowLantern;

/// <summary>A place in a shop at one of its stages: what it sells, to whom and when.</summary>
public sealed partial class PlacementData
{
    public PlacementData(MasterShop row, int stageMax)
    {
        (GameMode, ShopId, PlacementId) = (row.GameMode, row.ShopId ?? "", row.PlacementId);
        (Stage, StageMax, StageType, Sort) = (row.Stage, stageMax, row.StageType, row.Sort);
        ProductId = row.ProductId ?? "";
        ProductData = MonetizationManager.TryGetProduct(ProductId, out var product) ? product : null;
        (SaleCondition, SaleConditionValue, DisplayByCondition) = (row.SaleCondition, new(row.SaleConditionValue), row.DisplayByCondition);
        SaleStart = C.TryParseDateTimeLocal(row.SaleStart, out var start) ? start : new(1970, 1, 1, 0, 0, 0, DateTimeKind.Local);
        SaleEnd = C.TryParseDateTimeLocal(row.SaleEnd, out var end) ? end : ((DateTime)Timestamp.Max).ToLocal();
        SaleDays = row.SaleDaysLength > 0 ? [.. row.ForEachSaleDays()] : null;
        foreach (var day in row.ForEachSaleDayOfWeeks()) SaleDayOfWeeks |= day.ToFlag();
        if (SaleDayOfWeeks == DayTypeFlag.None) SaleDayOfWeeks = DayTypeFlag.All;
        (SaleTimeLimit, DisplayByPeriod) = (row.SaleTimeLimit, row.DisplayByPeriod);
        (MergeSaleCount, SaleMaxCount, DisplaySaleMaxCount) = (row.MergeSaleCount, row.SaleMaxCount, row.DisplaySaleMaxCount);
        (ResetValue, ResetType) = (row.ResetValue, row.ResetType);
        (IsSaleCountShared, SaleCountSharedPlacementId, SaleCountSharedStage) = (row.SaleCountShared, row.SaleCountSharedPlacementId, row.SaleCountSharedStage);
        (DisplayWhenSoldOut, DisplaySaleMaxCountAsNumber) = (row.DisplayWhenSoldout, row.DisplaySaleMaxCountAsNumber);
    }

    public MasterGameModeType GameMode { get; }
    public string ShopId { get; }
    public int PlacementId { get; }
    public int Stage { get; }

    /// <summary>The highest stage of the place in this store.</summary>
    public int StageMax { get; }
    public MasterProductStageType StageType { get; }
    public int Sort { get; }
    public string ProductId { get; }
    public ProductData? ProductData { get; }

    /// <summary>What the player must have done; with a display rule the place is hidden until then.</summary>
    public MasterProductSaleType SaleCondition { get; }
    public GenericValue SaleConditionValue { get; }
    public MasterProductDisplayType DisplayByCondition { get; }

    // The player's own time.
    public DateTime SaleStart { get; }
    public DateTime SaleEnd { get; }

    /// <summary>Days of the month; none for all.</summary>
    public IReadOnlyList<int>? SaleDays { get; }
    public DayTypeFlag SaleDayOfWeeks { get; }

    /// <summary>Seconds from when it is first seen.</summary>
    public int SaleTimeLimit { get; }
    public MasterProductDisplayType DisplayByPeriod { get; }

    /// <summary>The counts of all such stages are one.</summary>
    public bool MergeSaleCount { get; }

    /// <summary>0 for no limit.</summary>
    public int SaleMaxCount { get; }
    public bool DisplaySaleMaxCount { get; }
    public int ResetValue { get; }
    public MasterProductResetType ResetType { get; }

    /// <summary>The limit is that of another place.</summary>
    public bool IsSaleCountShared { get; }
    public int SaleCountSharedPlacementId { get; }
    public int SaleCountSharedStage { get; }
    public bool DisplayWhenSoldOut { get; }
    public bool DisplaySaleMaxCountAsNumber { get; }
}
