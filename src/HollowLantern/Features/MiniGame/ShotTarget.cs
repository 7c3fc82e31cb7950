using Engine;

namespace HollowLantern;

/// <summary>What moves about on a stage until a shot hits it.</summary>
public abstract class ShotTarget : UIComponent
{
    [Field] private FxPlayer? _fxCounting;

    /// <summary>What moves it by itself.</summary>
    [Field] private Component[] _anim = [];

    public bool IsCounting => _fxCounting is { IsPlaying: true };

    /// <summary>Shows that it counts.</summary>
    internal FxPlayer? Counting => _fxCounting;

    public void PlayAnim() => Move(true);
    public void StopAnim() => Move(false);
    public void PlayCountingFx() => E.Play(_fxCounting);

    private void Move(bool isMoving)
    {
        foreach (var anim in _anim) anim.Enabled = isMoving;
    }
}
