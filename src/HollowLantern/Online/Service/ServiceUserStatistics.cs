using Newtonsoft.Json;

namespace HollowLantern;

/// <summary>
/// How far a player has come, for others to look at. Totals are leaderboard scores; what belongs to a content that is still
/// closed is -1.
/// </summary>
[JsonObject(MemberSerialization.OptIn)]
public partial class ServiceUserStatistics
{
    public const int Version = 1;

    [JsonProperty("v")] public int V = Version;
    [JsonProperty("id")] public string? Id;

    [JsonProperty("c_g")] public double TotalGold;
    [JsonProperty("c_p")] public double TotalPower;
    [JsonProperty("c_s")] public double TotalSoul;
    [JsonProperty("c_c")] public double TotalSciencePoint;
    /// <summary>The amount itself.</summary>
    [JsonProperty("c_e2")] public long TotalEther;
    [JsonProperty("c_t")] public double TotalTachyon;
    [JsonProperty("c_d")] public double TotalDStone;
    [JsonProperty("c_q")] public double TotalQuantumPoint;
    [JsonProperty("c_a")] public double TotalAsh;

    [JsonProperty("r_m")] public int DimensionRank;
    [JsonProperty("r_s")] public int ScienceRank;
    [JsonProperty("r_d")] public int DevilOrderRank;
    [JsonProperty("r_w")] public int WarAIRank;
    [JsonProperty("r_g")] public int GoldenCubeRank;
    /// <summary>The amount itself.</summary>
    [JsonProperty("c_u")] public long TotalTruthSeed;
    [JsonProperty("l_e")] public int EnlightenmentLevel;
    [JsonProperty("l_a")] public int AscensionLevel;

    /// <summary>By exploration area.</summary>
    [JsonProperty("cv")] public Dictionary<int, int>? CivilLevels;
    [JsonProperty("cd")] public Dictionary<int, CardData>? Cards;
    [JsonProperty("dv")] public Dictionary<int, DivineBeastData>? DivineBeasts;
    [JsonProperty("mc")] public Dictionary<int, MysticCubeData>? MysticCubes;
    [JsonProperty("ds")] public Dictionary<int, DimensionalSystemData>? DimensionalSystems;

    /// <summary>Holds real data.</summary>
    public bool IsLoaded;

    public ServiceUserStatistics() { }

    public record struct CardData([property: JsonProperty("id")] int Id, [property: JsonProperty("v")] int Level)
    {
        [JsonIgnore] public readonly bool IsHave => Level > 0;
    }

    public record struct DivineBeastData([property: JsonProperty("id")] int Id, [property: JsonProperty("v")] int Level, [property: JsonProperty("x")] int Ex)
    {
        [JsonIgnore] public readonly bool IsHave => Level > 0;
    }

    /// <param name="Grades">Of the thing in each slot, -1 for a closed slot; none without slots.</param>
    public record struct MysticCubeData([property: JsonProperty("id")] int Id, [property: JsonProperty("g")] int[]? Grades);

    /// <inheritdoc cref="MysticCubeData"/>
    public record struct DimensionalSystemData([property: JsonProperty("id")] int Id, [property: JsonProperty("g")] int[]? Grades);

    public bool IsSame(string? userId) => string.Equals(userId, Id, StringComparison.Ordinal);

    public int GetCivilLevel(int areaId) => CivilLevels.SafeGet(areaId);

    // What a player doesn't have is there all the same, with its id alone.
    public CardData GetCardData(int id) => EntryOr(Cards, id, new(id, 0));
    public DivineBeastData GetDivineBeastData(int id) => EntryOr(DivineBeasts, id, new(id, 0, 0));
    public MysticCubeData GetMysticCubeData(int id) => EntryOr(MysticCubes, id, new(id, null));
    public DimensionalSystemData GetDimensionalSystemData(int id) => EntryOr(DimensionalSystems, id, new(id, null));

    public void Set(ServiceUserStatistics other)
    {
        Id = other.Id;
        (TotalGold, TotalPower, TotalSoul, TotalSciencePoint, TotalEther) = (other.TotalGold, other.TotalPower, other.TotalSoul, other.TotalSciencePoint, other.TotalEther);
        (TotalTachyon, TotalDStone, TotalQuantumPoint, TotalAsh) = (other.TotalTachyon, other.TotalDStone, other.TotalQuantumPoint, other.TotalAsh);
        (DimensionRank, ScienceRank, DevilOrderRank, WarAIRank, GoldenCubeRank) = (other.DimensionRank, other.ScienceRank, other.DevilOrderRank, other.WarAIRank, other.GoldenCubeRank);
        (TotalTruthSeed, EnlightenmentLevel, AscensionLevel) = (other.TotalTruthSeed, other.EnlightenmentLevel, other.AscensionLevel);
        CivilLevels = Copy(other.CivilLevels, CivilLevels);
        Cards = Copy(other.Cards, Cards);
        DivineBeasts = Copy(other.DivineBeasts, DivineBeasts);
        MysticCubes = Copy(other.MysticCubes, MysticCubes);
        DimensionalSystems = Copy(other.DimensionalSystems, DimensionalSystems);
    }

    private static T EntryOr<T>(Dictionary<int, T>? map, int id, T none) => map is not null && map.TryGetValue(id, out var entry) ? entry : none;

    /// <summary>Fills the map that is there, so that whoever shows it goes on with the same one.</summary>
    private static Dictionary<int, T>? Copy<T>(Dictionary<int, T>? from, Dictionary<int, T>? to)
    {
        if (from is null || ReferenceEquals(from, to)) return from;
        to ??= [];
        to.Clear();
        foreach (var (id, entry) in from) to[id] = entry;
        return to;
    }
}
