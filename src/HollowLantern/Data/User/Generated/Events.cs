// Made from the schema by Save.Generator. Change the schema instead.
#nullable enable
using Newtonsoft.Json;

namespace HollowLantern;

/// <summary>What the player did in live events.</summary>
[JsonObject(MemberSerialization.OptIn)]
public partial class UserEvent : ICopied<UserEvent>
{
    /// <summary>
    /// Each value is a MainEvent object that is saved whole under its string key, so an event's
    /// games are nested inside it in the JSON.
    /// </summary>
    [JsonProperty("m")] private Dictionary<string, MainEvent> _mainEvents = [];

    /// <summary>
    /// Callers cannot add or remove events through this type, but the MainEvent they get is the
    /// stored object and not a copy.
    /// </summary>
    public IReadOnlyDictionary<string, MainEvent> MainEvents => _mainEvents;


    /// <summary>
    /// Runs after the callbacks of the nested objects, because Json.NET finishes each child before
    /// its parent. The game data inside the events has therefore had its own null collections
    /// replaced by now.
    /// </summary>
    [System.Runtime.Serialization.OnDeserialized]
    private void CreateMissing(System.Runtime.Serialization.StreamingContext context)
    {
        // Has to come before RemoveMissing, which needs a dictionary to work on even when the save
        // holds "m": null.
        _mainEvents ??= [];
        // Json.NET can store a null value for an entry such as "x": null although MainEvent is
        // declared as not nullable, so the entries need a pass of their own after the dictionary
        // itself is known to exist.
        _mainEvents.RemoveMissing();
    }

    /// <summary>
    /// Uses DeepCopied and not Copied because MainEvent is a mutable class: a new dictionary with
    /// the same MainEvent objects would let a change in the copy reach this one.
    /// </summary>
    public UserEvent Copy() => new()
    {
        _mainEvents = _mainEvents.DeepCopied(),
    };
}

public partial class UserEvent
{
    /// <summary>An event and its games.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial class MainEvent : ICopied<MainEvent>
    {
        /// <summary>
        /// Nullable because the parameterless constructor and a save without "id" both leave it
        /// unset. Readers go through Id, which is not null.
        /// </summary>
        [JsonProperty("id")] private string? _id;
        /// <summary>
        /// Null when the save has no data under this key, and the same holds for the other games
        /// below. Nothing creates them on load, so a reader has to check for null before using a
        /// game.
        /// </summary>
        [JsonProperty("g_bg")] private BoardGameData? _boardGame;
        [JsonProperty("g_th")] private TreasureHuntData? _treasureHunt;
        [JsonProperty("g_fi")] private FishingData? _fishing;
        [JsonProperty("g_sm")] private SmashData? _smash;
        [JsonProperty("g_bs")] private BrickSmithData? _brickSmith;
        [JsonProperty("g_tp")] private TakePhotoData? _takePhoto;
        [JsonProperty("g_mi")] private MinerData? _miner;
        [JsonProperty("g_rt")] private RewardTableData? _rewardTable;
        [JsonProperty("g_sl")] private BuffBoxData? _buffBox;
        [JsonProperty("g_rs")] private RewardSelectGameData? _rewardSelectGame;
        [JsonProperty("g_bf")] private BombFishingData? _bombFishing;

        /// <summary>
        /// Needed by Json.NET, which creates the object first and fills it afterwards, and by Copy,
        /// whose new() has no id to pass.
        /// </summary>
        public MainEvent() { }
        /// <summary>
        /// Sets the id alone; every game is still null afterwards.
        /// </summary>
        public MainEvent(string id) => _id = id;

        /// <summary>
        /// The fallback applies to reading only: _id itself stays null, and Copy hands that null on
        /// unchanged.
        /// </summary>
        public string Id => _id ?? "";
        public BoardGameData? BoardGame => _boardGame;
        public TreasureHuntData? TreasureHunt => _treasureHunt;
        public FishingData? Fishing => _fishing;
        public SmashData? Smash => _smash;
        public BrickSmithData? BrickSmith => _brickSmith;
        public TakePhotoData? TakePhoto => _takePhoto;
        public MinerData? Miner => _miner;
        public RewardTableData? RewardTable => _rewardTable;
        public BuffBoxData? BuffBox => _buffBox;
        public RewardSelectGameData? RewardSelectGame => _rewardSelectGame;
        public BombFishingData? BombFishing => _bombFishing;


        /// <summary>
        /// Each game copies itself, so this method needs no knowledge of their fields. The ?. keeps
        /// a missing game missing in the copy instead of throwing. A new game has to be added here
        /// too, or copies would lose it.
        /// </summary>
        public MainEvent Copy() => new()
        {
            _id = _id,
            _boardGame = _boardGame?.Copy(),
            _treasureHunt = _treasureHunt?.Copy(),
            _fishing = _fishing?.Copy(),
            _smash = _smash?.Copy(),
            _brickSmith = _brickSmith?.Copy(),
            _takePhoto = _takePhoto?.Copy(),
            _miner = _miner?.Copy(),
            _rewardTable = _rewardTable?.Copy(),
            _buffBox = _buffBox?.Copy(),
            _rewardSelectGame = _rewardSelectGame?.Copy(),
            _bombFishing = _bombFishing?.Copy(),
        };
    }

