using System.Numerics;

namespace Engine;

/// <summary>
/// What one group, clip or nested canvas, and all those above it, make of everything below: one node for each, worked
/// out once a frame.
/// </summary>
internal sealed class DrawScope
{
    private static readonly Rect Everything = new(-1e9f, -1e9f, 2e9f, 2e9f);

    private Component _source = null!;
    private DrawScope? _above;

    /// <summary>0 also below a canvas that is switched off.</summary>
    public float Alpha { get; private set; }

    /// <summary>The part of the world that shows.</summary>
    public Rect Clip { get; private set; }

    /// <summary>Whether there is a clip at all.</summary>
    public bool IsClipping { get; private set; }

    /// <summary>Goes up with every change.</summary>
    public int Version { get; private set; }

    public void Set(Component source, DrawScope? above)
    {
        (_source, _above) = (source, above);
        Version++;
    }

    public void Update()
    {
        var (alpha, clip) = _above is null ? (1f, Everything) : (_above.Alpha, _above.Clip);
        switch (_source)
        {
            case CanvasGroup { IsLive: true } group:
                alpha = (group.IgnoresParents ? 1f : alpha) * group.Alpha;
                break;
            case RectClip { IsLive: true, Rect: { } rect }:
                clip = clip.Intersect(WorldArea(rect));
                break;
            case Canvas { IsLive: false }:
                alpha = 0f;
                break;
        }
        if (alpha == Alpha && clip == Clip) return;
        (Alpha, Clip, IsClipping) = (alpha, clip, clip != Everything);
        Version++;
    }

    /// <summary>A turned rectangle clips by its bounds.</summary>
    private static Rect WorldArea(RectTransform rect)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        rect.GetWorldCorners(corners);
        var min = Vector3.Min(Vector3.Min(corners[0], corners[1]), Vector3.Min(corners[2], corners[3]));
        var max = Vector3.Max(Vector3.Max(corners[0], corners[1]), Vector3.Max(corners[2], corners[3]));
        return Rect.MinMax(min.X, min.Y, max.X, max.Y);
    }
}
