/*
 * Sorts by squared distance to Center, which has to be set before a sort and stay unchanged during
 * it.
 */
using System.Numerics;
using Engine;

namespace HollowLantern;

public partial class Game
{
    /// <summary>The nearest first, what is gone last.</summary>
    public sealed class DistanceComparer : IComparer<GameActor>
    {
        public Vector2 Center;

        public int Compare(GameActor? a, GameActor? b)
        {
            var (hasA, hasB) = (a.Exists() && a.IsValid, b.Exists() && b.IsValid);
            // With only a present, false.CompareTo(true) is -1 and a goes first; two absent ones
            // tie.
            if (!hasA || !hasB) return hasB.CompareTo(hasA);
            return Vector2.DistanceSquared(a!.Position, Center).CompareTo(Vector2.DistanceSquared(b!.Position, Center));
        }
    }
}
