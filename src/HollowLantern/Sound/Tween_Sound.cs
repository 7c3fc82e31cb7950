using Engine;

namespace HollowLantern;

/// <summary>Sounds when a tween passes its moment.</summary>
public sealed class Tween_Sound : MomentTween
{
    [Field(Names = "sound")] private readonly string _key = "";

    public Tween_Sound() => CriticalValue = 0.5f;

    protected override void Call() => SoundManager.Instance.Play(_key, false);
}
