// Made from the schema by Save.Generator. Change the schema instead.
#nullable enable
using Newtonsoft.Json;

namespace HollowLantern;

/// <summary>Everything that a player has and has done.</summary>
[JsonObject(MemberSerialization.OptIn)]
public partial class UserData : ICopied<UserData>
{
    /// <summary>
    /// OptIn means that only members marked with JsonProperty are saved, private fields among them,
    /// and the short key is their name in the save. Under a changed key the value in an older save
    /// is no longer found, and the field stays at its initial value. The same happens, without an
    /// error, when a save lacks a key.
    /// </summary>
    [JsonProperty("v")] private string? _version;
    [JsonProperty("t_c")] private Timestamp _creationTimestamp;
    [JsonProperty("t_s_l")] private Timestamp _localSavedTimestamp;
    [JsonProperty("t_s_c")] private Timestamp _cloudSavedTimestamp;
    [JsonProperty("t_l")] private Timestamp _loginTimestamp;
    [JsonProperty("t_v")] private Timestamp _liveTimestamp;
    [JsonProperty("t_p")] private int _playTimeSeconds;
    [JsonProperty("csq")] private int _cloudSequence;
    [JsonProperty("ln")] private string? _line;
    [JsonProperty("ln_c")] private int _lineCount;
    /// <summary>
    /// The empty map serves a new account and also a save without this key, because field
    /// initialisers run before the JSON is read in. A null written in the save would still replace
    /// it; CreateMissing makes that good.
    /// </summary>
    [JsonProperty("wr")] private Dictionary<string, int> _writes = [];
    [JsonProperty("id")] private string? _userId;
    [JsonProperty("id_c")] private string? _chosenBy;
    [JsonProperty("name")] private string? _userName;
    [JsonProperty("p_f")] private int _profileFrame;
    [JsonProperty("p_i")] private int _profileIcon;
    [JsonProperty("p_b")] private int _profileBanner;
    /// <summary>
    /// The refusal is what is stored, so a new account or a save without the key reads as false,
    /// not refused.
    /// </summary>
    [JsonProperty("pv_a")] private bool _deniedAnalytics;
    [JsonProperty("pf_noti")] private long _platformNotificationDate;
    [JsonProperty("_x")] private Currency _gem;
    [JsonProperty("_pk")] private Currency _prismKey;
    [JsonProperty("_pc")] private long _prismCard;
    [JsonProperty("_pt")] private long _prismTicket;
    [JsonProperty("_bp")] private long _boosterPoint;
    /// <summary>
    /// As the key of a map an enum is by default written by its member name, so a renamed member no
    /// longer matches the entries in older saves.
    /// </summary>
    [JsonProperty("_ct")] private Dictionary<MasterChallengeModeType, long> _challengeTicket = [];
    [JsonProperty("_cx")] private long _challengeExTicket;
    [JsonProperty("_r")] private long _rune;
    [JsonProperty("_c")] private long _magicClock;
    [JsonProperty("_cg")] private long _magicClockGold;
    [JsonProperty("_m")] private long _map;
    [JsonProperty("_mg")] private long _mapGold;
    [JsonProperty("_b")] private long _blessing;
    [JsonProperty("_ex")] private long _exStar;
    [JsonProperty("_rs")] private long _ruinShard;
    [JsonProperty("_rt")] private long _ruinStone;
    [JsonProperty("_ds")] private long _dShard;
    [JsonProperty("_dc")] private long _dCube;
    [JsonProperty("_da")] private long _dStar;
    [JsonProperty("_ec")] private long _eventCoin;
    [JsonProperty("_ep")] private Dictionary<int, long> _eventPoint = [];
    [JsonProperty("_sv_nt")] private long _nicknameTicket;
    [JsonProperty("pp")] private Timestamp _prismPass;
    [JsonProperty("pp_t")] private Timestamp _prismPassDailyTimestamp;
    /// <summary>
    /// As a plain value an enum is by default written as its number, so here the numbers of the
    /// members must stay as they are, while the names may change.
    /// </summary>
    [JsonProperty("g")] private MasterGameModeType _gameMode;
    /// <summary>
    /// The games are separate objects that live side by side; _gameMode can change without any of
    /// them being replaced or emptied.
    /// </summary>
    [JsonProperty("g_m")] private GameData _mainGame = new();
    [JsonProperty("g_nw")] private GameData _newWorldGame = new();
    [JsonProperty("g_ch")] private GameData _challengeGame = new();
    [JsonProperty("ch_w")] private ChallengeWallData _challengeWall = new();
    [JsonProperty("ch_l")] private ChallengeLicenceData _challengeLicence = new();
    [JsonProperty("ch_d")] private ChallengeDiveData _challengeDive = new();
    [JsonProperty("ch_c")] private ChallengeChaosData _challengeChaos = new();
    [JsonProperty("ch_r")] private ChallengeLagrangeData _challengeLagrange = new();
    /// <summary>
    /// The values are structs. To change one, take it out, change the copy and store it again under
    /// its key; a change to the copy alone is lost.
    /// </summary>
    [JsonProperty("cu")] private Dictionary<int, UpgradeData> _commonUpgrades = [];
    [JsonProperty("ep_up")] private Dictionary<int, UpgradeData> _epicUpgrades = [];
    [JsonProperty("ep_up_w")] private Dictionary<int, UpgradeData> _epicWeaponUpgrades = [];
    [JsonProperty("dv")] private Dictionary<int, DivineBeastData> _divineBeasts = [];
    /// <summary>
    /// The key is a long, while ItemData has an int Id with the grade in a field of its own. Don't
    /// take the key for the Id.
    /// </summary>
    [JsonProperty("it")] private Dictionary<long, ItemData> _items = [];
    [JsonProperty("it_a")] private Dictionary<int, ActiveItemData> _activeItems = [];
    [JsonProperty("bs")] private Dictionary<MasterBoosterType, BoosterData> _boosters = [];
    [JsonProperty("fg_l")] private int _forgeLevel;
    /// <summary>
    /// Null is a proper state here: there is no initial array, CreateMissing leaves it alone, and
    /// Copied hands a null on as null. Check for it before counting or indexing.
    /// </summary>
    [JsonProperty("fg_s")] private ForgeSlotData[]? _forgeSlots;
    [JsonProperty("fg_m")] private int _forgeMagicClockUse;
    [JsonProperty("sh")] private UserShop _shop = new();
    [JsonProperty("mi")] private UserMission _mission = new();
    [JsonProperty("ev")] private UserEvent _event = new();
    [JsonProperty("ev_ep")] private Dictionary<int, long> _eventPointMissionValue = [];
    [JsonProperty("ev_at_t")] private Dictionary<int, Timestamp> _eventAttendanceTimestamp = [];
    [JsonProperty("nw")] private MasterNewWorldModeType _newWorldMode;
    [JsonProperty("nw_l")] private Timestamp _newWorldModeLockedTimestamp;
    [JsonProperty("dy")] private Timestamp _dailyResetTimestamp;
    [JsonProperty("at_t")] private Timestamp _nextAttendanceTimestamp;
    [JsonProperty("ps")] private UserPreset _preset = new();
    [JsonProperty("u")] private int _upgradeButtonCount;
    [JsonProperty("j")] private int _injectionSpeed;
    [JsonProperty("u_p")] private HashSet<int> _unlockedProfileImages = [];
    [JsonProperty("c")] private HashSet<ContentsType> _unlockedContents = [];
    [JsonProperty("z")] private Dictionary<int, TutorialData> _tutorials = [];
    [JsonProperty("s")] private Dictionary<string, StateData> _states = [];
    /// <summary>
    /// Keyed by number where _states is keyed by name. Expansion names its state by such a number
    /// and takes the value 0 to mean that nothing has begun.
    /// </summary>
    [JsonProperty("ss")] private Dictionary<long, NumberStateData> _numberStates = [];

