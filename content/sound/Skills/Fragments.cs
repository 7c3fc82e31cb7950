namespace Content.Sound.Skills;

/// <summary>What breaks into pieces.</summary>
public static class Fragments
{
    public static IEnumerable<Recording> All() =>
    [
    ];
}
