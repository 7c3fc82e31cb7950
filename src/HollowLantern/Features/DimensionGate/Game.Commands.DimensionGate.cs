namespace HollowLantern;

// Who opens the way to another dimension also says when its show is over, as with a new rank.
public partial class Game
{
    public ResultCode IsDimensionWarpAvailable() => _gameData.IsDimensionWarpAvailable(_upgradeStatus);
    public ResultCode DimensionWarp() => _gameData.DimensionWarp(_upgradeStatus, OnSuccess(BeginDimension));
    public bool IsDimensionResetAvailable() => _gameData.IsDimensionResetAvailable();
    public int GetDimensionResetCost() => _gameData.GetDimensionResetCost();
    public ResultCode ResetDimension() => _gameData.ResetDimension(UserData.Data, _upgradeStatus, OnSuccess(BeginDimension));
    public ResultCode DimensionTechUpgrade(int id) => Refreshed(_gameData.DimensionTechUpgrade(id, skipEvent: false));

    private void BeginDimension()
    {
        KeepEarnings();
        _isRankUp = true;
        ClearDimensionTotals();
        OnChangeRank(false);
    }
}
