using System.Text;
using Newtonsoft.Json;

namespace HollowLantern;

/// <summary>What a player has and how far he is, as of one day. Ranks and levels of what is still closed are -1.</summary>
[JsonObject(MemberSerialization.OptIn)]
public sealed partial class WatchRecord
{
    /// <summary>The day, as its midnight in UTC.</summary>
    [JsonProperty("t")] public Timestamp Timestamp;
    [JsonProperty("p")] public int PlayTimeSeconds;
    /// <summary>The seconds that are left of it.</summary>
    [JsonProperty("_pp")] public int PrismPass;

    [JsonProperty("_pk")] public long PrismKey;
    [JsonProperty("_x")] public long Gem;
    [JsonProperty("_sb")] public long SpellBook;
    [JsonProperty("_pd")] public long PrismCard;
    [JsonProperty("_pt")] public long PrismTicket;
    [JsonProperty("_bp")] public long BoosterPoint;
    [JsonProperty("_r")] public long Rune;
    [JsonProperty("_c")] public long MagicClock;
    [JsonProperty("_cg")] public long MagicClockGold;
    [JsonProperty("_ma")] public long Map;
    [JsonProperty("_mg")] public long MapGold;
    [JsonProperty("_b")] public long Blessing;
    [JsonProperty("_st")] public long ExStar;
    [JsonProperty("_rs")] public long RuinShard;
    [JsonProperty("_rt")] public long RuinStone;
    [JsonProperty("_ds")] public long DShard;
    [JsonProperty("_da")] public long DStar;
    [JsonProperty("_pc")] public long PrismCrystal;
    [JsonProperty("_ps")] public long PrismStone;
    [JsonProperty("_km")] public long MysticToken;
    [JsonProperty("_ke")] public long EternalToken;
    /// <summary>By <see cref="MasterGachaTicketType"/>.</summary>
    [JsonProperty("_ct")] public Dictionary<int, long>? CardTickets;
    [JsonProperty("_cx")] public long ChallengeExTicket;
    /// <summary>By <see cref="MasterChallengeModeType"/>.</summary>
    [JsonProperty("_ch")] public Dictionary<int, long>? ChallengeTicket;

    [JsonProperty("c_g")] public LargeCurrencyData Gold;
    [JsonProperty("c_p")] public LargeCurrencyData Power;
    [JsonProperty("c_s")] public LargeCurrencyData Soul;
    [JsonProperty("c_c")] public LargeCurrencyData SciencePoint;
    [JsonProperty("c_e")] public CurrencyData Ether;
    [JsonProperty("c_tc")] public long TruthCrystal;
    [JsonProperty("c_ts")] public long TruthStone;
    [JsonProperty("c_ta")] public LargeCurrencyData Tachyon;
    /// <summary>Nobody has any yet.</summary>
    [JsonProperty("c_f")] public LargeCurrencyData DFuel;
    [JsonProperty("c_d")] public LargeCurrencyData DStone;
    [JsonProperty("c_de")] public LargeCurrencyData DestinyEnergy;
    [JsonProperty("c_qt")] public LargeCurrencyData QuantumPoint;
    [JsonProperty("c_as")] public LargeCurrencyData Ash;

    [JsonProperty("r")] public int AchievedRank;
    [JsonProperty("s")] public int AchievedSoulAltarLevel;
    [JsonProperty("r_s")] public int ScienceRank;
    [JsonProperty("r_d")] public int DevilOrderRank;
    [JsonProperty("r_w")] public int WarAIRank;
    [JsonProperty("r_g")] public int GoldenCubeRank;
    [JsonProperty("l_e")] public int EnlightenLevel;
    [JsonProperty("l_a")] public int AscensionLevel;
    [JsonProperty("r_m")] public int DimensionRank;
    [JsonProperty("r_t")] public int DestinyRank;
    [JsonProperty("r_q")] public int QuantumRank;
    [JsonProperty("r_o")] public int DoomRank;

