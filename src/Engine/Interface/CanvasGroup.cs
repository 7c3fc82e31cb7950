namespace Engine;

/// <summary>Fades, switches off or lets taps through everything on its object and below.</summary>
public sealed class CanvasGroup : Component
{
    private float _alpha = 1f;

    /// <summary>Multiplies down the tree. At 0 nothing is drawn, but taps are still caught.</summary>
    public float Alpha
    {
        get => _alpha;
        set
        {
            value = Math.Clamp(value, 0f, 1f);
            if (_alpha == value) return;
            _alpha = value;
            AlphaStamp++;
            if (Object is not null) Scene.MarkStructure(Object);
        }
    }

    internal int AlphaStamp { get; private set; }

    /// <summary>Off: controls below don't react, but still catch taps.</summary>
    public bool IsInteractable { get; set; } = true;

    /// <summary>Off: nothing below is hit.</summary>
    public bool BlocksRaycasts { get; set; } = true;

    /// <summary>Groups above have no say over this one.</summary>
    public bool IgnoresParents { get; set; }
}
