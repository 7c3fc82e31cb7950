using Engine;

namespace HollowLantern;

/// <summary>A mission whose stages are done one after the other: how far the next one is, and what it pays.</summary>
public sealed partial class MissionView : ScrollComponent<MissionView.ViewData>
{
    public record struct ViewData(MasterMission Master, bool IsLocked);

    /// <summary>For a row that stands alone and always shows the same one.</summary>
    [Field] private ToggleValue<int> _missionId;
    [Field] private LocalizationText _textDesc = null!;
    [Field] private Gauge[] _gaugeProgress = [];
    [Field] private LocalizationText[] _textProgress = [];
    [Field] private bool _displayTargetValue = true;
    [Field] private ElementView? _reward;
    [Field] private ToggleComponent? _toggleLocked;
    [Field] private LocalizationText? _textLocked;
    [Field] private ToggleComponent? _toggleRewardReady, _toggleFinished;
    [Field] private WiredEvent<MissionView> _onRewarded;

    private readonly MissionNews _news = new();
    private MasterMissionStage _masterCurrentStage, _masterPrevStage;
    private bool _isProgressGoal;

    /// <summary>A stage was claimed, and its popup is going.</summary>
    public event Action<MissionView>? OnRewarded;

    /// <summary>Another one is taken up when the row is shown the next time.</summary>
    public int MissionId
    {
        get => _missionId.Value;
        set
        {
            _missionId.Value = value;
            Refresh();
        }
    }

    public override void Refresh()
    {
        var master = Data.Master;
        _news.MissionId = master.ByteBuffer is null ? 0 : master.Id;
        if (master.ByteBuffer is null) return;
        var stage = UserData.Data.Mission.GetMissionData(master.Id).Stage;
        (_masterCurrentStage, _masterPrevStage) = (M.GetMissionStage(master.Id, stage), M.GetMissionStage(master.Id, stage - 1));
        var isFinished = _masterCurrentStage.ByteBuffer is null;

        E.SetTextKey(_textDesc, Localization.GetDescKey(master));
        E.SetInfo(_reward, (isFinished ? _masterPrevStage : _masterCurrentStage).FirstReward());
        E.SetToggle(_toggleFinished, isFinished);
        E.SetToggle(_toggleLocked, Data.IsLocked);
        if (Data.IsLocked) E.SetTextArgument(_textLocked, C.GetRankNumberNameWithoutPostfix(master.UnlockRank));
        RefreshProgress();
    }

    public void OnClickGetReward()
    {
        if (Data.Master.ByteBuffer is null || Data.IsLocked) return;
        if (!MissionClaim.Take(Data.Master.Id, UserData.Data.Mission.GetMissionData(Data.Master.Id).Stage, out var rewards)) return;
        if (rewards.Rewards is [{ Type: MasterElementType.MissionPoint or MasterElementType.EventPoint or MasterElementType.TruthSeed } point])
        {
            Fly(point);
            ShowRewarded();
        }
        else MissionClaim.Show(rewards, ShowRewarded);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        _news.Listen(true);
        if (_missionId.IsEnabled && M.Data.TryGetMission(_missionId.Value, out var master)) Set(new(master, false));
        else Refresh();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        _news.Listen(false);
    }

    protected override void OnUpdate()
    {
        var news = _news.Take();
        if ((news & ~MissionNews.Kind.Progress) != 0) Refresh();
        else if (news != 0) RefreshProgress();
    }

    /// <summary>Points need no popup: they fly to where they count.</summary>
    private void Fly(ElementInfo point)
    {
        var manager = UIManager.Instance;
        if (Object.GetAbove<UIBase>() is { } screen) manager.SetFxLayer(screen.SortingOrder + 98);
        var start = new UIProjectile.TargetInfo(_reward.Exists() ? _reward.Transform : Transform);
        manager.PlayCurrencyAnimation(point, start);
        if (point.Type == MasterElementType.MissionPoint) manager.PlayCurrencyAnimation(new ElementId { Type = MasterElementType.PiggyBankPoint }, point.TotalCount, start);
    }

    private void ShowRewarded()
    {
        if (!this.Exists()) return;
        Refresh();
        _onRewarded.Invoke(this);
        OnRewarded.SafeInvoke(this);
    }
}
