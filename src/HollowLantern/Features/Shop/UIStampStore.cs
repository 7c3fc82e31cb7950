using Engine;

namespace HollowLantern;

/// <summary>The window of the store: the goods, what they cost, and the player's stamps. Nothing here costs money.</summary>
[UIResourcePath("UI/Shop", "UIStampStore"), UIManage(UIInstanceType.Multi, UICachingType.NonCaching)]
public sealed class UIStampStore : UIPopup
{
    private const int AboveAll = 30000;

    [Field] private LocalizationText _textName = null!;
    [Field] private ElementPanel _goods = null!;
    [Field] private LocalizationText _textStamps = null!, _textPrice = null!, _textMissing = null!;

    /// <summary>On while the stamps are enough.</summary>
    [Field] private ToggleComponent _toggleEnough = null!;

    /// <summary>It was bought for good before.</summary>
    [Field] private ToggleComponent _toggleOwned = null!;

    /// <summary>The player pays. Closed without it, he doesn't.</summary>
    public event Action? OnBuy;

    public void Set(string storeProductId, int price, int stamps)
    {
        var isOwned = price == 0;
        if (MonetizationManager.StoreToGameProductIdMap.TryGetValue(storeProductId, out var id) && MonetizationManager.TryGetProduct(id, out var product))
            _textName.SetTextKey(string.IsNullOrEmpty(product.NameTextKey) ? Localization.GetNameKey(id) : product.NameTextKey);
        _goods.SetElements(MonetizationManager.GetGoods(storeProductId));
        _textStamps.SetText($"{stamps}");
        _textPrice.SetText($"{price}");
        _textMissing.SetTextKey("stamps_missing", price - stamps);
        E.SetToggle(_toggleEnough, stamps >= price);
        E.SetToggle(_toggleOwned, isOwned);
    }

    public void OnClickBuy()
    {
        if (UIState != UIStateType.Opened) return;
        OnBuy.SafeInvoke();
        Close();
    }

    /// <summary>The game waits behind it, and its own back key with it.</summary>
    protected override void OnOpen()
    {
        base.OnOpen();
        SetOverlayMode(AboveAll);
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        // A frame later, or the game, which waits no more once this is closed, would take the same press for its own.
        if (UIState == UIStateType.Opened && App.Keys.WentDown(Key.Escape)) Main.NextFrame(this, Close);
    }

    protected override void OnClickDimmedScreen() { }
}
