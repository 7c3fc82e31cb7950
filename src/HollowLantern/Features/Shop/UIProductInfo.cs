using Engine;

namespace HollowLantern;

/// <summary>Lists what comes with a product.</summary>
[UIResourcePath("UI/Shop", "UIProductInfo"), UIManage(UIInstanceType.Multi, UICachingType.NonCaching)]
public sealed class UIProductInfo : UIPopup
{
    private const float LineHeight = 112f, LinesSeen = 6.5f;

    [Field] private ScrollPanel _scrollPanel = null!;
    [Field] private ProductInfoView _view = null!;
    [Field] private LocalizationText _textDesc = null!;

    /// <summary>Makes the window as high as its lines, up to some of them.</summary>
    [Field] private LayoutElement _room = null!;

    public void Set(string productId, UserShop.CustomProductData? customProductData)
    {
        List<ProductInfoView.ViewData> lines = [];
        if (MonetizationManager.TryGetProduct(productId, out var product))
        {
            foreach (var info in customProductData is { } custom ? product.RewardData.Custom(custom) : product.RewardData.Elements)
            {
                if (info.PaidCount > LargeNumber.Zero) lines.Add(new(info with { FreeCount = LargeNumber.Zero }, MasterCurrencyType.Paid));
                if (info.FreeCount > LargeNumber.Zero) lines.Add(new(info with { PaidCount = LargeNumber.Zero }, MasterCurrencyType.Free));
            }
        }
        if (product is not null) ProductView.Describe(_textDesc, product);
        _textDesc.Object.SetActive(!string.IsNullOrEmpty(product?.DescTextKey));
        _room.PreferredHeight = Math.Clamp(lines.Count, 1, LinesSeen) * LineHeight;
        _scrollPanel.Show(lines, _view);
    }
}
