namespace Balance;

/// <summary>What breaks into pieces.</summary>
internal static class Fragments
{
    public static readonly Skill[] All =
    [
    ];
}
