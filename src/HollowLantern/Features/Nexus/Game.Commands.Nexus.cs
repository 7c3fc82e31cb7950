namespace HollowLantern;

public partial class Game
{
    public ResultCode ActivateNexus() => Refreshed(_gameData.ActivateNexus());

    public ResultCode QuantumRankUp(float deltaTime, out bool isRankUp)
    {
        var result = _gameData.QuantumRankUp(deltaTime, out isRankUp);
        return RefreshedIf(isRankUp, result);
    }

    public ResultCode QuantumPointProductionQuantumUpgrade() => Refreshed(_gameData.QuantumPointProductionQuantumUpgrade(_upgradeStatus));
    public ResultCode QuantumPointProductionScienceUpgrade() => Refreshed(_gameData.QuantumPointProductionScienceUpgrade(_upgradeStatus));
    public ResultCode QuantumUpgrade(int id, int upgradeCount) => Refreshed(_gameData.QuantumUpgrade(id, _upgradeStatus, upgradeCount));
    public ResultCode ConnectNetworkHub(ContentsType contentsType) => _gameData.ConnectNetworkHub(contentsType);
    public ResultCode NetworkHubUpgrade(int id) => Refreshed(_gameData.NetworkHubUpgrade(id, _upgradeStatus));
}
