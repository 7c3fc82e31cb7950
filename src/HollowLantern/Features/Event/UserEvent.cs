namespace HollowLantern;

/// <summary>What live events keep. Each has records of the games that were opened in it.</summary>
public partial class UserEvent
{
    private UserData? _data;
    private UserDataEventInvoker? _event;

    public void Init(UserData data)
    {
        (_data, _event) = (data, data);
    }

    public MainEvent GetOrCreateMainEvent(string id)
    {
        if (!_mainEvents.TryGetValue(id, out var data)) _mainEvents[id] = data = new(id);
        return data;
    }

    public void RemoveMainEvents(string[]? ids)
    {
        foreach (var id in ids ?? []) _mainEvents.Remove(id);
    }

    // Each begins the record of a game anew, and returns it.
    public partial class MainEvent
    {
        public BoardGameData CreateBoardGameData() => _boardGame = new(Id);
        public TreasureHuntData CreateTreasureHuntData(Point size) => _treasureHunt = new(Id, size);
        public FishingData CreateFishingData() => _fishing = new(Id);
        public SmashData CreateSmashData() => _smash = new(Id);
        public BrickSmithData CreateBrickSmithData() => _brickSmith = new(Id);
        public TakePhotoData CreateTakePhotoData() => _takePhoto = new(Id);
        public MinerData CreateMinerData() => _miner = new(Id);
        public RewardTableData CreateRewardTableData() => _rewardTable = new(Id);
        public BuffBoxData CreateBuffBoxData() => _buffBox = new(Id);
        public RewardSelectGameData CreateRewardSelectGameData() => _rewardSelectGame = new(Id);
        public BombFishingData CreateBombFishingData() => _bombFishing = new(Id);
    }
}
