namespace HollowLantern;

public partial class Game
{
    public ResultCode TruthTreeUpgrade(int id) => Refreshed(_gameData.TruthTreeUpgrade(id, skipEvent: false));
    public ResultCode ResetTruthTree() => Refreshed(_gameData.ResetTruthTree(UserData.Data));
    public ResultCode TruthUpgrade(int id, int upgradeCount) => Refreshed(_gameData.TruthUpgrade(id, _upgradeStatus, upgradeCount));
}
