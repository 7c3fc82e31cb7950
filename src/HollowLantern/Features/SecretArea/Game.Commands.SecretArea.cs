namespace HollowLantern;

// The secret area.
public partial class Game
{
    public ResultCode SetTachyonProductionOff(bool value) => _gameData.SetTachyonProductionOff(value);
    public ResultCode SetTachyonProductionEther(long value) => _gameData.SetTachyonProductionEther(value);
    public ResultCode SetTachyonProductionUnit(long amount) => _gameData.SetTachyonProductionUnit(amount);
    public ResultCode TachyonProductionUpgrade() => Refreshed(_gameData.TachyonProductionUpgrade(UserData.Data));

    public ResultCode UnlockChaosChamberMap() => _gameData.UnlockChaosChamberMap();
    public ResultCode UnlockChaosChamberRuin() => _gameData.UnlockChaosChamberRuin();
    public ResultCode UnlockChaosChamberLagrange() => _gameData.UnlockChaosChamberLagrange();

    public ResultCode DropControlUpgrade(int id) => _gameData.DropControlUpgrade(UserData.Data, id);
    public ResultCode ModifyDropControlValue(int id, int amount) => _gameData.ModifyDropControlValue(id, amount);

    // Areas tell when they change, and the bonuses follow.
    public ResultCode UnlockExplorationDimension(int areaId) => _gameData.UnlockExplorationDimension(UserData.Data, areaId);
    public ResultCode UnlockExplorationZone(ExplorationAreaId id, out int zoneIndex) => _gameData.UnlockExplorationZone(UserData.Data, id, out zoneIndex);
    public ResultCode UnlockExplorationLockedZone(ExplorationAreaId id, out int zoneIndex) => _gameData.UnlockExplorationLockedZone(UserData.Data, id, out zoneIndex);
    public ResultCode ExplorationSpeedUpgrade(int areaId, int upgradeCount) => _gameData.ExplorationSpeedUpgrade(areaId, upgradeCount);
    public ResultCode ExplorationSpeedMapUpgrade(int areaId) => _gameData.ExplorationSpeedMapUpgrade(UserData.Data, areaId);
    public ResultCode ExplorationCompressUpgrade(int areaId) => _gameData.ExplorationCompressUpgrade(UserData.Data, areaId);
    public ResultCode ExplorationMultiUpgrade(int areaId) => _gameData.ExplorationMultiUpgrade(UserData.Data, areaId);
    public ResultCode ExplorationSimulationUpgrade(int areaId) => _gameData.ExplorationSimulationUpgrade(UserData.Data, areaId);
    public ResultCode ExplorationSimulationCoreUpgrade() => _gameData.ExplorationSimulationCoreUpgrade(UserData.Data);
    public ResultCode ExplorationCivilChargeUpgrade(int areaId, MasterElementType type) => _gameData.ExplorationCivilChargeUpgrade(UserData.Data, areaId, type);
    public ResultCode CanExplorationCivilLevelUpgrade(int areaId) => _gameData.CanExplorationCivilLevelUpgrade(areaId);
    public ResultCode ExplorationCivilLevelUpgrade(int areaId) => _gameData.ExplorationCivilLevelUpgrade(UserData.Data, areaId);
}
