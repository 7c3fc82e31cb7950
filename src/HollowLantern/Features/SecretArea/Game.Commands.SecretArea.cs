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
}
