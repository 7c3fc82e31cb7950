using static MasterData.MasterProductResetType;

namespace HollowLantern.Tests.Data.User;

public class ShopStateTests : Operations
{
    private UserData.ShopData Shop => (UserData.ShopData)Game.ShopData;

    [Theory]
    [InlineData(Day, 1, "2026-03-01T23:59", "2026-03-02T00:00", true)]
    [InlineData(Day, 2, "2026-03-01T23:59", "2026-03-02T23:00", false)]
    [InlineData(Week, 1, "2026-03-01T10:00", "2026-03-02T00:00", true)] // bought on a Sunday
    [InlineData(Week, 1, "2026-03-02T10:00", "2026-03-08T23:00", false)]
    [InlineData(Week, 1, "2026-03-02T10:00", "2026-03-09T00:00", true)]
    [InlineData(Month, 1, "2026-01-31T10:00", "2026-02-01T00:00", true)]
    [InlineData(Month, 2, "2026-01-31T10:00", "2026-02-28T00:00", false)]
    public void OffersComeBackWithTheCalendar(MasterProductResetType period, int count, string bought, string now, bool isBack)
    {
        Clock.Now = At(now);
        Buy(PlayTables.PlaceOf(period, count), $"{period}{count}", 0, At(bought));
        Game.RefreshShopStates();
        Assert.Equal(isBack ? 0 : 1, Save.Shop.GetProductState($"{period}{count}").PurchasedCount);
    }

    [Theory]
    [InlineData(PlayTables.StagedPlace, 0, "0 0 0")]
    [InlineData(PlayTables.PlaceWithSoldStage, 2, "1 1 0")] // the stage in the middle is sold for ever
    public void PlacesGoBackToTheirFirstStage(int place, int stage, string purchases)
    {
        for (var i = 0; i < 3; i++) Buy(place, $"{place}-{i}", i, Clock.Now - TimeSpan.FromDays(3));
        Game.RefreshShopStates();
        Assert.True(Shop.TryGetPlacementState("sh", place, out var state));
        Assert.Equal((stage, purchases), (state.Stage, string.Join(' ', Enumerable.Range(0, 3).Select(i => Save.Shop.GetProductState($"{place}-{i}").PurchasedCount))));
    }

    [Fact]
    public void WhatWasNeverTouchedReadsAsNew()
    {
        Assert.False(Shop.TryGetPlacementState("sh", 7, out var state));
        Assert.Equal(new() { ShopId = "sh", PlacementId = 7 }, state);
        Assert.Equal(ResultCode.InvalidArgument, Shop.SetPlacementState(default));
        Assert.Equal(ResultCode.InvalidArgument, Shop.SetGachaStack(" ", 1));
        Shop.SetGachaStack("cards", 3);
        Assert.Equal((3, 0), (Shop.GetGachaStack("cards"), Shop.GetGachaSelection("cards")));
    }

    private void Buy(int place, string productId, int stage, DateTimeOffset time)
    {
        Shop.SetPlacementState(new() { ShopId = "sh", PlacementId = place, Stage = stage });
        Save.Shop.SetProductState(new() { ProductId = productId, PurchasedCount = 1, LastPurchasedTimestamp = time.UtcDateTime });
    }

    private static DateTimeOffset At(string time) => DateTimeOffset.Parse(time + "Z", System.Globalization.CultureInfo.InvariantCulture);
}
