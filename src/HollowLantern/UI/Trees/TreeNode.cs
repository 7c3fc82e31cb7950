namespace HollowLantern;

/// <summary>A place in a tree that is lit branch by branch: where it stands, on which sides it is linked, and what it brings.</summary>
/// <param name="Ring">0 for the centre, from which everything starts.</param>
/// <param name="Number">Its place along the ring, from the top and clockwise, beginning with 1.</param>
/// <param name="IsExpansion">It comes later than the others, and is hidden until then.</param>
public readonly record struct TreeNode(
    int Id, Point Cell, int Ring, int Number, bool Left, bool Right, bool Up, bool Down, MasterStandardGradeType Grade, MasterUpgradeType Bonus,
    bool IsExpansion = false);
