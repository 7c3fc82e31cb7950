namespace Balance;

/// <summary>What leaps from target to target.</summary>
internal static class Bounces
{
    public static readonly Skill[] All =
    [
        new("temari_ball", 3, ["i/a#/c#/b#"], new("atk", 2), new("cnt", 2, 3), new("b", 4)),
        new("firefly_spark", 3, ["i/a#/c#/b#"], new("atk", 2), new("cnt", 1), new("b", 9, 14), new("reach", 350, 500)),
        new("koi_streamer", 4, ["i/a#/c#/b#"], new("atk", 2), new("cnt", 3, 4), new("b", 4, 5)),
        new("harvest_pumpkin", 4, ["i/a#/c#/b#"], new("atk", 2.3), new("cnt", 4, 5), new("b", 2, 3)),
        new("clockwork_beetle", 5, ["i/a#/c#", "$n:bt_clockwork_beetle_cog/$i/$a"], new("atk", 1.6), new("cnt", 1), new("cog_atk", 1.6)),
        new("storm_bell", 6, ["i/a#/c#/b#"], new("atk", 2), new("cnt", 4, 5), new("b", 5, 6), new("reach", 400)),
    ];
}
