using Engine;
using static HollowLantern.UICachingType;

namespace HollowLantern;

/// <summary>The gold of a run beside the best before it, and the licence that the player now holds.</summary>
[UIResourcePath("UI/Game/ChallengeLicence", "UIChallengeLicenceGameResult"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class UIChallengeLicenceGameResult : UIPopup
{
    [Field] private LocalizationText _textPrevScore = null!, _textCurrentScore = null!, _textLicence = null!;

    public void Set(int prevLevel, LargeNumber prevScore, LargeNumber currentScore)
    {
        _textPrevScore.SetText(prevScore.Display());
        _textCurrentScore.SetText(currentScore.Display());
        _textLicence.SetText($"{prevLevel} → {Math.Max(prevLevel, C.GetLicenceLevel(currentScore))}");
    }
}
