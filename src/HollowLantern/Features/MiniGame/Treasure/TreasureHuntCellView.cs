using Engine;

namespace HollowLantern;

/// <summary>A square of the snowfield. Only the lit ones take a tap.</summary>
public sealed class TreasureHuntCellView : UIComponent
{
    [Field] private ElementView? _reward;
    [Field] private ToggleComponent? _toggleHidden, _toggleEmpty, _toggleHighlight, _toggleActivated;
    [Field] private TweenController? _tweenReward;
    [Field] private FxPlayer? _fxActivated, _fxReward;

    public event Action<TreasureHuntCellView>? OnClick;

    public ElementView? Reward => _reward;
    public Point Position { get; set; }

    /// <summary>Snow still lies on it.</summary>
    public bool IsHidden { get; set => E.SetToggle(_toggleHidden, field = value); }

    /// <summary>Nothing was buried there.</summary>
    public bool IsEmpty { get; set => E.SetToggle(_toggleEmpty, field = value); }

    /// <summary>The player can go there now.</summary>
    public bool IsHighlight { get; set => E.SetToggle(_toggleHighlight, field = value); }

    /// <summary>The player stands on it.</summary>
    public bool IsActivated { get; set => E.SetToggle(_toggleActivated, field = value); }

    public void OnClickButton() => OnClick.SafeInvoke(this);
    public void PlayFxActivated() => E.Play(_fxActivated);
    public void PlayFxReward() => E.Play(_fxReward);

    /// <summary>Shows the reward as it lies there, or lets it come up.</summary>
    public void SetRewardAnimation(bool isFinished)
    {
        if (!_tweenReward.Exists()) return;
        _tweenReward.Set(isFinished, isImmediately: true);
        if (!isFinished) _tweenReward.Show();
    }
}
