namespace HollowLantern;

// What the boards of the main game are filled with.
public sealed partial class MainGame
{
    private readonly List<double> _chances = [];

    protected override void BuildBlockCreationChances()
    {
        base.BuildBlockCreationChances();
        if (Constraints.TryGetValue(MasterGameConstraintType.FixedField, out var fixedField)) AddFixedBlocks(fixedField);
        else
        {
            foreach (var row in M.Data.BlockList)
                if (row.IsSpecial) AddSpecialBlock(row);
                else AddNormalBlock(row);
            if (UserData.Data.IsUnlockedContents(ContentsType.GameEvent)) AddEventBlocks();
        }
        SetSpecialBlockStandard();
    }

    private void AddFixedBlocks(int field)
    {
        if (!M.TryGetBlockByField(field, out var block)) return;
        BlockCreation.NormalBlocks.Add(new() { Value = block.Id, Weight = 1f });
        BlockCreation.HighNormalBlocks.Add(new() { Value = block.Id, Weight = 1f });
    }

    /// <summary>Its field is the rank from which it comes.</summary>
    private void AddSpecialBlock(MasterBlock row)
    {
        if (row.Field < 1 || row.Field > _gameData.Rank) return;
        var factor = row.Id switch
        {
            GoldBlock => _upgradeStatus.Get(MasterUpgradeType.GoldBrickChance, 1f),
            GemBlock => _upgradeStatus.Get(MasterUpgradeType.DiamondBrickChance, 1f),
            _ => 1.0,
        };
        var places = row.Id == TracePieceBlock ? Math.Min(MissingTracePieces(), row.ChanceLength) : row.ChanceLength;
        AddChances(row, factor, places);
    }

    /// <summary>How many pieces the beast of this field still takes for its next level.</summary>
    private int MissingTracePieces()
    {
        if (BeastOf(_gameData.Field) is not { } row) return 0;
        var beast = UserData.Data.GetDivineBeastData(row.Id);
        if (beast.Level >= M.DivineBeastLevelMax) return 0;
        return M.Data.TryGetDivineBeastLevel(beast.Level + 1, out var next) ? (int)Math.Max(0, next.TracePiece - beast.TracePiece) : int.MaxValue;
    }

    private void AddEventBlocks()
    {
        foreach (var live in MainManager.Instance.LiveMainEvents)
        {
            if (!M.Data.TryGetMainEvent(live.Id, out var row)) continue;
            var factor = row.CollectBlocksFieldDropRateUp * (_gameData.Field - 1) + 1;
            if (UserData.Data.IsMainEventPassActivated(live.Id)) factor *= 2;
            for (var i = 0; i < row.CollectBlocksLength; i++)
                if (M.Data.TryGetBlock(row.CollectBlocks(i), out var block)) AddChances(block, factor, block.ChanceLength);
        }
    }

    /// <summary>One chance for each place on the board that the brick may take.</summary>
    private void AddChances(MasterBlock row, double factor, int places)
    {
        _chances.Clear();
        for (var i = 0; i < row.ChanceLength && _chances.Count < places; i++)
            if (row.Chance(i) * factor is > 0 and var chance) _chances.Add(chance);
        if (_chances.Count > 0) BlockCreation.SpecialBlocks.Add(new(row.Id, [.. _chances]));
    }
}
