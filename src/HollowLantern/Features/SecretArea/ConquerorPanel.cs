using Engine;

namespace HollowLantern;

/// <summary>Simulation room and, once it is expanded, the civilisations of the explored seas.</summary>
public sealed class ConquerorPanel : ExpandingContents
{
    [Field] private SwipePanel? _swipePanel;

    protected override long NoticeState => UserState.Content_Ruler;

    public override void OnClickExpansion()
    {
        base.OnClickExpansion();
        HoldPages();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        // A page that was seen needs no mark any more.
        if (_swipePanel.Exists()) _swipePanel.OnChangeIndex += static (pager, page) => pager.Components[page]?.Get<StateSetter>()?.SetState(1);
    }

    protected override void Refresh(Game? game)
    {
        base.Refresh(game);
        HoldPages();
    }

    /// <summary>Until then there is nothing beyond the first page.</summary>
    private void HoldPages()
    {
        if (!_swipePanel.Exists()) return;
        _swipePanel.IsInteractable = IsExpanded;
        if (!IsExpanded) _swipePanel.MoveToIndexImmediately(0);
    }
}
