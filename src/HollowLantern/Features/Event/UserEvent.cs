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

    // Each begins the record of a game anew.
    public partial class MainEvent
    {
        public void CreateBoardGameData() => _boardGame = new(Id);
        public void CreateTreasureHuntData(Point size) => _treasureHunt = new(Id, size);
        public void CreateFishingData() => _fishing = new(Id);
        public void CreateSmashData() => _smash = new(Id);
        public void CreateBrickSmithData() => _brickSmith = new(Id);
        public void CreateTakePhotoData() => _takePhoto = new(Id);
        public void CreateMinerData() => _miner = new(Id);
        public void CreateRewardTableData() => _rewardTable = new(Id);
        public void CreateBuffBoxData() => _buffBox = new(Id);
        public void CreateRewardSelectGameData() => _rewardSelectGame = new(Id);
        public void CreateBombFishingData() => _bombFishing = new(Id);
    }
}
