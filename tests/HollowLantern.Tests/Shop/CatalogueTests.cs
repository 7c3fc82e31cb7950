/*
 * Builds the shop catalogue and checks what it offers, when it is on sale and to whom it is
 * displayed. Tests look placements up through Place and compare them with the clock, the
 * purchases, the rank or the placement state that they have just changed. The last test leaves the
 * catalogue aside and fills reward templates from a custom product.
 */
using HollowLantern.Tests.Data.User;

namespace HollowLantern.Tests.Shop;

public class CatalogueTests : Operations
{
    /// <summary>
    /// Throws when the lookup fails, so a missing placement can't pass for one that is merely
    /// hidden or not on sale.
    /// </summary>
    private static PlacementData Place(int id, int stage = 0) =>
        MonetizationManager.TryGetPlacement(MasterGameModeType.Main, "gems", id, stage, out var placement) ? placement : throw new KeyNotFoundException();

    [Fact]
    public void ItHoldsWhatThisStoreSells()
    {
        // The callback answers for the store and declares whatever id it gets available.
        // "elsewhere" is absent all the same, so availability doesn't decide that.
        MonetizationManager.BuildCatalogue(id => new() { IsAvailable = true, ProductId = id });
        Assert.Superset(new HashSet<string> { "gem", "free", "double" }, MonetizationManager.ProductIds.ToHashSet());
        Assert.DoesNotContain("elsewhere", MonetizationManager.ProductIds);
        Assert.Equal([KeyValuePair.Create("com.gem", "gem")], MonetizationManager.StoreToGameProductIdMap);
        Assert.False(MonetizationManager.TryGetProduct("elsewhere", out _));
        Assert.False(MonetizationManager.TryGetShop(MasterGameModeType.None, "gems", out _));
        // Placement 0 has two stages, as StageMax shows below, so stage 3 isn't found.
        Assert.False(MonetizationManager.TryGetPlacement(MasterGameModeType.Main, "gems", 0, 3, out _));

        var placement = Place(0, 1);
        Assert.Equal((1, 2, 0.99m, "com.gem"), (placement.Stage, placement.StageMax, placement.ProductData!.CashPrice, placement.ProductData.StoreData.ProductId));
        Assert.Equal([new() { Type = MasterElementType.Gem, FreeCount = 15 }], placement.ProductData.RewardData.Elements);
        Assert.Equal(default, Place(2).ProductData!.RewardData.Element);
    }

    [Fact]
    public void ItSellsByTheCalendarOfThePlayer()
    {
        DateTime Day(int day, int hour = 0) => new(2026, 3, day, hour, 0, 0);
        // Placement 1 is sold on the 1st and the 7th and on the 8th up to noon: 12:00 still
        // counts, 13:00 doesn't.
        Assert.Equal([true, false, true, true, false], new[] { Day(1), Day(2), Day(7), Day(8, 12), Day(8, 13) }.Select(Place(1).IsInSale));
        Assert.Equal([true, false], new[] { Day(3), Day(4) }.Select(Place(2).IsInSale));

        // The end is the moment at which the unbroken sale stops, here the midnight that opens the
        // first day without it. A week later placement 1 ends at noon of the 8th instead.
        Assert.Equal((Day(2), Day(4)), (Place(1).GetContinuousLimitSaleTime(), Place(2).GetContinuousLimitSaleTime()));
        Clock.Now = Clock.Now.AddDays(7);
        Assert.Equal((Day(8, 12), Day(8)), (Place(1).GetContinuousLimitSaleTime(), Place(2).GetContinuousLimitSaleTime()));
    }

    [Theory]
    [InlineData("Asia/Seoul")]
    [InlineData("Pacific/Honolulu")]
    public void WhatIsAlwaysSoldHasNoEndWhereverThePlayerIs(string zone)
    {
        // The zone is set before the catalogue is built again. Seoul is ahead of UTC and Honolulu
        // behind it, so an endless date shifted by the offset would miss Timestamp.Max in one
        // direction or the other.
        Clock.Zone = TimeZoneInfo.FindSystemTimeZoneById(zone);
        MonetizationManager.BuildCatalogue();
        Assert.Equal(Timestamp.Max, (Timestamp)Place(0).GetContinuousLimitSaleTime());
    }

    [Fact]
    public void SoldOutStagesCountTogether()
    {
        // Passes the total bought so far, not an addition: after Buy(2), Buy(3) means three
        // purchases. The stage asked for is 2 throughout, and it disappears at the third.
        void Buy(int count) => Save.Shop.SetProductState(new() { ProductId = "gem", PurchasedCount = count });
        Assert.True(Place(0, 2).IsDisplayed());
        Buy(2);
        Assert.True(Place(0, 2).IsDisplayed());
        Assert.False(Place(5).IsDisplayed());
        Assert.True(Place(6).IsDisplayed());
        Buy(3);
        Assert.False(Place(0, 2).IsDisplayed());
    }

    [Fact]
    public void OffersWaitForTheirPlayerAndTheirTime()
    {
        Assert.False(Place(3).IsDisplayed());
        Game.SetAchievedRank(5);
        Assert.True(Place(3).IsDisplayed());

        // Without a state of its own the offer is displayed; an expiry at the present moment
        // already ends it.
        Assert.True(Place(4).IsDisplayed());
        ((UserData.ShopData)Game.ShopData).SetPlacementState(new() { ShopId = "gems", PlacementId = 4, ExpiryTimestamp = Timestamp.Now });
        Assert.False(Place(4).IsDisplayed());
    }

    [Fact]
    public void ACustomProductFillsItsTemplate()
    {
        ElementInfo card = new() { GameMode = MasterGameModeType.Main, Type = MasterElementType.Card, Id = 6001, FreeCount = 7 }, gem = new() { Type = MasterElementType.Gem, PaidCount = 2 };
        var product = new UserShop.CustomProductData { Elements = [card, gem] };
        List<ElementInfo> Fill(string template) => new RewardData(template).Custom(product);

        // A template picks the elements that match it. "any_card" keeps the card with its count of
        // 7, while "five_gems" takes the gem but sets its own amount, 5 free and 0 paid instead of
        // 2 paid. No match, or no product, gives an empty list.
        Assert.Equal([card], Fill("any_card"));
        Assert.Equal([gem with { PaidCount = 0, FreeCount = 5 }], Fill("five_gems"));
        Assert.Empty(Fill("rune"));
        Assert.Empty(new RewardData("any_card").Custom(default));
    }
}
