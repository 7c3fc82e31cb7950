using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>A number or word that floats over the battle.</summary>
public sealed class FloatingTextMeshFx : FloatingFx
{
    [Field(IsRequired = true)] private WorldText _text = null!;

    private float _strength = 1f, _alpha = 1f;

    /// <summary>Less than 1 lets it step back behind newer ones.</summary>
    public float Strength
    {
        get => _strength;
        set
        {
            _strength = value;
            SetAlpha(_alpha);
        }
    }

    public void Play(Vector2 position, float z, ReadOnlySpan<char> value)
    {
        _text.SetContent(value);
        Play(position, z);
    }

    public void Play(Vector2 position, float z, ReadOnlySpan<char> value, Color color)
    {
        _text.Color = color;
        Play(position, z, value);
    }

    protected override void SetAlpha(float alpha)
    {
        _alpha = alpha;
        _text.Alpha = alpha * _strength;
    }
}
