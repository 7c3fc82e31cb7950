using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>Moves the share that an object takes of a layout's free width.</summary>
public sealed class FlexibleWidthTween : FloatTween
{
    public override float Current
    {
        get => Element?.FlexibleWidth ?? 1f;
        set { if (Element is { } element) element.FlexibleWidth = value; }
    }

    private LayoutElement? Element => Object.OrNull()?.Get<LayoutElement>().OrNull();
}

/// <summary>Moves the share that an object takes of a layout's free height.</summary>
public sealed class FlexibleHeightTween : FloatTween
{
    public override float Current
    {
        get => Element?.FlexibleHeight ?? 1f;
        set { if (Element is { } element) element.FlexibleHeight = value; }
    }

    private LayoutElement? Element => Object.OrNull()?.Get<LayoutElement>().OrNull();
}

/// <summary>Moves the point around which an object turns and grows.</summary>
public sealed class PivotTween : Vector2Tween
{
    public override Vector2 Current
    {
        get => Object.OrNull()?.Rect?.Pivot ?? Vector2.Zero;
        set { if (Object.OrNull()?.Rect is { } rect) rect.Pivot = value; }
    }
}