    /// <summary>By id, as the beasts.</summary>
    [JsonProperty("cd")] public Dictionary<int, CardData>? Cards;
    /// <summary>How many of each <see cref="MasterStandardGradeType"/>.</summary>
    [JsonProperty("bi")] public Dictionary<int, int>? BoostItems;
    [JsonProperty("dv")] public Dictionary<int, DivineBeastData>? DivineBeasts;
    /// <summary>How many of each <see cref="MasterExtendedGradeType"/>, as the gears.</summary>
    [JsonProperty("at")] public Dictionary<int, int>? Artifacts;
    [JsonProperty("dg")] public Dictionary<int, int>? DimensionalGears;

    [JsonProperty("b_g")] public int GoldBoosterLevel;
    [JsonProperty("b_p")] public int PowerBoosterLevel;
    [JsonProperty("b_d")] public int DamageBoosterLevel;
    [JsonProperty("mr")] public int MileageRank;
    [JsonProperty("_m")] public long Mileage;
    [JsonProperty("ec")] public long EventCoin;
    [JsonProperty("iap")] public decimal IAP;
    [JsonProperty("ads")] public int AdsCount;

    public WatchRecord() { }
    public WatchRecord(UserData userData) => Set(userData);

    /// <summary>Now, at most and in all, as leaderboard scores.</summary>
    public record struct LargeCurrencyData([property: JsonProperty("v")] double Value, [property: JsonProperty("v_m")] double ValueMax, [property: JsonProperty("v_t")] double ValueTotal)
    {
        public LargeCurrencyData(LargeNumber value, LargeNumber max, LargeNumber total)
            : this(Expression.ToLeaderboardScore(value), Expression.ToLeaderboardScore(max), Expression.ToLeaderboardScore(total)) { }

        [JsonIgnore] public LargeNumber LargeNumberValue { readonly get => Expression.FromLeaderboardScore(Value); set => Value = Expression.ToLeaderboardScore(value); }
        [JsonIgnore] public LargeNumber LargeNumberValueMax { readonly get => Expression.FromLeaderboardScore(ValueMax); set => ValueMax = Expression.ToLeaderboardScore(value); }
        [JsonIgnore] public LargeNumber LargeNumberValueTotal { readonly get => Expression.FromLeaderboardScore(ValueTotal); set => ValueTotal = Expression.ToLeaderboardScore(value); }

        [JsonIgnore] public readonly string DisplayValue => Display(LargeNumberValue);
        [JsonIgnore] public readonly string DisplayValueMax => Display(LargeNumberValueMax);
        [JsonIgnore] public readonly string DisplayValueTotal => Display(LargeNumberValueTotal);

        /// <summary>The line before it keeps spreadsheets from reading a number that they can't hold.</summary>
        private static string Display(LargeNumber value) => "_" + value.ToText(NumberNotation.Scientific);
    }

    /// <summary>Now, at most and in all.</summary>
    public record struct CurrencyData([property: JsonProperty("v")] long Value, [property: JsonProperty("v_m")] long ValueMax, [property: JsonProperty("v_t")] long ValueTotal);

    public record struct CardData([property: JsonProperty("v")] int Level, [property: JsonProperty("c")] int Count);

    public record struct DivineBeastData([property: JsonProperty("v")] int Level, [property: JsonProperty("x")] int Ex);

    public WatchRecord Copy()
    {
        var copy = (WatchRecord)MemberwiseClone();
        copy.CardTickets = CopyOf(CardTickets);
        copy.ChallengeTicket = CopyOf(ChallengeTicket);
        copy.Cards = CopyOf(Cards);
        copy.BoostItems = CopyOf(BoostItems);
        copy.DivineBeasts = CopyOf(DivineBeasts);
        copy.Artifacts = CopyOf(Artifacts);
        copy.DimensionalGears = CopyOf(DimensionalGears);
        return copy;
    }

    /// <summary>Its line in the table of a month, without the end of the line.</summary>
    public StringBuilder WriteCSV(StringBuilder? sb = null) => WatchTable.Write(sb ?? new(), this);

    private static Dictionary<int, T>? CopyOf<T>(Dictionary<int, T>? map) => map is null ? null : new(map);
}
