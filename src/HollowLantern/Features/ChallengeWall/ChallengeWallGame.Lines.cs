namespace HollowLantern;

// What the wall is made of. Each field's brick has a stretch of it, and the next one seeps in before it takes over.
public sealed partial class ChallengeWallGame
{
    private const float FewChance = 1f / 32f, SomeChance = 1f / 16f;
    private const int MixedBricks = 7;

    /// <summary>By how much of itself the last brick grows with each line, for each field that there is.</summary>
    private const double LastBlockGrowth = 0.0005;

    private readonly List<int> _line = [];

    public override IReadOnlyList<int> GetLineBlocks(int distance)
    {
        _line.Clear();
        var width = M.Data.ChellengeWallSetting.BlockPerLine;
        var (level, place, length) = FindLevel(distance);
        if (level + 1 > _fieldMax)
        {
            Add(LastWallBlock, width);
            return _line;
        }
        var (current, next, fifth) = (2001 + level, 2000 + Math.Min(level + 2, _fieldMax), length / 5);
        if (level + 1 == _fieldMax || place < 2 * fifth) Add(current, width);
        else if (place < 4 * fifth)
        {
            var chance = place < 3 * fifth ? FewChance : SomeChance;
            for (var i = 0; i < width; i++) _line.Add(Rand.NextDouble() < chance ? next : current);
        }
        else
        {
            var count = Math.Clamp((int)((place - 4 * fifth) / (double)Math.Max(1, fifth) * MixedBricks) + 1, 0, width);
            Add(next, count);
            Add(current, width - count);
            _line.SimpleShuffle(Rand);
        }
        return _line;

        void Add(int id, int count)
        {
            for (var i = 0; i < count; i++) _line.Add(id);
        }
    }

    /// <summary>The stretch that a line lies in, its place there, and how long that stretch is.</summary>
    private static (int Level, int Place, int Length) FindLevel(int distance)
    {
        var setting = M.Data.ChellengeWallSetting;
        var level = 0;
        for (; level < setting.LinePerLevelEarlyLength && setting.LinePerLevelEarly(level) is > 0 and var early; level++)
        {
            if (distance < early) return (level, distance, early);
            distance -= early;
        }
        var length = Math.Max(1, setting.LinePerLevel);
        return (level + distance / length, distance % length, length);
    }

    /// <summary>Behind the last field the wall only gets harder.</summary>
    private void OnConfigBlock(GameBlock block, GameEntity.Property property)
    {
        if (block.BlockId != LastWallBlock) return;
        var hp = _lastBlockHp * _upgradeStatus.Get(MasterUpgradeType.BlockHpDown, LargeNumber.One);
        if (_hasLastBlock) hp *= _upgradeStatus.GetBlockHpBonus(_lastBlock.Id);
        property.HpMax = hp * new LargeNumber(1.0 + _fieldMax * LastBlockGrowth).Pow(Field.LineCreationDistance - _lastBlockLineDistance);
    }
}
