using Engine;

namespace HollowLantern;

/// <summary>The key of a lesson: what it has brought so far, and whether it is the running one.</summary>
public sealed class LessonView : UIComponent
{
    [Field] private int _id;
    [Field] private LocalizationText? _textBonus;
    [Field] private ToggleComponent? _toggleLocked, _toggleSelected, _toggleActivate;

    public int Id => _id;

    public void Refresh(UserData.IReadOnlyGameData? data, bool isSelected)
    {
        if (data is null) return;
        E.SetText(_textBonus, LearningPanel.ValueOf(data.WarAILearningBonus.GetValueOrDefault(_id)));
        E.SetToggle(_toggleLocked, data.GetWarAIUpgradeData(_id).Level == 0);
        E.SetToggle(_toggleSelected, isSelected);
        E.SetToggle(_toggleActivate, data.WarAILearningTarget == _id);
    }
}
