using Engine;

namespace HollowLantern;

public abstract partial class UIGame
{
    /// <summary>Gives it the foot of the theatre, which belongs to the lobby: a gauge for the bullets, the call of the fire key, and the place where falling things land.</summary>
    public void UseFoot(Gauge? gaugeBullet, ToggleComponent? toggleFireCall, RectTransform? screenBottom)
    {
        (_gaugeBullet, _toggleFireCall, _screenBottom) = (gaugeBullet ?? _gaugeBullet, toggleFireCall ?? _toggleFireCall, screenBottom ?? _screenBottom);
        RefreshBullets();
    }
}
