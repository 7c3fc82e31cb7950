using System.Numerics;
using Engine;

namespace HollowLantern;

public partial class UIProjectile
{
    /// <summary>A place, or a thing that is followed as long as it exists.</summary>
    public record struct TargetInfo(Transform? Transform, Vector3 Position = default)
    {
        internal Vector3 Follow() => Position = Transform.Exists() ? MiddleOf(Transform) : Position;

        /// <summary>Where a thing is seen, by whatever edge it hangs.</summary>
        public static Vector3 MiddleOf(Transform thing) => thing is RectTransform rect ? rect.ToWorld(new(rect.Area.Center, 0f)) : thing.Position;
    }

    /// <summary>What one flight does differently.</summary>
    public readonly record struct OptionData(Vector2? Forward = null, float? Duration = null, float? Delay = null);

    /// <summary>What is seen and heard at one moment of the flight.</summary>
    public sealed class FxData
    {
        public SceneObject?[] Obj = [];
        public ParticleSystem?[] Fx = [];
        [Field(Names = "sound")] public string Sfx = "";

        internal void Play(bool isSeen = true)
        {
            if (isSeen)
            {
                E.SetActive(Obj, true);
                E.Play(Fx);
            }
            if (Sfx.Length > 0) SoundManager.Instance.PlayAmongMany(Sfx, isOnBoard: false);
        }

        internal void Clear()
        {
            E.SetActive(Obj, false);
            E.Stop(Fx, isClearing: true);
            E.Deactivate(Fx);
        }
    }

    /// <summary>A distance from the straight way, in units of the world.</summary>
    public sealed class CurveData
    {
        public MinMaxCurve Curve;
        public float Weight = 1f;

        /// <summary>In lengths of the straight way instead.</summary>
        public bool ApplyDistance;

        public float Evaluate(float time, float lerpFactor) => Curve.Evaluate(time, lerpFactor) * Weight;
        internal float Evaluate(float time, float lerpFactor, float distance) => Evaluate(time, lerpFactor) * (ApplyDistance ? distance : 1f);
    }
}
