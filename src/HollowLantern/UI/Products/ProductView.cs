using Engine;

namespace HollowLantern;

/// <summary>
/// The card of a product: what it brings, what it costs, and whether the player can have it now. Bound to a place of a shop, it
/// keeps itself up to date. One that has nothing to offer hides, and then it's up to its owner to bring it back by <see cref="Refresh"/>.
/// </summary>
public sealed partial class ProductView : UIComponent
{
    /// <summary>Off: the mode that is being played.</summary>
    [Field] private ToggleValue<MasterGameModeType> _gameMode;
    [Field] private string _shopId = "";
    [Field] private int _placementId;

    [Field] private ElementPanel? _elementPanel;
    [Field] private LocalizationText? _textName, _textDesc, _textAmount;
    [Field] private ToggleComponent? _toggleBonus;
    [Field] private LocalizationText? _textBonus;
    [Field] private ToggleComponent? _toggleRemainTime;
    [Field] private LocalizationText? _textRemainTime;

    /// <summary>How many are left.</summary>
    [Field] private ToggleComponent? _toggleProductCount;
    [Field] private LocalizationText? _textProductCount;

    /// <summary>Why it can't be bought now.</summary>
    [Field] private ToggleComponent? _toggleRestricted;
    [Field] private LocalizationText? _textRestricted;
    [Field] private ToggleComponent? _toggleNetworkError, _toggleSoldOut, _toggleBuyable;

    /// <summary>Off while there is no product to tell of.</summary>
    [Field] private ToggleComponent? _toggleValid;
    [Field] private ProductPrice? _price;

    /// <summary>Takes the price in the store as its argument.</summary>
    [Field] private LocalizationText? _textPriceValue;

    /// <summary>A purchase opens no popup with what it gave.</summary>
    [Field] private bool _skipRewardUI;

    /// <summary>That popup shows everything at once.</summary>
    [Field] private bool _skipRewardAnimation;

    [Field] private WiredEvent<ProductView> _onPurchaseSucceeded;
    [Field] private WiredEvent<ProductView, ResultCode> _onPurchaseFailed;
    [Field] private WiredEvent<ProductView> _onFinished;

    public string ShopId => _shopId;
    public ProductPrice? Price => _price;
    public bool SkipRewardUI { get => _skipRewardUI; set => _skipRewardUI = value; }
    public bool SkipRewardAnimation { get => _skipRewardAnimation; set => _skipRewardAnimation = value; }

    // What the last look has found.
    public ResultCode ErrorCode { get; private set; } = ResultCode.NotFoundShop;
    public bool IsValid => ErrorCode == ResultCode.Success;
    public ShopData? ShopData { get; private set; }

    /// <summary>The place at the player's stage.</summary>
    public PlacementData? PlacementData { get; private set; }
    public UserShop.ProductStateData ProductState { get; private set; }
    public UserData.PlacementStateData PlacementState { get; private set; }
    public bool IsConditionValid { get; private set; }
    public bool IsTimeValid { get; private set; }
    public bool IsSoldOut { get; private set; }
    public bool IsDisplayed { get; private set; }
    public bool IsBuyable => IsConditionValid && IsTimeValid && !IsSoldOut && IsCustomConditionValid != false;

    /// <summary>What play has put together for it.</summary>
    public UserShop.CustomProductData? CustomProductData { get; private set; }

    /// <summary>A condition of the card's owner. Its key shows it at once, not with the next second.</summary>
    public bool? IsCustomConditionValid
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            E.SetToggle(_toggleBuyable, IsBuyable);
        }
    }

    public void Set(MasterGameModeType? gameMode, string shopId, int placementId, UserShop.CustomProductData? customProductData = null)
    {
        _gameMode = new() { IsEnabled = gameMode is not null, Value = gameMode ?? default };
        Set(shopId, placementId, customProductData);
    }

    /// <summary>The same in the mode that it has.</summary>
    public void Set(string shopId, int placementId, UserShop.CustomProductData? customProductData = null)
    {
        (_shopId, _placementId, CustomProductData) = (shopId, placementId, customProductData);
        Refresh();
    }

    protected override void OnEnable()
    {
        MonetizationManager.OnPurchased += Refresh;
        UIManager.Instance.OnTimeSeconds += Refresh;
        (_save = UserData.Data).OnGemChanged += Refresh;
        Refresh();
    }

    protected override void OnDisable()
    {
        MonetizationManager.OnPurchased -= Refresh;
        UIManager.Instance.OnTimeSeconds -= Refresh;
        if (_save is not null) _save.OnGemChanged -= Refresh;
    }

    /// <summary>The save that it listens to; another one may be loaded meanwhile.</summary>
    private UserData? _save;
}
