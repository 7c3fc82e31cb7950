namespace HollowLantern;

/// <summary>What the clockwork player has learned of things that the player has already: each level makes them a part better.</summary>
public abstract class WarAILadder : Ladder
{
    public override MasterElementType Money => MasterElementType.Power;

    public override int LevelOf(Game game, int id, int line) => game.GameData.GetWarAIUpgradeData(id).Level;
    public override int MaxLevelOf(Game game, int id) => M.Data.GetWarAI(id).MaxLevel;

    public override Func<string> Describe(Game game, int id, int line, int level, bool includeNext)
    {
        var step = M.Data.GetWarAI(id).Bonus;
        return () => Localization.GetUpgradeDesc("upgrade_effect_bonus", step * level, step * (level + 1), includeNext ? "next_level_value_percent" : null, "war_ai");
    }

    public override void GetPrice(Game game, int id, int line, int level, LargeNumber money, int count, out LargeNumber cost, out int levels) =>
        Expression.WarAIUpgradeCost(id, level, game.UpgradeStatus, money, count, out cost, out levels);

    public override ResultCode Buy(Game game, int id, int line, int count) => game.WarAIUpgrade(id, count);
}

/// <summary>Brighter candles of the soul altar.</summary>
public sealed class WarAISoulAltarLadder : WarAILadder
{
    public override IEnumerable<int> List(Game game) => M.Data.WarAIList.Where(static row => row.TargetType == MasterElementType.SoulAltar).Select(static row => row.Id);
    public override int NextIndex(Game game, IReadOnlyList<int> ids) => LastFinished(game, ids) + 2;

    public override bool IsLocked(Game game, int id) => game.GameData.AchievedSoulAltarLevel < LevelOf(id);
    public override string NameKeyOf(int id, int line) => "soul_altar";
    public override string ValueOf(Game game, int id, int line, int level) => $"{LevelOf(id)}";

    /// <summary>What the candle gives by now, and what each level adds to that.</summary>
    public override Func<string> Describe(Game game, int id, int line, int level, bool includeNext)
    {
        var (altar, bonus, step) = (M.Data.GetSoulAltar(LevelOf(id)), BonusOn(game, id), base.Describe(game, id, line, level, includeNext));
        return () => $"{Localization.GetDesc(altar, bonus)}\n{step()}";
    }

    private static int LevelOf(int id) => M.Data.GetWarAI(id).TargetId;
}

/// <summary>Better research, tier by tier. A tier opens by its header, which is bought once.</summary>
public sealed class WarAIResearchLadder : WarAILadder
{
    /// <summary>The first tier is open from the start, so nothing sells it.</summary>
    private const int FirstTier = 0;

    public override IEnumerable<int> List(Game game) =>
        M.Data.WarAIList.Where(static row => row.TargetType == MasterElementType.Research && M.Data.TryGetUpgrade(row.TargetId, out var study) && !(study.IsTierBasic && study.Tier <= 1))
            .Select(static row => row.Id).Prepend(FirstTier);

    public override int NextIndex(Game game, IReadOnlyList<int> ids)
    {
        var (open, index) = (OpenTier(game), 0);
        while (index < ids.Count && TierOf(ids[index]) <= open) index++;
        return index;
    }

    public override bool IsHeader(int id) => id == FirstTier || StudyOf(id).IsTierBasic;
    public override int LevelOf(Game game, int id, int line) => id == FirstTier ? 1 : base.LevelOf(game, id, line);
    public override int MaxLevelOf(Game game, int id) => IsHeader(id) ? 1 : base.MaxLevelOf(game, id);
    public override bool IsLocked(Game game, int id) => TierOf(id) > OpenTier(game) + (IsHeader(id) ? 1 : 0);
    public override ElementId IconOf(Game game, int id) => IsHeader(id) ? default : new() { Type = MasterElementType.Research, Id = StudyOf(id).Id };
    public override string NameKeyOf(int id, int line) => IsHeader(id) ? "tier" : Localization.GetNameKey(StudyOf(id).Name);
    public override string ValueOf(Game game, int id, int line, int level) => IsHeader(id) ? $"{TierOf(id)}" : "";
    public override Func<string> Describe(Game game, int id, int line, int level, bool includeNext) =>
        IsHeader(id) ? static () => "" : base.Describe(game, id, line, level, includeNext);

    public override void GetPrice(Game game, int id, int line, int level, LargeNumber money, int count, out LargeNumber cost, out int levels)
    {
        if (id == FirstTier) (cost, levels) = (LargeNumber.Zero, 0);
        else base.GetPrice(game, id, line, level, money, IsHeader(id) ? 1 : count, out cost, out levels);
    }

    public override ResultCode Buy(Game game, int id, int line, int count) => base.Buy(game, id, line, IsHeader(id) ? 1 : count);

    private static MasterUpgrade StudyOf(int id) => M.Data.GetUpgrade(M.Data.GetWarAI(id).TargetId);
    private static int TierOf(int id) => id == FirstTier ? 1 : StudyOf(id).Tier;

    private static int OpenTier(Game game)
    {
        var tier = 1;
        foreach (var (id, bought) in game.GameData.WarAIUpgrades)
            if (bought.Level > 0 && M.Data.TryGetWarAI(id, out var row) && row.TargetType == MasterElementType.Research
                && M.Data.TryGetUpgrade(row.TargetId, out var study) && study.IsTierBasic) tier = Math.Max(tier, study.Tier);
        return tier;
    }
}
