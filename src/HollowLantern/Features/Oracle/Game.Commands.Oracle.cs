namespace HollowLantern;

public partial class Game
{
    public ResultCode ActivateOracle() => Refreshed(_gameData.ActivateOracle());
    public ResultCode ChangeBlessingAccelLevel(int add) => _gameData.ChangeBlessingAccelLevel(_upgradeStatus, add);
    public ResultCode UseMagicClockToBlessing(int count, bool isGold) => _gameData.UseMagicClockToBlessing(UserData.Data, count, isGold);
    public ResultCode SetMiracleCrystalCreation(bool isOn) => _gameData.SetMiracleCrystalCreation(isOn);
    public ResultCode RevelationUpgrade(int id) => Refreshed(_gameData.RevelationUpgrade(id));
    public ResultCode DestinyUpgrade(int id) => Refreshed(_gameData.DestinyUpgrade(UserData.Data, id));
}
