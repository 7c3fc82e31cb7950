using System.Runtime.InteropServices;
using static MasterData.MasterProductResetType;

namespace HollowLantern;

public partial class UserData
{
    public partial class ShopData
    {
        /// <summary>Puts on sale again what a new day, week or month brings back.</summary>
        public void RefreshStates()
        {
            foreach (var shop in _shopStates.Values) shop.Refresh(_gameMode);
        }
    }

    public partial class ShopStateData
    {
        public void Refresh(MasterGameModeType gameMode)
        {
            foreach (var id in _placementStates.Keys) CollectionsMarshal.GetValueRefOrNullRef(_placementStates, id).Refresh(gameMode);
        }
    }

    public partial record struct PlacementStateData
    {
        /// <summary>
        /// Goes back from the present stage to the earliest that is due, and forgets what was bought on the way. It stops at
        /// a stage that never comes back. True when the place has changed.
        /// </summary>
        public bool Refresh(MasterGameModeType gameMode)
        {
            if (!MonetizationManager.TryGetPlacement(gameMode, ShopId, PlacementId, 0, out var placement))
            {
                gameMode = MasterGameModeType.None; // the shops of the account
                MonetizationManager.TryGetPlacement(gameMode, ShopId, PlacementId, 0, out placement);
            }
            var isChanged = false;
            for (var stage = Math.Min(Stage, placement?.StageMax ?? 0); stage >= 0; stage--)
            {
                if (!MonetizationManager.TryGetPlacement(gameMode, ShopId, PlacementId, stage, out placement)) continue;
                if (placement.ProductData is { IsNonConsumable: true } || placement.ResetType == None || placement.ResetValue < 1) break;
                // Products with a common count go by the last purchase of any of them.
                var productId = placement.ProductData is { IsPurchaseShared: true } product ? product.PurchaseSharedProductId! : string.IsNullOrEmpty(StateId) ? placement.ProductId : StateId;
                if (!Data.Shop.TryGetProductState(productId, out var state) || C.DateTimeNow.Date < ResetDate(placement, state.LastPurchasedTimestamp)) continue;

                Stage = stage;
                Data.Shop.SetProductState(state with { PurchasedCount = 0 });
                isChanged = true;
            }
            return isChanged;
        }

        /// <summary>Weeks begin on Monday, months on the first, by the player's own calendar.</summary>
        private static DateTime ResetDate(PlacementData placement, Timestamp lastPurchase)
        {
            var day = ((DateTime)lastPurchase).ToLocal().Date;
            return placement.ResetType switch
            {
                Week => day.AddDays(7 * placement.ResetValue - ((int)day.DayOfWeek + 6) % 7),
                Month => day.AddDays(1 - day.Day).AddMonths(placement.ResetValue),
                _ => day.AddDays(placement.ResetValue),
            };
        }
    }

    public partial class GameData
    {
        public void RefreshShopStates() => _shopData.RefreshStates();
    }
}
