namespace HollowLantern;

public enum BuildStateType
{
    None = 0,
    Dev = 1,
    Real = 9,
}

public static class BuildStateTypeCheck
{
    /// <summary>Whether a build is one that players get.</summary>
    public static bool Check(BuildStateType type) => type == BuildStateType.Real;
}
