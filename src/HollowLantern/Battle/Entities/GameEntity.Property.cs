namespace HollowLantern;

public abstract partial class GameEntity
{
    /// <summary>What an entity is worth. Each has two: its own, and those that hold now, with all that raises or lowers them.</summary>
    public class Property : IProperty<Property>
    {
        public int Team, Level;

        /// <summary>Seconds; not above 0 for one that stays until it is broken.</summary>
        public float LifeTime;
        public LargeNumber Hp, HpMax;

        /// <summary>Passed over by searches.</summary>
        public bool IsTargetBlocked;

        /// <summary>Shots go through it.</summary>
        public bool IsHitBlocked;

        /// <summary>Can be hit, but not hurt.</summary>
        public bool IsImmortal;
        public bool NoCreationAnim;

        public virtual void CopyFrom(Property? other)
        {
            if (other is null) return;
            (Team, Level, LifeTime, Hp, HpMax) = (other.Team, other.Level, other.LifeTime, other.Hp, other.HpMax);
            (IsTargetBlocked, IsHitBlocked, IsImmortal, NoCreationAnim) = (other.IsTargetBlocked, other.IsHitBlocked, other.IsImmortal, other.NoCreationAnim);
        }
    }
}

/// <summary>An entity with properties of a kind of its own.</summary>
public abstract class GameEntity<T> : GameEntity where T : GameEntity.Property, new()
{
    [Engine.Field] private T _propertyData = new();

    /// <summary>Those that hold now.</summary>
    protected T TProperty { get; } = new();

    public override Property BaseProperties => _propertyData;
    public override Property Properties => TProperty;
}
