/*
 * Narrows many entities down to one target. FindTarget gathers what passes the filter, lets the
 * steps of the search thin out that list in turn, and draws among the rest; FindClosestTarget goes
 * by nearness alone. Equally good ones stay together until Draw picks. The lists _candidates and
 * _best are shared between calls: the public methods that fill them empty them before they return,
 * and GetClosest and Search count on an empty _best at their start.
 */
using System.Diagnostics.CodeAnalysis;
using System.Numerics;

namespace HollowLantern;

// Which one of many. Those that are equally good are drawn by the game's own chance.
public partial class Game
{
    private readonly List<GameEntity> _candidates = [], _best = [];
    private readonly DistanceComparer _distanceComparer = new();

    /// <summary>One that the steps of a search leave; any of all without a search.</summary>
    public bool FindTarget(GameTargetSearch? search, in GameTargetFilter targetFilter, [NotNullWhen(true)] out GameEntity? target)
    {
        FindTargets(targetFilter, _candidates);
        // A step sees only what the one before it left: with LowHp and then Up, the weakest stay,
        // and of these the topmost.
        foreach (var step in search?.Sequences ?? []) Search(_candidates, step);
        target = Draw(_candidates);
        _candidates.Clear();
        return target is not null;
    }

    public bool FindClosestTarget(in GameTargetFilter targetFilter, Vector2 position, [NotNullWhen(true)] out GameEntity? target)
    {
        // FindTargets hands back the list it was given, so this walks over _candidates while _best
        // collects the nearest.
        GetClosest(position, FindTargets(targetFilter, _candidates), out target);
        _candidates.Clear();
        return target is not null;
    }

    public bool GetClosest(Vector2 position, List<GameEntity>? entities, [NotNullWhen(true)] out GameEntity? result)
    {
        var best = float.MaxValue;
        foreach (var entity in entities ?? [])
        {
            var distance = Vector2.DistanceSquared(entity.Position, position);
            // Near ties join without moving best, so the tolerance can't creep along a row of
            // entities. With squared distances 9, 4 and 4, the 4 throws out the 9, the second 4
            // joins, and Draw picks one of two.
            if (!IsAlmost(distance, best))
            {
                if (distance > best) continue;
                _best.Clear();
                best = distance;
            }
            _best.Add(entity);
        }
        result = Draw(_best);
        _best.Clear();
        return result is not null;
    }

    /// <summary>Leaves only the best in a list; several when they are equal.</summary>
    public void Search(List<GameEntity>? entities, GameTargetSearchType searchType)
    {
        if (entities is not { Count: > 0 }) return;
        switch (searchType)
        {
            case GameTargetSearchType.HighHp or GameTargetSearchType.LowHp: TakeByHp(entities, searchType == GameTargetSearchType.HighHp); break;
            case GameTargetSearchType.Center or (>= GameTargetSearchType.Up and <= GameTargetSearchType.Right): TakeByPlace(entities, searchType); break;
            // Random, like a value without a case, leaves a single entity. The list isn't empty
            // here, so Draw can't give null.
            default: _best.Add(Draw(entities)!); break;
        }
        // The steps read entities while they fill _best, so the result is copied back only when
        // they are done.
        entities.Clear();
        entities.AddRange(_best);
        _best.Clear();
    }

    /// <summary>The highest is never one that was broken in this step: with none of its health left it only waits for its end.</summary>
    private void TakeByHp(List<GameEntity> entities, bool isHigh)
    {
        // High starts at zero and needs more than that to begin a group, so when all are at zero
        // the list ends up empty and the search finds nothing. With 5, 8, 8 and 3, the first 8
        // replaces the 5, the second joins and the 3 is skipped.
        var best = isHigh ? LargeNumber.Zero : LargeNumber.MaxValue;
        foreach (var entity in entities)
        {
            if (isHigh ? entity.Hp > best : entity.Hp < best)
            {
                _best.Clear();
                best = entity.Hp;
            }
            else if (entity.Hp != best || _best.Count == 0) continue;
            _best.Add(entity);
        }
    }

    private void TakeByPlace(List<GameEntity> entities, GameTargetSearchType searchType)
    {
        var center = Vector2.Zero;
        if (searchType == GameTargetSearchType.Center)
        {
            // The middle is the average place of those still in the list, so earlier steps shift
            // it. Search has turned away empty lists, which keeps the division from being by zero.
            foreach (var entity in entities) center += entity.Position;
            center /= entities.Count;
        }
        var best = float.MaxValue;
        foreach (var entity in entities)
        {
            // Turns the wish into a number of which the smallest wins: for Up, heights 5 and 3
            // become -5 and -3, and the 5 is taken.
            var key = searchType switch
            {
                GameTargetSearchType.Up => -entity.Position.Y,
                GameTargetSearchType.Down => entity.Position.Y,
                GameTargetSearchType.Left => entity.Position.X,
                GameTargetSearchType.Right => -entity.Position.X,
                _ => Vector2.DistanceSquared(entity.Position, center),
            };
            // A new group needs a clearly smaller key, and only an exactly equal one joins it;
            // GetClosest lets near ties in as well.
            if (key < best && !IsAlmost(key, best))
            {
                _best.Clear();
                best = key;
            }
            else if (key != best) continue;
            _best.Add(entity);
        }
    }

    /// <summary>Keeps those that are at least this far from a place.</summary>
    public static void RemoveCloseEntities(List<GameEntity> entities, Vector2 position, float distance)
    {
        // Moves the kept ones to the front in one pass, in their old order, then cuts off the
        // tail. One exactly at the distance stays.
        var kept = 0;
        for (var i = 0; i < entities.Count; i++)
            if (Vector2.DistanceSquared(entities[i].Position, position) >= distance * distance) entities[kept++] = entities[i];
        entities.RemoveRange(kept, entities.Count - kept);
    }

    public static void RemoveClosePositions(List<Vector2> positions, Vector2 position, float distance)
    {
        var kept = 0;
        for (var i = 0; i < positions.Count; i++)
            if (Vector2.DistanceSquared(positions[i], position) >= distance * distance) positions[kept++] = positions[i];
        positions.RemoveRange(kept, positions.Count - kept);
    }

    /// <summary>The nearest first; those that have gone meanwhile are the last.</summary>
    public void SortByDistance<T>(Vector2 center, List<T> list) where T : GameActor
    {
        // The comparer is shared, so its centre is set anew before each sort. List.Sort isn't
        // stable: equally distant actors may change places.
        _distanceComparer.Center = center;
        list.Sort(_distanceComparer);
    }

    /// <summary>
    /// The game's chance is asked only when there are two or more, so a sole candidate uses up no
    /// random number.
    /// </summary>
    private GameEntity? Draw(List<GameEntity> entities) => entities.Count switch
    {
        0 => null,
        1 => entities[0],
        var count => entities[Rand.Next(0, count)],
    };

    /// <summary>
    /// The tolerance is a millionth of the larger value: 100 and 100.00005 count as equal. The tiny
    /// floor is for zero, where the strict comparison would otherwise tell 0 from 0.
    /// </summary>
    private static bool IsAlmost(float a, float b) =>
        Math.Abs(a - b) < Math.Max(1e-6f * Math.Max(Math.Abs(a), Math.Abs(b)), 8f * float.Epsilon);
}
