namespace Balance;

/// <summary>What leaves something where it ends.</summary>
internal static class FollowUps
{
    public static readonly Skill[] All =
    [
        new("honey_bee", 4, ["i/a/c#"], new("atk", 5), new("cnt", 6, 9)),
        new("cherry_basket", 4, ["n:bt_cherry_basket_banana/i/a/c", "n:bt_cherry_basket_cherry/i/a/c", "$n:bt_cherry_basket_berry/$i/$a/$c"],
            new("banana_atk", 1.7), new("banana_cnt", 2), new("cherry_atk", 1.7), new("cherry_cnt", 3), new("berry_atk", 0.3), new("berry_cnt", 9)),
        new("powder_keg", 4, ["i/a/c#"], new("atk", 1.6), new("cnt", 4, 6)),
        new("night_rocket", 5, ["i/a", "n:bt_night_rocket_blast/i/a/p#"], new("atk", 0.3), new("blast_atk", 2.4), new("blast_period", 0.34, 0.17)),
        new("clay_volcano", 6, ["i/a/at/t/c#"], new("atk", 0.37), new("cnt", 7, 11), new("time", 2.2)),
    ];
}
