using Engine;

namespace HollowLantern;

/// <summary>A stage that a tap folds up, so that the sheet below it gets the room. Another tap opens it.</summary>
public sealed class FoldingStage : UIComponent
{
    private const float Duration = 0.26f;

    /// <summary>What begins below the stage.</summary>
    [Field] private RectTransform _sheet = null!;

    /// <summary>What is left of it: frame and footboard.</summary>
    [Field] private float _foldedHeight = 96f;

    private float _height, _sheetTop, _folded;

    public bool IsFolded { get; private set; }

    private RectTransform Stage => Rect!;

    public void Toggle()
    {
        if (!App.Pointer.IsDoubleClick) Fold(!IsFolded);
    }

    public void Fold(bool isFolded)
    {
        if (_height == 0f) (_height, _sheetTop) = (Stage.SizeDelta.Y, _sheet.OffsetMax.Y);
        (IsFolded, Enabled) = (isFolded, true);
    }

    protected override void OnUpdate()
    {
        if (_height == 0f)
        {
            Enabled = false;
            return;
        }
        var goal = IsFolded ? 1f : 0f;
        var step = App.Clock.UnscaledDelta / Duration;
        _folded = _folded < goal ? Math.Min(_folded + step, goal) : Math.Max(_folded - step, goal);
        // Fast at first, then it settles.
        var part = IsFolded ? 1f - (1f - _folded) * (1f - _folded) : _folded * _folded;
        var up = part * (_height - _foldedHeight);
        Stage.SizeDelta = Stage.SizeDelta with { Y = _height - up };
        _sheet.OffsetMax = _sheet.OffsetMax with { Y = _sheetTop + up };
        if (_folded == goal) Enabled = false;
    }
}
