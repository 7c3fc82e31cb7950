namespace HollowLantern;

// What skills and modes hang onto an entity. Whoever changed what its values depend on sets refreshProperty.
public abstract partial class GameEntity
{
    public delegate void CreateEvent(GameEntity entity, ref bool refreshProperty);
    public delegate void BlockingEvent(GameEntity entity, ref bool isBlocked, ref bool refreshProperty);
    public delegate void BeHitEvent(GameEntity entity, LargeNumber dmg, bool isBlocked, ref bool refreshProperty);
    public delegate void DieEvent(GameEntity entity, bool isBlocked, ref bool refreshProperty);

    public event CreateEvent? OnEntityCreate;
    public event Action<GameEntity>? OnEntityInvalidate;

    /// <summary>Before a hit or a death; it can be kept off.</summary>
    public event BlockingEvent? OnEntityBeforeBeHit, OnEntityBeforeDie;
    public event BeHitEvent? OnEntityBeHit;
    public event DieEvent? OnEntityDie;

    /// <summary>Attacker, target, damage, whether it died: raised on the attacker.</summary>
    public event Action<GameEntity, GameEntity, LargeNumber, bool>? OnEntityFeedback;

    /// <summary>Raises or lowers the values that hold now.</summary>
    public event Action<GameEntity, Property>? OnEntityRefreshProperty;
    public event Action<GameEntity>? OnEntityAfterRefreshProperty;

    private void DropSubscribers()
    {
        (OnEntityCreate, OnEntityInvalidate, OnEntityBeforeBeHit, OnEntityBeforeDie) = (null, null, null, null);
        (OnEntityBeHit, OnEntityDie, OnEntityFeedback) = (null, null, null);
        (OnEntityRefreshProperty, OnEntityAfterRefreshProperty) = (null, null);
    }
}
