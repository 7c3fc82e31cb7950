using static HollowLantern.Expression;

namespace HollowLantern;

/// <summary>The local player's own statistics.</summary>
public partial class ServiceUserStatistics
{
    public ServiceUserStatistics(UserData userData) => Set(userData);

    /// <param name="status">From <see cref="StatusNow"/>. With it and a copy of the save this can happen on any thread.</param>
    public ServiceUserStatistics(UserData userData, UpgradeStatus status) => Set(userData, status);

    /// <summary>Some ranks grow with the player's bonuses.</summary>
    public static UpgradeStatus StatusNow() => new(MasterGameModeType.Main, UpgradeStatus.ContentType.All, UpgradeStatus.TemporaryType.None, isInfoIncluded: false);

    public void Set(UserData userData) => Set(userData, StatusNow());

    private void Set(UserData userData, UpgradeStatus status)
    {
        var game = userData.MainGame;
        Id = userData.UserId;

        TotalGold = ToLeaderboardScore(game.GoldTotalAllTime);
        TotalPower = ToLeaderboardScore(game.PowerTotalAllTime);
        TotalSoul = ToLeaderboardScore(game.SoulTotalAllTime);
        TotalSciencePoint = ToLeaderboardScore(game.SciencePointTotalAllTime);
        TotalEther = game.EtherTotalAllTime;
        TotalTachyon = ToLeaderboardScore(game.TachyonTotalAllTime);
        TotalDStone = ToLeaderboardScore(game.DStoneTotalAllTime);
        TotalQuantumPoint = ToLeaderboardScore(game.QuantumPointTotalAllTime);
        TotalAsh = ToLeaderboardScore(game.AshTotalAllTime);

        DimensionRank = IfOpen(ContentsType.Dimension, game.DimensionRank);
        ScienceRank = IfOpen(ContentsType.Science, game.GetScienceRank(status));
        DevilOrderRank = IfOpen(ContentsType.DevilOrder, game.DevilOrderRank);
        WarAIRank = IfOpen(ContentsType.WarAI, game.WarAIRank);
        GoldenCubeRank = IfOpen(ContentsType.GoldenCube, game.GoldenCubeRank);
        TotalTruthSeed = userData.IsUnlockedContents(ContentsType.ArtSociety) ? userData.GetTruthSeedTotalCount() : -1;
        EnlightenmentLevel = IfOpen(ContentsType.TruthGardenExpansion, game.EnlightenLevel);
        AscensionLevel = IfOpen(ContentsType.TruthGardenExpansion, game.AscensionLevel);

        CivilLevels = Gather(game.ExplorationDimensions, area => area.CivilLevel > 0, (_, area) => area.CivilLevel);
        Cards = Gather(game.Cards, card => card.Level > 0, (id, card) => new CardData(id, card.Level));
        DivineBeasts = Gather(userData.DivineBeasts, beast => beast.Level > 0, (id, beast) => new DivineBeastData(id, beast.Level, beast.Ex));
        MysticCubes = Gather(game.MysticCubes, _ => true, (id, cube) => new MysticCubeData(id, GradesOf(cube.Slots)));
        DimensionalSystems = Gather(game.DimensionalSystems, _ => true, (id, system) => new DimensionalSystemData(id, GradesOf(system.Slots)));

        int IfOpen(ContentsType contents, int value) => userData.IsUnlockedContents(contents) ? value : -1;
    }

    private static Dictionary<int, TEntry> Gather<TOwn, TEntry>(IReadOnlyDictionary<int, TOwn> own, Func<TOwn, bool> counts, Func<int, TOwn, TEntry> entry) =>
        own.Where(pair => counts(pair.Value)).ToDictionary(pair => pair.Key, pair => entry(pair.Key, pair.Value));

    private static int[]? GradesOf<TSlot>(TSlot[]? slots) where TSlot : IItemSlot =>
        slots.IsNullOrEmpty() ? null : Array.ConvertAll(slots, slot => slot.IsUnlocked ? (int)slot.ItemGrade : -1);
}
