using Engine;

namespace HollowLantern;

/// <summary>A bubble that a tap anywhere closes.</summary>
public sealed class TooltipPanel : HelpBubble
{
    /// <summary>Takes the tap.</summary>
    [Field] private UIPanel? _background;

    public void OnClickClose()
    {
        if (!IsTransitioning) Hide();
    }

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
