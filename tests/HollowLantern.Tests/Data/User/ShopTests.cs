using static HollowLantern.ResultCode;

namespace HollowLantern.Tests.Data.User;

public class ShopTests : Operations
{
    private UserShop Shop => Save.Shop;

    [Fact]
    public void MileageRaisesItsRank()
    {
        Assert.Equal(NotEnoughMileage, Shop.ModifyMileage(-1));
        Shop.ModifyMileage(37);
        Assert.Equal((37, 3, 7), (Shop.Mileage, Shop.MileageRank, Shop.MileageExp));
        // The highest rank keeps what comes.
        Shop.ModifyMileage(40);
        Shop.ModifyMileage(-50);
        Assert.Equal((27, 3, 47), (Shop.Mileage, Shop.MileageRank, Shop.MileageExp));
        Assert.Equal(Success, Shop.AddMileageByRank(2));
        Assert.Equal(27, Shop.Mileage);
    }

    [Fact]
    public void OffersChangeOnceADay()
    {
        Assert.Equal(Success, Shop.RefreshMileageProducts("mile", 3, forced: false));
        Assert.Equal(["mile_0", "mile_1", "mile_2"], Shop.CustomProducts.Select(offer => offer.StateId));
        Assert.All(Shop.CustomProducts, offer => Assert.Equal((35, new ElementInfo { GameMode = MasterGameModeType.Main, Type = MasterElementType.Card, Id = 6001, Grade = MasterExtendedGradeType.Epic }), (offer.PlacementId, offer.Elements![0])));

        Shop.SetProductState(new() { ProductId = "mile_0", PurchasedCount = 1 });
        Assert.Equal(TimeRemained, Shop.RefreshMileageProducts("mile", 3, forced: false));
        Assert.True(Shop.GetProductState("mile_0").IsBrought);
        Clock.Now = Clock.Now.AddHours(12);
        Assert.Equal(Success, Shop.RefreshMileageProducts("mile", 1, forced: false));
        Assert.False(Shop.GetProductState("mile_0").IsBrought);
    }

    [Fact]
    public void CompleteCardsAreNotOffered()
    {
        Game.AddCard(6001, C.GetCardLevelUpCountToMax(MasterStandardGradeType.Epic, 0) + 1);
        Assert.Equal(DataError, Shop.RefreshMileageProducts("mile", 3, forced: true));
        Shop.ModifyMileageExp(10);
        Shop.RefreshMileageProducts("mile", 3, forced: true);
        Assert.Equal([0, 0, 0], Shop.CustomProducts.Select(offer => offer.PlacementId));
        Shop.ModifyMileageExp(20);
        Assert.Equal(DataError, Shop.RefreshMileageProducts("mile", 3, forced: true));
        Assert.Equal(3, Shop.CustomProducts.Count);
    }

    [Fact]
    public void PiggyBanksFillWithMissionPoints()
    {
        (long Mini, long Paid, long Free) Saved()
        {
            var (mini, big) = (Shop.GetCustomProduct("pb", 0).Elements![0], Shop.GetCustomProduct("pb", 1).Elements![0]);
            return (mini.FreeCount.ToLong(), big.PaidCount.ToLong(), big.FreeCount.ToLong());
        }

        Shop.AddPiggyBankSaving(99);
        Assert.Equal((0, 0, 0), Saved());
        Shop.AddPiggyBankSaving(250);
        Assert.Equal((10, 200, 0), Saved());
        Shop.AddPiggyBankSaving(500);
        Assert.Equal((12, 500, 200), Saved());
        ((UserData.ShopData)Game.ShopData).SetPlacementState(new() { ShopId = "pb", PlacementId = 1, Stage = 1 });
        Shop.AddPiggyBankSaving(long.MaxValue);
        Assert.Equal((12, 1000, 2000), Saved());
    }
}
