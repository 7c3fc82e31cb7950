using Engine;

namespace HollowLantern;

/// <summary>A trial: its conditions, its goal, what it gives for good and what it pays. A row of the list, or the whole page.</summary>
public sealed class ChallengeDiveSpecialMissionView : ScrollComponent<ChallengeDiveSpecialMissionView.ViewData>
{
    public record struct ViewData(MasterDimensionDiveSpecialMission Master);

    [Field] private LocalizationText? _textTitle, _textConstraint, _textGoal;
    [Field] private List<LocalizationText?> _textBonus = [];
    [Field] private ElementPanel? _rewards;
    [Field] private ToggleComponent? _toggleCompleted, _toggleClaimable, _toggleClaimed;

    public event Action<ChallengeDiveSpecialMissionView>? OnSelect, OnReward;

    private bool HasRow => Data.Master.ByteBuffer is not null;
    private string RewardKey => $"rw_dive_special_{Data.Master.Id}";

    public override void Refresh()
    {
        var (row, dive) = (Data.Master, UserData.Data.ChallengeDive);
        var (isCompleted, isRewarded) = HasRow ? (dive.IsSpecialMissionCompleted(row.Id), dive.IsSpecialMissionRewarded(row.Id)) : (false, false);
        if (HasRow) E.SetTextKey(_textTitle, $"name_dive_special_{row.Id}");
        else E.SetText(_textTitle, "");
        E.SetText(_textConstraint, Localization.GetConstraintDesc(row));
        E.SetText(_textGoal, Localization.GetGoalDesc(row));
        foreach (var text in _textBonus) E.SetText(text, Localization.GetDesc(row));
        if (_rewards.Exists())
        {
            if (!HasRow) _rewards.SetElement(default);
            else if (MonetizationManager.TryGetRewardData(RewardKey, out var bundle))
                _rewards.SetElements(bundle.Elements, new() { SetLocked = !isCompleted, SetCompleted = isRewarded });
        }
        E.SetToggle(_toggleCompleted, isCompleted);
        E.SetToggle(_toggleClaimable, isCompleted && !isRewarded);
        E.SetToggle(_toggleClaimed, isRewarded);
    }

    public void OnClickBanner() => OnSelect.SafeInvoke(this);

    /// <summary>The first time the help comes before it.</summary>
    public void OnClickChallenge()
    {
        if (!HasRow) return;
        if (UserData.Data.GetStateValue(UserState.Help_ChallengeDiveSpecial) != 0) Launch();
        else UIManager.Instance.OpenUI<UIHelp>("UI/Help", "UIHelp_challenge_dive_special", help =>
        {
            if (help is null) Launch();
            else help.OnClosing += () =>
            {
                if (PlatformManager.Instance.IsGamePlaying) Launch(); // Else it closes on the way to the title.
            };
        });
    }

    /// <summary>A trial costs no ticket.</summary>
    public void Launch()
    {
        var setting = GameSetting.Default with { GameMode = MasterGameModeType.Challenge_Dive, NewGame = true };
        setting.ChallengeDiveGame.SpecialMissionId = Data.Master.Id;
        GetAbove<UIBase>()?.Close();
        GameManager.Instance.Launch(setting, static code =>
        {
            if (code != ResultCode.Success) UIManager.Instance.ShowToast(code);
            return code;
        });
    }

    public void OnClickClaim()
    {
        var dive = UserData.Data.ChallengeDive;
        if (!HasRow || !dive.IsSpecialMissionCompleted(Data.Master.Id) || dive.IsSpecialMissionRewarded(Data.Master.Id)
            || !MonetizationManager.TryGetRewardData(RewardKey, out var bundle)) return;
        dive.SetRewardedSpecialMission(Data.Master.Id);
        UserData.Data.AddRewards(bundle.Elements, out var rewards);
        MissionClaim.Show(rewards, null);
        MainManager.ReserveLocalSave();
        MainManager.Instance.Invoke_OnRedDotUpdate();
        Refresh();
        OnReward.SafeInvoke(this);
    }
}
