using System.Numerics;

namespace Engine;

/// <summary>How the written line looks: caret, selection, and the part of a long text that the field has room for.</summary>
public partial class InputField
{
    private CaretMark? _mark;
    private float _shift;

    /// <summary>Where the player writes, for the window of an input method.</summary>
    Rect IKeyTarget.CaretArea
    {
        get
        {
            if (!Line.Exists() || GetAbove<Canvas>() is not { } canvas) return default;
            var caret = Line.CaretAt(_editor.Caret);
            var low = canvas.ToScreen(Line.Transform.ToWorld(new(caret.XMin, caret.YMin, 0f)));
            var high = canvas.ToScreen(Line.Transform.ToWorld(new(caret.XMax, caret.YMax, 0f)));
            return Engine.Rect.MinMax(low.X, low.Y, high.X, high.Y);
        }
    }

    private void Show()
    {
        if (!IsCreated || !Line.Exists()) return;
        var (start, end) = (_editor.SelectionStart, _editor.SelectionEnd);
        Line.Content = _composed.Length == 0 ? Value : string.Concat(Value.AsSpan(0, start), _composed, Value.AsSpan(end));
        Placeholder.OrNull()?.SetActive(Line.Content.Length == 0);

        var caret = Line.CaretAt(_composed.Length == 0 ? _editor.Caret : start + _composed.Length);
        Follow(caret.X);
        if (!IsFocused)
        {
            if (_mark.Exists()) _mark.Enabled = false;
            return;
        }
        var mark = _mark.OrNull() ?? FindMark();
        (mark.Enabled, mark.Color) = (true, CaretColor);
        if (_composed.Length == 0) mark.Set(caret, Between(start, end), default);
        else mark.Set(caret, default, Between(start, start + _composed.Length));
    }

    private Rect Between(int start, int end)
    {
        var first = Line!.CaretAt(start);
        return first with { Width = Line.CaretAt(end).X - first.X };
    }

    /// <summary>Moves a text that is too long under its clip, so that the caret shows and no room is left empty.</summary>
    private void Follow(float caret)
    {
        var area = Line!.Rect!.Area;
        if (area.Width <= 0f) return; // Not laid out yet.
        var shift = Math.Clamp(_shift, caret - area.XMax, caret - area.XMin);
        shift = Math.Clamp(shift, Math.Min(0f, Line.CaretAt(0).X - area.XMin), Math.Max(0f, Line.CaretAt(Line.Content.Length).X - area.XMax));
        if (!IsFocused) shift = 0f;
        if (shift == _shift) return;
        Line.Rect.AnchoredPosition -= new Vector2(shift - _shift, 0f);
        _shift = shift;
    }

    private CaretMark FindMark()
    {
        if (Line!.Object.GetBelow<CaretMark>(includeInactive: true) is { } copied) return _mark = copied;
        var made = Scene.Create("Caret", Line.Object, isRect: true);
        (made.Rect!.AnchorMin, made.Rect.AnchorMax, made.Rect.SizeDelta, made.Rect.Pivot) = (Vector2.Zero, Vector2.One, Vector2.Zero, Line.Rect!.Pivot);
        _mark = made.Add<CaretMark>();
        _mark.IsRaycastTarget = false;
        return _mark;
    }
}
