using Engine;

namespace HollowLantern;

/// <summary>A row of a grid of elements. How many stand in it the list's owner says.</summary>
public sealed class ElementScrollComponentRow : ScrollComponent, IScrollMultiItem
{
    /// <summary>The first cell, of which the others are copies.</summary>
    [Field] private ElementScrollComponent _view = null!;

    private readonly List<ElementScrollComponent> _views = [];

    /// <summary>Hears which cell was tapped. What it throws reaches whoever tapped.</summary>
    public event Action<ElementScrollComponent>? OnSelect;

    public int GetItemCount() => 0;

    /// <summary>The cells are given theirs one by one.</summary>
    public override void SetData(object? raw) { }

    public void OnBeforeSetData(int itemCount) { }
    public void OnAfterSetData(int itemCount) { }

    public IReadOnlyList<ScrollComponent?> GetComponents(int itemCount)
    {
        if (_views.Count == 0) Add(_view);
        while (_views.Count < itemCount)
        {
            var cell = Scene.Instantiate(_view, _view.Object.Parent);
            cell.Set(default);
            Add(cell);
        }
        for (var i = itemCount; i < _views.Count; i++)
        {
            if (_views[i].Data.Info.IsValid) _views[i].Set(default); // The grid has become narrower.
        }
        return _views;
    }

    private void Add(ElementScrollComponent cell)
    {
        cell.OnSelect += Select;
        _views.Add(cell);
    }

    private void Select(ElementScrollComponent cell) => OnSelect?.Invoke(cell);
}
