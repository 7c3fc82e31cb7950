// Made from the schema by Save.Generator. Change the schema instead.
#nullable enable
using Newtonsoft.Json;

namespace HollowLantern;

/// <summary>What the player bought, and what is on offer for this player alone.</summary>
[JsonObject(MemberSerialization.OptIn)]
public partial class UserShop : ICopied<UserShop>
{
    [JsonProperty("_m")] private int _mileage;
    [JsonProperty("mi_rk")] private int _mileageRank;
    [JsonProperty("mi_ex")] private int _mileageExp;
    [JsonProperty("pr_c")] private List<CustomProductData> _customProducts = [];
    [JsonProperty("mi_t")] private Timestamp _mileageProductTimestamp;
    [JsonProperty("p")] private Dictionary<string, ProductStateData> _productStates = [];
    [JsonProperty("tpc")] private int _totalPurchasedCount;
    [JsonProperty("tic")] private int _totalIAPCount;
    [JsonProperty("tac")] private int _totalAdsCount;
    [JsonProperty("tir")] private decimal _totalIAPRevenue;
    [JsonProperty("tar")] private decimal _totalAdsRevenue;

    public int Mileage => _mileage;
    public int MileageRank => _mileageRank;
    public int MileageExp => _mileageExp;
    public IReadOnlyList<CustomProductData> CustomProducts => _customProducts;
    public Timestamp MileageProductTimestamp => _mileageProductTimestamp;
    public IReadOnlyDictionary<string, ProductStateData> ProductStates => _productStates;
    public int TotalPurchasedCount => _totalPurchasedCount;
    public int TotalIAPCount => _totalIAPCount;
    public int TotalAdsCount => _totalAdsCount;
    public decimal TotalIAPRevenue => _totalIAPRevenue;
    public decimal TotalAdsRevenue => _totalAdsRevenue;


    [System.Runtime.Serialization.OnDeserialized]
    private void CreateMissing(System.Runtime.Serialization.StreamingContext context)
    {
        _customProducts ??= [];
        _productStates ??= [];
    }

    public UserShop Copy() => new()
    {
        _mileage = _mileage,
        _mileageRank = _mileageRank,
        _mileageExp = _mileageExp,
        _customProducts = _customProducts.DeepCopied(),
        _mileageProductTimestamp = _mileageProductTimestamp,
        _productStates = _productStates.Copied(),
        _totalPurchasedCount = _totalPurchasedCount,
        _totalIAPCount = _totalIAPCount,
        _totalAdsCount = _totalAdsCount,
        _totalIAPRevenue = _totalIAPRevenue,
        _totalAdsRevenue = _totalAdsRevenue,
    };
}

/// <summary>How far the missions are.</summary>
[JsonObject(MemberSerialization.OptIn)]
public partial class UserMission : ICopied<UserMission>
{
    [JsonProperty("m")] private Dictionary<int, MissionData> _missions = [];
    [JsonProperty("t_daily")] private Timestamp _dailyTimestamp;

    public IReadOnlyDictionary<int, MissionData> Missions => _missions;


    [System.Runtime.Serialization.OnDeserialized]
    private void CreateMissing(System.Runtime.Serialization.StreamingContext context)
    {
        _missions ??= [];
    }

    public UserMission Copy() => new()
    {
        _missions = _missions.Copied(),
        _dailyTimestamp = _dailyTimestamp,
    };
}

/// <summary>Named arrangements, by the feature that they are for.</summary>
[JsonObject(MemberSerialization.OptIn)]
public partial class UserPreset : ICopied<UserPreset>
{
    [JsonProperty("d")] private Dictionary<string, PresetDataSet> _presets = [];

    public IReadOnlyDictionary<string, PresetDataSet> Presets => _presets;


    [System.Runtime.Serialization.OnDeserialized]
    private void CreateMissing(System.Runtime.Serialization.StreamingContext context)
    {
        _presets ??= [];
        _presets.RemoveMissing();
    }

    public UserPreset Copy() => new()
    {
        _presets = _presets.DeepCopied(),
    };
}

public partial class UserShop
{
    /// <summary>A product that was put together in play.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial record struct CustomProductData : ICopied<CustomProductData>
    {
        [JsonProperty("sid")] public string? ShopId;
        [JsonProperty("pid")] public int PlacementId;
        /// <summary>The product whose purchases count; missing for the place's own.</summary>
        [JsonProperty("tid")] public string? StateId;
        [JsonProperty("e")] public List<ElementInfo>? Elements;
        /// <summary>It goes once it was bought.</summary>
        [JsonProperty("r")] public bool ResetAfterPurchased;

        public readonly CustomProductData Copy() => this with { Elements = Elements.Copied() };
    }

    /// <summary>What was bought of a product.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial record struct ProductStateData
    {
        [JsonProperty("id")] public string? ProductId;
        [JsonProperty("t")] public Timestamp LastPurchasedTimestamp;
        [JsonProperty("c")] public int PurchasedCount;
        /// <summary>Ads watched towards the next one.</summary>
        [JsonProperty("p")] public long PaidCost;
        /// <summary>Not on sale before.</summary>
        [JsonProperty("lo")] public Timestamp LockedTimestamp;
    }
}

public partial class UserMission
{
    /// <summary>How far a mission is.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial record struct MissionData
    {
        [JsonProperty("id")] public int Id;
        [JsonProperty("v")] public long Value;
        /// <summary>The progress of missions that count large numbers.</summary>
        [JsonProperty("v_l")] public LargeNumber LargeNumberValue;
        /// <summary>One past the highest stage that was claimed.</summary>
        [JsonProperty("s")] public int Stage;
        /// <summary>A bit for each claimed stage up to 63.</summary>
        [JsonProperty("s_rf")] public ulong RewardedStageFlags;
        /// <summary>The same from stage 64.</summary>
        [JsonProperty("s_rf2")] public ulong RewardedStageFlags2;
        /// <summary>0 when it has no end.</summary>
        [JsonProperty("ex")] public Timestamp ExpiryTimestamp;
        /// <summary>The frame that was claimed with it was the player's already.</summary>
        [JsonProperty("f")] public bool HadFrame;
    }
}

public partial class UserPreset
{
    /// <summary>The arrangements of a feature.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial class PresetDataSet : ICopied<PresetDataSet>
    {
        [JsonProperty("d")] private List<PresetData> _list = [];
        [JsonProperty("s")] private int _selected;

        public IReadOnlyList<PresetData> List => _list;
        public int Selected => _selected;


        [System.Runtime.Serialization.OnDeserialized]
        private void CreateMissing(System.Runtime.Serialization.StreamingContext context)
        {
            _list ??= [];
        }

        public PresetDataSet Copy() => new()
        {
            _list = _list.Copied(),
            _selected = _selected,
        };
    }

    /// <summary>An arrangement.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial record struct PresetData
    {
        [JsonProperty("n")] public string? Name;
        /// <summary>Missing when nothing is kept.</summary>
        [JsonProperty("d")] public string? Data;
    }
}
