using HollowLantern;
using MasterData;

namespace Content.Simulation;

/// <summary>What a player does in the shop: he takes what is free, sees some plays, and spends mileage and stamps.</summary>
/// <param name="isPatron">Sees plays and spends stamps. There are players who do neither.</param>
internal sealed class Market(MainGame game, Ledger ledger, bool isPatron)
{
    /// <summary>More plays than that nobody wants to see in a day.</summary>
    private const int PlaysOfDay = 10;

    private const int FirstStamps = 5, MileageOffers = 6;
    private const string Mileage = "mile";

    private static readonly string[] _shops = ["gacha", "daily", "weekly", "monthly", "ms", "gem", "spell_book", "booster", "package"];

    /// <summary>What is bought with stamps, in this order.</summary>
    private static readonly string[] _wishes = ["pr_ms_ads", "pr_ms_mission", "pr_ms_booster", "pr_ms_power", "pr_ms_soul", "pr_ms_science"];

    private DateTime _today;
    private int _stamps = FirstStamps - 1, _plays;

    private static UserShop Shop => UserData.Data.Shop;
    private UserData.GameData Data => (UserData.GameData)game.GameData;

    /// <param name="seconds">Of play since the last visit.</param>
    public void Visit(int seconds)
    {
        if (_today != C.DateTimeNow.Date)
        {
            _today = C.DateTimeNow.Date;
            (_stamps, _plays) = (_stamps + 1, 0);
            MainManager.Instance.BeginDay();
        }
        if (!IsOpen(ContentsType.Shop)) return;
        foreach (var shop in _shops)
            if (IsOpen(ContentOf(shop))) TakeFrom(shop);
        if (IsOpen(ContentsType.SurpriseBox)) OpenBoxes(seconds);
        if (IsOpen(ContentsType.MileageShop)) SpendMileage();
        if (isPatron && IsOpen(ContentsType.Membership)) SpendStamps();
    }

    private static bool IsOpen(ContentsType contents) => contents == ContentsType.None || UserData.Data.IsUnlockedContents(contents);

    private static ContentsType ContentOf(string shop) => shop switch
    {
        "weekly" or "monthly" or "package" => ContentsType.SaleShop,
        "ms" => ContentsType.Membership,
        "booster" => ContentsType.Booster,
        "gacha" => ContentsType.Card,
        _ => ContentsType.None,
    };

    private void TakeFrom(string shopId)
    {
        if (!MonetizationManager.TryGetShop(MasterGameModeType.Main, shopId, out var shop)) return;
        foreach (var id in shop.Placements.Keys)
        {
            // As long as there is some left.
            while (PlaceOf(shopId, id) is { ProductData: { } product } place && place.IsDisplayed())
            {
                if (product.CostType == MasterCostType.None) { if (!Take(place, "free goods")) break; }
                else if (product.CostType != MasterCostType.Ads || !See((int)product.Price) || !Take(place, "plays")) break;
            }
        }
    }

    private PlacementData? PlaceOf(string shopId, int id)
    {
        Data.ShopData.TryGetPlacementState(shopId, id, out var state);
        return MonetizationManager.TryGetPlacement(MasterGameModeType.Main, shopId, id, state.Stage, out var place) ? place : null;
    }

    private bool Take(PlacementData place, string source, UserShop.CustomProductData? custom = null)
    {
        var result = ResultCode.UnknownError;
        ledger.Book(source, () => result = MonetizationManager.Settle(place, custom));
        if (result != ResultCode.Success) return false;
        ledger.CountDraws(place.ProductData!);
        return true;
    }

    /// <summary>Whoever has the membership sees none, and gets it all.</summary>
    private bool See(int plays)
    {
        if (!isPatron) return false;
        if (UserData.Data.GetStateValue(UserState.Membership_Ads) > 0) return true;
        if (_plays + plays > PlaysOfDay) return false;
        _plays += plays;
        return true;
    }

    private void OpenBoxes(int seconds)
    {
        for (; seconds > 0; seconds--)
        {
            Data.RefreshSurpriseBox(1);
            foreach (var box in Data.SurpriseBoxes.ToArray())
            {
                Data.RemoveSurpriseBox(box.Id);
                if (box.BoxType != MasterSurpriseBoxType.Reward || box.type != 0 && !See(1)) continue;
                if (Data.PreviewSurpriseBoxRewards(box, game.UpgradeStatusWithoutTemporaryTypes, out var rewards) != ResultCode.Success) continue;
                ledger.Book("surprise boxes", () => UserData.Data.AddRewards(rewards!, out _));
                if (box.type != 0) Shop.AddMileageByRank(1);
            }
        }
    }

    /// <summary>Cards before all else.</summary>
    private void SpendMileage()
    {
        Shop.RefreshMileageProducts(Mileage, MileageOffers, forced: false);
        foreach (var offer in Shop.CustomProducts.Where(static offer => offer.ShopId == Mileage).OrderByDescending(static offer => offer.PlacementId).ToArray())
        {
            if (PlaceOf(Mileage, offer.PlacementId) is { ProductData: { } product } place && product.Price <= Shop.Mileage
                && !Shop.GetProductState(offer.StateId ?? "").IsBrought) Take(place, "mileage", offer);
        }
    }

    private void SpendStamps()
    {
        foreach (var wish in _wishes)
        {
            if (Shop.GetProductState(wish).IsBrought) continue;
            if (!MonetizationManager.TryGetShop(MasterGameModeType.Main, "ms", out var shop)) return;
            var place = shop.Placements.Values.Select(static stages => stages[0]).First(place => place.ProductId == wish);
            if (_stamps < place.ProductData!.Price || !Take(place, "stamps")) return;
            _stamps -= (int)place.ProductData.Price;
        }
    }
}
