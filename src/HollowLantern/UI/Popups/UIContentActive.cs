using Engine;

namespace HollowLantern;

/// <summary>Opens a content of the dimension for good, at a price that lasts. Each content has a template of its own.</summary>
[UIResourcePath("UI/Common", "UIContentActive"), UIManage(UIInstanceType.Multi, UICachingType.NonCaching)]
public sealed class UIContentActive : UIPopup
{
    private const float HoldSeconds = 3f;

    [Field] private ContentsType _contentsType;
    [Field] private LocalizationText? _textCost;

    /// <summary>What the wheel lifts now, and what it would lift afterwards.</summary>
    [Field] private LocalizationText? _textRate;

    /// <summary>The player has made sure.</summary>
    public event Action? OnActiveContent;

    /// <summary>What dimension stones are divided by from then on.</summary>
    private int? Penalty => _contentsType switch
    {
        ContentsType.Oracle => M.Data.OracleSetting.UnlockPenalty,
        ContentsType.Nexus => M.Data.NexusSetting.UnlockPenalty,
        ContentsType.Ragnarok => M.Data.RagnarokSetting.UnlockPenalty,
        _ => null,
    };

    public void OnClickActive()
    {
        if (Penalty is null) return;
        UICommon.OpenButton2TextKey("new_contents", "content_unlock_message", _ =>
        {
            OnActiveContent.SafeInvoke();
            Close();
        }, null, question => question.SetWarning(Localization.Get("content_unlock_warning"), HoldSeconds));
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        if (Penalty is not { } penalty) return;
        E.SetTextArgument(_textCost, $"{penalty:N0}");
        if (GameManager.Instance.Game is not { } game) return;
        Expression.WheelOfLifeDStone(isModeContent: false, game.GameData.SoulTotalDimension, game.UpgradeStatus, out var stones);
        E.SetTextKey(_textRate, "gate_rate", stones.Display(appendFloatingPointForSmallNumber: true), (stones / penalty).Display(appendFloatingPointForSmallNumber: true));
    }
}
