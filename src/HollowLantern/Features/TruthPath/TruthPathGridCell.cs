using Engine;

namespace HollowLantern;

/// <summary>A cell of the board.</summary>
public sealed class TruthPathGridCell : UIComponent
{
    /// <summary>"start", "finish" or "normal".</summary>
    [Field] private ToggleGroupComponent _toggleState = null!;

    /// <summary>The grade in small letters; "none" for a red cell.</summary>
    [Field] private ToggleGroupComponent _toggleGrade = null!;
    [Field] private IconLoader? _icon;
    [Field] private LocalizationText? _textDesc;
    [Field] private ToggleComponent? _toggleSelect, _togglePath, _toggleHighlight;

    /// <summary>The spirit has stepped on a cell that gives, or on one that takes.</summary>
    [Field] private WiredEvent _onMove, _onPrick;
    [Field] private FxPlayer? _fxFinish;

    public event Action<TruthPathGridCell>? OnSelect;

    public int Index { get; internal set; }
    public bool IsRed { get; private set; }
    public FxPlayer? FxFinish => _fxFinish;

    public void OnClickButton() => OnSelect.SafeInvoke(this);

    public void InvokeOnMove()
    {
        if (IsRed) _onPrick.Invoke();
        else _onMove.Invoke();
    }

    public void SetSelect(bool isOn) => E.SetToggle(_toggleSelect, isOn);
    public void SetPath(bool isOn) => E.SetToggle(_togglePath, isOn);
    public void SetHighlight(bool isOn) => E.SetToggle(_toggleHighlight, isOn);

    internal void SetEnd(bool isStart)
    {
        IsRed = false;
        _toggleState.Value = isStart ? "start" : "finish";
    }

    internal void SetBonus(int value, UserData.IReadOnlyGameData data)
    {
        _toggleState.Value = "normal";
        if (!TruthPathBoard.TryRead(value, out var cell)) return;
        IsRed = cell.IsRed;
        _toggleGrade.Value = cell.IsRed ? "none" : cell.Grade.ToString().ToLowerInvariant();
        E.LoadIcon(_icon, new ElementId { Type = MasterElementType.Bonus, Id = (int)cell.Row.Type });
        var text = GardenBonusView.ValueText(TruthPathBoard.Factor(data) * TruthPathBoard.ValueOf(cell, data), cell.Row.ValueType);
        E.SetText(_textDesc, cell.IsRed ? $"({text})" : text);
    }
}
