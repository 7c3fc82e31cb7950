using Engine;
using static HollowLantern.UICachingType;

namespace HollowLantern;

/// <summary>What is in a surprise box. Who leaves it leaves it for good.</summary>
[UIResourcePath("UI/Surprise", "UISurprise"), UIManage(UIInstanceType.Multi, NonCaching)]
public sealed class UISurprise : UIPopup
{
    [Field] private ToggleComponent? _toggleMiningReward;
    [Field] private ProductView _product = null!;
    [Field] private ElementPanel _rewards = null!;
    [Field] private LocalizationText? _textRemainCount;

    public event Action? OnReceive, OnCancel;

    public void Set(UserData.IReadOnlyGameData? gameData, UserData.SurpriseBoxData data, List<ElementInfo> rewards)
    {
        var isMined = data.type == 0;
        E.SetToggle(_toggleMiningReward, isMined);
        _product.OnPurchaseSucceeded -= OnPurchaseSucceeded;
        _product.OnPurchaseSucceeded += OnPurchaseSucceeded;
        _product.OnPurchaseFailed -= OnPurchaseFailed;
        _product.OnPurchaseFailed += OnPurchaseFailed;
        _product.Set(MasterGameModeType.None, M.ShopId_Surprise, data.type, isMined ? UserData.Data.Shop.GetCustomProduct(M.ShopId_Surprise, 0) : null);
        _rewards.SetElements(rewards);
        var left = gameData is null ? 0 : gameData.SurpriseData.RewardRemainCount + 1 + gameData.SurpriseBoxes.Count(static box => box.BoxType == MasterSurpriseBoxType.Reward);
        if (_textRemainCount.Exists()) _textRemainCount.Argument = left;
    }

    public void OnClickCancel()
    {
        OnCancel.SafeInvoke();
        Close();
    }

    protected override void OnClickDimmedScreen() { }

    protected override bool OnBackKey()
    {
        if (IsInteractable) Close();
        return true;
    }

    private void OnPurchaseSucceeded(ProductView product, RewardResultInfo? rewards) => Receive();
    private void OnPurchaseFailed(ProductView product, ResultCode code) => Receive();

    private void Receive()
    {
        OnReceive.SafeInvoke();
        Close();
    }
}
