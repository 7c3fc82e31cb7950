using Engine;

namespace HollowLantern;

/// <summary>The key of a golden power: its level, what it gives, and how full it is.</summary>
public sealed class GoldenPowerView : UIComponent
{
    [Field] private int _id;
    [Field] private LocalizationText? _textLevel, _textBonus;
    [Field] private Gauge? _gaugeProgress;
    [Field] private ToggleComponent? _toggleLocked, _toggleSelected;

    public int Id => _id;

    public void Refresh(UserData.IReadOnlyGameData data, bool isSelected)
    {
        var isUnlocked = data.GetGoldenCubeUpgradeData(_id).Level > 0;
        var level = data.GoldenCubeGoldenPowerLevel.GetValueOrDefault(_id);
        if (isUnlocked) E.SetTextKey(_textLevel, "lv", level);
        else E.SetText(_textLevel, "");
        var bonus = Expression.GoldenCubeGoldenPowerBonus(_id, data.GoldenCubeRank, level);
        E.SetText(_textBonus, M.Data.TryGetGoldenCubePower(_id, out var row) ? C.GetValueString(bonus, row.ValueType) : bonus.Display());
        E.SetToggle(_toggleLocked, !isUnlocked);
        E.SetToggle(_toggleSelected, isSelected);
    }

    public void SetProgress(float part) => E.SetGauge(_gaugeProgress, part, 0f, 1f);
}
