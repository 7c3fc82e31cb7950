namespace Balance;

/// <summary>What goes round a middle.</summary>
internal static class Orbits
{
    public static readonly Skill[] All =
    [
    ];
}
