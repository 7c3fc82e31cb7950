using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>The things of a room come up one after the other when it opens. They can be clicked at once.</summary>
public sealed class RoomEntrance : UIComponent
{
    /// <summary>The room's ground has covered the last room by then.</summary>
    private const float Before = 0.05f;
    private const float Step = 0.035f, Length = 0.16f, FirstSize = 0.93f;

    [Field] private SceneObject?[] _parts = [];

    private float _time;

    protected override void OnEnable()
    {
        _time = 0f;
        Pose();
    }

    protected override void OnUpdate()
    {
        if (_time > Before + _parts.Length * Step + Length) return;
        _time += App.Clock.UnscaledDelta;
        Pose();
    }

    private void Pose()
    {
        for (var i = 0; i < _parts.Length; i++)
        {
            if (_parts[i] is not { } part || !part.Exists()) continue;
            var way = Math.Clamp((_time - Before - i * Step) / Length, 0f, 1f);
            var left = (1f - way) * (1f - way);
            part.GetOrAdd<CanvasGroup>().Alpha = 1f - left;
            part.Transform.LocalScale = new Vector3(1f - left * (1f - FirstSize));
        }
    }
}
