using System.Numerics;

namespace Engine;

/// <summary>Children in cells of one size, row by row from the upper left, or from the lower one.</summary>
public sealed class GridLayout : LayoutGroup
{
    private Vector2 _cellSize = new(100f, 100f), _spacing;
    private int _columns;
    private bool _centersLastRow, _fillsUpwards;

    public Vector2 CellSize { get => _cellSize; set => Set(ref _cellSize, value); }
    public Vector2 Spacing { get => _spacing; set => Set(ref _spacing, value); }

    /// <summary>A fixed number of columns; 0 takes as many as fit the width.</summary>
    public int Columns { get => _columns; set => Set(ref _columns, Math.Max(0, value)); }

    /// <summary>A last row that isn't full stands in the middle instead of below the first columns.</summary>
    public bool CentersLastRow { get => _centersLastRow; set => Set(ref _centersLastRow, value); }

    /// <summary>The first row is the lowest one.</summary>
    public bool FillsUpwards { get => _fillsUpwards; set => Set(ref _fillsUpwards, value); }

    private protected override LayoutSize MeasureItems(int axis)
    {
        if (axis == 0)
        {
            var preferred = Length(0, _columns > 0 ? Math.Min(_columns, Items.Count) : (int)MathF.Ceiling(MathF.Sqrt(Items.Count)));
            return new(_columns > 0 ? preferred : Length(0, 1), preferred, 0f);
        }
        var columns = ColumnsNow;
        var height = Length(1, (Items.Count + columns - 1) / columns);
        return new(height, height, 0f);
    }

    internal override void Arrange(int axis)
    {
        var columns = ColumnsNow;
        var cells = axis == 0 ? Math.Min(columns, Items.Count) : (Items.Count + columns - 1) / columns;
        var start = StartOf(axis) + Math.Max(0f, Rect!.Size[axis] - Length(axis, cells)) * AlignmentOn(axis);
        var pitch = _cellSize[axis] + _spacing[axis];
        var missing = _centersLastRow && axis == 0 && Items.Count > columns ? (columns - Items.Count % columns) % columns : 0;
        for (var i = 0; i < Items.Count; i++)
        {
            var cell = axis == 0 ? i % columns : _fillsUpwards ? cells - 1 - i / columns : i / columns;
            var shift = i >= Items.Count - Items.Count % columns ? missing * pitch / 2f : 0f;
            Place(Items[i], axis, start + cell * pitch + shift, _cellSize[axis]);
        }
    }

    private int ColumnsNow
    {
        get
        {
            if (_columns > 0) return _columns;
            var pitch = _cellSize.X + _spacing.X;
            return pitch <= 0f ? Math.Max(1, Items.Count) : Math.Max(1, (int)((Rect!.Size.X - Padding.Width + _spacing.X + 0.001f) / pitch));
        }
    }

    private float Length(int axis, int cells) =>
        PaddingOn(axis) + Math.Max(0f, cells * (_cellSize[axis] + _spacing[axis]) - _spacing[axis]);
}