    /// <summary>
    /// Readers get an empty string in place of null. The field itself stays null, and CopyAccount
    /// passes it on that way.
    /// </summary>
    public string Version => _version ?? "";
    public Timestamp CreationTimestamp => _creationTimestamp;
    public Timestamp LocalSavedTimestamp => _localSavedTimestamp;
    public Timestamp CloudSavedTimestamp => _cloudSavedTimestamp;
    public Timestamp LoginTimestamp => _loginTimestamp;
    public Timestamp LiveTimestamp => _liveTimestamp;
    public int PlayTimeSeconds => _playTimeSeconds;
    public int CloudSequence => _cloudSequence;
    public string Line => _line ?? "";
    public int LineCount => _lineCount;
    /// <summary>
    /// This is the live map behind a read-only interface, not a snapshot. Whoever keeps it sees
    /// later changes, and adding an entry while it is being enumerated makes the enumeration throw.
    /// After CopyAccount the account has a new map, so a reference kept from before no longer
    /// follows it.
    /// </summary>
    public IReadOnlyDictionary<string, int> Writes => _writes;
    public string ChosenBy => _chosenBy ?? "";
    public Currency Gem => _gem;
    public Currency PrismKey => _prismKey;
    public long PrismCard => _prismCard;
    public long PrismTicket => _prismTicket;
    public long BoosterPoint => _boosterPoint;
    /// <summary>
    /// The indexer throws for a mode without an entry, and a new account has no entries, so read it
    /// with TryGetValue.
    /// </summary>
    public IReadOnlyDictionary<MasterChallengeModeType, long> ChallengeTicket => _challengeTicket;
    public long ChallengeExTicket => _challengeExTicket;
    public long Rune => _rune;
    public long MagicClock => _magicClock;
    public long MagicClockGold => _magicClockGold;
    public long Map => _map;
    public long MapGold => _mapGold;
    public long Blessing => _blessing;
    public long ExStar => _exStar;
    public long RuinShard => _ruinShard;
    public long RuinStone => _ruinStone;
    public long DShard => _dShard;
    public long DCube => _dCube;
    public long DStar => _dStar;
    public long EventCoin => _eventCoin;
    public IReadOnlyDictionary<int, long> EventPoint => _eventPoint;
    public long NicknameTicket => _nicknameTicket;
    public Timestamp PrismPass => _prismPass;
    public Timestamp PrismPassDailyTimestamp => _prismPassDailyTimestamp;
    public MasterGameModeType GameMode => _gameMode;
    /// <summary>
    /// The games go out behind a read-only interface; code in this class writes through the private
    /// field.
    /// </summary>
    public IReadOnlyGameData MainGame => _mainGame;
    public IReadOnlyGameData NewWorldGame => _newWorldGame;
    public IReadOnlyGameData ChallengeGame => _challengeGame;
    /// <summary>
    /// Unlike the games, this record goes out as its own type. The caller holds the account's own
    /// object, so whatever it changes there is changed in the account.
    /// </summary>
    public ChallengeWallData ChallengeWall => _challengeWall;
    public ChallengeLicenceData ChallengeLicence => _challengeLicence;
    public ChallengeDiveData ChallengeDive => _challengeDive;
    public ChallengeChaosData ChallengeChaos => _challengeChaos;
    public ChallengeLagrangeData ChallengeLagrange => _challengeLagrange;
    public IReadOnlyDictionary<int, UpgradeData> CommonUpgrades => _commonUpgrades;
    public IReadOnlyDictionary<int, UpgradeData> EpicUpgrades => _epicUpgrades;
    public IReadOnlyDictionary<int, UpgradeData> EpicWeaponUpgrades => _epicWeaponUpgrades;
    public IReadOnlyDictionary<int, DivineBeastData> DivineBeasts => _divineBeasts;
    public IReadOnlyDictionary<long, ItemData> Items => _items;
    public IReadOnlyDictionary<int, ActiveItemData> ActiveItems => _activeItems;
    public IReadOnlyDictionary<MasterBoosterType, BoosterData> Boosters => _boosters;
    public int ForgeLevel => _forgeLevel;
    /// <summary>
    /// May be null, unlike the other collections here, which are filled in after loading.
    /// </summary>
    public IReadOnlyList<ForgeSlotData>? ForgeSlots => _forgeSlots;
    public int ForgeMagicClockUse => _forgeMagicClockUse;
    public UserShop Shop => _shop;
    public UserMission Mission => _mission;
    public UserEvent Event => _event;
    public IReadOnlyDictionary<int, long> EventPointMissionValue => _eventPointMissionValue;
    public IReadOnlyDictionary<int, Timestamp> EventAttendanceTimestamp => _eventAttendanceTimestamp;
    public MasterNewWorldModeType NewWorldMode => _newWorldMode;
    public Timestamp NewWorldModeLockedTimestamp => _newWorldModeLockedTimestamp;
    public Timestamp DailyResetTimestamp => _dailyResetTimestamp;
    public UserPreset Preset => _preset;
    public IReadOnlySet<int> UnlockedProfileImages => _unlockedProfileImages;
    public IReadOnlySet<ContentsType> UnlockedContents => _unlockedContents;
    public IReadOnlyDictionary<int, TutorialData> Tutorials => _tutorials;
    public IReadOnlyDictionary<string, StateData> States => _states;

