using System.Numerics;

namespace HollowLantern;

public partial class GameBullet
{
    /// <summary>What a bullet is like. Each flight begins with its template's values, which whoever fires it may change.</summary>
    public class Property : IProperty<Property>
    {
        public int Team;

        /// <summary>Seconds of flight.</summary>
        public float LifeTime = 10f;

        /// <summary>Seconds until it is there at all.</summary>
        public float FireDelay;

        /// <summary>Hundredths of a unit a second, or degrees a second for what goes round; and how much that grows in a second.</summary>
        public float Spd = 100f, Accel;

        /// <summary>Its size in hundredths of a unit. Without a height it is a circle as wide as this, without a width too a point.</summary>
        public Vector2 Range = new(100f, 0f);

        /// <summary>How far it turns in a second, counter-clockwise, and how much that grows in a second.</summary>
        public float Rotation, RotationAccel;
        public bool BounceOnFieldEdge;

        /// <summary>The player's bonus makes it stronger instead of faster, longer lived or larger.</summary>
        public bool IgnoreSpeedBonus, IgnoreDurationBonus, IgnoreSizeBonus;

        /// <summary>Seconds after which it can hit the same target again; the usual ones when not above 0.</summary>
        public float CustomTick;

        /// <summary>Adds to the damage of all others as long as it flies.</summary>
        public bool TapBuff;

        /// <summary>All but the team.</summary>
        public virtual void CopyFrom(Property? other)
        {
            if (other is null) return;
            (LifeTime, FireDelay, Spd, Accel, Range) = (other.LifeTime, other.FireDelay, other.Spd, other.Accel, other.Range);
            (Rotation, RotationAccel, BounceOnFieldEdge) = (other.Rotation, other.RotationAccel, other.BounceOnFieldEdge);
            (IgnoreSpeedBonus, IgnoreDurationBonus, IgnoreSizeBonus) = (other.IgnoreSpeedBonus, other.IgnoreDurationBonus, other.IgnoreSizeBonus);
            (CustomTick, TapBuff) = (other.CustomTick, other.TapBuff);
        }
    }
}
