// Made from the schema by Save.Generator. Change the schema instead.
#nullable enable
using Newtonsoft.Json;

namespace HollowLantern;

public partial class UserData
{
    /// <summary>How a tier is shown.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial record struct TierData
    {
        [JsonProperty("ti")] public int Tier;
        [JsonProperty("fd")] public bool IsFolded;
    }

    /// <summary>A rank that was reached.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial record struct RankData
    {
        [JsonProperty("rk")] public int Rank;
        [JsonProperty("rw")] public bool IsAchievementRewardReceived;
    }

    /// <summary>A bonus that a dive's objective brought.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial record struct RankSpecialBonusData
    {
        /// <summary>The level of the objective.</summary>
        [JsonProperty("rk")] public int Rank;
        /// <summary>A MasterUpgradeType.</summary>
        [JsonProperty("t")] public int Type;
        /// <summary>A MasterUpgradeValueType.</summary>
        [JsonProperty("y")] public int ValueType;
        [JsonProperty("v")] public double Value;
    }

    /// <summary>How many bricks of a special kind came today.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial record struct BlockData
    {
        [JsonProperty("id")] public int Id;
        [JsonProperty("v")] public int Count;
    }

    /// <summary>The soul levels of a weapon.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial record struct SoulUpgradeData
    {
        [JsonProperty("id")] public int Id;
        [JsonProperty("v1")] public int DmgBonusLevel;
        [JsonProperty("v2")] public int EnhanceCostDownLevel;
    }

    /// <summary>A weapon.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial record struct WeaponData
    {
        [JsonProperty("id")] public int Id;
        /// <summary>0 until it is bought.</summary>
        [JsonProperty("v")] public int Level;
    }

    /// <summary>A hand for a weapon.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial record struct WeaponSlotData
    {
        /// <summary>0 when it is empty.</summary>
        [JsonProperty("id")] public int Id;
    }

    /// <summary>A card with its copies; of a mystic card these are its molds.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial record struct CardData
    {
        [JsonProperty("id")] public int Id;
        /// <summary>0 until it is owned.</summary>
        [JsonProperty("v")] public int Level;
        [JsonProperty("c")] public int Count;
    }

    /// <summary>What the mine holds; all zero when it is empty and has not started.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial record struct MiningData
    {
        [JsonProperty("t_s")] public Timestamp StartTimestamp;
        /// <summary>Seconds that are in the amounts already.</summary>
        [JsonProperty("t_a")] public int AccumulatedTimeSeconds;
        [JsonProperty("g")] public LargeNumber Gold;
        [JsonProperty("p")] public LargeNumber Power;
        [JsonProperty("r")] public LargeNumber Rune;
    }

    /// <summary>The surprise boxes of a mode and when the next ones come.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial class SurpriseData : ICopied<SurpriseData>
    {
        [JsonProperty("b")] private List<SurpriseBoxData> _boxes = [];
        [JsonProperty("i")] private int _boxId;
        [JsonProperty("c")] private int _rewardRemainCount;
        [JsonProperty("t_r")] private int _nextRewardTimeSeconds;
        [JsonProperty("t_rc")] private int _nextRewardTimeMillisCounter;
        [JsonProperty("t_b")] private int _nextBuffTimeSeconds;
        [JsonProperty("t_bc")] private int _nextBuffTimeMillisCounter;

        public IReadOnlyList<SurpriseBoxData> Boxes => _boxes;
        public int BoxId => _boxId;
        public int RewardRemainCount => _rewardRemainCount;
        public int NextRewardTimeSeconds => _nextRewardTimeSeconds;
        public int NextRewardTimeMillisCounter => _nextRewardTimeMillisCounter;
        public int NextBuffTimeSeconds => _nextBuffTimeSeconds;
        public int NextBuffTimeMillisCounter => _nextBuffTimeMillisCounter;


        [System.Runtime.Serialization.OnDeserialized]
        private void CreateMissing(System.Runtime.Serialization.StreamingContext context)
        {
            _boxes ??= [];
        }

        public SurpriseData Copy() => new()
        {
            _boxes = _boxes.Copied(),
            _boxId = _boxId,
            _rewardRemainCount = _rewardRemainCount,
            _nextRewardTimeSeconds = _nextRewardTimeSeconds,
            _nextRewardTimeMillisCounter = _nextRewardTimeMillisCounter,
            _nextBuffTimeSeconds = _nextBuffTimeSeconds,
            _nextBuffTimeMillisCounter = _nextBuffTimeMillisCounter,
        };
    }

