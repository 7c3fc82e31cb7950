namespace HollowLantern;

// The science labs. Those that are held change no bonus until a rank is gained.
public partial class Game
{
    public ResultCode ScienceRankUp(float deltaTime, out bool isRankUp)
    {
        var result = _gameData.ScienceRankUp(deltaTime, out isRankUp);
        return RefreshedIf(isRankUp, result);
    }

    public ResultCode SciencePointProductionInnovationLabUpgrade() => Refreshed(_gameData.SciencePointProductionInnovationLabUpgrade(_upgradeStatus));
    public ResultCode SciencePointProductionDevilOrderUpgrade() => Refreshed(_gameData.SciencePointProductionDevilOrderUpgrade(_upgradeStatus));
    public ResultCode SciencePointProductionWarAIUpgrade() => Refreshed(_gameData.SciencePointProductionWarAIUpgrade(_upgradeStatus));
    public ResultCode SciencePointProductionGoldenCubeUpgrade() => Refreshed(_gameData.SciencePointProductionGoldenCubeUpgrade(_upgradeStatus));

    public ResultCode InnovationUpgrade(int id, int upgradeCount) => Refreshed(_gameData.InnovationUpgrade(id, _upgradeStatus, upgradeCount));
    public bool IsInnovationUpgradeAssistAvailable(DataIdType type, double ratio) =>
        _gameData.IsInnovationUpgradeAssistAvailable(type, ratio, _upgradeStatus);
    public ResultCode InnovationUpgradeAssist(DataIdType type, double ratio, out int count) =>
        Refreshed(_gameData.InnovationUpgradeAssist(type, ratio, _upgradeStatus, out count));

    public ResultCode DevilOrderRankUp(MasterElementType type, float deltaTime, out bool isRankUp)
    {
        var result = _gameData.DevilOrderRankUp(type, deltaTime, out isRankUp);
        return RefreshedIf(isRankUp, result);
    }

    public ResultCode DevilOrderUpgrade(int id, int upgradeCount) => Refreshed(_gameData.DevilOrderUpgrade(id, _upgradeStatus, upgradeCount));
    public bool IsDevilOrderUpgradeAssistAvailable(DataIdType type, double ratio) =>
        _gameData.IsDevilOrderUpgradeAssistAvailable(type, ratio, _upgradeStatus);
    public ResultCode DevilOrderUpgradeAssist(DataIdType type, double ratio, out int count) =>
        Refreshed(_gameData.DevilOrderUpgradeAssist(type, ratio, _upgradeStatus, out count));

    public ResultCode WarAIRankUp(MasterElementType type, float deltaTime, out bool isRankUp)
    {
        var result = _gameData.WarAIRankUp(type, deltaTime, out isRankUp);
        return RefreshedIf(isRankUp, result);
    }

    public ResultCode SetWarAILearningTarget(int id) => _gameData.SetWarAILearningTarget(id);
    public ResultCode WarAITargetUpgrade(int id, int upgradeCount) => _gameData.WarAITargetUpgrade(id, _upgradeStatus, upgradeCount);
    public ResultCode WarAIUpgrade(int id, int upgradeCount) => Refreshed(_gameData.WarAIUpgrade(id, _upgradeStatus, upgradeCount));

    public ResultCode GoldenCubeRankUp(MasterElementType type, float deltaTime, out bool isRankUp)
    {
        var result = _gameData.GoldenCubeRankUp(type, deltaTime, out isRankUp);
        return RefreshedIf(isRankUp, result);
    }

    public ResultCode AddGoldenCubeGoldenPowerSpeed(int id, double ratio, out LargeNumber accel) =>
        _gameData.AddGoldenCubeGoldenPowerSpeed(id, ratio, out accel);
    public ResultCode GoldenCubeGoldenPowerUnlock(int id) => _gameData.GoldenCubeGoldenPowerUnlock(id, _upgradeStatus);
    public ResultCode GoldenCubeGoldenPowerUpgrade(int id, int upgradeCount) => _gameData.GoldenCubeGoldenPowerUpgrade(id, _upgradeStatus, upgradeCount);
    public ResultCode GoldenCubeUpgrade(int id, int upgradeCount) => Refreshed(_gameData.GoldenCubeUpgrade(id, _upgradeStatus, upgradeCount));
}
