using Engine;

namespace HollowLantern;

/// <summary>Tells what a save holds, so that nobody chooses blindly between two.</summary>
public sealed class UserDataView : UIComponent
{
    [Field] private LocalizationText? _textRank, _textPlayTime, _textSavedTime;

    public void Set(UserData data)
    {
        E.SetTextKey(_textRank, "rank_n", data.MainGame.AchievedRank);
        E.SetText(_textPlayTime, C.GetTimeDigit(data.PlayTimeSeconds, C.TimeUnit.Days, C.TimeUnit.Minutes, C.TimeUnit.Minutes));
        E.SetText(_textSavedTime, data.LocalSavedTimestamp.IsValid ? C.GetFullTimeString((DateTime)data.LocalSavedTimestamp) : "-");
    }
}
