using System.Numerics;

namespace HollowLantern;

/// <summary>Draws places on the field that keep their distance from each other until there is no room left; then it begins anew.</summary>
internal sealed class PlacesApart
{
    private const int PlacesPerBrick = 4;

    private readonly List<Vector2> _places = [];

    public void Clear() => _places.Clear();

    /// <summary>Begins anew with a place that is taken already.</summary>
    public void Begin(GameField field, Vector2 taken, float distance)
    {
        field.GetAllPositions(PlacesPerBrick, _places);
        Game.RemoveClosePositions(_places, taken, distance);
    }

    public Vector2 Next(GameField field, float distance)
    {
        if (_places.Count == 0) field.GetAllPositions(PlacesPerBrick, _places);
        if (_places.Count == 0) return field.GetRandomTargetPosition(0.5f);
        var place = _places[field.App.Random.Range(0, _places.Count)];
        Game.RemoveClosePositions(_places, place, distance);
        return place;
    }
}
