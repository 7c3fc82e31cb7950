using System.Numerics;

namespace HollowLantern;

public sealed partial class GameBulletData
{
    /// <summary>What makes the way of one bullet differ from the next one's.</summary>
    public readonly struct FactorSet
    {
        /// <summary>Its place in the volley.</summary>
        public readonly int Index;

        /// <summary>Between the bounds of curves that have two, from 0 to 1.</summary>
        public readonly float Random;
        public readonly bool FlipX, FlipY;
        public readonly bool IsRightDirection, IsUpDirection;

        public FactorSet(int index, Vector2 start, Vector2 end)
        {
            var random = Surroundings.Random;
            (Index, Random, FlipX, FlipY) = (index, random.Value, random.Value < 0.5f, random.Value < 0.5f);
            (IsRightDirection, IsUpDirection) = (start.X < end.X, start.Y < end.Y);
        }
    }
}
