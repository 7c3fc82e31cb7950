using Engine;

namespace HollowLantern;

/// <summary>A board that waits, so small that only the colours of its grades are seen.</summary>
public sealed class TruthPathGridPreview : UIComponent
{
    [Field] private GradeColorAsset _colorAsset = null!;
    [Field] private Color _startCellColor, _endCellColor, _commonCellColor, _redCellColor;
    [Field] private ToggleComponent? _toggleSelect;

    /// <summary>Holds a picture for each cell, row by row.</summary>
    [Field] private SceneObject _board = null!;

    private readonly List<Image> _cells = [];

    public event Action<TruthPathGridPreview>? OnSelect;

    /// <summary>Its place in the player's list.</summary>
    public int Index { get; internal set; }

    public bool IsSelected
    {
        get;
        set
        {
            field = value;
            E.SetToggle(_toggleSelect, value);
        }
    }

    public void OnClickButton() => OnSelect.SafeInvoke(this);

    public void Set(UserData.TruthPathGridData data)
    {
        if (_cells.Count == 0) _board.GetAllBelow(_cells, includeInactive: true);
        for (var i = 0; i < _cells.Count; i++)
        {
            if (i >= (data.Cells?.Length ?? 0)) continue;
            var cell = data.Cells![i];
            var grade = new GradeId(Math.Abs(cell)).Grade;
            _cells[i].Color = i == data.Start ? _startCellColor
                : i == data.End ? _endCellColor
                : cell < 0 ? _redCellColor
                : grade == MasterExtendedGradeType.Common ? _commonCellColor
                : _colorAsset.Get(grade);
        }
    }
}
