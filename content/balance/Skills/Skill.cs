using System.Globalization;
using MasterData;

namespace Balance;

/// <summary>What the skill of a weapon is worth, and what the weapon's description tells of it.</summary>
/// <param name="Weapon">The weapon's name without "wp_".</param>
/// <param name="Info">A box for each kind of bullet.</param>
public sealed record Skill(string Weapon, float Cooldown, string[] Info, params SkillValue[] Values)
{
    public IEnumerable<ParameterRow> Rows => Values.SelectMany(value => new ParameterRow[]
    {
        new() { Key = $"bt_{Weapon}_{value.Key}", Value = Text(value.Normal) },
        new() { Key = $"bt_{Weapon}_{value.Key}_l", Value = Text(value.Special ?? value.Normal) },
    });

    private static string Text(double value) => value.ToString("0.####", CultureInfo.InvariantCulture);
}

/// <summary>A number that a skill and the description read: "atk" is the row "bt_WEAPON_atk".</summary>
/// <param name="Special">From the weapon's first star on, "bt_WEAPON_atk_l"; the same when it isn't given.</param>
public sealed record SkillValue(string Key, double Normal, double? Special = null);

/// <summary>All skills, by family.</summary>
public static class SkillList
{
    private static readonly Dictionary<string, Skill> _byWeapon =
        new[] { Bounces.All, Orbits.All, Volleys.All, Fragments.All, Emitters.All, FollowUps.All }.SelectMany(static family => family).ToDictionary(static skill => skill.Weapon);

    public static Skill Of(string weapon) => _byWeapon[weapon];
}
