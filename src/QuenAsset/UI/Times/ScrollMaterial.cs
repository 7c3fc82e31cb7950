using System.Numerics;
using Engine;

namespace QuenAsset;

/// <summary>Lets the texture of a shared look glide over all that wears it.</summary>
public sealed class ScrollMaterial : TimeComponent
{
    /// <summary>Whose look is meant.</summary>
    [Field] private Drawable? _renderer;

    /// <summary>The look itself, without a renderer.</summary>
    [Field] private Material? _material;
    [Field] private string _propertyName = "_MainTex";

    /// <summary>Widths and heights of the texture a second.</summary>
    [Field] private Vector2 _scroll;

    private Material? _target;
    private int _property;

    protected override bool IsValid => _target.Exists();

    protected override void Init() =>
        (_target, _property) = (_renderer.Exists() ? _renderer.Material : _material, Material.IdOf(_propertyName));

    protected override void Refresh()
    {
        if (_target.Exists()) _target.SetTextureOffset(_property, Scroll.At(_scroll, Time));
    }
}
