using Engine;

namespace QuenAsset;

/// <summary>Runs through the colours of a gradient once a second. It takes what it finds on its own object if nothing is named.</summary>
public sealed class ColorChange : TimeComponent
{
    [Field] private Gradient _gradient = new();
    [Field] private SpriteRenderer? _spriteRenderer;
    [Field] private Graphic? _graphic;

    protected override bool IsValid => _spriteRenderer.Exists() || _graphic.Exists();

    protected override void Init()
    {
        if (!IsValid) (_spriteRenderer, _graphic) = (Get<SpriteRenderer>(), Get<Graphic>());
    }

    protected override void Refresh()
    {
        var color = _gradient.Evaluate(Part);
        E.SetColor(_spriteRenderer, color);
        E.SetColor(_graphic, color);
    }
}
