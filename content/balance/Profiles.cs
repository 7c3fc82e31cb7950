using MasterData;

namespace Balance;

/// <summary>Frames, portraits and banners that are no rank, weapon or other thing of the game.</summary>
public static class Profiles
{
    /// <summary>A frame for every so many ranks.</summary>
    private const int FrameStep = 5;

    /// <summary>Their pictures take silver, gold, rose, blue, violet and red in this order.</summary>
    private static readonly string[] Frames = ["frame_winter_pine", "frame_harvest_gold", "frame_rose_garland", "frame_sea_glass", "frame_gem_crown", "frame_star_trail"];

    private static readonly string[] Icons =
    [
        "portrait_paper_lantern", "portrait_lucky_clover", "portrait_toy_teddy", "portrait_night_butterfly", "portrait_festival_mask", "portrait_moon_ghost",
        "portrait_sweet_cake", "portrait_winter_snowflake", "portrait_harvest_pumpkin", "portrait_spring_flower", "portrait_summer_sun", "portrait_golden_crown",
    ];

    private static readonly string[] Banners =
    [
        "banner_dusk_lantern", "banner_harbour_boat", "banner_market_candy", "banner_night_rocket", "banner_moon_garden_flower", "banner_winter_snowflake",
        "banner_harvest_pumpkin", "banner_theatre_mask", "banner_clockwork_gear", "banner_royal_crown",
    ];

    public static void Add(MasterTables tables)
    {
        void Opened(int id, string name, int rank) =>
            tables.Profile.Add(new() { Id = id, Name = name, UnlockType = MasterProfileItemUnlockType.AchievedRank, UnlockValue = rank });

        void Given(int first, string[] names) =>
            tables.Profile.AddRange(names.Select(name => new ProfileRow { Id = tables.Profile.IdOf(name, first), Name = name, IsPremium = true, UnlockMessageKey = "profile_image_given" }));

        // What is shown for an unknown picture comes first, then what new players wear.
        Opened(12000, "frame_bare_wood", 1);
        Opened(12001, "frame_first_festival", 1);
        for (var rank = FrameStep; rank <= Ranks.Count; rank += FrameStep) Opened(12001 + rank / FrameStep, $"rank_frame_{rank}", rank);
        Given(12100, Frames);

        Opened(13000, "portrait_unknown_ghost", 1);
        foreach (var (i, name) in Icons.Index()) Opened(tables.Profile.IdOf(name, 13001), name, 1 + 3 * i);

        foreach (var (i, name) in Banners.Index()) Opened(tables.Profile.IdOf(name, 17001), name, 1 + 4 * i);
    }
}
