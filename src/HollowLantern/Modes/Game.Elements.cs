using System.Numerics;
using Engine;

namespace HollowLantern;

// Everything that moves on the field comes out of a pool of its template here, and tells the game what becomes of it.
public partial class Game
{
    private readonly List<GameEntity> _entities = [];
    private readonly Dictionary<int, GameEntity> _entityMap = [];
    private readonly Dictionary<Collider, GameEntity> _entityColliderMap = [];
    private readonly Dictionary<int, List<GameEntity>> _entitiesTeamMap = [];
    private readonly List<GameBullet> _bullets = [];
    private readonly List<GameSkill> _skills = [];

    private readonly List<GameWeapon?> _weapons = new(5);

    /// <summary>What each weapon has dealt to bricks.</summary>
    private readonly Dictionary<int, LargeNumber> _weaponDealMap = [];

    public GameWeapon? DefaultWeapon { get; private set; }

    /// <summary>One for each slot.</summary>
    public IReadOnlyList<GameWeapon?> Weapons => _weapons;
    public IReadOnlyDictionary<int, LargeNumber> WeaponDealMap => _weaponDealMap;

    /// <summary>How many shots of the player's finger are in the air, and what they add to each other.</summary>
    public int TapBuffStack { get; private set; }
    public LargeNumber TapBuffBonus => LargeNumber.Zero;

    /// <summary>The first system of a kind.</summary>
    public T? GetSystem<T>() where T : GameSystem => null;

    public T? CreateEntity<T, P>(string entityId, Vector2 position, Action<T, P>? onConfig) where T : GameEntity where P : GameEntity.Property => null;

    public GameEntity? CreateEntity(string entityId, Vector2 position, Action<GameEntity, GameEntity.Property>? onConfig) =>
        CreateEntity<GameEntity, GameEntity.Property>(entityId, position, onConfig);

    public GameBlock? CreateBlock(int blockId, Vector2 position, Action<GameBlock, GameEntity.Property>? onConfig) => null;

    public GameBullet? CreateBullet(string? bulletId, in GameAttackInfo attackInfo, GameEntity? target, float timeAdjust,
        Action<GameBullet, GameBullet.Property>? onConfig) =>
        CreateBullet(bulletId, attackInfo, target, default, default, timeAdjust, onConfig);

    public GameBullet? CreateBullet(string? bulletId, in GameAttackInfo attackInfo, Vector2 targetPosition, float timeAdjust,
        Action<GameBullet, GameBullet.Property>? onConfig) =>
        CreateBullet(bulletId, attackInfo, null, targetPosition, targetPosition, timeAdjust, onConfig);

    public GameBullet? CreateBullet(string? bulletId, in GameAttackInfo attackInfo, Vector2 targetPosition, Vector2 endPosition, float timeAdjust,
        Action<GameBullet, GameBullet.Property>? onConfig) =>
        CreateBullet(bulletId, attackInfo, null, targetPosition, endPosition, timeAdjust, onConfig);

    public GameBullet? CreateBullet(string? bulletId, in GameAttackInfo attackInfo, GameEntity? target, Vector2 targetPosition, Vector2 endPosition,
        float timeAdjust, Action<GameBullet, GameBullet.Property>? onConfig) => null;

    public GameSkill? CreateSkill(UserData.WeaponData data, string skillId, int team, Vector2? firePosition, Vector2? targetPosition, float timeAdjust) => null;

    /// <summary>Takes in what has come onto the field, and gives it its number.</summary>
    public virtual int OnActivateEntity(GameEntity entity) => 0;
    public virtual void OnInvalidateEntity(GameEntity entity) { }
    public virtual void OnDeactivateEntity(GameEntity entity) { }
    public virtual void OnBeHitEntity(GameEntity entity, in GameAttackInfo attackInfo, LargeNumber dmg) { }
    public virtual void OnDieEntity(GameEntity entity) { }
    public virtual int OnActivateBullet(GameBullet bullet) => 0;
    public virtual void OnInvalidateBullet(GameBullet bullet) { }
    public virtual void OnDeactivateBullet(GameBullet bullet) { }
    public virtual void OnBreakBullet(GameBullet bullet) { }
    public virtual void OnActiveWeapon(GameWeapon weapon) { }

    /// <summary>What a brick pays.</summary>
    public virtual LargeNumber GetBlockGold(MasterBlock master) => LargeNumber.Zero;

    /// <summary>The bricks of a new line; none where boards are played.</summary>
    public virtual IReadOnlyList<int>? GetLineBlocks(int distance) => null;

    public Color GetDamageColor(LargeNumber dmg) => Color.White;
}
