/*
 * Sets what StampStore and Theatre will answer next, and buys from a shop's place without its
 * screen. The setters act on later purchases and plays, so they come before the action that they
 * are to shape. Shop_Buy finds the placement, hands it to MonetizationManager and logs the outcome
 * from a callback.
 */
namespace HollowLantern;

/// <summary>Decides what the store and the theatre do next, and what is to be had there.</summary>
public static class StoreCommands
{
    private static StampStore Store => StampStore.Instance;

    [Command("chooses what becomes of the next purchase with stamps")] public static void Store_Next(StampStore.Outcome outcome) => Store.Next = outcome;
    [Command("approves what was bought and waits for it")] public static void Store_Approve() => Store.Approve();
    [Command("keeps the store closed at the next start of the game")] public static void Store_Close() => Store.CloseNextTime();
    [Command("gives the player so many stamps in all")] public static void Store_Stamps(int stamps) => Store.SetStamps(stamps);
    [Command("chooses what becomes of the next puppet play")] public static void Theatre_Next(Theatre.Outcome outcome) => Theatre.Next = outcome;
    [Command("chooses the next puppet play by its number, from 0 on")] public static void Theatre_Play(int play) => UIIntermission.Next = play;
    [Command("has a plain popup stand for every puppet play, as inside an editor")] public static void Theatre_Test(bool isOn) => MonetizationManager.IsInEditor = isOn;

    [Command("buys what a place of a shop sells, and tells what came of it")]
    public static void Shop_Buy(string shop, int place, MasterGameModeType mode = MasterGameModeType.Main)
    {
        // The stage is part of what identifies the placement; a place without a saved state counts
        // as stage 0.
        var stage = UserData.Data.MainGame.ShopData.TryGetPlacementState(shop, place, out var state) ? state.Stage : 0;
        if (!MonetizationManager.TryGetPlacement(mode, shop, place, stage, out var placement)) throw new FormatException("There is no such place.");
        var custom = UserData.Data.Shop.GetCustomProduct(shop, place);
        // A custom product without elements is passed on as null. The outcome is logged when the
        // callback comes, and its result may be null, which leaves the list of rewards empty.
        MonetizationManager.Instance.Purchase(placement, custom.Elements is null ? null : custom, false, (code, message, result) =>
            Surroundings.Log.Info($"{placement.ProductId}: {code} {message} {(result is null ? "" : string.Join(", ", result.All))}"));
    }
}
