namespace HollowLantern;

/// <summary>Another machine has played on with the same game: the player chooses which save he keeps.</summary>
public partial class MainManager
{
    /// <summary>The save in the cloud; null when nothing is left to choose, and the title has to load what is there.</summary>
    private UserData? _otherSave;
    private bool _isSaveQuestionDue, _isSaveQuestionAsked;

    /// <summary>Shows both saves. Null when he leaves without a choice; then he isn't asked again before the next title.</summary>
    internal static async Task<UserData?> AskWhichSave(UserData other)
    {
        Instance._isSaveQuestionAsked = true;
        var (here, chosen) = (UserData.Data, (UserData?)null);
        var popup = UIManager.Instance.OpenUI<UIDataResolve>(ui =>
        {
            if (ui is null) return;
            ui.Set(here, other);
            ui.OnSelect += save => chosen = save;
        });
        await PlatformManager.WaitWhile(() => popup.IsWaiting);
        if (chosen is not null) Instance._isSaveQuestionAsked = false;
        return chosen;
    }

    internal void ReserveSaveQuestion(UserData? other)
    {
        _otherSave = other;
        _isSaveQuestionDue |= !_isSaveQuestionAsked;
    }

    internal void ForgetSaveQuestion() => (_otherSave, _isSaveQuestionDue, _isSaveQuestionAsked) = (null, false, false);

    /// <summary>The player wants his save sent, so he is asked again.</summary>
    public void RepeatSaveQuestion() => _ = AskInPlay();

    /// <summary>Nobody chooses well while a clock runs, or another question is open.</summary>
    private void AskWhichSaveIfDue()
    {
        if (!_isSaveQuestionDue || UIManager.Instance is not { IsSafety: true, IsDimmedScreenOn: false } || GameManager.Instance.Game is TimedGame) return;
        _ = AskInPlay();
    }

    private async Task AskInPlay()
    {
        _isSaveQuestionDue = false;
        if (_otherSave is not { } other)
        {
            var popup = UICommon.OpenButton1TextKey("notice", "game_changed_elsewhere");
            await PlatformManager.WaitWhile(() => popup.IsWaiting);
            Main.ReturnToTitle();
        }
        else if (await AskWhichSave(other) is { } chosen)
        {
            if (!(chosen == other ? UserData.Exchange(other) : UserData.Prefer(other)))
            {
                _isSaveQuestionAsked = true; // Each upload would ask again, as long as the disk is full.
                UICommon.OpenError(ResultCode.DataSaveError);
            }
            else if (chosen == other) Main.ReturnToTitle();
            else ReserveCloudSave();
        }
    }
}
