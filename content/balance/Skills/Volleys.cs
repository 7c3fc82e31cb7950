namespace Balance;

/// <summary>What comes in showers.</summary>
internal static class Volleys
{
    public static readonly Skill[] All =
    [
    ];
}
