namespace HollowLantern;

/// <summary>What boards are filled with.</summary>
public sealed class GameBlockCreation
{
    /// <summary>A special brick, and the chances of each of its places on a board.</summary>
    public sealed record CreationInfo(int Id, double[] Chances);

    public List<WeightValue<int>> NormalBlocks { get; } = [];
    public List<WeightValue<int>> HighNormalBlocks { get; } = [];
    public List<CreationInfo> SpecialBlocks { get; } = [];
    public LargeNumber SpecialBlockHpStandard { get; set; } = LargeNumber.One;

    public void Clear()
    {
        NormalBlocks.Clear();
        HighNormalBlocks.Clear();
        SpecialBlocks.Clear();
        SpecialBlockHpStandard = LargeNumber.Zero;
    }
}
