using System.Numerics;
using Engine;

namespace HollowLantern;

// Where it flies to, and what it goes round.
public partial class GameBullet
{
    /// <summary>Aims at the lower edge of its target.</summary>
    [Field] private bool _isTargetGround;

    private GameEntity? _target;
    private int _targetSequenceId;
    private Vector2 _targetPosition, _targetPositionOffset, _endPosition, _endDirection, _center;
    private GameActor? _customPivot;
    private int _customPivotSequenceId;

    /// <summary>Its target is still the one that it was aimed at, and can be hit.</summary>
    public bool IsTargetValid => _target.Exists() && _target.IsValid && _target.SequenceId == _targetSequenceId && !_target.IsTargetBlocked;

    /// <summary>Lets it go round somebody.</summary>
    public void SetCustomPivot(GameActor? actor)
    {
        _customPivot = actor;
        (_customPivotSequenceId, _targetPositionOffset) = actor.Exists()
            ? (actor.SequenceId, _attackInfo.FirePosition - (actor.Position - Position))
            : (0, _attackInfo.FirePosition);
    }

    private void Aim(GameEntity? target, Vector2 targetPosition, Vector2 endPosition)
    {
        _target = target.OrNull();
        if (_target is null)
        {
            (_targetSequenceId, _targetPositionOffset) = (-1, default);
            (_targetPosition, _endPosition) = (targetPosition, endPosition);
            return;
        }
        _targetSequenceId = _target.SequenceId;
        _targetPositionOffset = _isTargetGround ? new(0f, -_target.Radius) : default;
        _targetPosition = _endPosition = _target.Position + _targetPositionOffset;
    }

    /// <summary>The middle that it goes round: somebody given, or its attacker. When both are gone, it stays where they were.</summary>
    private Vector2 FindCenter()
    {
        if (_customPivot.Exists()) _center = _customPivot.Position;
        else if (_attackInfo.IsAttackerValid) _center = _attackInfo.Attacker!.Position + _targetPositionOffset;
        return _center;
    }
}
