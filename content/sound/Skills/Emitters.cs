namespace Content.Sound.Skills;

/// <summary>What stands or drifts and fires.</summary>
public static class Emitters
{
    public static IEnumerable<Recording> All() =>
    [
    ];
}
