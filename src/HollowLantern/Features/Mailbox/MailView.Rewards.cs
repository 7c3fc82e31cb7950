using Engine;

namespace HollowLantern;

/// <summary>What came with a letter, and taking it.</summary>
public sealed partial class MailView
{
    [Field] private ToggleComponent? _toggleReward, _toggleRewardMore, _toggleClaimable, _toggleClaimed;
    [Field] private ElementPanel? _rewards;

    /// <summary>So many are seen; all when it is 0.</summary>
    [Field] private int _rewardShowMax;
    [Field] private LocalizationText? _textRewardMore, _textClaimLockedMessage, _textClaimedTimestamp;

    private readonly List<ElementInfo> _rewardInfos = [];

    public void OnClickClaim()
    {
        if (Data is not { IsClaimable: true } mail) return;
        UIManager.Instance.SetLoading(this, true);
        _ = MainManager.Instance.ClaimMail(mail, (code, message, time) =>
        {
            UIManager.Instance.SetLoading(this, false);
            if (code == ResultCode.Success) OnClaimed(mail, time);
            else UIManager.Instance.ShowFailure(code, message);
        });
    }

    private void OnClaimed(MailData claimed, long time)
    {
        // The mailbox may have been loaded again meanwhile, and the view may show another letter.
        foreach (var mail in MainManager.Instance.MailboxData?.List ?? [])
        {
            if (mail.Message.Key == claimed.Message.Key) Mark(mail);
        }
        Mark(claimed);
        if (this.Exists() && Data is { } shown)
        {
            if (shown.Message.Key == claimed.Message.Key) Mark(shown);
            Set(shown);
        }
        MainManager.Instance.OnRefreshMailboxData();

        void Mark(MailData mail) => (mail.Status, mail.ClaimedTimestamp) = (MailData.StatusType.Claimed, time);
    }

    private void ShowRewards(MailData? mail)
    {
        var isThere = mail is { Message.IsRewardExist: true };
        var (isClaimed, isClaimable) = (isThere && mail!.Status == MailData.StatusType.Claimed, isThere && mail!.IsClaimable);
        CollectRewards(isThere ? mail!.Message : null);
        var count = _rewardInfos.Count;
        var left = _rewardShowMax > 0 ? Math.Max(count - _rewardShowMax, 0) : 0;
        E.SetToggle(_toggleReward, isThere);
        if (_rewards.Exists()) _rewards.SetElements(_rewardInfos.Take(count - left), new() { SetCompleted = isClaimed, SetLocked = isThere && !isClaimed && !isClaimable });
        E.SetToggle(_toggleRewardMore, left > 0);
        E.SetText(_textRewardMore, left > 0 ? $"+{left}" : "");
        E.SetToggle(_toggleClaimed, isClaimed);
        E.SetText(_textClaimedTimestamp, isClaimed && mail!.ClaimedTimestamp.IsValid ? C.GetFullTimeString((DateTime)mail.ClaimedTimestamp) : "");
        E.SetToggle(_toggleClaimable, isClaimable);
        E.SetText(_textClaimLockedMessage, isThere && !isClaimable ? Localization.Get(ReasonWhyNot(mail!, isClaimed)) : "");
    }

    /// <summary>Products are seen as what is in them.</summary>
    private void CollectRewards(AdminMessageData? message)
    {
        _rewardInfos.Clear();
        _rewardInfos.AddRange(message?.Rewards ?? []);
        foreach (var product in message?.ProductInfos ?? [])
        {
            if (MonetizationManager.TryGetPlacement(product.GameMode, product.ShopId, product.PlacementId, product.Stage, out var placement)) _rewardInfos.AddRange(placement.ProductData?.RewardData.Elements ?? []);
        }
    }

    private static string ReasonWhyNot(MailData mail, bool isClaimed) =>
        isClaimed ? "error_mail_already_claimed" : mail.Message.IsExpired ? "error_mail_expired" : "error_mail_version_invalid";
}
