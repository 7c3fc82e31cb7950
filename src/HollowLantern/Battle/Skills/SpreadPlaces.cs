using System.Numerics;
using Engine;
using QuenAsset;

namespace HollowLantern;

/// <summary>Places on a field that keep away from each other, until there are none left and it begins anew.</summary>
internal sealed class SpreadPlaces
{
    private const int PlacesPerUnit = 4;
    private const float Inset = 0.5f;

    private readonly List<Vector2> _free = [];

    public void Clear() => _free.Clear();

    public Vector2 Next(GameField field, float distance)
    {
        if (_free.Count == 0) field.GetAllPositions(PlacesPerUnit, _free);
        if (_free.Count == 0) return field.GetRandomTargetPosition(Inset);
        var place = _free.Random();
        Game.RemoveClosePositions(_free, place, distance);
        return place;
    }
}
