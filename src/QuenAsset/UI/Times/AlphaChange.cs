using Engine;

namespace QuenAsset;

/// <summary>Fades once a second, over and over. It takes what it finds on its own object if nothing is named.</summary>
public sealed class AlphaChange : TimeComponent
{
    [Field] private FromToCurve _curve = FromToCurve.Default;
    [Field] private SpriteRenderer? _spriteRenderer;
    [Field] private Graphic? _graphic;
    [Field] private CanvasGroup? _canvasGroup;

    protected override bool IsValid => _spriteRenderer.Exists() || _graphic.Exists() || _canvasGroup.Exists();

    protected override void Init()
    {
        if (!IsValid) (_spriteRenderer, _graphic, _canvasGroup) = (Get<SpriteRenderer>(), Get<Graphic>(), Get<CanvasGroup>());
    }

    protected override void Refresh()
    {
        var alpha = _curve.Evaluate(Part);
        E.SetAlpha(_spriteRenderer, alpha);
        E.SetAlpha(_graphic, alpha);
        E.SetAlpha(_canvasGroup, alpha);
    }
}
