using Engine;

namespace HollowLantern;

/// <summary>How far the people of an explored land have come.</summary>
public sealed class ProfileCivilLevelView : UIComponent
{
    [Field] private ToggleComponent? _toggleInvalid;
    [Field] private int _areaId;
    [Field] private LocalizationText? _textName, _textLevel;
    [Field] private CivilLevelView? _levelView;

    public int AreaId => _areaId;
    public int Level { get; private set; }

    public void Set(int level)
    {
        Level = level;
        Refresh();
    }

    public void SetInvalid() => E.SetToggle(_toggleInvalid, true);

    public void Refresh()
    {
        if (M.Data.TryGetExploration(_areaId, out var area)) E.SetTextKey(_textName, Localization.GetNameKey(area.Name));
        E.SetText(_textLevel, C.GetRomeNumber(Level));
        if (_levelView.Exists()) _levelView.Set(Level);
        E.SetToggle(_toggleInvalid, false);
    }
}
