namespace HollowLantern;

public partial class Game
{
    public ResultCode ActivateRagnarok() => Refreshed(_gameData.ActivateRagnarok());
    public ResultCode AddRuneIncineration(int ratio, out long added) => _gameData.AddRuneIncineration(UserData.Data, ratio, _upgradeStatus, out added);
    public ResultCode AshUpgrade(int id, int upgradeCount) => Refreshed(_gameData.AshUpgrade(id, _upgradeStatus, upgradeCount));
}
