using Engine;

namespace HollowLantern;

/// <summary>A collection on shelves. As many things stand side by side as there is room for.</summary>
public abstract class ProfileGridPanel : UIComponent, IScrollController
{
    [Field] private protected ScrollPanel _scrollPanel = null!;
    [Field] private protected ElementScrollComponentRow _viewRow = null!;

    public string? UserId { get; set; }

    protected int RowItemCount { get; private set; }

    public void Set(string? userId)
    {
        UserId = userId;
        if (IsLive) Refresh();
    }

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
        var count = _viewRow.CountIn(_scrollPanel.Rect!.Size.X);
        if (count == RowItemCount) return false;
        RowItemCount = count;
        return true;
    }
}
