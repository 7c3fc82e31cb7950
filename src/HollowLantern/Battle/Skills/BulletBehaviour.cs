namespace HollowLantern;

/// <summary>One clip of a skill's plan.</summary>
public sealed partial class BulletBehaviour
{
    /// <summary>What is meant for weapons below their first star, and what for those from it on.</summary>
    [Flags]
    public enum SpecialGradeType { None = 0, Normal = 1, Special1 = 2, All = -1 }
}
