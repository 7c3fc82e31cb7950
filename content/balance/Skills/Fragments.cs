namespace Balance;

/// <summary>What breaks into pieces.</summary>
internal static class Fragments
{
    public static readonly Skill[] All =
    [
        new("chestnut_burr", 3, ["i/a#/c#", "n:bt_chestnut_burr_thorn/i/a#/c#"], new("atk", 1.2), new("cnt", 3, 4), new("thorn_atk", 0.3), new("thorn_cnt", 8, 10)),
        new("moon_shield", 4, ["i/a#/c#", "n:bt_moon_shield_splinter/i/a#/c#"], new("atk", 0.6), new("cnt", 3, 4), new("splinter_atk", 0.4), new("splinter_cnt", 4, 5)),
        new("crystal_chandelier", 4, ["i/a#", "n:bt_crystal_chandelier_drop/i/a#/c#"], new("atk", 0.3), new("drop_atk", 0.6, 0.8), new("drop_cnt", 15, 20)),
        new("puppeteer_hand", 6, ["i/a#/c#"], new("atk", 0.8, 1), new("cnt", 10, 14)),
        new("flint_moon", 6, ["i/a#", "n:bt_flint_moon_spark/i/a#/c#"], new("atk", 0.5), new("spark_atk", 0.2, 0.3), new("spark_cnt", 5, 12)),
        new("noon_sun", 7, ["i/a#", "n:bt_noon_sun_beam/i/a#/c#"], new("atk", 0.7), new("beam_atk", 0.4, 0.6), new("beam_cnt", 20, 32)),
        new("first_lantern", 8, ["n:bt_first_lantern_light/i/a#/c#"], new("waves", 4, 6), new("light_atk", 0.2), new("light_cnt", 16, 17)),
    ];
}
