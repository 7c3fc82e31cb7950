namespace QuenAsset;

/// <summary>A list of one kind of row, without a controller of one's own.</summary>
public sealed partial class ScrollPanel
{
    private ItemList? _items;

    /// <summary>Shows these from now on. Rows whose data is the same as before don't draw again.</summary>
    /// <param name="row">The template's own row, of which the list makes copies.</param>
    public void Show<T>(IEnumerable<T>? items, ScrollComponent<T>? row) where T : struct => ShowGrid(items, row, 0);

    /// <summary>The same with several side by side, in a row that holds cells.</summary>
    /// <param name="columns">How many; 0 leaves it to the row.</param>
    public void ShowGrid<T>(IEnumerable<T>? items, ScrollComponent? row, int columns) where T : struct
    {
        _items ??= new();
        _items.Take(items ?? [], row, columns);
        Controller = _items;
        MarkDataUpdated();
    }

    /// <summary>Draws every row anew, also those with equal data.</summary>
    public void Refresh()
    {
        _isRefreshed = true;
        MarkDataUpdated();
    }

    private sealed class ItemList : IScrollController
    {
        /// <summary>Boxed once, as the list takes them at every move.</summary>
        private readonly List<object> _items = [];
        private ScrollComponent? _row;
        private int _columns;

        public void Take<T>(IEnumerable<T> items, ScrollComponent? row, int columns) where T : struct
        {
            (_row, _columns) = (row, columns);
            _items.Clear();
            foreach (var item in items) _items.Add(item);
        }

        public int GetDataCount() => _items.Count;
        public object? GetData(int index) => index >= 0 && index < _items.Count ? _items[index] : null;
        public ScrollComponent? GetTemplate(int index) => _row;
        public int GetItemCount(ScrollComponent template) => _columns;
    }
}