    /// <summary>A surprise box.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial record struct SurpriseBoxData
    {
        [JsonProperty("id")] public int Id;
        [JsonProperty("bx")] public MasterSurpriseBoxType BoxType;
        /// <summary>Of a reward, 0 for what the mine gives or the number of the reward; of a buff, its MasterUpgradeType.</summary>
        [JsonProperty("tp")] public int type;
        /// <summary>A buff that was taken and runs.</summary>
        [JsonProperty("a")] public bool IsActive;
        [JsonProperty("t")] public int RemainTimeSeconds;
    }

    /// <summary>Where the shops of a mode stand, to look at and not to change.</summary>
    public partial interface IReadOnlyShopData
    {
        MasterGameModeType GameMode { get; }
        /// <summary>Draws towards the next bonus.</summary>
        IReadOnlyDictionary<string, int> GachaStacks { get; }
        /// <summary>Choices that are still to be made.</summary>
        IReadOnlyDictionary<string, int> GachaSelections { get; }
    }

    /// <summary>Where the shops of a mode stand.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial class ShopData : IReadOnlyShopData, ICopied<ShopData>
    {
        [JsonProperty("g")] private MasterGameModeType _gameMode;
        [JsonProperty("ps")] private Dictionary<string, ShopStateData> _shopStates = [];
        [JsonProperty("ga_st")] private Dictionary<string, int> _gachaStacks = [];
        [JsonProperty("ga_se")] private Dictionary<string, int> _gachaSelections = [];

        public MasterGameModeType GameMode => _gameMode;
        public IReadOnlyDictionary<string, int> GachaStacks => _gachaStacks;
        public IReadOnlyDictionary<string, int> GachaSelections => _gachaSelections;


        [System.Runtime.Serialization.OnDeserialized]
        private void CreateMissing(System.Runtime.Serialization.StreamingContext context)
        {
            _shopStates ??= [];
            _gachaStacks ??= [];
            _gachaSelections ??= [];
            _shopStates.RemoveMissing();
        }

        public ShopData Copy() => new()
        {
            _gameMode = _gameMode,
            _shopStates = _shopStates.DeepCopied(),
            _gachaStacks = _gachaStacks.Copied(),
            _gachaSelections = _gachaSelections.Copied(),
        };
    }

    /// <summary>Where the places of a shop stand.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial class ShopStateData : ICopied<ShopStateData>
    {
        [JsonProperty("id")] private string? _shopId;
        [JsonProperty("s")] private Dictionary<int, PlacementStateData> _placementStates = [];

        public ShopStateData() { }
        public ShopStateData(string shopId) => _shopId = shopId;

        public string ShopId => _shopId ?? "";


        [System.Runtime.Serialization.OnDeserialized]
        private void CreateMissing(System.Runtime.Serialization.StreamingContext context)
        {
            _placementStates ??= [];
        }

        public ShopStateData Copy() => new()
        {
            _shopId = _shopId,
            _placementStates = _placementStates.Copied(),
        };
    }

    /// <summary>Where a place of a shop stands.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial record struct PlacementStateData
    {
        [JsonProperty("g")] public MasterGameModeType GameMode;
        [JsonProperty("sid")] public string? ShopId;
        [JsonProperty("pid")] public int PlacementId;
        /// <summary>The product whose purchases count; missing for the place's own.</summary>
        [JsonProperty("tid")] public string? StateId;
        [JsonProperty("s")] public int Stage;
        /// <summary>0 when it is open.</summary>
        [JsonProperty("lo")] public Timestamp LockedTimestamp;
        /// <summary>0 when it has no end.</summary>
        [JsonProperty("ex")] public Timestamp ExpiryTimestamp;
    }
}
