namespace Engine;

/// <summary>What animations change of an object without knowing how it is drawn.</summary>
internal static class ObjectLooks
{
    /// <summary>Alpha of the object's canvas group or, without one, of what it draws; 1 when it has neither.</summary>
    public static float GetAlpha(this SceneObject target) =>
        target.Get<CanvasGroup>() is { } group ? group.Alpha : target.Get<Drawable>()?.Color.A ?? 1f;

    public static void SetAlpha(this SceneObject target, float alpha)
    {
        if (target.Get<CanvasGroup>() is { } group) group.Alpha = alpha;
        else if (target.Get<Drawable>() is { } drawable) drawable.Color = drawable.Color.WithAlpha(Math.Clamp(alpha, 0f, 1f));
    }

    public static void SetSprite(this SceneObject target, Sprite? sprite)
    {
        if (target.Get<Image>() is { } image) image.Sprite = sprite;
        else if (target.Get<SpriteRenderer>() is { } renderer) renderer.Sprite = sprite;
    }
}
