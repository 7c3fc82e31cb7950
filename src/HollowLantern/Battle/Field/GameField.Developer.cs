namespace HollowLantern;

// For developers.
public sealed partial class GameField
{
    private static readonly int[] SpecialBricks = [Game.GoldBlock, Game.GemBlock, Game.TracePieceBlock];

    /// <summary>Puts one of each special brick in the place of others.</summary>
    public void CreateSpecialBlocks()
    {
        int[] ids = [.. _blocks];
        foreach (var brick in SpecialBricks)
        {
            if (!_game.GetEntity(ids.Random(), out var block) || !block.IsActive) continue;
            var position = block.Position;
            block.Deactivate();
            CreateBlock(brick, position);
        }
    }

    /// <summary>Lays a board with all bricks of the events that are on, and goes on so until the bonuses change.</summary>
    public void CreateEventBlocks()
    {
        var events = MainManager.Instance.LiveMainEvents;
        if (events.Count == 0) return;
        foreach (var live in events)
        {
            if (!M.Data.TryGetMainEvent(live.Id, out var row)) continue;
            for (var i = 0; i < row.CollectBlocksLength; i++)
                foreach (var info in _game.BlockCreation.SpecialBlocks)
                    if (info.Id == row.CollectBlocks(i)) Array.Fill(info.Chances, 1.0);
        }
        CreateBoard(false);
    }
}
