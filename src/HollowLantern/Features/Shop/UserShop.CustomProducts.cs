namespace HollowLantern;

// Products that are put together in play: offers for mileage, piggy banks, the rewards of a surprise box, a batch of science.
public partial class UserShop
{
    /// <summary>Marks ask for it often, so it allocates nothing.</summary>
    public CustomProductData GetCustomProduct(string shopId, int placementId)
    {
        foreach (var product in _customProducts)
            if (product.ShopId == shopId && product.PlacementId == placementId) return product;
        return default;
    }

    public ResultCode SetCustomProduct(CustomProductData data)
    {
        RemoveCustomProduct(data.ShopId ?? "", data.PlacementId);
        _customProducts.Add(data);
        return ResultCode.Success;
    }

    public ResultCode RemoveCustomProducts(string shopId)
    {
        _customProducts.RemoveAll(product => product.ShopId == shopId);
        return ResultCode.Success;
    }

    public ResultCode RemoveCustomProduct(string shopId, int placementId)
    {
        _customProducts.RemoveAll(product => product.ShopId == shopId && product.PlacementId == placementId);
        return ResultCode.Success;
    }

    /// <summary>Two offers may share a place; their states tell them apart.</summary>
    public void RemoveCustomProductOf(string shopId, string stateId) => _customProducts.RemoveAll(product => product.ShopId == shopId && product.StateId == stateId);

    public ResultCode SetSurpriseBoxCustomProduct(string shopId, IEnumerable<ElementInfo> rewards)
    {
        RemoveCustomProducts(shopId);
        return SetCustomProduct(new() { ShopId = shopId, Elements = [.. rewards] });
    }

    /// <summary>What an ad gives in science points, at the bonuses of a game.</summary>
    public ResultCode SetSciencePointCustomProduct(Game? game)
    {
        if (game is null) return RemoveCustomProduct(M.ShopId_Science, 0);
        var points = game.GameData.GetAdsSciencePoint(game.UpgradeStatus);
        return SetCustomProduct(new()
        {
            ShopId = M.ShopId_Science,
            Elements = [new() { GameMode = MasterGameModeType.Main, Type = MasterElementType.SciencePoint, FreeCount = points }],
            ResetAfterPurchased = true,
        });
    }

    /// <summary>Mission points save gems in both piggy banks. The player buys what is in them.</summary>
    public void AddPiggyBankSaving(long missionPoint)
    {
        var setting = M.Data.PiggyBankSetting;
        var units = setting.MissionPoint == 0 ? 0 : missionPoint / setting.MissionPoint;

        var mini = ElementOf(0);
        SetPiggyBankCustomProduct(0, mini.PaidCount.ToLong(), Saved(mini.FreeCount, units, setting.MiniGemSaving, setting.MiniSavingMax));

        var stage = _data is not null && _data.MainGame.ShopData.TryGetPlacementState(M.ShopId_PiggyBank, 1, out var state) ? state.Stage : 0;
        var big = Saved(ElementOf(1).TotalCount, units, setting.SafeGetGemSaving(stage), setting.SafeGetSavingMax(stage));
        var paid = Math.Min(big, setting.SafeGetSavingMin(stage));
        SetPiggyBankCustomProduct(1, paid, big - paid);

        ElementInfo ElementOf(int placementId) => GetCustomProduct(M.ShopId_PiggyBank, placementId).Elements is [var element, ..] ? element : default;
        static long Saved(LargeNumber now, long units, int saving, int max) => (long)Int128.Min(now.ToLong() + (Int128)units * saving, max);
    }

    public ResultCode SetPiggyBankCustomProduct(int placementId, long paidCount, long freeCount) => SetCustomProduct(new()
    {
        ShopId = M.ShopId_PiggyBank,
        PlacementId = placementId,
        Elements = [new() { Type = MasterElementType.Gem, PaidCount = paidCount, FreeCount = freeCount }],
        ResetAfterPurchased = true,
    });

    public partial record struct CustomProductData
    {
        // Their elements count, not the list that holds them.
        public readonly bool Equals(CustomProductData other) =>
            ShopId == other.ShopId && PlacementId == other.PlacementId && StateId == other.StateId &&
            (Elements ?? []).SequenceEqual(other.Elements ?? []);

        public override readonly int GetHashCode() => (Elements ?? []).Aggregate(PlacementId, (hash, element) => hash ^ element.GetHashCode());
    }
}
