namespace Balance;

/// <summary>What leaps from target to target.</summary>
internal static class Bounces
{
    public static readonly Skill[] All =
    [
        new("temari_ball", 3, ["i/a#/c#/b#"], new("atk", 2), new("cnt", 2, 3), new("b", 4)),
    ];
}
