using Engine;
using static HollowLantern.UICachingType;

namespace HollowLantern;

/// <summary>The screen of the endless wall: how far it is, and a banner for every hundred metres.</summary>
[UIResourcePath("UI/Game/ChallengeWall", "UIChallengeWallGame"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class UIChallengeWallGame : UITimedGame
{
    private const int BannerPeriod = Expression.ChallengeWallStretch;

    [Field] private LocalizationText _textDistance = null!;
    [Field] private WiredEvent _onBanner;

    private int _alertDistance, _distance = -1;

    public override void PostReady()
    {
        base.PostReady();
        _alertDistance = _game.Field.LineCreatedNumber / BannerPeriod * BannerPeriod;
        ShowDistance();
    }

    public override void Process()
    {
        base.Process();
        ShowDistance();
    }

    private void ShowDistance()
    {
        var distance = (int)_game.Field.LineDistance;
        if (distance == _distance) return;
        _distance = distance;
        _textDistance.SetText($"{distance:N0}m");
        if (distance < _alertDistance + BannerPeriod) return;
        _alertDistance += BannerPeriod;
        _onBanner.Invoke();
        UIManager.Instance.ShowAchieve(Localization.SafeFormat("achieve_distance", _alertDistance));
    }
}
