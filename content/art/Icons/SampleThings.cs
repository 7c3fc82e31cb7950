namespace Content.Art.Icons;

/// Stands in for the rows of the master data: as many of each kind as a full game has.
public static class SampleThings
{
    private static readonly string[] First = ["reed", "ember", "petal", "comet", "powder", "tide", "glass", "amber", "quiet", "hollow", "silver", "paper"];

    private static readonly string[] Second =
        ["bow", "pot", "star", "wand", "drum", "fan", "kite", "blade", "bell", "horn", "leaf", "moon", "lantern", "key", "mask", "crown", "spear", "feather", "book", "ring"];

    private static readonly string[] Animals = ["owl", "cat", "turtle", "koi", "rabbit", "bee", "moth", "snail", "crane", "fox"];

    public static readonly Things All = new()
    {
        Weapons = Make("", 40), Cards = Make("card_", 70), Research = Make("research_", 100), EpicUpgrades = Make("epic_", 40),
        Innovations = Make("innovation_", 30), QuantumUpgrades = Make("quantum_", 13), AshUpgrades = Make("ash_", 7),
        Artifacts = Make("artifact_", 24), Gears = Make("gear_", 12), Items = Make("item_", 16),
        Beasts = [.. Enumerable.Range(0, 20).Select(i => new Thing($"beast_{First[i % 12]}_{Animals[i % 10]}"))],
        Bricks = [.. Enumerable.Range(1, 100).Select(i => new Thing($"brick_{i:000}")), new("brick_gold", Stat: "gold"), new("brick_gem", Stat: "gem"), new("brick_trace", Stat: "trace")],
        ProfileFrames = Make("pf_", 8), ProfileIcons = Make("pi_", 16), ProfileBanners = Make("pb_", 8),
        Bullets = Make("bullet_", 20), EventPoints = [.. Enumerable.Range(0, 41)], Events = Make("event_", 8), Boxes = Make("box_", 10), Gachas = Make("gacha_", 8),
        Ranks = [.. Enumerable.Range(0, 100).Select(i => new RankThing($"rank_{i + 1}", $"rank_frame_{i / 8 + 1}", i / 8 + 1, i % 8 + 1))],
    };

    private static Thing[] Make(string kind, int count)
    {
        var stats = Stats.All.Keys.ToArray();
        return [.. Enumerable.Range(0, count).Select(i => new Thing(
            $"{kind}{First[(i + i / 12) % 12]}_{Second[i % 20]}", Grades.Ladder[i % Grades.Ladder.Length].Name, stats[i * 7 % stats.Length]))];
    }
}
