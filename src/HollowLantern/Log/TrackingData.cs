using System.Globalization;

namespace HollowLantern;

/// <summary>Something that an event tells, by its name.</summary>
public readonly record struct TrackingData(string Name, object? Value)
{
    public override string ToString() => string.Create(CultureInfo.InvariantCulture, $"{Name} : {Value}");
}
