namespace HollowLantern;

// Board after board of bricks, for the modes whose field the player chooses.
public partial class Game
{
    /// <summary>
    /// Brings the next board when this one is broken, and goes to the field that the player chose: at once after a broken
    /// board, else after a while.
    /// </summary>
    /// <param name="isSameField">The next board is of the same field.</param>
    /// <returns>Whether a board is broken.</returns>
    protected bool FollowBoards(out bool isSameField)
    {
        isSameField = false;
        if (Field.IsCreating) return false;
        var (selected, field) = (_gameData.SelectedField, _gameData.Field);
        if (Field.IsEmpty)
        {
            isSameField = selected == 0 || selected == field || SetField(selected) != ResultCode.Success;
            if (isSameField) Field.CreateBoard(false);
            return true;
        }
        if (selected == 0 || selected == field) return false;
        if (_gameData.FieldChangeTimer > 0f) _gameData.SetFieldChangeTimer(_gameData.FieldChangeTimer - GameTime.DeltaTime);
        else SetField(selected);
        return false;
    }

    /// <summary>The bricks of this field and the few before it, each with the weight of its distance.</summary>
    protected void AddNormalBlock(MasterBlock row)
    {
        var (field, setting) = (_gameData.Field, M.Data.GameSetting);
        var range = Math.Min(setting.BlockFieldLevelRange, field);
        if (row.Field > field || row.Field <= field - range) return;
        var place = range - 1 - (field - row.Field);
        if (setting.SafeGetBlockChanceWeights(place) is > 0f and var weight) BlockCreation.NormalBlocks.Add(new() { Value = row.Id, Weight = weight });
        if (setting.SafeGetHighBlockChanceWeights(place) is > 0f and var highWeight)
            BlockCreation.HighNormalBlocks.Add(new() { Value = row.Id, Weight = highWeight });
    }

    /// <summary>Special bricks are as hard as those of the field.</summary>
    protected void SetSpecialBlockStandard() =>
        BlockCreation.SpecialBlockHpStandard = M.TryGetBlockByField(_gameData.Field, out var block)
            ? C.ParseLargeNumberWithCache(block.Hp) * _upgradeStatus.GetBlockHpBonus(block.Id)
            : LargeNumber.One;
}
