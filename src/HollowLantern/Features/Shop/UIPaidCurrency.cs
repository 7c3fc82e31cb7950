using Engine;

namespace HollowLantern;

/// <summary>How much of what the player owns was paid for.</summary>
[UIResourcePath("UI/Common", "UIPaidCurrency"), UIManage(UIInstanceType.Single, UICachingType.NonCaching)]
public sealed class UIPaidCurrency : UIPopup
{
    [Field] private LocalizationText? _textPaidPrismKey, _textFreePrismKey, _textPaidGem, _textFreeGem;

    protected override void OnOpen()
    {
        base.OnOpen();
        var (keys, gems) = (UserData.Data.PrismKey, UserData.Data.Gem);
        E.SetText(_textPaidPrismKey, $"x{keys.PaidCount:N0}");
        E.SetText(_textFreePrismKey, $"x{keys.FreeCount:N0}");
        E.SetText(_textPaidGem, $"x{gems.PaidCount:N0}");
        E.SetText(_textFreeGem, $"x{gems.FreeCount:N0}");
    }
}
