using Engine;

namespace HollowLantern;

/// <summary>The buffs of a festival, and the products that bring them.</summary>
public sealed class MainEventBuffPanel : MainEventPanel
{
    [Field] private MainEventBuffView _view = null!;
    [Field] private ProductView[] _products = [];
    [Field] private WiredEvent _onBuff;

    private FlexibleList<MainEventBuffView>? _views;

    public override void Refresh()
    {
        if (!Object.IsActive) return;
        _view.Object.SetActive(false);
        _views ??= new(_view, 0);
        _views.Set(Data is null ? null : C.GetGachaElements(MasterGameModeType.Main, Data.Id + "_buff_point"), static (view, entry) =>
        {
            view.Set(entry.Value.Id);
            view.Object.SetActive(true);
        });
    }

    /// <summary>For the keys: the product of this place, without a question.</summary>
    public void Buy(int place)
    {
        if (_products[place].IsBuyable) _products[place].Purchase(null);
    }

    protected override void OnCreate()
    {
        foreach (var product in _products)
        {
            product.SkipRewardUI = true;
            product.OnPurchaseSucceeded += OnBought;
        }
    }

    protected override void OnEnable() => Refresh();

    /// <summary>The buff itself lights up in place of a popup.</summary>
    private void OnBought(ProductView product, RewardResultInfo? result)
    {
        if (result is null) return;
        foreach (var view in _views?.List ?? [])
        {
            if (view.Master.ByteBuffer is null || view.Master.Id != result.FirstReward.Id) continue;
            view.InvokeOnBuff();
            _onBuff.Invoke();
        }
    }
}
