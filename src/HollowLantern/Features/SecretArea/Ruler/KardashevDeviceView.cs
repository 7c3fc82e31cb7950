using Engine;

namespace HollowLantern;

/// <summary>The people of an explored sea.</summary>
public sealed class KardashevDeviceView : AreaView
{
    [Field] private LocalizationText? _textLevel, _textBonus;
    [Field] private CivilLevelView? _levelView;

    protected override void Draw(UserData.IReadOnlyGameData data, MasterExploration row, UserData.ExplorationDimensionData area)
    {
        if (!area.IsUnlocked) return;
        E.SetText(_textLevel, C.GetRomeNumber(area.CivilLevel));
        E.SetText(_textBonus, $"×{AreaBonus.GetCivilisation(area).Display()}");
        if (_levelView.Exists()) _levelView.Set(area.CivilLevel);
    }
}
