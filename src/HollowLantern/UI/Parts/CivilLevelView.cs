using Engine;

namespace HollowLantern;

/// <summary>How far the people of a sea have come: a numeral, a name, and a picture for each level.</summary>
public sealed class CivilLevelView : UIComponent
{
    [Field] private LocalizationText? _textFullName;
    [Field] private SceneObject[] _levels = [];

    public void Set(int level)
    {
        if (level == 0) E.SetTextKey(_textFullName, "civil_level", C.GetRomeNumber(0));
        else E.SetTextKey(_textFullName, "civil_level_x", C.GetRomeNumber(level), Localization.Get($"civil_level_{level}"));
        for (var i = 0; i < _levels.Length; i++) _levels[i].SetActive(i == level);
    }
}