    /// <summary>
    /// A beast without an entry gets a fresh record that is not added to the map: for id 7 it has
    /// Id 7 and zero everywhere else, and level 0 means not caught. A known beast comes as a copy
    /// of its struct. Either way a change counts only once the record is stored in _divineBeasts.
    /// </summary>
    public DivineBeastData GetDivineBeastData(int id) => _divineBeasts.TryGetValue(id, out var data) ? data : new() { Id = id };

    /// <summary>
    /// Json.NET calls this by itself once the object has been filled, and it needs exactly this
    /// parameter. It turns nulls that the save held into empty collections and new records. Without
    /// it the read-only properties could return null, and CopyAccount would throw at the first
    /// record on which it calls Copy.
    /// </summary>
    [System.Runtime.Serialization.OnDeserialized]
    private void CreateMissing(System.Runtime.Serialization.StreamingContext context)
    {
        // Only null is replaced; a map that was loaded, even an empty one, stays the same object.
        _writes ??= [];
        _challengeTicket ??= [];
        _eventPoint ??= [];
        _mainGame ??= new();
        _newWorldGame ??= new();
        _challengeGame ??= new();
        _challengeWall ??= new();
        _challengeLicence ??= new();
        _challengeDive ??= new();
        _challengeChaos ??= new();
        _challengeLagrange ??= new();
        _commonUpgrades ??= [];
        _epicUpgrades ??= [];
        _epicWeaponUpgrades ??= [];
        // Just the map needs care. Its entries are structs and can't be null, so there is nothing
        // here for Copies.RemoveMissing, which takes maps of classes.
        _divineBeasts ??= [];
        _items ??= [];
        _activeItems ??= [];
        _boosters ??= [];
        // _forgeSlots would stand before this line but is left out, since its type allows null and
        // readers have to expect it.
        _shop ??= new();
        _mission ??= new();
        _event ??= new();
        _eventPointMissionValue ??= [];
        _eventAttendanceTimestamp ??= [];
        _preset ??= new();
        _unlockedProfileImages ??= [];
        _unlockedContents ??= [];
        _tutorials ??= [];
        _states ??= [];
        _numberStates ??= [];
    }

