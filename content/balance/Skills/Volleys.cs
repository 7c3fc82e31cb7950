namespace Balance;

/// <summary>What comes in showers.</summary>
internal static class Volleys
{
    public static readonly Skill[] All =
    [
        new("oil_lamp", 3, ["i/a/at/c#"], new("atk", 0.6), new("cnt", 2, 3)),
        new("spinning_top", 3, ["i/a#/c#/t"], new("atk", 1, 0.9), new("cnt", 2, 3), new("time", 2)),
        new("wishing_meteor", 4, ["i/a/c#"], new("atk", 0.5), new("cnt", 6, 9)),
        new("prism_mirror", 4, ["i/a/c#"], new("atk", 0.8), new("cnt", 4, 6)),
        new("dawn_sword", 5, ["i/a/c", "$n:bt_dawn_sword_fire/$i/$a"], new("atk", 4), new("cnt", 4), new("fire_atk", 0.3)),
    ];
}
