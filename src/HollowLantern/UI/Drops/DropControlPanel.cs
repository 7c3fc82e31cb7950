using Engine;

namespace HollowLantern;

/// <summary>All things of one kind that can drop.</summary>
public sealed class DropControlPanel : GameContentsUI, IScrollController
{
    private const float EndOffset = 12f;

    [Field] private DataIdType _dataIdType;
    [Field(IsRequired = true)] private ScrollPanel _scrollPanel = null!;
    [Field(IsRequired = true)] private DropControlView _view = null!;

    /// <summary>A thing without a level: there is nothing to set, only its chance to read.</summary>
    [Field(IsRequired = true)] private DropControlView _plain = null!;

    /// <summary>Takes the place of the list until the player can steer something.</summary>
    [Field] private EvenChances _even = null!;
    [Field] private ToggleComponent? _toggleEven;

    /// <summary>Boxed once, as the list takes them at every move.</summary>
    private readonly List<object> _dataList = [];

    public void OnClickQuickUp() => _scrollPanel.MoveTo(0, false, EndOffset, EndOffset);
    public void OnClickQuickDown() => _scrollPanel.MoveTo(Math.Max(0, _dataList.Count - 1), false, EndOffset, EndOffset);

    public int GetDataCount() => _dataList.Count;
    public object? GetData(int index) => index >= 0 && index < _dataList.Count ? _dataList[index] : null;
    public ScrollComponent GetTemplate(int index) =>
        GetData(index) is DropControlView.ViewData row && GameData is { } data && data.GetDropControlUpgradeData(row.Master.Id).Level == 0 ? _plain : _view;

    protected override void OnCreate() => _scrollPanel.Controller = this;

    protected override void Refresh(Game? game)
    {
        base.Refresh(game);
        _dataList.Clear();
        if (GameData is null)
        {
            _scrollPanel.Clear(false);
            return;
        }
        List<ElementInfo> things = [];
        var isSteered = false;
        foreach (var row in M.Data.DropControlList)
        {
            if (C.GetDataIdType(row.Id) != _dataIdType) continue;
            _dataList.Add(new DropControlView.ViewData(row));
            things.Add(new() { Type = _dataIdType.ToMasterElementType(), Id = row.Id });
            isSteered |= GameData.GetDropControlUpgradeData(row.Id).Level > 0;
        }
        var isEven = !isSteered && things.Count > 0;
        E.SetToggle(_toggleEven, isEven);
        if (isEven) _even.Set(things);
        _scrollPanel.MarkDataUpdated();
    }
}
