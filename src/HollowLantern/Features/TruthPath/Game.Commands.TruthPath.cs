namespace HollowLantern;

// The path of truth and ascension.
public partial class Game
{
    public ResultCode SetTruthPathGridCost(int cost) => _gameData.SetTruthPathGridCost(cost);
    public ResultCode CreateTruthPathGrid() => _gameData.CreateTruthPathGrid(_upgradeStatus);
    public ResultCode SelectTruthPathGrid(int index) => _gameData.SelectTruthPathGrid(index);
    public ResultCode PlayTruthPath(int index) => _gameData.PlayTruthPath(index);
    public ResultCode CanTruthPathMove(int index) => _gameData.CanTruthPathMove(index);

    public ResultCode MoveTruthPath(int index, out bool isCompleted)
    {
        var result = _gameData.MoveTruthPath(index, _upgradeStatus, out isCompleted);
        if (isCompleted) RefreshUpgradeStatus();
        return result;
    }

    public ResultCode ResetTruthPathPlayPath() => _gameData.ResetTruthPathPlayPath(UserData.Data);
    public ResultCode ClearTruthPathPlayData() => _gameData.ClearTruthPathPlayData();
    public ResultCode TruthPathUpgrade(int id) => _gameData.TruthPathUpgrade(UserData.Data, id, _upgradeStatus);

    public ResultCode AscensionMindTrainingUpgrade() => _gameData.AscensionMindTrainingUpgrade();
    public ResultCode AscensionTimeTrainingUpgrade() => _gameData.AscensionTimeTrainingUpgrade(UserData.Data);
    public ResultCode AscensionTruthTrainingUpgrade() => _gameData.AscensionTruthTrainingUpgrade(UserData.Data);
    public ResultCode CanAscensionLevelUp() => _gameData.CanAscensionLevelUp(UserData.Data);
    public ResultCode AscensionLevelUp() => Refreshed(_gameData.AscensionLevelUp(UserData.Data));
}