    private void CopyAccount(UserData other)
    {
        // Overwrites this account with the other one, a line for each field declared above. A
        // field without its line would silently keep the old value. The other account must have
        // its records in place, as the initialisers and CreateMissing provide, or a Copy further
        // down throws when the lines before it have already taken effect.
        _version = other._version;
        _creationTimestamp = other._creationTimestamp;
        _localSavedTimestamp = other._localSavedTimestamp;
        _cloudSavedTimestamp = other._cloudSavedTimestamp;
        _loginTimestamp = other._loginTimestamp;
        _liveTimestamp = other._liveTimestamp;
        _playTimeSeconds = other._playTimeSeconds;
        _cloudSequence = other._cloudSequence;
        _line = other._line;
        _lineCount = other._lineCount;
        // Assigning the map itself would leave both accounts writing into one. Copied makes a new
        // map with the same comparer.
        _writes = other._writes.Copied();
        // Identity goes over together with progress: afterwards this is the same player as the
        // other account, not a second one with equal belongings.
        _userId = other._userId;
        _chosenBy = other._chosenBy;
        _userName = other._userName;
        _profileFrame = other._profileFrame;
        _profileIcon = other._profileIcon;
        _profileBanner = other._profileBanner;
        _deniedAnalytics = other._deniedAnalytics;
        _platformNotificationDate = other._platformNotificationDate;
        _gem = other._gem;
        _prismKey = other._prismKey;
        _prismCard = other._prismCard;
        _prismTicket = other._prismTicket;
        _boosterPoint = other._boosterPoint;
        _challengeTicket = other._challengeTicket.Copied();
        _challengeExTicket = other._challengeExTicket;
        _rune = other._rune;
        _magicClock = other._magicClock;
        _magicClockGold = other._magicClockGold;
        _map = other._map;
        _mapGold = other._mapGold;
        _blessing = other._blessing;
        _exStar = other._exStar;
        _ruinShard = other._ruinShard;
        _ruinStone = other._ruinStone;
        _dShard = other._dShard;
        _dCube = other._dCube;
        _dStar = other._dStar;
        _eventCoin = other._eventCoin;
        _eventPoint = other._eventPoint.Copied();
        _nicknameTicket = other._nicknameTicket;
        _prismPass = other._prismPass;
        _prismPassDailyTimestamp = other._prismPassDailyTimestamp;
        _gameMode = other._gameMode;
        // These are classes, so each has to copy itself. How deep that goes is decided in its own
        // Copy.
        _mainGame = other._mainGame.Copy();
        _newWorldGame = other._newWorldGame.Copy();
        _challengeGame = other._challengeGame.Copy();
        _challengeWall = other._challengeWall.Copy();
        _challengeLicence = other._challengeLicence.Copy();
        _challengeDive = other._challengeDive.Copy();
        _challengeChaos = other._challengeChaos.Copy();
        _challengeLagrange = other._challengeLagrange.Copy();
        // Copied is enough without DeepCopied, because the values are structs of plain numbers.
        // Raise a level from 3 to 4 in the copy and the source still has 3. If the record became a
        // class or gained a list, both accounts would share it.
        _commonUpgrades = other._commonUpgrades.Copied();
        _epicUpgrades = other._epicUpgrades.Copied();
        _epicWeaponUpgrades = other._epicWeaponUpgrades.Copied();
        _divineBeasts = other._divineBeasts.Copied();
        _items = other._items.Copied();
        _activeItems = other._activeItems.Copied();
        _boosters = other._boosters.Copied();
        _forgeLevel = other._forgeLevel;
        // An array of structs is cloned with its contents, and null stays null.
        _forgeSlots = other._forgeSlots.Copied();
        _forgeMagicClockUse = other._forgeMagicClockUse;
        _shop = other._shop.Copy();
        _mission = other._mission.Copy();
        _event = other._event.Copy();
        _eventPointMissionValue = other._eventPointMissionValue.Copied();
        _eventAttendanceTimestamp = other._eventAttendanceTimestamp.Copied();
        _newWorldMode = other._newWorldMode;
        _newWorldModeLockedTimestamp = other._newWorldModeLockedTimestamp;
        _dailyResetTimestamp = other._dailyResetTimestamp;
        _nextAttendanceTimestamp = other._nextAttendanceTimestamp;
        _preset = other._preset.Copy();
        _upgradeButtonCount = other._upgradeButtonCount;
        _injectionSpeed = other._injectionSpeed;
        // A new set, so a picture unlocked in one account afterwards is not unlocked in the other.
        _unlockedProfileImages = other._unlockedProfileImages.Copied();
        _unlockedContents = other._unlockedContents.Copied();
        _tutorials = other._tutorials.Copied();
        _states = other._states.Copied();
        _numberStates = other._numberStates.Copied();
    }
}

