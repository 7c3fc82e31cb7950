using Engine;

namespace HollowLantern;

/// <summary>A licence, the gold that it takes, and what it pays.</summary>
public sealed class UIChallengeLicenceRewardView : ScrollComponent<UIChallengeLicenceRewardView.ViewData>
{
    public record struct ViewData(int Level, bool IsLast, MasterMissionStage MasterReward);

    private const int SpecialPeriod = 10;

    [Field] private LocalizationText? _textLevel, _textScore;
    [Field] private ElementPanel? _elementPanel;
    [Field] private ToggleComponent? _toggleFirst, _toggleCurrent, _toggleLast, _toggleLevelEnough, _toggleSpecial, _toggleReady;
    [Field] private WiredEvent<UIChallengeLicenceRewardView> _onRewarded;

    public event Action<UIChallengeLicenceRewardView>? OnRewarded;

    private bool HasReward => Data.MasterReward.ByteBuffer is not null;

    public override void Refresh()
    {
        var (row, level) = (Data.MasterReward, Data.Level);
        E.SetText(_textLevel, $"{level}");
        E.SetText(_textScore, C.GetLicenceScore(level) is var score && score > LargeNumber.Zero ? score.Display() : "");

        UserMission.MissionData progress = default;
        if (HasReward) UserData.Data.Mission.TryGetMissionData(row.Id, out progress);
        var isEnough = HasReward && progress.Value >= level;
        var isRewarded = isEnough && progress.IsRewarded(row.Stage);
        if (_elementPanel.Exists())
        {
            if (!HasReward) _elementPanel.SetElement(default);
            else if (MonetizationManager.TryGetRewardData(row.RewardId, out var reward))
                _elementPanel.SetElements(reward.Elements, new() { SetLocked = !isEnough, SetCompleted = isRewarded });
        }
        E.SetToggle(_toggleFirst, level < 2);
        E.SetToggle(_toggleCurrent, progress.Value == level);
        E.SetToggle(_toggleLast, Data.IsLast);
        E.SetToggle(_toggleLevelEnough, isEnough);
        E.SetToggle(_toggleSpecial, level % SpecialPeriod == 0);
        E.SetToggle(_toggleReady, isEnough && !isRewarded);
    }

    public void OnClickReward()
    {
        if (!HasReward || !MissionClaim.Take(Data.MasterReward.Id, Data.MasterReward.Stage, out var rewards)) return;
        MissionClaim.Show(rewards, null);
        Refresh();
        _onRewarded.Invoke(this);
        OnRewarded.SafeInvoke(this);
    }
}
