namespace Balance;

/// <summary>What goes round a middle.</summary>
internal static class Orbits
{
    public static readonly Skill[] All =
    [
        new("glass_pinwheel", 3, ["!i/!a", "$n:bt_glass_pinwheel_great/$i/$a", "$n:bt_glass_pinwheel_small/$i/$a/$c"],
            new("atk", 1), new("great_atk", 0.4), new("small_atk", 0.2), new("small_cnt", 6)),
        new("painted_egg", 4, ["i/a/c#"], new("atk", 0.33), new("cnt", 5, 9)),
        new("ring_of_wishes", 5, ["i/a/c#"], new("atk", 0.2), new("cnt", 6, 7), new("set", 3, 4)),
        new("star_orrery", 5, ["i/a#/c#", "n:bt_star_orrery_star/i/a#/c"], new("atk", 0.6, 0.4), new("cnt", 1, 2), new("star_atk", 0.6, 0.4), new("star_cnt", 3)),
    ];
}
