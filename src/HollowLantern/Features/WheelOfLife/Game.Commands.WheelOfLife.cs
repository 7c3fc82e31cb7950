namespace HollowLantern;

public partial class Game
{
    public ResultCode ChangeWheelOfLifeAccelLevel(int add) => _gameData.ChangeWheelOfLifeAccelLevel(add);
    public ResultCode UseMagicClockToWheelOfLifeAccel(bool isGold) => _gameData.UseMagicClockToWheelOfLifeAccel(UserData.Data, isGold);
}
