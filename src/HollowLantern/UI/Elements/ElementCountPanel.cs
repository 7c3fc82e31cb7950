using Engine;

namespace HollowLantern;

/// <summary>A list of elements with their names and plain counts, as of what a draw may give.</summary>
public sealed class ElementCountPanel : UIComponent, IScrollController
{
    [Field] private ScrollPanel _scrollPanel = null!;
    [Field] private ElementCountView _view = null!;

    /// <summary>Boxed once, as the list takes them at every move.</summary>
    private readonly List<object> _dataList = [];

    public void Set(IEnumerable<ElementCountView.ViewData>? dataList)
    {
        _scrollPanel.Controller = this;
        _dataList.Clear();
        foreach (var data in dataList ?? []) _dataList.Add(data);
        _scrollPanel.MarkDataUpdated();
    }

    public int GetDataCount() => _dataList.Count;
    public object? GetData(int index) => index >= 0 && index < _dataList.Count ? _dataList[index] : null;
    public ScrollComponent GetTemplate(int index) => _view;
}
