// Made from the schema by Save.Generator. Change the schema instead.
#nullable enable
using Newtonsoft.Json;

namespace HollowLantern;

public partial class UserData
{
    /// <summary>The wall.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial class ChallengeWallData : ICopied<ChallengeWallData>
    {
        /// <summary>
        /// OptIn makes Json.NET skip members without JsonProperty, so the attribute is what gets
        /// this private field saved. The field can be renamed freely, but with a changed key a save
        /// that holds "d" would load as 0 here.
        /// </summary>
        [JsonProperty("d")] private int _distance;
        [JsonProperty("t")] private int _time;

        /// <summary>
        /// Get-only, so code outside this class can read the distance but not set it; a write has
        /// to go through the private field, from a member of this class.
        /// </summary>
        public int Distance => _distance;
        public int Time => _time;


        /// <summary>
        /// Can set private fields because the initializer runs inside the class. A field left out
        /// of the list would still compile and would silently be 0 in the copy.
        /// </summary>
        public ChallengeWallData Copy() => new()
        {
            _distance = _distance,
            _time = _time,
        };
    }

    /// <summary>The licence trial.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial class ChallengeLicenceData : ICopied<ChallengeLicenceData>
    {
        [JsonProperty("v")] private int _level;
        /// <summary>
        /// Keys need to be unique only within one class: "d" is a LargeNumber here and the int
        /// distance in ChallengeWallData.
        /// </summary>
        [JsonProperty("d")] private LargeNumber _highScore;
        [JsonProperty("t")] private int _time;

        public int Level => _level;
        public LargeNumber HighScore => _highScore;
        public int Time => _time;


        public ChallengeLicenceData Copy() => new()
        {
            _level = _level,
            _highScore = _highScore,
            _time = _time,
        };
    }

    /// <summary>The dimension dive.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial class ChallengeDiveData : ICopied<ChallengeDiveData>
    {
        [JsonProperty("r")] private int _achievedRank;
        [JsonProperty("l_d")] private int _dmgAchievedLevel;
        [JsonProperty("l_g")] private int _goldAchievedLevel;
        [JsonProperty("l_p")] private int _powerAchievedLevel;
        [JsonProperty("l_s")] private int _soulAchievedLevel;
        [JsonProperty("l_e")] private int _sciencePointAchievedLevel;
        [JsonProperty("l_t")] private int _dStoneAchievedLevel;
        /// <summary>
        /// Starts empty so that a new object, or a save without "s", has a usable dictionary. JSON
        /// property names are strings, so key 3 with value 1 is saved as {"3":1} and Json.NET turns
        /// the name back into an int.
        /// </summary>
        [JsonProperty("s")] private Dictionary<int, int> _specialMissions = [];
        [JsonProperty("t")] private int _time;
        [JsonProperty("i")] private int _missionId;
        [JsonProperty("v")] private LargeNumber _missionValue;
        [JsonProperty("p")] private float _rankSpecialBonusTimer;

        public int AchievedRank => _achievedRank;
        public int DmgAchievedLevel => _dmgAchievedLevel;
        public int GoldAchievedLevel => _goldAchievedLevel;
        public int PowerAchievedLevel => _powerAchievedLevel;
        public int SoulAchievedLevel => _soulAchievedLevel;
        public int SciencePointAchievedLevel => _sciencePointAchievedLevel;
        public int DStoneAchievedLevel => _dStoneAchievedLevel;
        /// <summary>
        /// A view of the live dictionary, not a snapshot: later changes to _specialMissions show
        /// through it.
        /// </summary>
        public IReadOnlyDictionary<int, int> SpecialMissions => _specialMissions;
        public int Time => _time;
        public int MissionId => _missionId;
        public LargeNumber MissionValue => _missionValue;
        public float RankSpecialBonusTimer => _rankSpecialBonusTimer;


        /// <summary>
        /// Json.NET calls this once the members are filled. It requires a void method with a single
        /// StreamingContext, so the parameter has to stay although it is not read. Neither new nor
        /// Copy runs it.
        /// </summary>
        [System.Runtime.Serialization.OnDeserialized]
        private void CreateMissing(System.Runtime.Serialization.StreamingContext context)
        {
            // The initializer covers an absent key, but an explicit "s": null in the save
            // overwrites it with null, and SpecialMissions would then return null.
            _specialMissions ??= [];
        }

        /// <summary>
        /// The dictionary goes through Copied() because plain assignment would leave both objects
        /// holding one instance, and a mission changed in one would change in the other.
        /// </summary>
        public ChallengeDiveData Copy() => new()
        {
            _achievedRank = _achievedRank,
            _dmgAchievedLevel = _dmgAchievedLevel,
            _goldAchievedLevel = _goldAchievedLevel,
            _powerAchievedLevel = _powerAchievedLevel,
            _soulAchievedLevel = _soulAchievedLevel,
            _sciencePointAchievedLevel = _sciencePointAchievedLevel,
            _dStoneAchievedLevel = _dStoneAchievedLevel,
            _specialMissions = _specialMissions.Copied(),
            _time = _time,
            _missionId = _missionId,
            _missionValue = _missionValue,
            _rankSpecialBonusTimer = _rankSpecialBonusTimer,
        };
    }

