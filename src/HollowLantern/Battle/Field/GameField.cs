namespace HollowLantern;

/// <summary>The board of bricks.</summary>
public partial class GameField : GameSystem
{
    public void SetBoardSize(int size, bool isImmediately) { }
    public void SetSkipBlockRatio(float value) { }
    public void CreateBoard(bool isImmediately) { }
    public void RemoveAllBlocks(bool isImmediately) { }
    public void OnInvalidateBlock(GameBlock block) { }
    public IReadOnlyList<int> ForEachBlockIds() => [];
    public bool IsEmpty => true;
    public bool IsCreating => false;
}
