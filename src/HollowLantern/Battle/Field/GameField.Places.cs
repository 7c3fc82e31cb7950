using System.Numerics;
using Engine;

namespace HollowLantern;

// How large the field is, and where things begin and end on it.
public sealed partial class GameField
{
    private const int PositionTries = 10;

    private void SetSize(int size)
    {
        if (_boardSizeScale.Exists()) _boardSizeScale.LocalScale = new(size);
        var half = size * 0.5f;
        var outer = half + size + 0.1f;
        Rect = new(-half, -half, size, size);
        RangeX = RangeY = new(-half, half);
        OuterRect = Rect.MinMax(-outer, -outer, outer, outer);
        MainCamera.Instance.SetFieldSize(half);

        if (_skin.Exists()) _skin.Size = Rect.Size + _skinSizeOffset;
        foreach (var layer in _board)
            if (layer.Exists()) layer.Size = Rect.Size + _boardSizeOffset;
        if (_scaleFixed.Exists()) _scaleFixed.LocalScale = new(size / (float)Math.Max(1, _scaleStandardFieldSize));
    }

    /// <summary>Height of the line below the field on which shots begin.</summary>
    public float GetFireHeight() => Rect.YMin - Rect.Width * (_game.CommonData.OrNull()?.FirePositionOffsetFactor ?? 0f);

    /// <summary>Where the lowest row of bricks ends, on the right.</summary>
    public Vector2 LowestEnd => new(Rect.XMax, Rect.YMin + NormalBlockSizeHalf.Y);

    /// <param name="xRatio">0 at the left end of the line, 1 at the right.</param>
    public Vector2 GetFirePosition(float xRatio) => new(RangeX.Value(xRatio), GetFireHeight());

    /// <param name="offset">Left free at both ends of the line.</param>
    public Vector2 GetRandomFirePosition(float offset, float y) =>
        new(RangeX.Min + offset + (RangeX.Range - 2f * offset) * (float)_game.Rand.NextDouble(), GetFireHeight() + y);

    /// <param name="offset">Left free at the edges. More than half the field turns the rest inside out, which does no harm.</param>
    public Vector2 GetRandomTargetPosition(float offset) => Rect.RandomPosition(new Vector2(offset), _game.Rand);

    public Vector2 GetRandomPosition(Vector2 position, float distanceMax) => GetRandomPosition(position, 0f, 0f, distanceMax);
    public Vector2 GetRandomPosition(Vector2 position, float distanceMin, float distanceMax) => GetRandomPosition(position, 0f, distanceMin, distanceMax);

    /// <summary>A place on the field that is this far from another one.</summary>
    public Vector2 GetRandomPosition(Vector2 position, float offset, float distanceMin, float distanceMax)
    {
        var bounds = Rect.MinMax(Rect.XMin + offset, Rect.YMin + offset, Rect.XMax - offset, Rect.YMax - offset);
        for (var i = 0; i < PositionTries; i++)
            if (Draw() is var place && bounds.Contains(place)) return place;
        return bounds.Clamp(Draw());

        Vector2 Draw()
        {
            var way = App.Random.InsideUnitCircle;
            way = way.Length() is > 1e-5f and var length ? way / length : Vector2.Zero;
            return position + way * App.Random.Range(distanceMin, distanceMax);
        }
    }

    /// <summary>Points spread over the board, along the diagonals of its cells.</summary>
    public void GetAllPositions(int countPerPoint, List<Vector2> positions)
    {
        positions.Clear();
        var half = BoardSize * 0.5f;
        for (var i = 0; i < BoardSize; i++)
        {
            for (var j = 0; j < BoardSize; j++)
            {
                var count = i == BoardSize - 1 || j == BoardSize - 1 ? countPerPoint - 1 : countPerPoint;
                for (var k = 0; k < count; k++)
                {
                    var t = countPerPoint < 2 ? 0.5f : (k + 1f) / countPerPoint;
                    positions.Add(new(i + t - half, j + t - half));
                }
            }
        }
    }
}