    /// <summary>The chaos tower.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial class ChallengeChaosData : ICopied<ChallengeChaosData>
    {
        /// <summary>
        /// Kept apart from _unlockedStage under its own key: loading {"u":5} puts 5 here and leaves
        /// _unlockedStage at 0, while {"u2":5} does the reverse. "s" and "s2" are split the same
        /// way.
        /// </summary>
        [JsonProperty("u")] private int _old_unlockedStage;
        [JsonProperty("u2")] private int _unlockedStage;
        [JsonProperty("s")] private int _old_selectedStage;
        [JsonProperty("s2")] private int _selectedStage;
        [JsonProperty("d")] private int[] _divineBeasts = [];
        [JsonProperty("e")] private int _seed;
        [JsonProperty("t")] private int _time;
        [JsonProperty("m")] private int _monsterIndex;
        [JsonProperty("a")] private List<ExtendedGradeItemId> _artifacts = [];
        /// <summary>
        /// With Json.NET's default settings an existing list is filled by adding to it, so this
        /// initializer must stay empty: an item put here would come before the loaded ones.
        /// </summary>
        [JsonProperty("x")] private List<ElementInfo> _extraItems = [];

        public int UnlockedStage => _unlockedStage;
        public int SelectedStage => _selectedStage;
        public IReadOnlyList<int> DivineBeasts => _divineBeasts;
        public int Seed => _seed;
        public int Time => _time;
        public int MonsterIndex => _monsterIndex;
        public IReadOnlyList<ExtendedGradeItemId> Artifacts => _artifacts;
        public IReadOnlyList<ElementInfo> ExtraItems => _extraItems;


        [System.Runtime.Serialization.OnDeserialized]
        private void CreateMissing(System.Runtime.Serialization.StreamingContext context)
        {
            _divineBeasts ??= [];
            _artifacts ??= [];
            _extraItems ??= [];
        }

        /// <summary>
        /// The _old_ fields are copied as well, so that saving the copy writes the same "u" and "s"
        /// values as saving this object.
        /// </summary>
        public ChallengeChaosData Copy() => new()
        {
            _old_unlockedStage = _old_unlockedStage,
            _unlockedStage = _unlockedStage,
            _old_selectedStage = _old_selectedStage,
            _selectedStage = _selectedStage,
            _divineBeasts = _divineBeasts.Copied(),
            _seed = _seed,
            _time = _time,
            _monsterIndex = _monsterIndex,
            _artifacts = _artifacts.Copied(),
            _extraItems = _extraItems.Copied(),
        };
    }

    /// <summary>The Lagrange battles.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial class ChallengeLagrangeData : ICopied<ChallengeLagrangeData>
    {
        /// <summary>
        /// Here "u" and "s" are the values behind UnlockedStage and SelectedStage; in
        /// ChallengeChaosData those properties read "u2" and "s2".
        /// </summary>
        [JsonProperty("u")] private int _unlockedStage;
        [JsonProperty("s")] private int _selectedStage;
        [JsonProperty("d")] private int[] _deck = [];
        [JsonProperty("e")] private int _seed;
        [JsonProperty("t")] private int _time;
        [JsonProperty("b")] private int _battleIndex;
        [JsonProperty("r")] private List<ElementInfo> _rewards = [];

        public int UnlockedStage => _unlockedStage;
        public int SelectedStage => _selectedStage;
        public IReadOnlyList<int> Deck => _deck;
        public int Seed => _seed;
        public int Time => _time;
        public int BattleIndex => _battleIndex;
        public IReadOnlyList<ElementInfo> Rewards => _rewards;


        /// <summary>
        /// Replaces null collections and leaves filled ones alone, so Deck and Rewards are not null
        /// after a load.
        /// </summary>
        [System.Runtime.Serialization.OnDeserialized]
        private void CreateMissing(System.Runtime.Serialization.StreamingContext context)
        {
            _deck ??= [];
            _rewards ??= [];
        }

        public ChallengeLagrangeData Copy() => new()
        {
            _unlockedStage = _unlockedStage,
            _selectedStage = _selectedStage,
            _deck = _deck.Copied(),
            _seed = _seed,
            _time = _time,
            _battleIndex = _battleIndex,
            _rewards = _rewards.Copied(),
        };
    }
}
