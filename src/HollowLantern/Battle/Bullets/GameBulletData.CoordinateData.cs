using Engine;

namespace HollowLantern;

public sealed partial class GameBulletData
{
    /// <summary>How far a bullet strays to one side, and when to the other side instead.</summary>
    public struct CoordinateData
    {
        /// <summary>Doesn't stray.</summary>
        public static readonly CoordinateData Default = default;

        public MinMaxCurve Curve;
        public bool Flip, FlipByRandom;

        /// <summary>For every second bullet of a volley.</summary>
        public bool FlipByIndex;

        /// <summary>For those that fly to the right, or up.</summary>
        public bool FlipByDirectionX, FlipByDirectionY;

        public readonly float Evaluate(float time, in FactorSet factorSet, float multiplier, bool isX)
        {
            var isFlipped = Flip
                ^ (FlipByRandom && (isX ? factorSet.FlipX : factorSet.FlipY))
                ^ (FlipByIndex && factorSet.Index % 2 != 0)
                ^ (FlipByDirectionX && factorSet.IsRightDirection)
                ^ (FlipByDirectionY && factorSet.IsUpDirection);
            var value = Curve.Evaluate(time, factorSet.Random) * multiplier;
            return isFlipped ? -value : value;
        }
    }
}
