using Engine;

namespace QuenAsset;

/// <summary>The tabs of a pager: of the buttons below it, each leads to its page and has its toggle on while that page is seen.</summary>
public sealed class PageTabs : Component
{
    [Field] private SwipePanel _pager = null!;

    private readonly List<ToggleComponent> _tabs = [];

    protected override void OnCreate()
    {
        Object.GetAllBelow(_tabs, includeInactive: true);
        for (var i = 0; i < _tabs.Count; i++)
        {
            var page = i;
            if (_tabs[i].Get<Button>() is { } button) button.Clicked += () => _pager.MoveToIndex(_pager.IndexRange.Min + page);
        }
        _pager.OnChangeIndex += (_, index) => Show(index);
        Show(_pager.Index);
    }

    private void Show(int index)
    {
        for (var i = 0; i < _tabs.Count; i++) E.SetToggle(_tabs[i], i == index - _pager.IndexRange.Min);
    }
}
