using Engine;

namespace HollowLantern;

public abstract partial class UIGame
{
    /// <summary>Gives it the foot of the theatre, which belongs to the lobby: a gauge for the bullets, and the place where falling things land.</summary>
    public void UseFoot(Gauge? gaugeBullet, RectTransform? screenBottom)
    {
        (_gaugeBullet, _screenBottom) = (gaugeBullet ?? _gaugeBullet, screenBottom ?? _screenBottom);
        RefreshBullets();
    }
}
