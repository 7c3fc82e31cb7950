namespace Content.Sound.Skills;

/// <summary>What goes round a middle.</summary>
public static class Orbits
{
    public static IEnumerable<Recording> All() =>
    [
    ];
}
