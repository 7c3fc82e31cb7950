namespace Engine;

public sealed partial class Canvas
{
    private float _blur;

    /// <summary>
    /// Softens all that lies behind this canvas, 0 to 1, for the screen under a popup. A group on the canvas fades it too.
    /// </summary>
    public float Blur
    {
        get => _blur;
        set
        {
            if (!float.IsNaN(value)) _blur = Math.Clamp(value, 0f, 1f);
        }
    }

    internal float ShownBlur => IsLive ? _blur * (Get<CanvasGroup>()?.Alpha ?? 1f) : 0f;
}
