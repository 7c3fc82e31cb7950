using System.Numerics;
using Engine;

namespace HollowLantern;

// Few entities have a body; for the others all of this does nothing.
public abstract partial class GameEntity
{
    [Field] private GameBody? _rigidBody;

    private (BodyType Type, int Constraints, float Mass) _ownBody;

    public GameBody? RigidBody => _rigidBody;

    public void SetPhysicsPosition(Vector2 position) => SetTransform(new(position, 0f));

    /// <summary>Only a dynamic body is free to turn and drift.</summary>
    public void SetBodyType(BodyType type)
    {
        if (!_rigidBody.Exists()) return;
        _rigidBody.Type = type;
        _rigidBody.Constraints = type == BodyType.Dynamic ? GameBody.FreezeNone : GameBody.FreezeAll;
    }

    public void SetBodyConstraints(int constraints)
    {
        if (_rigidBody.Exists()) _rigidBody.Constraints = constraints;
    }

    public void SetPhysicsMass(float mass)
    {
        if (_rigidBody.Exists()) _rigidBody.Mass = mass;
    }

    public void RestoreBodyType() => SetBodyType(_ownBody.Type);
    public void RestoreBodyConstraints() => SetBodyConstraints(_ownBody.Constraints);
    public void RestorePhysicsMass() => SetPhysicsMass(_ownBody.Mass);

    public void ClearPhysics()
    {
        if (_rigidBody.Exists() && _rigidBody.Type != BodyType.Static) _rigidBody.Velocity = Vector2.Zero;
    }

    private void InitBody()
    {
        if (!_rigidBody.Exists()) return;
        _rigidBody.Damping = 1f;
        _ownBody = (_rigidBody.Type, _rigidBody.Constraints, _rigidBody.Mass);
    }
}
