using static HollowLantern.UICachingType;

namespace HollowLantern;

/// <summary>Lists what comes with a product.</summary>
[UIResourcePath("UI/Shop", "UIProductInfo"), UIManage(UIInstanceType.Multi, NonCaching)]
public sealed class UIProductInfo : UIPopup
{
    public void Set(string productId, UserShop.CustomProductData? customProductData) => (ProductId, CustomProductData) = (productId, customProductData);

    public string? ProductId { get; private set; }
    public UserShop.CustomProductData? CustomProductData { get; private set; }
}
