using Engine;

namespace HollowLantern;

/// <summary>Something that can be chosen in a <see cref="CellRow{T}"/>.</summary>
public interface ICell<T>
{
    event Action<T>? OnSelect;
}

/// <summary>Equal things side by side. How many, the list's owner says.</summary>
public abstract class CellRow<T> : ScrollComponent, IScrollMultiItem where T : ScrollComponent, ICell<T>
{
    /// <summary>The first cell, of which the others are copies.</summary>
    [Field] private T _view = null!;

    private readonly List<T> _views = [];
    private int _itemCount;

    /// <summary>Hears which cell was tapped. What it throws reaches whoever tapped.</summary>
    public event Action<T>? OnSelect;

    public IReadOnlyList<T> Views => _views;

    /// <summary>How many cells stand side by side in a row of this width.</summary>
    public int CountIn(float width)
    {
        var layout = _view.Object.Parent!.Get<HorizontalLayout>()!;
        return Count(width + layout.Rect!.SizeDelta.X - layout.Padding.Width, _view.Rect!.Size.X, layout.Spacing);
    }

    public static int Count(float room, float width, float spacing) =>
        width <= 0f || room < width ? 0 : 1 + (int)((room - width) / (width + Math.Max(spacing, 0f)));

    public int GetItemCount() => 0;

    /// <summary>The cells are given theirs one by one.</summary>
    public override void SetData(object? raw) { }

    public void OnBeforeSetData(int itemCount) { }
    public virtual void OnAfterSetData(int itemCount) { }

    public IReadOnlyList<ScrollComponent?> GetComponents(int itemCount)
    {
        if (_views.Count == 0) Add(_view);
        while (_views.Count < itemCount)
        {
            var cell = Scene.Instantiate(_view, _view.Object.Parent);
            cell.Object.SetName(_view.Object.Name, _views.Count);
            cell.SetData(null);
            Add(cell);
        }
        for (var i = itemCount; i < _itemCount; i++) _views[i].SetData(null); // The list has become narrower.
        _itemCount = itemCount;
        return _views;
    }

    private void Add(T cell)
    {
        cell.OnSelect += Select;
        _views.Add(cell);
    }

    private void Select(T cell) => OnSelect?.Invoke(cell);
}