    /// <summary>The board game.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial class BoardGameData : ICopied<BoardGameData>
    {
        /// <summary>
        /// The game data carries an id of its own, separate from the id of the MainEvent that holds
        /// it; nothing here compares the two.
        /// </summary>
        [JsonProperty("id")] private string? _id;
        [JsonProperty("p")] private int _position;
        [JsonProperty("s")] private int _stack;

        public BoardGameData() { }
        /// <summary>
        /// Position and stack are not parameters and start at 0.
        /// </summary>
        public BoardGameData(string id) => _id = id;

        public string Id => _id ?? "";
        public int Position => _position;
        public int Stack => _stack;


        /// <summary>
        /// A string cannot be changed and the other two are ints, so plain assignment already gives
        /// an independent copy.
        /// </summary>
        public BoardGameData Copy() => new()
        {
            _id = _id,
            _position = _position,
            _stack = _stack,
        };
    }

    /// <summary>The treasure hunt.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial class TreasureHuntData : ICopied<TreasureHuntData>
    {
        [JsonProperty("id")] private string? _id;
        [JsonProperty("z")] private Point _size;
        /// <summary>
        /// An array, unlike the lists in other games: its length is fixed once made, so a different
        /// number of rewards means assigning a new array.
        /// </summary>
        [JsonProperty("r")] private ElementInfo[] _rewards = [];
        [JsonProperty("c")] private bool[] _revealed = [];
        [JsonProperty("p")] private Point _position;
        [JsonProperty("m")] private int _move;
        [JsonProperty("s")] private int _stack;

        public TreasureHuntData() { }
        /// <summary>
        /// Stores the size without allocating anything for it: Rewards and Revealed still have
        /// length 0 afterwards, so index them by their own lengths and not by Size.
        /// </summary>
        public TreasureHuntData(string id, Point size) => (_id, _size) = (id, size);

        public string Id => _id ?? "";
        public Point Size => _size;
        public IReadOnlyList<ElementInfo> Rewards => _rewards;
        public IReadOnlyList<bool> Revealed => _revealed;
        public Point Position => _position;
        public int Move => _move;
        public int Stack => _stack;


        /// <summary>
        /// Covers "r": null and "c": null. The replacement arrays are empty and are not sized from
        /// _size.
        /// </summary>
        [System.Runtime.Serialization.OnDeserialized]
        private void CreateMissing(System.Runtime.Serialization.StreamingContext context)
        {
            _rewards ??= [];
            _revealed ??= [];
        }

        /// <summary>
        /// Both arrays go through Copied(), since with a shared _revealed array an element set in
        /// one object would be set in the other as well.
        /// </summary>
        public TreasureHuntData Copy() => new()
        {
            _id = _id,
            _size = _size,
            _rewards = _rewards.Copied(),
            _revealed = _revealed.Copied(),
            _position = _position,
            _move = _move,
            _stack = _stack,
        };
    }

