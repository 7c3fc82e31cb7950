namespace Content.Art.Icons;

/// <summary>A row of the master data that needs a picture.</summary>
/// <param name="Name">Its data name.</param>
/// <param name="Grade">Grade in snake case, where it has one.</param>
/// <param name="Stat">The stat it raises first. For a special brick its kind, as in the names of its pictures: gold, gem, trace, event, chest.</param>
public sealed record Thing(string Name, string Grade = "", string Stat = "");

/// <summary>Everything in the master data that is shown by an icon of its own, in the order of the tables.</summary>
public sealed record Things
{
    public IReadOnlyList<Thing> Weapons { get; init; } = [];
    public IReadOnlyList<Thing> Cards { get; init; } = [];
    public IReadOnlyList<Thing> Research { get; init; } = [];
    public IReadOnlyList<Thing> EpicUpgrades { get; init; } = [];
    public IReadOnlyList<Thing> Innovations { get; init; } = [];
    public IReadOnlyList<Thing> QuantumUpgrades { get; init; } = [];
    public IReadOnlyList<Thing> Artifacts { get; init; } = [];
    public IReadOnlyList<Thing> Gears { get; init; } = [];
    public IReadOnlyList<Thing> Beasts { get; init; } = [];
    public IReadOnlyList<Thing> Items { get; init; } = [];
    public IReadOnlyList<Thing> Bricks { get; init; } = [];

    /// <summary>Profile frames that are kept with the ranks; those that a rank gives may be left out.</summary>
    public IReadOnlyList<Thing> RankFrames { get; init; } = [];

    public IReadOnlyList<Thing> ProfileFrames { get; init; } = [];
    public IReadOnlyList<Thing> ProfileIcons { get; init; } = [];
    public IReadOnlyList<Thing> ProfileBanners { get; init; } = [];
    public IReadOnlyList<Thing> Bullets { get; init; } = [];

    /// <summary>Events, each with the number by which its points go.</summary>
    public IReadOnlyList<(string Name, int Points)> Events { get; init; } = [];

    public IReadOnlyList<Thing> Boxes { get; init; } = [];

    /// <summary>With the whole name of their icon, as "gacha_card".</summary>
    public IReadOnlyList<Thing> Gachas { get; init; } = [];

    public IReadOnlyList<RankThing> Ranks { get; init; } = [];
}

/// <summary>A rank: its icon and the frame it gives. Several ranks may share either.</summary>
public sealed record RankThing(string Icon, string Frame, int Tier, int TierRank);
