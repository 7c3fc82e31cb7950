namespace Content.Sound.Skills;

/// <summary>What leaves something where it ends.</summary>
public static class FollowUps
{
    public static IEnumerable<Recording> All() =>
    [
    ];
}
