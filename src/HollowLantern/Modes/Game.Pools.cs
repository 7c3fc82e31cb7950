using System.Numerics;
using Engine;

namespace HollowLantern;

// Everything that moves on the field comes out of a pool of its template.
public partial class Game
{
    private const int BoardsToForget = 20;

    // An id without a template is looked for once.
    private readonly Dictionary<string, ElementPool<GameEntity>?> _entityPoolMap = [];
    private readonly Dictionary<string, ElementPool<GameBullet>?> _bulletPoolMap = [];
    private readonly Dictionary<string, ElementPool<GameSkill>?> _skillPoolMap = [];

    /// <summary>Makes some copies before they are needed.</summary>
    public void LoadEntity(int poolSize, string entityId) => PoolOf(_entityPoolMap, entityId, poolSize, LoadEntityTemplate);
    public void LoadBullet(int poolSize, string bulletId) => PoolOf(_bulletPoolMap, bulletId, poolSize, LoadBulletTemplate);
    public void LoadSkill(int poolSize, string skillId) => PoolOf(_skillPoolMap, skillId, poolSize, LoadSkillTemplate);

    /// <summary>Puts an entity onto the field, or nothing when there is no such entity of that kind.</summary>
    /// <param name="onConfig">Sets its own values before it comes to life.</param>
    public T? CreateEntity<T, P>(string entityId, Vector2 position, Action<T, P>? onConfig) where T : GameEntity where P : GameEntity.Property
    {
        var pool = PoolOf(_entityPoolMap, entityId, 1, LoadEntityTemplate);
        if (pool is null) return null;
        var next = pool.Next;
        if (next is not T entity)
        {
            pool.TakeBack(next);
            return null;
        }
        entity.SetPosition(position);
        entity.Activate(pool.Template, onConfig);
        return entity;
    }

    public GameEntity? CreateEntity(string entityId, Vector2 position, Action<GameEntity, GameEntity.Property>? onConfig) =>
        CreateEntity<GameEntity, GameEntity.Property>(entityId, position, onConfig);

    public GameBlock? CreateBlock(int blockId, Vector2 position, Action<GameBlock, GameEntity.Property>? onConfig) =>
        M.Data.TryGetBlock(blockId, out var row) ? CreateEntity(row.Name!, position, onConfig) : null;

    /// <summary>What is seen of a brick before it comes.</summary>
    public SpriteRenderer? FaceOf(int blockId) =>
        M.Data.TryGetBlock(blockId, out var row) ? (PoolOf(_entityPoolMap, row.Name!, 1, LoadEntityTemplate)?.Template as GameBlock)?.Face : null;

    /// <summary>A shot at an entity.</summary>
    public GameBullet? CreateBullet(string? bulletId, in GameAttackInfo attackInfo, GameEntity? target, float timeAdjust,
        Action<GameBullet, GameBullet.Property>? onConfig) =>
        CreateBullet(bulletId, attackInfo, target, default, default, timeAdjust, onConfig);

    /// <summary>A shot at a place.</summary>
    public GameBullet? CreateBullet(string? bulletId, in GameAttackInfo attackInfo, Vector2 targetPosition, float timeAdjust,
        Action<GameBullet, GameBullet.Property>? onConfig) =>
        CreateBullet(bulletId, attackInfo, null, targetPosition, targetPosition, timeAdjust, onConfig);

    public GameBullet? CreateBullet(string? bulletId, in GameAttackInfo attackInfo, Vector2 targetPosition, Vector2 endPosition, float timeAdjust,
        Action<GameBullet, GameBullet.Property>? onConfig) =>
        CreateBullet(bulletId, attackInfo, null, targetPosition, endPosition, timeAdjust, onConfig);

    /// <param name="timeAdjust">Seconds since the shot fell due: the bullet makes up for them.</param>
    public GameBullet? CreateBullet(string? bulletId, in GameAttackInfo attackInfo, GameEntity? target, Vector2 targetPosition, Vector2 endPosition,
        float timeAdjust, Action<GameBullet, GameBullet.Property>? onConfig)
    {
        if (bulletId is null || PoolOf(_bulletPoolMap, bulletId, 1, LoadBulletTemplate) is not { } pool) return null;
        var bullet = pool.Next;
        bullet.Activate(attackInfo, target, targetPosition, endPosition, timeAdjust, pool.Template, onConfig);
        return bullet;
    }

    public GameSkill? CreateSkill(UserData.WeaponData data, string skillId, int team, Vector2? firePosition, Vector2? targetPosition, float timeAdjust)
    {
        if (PoolOf(_skillPoolMap, skillId, 1, LoadSkillTemplate) is not { } pool) return null;
        var skill = pool.Next;
        skill.Activate(data, team, firePosition, targetPosition, timeAdjust);
        _skills.Add(skill);
        return skill;
    }

    /// <summary>
    /// Gives up the bricks of fields that were left long ago: a run of weeks goes through all of them. Called for each new
    /// board.
    /// </summary>
    internal void ForgetIdleEntities()
    {
        foreach (var (id, pool) in _entityPoolMap)
        {
            if (pool is null || ++pool.IdleBoards < BoardsToForget || pool.IsInUse) continue;
            pool.Clear();
            _entityPoolMap.Remove(id);
        }
    }

    private static Template? LoadEntityTemplate(string? id) => ResourceManager.Instance.LoadGameEntity(id);
    private static Template? LoadBulletTemplate(string? id) => ResourceManager.Instance.LoadGameBullet(id);
    private static Template? LoadSkillTemplate(string? id) => ResourceManager.Instance.LoadGameSkill(id);

    private ElementPool<T>? PoolOf<T>(Dictionary<string, ElementPool<T>?> pools, string id, int size, Func<string?, Template?> load)
        where T : GameElement, IPoolable
    {
        if (pools.TryGetValue(id, out var pool)) return pool;
        return pools[id] = load(id)?.Root.Get<T>() is { } template ? new(this, template, size) : null;
    }

    private static void ClearPools<T>(Dictionary<string, ElementPool<T>?> pools) where T : GameElement, IPoolable
    {
        foreach (var pool in pools.Values) pool?.Clear();
        pools.Clear();
    }
}
