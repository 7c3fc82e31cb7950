using Engine;
using static HollowLantern.UICachingType;

namespace HollowLantern;

/// <summary>What each licence pays. It opens at the first one that isn't claimed.</summary>
[UIResourcePath("UI/Game/ChallengeLicence", "UIChallengeLicenceReward"), UIManage(UIInstanceType.Single, NonCaching)]
public sealed class UIChallengeLicenceReward : UIPopup
{
    private const float Room = 10f;

    [Field] private int[] _missionIds = [];
    [Field] private LocalizationText? _textLevel, _textHighScore;
    [Field] private ScrollPanel _scrollPanel = null!;
    [Field] private UIChallengeLicenceRewardView _view = null!;

    private readonly List<UIChallengeLicenceRewardView.ViewData> _dataList = [];

    protected override void OnOpen()
    {
        base.OnOpen();
        Refresh();
        Main.NextFrame(() =>
        {
            if (_scrollPanel.Exists()) _scrollPanel.MoveTo(FindFirstUnclaimed() - 1, Room, Room);
        });
    }

    public void Refresh()
    {
        var record = UserData.Data.ChallengeLicence;
        E.SetText(_textLevel, $"{record.Level}");
        E.SetText(_textHighScore, record.HighScore.Display());
        _dataList.Clear();
        foreach (var id in _missionIds)
            foreach (var row in M.MissionStages[id]) _dataList.Add(new((int)row.Target, false, row));
        if (_dataList.Count > 0) _dataList[^1] = _dataList[^1] with { IsLast = true };
        _scrollPanel.Show(_dataList, _view);
    }

    /// <summary>The level of the first row that the player can still claim; the last one when all are claimed.</summary>
    private int FindFirstUnclaimed()
    {
        var level = _dataList.Count;
        foreach (var id in _missionIds)
        {
            var mission = UserData.Data.Mission.GetMissionData(id);
            for (var stage = 0; stage <= mission.Stage; stage++)
            {
                var row = M.GetMissionStage(id, stage);
                if (row.ByteBuffer is not null && !mission.IsRewarded(stage)) level = Math.Min(level, (int)row.Target);
            }
        }
        return level;
    }
}
