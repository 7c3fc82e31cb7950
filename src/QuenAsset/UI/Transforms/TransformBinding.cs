using System.Numerics;
using Engine;

namespace QuenAsset;

/// <summary>Holds some axes of an object to a place, a turn and a scale that do not come from its parents.</summary>
public abstract class TransformBinding : Component
{
    public enum SpaceType { Local = 0, World = 1 }

    public enum UpdateTimingType
    {
        EachFrame = 0,

        /// <summary>When all others have moved.</summary>
        AfterUpdates = 1,
    }

    [Field] private Axes _position, _rotation, _scale;

    /// <summary>Which scale is meant; place and turn are those in the world.</summary>
    [Field] private SpaceType _scaleSpace;
    [Field] private UpdateTimingType _updateTiming;

    public Axes Position => _position;
    public Axes Rotation => _rotation;
    public Axes Scale => _scale;

    protected override void OnUpdate()
    {
        if (_updateTiming == UpdateTimingType.EachFrame) Apply();
    }

    protected override void OnAfterUpdate()
    {
        if (_updateTiming == UpdateTimingType.AfterUpdates) Apply();
    }

    protected abstract void Apply();

    protected void Hold(Vector3 position, Vector3 angle, Vector3 localScale, Vector3 worldScale)
    {
        if (_position != Axes.None) Transform.Position = _position.Pick(position, Transform.Position);
        if (_rotation != Axes.None) Transform.Rotation = Angles.ToRotation(_rotation.Pick(angle, Angles.FromRotation(Transform.Rotation)));
        if (_scale != Axes.None) Transform.LocalScale = _scale.Pick(_scaleSpace == SpaceType.Local ? localScale : Below(worldScale), Transform.LocalScale);
    }

    /// <summary>The own scale that makes a scale of the world; an axis that is flattened above stays as it is.</summary>
    private Vector3 Below(Vector3 worldScale)
    {
        var above = Transform.Parent?.WorldScale ?? Vector3.One;
        for (var axis = 0; axis < 3; axis++)
            worldScale[axis] = above[axis] == 0f ? Transform.LocalScale[axis] : worldScale[axis] / above[axis];
        return worldScale;
    }
}
