using Engine;
using QuenAsset;

namespace HollowLantern;

/// <summary>Candidates side by side.</summary>
public abstract class DeckViewRow : ScrollComponent, IScrollMultiItem
{
    /// <summary>The first one, of which the others are copies.</summary>
    [Field] private DeckView _view = null!;

    private readonly List<DeckView> _views = [];

    public event Action<DeckView>? OnSelect;

    public int GetItemCount() => 0;

    /// <summary>The views are given theirs one by one.</summary>
    public override void SetData(object? raw) { }

    public void OnBeforeSetData(int itemCount) { }
    public void OnAfterSetData(int itemCount) { }

    public IReadOnlyList<ScrollComponent?> GetComponents(int itemCount)
    {
        if (_views.Count == 0) Add(_view);
        while (_views.Count < itemCount)
        {
            var copy = Scene.Instantiate(_view, _view.Object.Parent);
            copy.Object.SetName(_view.Object.Name, _views.Count);
            copy.Set(default);
            Add(copy);
        }
        return _views;
    }

    private void Add(DeckView view)
    {
        view.OnSelect += chosen => OnSelect.SafeInvoke(chosen);
        _views.Add(view);
    }
}
