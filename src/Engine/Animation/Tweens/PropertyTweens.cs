using System.Numerics;

namespace Engine;

/// <summary>Moves an object inside its parent.</summary>
public sealed class PositionTween : Vector3Tween
{
    public override Vector3 Current
    {
        get => Object!.Transform.LocalPosition;
        set => Object!.Transform.LocalPosition = value;
    }
}

/// <summary>Moves a rectangle from its anchors.</summary>
public sealed class AnchoredPositionTween : Vector2Tween
{
    public override Vector2 Current
    {
        get => Object!.Rect?.AnchoredPosition ?? default;
        set { if (Object!.Rect is { } rect) rect.AnchoredPosition = value; }
    }
}

public sealed class ScaleTween : Vector3Tween
{
    public ScaleTween() => (From, To) = (Vector3.One, Vector3.One);

    public override Vector3 Current
    {
        get => Object!.Transform.LocalScale;
        set => Object!.Transform.LocalScale = value;
    }
}

/// <summary>Turns by degrees around the axes, the way the numbers go: from 350 to 370 is a turn of 20.</summary>
public sealed class RotationTween : Vector3Tween
{
    public override Vector3 Current
    {
        get => Object!.Transform.LocalEuler;
        set => Object!.Transform.LocalEuler = value;
    }
}

/// <summary>Gives a rectangle its size, whatever its anchors are.</summary>
public sealed class SizeTween : Vector2Tween
{
    public override Vector2 Current
    {
        get => Object!.Rect?.Size ?? default;
        set => Object!.Rect?.SetSize(value);
    }
}

/// <summary>Colours what the object draws, alpha included.</summary>
public sealed class ColorTween : Tween
{
    public Color From { get; set; } = Color.White;
    public Color To { get; set; } = Color.White;

    protected override void Apply(float progress)
    {
        if (Object!.Get<Drawable>() is { } drawable) drawable.Color = Color.Lerp(From, To, Easing.Evaluate(progress));
    }
}

/// <summary>Fades the object's canvas group with all below it or, without one, what the object draws.</summary>
public sealed class AlphaTween : FloatTween
{
    public override float Current
    {
        get => Object!.GetAlpha();
        set => Object!.SetAlpha(value);
    }
}

/// <summary>Switches the object between the two ends; while it moves from one to the other it is active if either is.</summary>
public sealed class ActivityTween : Tween
{
    public bool From { get; set; }
    public bool To { get; set; } = true;

    protected override void Apply(float progress) => Object!.SetActive(progress <= 0f ? From : progress >= 1f ? To : From || To);
}
