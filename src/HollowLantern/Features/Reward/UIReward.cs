using Engine;

namespace HollowLantern;

/// <summary>
/// Unwraps before the player's eyes what was granted already: plain things, boxes, draws. Yield what opening it returns
/// to wait until all was seen.
/// </summary>
[UIResourcePath("UI/Common", "UIReward"), UIManage(UIInstanceType.Multi, UICachingType.NonCaching)]
public partial class UIReward : UIPopup
{
    [Field(IsRequired = true)] private NormalRewardPanel _normalPanel = null!;

    /// <summary>Over plain things.</summary>
    [Field] private LocalizationText? _textTitle;

    /// <summary>For what was drawn, at the end.</summary>
    [Field] private DrawnRewardPanel? _drawnPanel;

    /// <summary>One place for all boxes and draws; gone while lists are shown.</summary>
    [Field(IsRequired = true)] private UIPanel _skip = null!;

    /// <summary>The theatre with its cloth drawn: between two acts one sees nothing else.</summary>
    [Field] private UIPanel? _stage;

    private readonly List<ElementInfo> _gachaElements = [];

    /// <summary>What was not unwrapped one by one, for a list of its own.</summary>
    private readonly List<ElementInfo> _skippedElements = [];

    /// <summary>Granted and still to be shown here.</summary>
    private readonly HeldRewards _held = new();

    private BoxRewardPanel? _boxPanel;
    private GachaRewardPanel? _gachaPanel;
    private SafeCoroutine? _play;
    private bool _isPlaying, _isSkip, _hasSomething;

    /// <summary>Without anything to show, nothing gets dark.</summary>
    public override ToggleValue<string> DimmedScreen => _hasSomething ? base.DimmedScreen : default;

    /// <param name="isAnimatingValueAdded">The amounts were put into the air when they were granted, by <see cref="UIManager.AddAnimatingValue(RewardResultInfo)"/>.</param>
    public static StateHandle Open(RewardResultInfo? rewardResultInfo, bool isAnimatingValueAdded = false, Action<UIReward>? onOpen = null) =>
        Open(rewardResultInfo?.All, isAnimatingValueAdded, onOpen, ui => ui.Play(rewardResultInfo, isAnimatingValueAdded));

    /// <summary>The same for a plain list.</summary>
    public static StateHandle Open(IEnumerable<ElementInfo>? infos, bool isAnimatingValueAdded = false, Action<UIReward>? onOpen = null) =>
        Open(infos, isAnimatingValueAdded, onOpen, ui => ui.Play(infos, isAnimatingValueAdded));

    private static StateHandle Open(IEnumerable<ElementInfo>? infos, bool isAnimatingValueAdded, Action<UIReward>? onOpen, Action<UIReward> play) =>
        UIManager.Instance.OpenUI<UIReward>(ui =>
        {
            if (ui.Exists())
            {
                onOpen.SafeInvoke(ui);
                play(ui);
            }
            else if (isAnimatingValueAdded) UIManager.Instance.RemoveAnimatingValue(infos);
        });

    /// <summary>For what comes by surprise: says where it is from.</summary>
    public void SetTitle(string key) => E.SetTextKey(_textTitle, key);

    public void OnClickSkip()
    {
        _isSkip = true;
        _normalPanel.Skip();
        if (_drawnPanel.Exists()) _drawnPanel.Skip();
        if (_boxPanel.Exists()) _boxPanel.Skip();
        if (_gachaPanel.Exists()) _gachaPanel.Skip();
    }

    /// <summary>A tap anywhere: hurries what plays, or goes on.</summary>
    public void OnClickNext() => OnClickDimmedScreen();

    protected override void OnOpen()
    {
        base.OnOpen();
        _isSkip = false;
    }

    protected override void OnClickDimmedScreen()
    {
        if (!_isPlaying)
        {
            Close();
            return;
        }
        _normalPanel.Next();
        if (_drawnPanel.Exists()) _drawnPanel.Next();
        if (_boxPanel.Exists()) _boxPanel.Next();
        if (_gachaPanel.Exists()) _gachaPanel.Next();
    }

    protected override void OnEndHide()
    {
        base.OnEndHide();
        MainManager.Instance.Invoke_OnCloseUIReward();
    }

    protected override void OnDestroy()
    {
        _play?.Stop();
        _held.Release();
        base.OnDestroy();
    }
}
