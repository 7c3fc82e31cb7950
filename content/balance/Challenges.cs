using MasterData;

namespace Balance;

/// <summary>The rules of wall, licence, chaos and Lagrange, what the last two drop, and the odds of the mini-games.</summary>
public static class Challenges
{
    /// <summary>So many lines of the wall have the same bricks. The most of them fill the first two minutes of a run, and the last minute is a fight with the next ones.</summary>
    private const int WallLines = 140, MostWallLines = 250;

    public static void Add(MasterTables tables)
    {
        tables.ChellengeWallSetting = new()
        {
            PlayTime = 180, BlockPerLine = 6, LinePerLevelEarly = [.. Enumerable.Range(1, Fields.Count - 1).Select(LinesOf)], LinePerLevel = WallLines, BlankLineCount = 4, Bonus = 1.03,
        };
        tables.ChallengeLicenceSetting = new() { PlayTime = 300 };
        tables.ChallengeChaosSetting = new()
        {
            MonsterCount = 20, LimitTime = 180, CreationDelay = 0.5f, MonsterAttackPeriod = 1.5f, PlayerAttackPeriod = 1,
            EliteMonsterChance = 15, EliteMonsterHp = 2.5, EliteMonsterAtk = 1.5, EliteMonsterDrop = 3, BossMonsterChance = 4, BossMonsterHp = 8,
            BossMonsterAtk = 2.5, BossMonsterDrop = 10,
        };
        tables.ChallengeLagrangeSetting = new()
        {
            BattleCount = 10, LimitTime = 240, CreationDelay = 1, MonsterAttackPeriodMin = 1.2f, MonsterAttackPeriodMax = 2.4f,
            EliteMonsterChance = 20, EliteMonsterHp = 4, EliteMonsterAtk = 2, EliteMonsterDrop = 4, BossMonsterChance = 8, BossMonsterHp = 15,
            BossMonsterAtk = 4, BossMonsterDrop = 15,
        };

        foreach (var artifact in tables.Artifact) Drop(artifact.Id, artifact.Name, MasterElementType.RuinShard, 20);
        foreach (var gear in tables.DimensionalGear) Drop(gear.Id, gear.Name, MasterElementType.DShard, 30);

        tables.MiniGameSetting = new()
        {
            SmashChance = 50, BrickSmithEnhanceChance = 60, BrickSmithGoldChance = 10, BrickSmithGoldEnhanceChance = 80, TakePhotoDoubleChance = 10,
            BombFishingDoubleChance = 10,
        };
        // A roll above this doubles the reward: one in ten does.
        tables.MiniGameMinerSetting = new() { DoubleChance = 0.9, RewardCreationCount = 5, RewardCountMax = 30 };
        tables.MiniGameRewardSelectGameSetting = new() { Cost = 100 };

        void Drop(int id, string? name, MasterElementType payment, int cost) => tables.DropControl.Add(new()
        {
            Id = id, Name = name, Sort = tables.DropControl.Count + 1, MaxLevel = 20, CostType = payment, Cost = cost, Value = 0.25,
        });
    }

    /// <summary>Who gains a rank breaks the bricks of the next field. Where they get tougher by many digits, these fall at once.</summary>
    private static int LinesOf(int field)
    {
        const int linesOfDigit = 100;
        return field <= 5 ? 10 + 10 * field : (int)Math.Clamp(linesOfDigit * (RankLadder.Hp(field + 1) - RankLadder.Hp(field)), WallLines, MostWallLines);
    }
}
