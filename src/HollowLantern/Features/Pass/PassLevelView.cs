using Engine;

namespace HollowLantern;

/// <summary>A level of a pass, with a gift for everyone and one for those who have the epic pass.</summary>
public sealed class PassLevelView : ScrollComponent<PassLevelView.ViewData>
{
    public record struct ViewData(
        string? NameKey, int Level, int DisplayLevel, bool IsFirst, bool IsLast, MasterMissionStage MasterNormal, MasterMissionStage MasterEpic, bool IsEpicAvailable);

    /// <summary>One of the two gifts.</summary>
    public sealed class ComponentInfo
    {
        public ElementView? Reward;
        public ToggleComponent? ToggleRewardReady, ToggleRewarded;
        public WiredEvent<PassLevelView> OnRewarded;

        public bool IsLocked { get; private set; }

        public void Set(MasterMissionStage master, bool isLocked)
        {
            IsLocked = isLocked;
            if (master.ByteBuffer is null)
            {
                E.SetInfo(Reward, default);
                E.SetToggle(ToggleRewardReady, false);
                E.SetToggle(ToggleRewarded, false);
                return;
            }
            E.SetInfo(Reward, master.FirstReward() with { IsDimmed = isLocked, IsLocked = isLocked });
            var data = UserData.Data.Mission.GetMissionData(master.Id);
            E.SetToggle(ToggleRewardReady, !isLocked && data.IsRewardReady(master.Stage));
            E.SetToggle(ToggleRewarded, data.IsRewarded(master.Stage));
        }
    }

    [Field] private LocalizationText? _textLevel;
    [Field] private ToggleComponent? _toggleName;
    [Field] private LocalizationText? _textName;
    [Field] private ToggleComponent? _toggleFirstLevel, _toggleCurrentLevel, _toggleLastLevel, _toggleLevelEnough;
    [Field] private ComponentInfo _normal = new(), _epic = new();

    /// <summary>Neighbours burn in different colours.</summary>
    [Field] private SceneObject[] _lanterns = [];

    public event Action<PassLevelView>? OnNormalRewarded, OnEpicRewarded;

    public override void Refresh()
    {
        E.SetText(_textLevel, $"{Data.DisplayLevel}");
        var hasName = !string.IsNullOrEmpty(Data.NameKey);
        E.SetToggle(_toggleName, hasName);
        if (hasName) E.SetTextKey(_textName, Data.NameKey);
        else E.SetText(_textName, null);
        var hasLevel = Data.MasterNormal.ByteBuffer is not null;
        var value = hasLevel ? UserData.Data.Mission.GetMissionData(Data.MasterNormal.Id).Value : 0;
        var isReached = hasLevel && value >= Data.Level;
        _normal.Set(Data.MasterNormal, !isReached);
        _epic.Set(Data.MasterEpic, !isReached || !Data.IsEpicAvailable);
        E.SetToggle(_toggleFirstLevel, Data.IsFirst);
        E.SetToggle(_toggleCurrentLevel, hasLevel && value == Data.Level);
        E.SetToggle(_toggleLastLevel, Data.IsLast);
        E.SetToggle(_toggleLevelEnough, isReached);
        for (var i = 0; i < _lanterns.Length; i++) _lanterns[i].SetActive(i == Data.Level % _lanterns.Length);
    }

    public void OnClickGetNormalReward() => Claim(Data.MasterNormal, _normal, OnNormalRewarded);
    public void OnClickGetEpicReward() => Claim(Data.MasterEpic, _epic, OnEpicRewarded);

    private void Claim(MasterMissionStage master, ComponentInfo gift, Action<PassLevelView>? onRewarded)
    {
        if (master.ByteBuffer is null || gift.IsLocked || !MissionClaim.Take(master.Id, Data.MasterNormal.Stage, out var rewards)) return;
        MissionClaim.Show(rewards, null);
        Refresh();
        gift.OnRewarded.Invoke(this);
        onRewarded.SafeInvoke(this);
    }
}
