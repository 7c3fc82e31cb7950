namespace Balance;

/// <summary>What stands or drifts and fires.</summary>
internal static class Emitters
{
    public static readonly Skill[] All =
    [
    ];
}
