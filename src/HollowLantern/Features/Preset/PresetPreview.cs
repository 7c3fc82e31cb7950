using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>A little picture of an arrangement: a grid of lights.</summary>
public sealed class PresetPreview : UIComponent
{
    /// <param name="IsExpansion">It belongs to what came later, which has colours of its own.</param>
    public readonly record struct PreviewCellData(bool IsExpansion, MasterExtendedGradeType Grade);

    /// <param name="Cells">Row by row, from the upper left.</param>
    public readonly record struct PreviewData(int Width, int Height, PreviewCellData[]? Cells);

    [Field] private PresetPreviewCell _cell = null!;

    /// <summary>From one light to the next.</summary>
    [Field] private float _gap;
    [Field] private GradeColorAsset _colorAsset = null!;
    [Field] private GradeColorAsset _colorAssetExpansion = null!;

    private FlexibleList<PresetPreviewCell>? _cells;

    public void Set(PreviewData data)
    {
        _cell.Object.SetActive(false);
        _cells ??= new(_cell, size: 0);
        _cells.Begin();
        var middle = new Vector2(data.Width - 1, data.Height - 1) * 0.5f;
        for (var row = 0; row < data.Height; row++)
        {
            for (var column = 0; column < data.Width; column++)
            {
                var index = row * data.Width + column;
                var cell = data.Cells is { } cells && index < cells.Length ? cells[index] : default;
                var view = _cells.Next;
                view.Set((cell.IsExpansion ? _colorAssetExpansion : _colorAsset).Get(cell.Grade));
                view.rectTransform.AnchoredPosition = new Vector2(column - middle.X, middle.Y - row) * _gap;
                view.Object.SetActive(true);
            }
        }
        _cells.End();
    }
}
