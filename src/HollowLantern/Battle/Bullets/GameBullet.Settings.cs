using System.Numerics;
using Engine;

namespace HollowLantern;

public partial class GameBullet
{
    /// <summary>What is seen of a bullet beside itself, and how it grows and shrinks.</summary>
    public sealed class FxData
    {
        /// <summary>How an effect is placed: as the bullet is turned, upright, or mirrored when it flies to the left.</summary>
        public enum FixedType { None = 0, Fixed = 1, SideOnly = 2 }

        public enum Axis { Both = 0, X = 1, Y = 2 }

        public struct ScaleSetting
        {
            /// <summary>In seconds.</summary>
            public float Duration;
            public Axis Axis;

            /// <summary>The scale that it grows from, or shrinks to.</summary>
            public readonly Vector3 From(Vector3 scale) => Axis switch
            {
                Axis.X => new(0f, scale.Y, scale.Y),
                Axis.Y => new(scale.X, 0f, scale.X),
                _ => Vector3.Zero,
            };
        }

        public ToggleValue<ScaleSetting> ScaleUp, ScaleDown;

        /// <summary>At the place it aims at, as soon as it is aimed. An effect as large as the bullet has the space "self".</summary>
        public ParticleSystem? FxAim;
        public FixedType FxAimFixed = FixedType.Fixed;
        public Space FxAimSpace = Space.Self;

        /// <summary>Where it comes from, when it comes.</summary>
        public ParticleSystem? FxFire;
        public FixedType FxFireFixed;
        public Space FxFireSpace = Space.Self;

        /// <summary>Keys of a copy for each hit, and of an emitter that all hits share.</summary>
        [Field(Names = "fx")] public string FxHit = "", FxHitEmitter = "";
        public FixedType FxHitFixed;
        public Space FxHitSpace = Space.Self;

        /// <summary>Where it ends.</summary>
        public ParticleSystem? FxDestroy;
        public FixedType FxDestroyFixed;
        public Space FxDestroySpace = Space.Self;
    }

    /// <summary>Keys of its sounds.</summary>
    public sealed class SfxData
    {
        [Field(Names = "sound")] public string SfxAim = "", SfxFire = "", SfxHit = "", SfxBounce = "", SfxDestroy = "";
    }
}
