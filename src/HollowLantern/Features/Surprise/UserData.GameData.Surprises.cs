namespace HollowLantern;

public partial class UserData
{
    public partial class GameData
    {
        public ResultCode RefreshSurpriseBox(int seconds)
        {
            if (!_surpriseData.Process(seconds)) return ResultCode.Success;
            MainManager.ReserveLocalSave(); // Which box comes is drawn once.
            return TellSurprise(ResultCode.Success);
        }

        public ResultCode RemoveSurpriseBox(int id) => TellSurprise(_surpriseData.RemoveBox(id));

        public ResultCode PreviewSurpriseBoxRewards(SurpriseBoxData data, UpgradeStatus? upgradeStatus, out List<ElementInfo>? rewards) =>
            TellSurprise(_surpriseData.PreviewBoxRewards(data, this, upgradeStatus, out rewards));

        public ResultCode TakeSurpriseBox(SurpriseBoxData data)
        {
            var result = _surpriseData.TakeBox(data);
            if (result != ResultCode.Success || _gameMode != MasterGameModeType.Main) return result;
            Progress(MasterMissionType.GetSupriseRewardAndBuff, 1);
            return TellSurprise(result);
        }

        public ResultCode RestoreSurpriseData()
        {
            _surpriseData.Restore();
            return ResultCode.Success;
        }

        private ResultCode TellSurprise(ResultCode result)
        {
            if (result == ResultCode.Success) Data?.OnSurpriseBoxStateChanged.SafeInvoke(this);
            return result;
        }
    }
}
