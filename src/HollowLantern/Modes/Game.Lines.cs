namespace HollowLantern;

public partial class Game
{
    /// <summary>The bricks of a line, from left to right; 0 leaves a gap. For modes whose field moves.</summary>
    public virtual IReadOnlyList<int> GetLineBlocks(int distance) => [];
}
