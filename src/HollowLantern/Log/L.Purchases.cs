using static HollowLantern.WriteLogType;

namespace HollowLantern;

/// <summary>What the player bought or got for watching, and what went wrong with it.</summary>
public partial class L
{
    public static void Write_Ads_Start(PlacementData? placement) => Write(Ads, WriteLogSubtype_Ads.Start, Describe(placement));
    public static void Write_Ads_Error(PlacementData? placement, string? message) => Write(Ads, WriteLogSubtype_Ads.Error, $"{Describe(placement)}, Error: {message}");
    public static void Write_Ads_Completed(PlacementData? placement) => Write(Ads, WriteLogSubtype_Ads.Completed, Describe(placement));

    public static void Write_Purchase_Start(PlacementData? placement) => Write(Purchase, WriteLogSubtype_Purchase.Start, Describe(placement));
    public static void Write_Purchase_Error(PlacementData? placement, string? message) => Write(Purchase, WriteLogSubtype_Purchase.Error, $"{Describe(placement)}, Error: {message}");
    public static void Write_Purchase_Completed(PlacementData? placement) => Write(Purchase, WriteLogSubtype_Purchase.Completed, Describe(placement));

    private static string Describe(PlacementData? placement) => placement is null
        ? ""
        : $"ShopId: {placement.ShopId}, PlacementId: {placement.PlacementId}, Stage: {placement.Stage}, ProductId: {placement.ProductId}";
}
