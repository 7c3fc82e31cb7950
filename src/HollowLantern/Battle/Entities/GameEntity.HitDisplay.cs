using System.Numerics;
using Engine;

namespace HollowLantern;

// How a hit is seen: the thing lights up and shakes, and both fade.
public abstract partial class GameEntity
{
    public sealed class HitSettingData
    {
        /// <summary>The light at the moment of the hit, from 0 to 1.</summary>
        public float HitHighlight = 0.8f;
        public float HitHighlightDuration = 0.2f;
        public float HitShakeDuration = 0.24f;

        /// <summary>How far it shakes, in the world.</summary>
        public float HitShake = 0.25f;
    }

    private float _hitHighlightTimer, _hitShakeTimer;

    protected void ShowHit(HitSettingData setting)
    {
        var strength = _game.Effector.Exists() ? _game.Effector.Presence : 1f;
        _hitHighlightTimer = Math.Max(_hitHighlightTimer, setting.HitHighlightDuration * strength);
        _hitShakeTimer = Math.Max(_hitShakeTimer, setting.HitShakeDuration * strength);
    }

    /// <summary>At the end of both it stands still and unlit again.</summary>
    protected void FadeHit(HitSettingData setting, float deltaTime, bool isShaking = true)
    {
        if (_hitHighlightTimer > 0f) SetHighlight(setting.HitHighlight * Fade(ref _hitHighlightTimer, deltaTime, setting.HitHighlightDuration));
        if (isShaking && _hitShakeTimer > 0f)
            SetDisplayPosition(App.Random.InsideUnitCircle * (setting.HitShake * Fade(ref _hitShakeTimer, deltaTime, setting.HitShakeDuration)));
    }

    protected void EndHitDisplay()
    {
        _hitHighlightTimer = _hitShakeTimer = 0f;
        SetDisplayPosition(Vector2.Zero);
    }

    private static float Fade(ref float timer, float deltaTime, float duration) => Math.Max((timer -= deltaTime) / duration, 0f);
}
