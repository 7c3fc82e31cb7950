using Engine;

namespace HollowLantern;

/// <summary>An item at work, and for how long.</summary>
public sealed class ItemIcon : UIComponent
{
    [Field] private ElementView? _view;
    [Field] private LocalizationText? _textTime;

    public void Set(int id, MasterStandardGradeType grade, int seconds)
    {
        var info = new ElementInfo { Type = C.GetDataIdType(id).ToMasterElementType(), Id = id, Grade = grade.ToExtended() };
        if (_view.Exists() && !_view.Info.ToElementId().Equals(info.ToElementId())) _view.Info = info;
        // Hours and minutes together are too long for large letters in half of the languages: "1時間59分".
        E.SetText(_textTime, seconds > 59 * 60 ? C.GetTimeDigit(seconds, C.TimeUnit.Minutes, C.TimeUnit.Minutes, C.TimeUnit.Minutes) : C.GetTimeDigit(seconds));
    }
}
