using Content.Art.Icons;
using SkiaSharp;

namespace Content.Art.Heroes;

/// The toys of weapons that no glyph shows well enough, by family. Each draws itself into the square of an icon, Icon.Size
/// wide, and is seen on the weapon's tile and in flight.
public static class HeroList
{
    private static readonly Dictionary<string, Action<SKCanvas>> _byWeapon =
        new[] { Bounces.All, Orbits.All, Volleys.All, Fragments.All, Emitters.All, FollowUps.All }.SelectMany(family => family).ToDictionary(hero => "wp_" + hero.Weapon, hero => hero.Draw);

    public static Action<SKCanvas>? Of(string weapon) => _byWeapon.GetValueOrDefault(weapon);

    public static IEnumerable<Picture> Parts => [.. Bounces.Parts, .. Orbits.Parts, .. Volleys.Parts, .. Fragments.Parts, .. Emitters.Parts, .. FollowUps.Parts];

    /// Every weapon's toy as it flies: "Battle/toy_temari_ball".
    public static IEnumerable<Picture> Flying(IReadOnlyList<Thing> weapons)
    {
        const float size = 72;
        foreach (var (name, draw) in Goods.WeaponToys(weapons))
        {
            yield return new("Battle/toy_" + name["wp_".Length..], size, size, c =>
            {
                c.Scale(size / Icon.Size);
                draw(c);
            });
        }
    }
}
