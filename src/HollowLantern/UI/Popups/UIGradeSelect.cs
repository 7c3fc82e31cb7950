using Engine;

namespace HollowLantern;

/// <summary>Chooses grades for a filter. The save keeps them as the bits of a number.</summary>
[UIResourcePath("UI/Common", "UIGradeSelect"), UIManage(UIInstanceType.Single, UICachingType.NonCaching)]
public sealed class UIGradeSelect : UIPopup
{
    public sealed class ToggleInfo
    {
        public MasterExtendedGradeType Grade;
        public ToggleComponent? Toggle;
    }

    [Field] private LocalizationText? _textMessage;
    [Field] private ToggleInfo[] _toggleInfos = [];

    private long _key;

    /// <param name="grades">Those that there are to choose from.</param>
    public void Set(long key, string message, ExtendedGradeTypeFlag grades = ExtendedGradeTypeFlag.All)
    {
        _key = key;
        foreach (var info in _toggleInfos) E.SetActive(info.Toggle, grades.HasFlag(info.Grade.ToFlag()));
        E.SetText(_textMessage, message);
        Refresh();
    }

    public void OnClickGrade(int grade)
    {
        if (_key == 0) return;
        UserData.Data.SetNumberState(_key, UserData.Data.GetNumberStateValue(_key) ^ (1L << (grade - 1)));
        Refresh();
    }

    private void Refresh()
    {
        var grades = UserData.Data.GetNumberStateValue(_key);
        foreach (var info in _toggleInfos) E.SetToggle(info.Toggle, (grades >> ((int)info.Grade - 1) & 1) != 0);
    }
}
