using HollowLantern;
using MasterData;
using QuenAsset;

namespace Content.Simulation;

/// <summary>A hunt with the weapons that a player has in his main game.</summary>
internal sealed class ReckonedHunt(Game game, Flights flights, Random chance)
{
    /// <summary>Until the beast has leapt out.</summary>
    private const float Entrance = 0.5f;

    /// <summary>Where no brick is missing yet, skills strike so much more than on the boards for which they are reckoned.</summary>
    private const double FullBoard = 1.2;

    /// <summary>Nobody looks on for longer.</summary>
    private const double Limit = 90;

    /// <returns>The seconds that the player needs for all bricks and the beast behind them.</returns>
    public double Fight(MasterDivineBeast row, int level)
    {
        var (data, size, setting) = ((UserData.GameData)game.GameData, Expression.DivineBeastBoardSize(row), M.Data.DivineBeastSetting);
        var (board, bullets) = (new Board(), data.Bullet);
        var volleys = new Volleys(game, board, flights, chance, isRolled: true);
        data.ModifyBullet(game.UpgradeStatus.Get(MasterUpgradeType.DefaultBulletMax, 1) - bullets);
        // Of all that lasts for a while only a booster counts here.
        var now = PowerOf(game, game.UpgradeStatus);
        board.FillForHunt(size, Expression.DivineBeastBrickHp(row, level, game.UpgradeStatus) * now / StrengthOf(game) / FullBoard);
        var (seconds, isBeast, entrance) = (0.0, false, 0f);
        for (; seconds < Limit; seconds += Volleys.Step)
        {
            if (board.IsEmpty)
            {
                if (isBeast) break;
                board.PutBeast(size * (size / 2) * setting.HpRatio * FullBoard);
                (isBeast, entrance) = (true, Entrance);
            }
            entrance -= Volleys.Step;
            volleys.Play(isTouching: true, isThere: entrance <= 0);
        }
        data.ModifyBullet(bullets - data.Bullet);
        return seconds;
    }

    /// <summary>What he brings into a hunt: a booster counts there, if he has or can pay one, and nothing else that runs out.</summary>
    public static LargeNumber StrengthOf(Game game)
    {
        var power = PowerOf(game, game.UpgradeStatusWithoutTemporaryTypes);
        if (!HasBooster && UserData.Data.BoosterPoint < M.Data.BoosterSetting.Cost) return power;
        Expression.BoosterValue(Math.Max(1, UserData.Data.GetBoosterData(MasterBoosterType.Damage).Level), out var percent);
        return power * (1 + percent * 0.01);
    }

    /// <summary>He doesn't go without one if he can.</summary>
    public static void TakeBooster()
    {
        if (!HasBooster) UserData.Data.BuyBooster(MasterBoosterType.Damage);
    }

    private static bool HasBooster => UserData.Data.GetBoosterData(MasterBoosterType.Damage).RemainTimeSeconds > 0;

    /// <summary>Of the weapons that fire.</summary>
    private static LargeNumber PowerOf(Game game, UpgradeStatus status)
    {
        var sum = LargeNumber.Zero;
        foreach (var id in game.GameData.WeaponSlots.Select(static slot => slot.Id).Append(game.DefaultWeapon?.Id ?? 0))
            if (id > 0 && Expression.WeaponPower(id, Math.Max(game.GameData.GetWeaponData(id).Level, 1), status, out var power) == ResultCode.Success) sum += power;
        return sum;
    }
}
