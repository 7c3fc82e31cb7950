namespace Engine;

/// <summary>Fades, switches off or lets taps through everything on its object and below.</summary>
public sealed class CanvasGroup : Component, IDrawn
{
    private float _alpha = 1f;

    /// <summary>Multiplies down the tree. At 0 nothing is drawn, but taps are still caught.</summary>
    public float Alpha
    {
        get => _alpha;
        set
        {
            if (!float.IsNaN(value)) _alpha = Math.Clamp(value, 0f, 1f);
        }
    }

    /// <summary>Off: controls below don't react, but still catch taps.</summary>
    public bool IsInteractable { get; set; } = true;

    /// <summary>Off: nothing below is hit.</summary>
    public bool BlocksRaycasts { get; set; } = true;

    /// <summary>Groups above have no say over this one.</summary>
    public bool IgnoresParents { get; set; }
}
