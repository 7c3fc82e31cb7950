namespace HollowLantern;

/// <summary>What souls weaken. Levels add up: each also counts for all rows after it.</summary>
public abstract class DevilOrderLadder : Ladder
{
    public override MasterElementType Money => MasterElementType.Soul;

    protected abstract DataIdType Kind { get; }

    public override IEnumerable<int> List(Game game) => M.Data.DevilOrderList.Where(row => C.GetDataIdType(row.Id) == Kind).Select(static row => row.Id);

    public override int LevelOf(Game game, int id, int line) => game.GameData.GetDevilOrderUpgradeData(id).Level;
    public override int MaxLevelOf(Game game, int id) => M.Data.DevilOrderSetting.MaxUpgradeLevel;

    public override void GetPrice(Game game, int id, int line, int level, LargeNumber money, int count, out LargeNumber cost, out int levels) =>
        Expression.DevilOrderUpgradeCost(id, level, game.UpgradeStatus, money, count, out cost, out levels);

    public override ResultCode Buy(Game game, int id, int line, int count) => game.DevilOrderUpgrade(id, count);
    public override bool IsAssistAvailable(Game game, double ratio) => game.IsDevilOrderUpgradeAssistAvailable(Kind, ratio);
    public override ResultCode UseAssist(Game game, double ratio, out int count) => game.DevilOrderUpgradeAssist(Kind, ratio, out count);

    protected static Func<string> Describe(string key, LargeNumber value, LargeNumber next, string? nextKey) => () =>
    {
        // All rows have the same decimals, or their gains couldn't be compared. The first levels give little: a player shall see it all the same.
        var decimals = next.Coefficient < 10.0 ? 3 : 2;
        var (now, then) = Words();
        while (now == then && decimals < 6)
        {
            decimals++;
            (now, then) = Words();
        }
        return Localization.GetUpgradeDesc(key, now, then, nextKey, "devil_order");

        (string, string) Words() => (value.Display(decimals, true), next.Display(decimals, true));
    };
}

/// <summary>Corruption: each rank gives more power.</summary>
public sealed class CorruptionLadder : DevilOrderLadder
{
    protected override DataIdType Kind => DataIdType.None;
    public override MasterSystemAssistType Assist => MasterSystemAssistType.DevilOrderCorruption;

    public override bool IsLocked(Game game, int id) => game.GameData.AchievedRank < id;
    public override ElementId IconOf(Game game, int id) => new() { Type = MasterElementType.Rank, Id = id };
    public override string NameKeyOf(int id, int line) => Localization.GetNameKey(M.Data.RankMap[id].Name);

    public override Func<string> Describe(Game game, int id, int line, int level, bool includeNext)
    {
        var (rank, levels) = (game.GameData.DevilOrderRank, C.DevilOrderRankUpgradeLevel(game.GameData, id));
        return Describe("power_bonus_m", Expression.DevilOrderRankUpgradeBonus(rank, levels), Expression.DevilOrderRankUpgradeBonus(rank, levels + 1),
            includeNext ? "next_level_value_multiply" : null);
    }
}

/// <summary>Decay: bricks have fewer hit points.</summary>
public sealed class DecayLadder : DevilOrderLadder
{
    protected override DataIdType Kind => DataIdType.Block;
    public override MasterSystemAssistType Assist => MasterSystemAssistType.DevilOrderDecay;

    public override bool IsLocked(Game game, int id) => game.GameData.AchievedField < M.Data.GetBlock(id).Field;
    public override ElementId IconOf(Game game, int id) => new() { Type = MasterElementType.Brick, Id = id };
    public override string NameKeyOf(int id, int line) => Localization.GetNameKey(M.Data.GetBlock(id).Name);

    public override Func<string> Describe(Game game, int id, int line, int level, bool includeNext)
    {
        var (rank, levels) = (game.GameData.DevilOrderRank, C.DevilOrderBrickUpgradeLevel(game.GameData, id));
        return Describe("hp_down_d", LargeNumber.One / Expression.DevilOrderBrickUpgradeBonus(rank, levels),
            LargeNumber.One / Expression.DevilOrderBrickUpgradeBonus(rank, levels + 1), includeNext ? "next_level_value_divide" : null);
    }
}

/// <summary>Curses: divine beasts have fewer hit points.</summary>
public sealed class CurseLadder : DevilOrderLadder
{
    protected override DataIdType Kind => DataIdType.DivineBeast;
    public override MasterSystemAssistType Assist => MasterSystemAssistType.DevilOrderCurse;

    public override bool IsLocked(Game game, int id) => game.GameData.AchievedField < M.Data.GetDivineBeast(id).Field;
    public override bool IsOwned(Game game, int id) => UserData.Data.GetDivineBeastData(id).IsHave;
    public override ElementId IconOf(Game game, int id) => new() { Type = MasterElementType.DivineBeast, Id = id };
    public override string NameKeyOf(int id, int line) => Localization.GetNameKey(M.Data.GetDivineBeast(id).Name);

    public override Func<string> Describe(Game game, int id, int line, int level, bool includeNext)
    {
        var (rank, levels) = (game.GameData.DevilOrderRank, C.DevilOrderDivineBeastUpgradeLevel(game.GameData, id));
        return Describe("hp2_down_d", LargeNumber.One / Expression.DevilOrderDivineBeastUpgradeBonus(rank, levels),
            LargeNumber.One / Expression.DevilOrderDivineBeastUpgradeBonus(rank, levels + 1), includeNext ? "next_level_value_divide" : null);
    }
}
