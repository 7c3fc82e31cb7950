/*
 * Plots a function of time as a line of 48 pieces, scaled to fill its area, and puts a dot at the
 * moment At. Draw stores the function and marks the mesh; Build then calls the function anew each
 * time it runs, so it must stay callable.
 */
using System.Numerics;
using Engine;

namespace Gallery;

/// <summary>Draws how a number changes over time, with a dot at the moment it is at.</summary>
public sealed class CurveGraph : Graphic
{
    private const int Steps = 48;

    private Func<float, float>? _value;
    private float _length, _at;

    /// <summary>A number that a clip moves.</summary>
    public void Draw(AnimationClip? clip, ClipProperty property)
    {
        // Without a clip or a fitting track, the graph drawn before stays.
        if (clip?.Tracks.FirstOrDefault(track => track.Property == property) is { } track) Draw(track.Evaluate, clip.Length);
    }

    public void Draw(Func<float, float> value, float length)
    {
        (_value, _length) = (value, length);
        MarkMesh();
    }

    /// <summary>The moment of the dot, in seconds.</summary>
    public float At { get => _at; set => Set(ref _at, value); }

    protected override void Build(MeshBuilder mesh)
    {
        // The comparison also turns away NaN, and a length of 0 would be divided by below.
        if (_value is not { } valueAt || !(_length > 0f)) return;
        var area = Rect!.Area;
        // A first pass finds the lowest and highest value, which Place needs to fit the line into
        // the height.
        var (low, high) = (float.MaxValue, float.MinValue);
        for (var i = 0; i <= Steps; i++)
        {
            var value = valueAt(_length * i / Steps);
            (low, high) = (Math.Min(low, value), Math.Max(high, value));
        }
        // The lowest value sits on the lower edge, the highest on the upper. A flat line has no
        // range to divide by and stays at the bottom.
        Vector2 Place(float time) => new(
            area.XMin + area.Width * time / _length,
            area.YMin + (high > low ? area.Height * (valueAt(time) - low) / (high - low) : 0f));
        for (var i = 0; i < Steps; i++) AddLine(mesh, Place(_length * i / Steps), Place(_length * (i + 1) / Steps), 3f, Color);
        var dot = Place(Math.Clamp(_at, 0f, _length));
        var shade = App.Resources.Load<Sprite>("Skin/circle");
        if (shade is null) return;
        var uv = new Rect(shade.Area.X / shade.Texture.Width, shade.Area.Y / shade.Texture.Height, shade.Area.Width / shade.Texture.Width, shade.Area.Height / shade.Texture.Height);
        mesh.AddRect(shade.Texture, new(dot.X - 7f, dot.Y - 7f, 14f, 14f), uv, Color);
    }

    private static void AddLine(MeshBuilder mesh, Vector2 from, Vector2 to, float width, Color color)
    {
        var way = to - from;
        if (way == Vector2.Zero) return;
        // Half a width long: it also lengthens the piece at both ends, so that neighbours overlap
        // at the bends.
        way = Vector2.Normalize(way) * (width * 0.5f);
        var side = new Vector2(-way.Y, way.X);
        var quad = mesh.AddQuad(null);
        (quad[0].Position, quad[1].Position, quad[2].Position, quad[3].Position) = (from - way - side, from - way + side, to + way + side, to + way - side);
        foreach (ref var vertex in quad) vertex.Color = color;
    }
}
