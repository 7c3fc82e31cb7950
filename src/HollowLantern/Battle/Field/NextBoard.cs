using System.Numerics;
using Engine;

namespace HollowLantern;

/// <summary>
/// The next board behind the last bricks of this one. Its rows drop in one after the other and wait in the dusk, until each
/// brick steps forward and can be hit. It only shows, and is drawn as one.
/// </summary>
public sealed class NextBoard : WorldDrawable
{
    private readonly record struct Brick(Sprite Picture, Vector2 Size, Vector2 Place);

    /// <summary>How long a row falls, and how much later than the lowest one the highest begins.</summary>
    [Field] private float _fall, _delay;

    private readonly List<Brick> _bricks = [];
    private float _time;
    private int _gone;
    private Rect _field;

    public bool IsShown => _bricks.Count > 0;

    /// <summary>What is on its way already goes on, whatever it turns out to be.</summary>
    public void Show(Game game, IReadOnlyList<BoardPlan.Brick> bricks)
    {
        if (!IsShown) _time = 0f;
        _bricks.Clear();
        (_gone, _field) = (0, game.Field.Rect);
        for (var i = 0; i < bricks.Count; i++)
            if (game.FaceOf(bricks[i].Id) is { Sprite: { } picture } face) _bricks.Add(new(picture, face.Size, bricks[i].Position));
        MarkMesh();
    }

    /// <summary>So many of them, in their order, stand now.</summary>
    public void StepForward(int count)
    {
        if (_gone == count) return;
        _gone = count;
        MarkMesh();
    }

    public void Clear()
    {
        if (!IsShown) return;
        _bricks.Clear();
        MarkMesh();
    }

    public void Process(float seconds)
    {
        if (!IsShown || _time >= _fall + _delay) return;
        _time += seconds;
        MarkMesh();
    }

    protected override void Build(MeshBuilder mesh)
    {
        for (var i = _gone; i < _bricks.Count; i++)
        {
            var (picture, size, place) = _bricks[i];
            var fallen = (_time - _delay * (place.Y - _field.YMin) / _field.Height) / _fall;
            if (fallen <= 0f) continue;
            if (fallen < 1f) place.Y += _field.Height * (1f - fallen * fallen);
            var (area, texture) = (picture.Area, picture.Texture);
            var uv = new Rect(area.X / texture.Width, area.Y / texture.Height, area.Width / texture.Width, area.Height / texture.Height);
            mesh.AddRect(texture, picture.DrawnArea(new(place.X - size.X * 0.5f, place.Y - size.Y * 0.5f, size.X, size.Y)), uv, Color);
        }
    }
}
