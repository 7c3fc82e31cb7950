using Engine;

namespace HollowLantern;

/// <summary>The mileage shop: the player's rank in it, and the offers of the day.</summary>
public sealed class MileagePanel : GameContentsUI
{
    private const int GemPlace = 0;

    [Field] private string _shopId = "";
    [Field] private SceneObject? _pivot;
    [Field] private LayoutElement? _layoutElement;
    [Field] private LocalizationText? _textRefreshTime, _textRank, _textExp, _textDesc;
    [Field] private Gauge? _gaugeExp;
    [Field] private ToggleComponent? _toggleMaxRank;

    /// <summary>As many offers are drawn each day.</summary>
    [Field] private ProductView[] pvs = [];

    /// <summary>Turns the goods round when the day brings new ones.</summary>
    [Field] private TweenPlayer? _turn;

    private readonly List<UserShop.CustomProductData> _finished = [];
    private UserData? _save;

    public void Refresh() => Refresh(Game);

    public void OnCardChanged(UserData.IReadOnlyGameData gameData, int id)
    {
        if (gameData == GameData) Refresh();
    }

    public void OnClickGachaInfo() => UIManager.Instance.OpenUI<UIGachaInfo>(ui =>
    {
        if (ui is null) return;
        ui.SetPageMode(UserData.Data.Shop.MileageRank, new(1, M.MileageRankMax));
        SetMileageGachaInfo(ui);
        ui.OnNextPage += SetMileageGachaInfo;
        ui.OnPrevPage += SetMileageGachaInfo;
    });

    /// <summary>The odds of the rank that the popup has turned to.</summary>
    public void SetMileageGachaInfo(UIGachaInfo ui)
    {
        UserShop.GetMileageProductElements(UserData.Data, ui.Page, out var elements);
        ui.Set(Localization.Format("rank_n", ui.Page), null, elements?.ConvertAll(static element => new DecWeightValue<ElementInfo>
        {
            Value = WithAmount(element.Value),
            Weight = element.Weight,
        }));
    }

    protected override void Refresh(Game? game)
    {
        base.Refresh(game);
        var shop = UserData.Data.Shop;
        var isShown = M.Data.TryGetMileage(shop.MileageRank, out var rank) && UserData.Data.IsUnlockedContents(ContentsType.MileageShop) && GameData is not null;
        E.SetActive(_pivot, isShown);
        if (_layoutElement.Exists()) _layoutElement.IsIgnored = !isShown;
        if (!isShown) return;

        E.SetText(_textRefreshTime, C.GetTimeRemainMessage(Math.Ceiling((C.NextMidnight - Timestamp.Now).TotalSeconds)));
        E.SetText(_textRank, $"{shop.MileageRank}");
        E.SetGauge(_gaugeExp, shop.MileageExp, new MinMaxFloat(0f, rank.NextExp));
        E.SetText(_textExp, $"{shop.MileageExp:N0}/{rank.NextExp:N0}");
        E.SetTextKey(_textDesc, "mileage_desc", rank.AdsReward);
        E.SetToggle(_toggleMaxRank, shop.MileageRank >= M.MileageRankMax);
        if (shop.RefreshMileageProducts(_shopId, pvs.Length, forced: false) == ResultCode.Success && _turn.Exists()) _turn.Play();
        ReplaceFinishedCards(shop);
        ShowOffers(shop);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        MonetizationManager.OnPurchased += Refresh;
        UIManager.Instance.OnTimeSeconds += Refresh;
        _save = UserData.Data;
        _save.OnGemChanged += Refresh;
        _save.OnCardChanged += OnCardChanged;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        MonetizationManager.OnPurchased -= Refresh;
        UIManager.Instance.OnTimeSeconds -= Refresh;
        if (_save is null) return;
        _save.OnGemChanged -= Refresh;
        _save.OnCardChanged -= OnCardChanged;
    }

    /// <summary>Copies of a complete card are worth nothing: gems take their place. There is only one offer of gems.</summary>
    private void ReplaceFinishedCards(UserShop shop)
    {
        _finished.Clear();
        foreach (var offer in shop.CustomProducts)
        {
            if (offer.ShopId == _shopId && offer.Elements is [{ Type: MasterElementType.Card } card, ..] && GameData!.GetCardData(card.Id).Level >= M.CardLevelMax) _finished.Add(offer);
        }
        foreach (var offer in _finished)
        {
            shop.RemoveCustomProductOf(_shopId, offer.StateId ?? "");
            shop.SetCustomProduct(new() { ShopId = _shopId, StateId = offer.StateId, PlacementId = GemPlace, Elements = [new() { Type = MasterElementType.Gem }] });
        }
    }

    private void ShowOffers(UserShop shop)
    {
        var shown = 0;
        foreach (var offer in shop.CustomProducts)
        {
            if (offer.ShopId != _shopId || shown == pvs.Length) continue;
            var card = pvs[shown++];
            card.Set(MasterGameModeType.Main, _shopId, offer.PlacementId, offer);
            E.SetActive(card, true);
        }
        for (; shown < pvs.Length; shown++) E.SetActive(pvs[shown], false);
    }

    /// <summary>How much of it an offer holds. Of items and cards it may be any of the grade.</summary>
    private static ElementInfo WithAmount(ElementId id)
    {
        var info = ElementInfo.FromElementId(id);
        var bundle = id.Type switch
        {
            MasterElementType.Gem => "gem",
            MasterElementType.Blessing => "blessing",
            MasterElementType.ExStar => "ex_star",
            MasterElementType.MagicClock => id.Id == 1 ? "clock_gold" : "clock",
            MasterElementType.ChallengeExTicket => "ch_ticket",
            MasterElementType.SpellBook => "spell_book",
            _ => null,
        };
        if (bundle is null) return info with { Id = -1, FreeCount = LargeNumber.One };
        return MonetizationManager.TryGetRewardData("rw_pr_mile_" + bundle, out var reward) ? info with { FreeCount = reward.Element.FreeCount } : info;
    }
}