public partial class UserData
{
    /// <summary>How far an upgrade is; one that was never bought has level 0.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial record struct UpgradeData
    {
        /// <summary>
        /// Keys are local to their record, so "id" and "v" recur in the records below without
        /// clashing; "v" is the version in the account, a level here and a value in the states.
        /// </summary>
        [JsonProperty("id")] public int Id;
        [JsonProperty("v")] public int Level;
    }

    /// <summary>A divine beast with what was gathered for it.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial record struct DivineBeastData
    {
        /// <summary>
        /// GetDivineBeastData sets this to the key it was asked for. Keep the two equal when
        /// storing a record.
        /// </summary>
        [JsonProperty("id")] public int Id;
        /// <summary>0 until it is caught.</summary>
        [JsonProperty("v")] public int Level;
        [JsonProperty("p")] public long TracePiece;
        /// <summary>Towards the next ex stage.</summary>
        [JsonProperty("e")] public int ExPoint;
        /// <summary>Ex stages passed.</summary>
        [JsonProperty("x")] public int Ex;
    }

    /// <summary>Items of a kind and grade.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial record struct ItemData
    {
        /// <summary>
        /// Doesn't identify a record alone: the same Id can occur with another Grade.
        /// </summary>
        [JsonProperty("id")] public int Id;
        [JsonProperty("r")] public MasterStandardGradeType Grade;
        [JsonProperty("c")] public int Count;
    }

