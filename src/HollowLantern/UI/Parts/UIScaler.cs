using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>Makes something larger or smaller by how far it is from its place.</summary>
public sealed class UIScaler : UIComponent
{
    public enum DirectionType { Horizontal = 0, Vertical = 1 }

    /// <summary>What changes its size; itself, if nothing is named.</summary>
    [Field] private RectTransform? _target;
    [Field] private DirectionType _direction;

    /// <summary>From here on the end of the curve holds.</summary>
    [Field] private float _distance;
    [Field] private FromTo01Curve _curve = FromTo01Curve.Default;

    private float _last;

    public void Refresh(bool forced)
    {
        var position = MathF.Abs(rectTransform.AnchoredPosition[(int)_direction]);
        if (!forced && position == _last) return;
        _last = position;
        (_target.OrNull() ?? rectTransform).LocalScale = new Vector3(_curve.Evaluate(_distance > 0f ? position / _distance : 1f));
    }

    protected override void OnEnable() => Refresh(forced: true);
    protected override void OnAfterUpdate() => Refresh(forced: false);
}