    /// <summary>The pond.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial class FishingData : ICopied<FishingData>
    {
        [JsonProperty("id")] private string? _id;
        /// <summary>
        /// Entries may be null, as the element type says, and they survive a load: CreateMissing
        /// replaces a null list but does not look inside it. Check each fish before use.
        /// </summary>
        [JsonProperty("f")] private List<string?> _fishes = [];
        [JsonProperty("n")] private List<int> _positions = [];
        [JsonProperty("t")] private Timestamp _timestamp;
        [JsonProperty("p")] private int _play;
        [JsonProperty("s")] private int _stack;

        public FishingData() { }
        public FishingData(string id) => _id = id;

        public string Id => _id ?? "";
        public IReadOnlyList<string?> Fishes => _fishes;
        public IReadOnlyList<int> Positions => _positions;
        public Timestamp Timestamp => _timestamp;
        public int Play => _play;
        public int Stack => _stack;


        /// <summary>
        /// The two lists are checked separately, so a save with "f": null and a filled "n" ends up
        /// with no fishes but keeps its positions.
        /// </summary>
        [System.Runtime.Serialization.OnDeserialized]
        private void CreateMissing(System.Runtime.Serialization.StreamingContext context)
        {
            _fishes ??= [];
            _positions ??= [];
        }

        /// <summary>
        /// Null fishes have to keep their place in the copied list, because removing one would
        /// shift the index of every later entry.
        /// </summary>
        public FishingData Copy() => new()
        {
            _id = _id,
            _fishes = _fishes.Copied(),
            _positions = _positions.Copied(),
            _timestamp = _timestamp,
            _play = _play,
            _stack = _stack,
        };
    }

    /// <summary>The smash game.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial class SmashData : ICopied<SmashData>
    {
        /// <summary>
        /// This class has no CreateMissing because it holds no collection, and a null id is already
        /// handled by Id.
        /// </summary>
        [JsonProperty("id")] private string? _id;
        [JsonProperty("s")] private int _stack;

        public SmashData() { }
        public SmashData(string id) => _id = id;

        public string Id => _id ?? "";
        public int Stack => _stack;


        public SmashData Copy() => new()
        {
            _id = _id,
            _stack = _stack,
        };
    }

    /// <summary>The brick smith.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial class BrickSmithData : ICopied<BrickSmithData>
    {
        [JsonProperty("id")] private string? _id;
        [JsonProperty("p")] private int _play;
        [JsonProperty("v")] private int _level;
        [JsonProperty("g")] private bool _isGolden;
        [JsonProperty("r")] private List<ElementInfo> _rewards = [];
        /// <summary>
        /// Saved apart from _rewards under its own key, so it is not part of what Rewards lists. It
        /// has its default value until it is set.
        /// </summary>
        [JsonProperty("n")] private ElementInfo _nextReward;
        [JsonProperty("s")] private int _stack;

        public BrickSmithData() { }
        public BrickSmithData(string id) => _id = id;

        public string Id => _id ?? "";
        public int Play => _play;
        public int Level => _level;
        public bool IsGolden => _isGolden;
        public IReadOnlyList<ElementInfo> Rewards => _rewards;
        public ElementInfo NextReward => _nextReward;
        public int Stack => _stack;


        [System.Runtime.Serialization.OnDeserialized]
        private void CreateMissing(System.Runtime.Serialization.StreamingContext context)
        {
            _rewards ??= [];
        }

        /// <summary>
        /// _nextReward is assigned directly while the list goes through Copied(), because a shared
        /// list would let items added to one object appear in the other.
        /// </summary>
        public BrickSmithData Copy() => new()
        {
            _id = _id,
            _play = _play,
            _level = _level,
            _isGolden = _isGolden,
            _rewards = _rewards.Copied(),
            _nextReward = _nextReward,
            _stack = _stack,
        };
    }

