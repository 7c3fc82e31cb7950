using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>One of the lanterns that rise after a meditation.</summary>
public sealed class WishLantern : UIComponent
{
    [Field] private ToggleGroupComponent _toggleGrade = null!;
    [Field] private IconLoader? _icon;
    [Field] private LocalizationText? _textValue;
    [Field] private CanvasGroup _group = null!;

    internal void Set(MasterMeditation row, UserData.MeditationHistoryData found)
    {
        _toggleGrade.Value = ((MasterStandardGradeType)found.Grade).ToString().ToLowerInvariant();
        E.LoadIcon(_icon, new ElementId { Type = MasterElementType.Bonus, Id = (int)row.Type });
        E.SetText(_textValue, GardenBonusView.ValueText(found.Value, row.ValueType));
    }

    internal void Pose(Vector2 place, float alpha)
    {
        Rect!.AnchoredPosition = place;
        _group.Alpha = alpha;
    }
}
