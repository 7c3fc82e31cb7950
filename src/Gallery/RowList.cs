using System.Numerics;
using Engine;

namespace Gallery;

/// <summary>
/// A column of rows of one height, however many: only as many exist as the window shows, and they are filled anew as they
/// come in at the other side.
/// </summary>
public sealed class RowList : ScrollView
{
    [Field(IsRequired = true)] private SceneObject _row = null!;
    [Field] private int _count;
    [Field] private float _spacing = 8f;

    private SceneObject[] _views = [];
    private int[] _shown = [];
    private Vector2 _filledAt = new(float.NaN);

    /// <summary>Fills a row's view with the data at an index.</summary>
    public Action<SceneObject, int>? Fill { get; set; }

    public int Count
    {
        get => _count;
        set
        {
            _count = Math.Max(0, value);
            Refresh();
        }
    }

    /// <summary>How many views exist for all the rows.</summary>
    public int ViewCount => _views.Length;

    private float Pitch => _row.Rect!.Size.Y + _spacing;

    /// <summary>Fills all rows that show again.</summary>
    public void Refresh()
    {
        Array.Fill(_shown, -1);
        _filledAt = new(float.NaN);
    }

    /// <summary>Puts a row at the top of the window.</summary>
    public void ShowRow(int index)
    {
        StopMovement();
        VerticalPosition = 1f - Math.Clamp(index * Pitch / Math.Max(1f, Content!.Size.Y - View.Size.Y), 0f, 1f);
    }

    protected override void OnRectChange()
    {
        base.OnRectChange();
        Refresh();
    }

    protected override void OnAfterUpdate()
    {
        base.OnAfterUpdate();
        if (Content!.AnchoredPosition == _filledAt) return;
        Content.SetSize(1, Math.Max(0f, _count * Pitch - _spacing));
        _filledAt = Content.AnchoredPosition;
        MakeViews();
        var first = Math.Max(0, (int)(_filledAt.Y / Pitch));
        for (var i = first; i < first + _views.Length; i++) Place(i);
    }

    private void MakeViews()
    {
        var needed = Math.Min(_count, (int)(View.Size.Y / Pitch) + 2);
        if (needed <= _views.Length) return;
        _row.SetActive(false);
        var made = _views.Length;
        Array.Resize(ref _views, needed);
        for (; made < needed; made++) _views[made] = Scene.Instantiate(_row, Content!.Object);
        _shown = new int[needed];
        Array.Fill(_shown, -1);
    }

    /// <summary>Each index has its view: the one that is free when the row comes in.</summary>
    private void Place(int index)
    {
        var slot = index % _views.Length;
        if (_shown[slot] == index) return;
        _shown[slot] = index;
        var view = _views[slot];
        view.SetActive(index < _count);
        if (index >= _count) return;
        view.Rect!.AnchoredPosition = view.Rect.AnchoredPosition with { Y = -index * Pitch };
        Fill?.Invoke(view, index);
    }
}