    /// <summary>An item at work.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial record struct ActiveItemData
    {
        [JsonProperty("id")] public int Id;
        [JsonProperty("r")] public MasterStandardGradeType Grade;
        /// <summary>
        /// A remainder, not a moment. It doesn't tell when it was last counted down, whereas the
        /// forge below keeps timestamps.
        /// </summary>
        [JsonProperty("t")] public int RemainTimeSeconds;
    }

    /// <summary>A booster.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial record struct BoosterData
    {
        /// <summary>
        /// Also the key type of _boosters, so the map holds one record at most under a type.
        /// </summary>
        [JsonProperty("tp")] public MasterBoosterType Type;
        [JsonProperty("v")] public int Level;
        [JsonProperty("t")] public int RemainTimeSeconds;
    }

    /// <summary>A place in the forge.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial record struct ForgeSlotData
    {
        /// <summary>The recipe, also after the product was taken.</summary>
        [JsonProperty("id")] public int Id;
        /// <summary>Until the product is taken.</summary>
        [JsonProperty("m")] public bool IsMaking;
        /// <summary>The product comes twice.</summary>
        [JsonProperty("l")] public bool IsLucky;
        /// <summary>
        /// Together with the two fields below it gives the wait. With 7200 seconds from start to
        /// finish and 1800 skipped, 5400 remain, counted from the start.
        /// </summary>
        [JsonProperty("t_s")] public Timestamp StartTimestamp;
        /// <summary>If no clocks are spent.</summary>
        [JsonProperty("t_f")] public Timestamp FinishTimestamp;
        /// <summary>Skipped by clocks.</summary>
        [JsonProperty("t_k")] public int SkipTimeSeconds;
    }

    /// <summary>How far a tutorial is.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial record struct TutorialData
    {
        /// <summary>
        /// A default record has step 0, which is not below 0 and so counts as unfinished.
        /// </summary>
        [JsonProperty("id")] public int Id;
        /// <summary>Below 0 when it is finished.</summary>
        [JsonProperty("s")] public int Step;
    }

    /// <summary>Something to remember under a name.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial record struct StateData
    {
        /// <summary>
        /// Nullable because a default struct leaves it null; the key in _states can't be null.
        /// </summary>
        [JsonProperty("id")] public string? Id;
        [JsonProperty("v")] public long Value;
    }

    /// <summary>Something to remember under a number.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial record struct NumberStateData
    {
        [JsonProperty("id")] public long Id;
        /// <summary>
        /// 0 is also what a default record holds, so a stored 0 and a state never set look alike to
        /// a reader who sees just the value. Expansion relies on this: 0 is not begun, anything
        /// else is the time at which it ends.
        /// </summary>
        [JsonProperty("v")] public long Value;
    }
}
