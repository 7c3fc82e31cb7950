using Engine;
using static HollowLantern.UICachingType;

namespace HollowLantern;

/// <summary>A mystic card is made or enhanced. All that is seen lies in the way in; at its end the screen closes by itself.</summary>
[UIResourcePath("UI/Card", "UICard_fx"), UIManage(UIInstanceType.Multi, NonCaching)]
public sealed partial class UICardFx : UIPopup
{
    [Field] private ElementView? _view;
    [Field] private LocalizationText? _textBefore, _textAfter;

    /// <summary>The card in large.</summary>
    [Field] private Image? _great;

    /// <param name="beforeText">The step that it leaves, or null for a new card.</param>
    public void Set(ElementInfo info, string? beforeText, string? afterText)
    {
        E.SetInfo(_view, info);
        GreatPicture.Show(_great, info);
        E.SetText(_textBefore, beforeText ?? "");
        E.SetText(_textAfter, afterText ?? "");
    }

    protected override void OnEndShow()
    {
        base.OnEndShow();
        Close();
    }

    /// <summary>It lasts as long as it lasts.</summary>
    protected override void OnClickDimmedScreen() { }
}
