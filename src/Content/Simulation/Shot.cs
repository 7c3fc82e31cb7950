using System.Numerics;
using HollowLantern;
using MasterData;
using QuenAsset;
using static MasterData.MasterUpgradeType;

namespace Content.Simulation;

/// <summary>A shot of a weapon with all bonuses of the moment.</summary>
/// <param name="Count">Bullets, <paramref name="Angle"/> degrees apart.</param>
/// <param name="Damage">Of one bullet to one brick, on average.</param>
/// <param name="IsSeeking">Each bullet looks for a brick of its own.</param>
/// <param name="IsCheered">Each one in the air adds to the damage of all.</param>
internal sealed record Shot(Flight Flight, int Count, float Angle, LargeNumber Damage, bool IsCheered, bool IsSeeking = false)
{
    public static Shot Of(Game game, Flights flights, int id)
    {
        var row = M.Data.GetWeapon(id);
        var status = game.UpgradeStatus;
        var data = row.UseSkill ? default : J.Decode<GameWeapon.BasicData>(row.BasicData!);
        var attack = new GameAttackInfo(Game.PlayerTeam, GameTargetFilter.Default, Vector2.Zero, 0)
        {
            WeaponData = game.GameData.GetWeaponData(id), WeaponOption = row.IsDefault ? GameWeaponOptionFlag.IsDefault : GameWeaponOptionFlag.None, Atk = row.UseSkill ? SkillHits.Worth(row, game.GameData.GetWeaponData(id)) : C.ParseLargeNumberWithCache(data.Atk),
        };
        attack.Strengthen(game);
        if (row.UseSkill)
        {
            attack.Atk *= SkillHits.Flight.Strength(status);
            return new(SkillHits.Flight, SkillHits.Count, 0, AverageDamage(attack), IsCheered: false, IsSeeking: true);
        }
        var flight = flights.Of(data.BulletId!);
        attack.Atk *= flight.Strength(status);
        flight = flight.With(status);
        if (row.IsDefault && status.Get(DefaultWeaponBounce, 0) > 0) flight = flight with { IsBouncing = true };
        return new(flight, data.Count * status.Get(DefaultWeaponUpgrade, 1), data.Angle, AverageDamage(attack), row.IsDefault && status.Get(TapBuff, 0) > 0);
    }

    /// <summary>Critical hits and all.</summary>
    private static LargeNumber AverageDamage(in GameAttackInfo attack)
    {
        var (plain, super) = (Math.Min(attack.Crit * 0.01, 1), Math.Min(attack.SuperCrit * 0.01, 1));
        return attack.Atk * (attack.SuperCritDmgMultiplier * super + (attack.CritDmgMultiplier * plain + (1 - plain)) * (1 - super));
    }
}
