using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>Swords fall onto the field. With a star on its weapon fire runs left and right from each.</summary>
public sealed class GameSkill_HolySword : FuseSkill
{
    /// <summary>One of the ways that the fire takes: its newest flame, and how far it has crept since.</summary>
    private sealed class FireInfo
    {
        public Vector2 LastPosition, CurrentPosition;
        public bool IsFinished;

        public void Reset(Vector2 position) => (LastPosition, CurrentPosition, IsFinished) = (position, position, false);
    }

    /// <summary>The fire of one sword. It comes back for another.</summary>
    private sealed class FireInfoSet : IPoolable
    {
        /// <summary>No sword sends its fire up or down yet.</summary>
        public readonly FireInfo Left = new(), Right = new(), Up = new(), Down = new();
        public bool IsUsing { get; set; }

        public void Reset(Vector2 position)
        {
            foreach (var info in (ReadOnlySpan<FireInfo>)[Left, Right, Up, Down]) info.Reset(position);
        }
    }

    [Field(Names = "bullet"), Strikes(nameof(_params))] private string _bulletId = null!;

    /// <summary>For the first; the others fall anywhere.</summary>
    [Field] private GameTargetSearch _search = new();
    [Field] private GameBulletParams _params = null!;
    [Field(Names = "bullet"), Strikes(nameof(_fireParams))] private string _fireBulletId = null!;

    /// <summary>How far apart two flames lie, and how far the fire gets in a second, in units.</summary>
    [Field] private float _fireGap = 0.5f, _fireSpd = 2f;
    [Field] private GameBulletParams _fireParams = null!;

    private readonly ClassicPool<FireInfoSet> _pool = new(2);
    private readonly Dictionary<int, FireInfoSet> _fireInfoMap = [];
    private readonly Action<GameBullet> _onRefresh;

    public GameSkill_HolySword() => _onRefresh = OnBulletRefresh;

    public override bool Deactivate()
    {
        if (!base.Deactivate()) return false;
        foreach (var set in _fireInfoMap.Values) set.IsUsing = false;
        _fireInfoMap.Clear();
        return true;
    }

    private protected override void Act(float lateness)
    {
        var place = _game.Field.GetRandomTargetPosition(1.5f);
        if (_invocator.InvocationCount <= 1 && _game.FindTarget(_search, Enemies, out var target)) place = target.Position;
        if (Fire(_bulletId, place, place, _params, timeAdjust: lateness) is not { } sword || !IsLevelOver(1)) return;
        var set = _pool.Next;
        set.Reset(place);
        set.IsUsing = true;
        _fireInfoMap[sword.SequenceId] = set;
        sword.OnBulletRefresh += _onRefresh;
    }

    private void OnBulletRefresh(GameBullet sword)
    {
        if (!_fireInfoMap.TryGetValue(sword.SequenceId, out var set)) return;
        CheckFire(set.Left, DirectionType.Left);
        CheckFire(set.Right, DirectionType.Right);
    }

    /// <summary>At most one flame at a time, so that they lie evenly.</summary>
    private void CheckFire(FireInfo info, DirectionType direction)
    {
        if (info.IsFinished) return;
        var way = direction switch
        {
            DirectionType.Left => -Vector2.UnitX,
            DirectionType.Right => Vector2.UnitX,
            DirectionType.Down => -Vector2.UnitY,
            _ => Vector2.UnitY,
        };
        info.CurrentPosition += way * (_fireSpd * _game.GameTime.DeltaTime);
        var isDue = Vector2.Dot(info.CurrentPosition - info.LastPosition, way) >= _fireGap;
        if (isDue) info.CurrentPosition = info.LastPosition + way * _fireGap;
        info.IsFinished = HasLeft(info.CurrentPosition, direction);
        if (!isDue) return;
        info.LastPosition = info.CurrentPosition;
        Fire(_fireBulletId, info.CurrentPosition, info.CurrentPosition, _fireParams);
    }

    private bool HasLeft(Vector2 place, DirectionType direction)
    {
        var outer = _game.Field.OuterRect;
        return direction switch
        {
            DirectionType.Left => place.X < outer.XMin,
            DirectionType.Right => place.X > outer.XMax,
            DirectionType.Down => place.Y < outer.YMin,
            _ => place.Y > outer.YMax,
        };
    }
}
