using Engine;

namespace HollowLantern;

/// <summary>The pages of a walk in the garden. The last one may open later than the others; until then nothing leads to it.</summary>
public sealed class GardenPages : UIComponent
{
    [Field] private SwipePanel _pager = null!;

    /// <summary>What the last page needs.</summary>
    [Field] private ContentsType _lastContents;

    /// <summary>The save that it listens to; another one may be loaded meanwhile.</summary>
    private UserData _save = UserData.Data;

    protected override void OnCreate() => _pager.MoveToIndexImmediately(0);

    protected override void OnEnable()
    {
        _save = UserData.Data;
        _save.OnUnlockedContentsChanged += Refresh;
        Refresh();
    }

    protected override void OnDisable() => _save.OnUnlockedContentsChanged -= Refresh;

    private void Refresh() =>
        _pager.IndexRange = new(0, UserData.Data.IsUnlockedContents(_lastContents) ? _pager.Count - 1 : _pager.Count - 2);
}
