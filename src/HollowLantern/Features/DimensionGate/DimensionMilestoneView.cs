using Engine;

namespace HollowLantern;

/// <summary>A milestone: how many techs of the outer ring it takes, and what it brings for good.</summary>
public sealed class DimensionMilestoneView : ScrollComponent<DimensionMilestoneView.ViewData>
{
    public readonly record struct ViewData(MasterDimensionMilestone Master, bool IsActivated);

    [Field] private LocalizationText? _textLevel, _textDesc;
    [Field] private IconLoader? _icon;
    [Field] private ToggleComponent? _toggleActivated;

    public override void Refresh()
    {
        if (Data.Master.ByteBuffer is null) return;
        E.SetText(_textLevel, $"{Data.Master.Level}");
        if (_icon.Exists()) _icon.Load(new() { Type = MasterElementType.Bonus, Id = (int)Data.Master.Type });
        E.SetText(_textDesc, Localization.GetDesc(Data.Master));
        E.SetToggle(_toggleActivated, Data.IsActivated);
    }
}
