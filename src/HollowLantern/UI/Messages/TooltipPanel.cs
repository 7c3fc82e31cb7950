using Engine;

namespace HollowLantern;

/// <summary>A bubble that a tap anywhere closes.</summary>
public sealed class TooltipPanel : HelpBubble, IPointerClick
{
    /// <summary>Takes the taps beside it.</summary>
    [Field] private UIPanel? _background;

    public void OnClickClose()
    {
        if (!IsTransitioning) Hide();
    }

    /// <summary>A tap on the bubble itself, which covers what lies there: a second one, too quick to see it, shall not mean that.</summary>
    public void OnPointerClick(PointerEvent pointer) => OnClickClose();

    protected override void OnBeginShow()
    {
        base.OnBeginShow();
        if (_background.Exists()) _background.Show();
    }

    protected override void OnBeginHide()
    {
        base.OnBeginHide();
        if (_background.Exists()) _background.Hide();
    }
}