    /// <summary>The photographs.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial class TakePhotoData : ICopied<TakePhotoData>
    {
        [JsonProperty("id")] private string? _id;
        /// <summary>
        /// "p" is the play count here but the position in BoardGameData, so a key has to be read
        /// together with its class.
        /// </summary>
        [JsonProperty("p")] private int _play;
        [JsonProperty("s")] private int _stack;

        public TakePhotoData() { }
        public TakePhotoData(string id) => _id = id;

        public string Id => _id ?? "";
        public int Play => _play;
        public int Stack => _stack;


        public TakePhotoData Copy() => new()
        {
            _id = _id,
            _play = _play,
            _stack = _stack,
        };
    }

    /// <summary>The miner.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial class MinerData : ICopied<MinerData>
    {
        [JsonProperty("id")] private string? _id;
        [JsonProperty("p")] private int _play;
        /// <summary>
        /// Stored and not worked out from _rewards, so its value survives a load and a copy even
        /// when the list is empty.
        /// </summary>
        [JsonProperty("rs")] private int _rewardIdSequence;
        /// <summary>
        /// RewardInfo means the struct nested in MinerData, with an id and a position.
        /// RewardTableData has a different struct of the same name, and inside each class the
        /// nested one is found first.
        /// </summary>
        [JsonProperty("r")] private List<RewardInfo> _rewards = [];
        [JsonProperty("s")] private int _stack;

        public MinerData() { }
        public MinerData(string id) => _id = id;

        public string Id => _id ?? "";
        public int Play => _play;
        public int RewardIdSequence => _rewardIdSequence;
        /// <summary>
        /// The elements are structs, so reading one gives a copy. To change a reward, alter the
        /// copy and write it back to its index in _rewards.
        /// </summary>
        public IReadOnlyList<RewardInfo> Rewards => _rewards;
        public int Stack => _stack;


        [System.Runtime.Serialization.OnDeserialized]
        private void CreateMissing(System.Runtime.Serialization.StreamingContext context)
        {
            _rewards ??= [];
        }

        public MinerData Copy() => new()
        {
            _id = _id,
            _play = _play,
            _rewardIdSequence = _rewardIdSequence,
            _rewards = _rewards.Copied(),
            _stack = _stack,
        };
    }

    /// <summary>The reward table.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial class RewardTableData : ICopied<RewardTableData>
    {
        [JsonProperty("id")] private string? _id;
        /// <summary>
        /// This is RewardTableData.RewardInfo, which has only an element and a count, not the
        /// miner's struct.
        /// </summary>
        [JsonProperty("r")] private List<RewardInfo> _rewards = [];

        public RewardTableData() { }
        public RewardTableData(string id) => _id = id;

        public string Id => _id ?? "";
        public IReadOnlyList<RewardInfo> Rewards => _rewards;


        [System.Runtime.Serialization.OnDeserialized]
        private void CreateMissing(System.Runtime.Serialization.StreamingContext context)
        {
            _rewards ??= [];
        }

        public RewardTableData Copy() => new()
        {
            _id = _id,
            _rewards = _rewards.Copied(),
        };
    }

    /// <summary>The buff box.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial class BuffBoxData : ICopied<BuffBoxData>
    {
        [JsonProperty("id")] private string? _id;
        /// <summary>
        /// The struct values carry an Id besides the dictionary key. A change to a buff has to be
        /// stored back: read the entry, set Level, then assign it to the same key, or the change is
        /// lost with the local copy.
        /// </summary>
        [JsonProperty("v")] private Dictionary<int, BuffInfo> _buffInfos = [];

        public BuffBoxData() { }
        public BuffBoxData(string id) => _id = id;

        public string Id => _id ?? "";
        public IReadOnlyDictionary<int, BuffInfo> BuffInfos => _buffInfos;


        [System.Runtime.Serialization.OnDeserialized]
        private void CreateMissing(System.Runtime.Serialization.StreamingContext context)
        {
            _buffInfos ??= [];
        }

        /// <summary>
        /// Copied is enough here where UserEvent.Copy needs DeepCopied: BuffInfo is a struct, so a
        /// second dictionary holds its own values and not references to shared objects.
        /// </summary>
        public BuffBoxData Copy() => new()
        {
            _id = _id,
            _buffInfos = _buffInfos.Copied(),
        };
    }

