namespace HollowLantern;

/// <summary>How a rank stands to the player.</summary>
public enum RankStateType
{
    /// <summary>Others come first.</summary>
    Locked = 0,

    /// <summary>The next one, but the power is still missing.</summary>
    Unlocked = 1,

    Upgradable = 2,
    Achieved = 3,
}

public partial class UIRankUp
{
    /// <summary>What is told of a rank. Without a name there is no such rank.</summary>
    public readonly record struct RankInfo(int Rank, string? Name, LargeNumber GoldBonus, LargeNumber Power, RankStateType State);

    /// <summary>A rank as the running game has it. A rank counts as achieved in this run; what may be taken goes by the highest ever.</summary>
    public static RankInfo GetInfo(int rank)
    {
        if (!M.Data.TryGetRank(rank, out var row)) return new(rank, null, default, default, RankStateType.Locked);
        var info = new RankInfo(rank, row.Name, C.ParseLargeNumberWithCache(row.GoldBonus), C.ParseLargeNumberWithCache(row.Power), RankStateType.Locked);
        if (GameManager.Instance.Game is not { } game) return info;

        var power = info.Power * game.UpgradeStatus.Get(MasterUpgradeType.RankPowerDown, LargeNumber.One);
        var state = game.GameData.Rank >= rank ? RankStateType.Achieved
            : game.GameData.AchievedRank + 1 < rank ? RankStateType.Locked
            : game.GameData.Power >= power ? RankStateType.Upgradable
            : RankStateType.Unlocked;
        return info with { Power = power, State = state };
    }
}
