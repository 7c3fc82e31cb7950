using System.Collections;
using Engine;

namespace HollowLantern;

/// <summary>A draw: the lantern opens, and its first prize stands alone in the light. Each ceremony has a template of its own.</summary>
public sealed class GachaRewardPanel : TimelineRewardPanel
{
    [Field(IsRequired = true)] private ElementView _view = null!;
    [Field] private PrizeView? _prize;
    [Field] private LocalizationText? _textGrade, _textName;

    /// <summary>What the name of each grade is written in.</summary>
    [Field] private GradeColorAsset? _gradeColors;

    public IEnumerator Show(ElementInfo gachaInfo, RewardResultInfo? rewardResultInfo)
    {
        IsNext = IsSkip = false;
        if (rewardResultInfo?.Rewards is not { Count: > 0 } rewards) yield break;
        ShowPrize(rewards[0]);
        yield return Play();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        if (Director.Exists()) Director.Clock = TimelineClock.Unscaled;
        if (MessagePanel.Exists()) MessagePanel.HideImmediately();
    }

    private void ShowPrize(ElementInfo info)
    {
        E.SetInfo(_view, info);
        if (_prize.Exists()) _prize.Show(info);
        ElementTexts.ShowName(_textName, info.ToElementId());
        E.SetTextKey(_textGrade, info.Grade == MasterExtendedGradeType.None ? null : Localization.GetNameKey(info.Grade));
        if (_gradeColors.Exists()) E.SetColor(_textGrade, _gradeColors.Get(info.Grade));
    }
}
