using Engine;

namespace HollowLantern;

/// <summary>A slab of the tower, with the prize for whoever gets through it.</summary>
public sealed class SmashBrickView : UIComponent
{
    public enum StateType { None = 0, Crack = 1, Survive = 2, Break = 3 }

    [Field] private LocalizationText? _textNumber;
    [Field] private ToggleComponent? _toggleReward;
    [Field] private ElementView? _reward;
    [Field] private ToggleGroupComponent? _toggleState;
    [Field] private FxPlayer? _fxCrack, _fxSurvive, _fxBreak;

    public bool IsAnimating => IsRunning(_fxCrack) || IsRunning(_fxSurvive) || IsRunning(_fxBreak);

    public void Set(string rewardId, int number)
    {
        E.SetText(_textNumber, $"{number}");
        var pays = MonetizationManager.TryGetRewardData(rewardId, out var reward);
        if (pays) E.SetInfo(_reward, reward!.Element);
        E.SetToggle(_toggleReward, pays);
    }

    public void SetState(StateType state)
    {
        E.SetToggle(_toggleState, state.ToString().ToLowerInvariant());
        switch (state)
        {
            case StateType.Crack: E.Play(_fxCrack); break;
            case StateType.Survive: E.Play(_fxSurvive); break;
            case StateType.Break: E.Play(_fxBreak); break;
            default:
                E.Clear(_fxCrack);
                E.Clear(_fxSurvive);
                E.Clear(_fxBreak);
                break;
        }
    }

    private static bool IsRunning(FxPlayer? effect) => effect.Exists() && effect.IsPlaying;
}
