using Engine;
using QuenAsset;

namespace HollowLantern;

/// <summary>A collection on shelves. As many things stand side by side as there is room for.</summary>
public abstract class ProfileGridPanel : UIComponent, IScrollController
{
    [Field] private protected ScrollPanel _scrollPanel = null!;
    [Field] private RectTransform _content = null!;

    /// <summary>One of the things in a row; its width counts.</summary>
    [Field] private ElementScrollComponent _view = null!;
    [Field] private protected ElementScrollComponentRow _viewRow = null!;

    /// <summary>In units: left, right, and between the things.</summary>
    [Field] private Padding _padding;
    [Field] private float _spacing;

    public string? UserId { get; set; }

    protected int RowItemCount { get; private set; }

    public void Set(string? userId)
    {
        UserId = userId;
        if (IsLive) Refresh();
    }

    /// <summary>How many things of a width stand in a row.</summary>
    public static int CountInRow(float room, float width, float spacing) =>
        width <= 0f || room < width ? 0 : 1 + (int)((room - width) / (width + Math.Max(spacing, 0f)));

    public abstract void Refresh();
    public abstract int GetDataCount();
    public abstract object? GetData(int index);
    public abstract ScrollComponent? GetTemplate(int index);

    public int GetItemCount(ScrollComponent template) => template == _viewRow ? RowItemCount : 0;

    protected override void OnCreate()
    {
        _scrollPanel.Controller = this;
        Measure();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        Refresh();
    }

    /// <summary>The page may get its width only after it was shown.</summary>
    protected override void OnRectChange()
    {
        base.OnRectChange();
        if (Measure() && IsLive) Refresh();
    }

    private bool Measure()
    {
        if (!_content.Exists() || !_view.Exists()) return false;
        var count = CountInRow(_content.Size.X - _padding.Left - _padding.Right, _view.rectTransform.Size.X, _spacing);
        if (count == RowItemCount) return false;
        RowItemCount = count;
        return true;
    }
}
