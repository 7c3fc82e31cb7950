using Engine;

namespace HollowLantern;

/// <summary>A list of elements with their names and plain counts, as of what a draw may give.</summary>
public sealed class ElementCountPanel : UIComponent
{
    [Field] private ScrollPanel _scrollPanel = null!;
    [Field] private ElementCountView _view = null!;

    public void Set(IEnumerable<ElementCountView.ViewData>? dataList) => _scrollPanel.Show(dataList, _view);
}