    /// <summary>The game of chosen days.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial class RewardSelectGameData : ICopied<RewardSelectGameData>
    {
        [JsonProperty("id")] private string? _id;
        /// <summary>
        /// Saved as a JSON array. Being a set, it drops repeats on load: an array with "a", "a" and
        /// "b" gives two entries. Code should not rely on the order of the entries.
        /// </summary>
        [JsonProperty("v")] private HashSet<string> _rewarded = [];
        [JsonProperty("c")] private HashSet<int> _checked = [];

        public RewardSelectGameData() { }
        public RewardSelectGameData(string id) => _id = id;

        public string Id => _id ?? "";
        public IReadOnlySet<string> Rewarded => _rewarded;
        public IReadOnlySet<int> Checked => _checked;


        /// <summary>
        /// Each set is replaced only when its own key held null, so a null "v" does not clear what
        /// "c" loaded.
        /// </summary>
        [System.Runtime.Serialization.OnDeserialized]
        private void CreateMissing(System.Runtime.Serialization.StreamingContext context)
        {
            _rewarded ??= [];
            _checked ??= [];
        }

        public RewardSelectGameData Copy() => new()
        {
            _id = _id,
            _rewarded = _rewarded.Copied(),
            _checked = _checked.Copied(),
        };
    }

    /// <summary>Fishing with bombs.</summary>
    [JsonObject(MemberSerialization.OptIn)]
    public partial class BombFishingData : ICopied<BombFishingData>
    {
        /// <summary>
        /// Has the same three keys as TakePhotoData, so the JSON of the two looks alike; what tells
        /// them apart is the key in MainEvent, "g_bf" against "g_tp".
        /// </summary>
        [JsonProperty("id")] private string? _id;
        [JsonProperty("p")] private int _play;
        [JsonProperty("s")] private int _stack;

        public BombFishingData() { }
        public BombFishingData(string id) => _id = id;

        public string Id => _id ?? "";
        public int Play => _play;
        public int Stack => _stack;


        public BombFishingData Copy() => new()
        {
            _id = _id,
            _play = _play,
            _stack = _stack,
        };
    }
}

public partial class UserEvent
{
    public partial class MinerData
    {
        /// <summary>A reward on the field.</summary>
        [JsonObject(MemberSerialization.OptIn)]
        public partial record struct RewardInfo
        {
            /// <summary>
            /// Public fields need JsonProperty as well, because OptIn ignores visibility. As a
            /// record struct, two rewards are equal when all their fields are, so the id matters in
            /// a comparison.
            /// </summary>
            [JsonProperty("i")] public int Id;
            [JsonProperty("p")] public Point Position;
            [JsonProperty("e")] public ElementId ElementId;
            [JsonProperty("c")] public int Count;
        }
    }
}

public partial class UserEvent
{
    public partial class RewardTableData
    {
        /// <summary>A cell of the table.</summary>
        [JsonObject(MemberSerialization.OptIn)]
        public partial record struct RewardInfo
        {
            /// <summary>
            /// Without an id or a position, two cells with the same element and count compare
            /// equal. Use the index in _rewards to tell them apart.
            /// </summary>
            [JsonProperty("e")] public ElementId ElementId;
            [JsonProperty("c")] public int Count;
        }
    }
}

public partial class UserEvent
{
    public partial class BuffBoxData
    {
        /// <summary>A special buff.</summary>
        [JsonObject(MemberSerialization.OptIn)]
        public partial record struct BuffInfo
        {
            [JsonProperty("id")] public int Id;
            /// <summary>0 until it is first used.</summary>
            [JsonProperty("v")] public int Level;
            /// <summary>
            /// A save without "e" leaves the default Timestamp, which is also what a new BuffInfo
            /// has, so the two cases look the same to a reader.
            /// </summary>
            [JsonProperty("e")] public Timestamp ExpiredTimestamp;
        }
    }
}
