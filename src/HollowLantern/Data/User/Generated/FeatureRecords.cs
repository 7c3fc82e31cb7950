// Made from the schema by Save.Generator. Change the schema instead.
#nullable enable
using Newtonsoft.Json;

namespace HollowLantern;

public partial class UserData
{
    /// <summary>Copies of an artifact.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial record struct ArtifactData
    {
        [JsonProperty("id")] public ExtendedGradeItemId Id;
        [JsonProperty("c")] public int Count;
    }

    /// <summary>The cube that carries copies of an artifact.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial record struct MysticCubeData : ICopied<MysticCubeData>
    {
        [JsonProperty("id")] public int Id;
        /// <summary>Missing until the first one is written.</summary>
        [JsonProperty("c")] public MysticCubeSlotData[]? Slots;

        public readonly MysticCubeData Copy() => this with { Slots = Slots.Copied() };
    }

    /// <summary>A place for an artifact.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial record struct MysticCubeSlotData
    {
        [JsonProperty("l")] public int IsUnlockedValue;
        /// <summary>0 when it is empty.</summary>
        [JsonProperty("g")] public int ItemGradeValue;
        /// <summary>Which copy.</summary>
        [JsonProperty("i")] public int ItemIndex;
    }

    /// <summary>Copies of a gear.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial record struct DimensionalGearData
    {
        [JsonProperty("id")] public ExtendedGradeItemId Id;
        [JsonProperty("c")] public int Count;
    }

    /// <summary>The system that carries copies of a gear.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial record struct DimensionalSystemData : ICopied<DimensionalSystemData>
    {
        [JsonProperty("id")] public int Id;
        /// <summary>Missing until the first one is written.</summary>
        [JsonProperty("c")] public DimensionalSystemSlotData[]? Slots;

        public readonly DimensionalSystemData Copy() => this with { Slots = Slots.Copied() };
    }

    /// <summary>A place for a gear.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial record struct DimensionalSystemSlotData
    {
        [JsonProperty("l")] public int IsUnlockedValue;
        /// <summary>0 when it is empty.</summary>
        [JsonProperty("g")] public int ItemGradeValue;
        /// <summary>Which copy.</summary>
        [JsonProperty("i")] public int ItemIndex;
    }

    /// <summary>Which sources a cube has.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial record struct EternityCubeData
    {
        [JsonProperty("id")] public int Id;
        /// <summary>A bit for each source.</summary>
        [JsonProperty("f")] public int Flags;
    }

    /// <summary>What holds for all dimensions of an area.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial record struct ExplorationDimensionData
    {
        [JsonProperty("id")] public int AreaId;
        [JsonProperty("l")] public int Unlock;
        [JsonProperty("c")] public int CompletedZoneCount;
        [JsonProperty("us")] public int SpeedUpgradeLevel;
        [JsonProperty("ua")] public int SpeedMapUpgradeLevel;
        [JsonProperty("uc")] public int CompressUpgradeLevel;
        [JsonProperty("um")] public int MultiUpgradeLevel;
        [JsonProperty("ui")] public int SimulationUpgradeLevel;
        [JsonProperty("v")] public int CivilLevel;
        [JsonProperty("v_s")] public double CivilChargeScience;
        [JsonProperty("v_sl")] public int CivilChargeScienceLevel;
        [JsonProperty("v_r")] public double CivilChargeRuin;
        [JsonProperty("v_rl")] public int CivilChargeRuinLevel;
    }

    /// <summary>An area in one of its dimensions.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial record struct ExplorationAreaData : ICopied<ExplorationAreaData>
    {
        /// <summary>An ExplorationAreaId.</summary>
        [JsonProperty("id")] public int Id;
        /// <summary>0 closed, 1 opened, 2 completed.</summary>
        [JsonProperty("z")] public int[]? ZoneStates;
        [JsonProperty("c")] public int CompletedZoneCount;
        /// <summary>The oldest first; missing until the first search.</summary>
        [JsonProperty("s")] public List<ExplorationSearchData>? SearchList;

        public readonly ExplorationAreaData Copy() => this with { ZoneStates = ZoneStates.Copied(), SearchList = SearchList.Copied() };
    }

    /// <summary>A search.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial record struct ExplorationSearchData
    {
        [JsonProperty("z")] public int ZoneIndex;
        /// <summary>How many zones were open before it.</summary>
        [JsonProperty("i")] public int SearchIndex;
        [JsonProperty("p")] public LargeNumber Progress;
        [JsonProperty("t")] public LargeNumber Target;
    }

    /// <summary>What a meditation brought; id 0 for nothing.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial record struct MeditationHistoryData
    {
        [JsonProperty("t")] public Timestamp Timestamp;
        [JsonProperty("id")] public int Id;
        /// <summary>A MasterStandardGradeType.</summary>
        [JsonProperty("g")] public int Grade;
        [JsonProperty("b")] public double Value;
    }

    /// <summary>A grid that waits to be played.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial record struct TruthPathGridData : ICopied<TruthPathGridData>
    {
        /// <summary>0 at both ends, a GradeId elsewhere, negative for a red cell.</summary>
        [JsonProperty("d")] public int[]? Cells;
        [JsonProperty("s")] public int Start;
        [JsonProperty("e")] public int End;

        public readonly TruthPathGridData Copy() => this with { Cells = Cells.Copied() };
    }

    /// <summary>The grid being played.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial record struct TruthPathPlayData : ICopied<TruthPathPlayData>
    {
        [JsonProperty("a")] public bool IsPlaying;
        [JsonProperty("d")] public int[]? Cells;
        [JsonProperty("s")] public int Start;
        [JsonProperty("e")] public int End;
        /// <summary>The cells visited, from the start.</summary>
        [JsonProperty("p")] public List<int>? Path;

        public readonly TruthPathPlayData Copy() => this with { Cells = Cells.Copied(), Path = Path.Copied() };
    }
}
