namespace Balance;

/// <summary>What stands or drifts and fires.</summary>
internal static class Emitters
{
    public static readonly Skill[] All =
    [
        new("paper_umbrella", 5, ["i/c#/t#/p#", "n:bt_paper_umbrella_drop/i/a"], new("cnt", 2), new("time", 3.6, 4.2), new("period", 0.3, 0.21), new("drop_atk", 0.4)),
        new("storm_mallet", 5, ["i/a/w", "n:bt_storm_mallet_bolt/i/a/c#/p#"], new("atk", 1), new("bolt_atk", 0.6), new("bolt_cnt", 2, 3), new("bolt_period", 0.4, 0.3)),
        new("dream_crystal", 5, ["i/a/p#"], new("atk", 0.6), new("period", 0.25, 0.16)),
        new("fire_wheel", 5, ["i/a/c#", "$n:bt_fire_wheel_trail/$i/$a/$at/$t"], new("atk", 1.8), new("cnt", 2), new("trail_atk", 0.2), new("trail_time", 1.5)),
        new("moon_gate", 6, ["i/c#/p#", "n:bt_moon_gate_light/i/a"], new("cnt", 3, 4), new("period", 0.3, 0.26), new("light_atk", 0.6)),
        new("thunder_cloud", 6, ["i/c#", "n:bt_thunder_cloud_bolt/i/a/c/p"], new("cnt", 2, 3), new("bolt_atk", 0.9), new("bolt_cnt", 2), new("bolt_period", 0.5)),
    ];
}
