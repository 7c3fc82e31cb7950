using Engine;
using static HollowLantern.UICachingType;

namespace HollowLantern;

/// <summary>How much farther the player came along the wall, and what that is worth.</summary>
[UIResourcePath("UI/Game/ChallengeWall", "UIChallengeWallGameResult"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class UIChallengeWallGameResult : UIPopup
{
    [Field] private LocalizationText _textPrevDistance = null!, _textCurrentDistance = null!, _textProgressDistance = null!, _textBonus = null!;

    /// <summary>On when the run was worth a higher bonus; else it says how far the next one is.</summary>
    [Field] private ToggleComponent _toggleBonus = null!;
    [Field] private LocalizationText _textNext = null!;

    public void Set(int prevDistance, int currentDistance)
    {
        _textPrevDistance.SetText($"{prevDistance:N0}m");
        _textCurrentDistance.SetText($"{currentDistance:N0}m");
        _textProgressDistance.SetText($"+{currentDistance - prevDistance:N0}m");
        _textBonus.SetText($"+{BonusOf(prevDistance)}% → +{BonusOf(currentDistance)}%");
        _toggleBonus.IsOn = currentDistance / Expression.ChallengeWallStretch > prevDistance / Expression.ChallengeWallStretch;
        _textNext.SetTextKey("wall_next_bonus", Expression.ChallengeWallStretch - currentDistance % Expression.ChallengeWallStretch);
    }

    private static string BonusOf(int distance)
    {
        Expression.ChallengeWallBonus(distance, out var bonus);
        return bonus.ToPercent().Display(true);
    }
}
