/*
 * Lays out product cards in three groups, each from a table of card template, shop and place.
 * OnCreate first prepares the test save, so that some products are already bought or locked, and
 * then starts Show. Show waits for the monetization manager and only then builds the cards,
 * because each is bound to its product as soon as it is made.
 */
using Engine;
using HollowLantern;
using MasterData;
using QuenAsset;

namespace Gallery.Pages;

/// <summary>The cards of products in each of their states. What is bought here is bought in a save that nobody plays.</summary>
public sealed class ProductsPage : PlaygroundPage
{
    private static readonly (string Card, string Shop, int Place)[] Goods =
    [
        ("Offer", "daily", 100), ("Offer", "daily", 101), ("Offer", "daily", 102), ("Offer", "daily", 103), ("Offer", "gem", 0), ("Offer", "spell_book", 0),
        ("pr_gem_1", "gem", 1), ("pr_gem_6", "gem", 6), ("Offer", "booster", 2), ("Offer", "nowhere", 0), ("Offer", "weekly", 101), ("Offer", "weekly", 102),
    ];

    private static readonly (string Card, string Shop, int Place)[] Offers =
    [
        ("Membership", "ms", 1), ("Membership", "ms", 2), ("Pass", "pass_rank", 0), ("Package", "package", 6), ("Package", "package", 9), ("Package", "package", 11),
    ];

    private static readonly (string Card, string Shop, int Place)[] Draws = [("Draw", "gacha", 0), ("Draw", "gacha", 1), ("Draw", "gacha", 2)];

    [Field] private RectTransform _goods = null!, _offers = null!, _draws = null!;

    public static void Build(SceneObject root) => root.Open("Gallery/Products");

    protected override void OnCreate()
    {
        // This swaps in the test save. All that follows writes to UserData.Data, so it has to come
        // after.
        base.OnCreate();
        UserData.Data.AddGem(0, 60);
        var shop = UserData.Data.Shop;
        shop.SetProductState(new() { ProductId = "pr_daily_runes", PurchasedCount = 1, LastPurchasedTimestamp = Timestamp.Now });
        // Locked until 75 minutes from now, while the products before and after it count as bought
        // once.
        shop.SetProductState(new() { ProductId = "pr_spell_book_ads", LockedTimestamp = Timestamp.Now + TimeSpan.FromMinutes(75) });
        shop.SetProductState(new() { ProductId = "pr_ms_booster", PurchasedCount = 1 });
        Main.StartSafeCoroutine(Show());
    }

    /// <summary>Once the store has told its prices.</summary>
    private System.Collections.IEnumerator Show()
    {
        while (!MonetizationManager.Instance.IsInitialized) yield return null;
        Put(_goods, Goods);
        Put(_offers, Offers);
        Put(_draws, Draws);
    }

    private void Put(RectTransform parent, (string Card, string Shop, int Place)[] cards)
    {
        // The card name picks only the look; shop and place pick the product. Places 0 and 1 of
        // "gem" thus appear on different cards.
        foreach (var (card, shop, place) in cards)
            Scene.Instantiate(ResourceManager.Instance.LoadProduct(card)!, parent.Object).Get<ProductView>()!.Set(MasterGameModeType.Main, shop, place);
    }
}
