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
        E.SetText(_textTime, C.GetTimeDigit(seconds));
    }
}
