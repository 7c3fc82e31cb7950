using System.Numerics;
using Engine;

namespace QuenAsset;

/// <summary>Writes one property of a shared look in every frame, so that a clip or a tween can lead it.</summary>
public sealed class MaterialPropertySetter : Component
{
    /// <summary>Which value is written; only one at a time.</summary>
    [Flags]
    public enum FunctionType { None = 0, Int = 1, Float = 2, Vector = 4, Color = 8, Texture = 16, TextureOffset = 32, All = -1 }

    public enum UpdateTimingType { EachFrame = 0, AfterUpdates = 1 }

    /// <summary>Whose look is meant.</summary>
    [Field] private Drawable? _renderer;

    /// <summary>The look itself, without a renderer.</summary>
    [Field] private Material? _material;

    private Material? _targetMaterial;
    private int _valueId;

    [Field] public FunctionType Function { get; set; }
    [Field] public UpdateTimingType UpdateTiming { get; set; }

    /// <summary>Of the property; it counts from the start.</summary>
    [Field] public string ValueName { get; set; } = "";
    [Field] public int IntValue { get; set; }
    [Field] public float FloatValue { get; set; }
    [Field] public Vector4 VectorValue { get; set; }
    [Field] public Color ColorValue { get; set; }
    [Field] public Texture? TextureValue { get; set; }
    [Field] public Vector2 TextureOffsetValue { get; set; }

    protected override void OnCreate() =>
        (_valueId, _targetMaterial) = (Material.IdOf(ValueName), _renderer.Exists() ? _renderer.Material : _material);

    protected override void OnUpdate()
    {
        if (UpdateTiming == UpdateTimingType.EachFrame) Apply();
    }

    protected override void OnAfterUpdate()
    {
        if (UpdateTiming == UpdateTimingType.AfterUpdates) Apply();
    }

    private void Apply()
    {
        if (!_targetMaterial.Exists()) return;
        switch (Function)
        {
            case FunctionType.Int: _targetMaterial.SetInt(_valueId, IntValue); break;
            case FunctionType.Float: _targetMaterial.SetFloat(_valueId, FloatValue); break;
            case FunctionType.Vector: _targetMaterial.SetVector(_valueId, VectorValue); break;
            case FunctionType.Color: _targetMaterial.SetColor(_valueId, ColorValue); break;
            case FunctionType.Texture: _targetMaterial.SetTexture(_valueId, TextureValue); break;
            case FunctionType.TextureOffset: _targetMaterial.SetTextureOffset(_valueId, TextureOffsetValue); break;
        }
    }
}
