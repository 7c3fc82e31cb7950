using System.Numerics;

namespace Engine;

public enum ScaleMatch { Width, Height }

/// <summary>Gives a root canvas its units: the reference resolution fills the screen on one axis, whatever its pixels are.</summary>
public sealed class CanvasScaler : Component
{
    private Vector2 _referenceResolution = new(750f, 1626f);
    private ScaleMatch _match;

    /// <summary>Canvas units across the screen; the matched axis counts.</summary>
    public Vector2 ReferenceResolution
    {
        get => _referenceResolution;
        set
        {
            if (!(value.X > 0f && value.Y > 0f)) return;
            _referenceResolution = value;
            Refit();
        }
    }

    /// <summary>The axis on which the reference fits exactly.</summary>
    public ScaleMatch Match
    {
        get => _match;
        set
        {
            _match = value;
            Refit();
        }
    }

    /// <summary>Screen pixels for one canvas unit.</summary>
    public float Factor => _match == ScaleMatch.Width
        ? App.Screen.Width / _referenceResolution.X
        : App.Screen.Height / _referenceResolution.Y;

    private void Refit()
    {
        if (Object is not null && Get<Canvas>() is { IsRoot: true } canvas) canvas.FitRoot();
    }

    protected override void OnEnable() => Refit();
}
