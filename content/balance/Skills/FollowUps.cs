namespace Balance;

/// <summary>What leaves something where it ends.</summary>
internal static class FollowUps
{
    public static readonly Skill[] All =
    [
    ];
}
