/*
 * Finds entities by id, by collider, by team or by place. The searches by place let the engine
 * write overlapping colliders into _foundColliders; Take then maps them to entities, applies the
 * filter and uses _foundIds to list an entity once, however many of its colliders were hit. Both
 * buffers are shared, so one such search has to end before another begins, and _foundIds is
 * emptied after each.
 */
using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using Engine;

namespace HollowLantern;

// Who is where. Lists that are handed in are emptied and filled anew; entities that are just leaving are passed over.
public partial class Game
{
    /// <summary>
    /// Room for the colliders of one overlap call. They are counted before the filter, so unwanted
    /// entities and further colliders of the same entity take up places too.
    /// </summary>
    private const int ColliderMax = 128;

    private readonly Collider[] _foundColliders = new Collider[ColliderMax];
    private readonly HashSet<int> _foundIds = [];

    public bool GetEntity(int sequenceId, [NotNullWhen(true)] out GameEntity? entity) => _entityMap.TryGetValue(sequenceId, out entity);

    /// <summary>Whose collider it is.</summary>
    public bool GetEntity(Collider collider, [NotNullWhen(true)] out GameEntity? entity) => _entityColliderMap.TryGetValue(collider, out entity);

    /// <summary>In the order in which they came.</summary>
    public ValidEntities ForEachEntity() => new(Entities);
    /// <summary>
    /// A team that isn't in the map gives an empty walk.
    /// </summary>
    public ValidEntities ForEachEntity(int team) => new(_entitiesTeamMap.TryGetValue(team, out var entities) ? entities : []);

    /// <summary>
    /// Goes through the teams without asking the engine for overlaps. The mask is checked once per
    /// team, which is why the entities only need the filter's other tests. The result is the list
    /// handed in, or a new one for null.
    /// </summary>
    public List<GameEntity> FindTargets(in GameTargetFilter targetFilter, List<GameEntity>? targets = null)
    {
        targets = Emptied(targets);
        foreach (var (team, entities) in _entitiesTeamMap)
        {
            if (!targetFilter.TeamMask.Contain(team)) continue;
            foreach (var entity in entities)
                if (targetFilter.FilteringWithoutTeam(entity)) targets.Add(entity);
        }
        return targets;
    }

    /// <summary>Inside a circle.</summary>
    public List<GameEntity> FindTargets(Vector2 position, float radius, in GameTargetFilter targetFilter, List<GameEntity>? targets = null)
    {
        targets = Emptied(targets);
        Take(App.Overlaps.OverlapCircle(position, radius, LayerMask_EntityTarget, _foundColliders), targetFilter, targets);
        _foundIds.Clear();
        return targets;
    }

    /// <summary>Touched by a collider.</summary>
    public List<GameEntity> FindTargets(Collider? collider, in GameTargetFilter targetFilter, List<GameEntity>? targets = null)
    {
        targets = Emptied(targets);
        Take(App.Overlaps.OverlapCollider(collider, LayerMask_EntityTarget, _foundColliders), targetFilter, targets);
        _foundIds.Clear();
        return targets;
    }

    /// <summary>Touched by any of some colliders.</summary>
    public List<GameEntity> FindTargets(IList<Collider>? colliders, in GameTargetFilter targetFilter, List<GameEntity>? targets = null)
    {
        targets = Emptied(targets);
        // With null the comparison is false and nothing is found. Take has to read the buffer
        // before the next overlap overwrites it, while the ids stay until the end, so an entity
        // touched by two colliders is listed once.
        for (var i = 0; i < colliders?.Count; i++)
            Take(App.Overlaps.OverlapCollider(colliders[i], LayerMask_EntityTarget, _foundColliders), targetFilter, targets);
        _foundIds.Clear();
        return targets;
    }

    private void Take(int count, in GameTargetFilter targetFilter, List<GameEntity> targets)
    {
        // Only the first count places belong to this call; those behind may still hold colliders
        // of earlier ones. The id is noted last, once the entity has passed the filter.
        for (var i = 0; i < count; i++)
            if (_entityColliderMap.TryGetValue(_foundColliders[i], out var entity) && targetFilter.Filtering(entity) && _foundIds.Add(entity.SequenceId))
                targets.Add(entity);
    }

    private static List<GameEntity> Emptied(List<GameEntity>? list)
    {
        if (list is null) return [];
        list.Clear();
        return list;
    }
}
