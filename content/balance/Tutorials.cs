using MasterData;
using static MasterData.ContentsType;

namespace Balance;

/// <summary>
/// The order in which the game's contents open, each with its tutorial. The seven expansions open by themselves,
/// once the player has waited for them; a tutorial only makes them ready.
/// </summary>
public static class Tutorials
{
    /// <summary>The game looks at these two by their ids.</summary>
    private const int FirstShots = 100, EnhanceWeapon = 110;

    private static readonly (int Rank, ContentsType[] Contents)[] _steps =
    [
        (1, [Mission]),
        (2, [Shop, Mine, Attendance]),
        (3, [Card]),
        (3, [SurpriseBox, Booster]),
        (4, [Item, MileageShop]),
        (4, [Event, GameEvent]),
        (5, [Pass, SaleShop]),
        (6, [PiggyBank, Membership]),
        (7, [SystemManager]),
        (8, [Prestige]),
        (8, [SoulUpgrade]),
        (9, [ChallengeLicence]),
        (10, [Science]),
        (11, [Leaderboard]),
        (12, [SoulEnhance]),
        (13, [Forge]),
        (15, [DevilOrder]),
        (17, [ChallengeChaos]),
        (18, [ArtSociety]),
        (19, [WarAI]),
        (20, [Sanctum]),
        (22, [DivineBeastEx]),
        (23, [DevilOrderCurse]),
        (24, [Dimension]),
        (26, [GoldenCube]),
        (28, [WarAISoulAltar]),
        (30, [GoldenCubeInnovation]),
        (31, [SecretArea]),
        (33, [MysticCard]),
        (35, [ChallengeLagrange, DimensionGear]),
        (37, [TruthGardenExpansionReady]),
        (39, [Oracle]),
        (41, [SecretAreaExpansionReady]),
        (43, [Nexus]),
        (45, [ChallengeDive]),
        (47, [Ragnarok]),
        (50, [DimensionExpansionReady]),
        (53, [OracleExpansionReady]),
        (56, [NexusExpansionReady]),
        (59, [RagnarokExpansionReady]),
        (62, [WarframeExpansionReady]),
    ];

    /// <summary>The rank at which a content opens.</summary>
    public static int Rank(ContentsType contents) => _steps.First(step => step.Contents.Contains(contents)).Rank;

    public static IEnumerable<ContentsType> OpeningAt(int rank) => _steps.Where(step => step.Rank == rank).SelectMany(step => step.Contents);

    public static void Add(MasterTables tables)
    {
        foreach (var (rank, contents) in _steps) Add(tables, tables.Tutorial.Count + 1, rank, contents);
        foreach (var id in (int[])[FirstShots, EnhanceWeapon]) Add(tables, id, 1, []);
    }

    /// <summary>Without a screen there is nothing to wait for: whoever has the rank has done it, so several open at once.</summary>
    private static void Add(MasterTables tables, int id, int rank, ContentsType[] contents) =>
        tables.Tutorial.Add(new() { Id = id, ConditionRank = rank, SkipRank = rank, UnlockContents = [.. contents.Select(content => content.ToString())] });
}
