namespace Content.Sound.Skills;

/// <summary>What comes in showers.</summary>
public static class Volleys
{
    public static IEnumerable<Recording> All() =>
    [
    ];
}
