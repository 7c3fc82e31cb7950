using Engine;

namespace HollowLantern;

/// <summary>Hangs beside the sign of a stage and leads to another page. It is gone while that page is closed.</summary>
public sealed class StageWay : UIComponent
{
    [Field] private int _page;
    [Field] private SceneObject _face = null!;

    private SwipePanel? _pager;

    public void OnClickWay() => _pager?.MoveToIndex(_page);

    protected override void OnEnable()
    {
        _pager = GetAbove<SwipePanel>();
        _pager?.OnRefresh += OnPagesChanged;
        if (_pager is not null) OnPagesChanged(_pager);
    }

    protected override void OnDisable() => _pager?.OnRefresh -= OnPagesChanged;

    private void OnPagesChanged(SwipePanel pager)
    {
        var isOpen = pager.IndexRange.Contains(_page);
        if (_face.IsActiveSelf != isOpen) _face.SetActive(isOpen);
    }
}
