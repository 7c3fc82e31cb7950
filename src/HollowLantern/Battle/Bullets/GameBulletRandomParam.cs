/*
 * Varies the bullets of a volley by writing random values into a Property. For each entry Set
 * picks one range, then a value within it, and stores that in the field that the entry's type
 * names, replacing what was there; of two entries with the same type the later one counts.
 */
using Engine;

namespace HollowLantern;

/// <summary>What differs from one bullet of a volley to the next, for the eye: it doesn't follow the game's seed.</summary>
public sealed class GameBulletRandomParam
{
    public enum ParamType { None, LifeTime, FireDelay, Spd, Accel, Rotation, RotationAccel }

    public sealed class MinMaxParameterValue
    {
        public ParameterValue Min = new(), Max = new();
    }

    /// <summary>One value, out of one of the ranges; those that are parameters come first.</summary>
    public sealed class Data
    {
        public ParamType Type;
        public MinMaxFloat[] Ranges = [];
        public MinMaxParameterValue[] Parameters = [];
    }

    [Field] private Data[] _dataList = [];

    public void Set(GameBullet? bullet, GameBullet.Property? property)
    {
        if (_dataList is null || !bullet.Exists() || property is null) return;
        foreach (var data in _dataList)
        {
            MinMaxFloat range;
            // Parameters hide Ranges when both are filled; an entry with neither is skipped and
            // leaves the property as it is.
            if (data.Parameters is { Length: > 0 } parameters)
            {
                var pair = Pick(parameters);
                range = new(pair.Min.Get().FloatValue, pair.Max.Get().FloatValue);
            }
            else if (data.Ranges is { Length: > 0 } ranges) range = Pick(ranges);
            else continue;
            Set(property, data.Type, range.Random);
        }
    }

    /// <summary>
    /// Needs a list that isn't empty, which Set checks before each call.
    /// </summary>
    private static T Pick<T>(T[] list) => list[Surroundings.Random.Range(0, list.Length)];

    private static void Set(GameBullet.Property property, ParamType type, float value)
    {
        // None matches no case, so its value is drawn and then dropped.
        switch (type)
        {
            case ParamType.LifeTime: property.LifeTime = value; break;
            case ParamType.FireDelay: property.FireDelay = value; break;
            case ParamType.Spd: property.Spd = value; break;
            case ParamType.Accel: property.Accel = value; break;
            case ParamType.Rotation: property.Rotation = value; break;
            case ParamType.RotationAccel: property.RotationAccel = value; break;
        }
    }
}
