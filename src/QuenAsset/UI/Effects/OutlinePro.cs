using System.Numerics;
using Engine;

namespace QuenAsset;

/// <summary>Draws rings of copies behind a picture or a text: an outline as thick and as coloured as may be.</summary>
public sealed class OutlinePro : ShadowEffect
{
    private const int Many = 50;

    /// <summary>Copies in the inner ring; more make it rounder.</summary>
    [Field] private int _draw = 12;
    [Field] private Vector2 _offset;

    /// <summary>Further rings, from the inner ones outwards.</summary>
    [Field] private Data[] _extra = [];

    public sealed class Data
    {
        [Field] public int Draw;
        [Field] public ToggleValue<Color> Color;
        [Field] public ToggleValue<Vector2> Distance;
        [Field] public Vector2 Offset;
    }

    protected override void OnStart()
    {
        if (_draw >= Many) Surroundings.Log.Warning($"{Object.Path} is drawn {_draw} times for its outline.");
    }

    protected override void Modify(MeshBuilder mesh)
    {
        var count = mesh.Count;
        for (var i = _extra.Length - 1; i >= 0; i--)
        {
            var ring = _extra[i];
            AddRing(mesh, count, ring.Draw, ring.Color.IsEnabled ? ring.Color.Value : EffectColor, ring.Distance.IsEnabled ? ring.Distance.Value : EffectDistance, ring.Offset);
        }
        AddRing(mesh, count, _draw, EffectColor, EffectDistance, _offset);
    }

    private void AddRing(MeshBuilder mesh, int count, int copies, Color color, Vector2 distance, Vector2 offset)
    {
        for (var i = 0; i < copies; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / copies);
            mesh.AddBehind(count, color, offset + distance * new Vector2(cos, sin), UseGraphicAlpha);
        }
    }
}
